import { numberOf } from '../../../text/number-forms.ts';
import type { DocumentProfileId } from '../../document-profile-types.ts';
import { normalizeDocumentSubtype } from '../../document-subtype.ts';
import type { DocType } from '../../document-types.ts';
import type { DocumentProfile } from '../../records/classification-records.ts';

/** The subtypes that name a type, whatever the catalogue says. */
const SUBTYPES_OF_TYPE: readonly (readonly [DocType, readonly string[]])[] = [
  [
    'Identity',
    [
      'Aadhaar Card',
      'PAN Card',
      'Passport',
      'Residence Card',
      'Residence Permit',
      'Visa',
      'USCIS Notice',
      'I-94 Arrival Record',
      'Driver License',
      'National Identity Card',
      'Social Security Card',
      'Voter ID Card',
      'Voter Registration Card',
    ],
  ],
  ['Banking', ['Bank Statement']],
  [
    'Employment',
    ['Payslip', 'Provident Fund Record', 'Offer Letter', 'Employment Letter', 'Employment Certificate'],
  ],
  [
    'Insurance',
    [
      'Insurance Policy',
      'Health Insurance Policy',
      'Explanation of Benefits',
      'Motor Insurance Policy',
      'Life Insurance Policy',
      'Policy Schedule',
      'Ayushman Bharat Card',
      'Health Insurance Card',
    ],
  ],
  [
    'Property',
    [
      'Property Record',
      'Property Tax Receipt',
      'Lease Deed',
      'Sale Deed',
      'Lease Agreement',
      'No Dues Certificate',
      'Mutation Record',
    ],
  ],
  ['Legal', ['Marriage Certificate', 'Birth Certificate', 'Death Certificate', 'Court Order']],
  ['Medical', ['Vaccine Certificate']],
  [
    'Education',
    ['Transcript', 'Marksheet', 'Passing Certificate', 'Degree Certificate', 'Education Certificate'],
  ],
  [
    'Tax',
    [
      'Form 16',
      'W-2 Wage Statement',
      '1099 Tax Statement',
      'Tax Deduction Certificate',
      'Tax Notice',
      'Tax Return',
      'Tax Certificate',
      'Tax Document',
    ],
  ],
];

const TYPE_OF_SUBTYPE: ReadonlyMap<string, DocType> = new Map(
  SUBTYPES_OF_TYPE.flatMap(([docType, labels]) => labels.map((label) => [label, docType] as const)),
);

/** Profiles that say nothing about the type are left out. */
const TYPE_OF_PROFILE: Readonly<Partial<Record<DocumentProfileId, DocType>>> = {
  insurance_policy: 'Insurance',
  bank_statement: 'Banking',
  tax_amount_document: 'Tax',
  identity_document: 'Identity',
  property_record: 'Property',
  medical_record: 'Medical',
  civil_registration_document: 'Legal',
  legal_record: 'Legal',
  education_record: 'Education',
  employment_record: 'Employment',
  vehicle_record: 'Other',
  utility_bill: 'Other',
  loan_credit_record: 'Banking',
  investment_record: 'Banking',
  immigration_travel_record: 'Identity',
  invoice_receipt: 'Other',
};

const LEAST_PROFILE_CONFIDENCE = 0.55;

/** The type that a subtype implies, in any known spelling; null for a subtype that implies none. */
export function docTypeForSpecificDocumentSubtype(
  documentSubtype: string | null | undefined,
): DocType | null {
  const { value } = normalizeDocumentSubtype(documentSubtype);
  return (value && TYPE_OF_SUBTYPE.get(value)) || null;
}

/** The type that a profile implies, when the profile itself is beyond doubt. */
export function docTypeForSpecificDocumentProfile(
  profile: Partial<Pick<DocumentProfile, 'id' | 'confidence' | 'ambiguous'>> | null | undefined,
): DocType | null {
  if (!profile?.id || profile.ambiguous) return null;
  const isConfident = (numberOf(profile.confidence) ?? 0) >= LEAST_PROFILE_CONFIDENCE;
  return (isConfident && TYPE_OF_PROFILE[profile.id]) || null;
}
