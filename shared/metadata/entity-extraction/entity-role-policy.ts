/*
 * Decides from an entity's type and role which lists of an extraction it feeds, and how much the
 * role weighs. Both functions are pure lookups in sets built once at load. The type is tested
 * along with the role because a role such as seller fits people and organizations alike.
 */
import { scoreOf } from '../../text/number-forms.ts';
import type { DateFieldKey } from '../records/field-candidate.ts';

/** Which parts of an extraction an entity in its role feeds. */
export interface RoleTargets {
  readonly owner: boolean;
  readonly party: boolean;
  readonly provider: boolean;
  readonly author: boolean;
  readonly identifier: boolean;
  /**
   * Names the field itself rather than a yes or no; null means that the role has no date field.
   */
  readonly dateField: DateFieldKey | null;
  readonly locationFact: boolean;
  readonly moneyFact: boolean;
}

const OWNER_ROLES = setOf(
  'document_holder owner subject patient employee student taxpayer policyholder insured applicant',
  'account_holder deceased borrower tenant lessee',
);
/**
 * Includes the owner roles, so that whoever can be an owner is also listed as a party.
 */
const PARTY_ROLES = new Set([
  ...OWNER_ROLES,
  ...setOf(
    'buyer seller landlord lessor spouse parent_or_guardian child nominee beneficiary payer payee signer',
  ),
]);
/**
 * Seller also stands among the party roles; the entity type decides, so a selling person is a
 * party and a selling organization a provider.
 */
const PROVIDER_ROLES = setOf(
  'issuer issuing_authority provider bank insurer employer hospital educational_institution registrar court',
  'government_department tax_authority utility_provider carrier lender seller service_provider',
);
const AUTHOR_ROLES = setOf('author preparer signer');

const DATE_FIELD_BY_ROLE: ReadonlyMap<string, DateFieldKey> = new Map([
  ['issue_date', 'issueDate'],
  ['expiry_date', 'expiryDate'],
  ['renewal_date', 'renewalDate'],
  ['generated_date', 'generatedDate'],
  ['date_of_birth', 'dateOfBirth'],
  ['event_date', 'eventDate'],
  ['registration_date', 'registrationDate'],
  ['statement_start_date', 'statementStartDate'],
  ['statement_end_date', 'statementEndDate'],
]);

/** Roles that a document names in so many words. */
const EXPLICIT_ROLES = setOf(
  'document_holder account_holder policyholder patient employee student taxpayer issuing_authority issuer',
  'registrar aadhaar_number passport_number policy_number certificate_number issue_date expiry_date',
  'renewal_date registration_date event_date address property_location event_place premium total amount_due',
  'tax_paid stamp_duty consideration sum_insured',
);
const EXPLICIT_ROLE_BONUS = 2;
const DEFAULT_ROLE_CONFIDENCE = 0.65;

export function roleTargets(
  entityType: string | null | undefined,
  role: string | null | undefined,
): RoleTargets {
  // A missing type becomes an empty text, which matches none of the types below, so nothing is
  // fed.
  const type = (entityType ?? '').toLowerCase();
  const name = (role ?? '').toLowerCase();
  const isKnown = name !== 'unknown';
  // The role "other" is turned away for identifiers but kept for locations and amounts. A date
  // role without an entry in the map, such as payment_due_date, gives null.
  return {
    owner: type === 'person' && OWNER_ROLES.has(name),
    party: type === 'person' && PARTY_ROLES.has(name),
    provider: type === 'organization' && PROVIDER_ROLES.has(name),
    author: (type === 'person' || type === 'organization') && AUTHOR_ROLES.has(name),
    identifier: type === 'identifier' && isKnown && name !== 'other',
    dateField: (type === 'date' && DATE_FIELD_BY_ROLE.get(name)) || null,
    locationFact: type === 'location' && isKnown,
    moneyFact: type === 'money' && isKnown,
  };
}

/** How much a role weighs, from 0 to 10. */
export function roleScore(role: string | null | undefined, confidence?: unknown): number {
  // A missing confidence counts as 0.65: 8 * 0.65 is 5.2, rounded to 5, and an explicit role such
  // as address makes it 7.
  const score = Math.round(8 * (scoreOf(confidence) ?? DEFAULT_ROLE_CONFIDENCE));
  // The bonus is added before the limits apply, so a confidence of -1 for an issuer gives -8 + 2
  // and ends at 0, not at 2.
  return Math.min(10, Math.max(0, score + (EXPLICIT_ROLES.has(role ?? '') ? EXPLICIT_ROLE_BONUS : 0)));
}

/**
 * Names must be parted by exactly one space. A double space would put an empty text into the set,
 * and that is the name roleTargets gives to a missing role.
 */
function setOf(...lists: readonly string[]): ReadonlySet<string> {
  return new Set(lists.flatMap((list) => list.split(' ')));
}
