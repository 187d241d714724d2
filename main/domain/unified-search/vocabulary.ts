import { WILL_AS_PAPER } from '@korvano/shared/search/query-terms.ts';

/** Words that say nothing of what is looked for, beside those that every search leaves out. */
export const EXTRA_STOP_WORDS: ReadonlySet<string> = new Set(
  [
    'papers please about mentioning mention terms details information show find list retrieve for in on as but keep',
    'until ends breakdown records human emergency obligations with after an before mr mrs ms',
  ]
    .join(' ')
    .split(' '),
);

/** What a document may say in place of a word of the query. One way only. */
export const TERM_ALIASES: ReadonlyMap<string, readonly string[]> = new Map(
  Object.entries({
    contract: ['contract', 'agreement'],
    contracts: ['contract', 'agreement'],
    termination: ['employment ends'],
    confidentiality: ['confidential'],
    recovery: ['physiotherapy', 'rehabilitation', 'home care'],
    covering: ['cover', 'covered', 'benefit'],
    treatment: ['benefit'],
    renewal: ['renewed', 'expiry', 'expires', 'expiration'],
    expire: ['expiry', 'expires', 'expiration'],
    expiry: ['expire', 'expires', 'expiration'],
    expires: ['expire', 'expiry', 'expired', 'expiration'],
    expiring: ['expire', 'expiry', 'expires', 'expiration'],
    mature: ['maturity', 'matured'],
    maturity: ['mature', 'matures'],
    medicine: ['medication', 'prescription', 'drug'],
    medicines: ['medication', 'prescription', 'drugs'],
    bp: ['blood pressure'],
    '401k': ['401(k)', '401 k', 'retirement account'],
    cost: ['fee', 'amount', 'price'],
    fee: ['cost', 'charge', 'price'],
    rent: ['rental', 'monthly rent', 'lease payment'],
    rental: ['rent', 'lease'],
    flu: ['influenza'],
    shot: ['vaccination', 'vaccine'],
    exclusion: ['excluded', 'exclusions', 'endorsement'],
    exclusions: ['excluded', 'exclusion'],
    period: ['duration'],
    cancellation: ['cancel'],
    cancel: ['cancellation'],
    fees: ['fee', 'tuition'],
    marks: ['grade', 'transcript'],
    payslip: ['salary', 'pay'],
    repayment: ['repay', 'prepayment'],
    charges: ['charge', 'fee'],
    databases: ['database'],
    testament: ['testator', 'bequeath'],
    driving: ['driver'],
    driver: ['driving'],
    nda: ['non disclosure', 'nondisclosure', 'confidentiality'],
  }),
);

/** What the query says in other words, each replaced in turn before it is cut into terms. */
export const QUERY_REWRITES: readonly (readonly [said: RegExp, meant: string])[] = [
  [new RegExp(WILL_AS_PAPER, 'gi'), ' testament '],
  [/^\s*(?:an? )?(?:scanned )?cop(?:y|ies)(?: of)?(?=\s+\S)/gi, ' '],
  [/\bblood pressure\b/gi, 'bp'],
  [/\blicense plate\b/gi, 'vehicle registration'],
  [/salary slips?/gi, 'payslip'],
  [/in pounds/gi, 'GBP'],
  [/after leaving (?:the )?job/gi, 'employment termination'],
  [/after termination/gi, 'termination'],
  [/after an accident/gi, 'accident'],
  [/with (.+?) as co-signer/gi, '$1 co-signer'],
  [/\b(?:latest|old|older|previous|before renewal)\b/gi, ' '],
  [/take home pay/gi, 'net pay'],
  [/early repayment/gi, 'prepayment'],
];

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
