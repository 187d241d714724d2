import type { FlatGroup } from './contract.ts';
import { literalMask } from './evidence.ts';
import { matchSpans } from './patterns.ts';

const COMPARISON = 'less than|under|below|greater than|more than|over|above';
const FORMS = [
  String.raw`\b(?:${COMPARISON})\s+\d+\s+days?['’]?\s+(?:of\s+)?notice\b`,
  String.raw`\bnotice(?:\s+period)?\s+(?:is\s+|of\s+)?(?:${COMPARISON})\s+\d+\s+days?\b`,
];
const IS_BELOW = /less than|under|below/iu;

/** A comparison of the notice period ("less than 30 days notice"); null unless the search holds exactly one. */
export function noticeEvidence(query: string): FlatGroup | null {
  const text = literalMask(query);
  const [only, another] = FORMS.flatMap((form) => matchSpans(text, new RegExp(form, 'giu')));
  const days = /\d+/u.exec(only?.text ?? '')?.[0];
  if (!only || another || !days || !Number.isSafeInteger(Number(days))) return null;
  return {
    amountField: 'noticeDays',
    amountOperator: IS_BELOW.test(only.text) ? 'lt' : 'gt',
    amountValue: days,
    currency: null,
    amountSource: query.slice(only.start, only.end),
  };
}
