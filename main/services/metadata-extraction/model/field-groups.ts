/** The fields that the model is asked for, each by the name under which it answers. */
export type AskedField =
  | 'providerName'
  | 'ownerName'
  | 'issueDate'
  | 'expiryDate'
  | 'renewalDate'
  | 'amount'
  | 'currency'
  | 'primaryIdentifierValue'
  | 'primaryIdentifierKind';

/** Fields that one short question asks for together. */
export interface FieldGroup {
  /** Written into the performance record, so that it stays as it is. */
  readonly id: string;
  readonly fields: readonly AskedField[];
  /** What each field means, in the model's words. */
  readonly meaning: Partial<Readonly<Record<AskedField, string>>>;
  /** In lower case: lines that hold one are sent first when the text is too long. */
  readonly keywords: readonly string[];
}

export const LLM_FIELD_GROUPS: readonly FieldGroup[] = [
  {
    id: 'names',
    fields: ['providerName', 'ownerName'],
    meaning: {
      providerName: 'the company, office or institution that issued this document',
      ownerName:
        'the person or company that this document is about or made out to, never who issued, signed or prepared it, and no relative',
    },
    keywords: [
      'ltd',
      'limited',
      'inc',
      'llc',
      'company',
      'bank',
      'insurance',
      'agency',
      'authority',
      'issued by',
      'name',
      'applicant',
      'insured',
      'holder',
      'patient',
      'employee',
      'student',
      'bill to',
      'customer',
    ],
  },
  {
    id: 'dates',
    fields: ['issueDate', 'expiryDate', 'renewalDate'],
    meaning: {
      issueDate: 'the day on which this document was issued, never a date of birth',
      expiryDate: 'the last day on which this document is valid',
      renewalDate: 'the day on which it is renewed',
    },
    keywords: ['issue', 'dated', 'date', 'effective', 'expir', 'valid', 'until', 'renew'],
  },
  {
    id: 'money',
    fields: ['amount', 'currency'],
    meaning: {
      amount: 'the one amount that this document is about, as a number exactly as it is printed',
      currency: 'its currency as three letters',
    },
    keywords: ['amount', 'total', 'due', 'premium', 'balance', 'payable', 'fee', '$', '€', '£', '₹'],
  },
  {
    id: 'number',
    fields: ['primaryIdentifierValue', 'primaryIdentifierKind'],
    meaning: {
      primaryIdentifierValue:
        'the number by which this document is known, such as its policy, invoice or certificate number, exactly as it is printed, never a telephone number, a date or an amount',
      primaryIdentifierKind: 'which kind of number that is',
    },
    keywords: ['number', 'no.', 'no:', 'policy', 'invoice', 'certificate', 'reference', 'account', 'case'],
  },
];
