/*
 * Holds the closed vocabulary of entity types and of the roles that each may play, plus the test
 * that enforces it. The lists feed one table by type, from which the type names are derived, so a
 * new type enters through that table. Listing a role only permits it; what it feeds is decided in
 * the role policy.
 */
import type { EntityType } from '../records/entity-enrichment.ts';

/** What an entity can be, and the roles that each kind may play in a document. */

export const PERSON_ROLES: readonly string[] = Object.freeze([
  'document_holder',
  'owner',
  'subject',
  'applicant',
  'patient',
  'employee',
  'student',
  'taxpayer',
  'policyholder',
  'insured',
  'account_holder',
  'deceased',
  'buyer',
  'seller',
  'borrower',
  'tenant',
  'landlord',
  'lessor',
  'lessee',
  'child',
  'parent_or_guardian',
  'spouse',
  'nominee',
  'beneficiary',
  'payer',
  'payee',
  'signer',
  'referenced_person',
  'author',
  'preparer',
  'unknown',
]);

/**
 * Seller, author, preparer and unknown are also roles of a person, so a role alone does not tell
 * the type.
 */
export const ORGANIZATION_ROLES: readonly string[] = Object.freeze([
  'issuing_authority',
  'issuer',
  'provider',
  'bank',
  'insurer',
  'employer',
  'hospital',
  'educational_institution',
  'registrar',
  'court',
  'government_department',
  'tax_authority',
  'utility_provider',
  'service_provider',
  'carrier',
  'lender',
  'seller',
  'author',
  'preparer',
  'unknown',
]);

/**
 * The last two are permitted answers, but the role policy makes no identifier of them.
 */
export const IDENTIFIER_ROLES: readonly string[] = Object.freeze([
  'aadhaar_number',
  'vid_number',
  'pan_number',
  'passport_number',
  'license_number',
  'uan',
  'application_number',
  'registration_number',
  'certificate_number',
  'policy_number',
  'account_number',
  'loan_account_number',
  'member_id',
  'employee_id',
  'patient_id',
  'roll_number',
  'case_number',
  'invoice_number',
  'receipt_number',
  'consumer_number',
  'customer_id',
  'folio_number',
  'vehicle_registration_number',
  'visa_number',
  'booking_reference',
  'tax_id',
  'gstin',
  'reference_number',
  'document_id',
  'other',
  'unknown',
]);

/**
 * There is no "other" here, unlike for identifiers, dates and amounts, so isAllowedRole refuses it
 * for a location.
 */
export const LOCATION_ROLES: readonly string[] = Object.freeze([
  'address',
  'property_location',
  'event_place',
  'issuing_place',
  // A venue, a site or a place of delivery.
  'subject_location',
  'referenced_location',
  'unknown',
]);

/**
 * A date role reaches the extraction only if the role policy also maps it to a field;
 * payment_due_date, for one, is permitted but has none.
 */
const DATE_ROLES: readonly string[] = Object.freeze([
  'issue_date',
  'expiry_date',
  'renewal_date',
  'generated_date',
  'event_date',
  'registration_date',
  'statement_start_date',
  'statement_end_date',
  'date_of_birth',
  'payment_due_date',
  'other',
  'unknown',
]);

/**
 * An amount in the role "other" still becomes a financial fact; only "unknown" is left out.
 */
const MONEY_ROLES: readonly string[] = Object.freeze([
  'premium',
  'total',
  'balance',
  'salary',
  'deduction',
  'fee',
  'payment',
  'amount_due',
  'tax_paid',
  'stamp_duty',
  'consideration',
  'sum_insured',
  'other',
  'unknown',
]);

/**
 * Object.freeze reaches only the table itself, which is why each list is frozen on its own.
 */
export const ROLE_BY_ENTITY_TYPE: Readonly<Record<EntityType, readonly string[]>> = Object.freeze({
  person: PERSON_ROLES,
  organization: ORGANIZATION_ROLES,
  identifier: IDENTIFIER_ROLES,
  location: LOCATION_ROLES,
  date: DATE_ROLES,
  money: MONEY_ROLES,
});

/**
 * Follows the order in which the table is written, from person to money.
 */
export const ENTITY_TYPES = Object.freeze(Object.keys(ROLE_BY_ENTITY_TYPE) as EntityType[]);

/** The one test of whether an entity of that type may play the role. */
export function isAllowedRole(
  type: string | null | undefined,
  role: string | null | undefined,
): role is string {
  // Compares with the known types before it indexes the table. Looking up "constructor" directly
  // would find an inherited function, which has no includes, and throw. A null role becomes an
  // empty text, which no list contains. Case counts, so callers must normalize first.
  return ENTITY_TYPES.some((known) => known === type && ROLE_BY_ENTITY_TYPE[known].includes(role ?? ''));
}
