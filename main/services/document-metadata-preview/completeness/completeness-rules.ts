/** What a rule asks about the document before it applies. */
export type Intent = 'financialIntent' | 'issueDateIntent' | 'expiryDateIntent';

/** One detail that a document of a profile should show. */
export interface CompletenessRule {
  readonly key: string;
  /** What the profile calls it. */
  readonly label: string;
  readonly condition?: Intent;
}

type Rule = readonly [key: string, label: string, condition?: Intent];

const RULES: Readonly<Record<string, readonly Rule[]>> = {
  insurance_policy: [
    ['providerName', 'Provider'],
    ['ownerName', 'Policyholder / Insured'],
    ['policyIdentifier', 'Policy Number'],
    ['issueDate', 'Issue Date', 'issueDateIntent'],
    ['expiryDate', 'Expiry Date'],
    ['amount', 'Premium / Amount', 'financialIntent'],
  ],
  bank_statement: [
    ['providerName', 'Bank Name'],
    ['ownerName', 'Account Holder'],
    ['accountIdentifier', 'Account Number'],
    ['statementPeriod', 'Statement Period'],
  ],
  account_record: [
    ['providerName', 'Issuer / Provider'],
    ['primaryIdentifier', 'Primary Identifier'],
  ],
  tax_amount_document: [
    ['providerName', 'Issuer'],
    ['ownerName', 'Taxpayer / Person'],
    ['issueOrGeneratedDate', 'Issue / Generated Date'],
    ['amount', 'Amount', 'financialIntent'],
  ],
  identity_document: [
    ['providerName', 'Issuer'],
    ['ownerName', 'Document Holder'],
    ['identityIdentifier', 'Identity Number'],
    ['issueDate', 'Issue Date', 'issueDateIntent'],
    ['expiryDate', 'Expiry Date', 'expiryDateIntent'],
  ],
  property_record: [
    ['providerName', 'Registrar / Issuer'],
    ['ownerName', 'Owner / Party'],
    ['primaryLocation', 'Location'],
    ['referenceIdentifier', 'Reference Number'],
    ['issueDate', 'Issue Date', 'issueDateIntent'],
  ],
  medical_record: [
    ['providerName', 'Provider'],
    ['ownerName', 'Patient / Member'],
    ['patientOrIdentifier', 'Patient / Identifier'],
    ['amount', 'Amount', 'financialIntent'],
  ],
  civil_registration_document: [
    ['documentTitle', 'Document Title'],
    ['ownerName', 'People / Parties'],
    ['referenceIdentifier', 'Registration / Application Number'],
    ['issueOrGeneratedDate', 'Registration / Issue Date', 'issueDateIntent'],
  ],
  legal_record: [
    ['documentTitle', 'Document Title'],
    ['ownerOrProvider', 'Person or organisation'],
    ['providerOrIdentifier', 'Court / Reference'],
    ['issueDate', 'Signed / Filed Date', 'issueDateIntent'],
  ],
  education_record: [
    ['providerName', 'Institution'],
    ['ownerName', 'Student Name'],
    ['primaryIdentifier', 'Student / Roll Number'],
    ['documentTitle', 'Document Title'],
  ],
  employment_record: [
    ['providerName', 'Employer / Issuer'],
    ['ownerName', 'Employee / Member Name'],
    ['primaryIdentifier', 'Employee / Member Identifier'],
    ['issueOrGeneratedDate', 'Issue / Generated Date', 'issueDateIntent'],
  ],
};
const GENERIC_RULES: readonly Rule[] = [
  ['documentTitle', 'Document Title'],
  ['ownerOrProvider', 'Owner / Issuer'],
  ['providerOrIdentifier', 'Issuer or Identifier'],
];

/** What a person reads for a detail, whatever profile asks for it. */
const UI_FIELD_LABELS: Readonly<Record<string, string>> = {
  ownerName: 'Document Owner',
  ownerOrProvider: 'Document Owner or Issuer',
  providerName: 'Issuer / Provider',
  providerOrIdentifier: 'Issuer / Provider',
  primaryIdentifier: 'Primary Identifier',
  policyIdentifier: 'Primary Identifier',
  accountIdentifier: 'Primary Identifier',
  identityIdentifier: 'Primary Identifier',
  referenceIdentifier: 'Primary Identifier',
  patientOrIdentifier: 'Primary Identifier',
  issueDate: 'Issue Date',
  issueOrGeneratedDate: 'Issue Date',
  expiryDate: 'Expiry Date',
  documentTitle: 'Document Title',
  primaryLocation: 'Primary Location',
  amount: 'Amount',
  statementPeriod: 'Statement Period',
};

export interface Guidance {
  readonly whyItMatters: string;
  readonly howToFix: string;
}

const DEFAULT_GUIDANCE: Guidance = {
  whyItMatters: 'This detail helps Korvano keep the document searchable and reliable.',
  howToFix: 'Open Review and add the value if it is visible on the document.',
};
const IDENTIFIER_GUIDANCE: Partial<Guidance> = {
  whyItMatters: 'Offices ask for this number first, and it tells this document from others like it.',
};
const MISSING_FIELD_GUIDANCE: Readonly<Record<string, Partial<Guidance>>> = {
  ownerName: { whyItMatters: 'Korvano keeps the papers of each person together by this name.' },
  providerName: { whyItMatters: 'Korvano groups your documents by who issued them.' },
  expiryDate: {
    whyItMatters: 'Without this date Korvano cannot remind you in time to renew.',
    howToFix: 'Open Review and add the date, or mark it as not on the document.',
  },
  paymentDueDate: {
    whyItMatters: 'Without this date Korvano cannot remind you in time to pay.',
    howToFix: 'Open Review and add the date, or mark it as not on the document.',
  },
  statementPeriod: { whyItMatters: 'The period shows whether a statement is missing between two others.' },
  policyIdentifier: IDENTIFIER_GUIDANCE,
  accountIdentifier: IDENTIFIER_GUIDANCE,
  identityIdentifier: IDENTIFIER_GUIDANCE,
  referenceIdentifier: IDENTIFIER_GUIDANCE,
};

/** The details of a profile, in order. A profile without rules of its own takes those of any document. */
export function completenessRulesOf(profileId: string): CompletenessRule[] {
  const rules = Object.hasOwn(RULES, profileId) ? RULES[profileId] : undefined;
  return (rules ?? GENERIC_RULES).map(([key, label, condition]) => ({ key, label, condition }));
}

export function uiFieldLabel({ key, label }: CompletenessRule): string {
  return UI_FIELD_LABELS[key] ?? label;
}

export function guidanceFor(key: string): Guidance {
  return { ...DEFAULT_GUIDANCE, ...MISSING_FIELD_GUIDANCE[key] };
}
