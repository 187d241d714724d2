/*
 * Defines the shape in which a reading of a search's dates is stated and merges a chosen reading
 * into the search intent. The schema can be narrowed to the fields and conditions that fit one
 * search, but merging checks the frame against the unnarrowed schema and then against the search
 * itself. Text for a dated condition is matched again in the masked search instead of being copied
 * from the frame, so a date that the search does not contain ends in an error.
 */
import { type Condition, QueryReadingError, type SearchIntent } from '../contract.ts';
import { literalMask, sourceSpan } from '../evidence.ts';
import { matchSpans, occurrencesOf, wordsPattern } from '../patterns.ts';
import { conforms, oneOf, optionalOneOf, optionalText, record, type Schema } from '../schema.ts';
import type { DateField } from '../search-plan.ts';

export const DATE_CONDITIONS = [
  'period',
  'on',
  'before',
  'after',
  'on or before',
  'on or after',
  'by',
  'since',
  'no later than',
  'between',
  'missing',
  'expired',
  'sort',
  'none',
  'clarify',
] as const;
export type DateCondition = (typeof DATE_CONDITIONS)[number];

export const QUERY_DATE_FIELDS = [
  'expiry',
  'renewal',
  'paymentDue',
  'issue',
  'imported',
  'unknown',
  null,
] as const;

/** One way to read the dates of a search; the expressions are the search's own words. */
export interface DateFrame {
  readonly dateField: DateField | 'unknown' | null;
  readonly dateCondition: DateCondition;
  readonly startExpression: string | null;
  readonly endExpression: string | null;
}

/**
 * These conditions double as wording: each is looked for in the search as it stands here and is
 * put before the date when the phrase is matched again. Changing a string changes what is
 * recognised.
 */
const COMPARISONS: readonly DateCondition[] = [
  'on or before',
  'on or after',
  'no later than',
  'by',
  'since',
  'before',
  'after',
];
const WITHOUT_EXPRESSION: readonly DateCondition[] = ['missing', 'expired', 'sort'];

export function dateIntentSchema(
  fields: readonly (string | null)[] = QUERY_DATE_FIELDS,
  query?: string,
): Schema {
  const names = [...new Set(fields)].filter((field) => field !== null);
  return record({
    dateField: optionalOneOf(names),
    dateCondition: oneOf(query === undefined ? DATE_CONDITIONS : conditionsOf(query)),
    startExpression: optionalText(160),
    endExpression: optionalText(160),
  });
}

/** The conditions that the search's wording can express at all. */
function conditionsOf(query: string): DateCondition[] {
  const text = literalMask(query);
  const occurs = (...wordings: string[]) => occurrencesOf(...wordings).test(text);
  const stated: DateCondition[] = [
    ...(occurs('no', 'missing', 'without', 'blank', 'not been entered') ? (['missing'] as const) : []),
    ...(occurs('expired') ? (['expired'] as const) : []),
    ...(occurs('earliest', 'soonest', 'ascending') ? (['sort'] as const) : []),
    ...[...COMPARISONS, 'between' as const].filter((comparison) => occurs(comparison)),
  ];
  // "period" and "on" have no wording of their own, so they are offered only when nothing else is
  // stated. "before march 2025" allows "none", "clarify" and "before"; "contracts for 2025" allows
  // "none", "clarify", "period" and "on".
  return ['none', 'clarify', ...(stated.length > 0 ? stated : (['period', 'on'] as const))];
}

/**
 * The intent with the chosen reading added, its words found again in the search. A reading that asks back
 * leaves the search unresolved; one that the search's words don't bear out throws `QueryReadingError`
 * ("invalid_date_intent").
 */
export function applyDateIntent(
  query: string,
  frame: DateFrame | null,
  intent: SearchIntent,
  candidateFields: readonly (string | null)[] = [],
): SearchIntent {
  if (!frame) return intent;
  // Checks the shape only, with all fields and conditions allowed; the steps below test whether
  // the parts agree with each other and with the search.
  if (!conforms(frame, dateIntentSchema())) throw ungrounded();
  const { dateCondition, startExpression, endExpression } = frame;
  const hasExpression = startExpression !== null || endExpression !== null;
  if (dateCondition === 'none') {
    if (frame.dateField !== null || hasExpression) throw ungrounded();
    return intent;
  }
  // A frame without a field can still be used if exactly one known candidate field remains. With
  // several, the field stays null and the frame is rejected further down, unless it asks back.
  const field = frame.dateField ?? onlyField(candidateFields);
  if (dateCondition === 'clarify' || field === 'unknown')
    return { ...intent, unresolved: [...intent.unresolved, query] };
  if (!field || (WITHOUT_EXPRESSION.includes(dateCondition) && hasExpression)) throw ungrounded();
  if (dateCondition !== 'between' && endExpression !== null) throw ungrounded();
  // Sorting adds no condition. It only confirms an order that the intent must already carry, so a
  // disagreement between the two throws.
  if (dateCondition === 'sort') {
    if (field !== 'expiry' || intent.sort !== 'expiryAscending') throw ungrounded();
    return intent;
  }
  const condition: Condition = {
    field,
    operator: dateCondition === 'missing' ? 'missing' : 'date_phrase',
    value: valueOf(query, frame, field),
    currency: null,
    source: query,
  };
  // Builds a new intent and a new list, leaving the caller's intent unchanged.
  return { ...intent, conditions: [...intent.conditions, condition] };
}

function valueOf(query: string, frame: DateFrame, field: DateField): string | null {
  if (frame.dateCondition === 'missing') return null;
  if (frame.dateCondition !== 'expired') return boundExpression(query, frame);
  const word = /\b(?:already\s+)?expired\b/iu.exec(literalMask(query));
  if (field !== 'expiry' || !word) throw ungrounded();
  return word[0];
}

/** The comparison and its dates as they stand in the search, which must say them exactly once. */
function boundExpression(
  query: string,
  { dateCondition, startExpression, endExpression }: DateFrame,
): string {
  if (!startExpression || !sourceSpan(query, startExpression)) throw ungrounded();
  // The comparison becomes part of the pattern: "before" with "march 2025" has to match "before
  // march 2025" as one phrase, so a date that stands elsewhere in the search does not satisfy it.
  let pattern = wordsPattern(startExpression);
  if (dateCondition === 'between') {
    if (!endExpression || !sourceSpan(query, endExpression)) throw ungrounded();
    pattern = String.raw`(?:between|from)\s+${pattern}\s+(?:and|to)\s+${wordsPattern(endExpression)}`;
  } else if (COMPARISONS.includes(dateCondition)) {
    pattern = String.raw`${wordsPattern(dateCondition)}\s+${pattern}`;
  }
  // Taking a second match exposes ambiguity: a phrase that occurs twice is refused like one that
  // is absent. The lookahead stops "2025" from matching the start of "20251".
  const [found, another] = matchSpans(
    literalMask(query),
    new RegExp(String.raw`\b${pattern}(?![\p{L}\p{N}])`, 'giu'),
  );
  if (!found || another) throw ungrounded();
  return found.text;
}

function onlyField(fields: readonly (string | null)[]): DateField | null {
  const known = fields.filter((field) => field !== null && field !== 'unknown');
  return known.length === 1 ? (known[0] as DateField) : null;
}

/**
 * Returns the error instead of throwing it, so that the throw stands at the call and TypeScript
 * sees that the path ends there.
 */
function ungrounded(): QueryReadingError {
  return new QueryReadingError('Date intent cannot be grounded', 'invalid_date_intent');
}
