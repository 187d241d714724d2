import { comparableCaption, textOf } from '../text/text-forms.ts';

/** What a field names, and so what it proves when two documents agree or differ on it. */
export type FieldClass = 'document' | 'subject' | 'group' | 'mutable' | 'format' | 'superseded' | 'unknown';

/** One document: agreeing makes two papers one, differing makes them two. */
const DOCUMENT_FIELDS = new Set(['invoice_number', 'document_id', 'receipt_number', 'certificate_number']);

/** An episode that produces several documents: who shares it is a sibling, and no copy by that alone. */
const GROUP_FIELDS = new Set([
  'booking_reference',
  'case_number',
  'application_number',
  'claim_number',
  'reference_number',
  'uscis_receipt_number',
]);

/** The person, account or thing a document is about; it outlives any single document. */
const SUBJECT_FIELDS = new Set([
  'ownername',
  'owner_name',
  'accountholder',
  'aadhaar_number',
  'pan_number',
  'passport_number',
  'account_number',
  'customer_id',
  'employee_id',
  'member_id',
  'patient_id',
  'policy_number',
  'uan',
  'ssn',
  'tax_id',
  'ein',
  'gstin',
  'iban',
  'folio_number',
  'license_number',
  'registration_number',
  'vehicle_registration_number',
  'vin',
  'vid_number',
  'loan_account_number',
  'consumer_number',
  'identity_reference',
  'roll_number',
  'group_number',
  'routing_number',
  'alien_registration_number',
  'apn',
  'parcel_number',
  'visa_number',
  'dateofbirth',
  'date_of_birth',
  'dob',
  'primaryidentifier',
  'primary_identifier',
]);

/** The values that tell one issue of a recurring document from the next. */
const INSTANCE_FIELDS = new Set([
  'statementperiod',
  'statement_period',
  'statementstartdate',
  'statementenddate',
  'closingbalance',
  'closing_balance',
  'openingbalance',
  'total',
  'amount',
  'balance',
  'issuedate',
  'issue_date',
  'generateddate',
  'generated_date',
  'expirydate',
  'expiry_date',
  'renewaldate',
]);

/** What may change while the record stays. */
const MUTABLE_FIELDS = new Set([
  'address',
  'primarylocation',
  'primary_location',
  'phone',
  'mobile',
  'email',
  'photo',
  ...INSTANCE_FIELDS,
]);

/** What every blank copy of a form carries. */
const FORMAT_FIELDS = new Set([
  'doctype',
  'doc_type',
  'documentsubtype',
  'document_subtype',
  'document_type',
  'documenttype',
  'providername',
  'provider_name',
  'issuer',
  'authority',
  'website',
  'documenttitle',
  'document_title',
  'profile',
  'documentprofile',
]);

/** They name the business that issues a document, and so agree on all of its papers. */
const ISSUER_IDENTIFIERS = new Set(['gstin', 'tan', 'ein']);

const SUPERSEDED_KEY = /^(?:old|previous|prior|former|expired|replaced)_(.+)$/;

const AUTHORITY_NAMES = new Set([
  'government of india',
  'govt of india',
  'republic of india',
  'unique identification authority of india',
  'unique identification authority',
  'uidai',
  'income tax department',
  'income tax department government of india',
  'department of state',
  'united states of america',
  'united states department of state',
  'us department of state',
  'ministry of external affairs',
  'election commission of india',
  'regional transport office',
  'ministry of road transport and highways',
]);
const GOVERNMENT_WORDS = new Set([
  'government',
  'govt',
  'india',
  'republic',
  'department',
  'authority',
  'ministry',
  'of',
  'the',
  'and',
  'united',
  'states',
  'america',
  'commission',
  'office',
  'national',
]);

/** The key in lower case, its words joined by underscores. */
export function normalizeFieldKey(key: string | null | undefined): string {
  return textOf(key)
    .trim()
    .toLowerCase()
    .replace(/[\s-]+/g, '_');
}

export function classifyField(key: string): FieldClass {
  const name = normalizeFieldKey(key);
  // Asked first: an old passport number must not read as a passport number that differs.
  if (supersededBaseKey(name)) return 'superseded';
  if (DOCUMENT_FIELDS.has(name)) return 'document';
  if (GROUP_FIELDS.has(name)) return 'group';
  if (isIn(SUBJECT_FIELDS, name)) return 'subject';
  if (isIn(MUTABLE_FIELDS, name)) return 'mutable';
  return isIn(FORMAT_FIELDS, name) ? 'format' : 'unknown';
}

/** Whether the field tells one issue of a recurring document from the next. */
export function isInstanceField(key: string): boolean {
  return isIn(INSTANCE_FIELDS, normalizeFieldKey(key));
}

export function isIssuerIdentifier(key: string): boolean {
  return ISSUER_IDENTIFIERS.has(normalizeFieldKey(key));
}

/** The field of which the key holds a prior value: `passport_number` for `old_passport_number`. */
export function supersededBaseKey(key: string): string | null {
  return SUPERSEDED_KEY.exec(normalizeFieldKey(key))?.[1] ?? null;
}

/** Whether the name is what an authority prints on every copy of a form, and so names nobody. */
export function isBoilerplateAuthorityName(value: unknown): boolean {
  const name = comparableCaption(value);
  return (
    AUTHORITY_NAMES.has(name) ||
    !name.split(' ').some((word) => word.length >= 3 && !GOVERNMENT_WORDS.has(word))
  );
}

/** Camel-case keys have no underscores; both spellings name the field. */
function isIn(fields: ReadonlySet<string>, name: string): boolean {
  return fields.has(name) || fields.has(name.replaceAll('_', ''));
}
