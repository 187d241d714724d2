/*
 * Works out which restrictions by date a search can mean, as frames of field, condition and the
 * search's own words. For each date field, wordings of its role are paired with the date that
 * follows them, while wordings for a missing date, for "expired" and for sorting give frames
 * without a date. Roles and dates are both located in the same masked text, which is what lets
 * their positions be compared. The resulting frames can then be turned into a schema that admits
 * just those readings.
 */
import { literalMask, type Span } from '../evidence.ts';
import type { Schema } from '../schema.ts';
import type { DateField } from '../search-plan.ts';
import { SORT_WORDING } from '../sort-wording.ts';
import { locateDateExpressions } from './expressions.ts';
import type { DateCondition, DateFrame } from './intent.ts';
import { missingDatePattern } from './missing.ts';
import { DATE_FIELDS, rolePattern, SELF_DATED } from './roles.ts';

/**
 * Filler words may be repeated or absent. After a role, "is before" splits into the filler "is"
 * and the comparison "before"; for "on or before" the match backs off from the filler "on", so the
 * whole comparison is captured.
 */
const CONNECTORS = String.raw`(?:(?:in|on|during|for|the|is|of|falls|within|date|at)\s*)*`;
const BETWEEN_ROLE_AND_DATE = new RegExp(
  String.raw`^${CONNECTORS}(on or before|on or after|no later than|before|after|between|by|since|from)?$`,
  'iu',
);
/**
 * These forms become the condition "on". A date in another form, such as "5 march" without its
 * year, becomes a "period".
 */
const SINGLE_DAY = new RegExp(
  [
    'today|tomorrow|yesterday',
    '(?:next )?(?:sun|mon|tues|wednes|thurs|fri|satur)day',
    String.raw`\d{4}-\d{2}-\d{2}`,
    String.raw`\d{1,2}[/.-] ?\d{1,2}[/.-] ?\d{4}`,
    String.raw`\d{1,2} \w+ \d{4}`,
    String.raw`\w+ \d{1,2},? \d{4}`,
  ]
    .map((form) => `^(?:${form})$`)
    .join('|'),
  'iu',
);

const NONE: DateFrame = frame(null, 'none');
const CLARIFY: DateFrame = frame(null, 'clarify');

/**
 * Which restrictions by date the search can mean. Only one can be carried: of two or more none is preferred,
 * and the person is asked.
 */
export function dateCandidates(query: string, fields: readonly (string | null)[]): readonly DateFrame[] {
  const text = literalMask(query);
  const expressions = locateDateExpressions(query);
  const found: DateFrame[] = [];
  const add = (candidate: DateFrame) => {
    // The same restriction said twice must stay one candidate, or its repetition alone would lead
    // to a question back.
    if (!found.some((known) => JSON.stringify(known) === JSON.stringify(candidate))) found.push(candidate);
  };
  for (const field of DATE_FIELDS.filter((known) => fields.includes(known))) {
    if (missingDatePattern(field).test(text)) add(frame(field, 'missing'));
    const dated = datedRoles(text, field, expressions);
    if (field === 'expiry' && hasBareExpired(text, dated)) add(frame(field, 'expired'));
    // Sorting is a fallback. If a dated role below also yields a frame, the filter after the loop
    // drops this one, so a sort never competes with a restriction.
    if (field === 'expiry' && found.length === 0 && text.search(SORT_WORDING) >= 0) add(frame(field, 'sort'));
    for (const { candidate } of dated) add(candidate);
    const telling = dated.length === 0 ? SELF_DATED[field]?.exec(text) : null;
    if (telling) add(frame(field, 'period', telling[0]));
  }
  const restrictions = found.filter(({ dateCondition }) => dateCondition !== 'sort');
  const candidates = restrictions.length > 0 ? restrictions : found;
  if (candidates.length > 1) return [CLARIFY];
  return [candidates[0] ?? NONE, CLARIFY];
}

/** A schema that only one of the frames, word for word, satisfies. */
export function dateCandidateSchema(frames: readonly DateFrame[]): Schema {
  return {
    anyOf: frames.map((candidate) => ({
      type: 'object',
      additionalProperties: false,
      required: Object.keys(candidate),
      properties: Object.fromEntries(
        Object.entries(candidate).map(([member, value]) => [
          member,
          value === null ? { type: 'null' } : { type: 'string', enum: [value] },
        ]),
      ),
    })),
  };
}

/** Each wording of the field's role that introduces a date, by where it starts. */
function datedRoles(text: string, field: DateField, expressions: readonly Span[]) {
  return [...text.matchAll(rolePattern(field))].flatMap((role) => {
    const candidate = frameAfter(text, field, role.index + role[0].length, expressions);
    return candidate ? [{ start: role.index, candidate }] : [];
  });
}

function frameAfter(
  text: string,
  field: DateField,
  roleEnd: number,
  expressions: readonly Span[],
): DateFrame | null {
  // Relies on the expressions being sorted by start. When none follows the role, the index is -1,
  // the lookup gives undefined and the role yields no frame.
  const place = expressions.findIndex(({ start }) => start >= roleEnd);
  const expression = expressions[place];
  const between = expression && BETWEEN_ROLE_AND_DATE.exec(text.slice(roleEnd, expression.start).trim());
  if (!expression || !between) return null;
  const comparison = between[1]?.toLowerCase();
  // "from" is no condition of its own and, like "between", needs a second date: "from march 2024
  // to may 2024" becomes "between" with both dates, while "from 2025" alone yields null.
  if (comparison !== 'between' && comparison !== 'from') {
    const kind = SINGLE_DAY.test(expression.text) ? 'on' : 'period';
    return frame(field, (comparison as DateCondition | undefined) ?? kind, expression.text);
  }
  const second = expressions[place + 1];
  if (!second || !/^\s+(?:and|to)\s+$/iu.test(text.slice(expression.end, second.start))) return null;
  return frame(field, 'between', expression.text, second.text);
}

/** "expired" says something by itself, unless a date follows that tells when. */
function hasBareExpired(text: string, dated: readonly { readonly start: number }[]): boolean {
  return [...text.matchAll(/\bexpired\b/giu)].some(
    ({ index }) => !dated.some(({ start }) => start === index),
  );
}

function frame(
  dateField: DateField | null,
  dateCondition: DateCondition,
  startExpression: string | null = null,
  endExpression: string | null = null,
): DateFrame {
  return { dateField, dateCondition, startExpression, endExpression };
}
