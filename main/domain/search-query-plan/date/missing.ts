import type { Condition } from '../contract.ts';
import { literalMask } from '../evidence.ts';
import { blankOut, matchSpans } from '../patterns.ts';

const NEVER = /(?!)/giu;

/** How a search says that a document has no expiry or renewal date; for other dates nothing does. */
export function missingDatePattern(field: string): RegExp {
  if (field !== 'expiry' && field !== 'renewal') return NEVER;
  const date = `${field === 'expiry' ? '(?:expiry|expiration)' : field}(?: dates?)?`;
  const before = String.raw`(?:no|with no|missing|empty|unknown|without)(?: an?| the)?(?: recorded)? ${date}(?: recorded)?`;
  const after = `${date} (?:(?:is |are )?(?:missing|blank|unknown)|left blank|has not been entered)`;
  return new RegExp(String.raw`\b(?:${before}|${after})\b`, 'giu');
}

/** The conditions of missing dates, and the search with their words blanked so that no other date is read there. */
export function separateMissingDates(query: string): { dateQuery: string; conditions: Condition[] } {
  let dateQuery = query;
  const conditions: Condition[] = [];
  for (const field of ['expiry', 'renewal'] as const) {
    const [span] = matchSpans(literalMask(dateQuery), missingDatePattern(field));
    if (!span) continue;
    conditions.push({ field, operator: 'missing', value: null, currency: null, source: span.text });
    dateQuery = blankOut(dateQuery, span);
  }
  return { dateQuery, conditions };
}
