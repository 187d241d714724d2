import type { DocumentProfileId } from '@korvano/shared/metadata/document-profile/document-profile-types.ts';

export interface ProfileGuidance {
  readonly label: string;
  /** What misleads a reader of such papers. */
  readonly promptRules: readonly string[];
  /** In lower case: lines that hold one are sent first when the text is too long. */
  readonly keywords: readonly string[];
  /** The parts that people play on such papers, besides those that they may play on any. */
  readonly partyRoles: readonly string[];
  /** What their numbers identify. */
  readonly identifierRoles: readonly string[];
  /** As what somebody issues them. */
  readonly issuerRoles: readonly string[];
  /** What places have to do with them, where that differs from other papers. */
  readonly locationRoles?: readonly string[];
}

export const PROFILE_EXTRACTION_GUIDANCE: Readonly<Record<DocumentProfileId, ProfileGuidance>> = {
  insurance_policy: {
    label: 'Insurance Policy',
    promptRules: [
      'The insurer issues the policy, not the agent or broker. The amount is the premium, not the sum insured.',
    ],
    keywords: ['policy', 'premium', 'insured', 'cover'],
    partyRoles: ['policyholder', 'insured', 'nominee', 'beneficiary', 'spouse', 'owner', 'document_holder'],
    identifierRoles: [
      'policy_number',
      'certificate_number',
      'claim_number',
      'member_id',
      'vehicle_registration_number',
      'reference_number',
      'document_id',
    ],
    issuerRoles: ['issuer', 'provider', 'insurer', 'service_provider', 'issuing_authority'],
  },
  bank_statement: {
    label: 'Bank Statement',
    promptRules: ['The bank issues the statement. Whoever paid or was paid in its lines is not its owner.'],
    keywords: ['account', 'statement', 'balance', 'branch'],
    partyRoles: ['account_holder', 'owner', 'subject', 'borrower'],
    identifierRoles: ['account_number', 'customer_id', 'reference_number', 'document_id'],
    issuerRoles: ['bank', 'issuer', 'provider', 'service_provider'],
  },
  account_record: {
    label: 'Account Record',
    promptRules: ['The owner is the member or account holder, not the employer.'],
    keywords: ['member', 'account', 'employer', 'balance'],
    partyRoles: ['employee', 'document_holder', 'owner', 'subject', 'account_holder'],
    identifierRoles: [
      'uan',
      'member_id',
      'employee_id',
      'account_number',
      'customer_id',
      'reference_number',
      'document_id',
    ],
    issuerRoles: ['employer', 'issuer', 'provider', 'service_provider', 'government_department'],
  },
  tax_amount_document: {
    label: 'Tax Document',
    promptRules: ['The owner is the taxpayer, not the preparer. A tax year is no issue date.'],
    keywords: ['tax', 'assessment', 'taxpayer', 'income'],
    partyRoles: ['taxpayer', 'employee', 'document_holder', 'owner', 'subject'],
    identifierRoles: [
      'pan_number',
      'certificate_number',
      'challan_number',
      'tax_id',
      'reference_number',
      'document_id',
    ],
    issuerRoles: ['issuer', 'tax_authority', 'government_department', 'provider', 'employer'],
  },
  identity_document: {
    label: 'Identity Document',
    promptRules: ['The owner is the holder, never a parent or spouse. The date of birth is no issue date.'],
    keywords: ['name', 'issue', 'expiry', 'authority'],
    partyRoles: [
      'document_holder',
      'owner',
      'subject',
      'applicant',
      'parent_or_guardian',
      'spouse',
      'signer',
    ],
    identifierRoles: [
      'aadhaar_number',
      'vid_number',
      'pan_number',
      'passport_number',
      'license_number',
      'document_id',
      'reference_number',
    ],
    issuerRoles: ['issuer', 'issuing_authority', 'authority', 'government_department', 'provider'],
  },
  medical_record: {
    label: 'Medical Record',
    promptRules: [
      'The owner is the patient, not the doctor. The issuer is the hospital, clinic or laboratory.',
    ],
    keywords: ['patient', 'hospital', 'clinic', 'doctor'],
    partyRoles: ['patient', 'beneficiary', 'document_holder', 'owner', 'subject'],
    identifierRoles: [
      'patient_id',
      'member_id',
      'invoice_number',
      'receipt_number',
      'reference_number',
      'document_id',
    ],
    issuerRoles: ['hospital', 'issuer', 'provider', 'service_provider', 'insurer'],
  },
  civil_registration_document: {
    label: 'Civil Registration',
    promptRules: ['The owner is who was born, married or died, not a parent or the informant.'],
    keywords: ['registrar', 'registration', 'birth', 'marriage', 'death'],
    partyRoles: [
      'document_holder',
      'owner',
      'subject',
      'applicant',
      'spouse',
      'parent_or_guardian',
      'signer',
    ],
    identifierRoles: [
      'application_number',
      'registration_number',
      'certificate_number',
      'reference_number',
      'document_id',
    ],
    issuerRoles: ['issuer', 'issuing_authority', 'registrar', 'government_department'],
  },
  legal_record: {
    label: 'Legal Record',
    promptRules: ['Witnesses, notaries and lawyers are not the owner.'],
    keywords: ['court', 'agreement', 'party', 'case'],
    partyRoles: ['buyer', 'seller', 'borrower', 'tenant', 'owner', 'applicant', 'signer'],
    identifierRoles: [
      'case_number',
      'registration_number',
      'application_number',
      'certificate_number',
      'reference_number',
      'document_id',
    ],
    issuerRoles: ['court', 'registrar', 'issuer', 'issuing_authority', 'provider'],
  },
  property_record: {
    label: 'Property Record',
    promptRules: ['The location is that of the property, not of a party or an office.'],
    keywords: ['property', 'premises', 'plot', 'registrar'],
    partyRoles: ['buyer', 'seller', 'borrower', 'tenant', 'owner', 'document_holder', 'applicant', 'signer'],
    identifierRoles: [
      'registration_number',
      'document_id',
      'reference_number',
      'application_number',
      'certificate_number',
    ],
    issuerRoles: [
      'registrar',
      'issuer',
      'issuing_authority',
      'authority',
      'government_department',
      'office',
      'provider',
    ],
    locationRoles: ['property_location', 'address', 'issuing_place', 'event_place', 'referenced_location'],
  },
  education_record: {
    label: 'Education Record',
    promptRules: ['The owner is the student. The school, university or board issues it.'],
    keywords: ['student', 'university', 'school', 'examination'],
    partyRoles: ['student', 'document_holder', 'owner', 'subject', 'applicant'],
    identifierRoles: [
      'roll_number',
      'certificate_number',
      'registration_number',
      'application_number',
      'reference_number',
      'document_id',
    ],
    issuerRoles: ['educational_institution', 'issuer', 'provider'],
  },
  employment_record: {
    label: 'Employment Record',
    promptRules: [
      'The owner is the employee, and the employer issues it. The day of joining is no issue date.',
    ],
    keywords: ['employee', 'employer', 'salary', 'designation'],
    partyRoles: ['employee', 'document_holder', 'owner', 'subject', 'applicant'],
    identifierRoles: ['employee_id', 'uan', 'member_id', 'account_number', 'reference_number', 'document_id'],
    issuerRoles: ['employer', 'issuer', 'provider', 'service_provider'],
  },
  vehicle_record: {
    label: 'Vehicle Record',
    promptRules: ['The owner is the registered keeper, not the dealer or the maker.'],
    keywords: ['vehicle', 'registration', 'owner', 'chassis'],
    partyRoles: ['owner', 'document_holder', 'subject', 'buyer', 'seller'],
    identifierRoles: [
      'vehicle_registration_number',
      'registration_number',
      'certificate_number',
      'license_number',
      'reference_number',
      'document_id',
    ],
    issuerRoles: ['issuer', 'issuing_authority', 'authority', 'government_department', 'provider'],
  },
  utility_bill: {
    label: 'Utility Bill',
    promptRules: ['The amount is what is due now, not an earlier balance or a reading.'],
    keywords: ['bill', 'due', 'consumer', 'meter'],
    partyRoles: ['account_holder', 'owner', 'subject', 'tenant', 'document_holder'],
    identifierRoles: [
      'consumer_number',
      'customer_id',
      'account_number',
      'invoice_number',
      'reference_number',
      'document_id',
    ],
    issuerRoles: ['service_provider', 'issuer', 'provider'],
  },
  loan_credit_record: {
    label: 'Loan or Credit Record',
    promptRules: ['The owner is the borrower or cardholder, and the lender issues it.'],
    keywords: ['loan', 'borrower', 'lender', 'outstanding'],
    partyRoles: ['borrower', 'account_holder', 'owner', 'subject', 'document_holder'],
    identifierRoles: [
      'loan_account_number',
      'account_number',
      'card_number',
      'reference_number',
      'document_id',
    ],
    issuerRoles: ['bank', 'lender', 'issuer', 'provider', 'service_provider'],
  },
  investment_record: {
    label: 'Investment Record',
    promptRules: ['The owner is the investor. The fund house, broker or registrar issues it.'],
    keywords: ['folio', 'units', 'fund', 'investor'],
    partyRoles: ['account_holder', 'owner', 'subject', 'document_holder'],
    identifierRoles: ['folio_number', 'account_number', 'customer_id', 'reference_number', 'document_id'],
    issuerRoles: ['issuer', 'provider', 'service_provider', 'bank'],
  },
  immigration_travel_record: {
    label: 'Immigration or Travel Record',
    promptRules: ['The day of a journey is no issue date. The owner is the traveller.'],
    keywords: ['visa', 'passport', 'travel', 'booking', 'valid'],
    partyRoles: ['document_holder', 'owner', 'subject', 'applicant'],
    identifierRoles: [
      'passport_number',
      'visa_number',
      'booking_reference',
      'application_number',
      'reference_number',
      'document_id',
    ],
    issuerRoles: ['issuer', 'issuing_authority', 'authority', 'government_department', 'carrier', 'provider'],
  },
  invoice_receipt: {
    label: 'Invoice or Receipt',
    promptRules: ['The seller issues it, and who is billed owns it. The amount is the grand total.'],
    keywords: ['invoice', 'receipt', 'total', 'bill to'],
    partyRoles: ['buyer', 'seller', 'account_holder', 'owner', 'subject', 'document_holder'],
    identifierRoles: [
      'invoice_number',
      'receipt_number',
      'customer_id',
      'account_number',
      'reference_number',
      'document_id',
    ],
    issuerRoles: ['seller', 'issuer', 'provider', 'service_provider'],
  },
  generic_document: {
    label: 'General Document',
    promptRules: [],
    keywords: [],
    partyRoles: [],
    identifierRoles: [],
    issuerRoles: [],
  },
};
