/** A query that names a kind of document wants that kind; the first row that it matches decides. */
export const DOCUMENT_TYPE_PREFERENCES: readonly { readonly query: RegExp; readonly document: RegExp }[] = [
  { query: /\bsalary slips?\b/i, document: /Payslip/i },
  { query: /\bbank statement\b/i, document: /Bank Statement/i },
  { query: /\bpassport\b/i, document: /^Passport$/i },
  { query: /\bwarranty\b/i, document: /Warranty/i },
  { query: /\breceipt\b/i, document: /Receipt|Invoice/i },
  { query: /\btravel insurance\b/i, document: /Travel Insurance/i },
  { query: /\binsurance\b/i, document: /Insurance|Claim/i },
];

/** Months that are first names too: they never tie a search to a person. */
export const NON_NAME_FIRST_WORDS: ReadonlySet<string> = new Set(['may', 'june', 'april', 'august']);
