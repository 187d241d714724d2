import type { MissingField } from '../records/metadata-preview.ts';

export interface MissingInformationGroup {
  readonly id: string;
  readonly label: string;
  readonly items: readonly MissingField[];
}

interface GroupRule {
  readonly id: string;
  readonly label: string;
  /** Fields that belong here whatever their caption says. */
  readonly keys: readonly string[];
  readonly words: string;
}

const MISSING_FIELD_GROUPS: readonly GroupRule[] = [
  {
    id: 'identity',
    label: 'Identity',
    keys: ['documentTitle', 'docType', 'documentSubtype', 'providerName', 'primaryIdentifier'],
    words:
      'document title type issuer provider authority number identifier id passport aadhaar pan license licence policy claim account member registration certificate',
  },
  {
    id: 'dates',
    label: 'Dates',
    keys: [
      'issueDate',
      'expiryDate',
      'renewalDate',
      'paymentDueDate',
      'dateOfBirth',
      'generatedDate',
      'eventDate',
      'registrationDate',
      'statementStartDate',
      'statementEndDate',
      'statementPeriod',
    ],
    words: 'date issued issue expiry expiration expires renewal valid dob birth statement generated imported',
  },
  {
    id: 'people',
    label: 'People & Parties',
    keys: ['ownerName', 'authorName', 'ownerOrProvider'],
    words:
      'owner subject person people party parties name applicant holder insured employee employer spouse father mother guardian beneficiary nominee tenant landlord signer author',
  },
  {
    id: 'location',
    label: 'Location',
    keys: ['primaryLocation'],
    words: 'location address place city state country zip postal pin district county',
  },
  {
    id: 'financial',
    label: 'Financials',
    keys: ['amount', 'currency'],
    words:
      'amount balance premium coverage deductible salary income tax fee payment price cost total currency loan',
  },
];
const OTHER: GroupRule = { id: 'other', label: 'Other Details', keys: [], words: '' };

/** What a document lacks, by theme; the most important first. */
export function groupMissingInformationFields(
  missingFields: readonly MissingField[] = [],
): MissingInformationGroup[] {
  return [...MISSING_FIELD_GROUPS, OTHER]
    .map((group) => ({
      id: group.id,
      label: group.label,
      items: missingFields
        .filter((entry) => missingFieldGroupFor(entry) === group)
        .sort((a, b) => missingFieldPriority(a) - missingFieldPriority(b)),
    }))
    .filter(({ items }) => items.length > 0);
}

/** The field decides before any words: "Document Owner" would otherwise read as identity. */
function missingFieldGroupFor({ id = '', label, reason }: Partial<MissingField>): GroupRule {
  const byKey = MISSING_FIELD_GROUPS.find(({ keys }) => keys.includes(id.replace(/^missing_/, '')));
  if (byKey) return byKey;
  const words = new Set(`${id} ${label} ${reason}`.toLowerCase().split(/[^a-z0-9]+/));
  return (
    MISSING_FIELD_GROUPS.find((group) => group.words.split(' ').some((word) => words.has(word))) ?? OTHER
  );
}

function missingFieldPriority({ severity, reason = '' }: Partial<MissingField>): number {
  if (severity === 'high' || severity === 'critical' || /required/i.test(reason)) return 0;
  if (severity === 'medium') return 1;
  return /weak/i.test(reason) ? 2 : 3;
}
