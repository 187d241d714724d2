import { PROFILE_FIELDS } from '../../document-schema/regions/profile-fields.ts';
import type { MetadataFieldKey } from '../../metadata-field-registry/field-definitions.ts';
import { metadataFieldRegistry } from '../../metadata-field-registry.ts';
import { textOf } from '../../text/text-forms.ts';
import type { DocumentProfileId } from '../document-profile/document-profile-types.ts';
import type { MetadataPreview } from '../records/metadata-preview.ts';
import { type SemanticItem, type SemanticPolicy, semanticProfileAllows } from '../semantic-field-resolver.ts';
import {
  canonicalFieldKeyForRow,
  displayValue,
  NO_VALUE,
  normalizeComparableText,
  type PresentedRow,
} from './captions.ts';

/** The fields that a document of one profile may show. */
export interface FieldPolicy extends SemanticPolicy {
  readonly fields: ReadonlySet<string>;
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
  // Whoever is told of the day has to find it on the document's page, the more so while it is in doubt.
  'paymentDueDate',
];

const PEOPLE: readonly MetadataFieldKey[] = [
  'partyDecision',
  'parentGuardianName',
  'spouseName',
  'beneficiaryName',
  'nomineeName',
  'authorName',
];

const NUMBERS_AND_PLACES: SemanticPolicy = {
  primaryFamilies: new Set(['identifier']),
  optionalFamilies: new Set(['location']),
};

/** What papers of a profile may say beyond the fields that they are asked for. */
const SAID_TOO: Partial<Record<DocumentProfileId, readonly MetadataFieldKey[]>> = {
  account_record: ['amount', 'currency'],
  civil_registration_document: ['dateOfBirth', 'beneficiaryName', 'nomineeName'],
  education_record: ['dateOfBirth'],
  employment_record: ['generatedDate', 'amount', 'currency', 'beneficiaryName', 'nomineeName'],
  identity_document: ['beneficiaryName', 'nomineeName'],
  immigration_travel_record: ['eventDate', 'nomineeName'],
  legal_record: ['expiryDate', 'renewalDate', 'registrationDate', 'amount', 'currency'],
  loan_credit_record: ['expiryDate'],
  medical_record: ['beneficiaryName'],
  vehicle_record: ['registrationDate', 'amount', 'currency'],
};

/** What a profile welcomes beyond the fields that have names. */
const WELCOME: Partial<Record<DocumentProfileId, SemanticPolicy>> = {
  education_record: {
    ...NUMBERS_AND_PLACES,
    primaryRoles: new Set(['education_reference']),
    optionalRoles: new Set(['institution_location', 'issuing_place']),
  },
};

function policyOf(profileId: DocumentProfileId): FieldPolicy {
  const { required = [], optional = [], notApplicable = [] } = PROFILE_FIELDS[profileId];
  const absent = new Set<string>(notApplicable);
  const asked = [...EVERY_DOCUMENT, ...PEOPLE, ...required, ...optional].filter((key) => !absent.has(key));
  return { fields: new Set([...asked, ...(SAID_TOO[profileId] ?? [])]), ...WELCOME[profileId] };
}

/** Of a document of no kind: every field that a person can review. */
const DEFAULT_POLICY: FieldPolicy = {
  fields: new Set([...metadataFieldRegistry.reviewScalarFieldKeys, 'primaryIdentifier', 'partyDecision']),
  ...NUMBERS_AND_PLACES,
};

/** The policy of a preview's profile; while that is doubtful, one that leaves nothing out. */
export function profilePolicyFor({
  documentProfile,
  completeness,
}: Partial<Pick<MetadataPreview, 'documentProfile' | 'completeness'>>): ProfilePolicy {
  const { id, confidence = null, ambiguous } = documentProfile ?? completeness?.profile ?? {};
  const profileId = id?.trim() ?? '';
  const strict =
    profileId !== '' && !ambiguous && (confidence === null || confidence >= MIN_PROFILE_CONFIDENCE);
  if (!strict) return { profileId: FALLBACK_PROFILE, strict, policy: DEFAULT_POLICY };
  const isKnown = profileId !== FALLBACK_PROFILE && Object.hasOwn(PROFILE_FIELDS, profileId);
  return { profileId, strict, policy: isKnown ? policyOf(profileId as DocumentProfileId) : DEFAULT_POLICY };
}

/** Leaves out a field that the profile doesn't name, unless its value was surely read or a person's. */
export function isAllowedByProfilePolicy(
  row: PresentedRow & SemanticItem & { readonly status?: unknown },
  profilePolicy: ProfilePolicy | undefined,
): boolean {
  if (!profilePolicy?.strict) return true;
  if (/trusted|reviewed|manual/.test(normalizeComparableText(row.source || row.sourceLabel))) return true;
  const key = canonicalFieldKeyForRow(row);
  if (key && profilePolicy.policy.fields.has(key)) return true;
  if (!key) return false;
  const isSurelyRead =
    displayValue(row.value) !== NO_VALUE && CONFIDENTLY_READ.has(textOf(row.status).trim().toLowerCase());
  return semanticProfileAllows(row, profilePolicy.policy) || isSurelyRead;
}
