import type { IdentifierKey } from './identifier-keys.ts';

/** The identifiers that matter on a document of each type, the most important first. */
const KEYS_BY_DOC_TYPE: Readonly<Record<string, readonly IdentifierKey[]>> = {
  Insurance: [
    'policy_number',
    'claim_number',
    'member_id',
    'group_number',
    'certificate_number',
    'registration_number',
  ],
  Banking: ['iban', 'account_number', 'customer_id', 'routing_number', 'reference_number'],
  Tax: [
    'ein',
    'invoice_number',
    'receipt_number',
    'certificate_number',
    'document_id',
    'reference_number',
    'account_number',
    'ssn',
    'gstin',
    'tax_id',
    'pan_number',
  ],
  Identity: [
    'passport_number',
    'license_number',
    'ssn',
    'visa_number',
    'aadhaar_number',
    'pan_number',
    'document_id',
    'identity_reference',
  ],
  Medical: ['patient_id', 'invoice_number', 'certificate_number'],
  Employment: ['uan', 'ssn', 'member_id', 'employee_id', 'document_id', 'certificate_number'],
  Education: ['roll_number', 'certificate_number', 'document_id'],
  Legal: ['case_number', 'registration_number', 'reference_number', 'document_id'],
  Property: ['registration_number', 'parcel_number', 'apn', 'document_id', 'reference_number'],
};
const OTHER_KEYS: readonly IdentifierKey[] = ['document_id', 'reference_number'];

/** How much a kind of identifier counts on a document of the type; 0 for one that says nothing about it. */
export function identifierPriorityForDocType(key: string, docType = 'Other'): number {
  const type = docType.trim();
  const keys: readonly string[] =
    (Object.hasOwn(KEYS_BY_DOC_TYPE, type) && KEYS_BY_DOC_TYPE[type]) || OTHER_KEYS;
  const place = keys.indexOf(key);
  return place < 0 ? 0 : keys.length - place;
}
