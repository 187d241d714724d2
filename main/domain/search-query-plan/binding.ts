import type { Condition } from './contract.ts';
import { comparisonWords, QUERY_CUES } from './cues.ts';
import { isCalendarDefault } from './date/calendar-default.ts';
import { missingDatePattern } from './date/missing.ts';
import { DATE_ROLES, rolePattern } from './date/roles.ts';
import { subtypePattern } from './document-subject.ts';
import { bindEntitySource } from './entity-binding.ts';
import { contextualSource, sourceSpan } from './evidence.ts';
import { moneyEvidence } from './money-evidence.ts';
import { noticeEvidence } from './notice-evidence.ts';
import { isInside, matchSpans, wordsPattern } from './patterns.ts';
import type { DateField, EntityField } from './search-plan.ts';

/** A condition whose words were looked for; without a source the search doesn't state it. */
export type BoundCondition = Omit<Condition, 'source'> & { readonly source: string | null };

export const ENTITY_FIELDS: readonly string[] = ['owner', 'provider', 'guardian', 'beneficiary'];
const BETWEEN_ROLE_AND_VALUE =
  /^\s*(?:(?:in|during|on|that|is|are|falls|date|at|the|of|within|coming|up)\b\s*)*$/iu;
const UNIT_AFTER = /^\s*days?['’]?\s+(?:of\s+)?notice\b/iu;

export function isEntityField(field: string): field is EntityField {
  return ENTITY_FIELDS.includes(field);
}

export function isDateField(field: string): field is DateField {
  return Object.hasOwn(DATE_ROLES, field);
}

/** The condition with its source narrowed to the very words that state it; the first rule that applies decides. */
export function bindCondition(query: string, condition: BoundCondition): BoundCondition {
  const { field, operator, value, source } = condition;
  if (source !== null && isCalendarDefault(query, { ...condition, source })) return condition;
  if (field === 'noticeDays') {
    const notice = noticeEvidence(query);
    if (notice && notice['amountValue'] === value && notice['amountOperator'] === operator)
      return { ...condition, currency: null, source: notice['amountSource'] ?? null };
  }
  if (field === 'invoiceTotal') {
    const sum = moneyEvidence(query);
    if (sum && sum.value === value && sum.operator === operator) return { ...condition, source: sum.text };
  }
  if (field === 'owner' && value && /['’]s$/iu.test(value)) {
    const name = value.slice(0, -2);
    const possessive = bindEntitySource(query, { field, value: name, operator });
    if (possessive !== null) return { ...condition, value: name, source: possessive };
  }
  if (isEntityField(field) && source === null)
    return { ...condition, source: bindEntitySource(query, { field, value, operator }) };
  if (source === null || !sourceSpan(query, source)) return condition;
  const narrowed = narrowedSource(query, condition, source);
  return narrowed === undefined ? condition : { ...condition, source: narrowed };
}

/** Undefined when no rule narrows the source. */
function narrowedSource(query: string, condition: BoundCondition, source: string): string | null | undefined {
  const { field, operator } = condition;
  const place = placeOf(source, condition.value);
  if (isEntityField(field) && place) {
    const entity = entitySource(query, { ...condition, field }, source, place);
    if (entity !== null) return entity;
  }
  if (operator === 'date_phrase' && isDateField(field) && place) return dateSource(field, source, place);
  const state = statePattern(condition);
  const stated = state && matchSpans(source, new RegExp(state, 'giu'))[0];
  if (stated) return stated.text;
  if ((field === 'invoiceTotal' || field === 'noticeDays') && place) {
    const amount = amountSource(source, place);
    if (amount !== null) return amount;
  }
  if (field !== 'subtype' || !condition.value) return undefined;
  const kind =
    subtypePattern(condition.value) ?? new RegExp(String.raw`\b${wordsPattern(condition.value)}s?\b`, 'iu');
  const named = kind.exec(source);
  return named ? contextualSource(query, named[0], field) : undefined;
}

interface Place {
  readonly start: number;
  readonly end: number;
}

/** Where the value's words stand in the source, in any case and whatever white space parts them. */
function placeOf(source: string, value: string | null): Place | null {
  if (!value?.trim()) return null;
  const match = new RegExp(wordsPattern(value), 'iu').exec(source);
  return match && { start: match.index, end: match.index + match[0].length };
}

function entitySource(
  query: string,
  { field, value, operator }: BoundCondition & { readonly field: EntityField },
  source: string,
  place: Place,
): string | null {
  const candidate =
    bindEntitySource(query, { field, value, operator }) ??
    contextualSource(query, source.slice(place.start, place.end), field);
  const found = sourceSpan(query, candidate);
  const offset = sourceSpan(query, source)?.start ?? 0;
  const covers = found && isInside({ start: offset + place.start, end: offset + place.end }, found);
  return covers ? candidate : null;
}

/** From the words that name the date ("expiring") through its value; null when they don't belong together. */
function dateSource(field: DateField, source: string, place: Place): string | null {
  const words = source.slice(place.start, place.end);
  if (rolePattern(field).test(words)) return words;
  const role = matchSpans(source, rolePattern(field)).findLast(({ end }) => end <= place.start);
  if (!role || !BETWEEN_ROLE_AND_VALUE.test(source.slice(role.end, place.start))) return null;
  return source.slice(role.start, place.end);
}

function statePattern({ field, operator }: BoundCondition): RegExp | null {
  if (field === 'reviewState') return QUERY_CUES.bindsReviewState;
  if (field === 'totalDue') return QUERY_CUES.bindsUnpaid;
  if (operator === 'missing') return missingDatePattern(field);
  return field === 'area' && operator === 'not_equals' ? QUERY_CUES.bindsExcludesInsurance : null;
}

/** From the comparison through the amount and its unit. */
function amountSource(source: string, place: Place): string | null {
  const comparison = matchSpans(source.slice(0, place.start), comparisonWords()).at(-1);
  if (!comparison || !/^[\sa-z\p{Sc}]*$/iu.test(source.slice(comparison.end, place.start))) return null;
  const unit = UNIT_AFTER.exec(source.slice(place.end));
  return source.slice(comparison.start, place.end + (unit?.[0].length ?? 0));
}
