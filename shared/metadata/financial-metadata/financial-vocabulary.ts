export interface FinancialRoleRule {
  readonly role: string;
  readonly label: string;
  readonly keywords: readonly string[];
}

/** Captions that announce an amount of money. */
export const STRONG_FINANCIAL_KEYWORDS: readonly string[] = [
  'premium',
  'sum insured',
  'invoice amount',
  'total amount',
  'deduction amount',
  'eligible deduction',
  'tax deducted',
  'total tax deducted',
  'tds deducted',
  'tds amount',
  'basic tax',
  'tax paid',
  'tax amount',
  'total wages',
  'wages',
  'federal income tax withheld',
  'tax withheld',
  'interest income',
  'tuition paid',
  'property tax due',
  'patient responsibility',
  'amount due',
  'net payable',
  'closing balance',
  'gross amount',
  'bill amount',
  'payment amount',
  'renewal fee',
  'market value',
  'portfolio value',
  'net pay',
  'nett pay',
  'net salary',
  'take home pay',
  'gross pay',
  'salary',
  'ending balance',
  'new balance',
  'statement balance',
  'balance due',
  'total due',
  'monthly rent',
  'lease rent',
  'rent',
  'consideration',
  'total fare',
  'total paid',
  'amount paid',
  'cost to company',
  'loan amount',
  'new refund',
  'gesamtbetrag',
  'rechnungsbetrag',
  'zahlbetrag',
  'refund due',
  'refund amount',
  '差引支給額',
  '総支給額',
  '請求金額',
  '合計',
  '賃料',
];

/** Words that often stand beside one. */
export const WEAK_FINANCIAL_KEYWORDS: readonly string[] = [
  'amount',
  'total',
  'due',
  'payable',
  'balance',
  'fee',
  'charges',
  'charge',
  'cost',
  'price',
  'payment',
  'invoice',
  'premium',
  'tax',
  'wages',
  'interest',
  'tuition',
  'pay',
  'rent',
  'refund',
  'fare',
  'betrag',
  'zu zahlen',
  'à payer',
  'te betalen',
  'a pagar',
  'da pagare',
  'do zapłaty',
  'ogółem',
  '支給',
  '請求',
  '合計',
];

/** Captions of numbers that are no money. */
export const EXCLUSION_KEYWORDS: readonly string[] = [
  'policy no',
  'policy number',
  'account no',
  'account number',
  'member id',
  'reference no',
  'reference number',
  'document id',
  'invoice no',
  'customer id',
  'transaction id',
  'utr',
  'ifsc',
  'swift',
  'phone',
  'mobile',
];

export const PRIMARY_AMOUNT: FinancialRoleRule = {
  role: 'primary_amount',
  label: 'Primary Amount',
  keywords: ['amount'],
};

/** What an amount is. The first role that a line names wins. */
export const FINANCIAL_ROLE_RULES: readonly FinancialRoleRule[] = [
  { role: 'premium', label: 'Premium', keywords: ['premium', 'renewal premium'] },
  {
    role: 'sum_insured',
    label: 'Sum Insured',
    keywords: ['sum insured', 'insured amount', 'coverage amount', 'cover amount'],
  },
  {
    role: 'tax_paid',
    label: 'Tax Paid',
    keywords: ['tds amount', 'basic tax', 'tax paid', 'tax amount', 'income tax'],
  },
  {
    role: 'tax_withheld',
    label: 'Tax Withheld',
    keywords: ['federal income tax withheld', 'state income tax withheld', 'tax withheld', 'withholding'],
  },
  {
    role: 'wages',
    label: 'Wages',
    keywords: ['total wages', 'wages tips and other compensation', 'wages'],
  },
  { role: 'interest_income', label: 'Interest Income', keywords: ['interest income', 'taxable interest'] },
  {
    role: 'tuition_paid',
    label: 'Tuition Paid',
    keywords: ['tuition paid', 'payments received for qualified tuition', 'qualified tuition'],
  },
  {
    role: 'deduction_amount',
    label: 'Deduction Amount',
    keywords: [
      'deduction amount',
      'eligible deduction',
      'section 80',
      '80d',
      'tax deducted',
      'total tax deducted',
      'tds deducted',
      'tax paid',
    ],
  },
  {
    role: 'invoice_total',
    label: 'Invoice Total',
    keywords: [
      'invoice amount',
      'total amount',
      'grand total',
      'amount due',
      'net payable',
      'total payable',
      'bill amount',
    ],
  },
  { role: 'property_tax_due', label: 'Property Tax Due', keywords: ['property tax due', 'tax due'] },
  {
    role: 'patient_responsibility',
    label: 'Patient Responsibility',
    keywords: ['patient responsibility', 'patient balance', 'amount you owe'],
  },
  {
    role: 'balance',
    label: 'Balance',
    keywords: [
      'closing balance',
      'ending balance',
      'new balance',
      'statement balance',
      'available balance',
      'outstanding balance',
      'balance',
    ],
  },
  {
    role: 'salary',
    label: 'Salary / Pay',
    keywords: ['net pay', 'gross pay', 'salary', 'earnings', '差引支給額', '総支給額'],
  },
  { role: 'rent', label: 'Rent', keywords: ['monthly rent', 'lease rent', 'rent'] },
  {
    role: 'investment_value',
    label: 'Investment Value',
    keywords: ['market value', 'portfolio value', 'current value'],
  },
  { role: 'fee', label: 'Fee / Charges', keywords: ['fee', 'charges', 'charge'] },
  { role: 'payment', label: 'Payment Amount', keywords: ['payment amount', 'paid amount', 'amount paid'] },
  PRIMARY_AMOUNT,
];

/** Whether a text names one of the keywords. A keyword starts a word but may run on: "rent" is found in "rents". */
export function hasAnyKeyword(text: string, keywords: readonly string[]): boolean {
  const lower = text.toLowerCase();
  return keywords.some((keyword) => containsKeyword(lower, keyword));
}

/** The role of the amounts on a line. */
export function classifyFinancialRole(line: string): FinancialRoleRule {
  return FINANCIAL_ROLE_RULES.find(({ keywords }) => hasAnyKeyword(line, keywords)) ?? PRIMARY_AMOUNT;
}

function containsKeyword(lower: string, keyword: string): boolean {
  for (let at = lower.indexOf(keyword); at >= 0; at = lower.indexOf(keyword, at + 1)) {
    const previous = lower.charAt(at - 1);
    if (previous < 'a' || previous > 'z') return true;
  }
  return false;
}
