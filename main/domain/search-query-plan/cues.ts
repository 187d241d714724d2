import { occurrencesOf } from './patterns.ts';
import { REVIEW_STATE_PATTERN } from './review-state-patterns.ts';

/** The words that exclude what follows them. */
export const EXCLUSION_ALT = 'except|excluding|other than|but not';

const UNPAID = String.raw`unpaid|outstanding|need paying|need(?:s)? to pay|need(?:s)? to be paid|(?:still|left) to pay|have(?: still)? to pay|(?:must (?:i|we)|(?:i|we) must) pay|(?:not|never)(?: yet| been)* paid(?: yet)?|(?:have|has|are|is)n['’]?t(?: i| we| yet| been)* paid(?: yet)?|(?:do|does|that|which|what|money) (?:i|we)(?: still)? owe|overdue|owing`;

/** Wordings that speak of a condition, read alike wherever a search is read. */
export const QUERY_CUES = {
  unpaid: new RegExp(UNPAID, 'iu'),
  guardian: /guardian/iu,
  beneficiary: /beneficiar|nominee/iu,
  reviewLoose: /review|unreviewed|awaiting/iu,
  exclusion: new RegExp(EXCLUSION_ALT, 'iu'),
  exclusionWord: new RegExp(String.raw`\b(?:${EXCLUSION_ALT})\b`, 'iu'),
  excludesProvider: new RegExp(String.raw`(?:${EXCLUSION_ALT})\s+(?:documents?\s+)?(?:from|issued by)`, 'iu'),
  excludesOwner: new RegExp(
    String.raw`(?:${EXCLUSION_ALT})\s+(?:documents?\s+)?(?:those\s+)?(?:owner|owned by)`,
    'iu',
  ),
  excludesInsurance: new RegExp(String.raw`\b(?:${EXCLUSION_ALT}) insurance\b`, 'iu'),
  bindsReviewState: REVIEW_STATE_PATTERN,
  bindsUnpaid: new RegExp(String.raw`\b(?:outstanding balance|(?:still )?(?:${UNPAID}))\b`, 'iu'),
  bindsExcludesInsurance: /\b(?:except|excluding|exclude|other than|but not) insurance\b/iu,
} as const satisfies Record<string, RegExp>;

/** Finds the words that compare an amount or a number of days; each call gives a fresh matcher. */
export function comparisonWords(): RegExp {
  return occurrencesOf(
    'less than',
    'greater than',
    'more than',
    'larger than',
    'over',
    'above',
    'under',
    'below',
  );
}
