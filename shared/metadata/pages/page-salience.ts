export interface PageScore {
  readonly score: number;
  /** The points of each signal, with the beginning of its expression. */
  readonly reasons: readonly string[];
}

const FIRST_PAGE_POINTS = 3;
const REASON_LENGTH = 45;

/** What says that a page names its document's fields, or that it does not. */
const SALIENCE_SIGNALS: readonly (readonly [points: number, pattern: RegExp])[] = [
  [
    6,
    /\b(?:policy|certificate|account|application|registration|invoice|reference)\s*(?:no|no\.|number|id|#)\b/i,
  ],
  [
    5,
    /\b(?:policyholder|account holder|document holder|applicant|owner|patient|employee|student|insured person)\b/i,
  ],
  [4, /\b(?:issued by|issuer|provider|insurer|issuing authority|registrar)\b/i],
  [
    4,
    /\b(?:issue date|issuance date|effective date|expiry date|valid until|period of insurance|renewal date)\b/i,
  ],
  [3, /\b(?:total|premium|amount|balance|payable|sum insured)\b/i],
  [3, /\b(?:signature|authorized signatory|duly constituted attorney|seal)\b/i],
  [3, /\b(?:product name|document title|subject)\b/i],
  [-5, /\b(?:terms and conditions|definitions|general conditions)\b/i],
  [-4, /\b(?:exclusions?|code-excl\d+|waiting period)\b/i],
  [-2, /\b(?:annexure|appendix)\b/i],
];

/** How much a page is likely to tell about its document. */
export function scorePageText(pageNumber: number, text: string): PageScore {
  const found = SALIENCE_SIGNALS.filter(([, pattern]) => pattern.test(text));
  return {
    score: found.reduce((sum, [points]) => sum + points, pageNumber === 1 ? FIRST_PAGE_POINTS : 0),
    reasons: found.map(
      ([points, { source }]) => `${points > 0 ? '+' : ''}${points}:${source.slice(0, REASON_LENGTH)}`,
    ),
  };
}
