import { membersOf } from '../../json/records.ts';
import type { MetadataFieldKey } from '../../metadata-field-registry/field-definitions.ts';
import { numberOf } from '../../text/number-forms.ts';
import { textOf } from '../../text/text-forms.ts';
import type { DocumentProfileId } from '../document-profile-types.ts';
import { type SemanticItem, type SemanticPolicy, semanticProfileAllows } from '../semantic-field-resolver.ts';
import {
  canonicalFieldKeyForRow,
  displayValue,
  NO_VALUE,
  normalizeComparableText,
  type PresentedRow,
} from './captions.ts';

/** The fields that a document of one profile leads with, and those it may show besides. */
export interface FieldPolicy extends SemanticPolicy {
  readonly primary: ReadonlySet<string>;
  readonly optional: ReadonlySet<string>;
}

export interface ProfilePolicy {
  readonly profileId: string;
  /** Whether the profile is sure enough to leave doubtful values of other fields out. */
  readonly strict: boolean;
  readonly policy: FieldPolicy;
}

const MIN_PROFILE_CONFIDENCE = 0.65;
const FALLBACK_PROFILE = 'generic_document';
const CONFIDENTLY_READ = new Set(['accepted', 'trusted', 'user_confirmed']);

const EVERY_DOCUMENT: readonly MetadataFieldKey[] = [
  'documentTitle',
  'docType',
  'documentSubtype',
  'providerName',
  'ownerName',
];

const policy = (
  primary: readonly MetadataFieldKey[],
  optional: readonly MetadataFieldKey[],
  welcome: SemanticPolicy = {},
): FieldPolicy => ({
  primary: new Set([...EVERY_DOCUMENT, ...primary]),
  optional: new Set(optional),
  ...welcome,
});

const RELATED = ['beneficiaryName', 'nomineeName', 'authorName'] as const;
const MONEY = ['amount', 'currency'] as const;
const NUMBERS_AND_PLACES: SemanticPolicy = {
  primaryFamilies: new Set(['identifier']),
  optionalFamilies: new Set(['location']),
};

const PROFILE_FIELD_POLICIES: Partial<Record<DocumentProfileId, FieldPolicy>> = {
  identity_document: policy(
    [
      'parentGuardianName',
      'spouseName',
      'primaryIdentifier',
      'dateOfBirth',
      'issueDate',
      'expiryDate',
      'primaryLocation',
    ],
    RELATED,
  ),
  immigration_travel_record: policy(
    [
      'parentGuardianName',
      'spouseName',
      'primaryIdentifier',
      'dateOfBirth',
      'issueDate',
      'expiryDate',
      'eventDate',
    ],
    ['primaryLocation', ...RELATED],
  ),
  civil_registration_document: policy(
    [
      'parentGuardianName',
      'spouseName',
      'partyDecision',
      'primaryIdentifier',
      'dateOfBirth',
      'eventDate',
      'registrationDate',
      'issueDate',
    ],
    ['primaryLocation', ...RELATED],
  ),
  property_record: policy(
    ['partyDecision', 'primaryIdentifier', 'primaryLocation', 'issueDate', 'registrationDate', ...MONEY],
    ['expiryDate', 'renewalDate', 'authorName'],
  ),
  legal_record: policy(
    ['partyDecision', 'primaryIdentifier', 'primaryLocation', 'issueDate', 'expiryDate', ...MONEY],
    ['authorName', 'renewalDate', 'registrationDate'],
  ),
  insurance_policy: policy(
    [
      'beneficiaryName',
      'nomineeName',
      'partyDecision',
      'primaryIdentifier',
      'issueDate',
      'expiryDate',
      'renewalDate',
      ...MONEY,
    ],
    ['primaryLocation', 'dateOfBirth', 'parentGuardianName', 'spouseName'],
  ),
  bank_statement: policy(
    ['primaryIdentifier', 'statementStartDate', 'statementEndDate', 'generatedDate', ...MONEY],
    ['issueDate', 'primaryLocation'],
  ),
  account_record: policy(['primaryIdentifier', 'issueDate', 'generatedDate'], [...MONEY, 'primaryLocation']),
  tax_amount_document: policy(
    ['primaryIdentifier', 'issueDate', 'generatedDate', ...MONEY],
    ['expiryDate', 'primaryLocation'],
  ),
  invoice_receipt: policy(
    ['primaryIdentifier', 'issueDate', 'generatedDate', ...MONEY],
    ['primaryLocation', 'partyDecision'],
  ),
  medical_record: policy(
    ['beneficiaryName', 'primaryIdentifier', 'dateOfBirth', 'issueDate', 'eventDate'],
    ['expiryDate', 'primaryLocation', ...MONEY, 'parentGuardianName', 'spouseName'],
  ),
  employment_record: policy(
    [
      'beneficiaryName',
      'nomineeName',
      'partyDecision',
      'primaryIdentifier',
      'issueDate',
      'generatedDate',
      ...MONEY,
    ],
    ['statementStartDate', 'statementEndDate', 'primaryLocation', 'parentGuardianName', 'spouseName'],
  ),
  education_record: policy(
    ['primaryIdentifier', 'issueDate', 'generatedDate', 'eventDate'],
    ['dateOfBirth', 'primaryLocation'],
    {
      ...NUMBERS_AND_PLACES,
      primaryRoles: new Set(['education_reference']),
      optionalRoles: new Set(['institution_location', 'issuing_place']),
    },
  ),
  vehicle_record: policy(
    ['primaryIdentifier', 'issueDate', 'expiryDate', 'registrationDate'],
    ['primaryLocation', ...MONEY],
  ),
  utility_bill: policy(
    ['primaryIdentifier', 'primaryLocation', 'issueDate', 'expiryDate', ...MONEY],
    ['generatedDate'],
  ),
  loan_credit_record: policy(
    ['partyDecision', 'primaryIdentifier', 'issueDate', 'expiryDate', ...MONEY],
    ['statementStartDate', 'statementEndDate', 'primaryLocation'],
  ),
  investment_record: policy(
    ['primaryIdentifier', 'issueDate', 'statementStartDate', 'statementEndDate', ...MONEY],
    ['primaryLocation'],
  ),
};

const DEFAULT_POLICY = policy(
  [
    'parentGuardianName',
    'spouseName',
    'beneficiaryName',
    'primaryIdentifier',
    'issueDate',
    'expiryDate',
    'renewalDate',
    'dateOfBirth',
    'generatedDate',
    'eventDate',
    'registrationDate',
    'statementStartDate',
    'statementEndDate',
    'primaryLocation',
  ],
  [...MONEY, 'partyDecision', 'nomineeName', 'authorName'],
  NUMBERS_AND_PLACES,
);

/** The policy of a preview's profile; while that is doubtful, one that leaves nothing out. */
export function profilePolicyFor(preview: object): ProfilePolicy {
  const { documentProfile, completeness } = membersOf(preview);
  const profile = membersOf(documentProfile ?? membersOf(completeness).profile);
  const profileId = textOf(profile.id).trim();
  const confidence = numberOf(profile.confidence);
  const strict =
    profileId !== '' && !profile.ambiguous && (confidence === null || confidence >= MIN_PROFILE_CONFIDENCE);
  if (!strict) return { profileId: FALLBACK_PROFILE, strict, policy: DEFAULT_POLICY };
  const own = Object.hasOwn(PROFILE_FIELD_POLICIES, profileId)
    ? PROFILE_FIELD_POLICIES[profileId as DocumentProfileId]
    : undefined;
  return { profileId, strict, policy: own ?? DEFAULT_POLICY };
}

/** Leaves out a field that the profile doesn't name, unless its value was surely read or a person's. */
export function isAllowedByProfilePolicy(
  row: PresentedRow & SemanticItem & { readonly status?: unknown },
  profilePolicy: ProfilePolicy | undefined,
): boolean {
  if (!profilePolicy?.strict) return true;
  if (/trusted|reviewed|manual/.test(normalizeComparableText(row.source || row.sourceLabel))) return true;
  const key = canonicalFieldKeyForRow(row);
  const { primary, optional } = profilePolicy.policy;
  if (key && (primary.has(key) || optional.has(key))) return true;
  if (!key) return false;
  const isSurelyRead =
    displayValue(row.value) !== NO_VALUE && CONFIDENTLY_READ.has(textOf(row.status).trim().toLowerCase());
  return semanticProfileAllows(row, profilePolicy.policy) || isSurelyRead;
}
