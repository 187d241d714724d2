import type { DocumentProfileId } from '../document-profile-types.ts';
import type { DocType } from '../document-types.ts';
import type { IdentifierKey } from '../identifier-keys.ts';

/**
 * The numbers that documents of each kind carry, the one that names the document itself first. The numbers of its
 * holder follow, and those of other things, which must be listed too: what a profile does not list is weighed by
 * the document's type.
 */
export const IDENTIFIER_ROLE_PRIORITY_BY_PROFILE: {
  readonly [Profile in DocumentProfileId]?: readonly IdentifierKey[];
} = Object.freeze({
  insurance_policy: [
    'policy_number',
    'claim_number',
    'member_id',
    'certificate_number',
    'group_number',
    'customer_id',
    'reference_number',
  ],
  bank_statement: [
    'iban',
    'account_number',
    'loan_account_number',
    'folio_number',
    'customer_id',
    'reference_number',
    'routing_number',
  ],
  account_record: [
    'uan',
    'member_id',
    'account_number',
    'iban',
    'customer_id',
    'folio_number',
    'tax_id',
    'ssn',
    'reference_number',
    'routing_number',
    'employee_id',
  ],
  // An employer's or an authority's number comes before the taxpayer's, which stands on all of his papers.
  tax_amount_document: [
    'ein',
    'receipt_number',
    'certificate_number',
    'document_id',
    'tax_id',
    'account_number',
    'invoice_number',
    'gstin',
    'reference_number',
    'pan_number',
    'ssn',
  ],
  // Cards for foreigners print the passport beside their own number.
  identity_document: [
    'license_number',
    'alien_registration_number',
    'document_id',
    'passport_number',
    'aadhaar_number',
    'pan_number',
    'identity_reference',
    'certificate_number',
    'ssn',
    'registration_number',
    'tax_id',
    'employee_id',
    'application_number',
  ],
  property_record: [
    'registration_number',
    'document_id',
    'certificate_number',
    'reference_number',
    'parcel_number',
    'apn',
    'account_number',
    'loan_account_number',
    'receipt_number',
    'application_number',
    'customer_id',
  ],
  // A prescription prints the doctor's registration.
  medical_record: [
    'patient_id',
    'certificate_number',
    'document_id',
    'reference_number',
    'member_id',
    'invoice_number',
    'registration_number',
  ],
  civil_registration_document: [
    'registration_number',
    'certificate_number',
    'document_id',
    'reference_number',
    'application_number',
    'license_number',
    'case_number',
  ],
  legal_record: [
    'case_number',
    'registration_number',
    'certificate_number',
    'document_id',
    'reference_number',
    'license_number',
    'application_number',
  ],
  education_record: [
    'roll_number',
    'certificate_number',
    'registration_number',
    'document_id',
    'application_number',
    'reference_number',
  ],
  employment_record: [
    'employee_id',
    'uan',
    'member_id',
    'document_id',
    'certificate_number',
    'license_number',
    'tax_id',
    'ssn',
    'account_number',
  ],
  // A vehicle's chassis number has a check digit, which makes it surer than the plate.
  vehicle_record: [
    'vehicle_registration_number',
    'document_id',
    'certificate_number',
    'vin',
    'registration_number',
    'receipt_number',
    'license_number',
    'invoice_number',
  ],
  utility_bill: [
    'consumer_number',
    'account_number',
    'customer_id',
    'invoice_number',
    'reference_number',
    'iban',
  ],
  // The account that pays the instalments is printed beside the loan's own.
  loan_credit_record: [
    'loan_account_number',
    'account_number',
    'application_number',
    'reference_number',
    'customer_id',
    'iban',
    'routing_number',
  ],
  investment_record: [
    'folio_number',
    'account_number',
    'certificate_number',
    'customer_id',
    'reference_number',
    'iban',
    'routing_number',
  ],
  immigration_travel_record: [
    'visa_number',
    'uscis_receipt_number',
    'booking_reference',
    'i94_number',
    'alien_registration_number',
    'document_id',
    'application_number',
    'reference_number',
    'passport_number',
    'license_number',
  ],
  // The seller's numbers for the tax office come last.
  invoice_receipt: [
    'invoice_number',
    'receipt_number',
    'document_id',
    'reference_number',
    'patient_id',
    'customer_id',
    'account_number',
    'certificate_number',
    'registration_number',
    'tax_id',
    'gstin',
    'ein',
    'pan_number',
  ],
});

const PROFILE_OF_DOC_TYPE: Readonly<Record<Exclude<DocType, 'Other'>, DocumentProfileId>> = {
  Insurance: 'insurance_policy',
  Banking: 'bank_statement',
  Tax: 'tax_amount_document',
  Identity: 'identity_document',
  Medical: 'medical_record',
  Legal: 'legal_record',
  Education: 'education_record',
  Employment: 'employment_record',
  Property: 'property_record',
};

const PROFILE_STEP = 0.12;
const DOC_TYPE_STEP = 0.09;

/** How much a kind of number counts on a document: by its profile, or else by its type. */
export function priorityScore(key: string, profileId: string, docType: string): number {
  return (
    placeScore(key, profileId) * PROFILE_STEP ||
    placeScore(key, PROFILE_OF_DOC_TYPE[docType as keyof typeof PROFILE_OF_DOC_TYPE]) * DOC_TYPE_STEP
  );
}

/** How many places the key stands above the list's end; 0 when it is not listed. */
function placeScore(key: string, profileId: string | undefined): number {
  const keys: readonly string[] = IDENTIFIER_ROLE_PRIORITY_BY_PROFILE[profileId as DocumentProfileId] ?? [];
  const place = keys.indexOf(key);
  return place < 0 ? 0 : keys.length - place;
}
