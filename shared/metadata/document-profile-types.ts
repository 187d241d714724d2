import type { DocType } from './document-types.ts';

/**
 * The kinds of paper between a document's type and its subtype, each with the document types it allows.
 * The order is the order in which profiles are scored, and it breaks ties.
 */
export const PROFILE_DOC_TYPES = Object.freeze({
  insurance_policy: 'Insurance',
  bank_statement: 'Banking',
  account_record: ['Employment', 'Banking', 'Other'],
  tax_amount_document: 'Tax',
  identity_document: 'Identity',
  property_record: 'Property',
  medical_record: 'Medical',
  civil_registration_document: 'Legal',
  legal_record: 'Legal',
  education_record: 'Education',
  employment_record: 'Employment',
  vehicle_record: ['Other', 'Property'],
  utility_bill: 'Other',
  loan_credit_record: ['Banking', 'Other'],
  investment_record: ['Banking', 'Other'],
  immigration_travel_record: ['Identity', 'Other'],
  invoice_receipt: ['Other', 'Tax', 'Medical'],
  generic_document: 'Other',
} as const satisfies Record<string, DocType | readonly DocType[]>);

export type DocumentProfileId = keyof typeof PROFILE_DOC_TYPES;

export const DOCUMENT_PROFILE_IDS = Object.freeze(Object.keys(PROFILE_DOC_TYPES) as DocumentProfileId[]);

/** The document types a profile allows; none for an id that is no profile. */
export function docTypesOfProfile(profileId: string): readonly DocType[] {
  if (!Object.hasOwn(PROFILE_DOC_TYPES, profileId)) return [];
  const allowed: DocType | readonly DocType[] = PROFILE_DOC_TYPES[profileId as DocumentProfileId];
  return typeof allowed === 'string' ? [allowed] : allowed;
}
