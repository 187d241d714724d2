import { PROFILE_FIELDS } from '@korvano/shared/document-schema/regions/profile-fields.ts';
import type { DocumentProfile } from '@korvano/shared/metadata/records/classification-records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { PartialExtraction } from './extraction-stages.ts';

const LEAST_CONFIDENCE = 0.72;
const LEAST_PROFILE_CONFIDENCE = 0.65;
const IDENTIFIER_KEYS = ['primaryIdentifierLabel', 'primaryIdentifierValue'];
const MONEY_KEYS = ['amount', 'currency'];
const LOCATION_KEYS = ['primaryLocation', 'locations'];
const CLASSIFICATION_KEYS = [
  'docType',
  'documentSubtype',
  'documentTitle',
  'documentProfileId',
  'consistencyIssues',
];

/** Asked for when no rule tells what is open. */
export const ALL_UNRESOLVED_KEYS: readonly string[] = [
  'docType',
  'documentSubtype',
  'documentTitle',
  'providerName',
  'ownerName',
  'authorName',
  ...IDENTIFIER_KEYS,
  'issueDate',
  'expiryDate',
  'renewalDate',
  ...MONEY_KEYS,
  'confidence',
];

/** The model's keys for everything that the rules left open or in doubt. */
export function getUnresolvedSchemaFields(reading: PartialExtraction): string[] {
  const { docType, documentSubtype, ownerDecision, dateDecision, financialDecision, locationDecision } =
    reading;
  const { identifierDecision, amount } = reading;
  const isAmountOpen = amount === null || amount === undefined || financialDecision?.reviewRequired;
  const checks: readonly (readonly [isOpen: unknown, ...keys: string[]])[] = [
    [!docType || docType === 'Other', 'docType'],
    [!reading.providerName, 'providerName', 'issuers'],
    [!reading.ownerName || ownerDecision?.reviewRequired, 'ownerName', 'parties'],
    [!reading.documentTitle, 'documentTitle'],
    [!documentSubtype || documentSubtype === 'Other', 'documentSubtype'],
    [!identifierDecision?.items?.length, 'primaryIdentifierValue', 'identifiers'],
    [!reading.issueDate, 'issueDate'],
    [!reading.expiryDate && !reading.paymentDueDate, 'expiryDate'],
    [!reading.renewalDate && docType === 'Insurance', 'renewalDate'],
    [isAmountOpen, 'amount'],
    [!reading.currency || financialDecision?.reviewRequired, 'currency'],
    [locationDecision?.reviewRequired, ...LOCATION_KEYS],
    [(reading.confidence ?? 0) < LEAST_CONFIDENCE, 'confidence'],
    [dateDecision?.reviewRequired, 'issueDate', 'expiryDate', 'renewalDate'],
  ];
  const open = checks.flatMap(([isOpen, ...keys]) => (isOpen ? keys : []));
  if (open.length === 0) return [];
  return [...new Set([...open, 'missingFieldAssessments', 'importantFacts'])];
}

/** What kind of paper it is, is then asked for too. */
export const isProfileWeak = ({ ambiguous, confidence }: DocumentProfile): boolean =>
  ambiguous || confidence < LEAST_PROFILE_CONFIDENCE;

/** The same, with what a document of this profile normally carries, and no money where none can be. */
export function getProfileAwareUnresolvedSchemaFields(
  reading: PartialExtraction,
  profile: DocumentProfile | null | undefined,
): string[] {
  const { required = [] } = PROFILE_FIELDS[profile?.id ?? 'generic_document'];
  const open = new Set(getUnresolvedSchemaFields(reading));
  for (const key of required.flatMap((field) => openKeysOf(field, reading))) open.add(key);

  const expectsMoney = required.some((key) => MONEY_KEYS.includes(key));
  const hasMoney = Boolean(reading.financialDecision?.items?.length) || (reading.amount ?? null) !== null;
  if (!expectsMoney && !hasMoney) for (const key of MONEY_KEYS) open.delete(key);
  if (!profile || isProfileWeak(profile)) for (const key of CLASSIFICATION_KEYS) open.add(key);
  return [...open];
}

function openKeysOf(field: string, reading: PartialExtraction): readonly string[] {
  const { identifierDecision, financialDecision, locationDecision, amount, currency } = reading;
  switch (field) {
    case 'primaryIdentifier':
      return identifierDecision?.items?.length ? [] : IDENTIFIER_KEYS;
    case 'amount':
    case 'currency':
      return financialDecision?.reviewRequired || (amount ?? null) === null || !currency ? MONEY_KEYS : [];
    case 'primaryLocation':
      return reading.primaryLocation?.trim() && !locationDecision?.reviewRequired ? [] : LOCATION_KEYS;
    default:
      return textOf((reading as Readonly<Record<string, unknown>>)[field]).trim() ? [] : [field];
  }
}
