import { isCalendarEntityValue } from './date/roles.ts';
import { literalMask, quotedRanges } from './evidence.ts';
import { isInside, matchSpans, wordsPattern } from './patterns.ts';
import type { EntityField } from './search-plan.ts';

/** Who is asked for, and whether the search wants or excludes them. */
export interface EntityStatement {
  readonly field: EntityField;
  readonly value: unknown;
  readonly operator: string;
}

/** "papers of", but not "documents of type". */
export const DOCUMENT_OWNER_PREFIX = String.raw`(?:document|file|paper|record)s?\s+of(?!\s+type\b)`;

/** What stands before a name and states its relationship to the document. */
export const RELATIONSHIP_PREFIXES: Readonly<Record<EntityField, string>> = {
  owner: [
    DOCUMENT_OWNER_PREFIX,
    'owned by',
    'belonging to(?: an owner named)?',
    'belongs? to',
    'owner(?: is)?',
    'held by',
    'registered (?:to|under)',
    'in the name of',
    'holder is',
  ].join('|'),
  provider: 'issued by|issuer is|provided by|supplied by|from',
  guardian: 'guardian (?:is|named)',
  beneficiary: '(?:beneficiary|nominee) (?:is|named)',
};

/** What stands before a relationship and excludes it. */
export const NEGATIVE_RELATIONSHIP = '(?:not|but not|except|except those|excluding|other than) ';

/** What stands after a name and states its relationship. */
const RELATIONSHIP_SUFFIXES: Readonly<Partial<Record<EntityField, string>>> = {
  owner: String.raw`['’]s\s+name\b|['’]s\b|\s+(?:named )?as (?:the )?(?:owner|holder)\b`,
  guardian: String.raw`\s+(?:is|as) (?:the |a )?guardian\b`,
  beneficiary: String.raw`\s+(?:is|as) (?:the |a )?(?:beneficiary|nominee)\b`,
};

const NOT_AFTER_WORD = String.raw`(?<![\p{L}\p{N}])`;
const NOT_BEFORE_WORD = String.raw`(?![\p{L}\p{N}])`;
const ENDS_NEGATED = /(?:not|except|excluding|other than)\s*$/iu;
const NEGATION_WINDOW = 20;
const TERMINAL_NAME = String.raw`\p{L}[\p{L} .'’&-]{0,159}$`;
const OTHER_CONDITION =
  /\b(?:except|excluding|before|after|expiring|issued|renewing|from|and|or|not|last|next|this|year|month|that|which|who|about|regarding|with|since|until|due|expir\w*|renew\w*)\b/iu;

/**
 * The exact words of the search that state this relationship to this name ("owned by Orla"); null when none do,
 * when they do so more than once, or when a negation stands before them that is not asked for.
 */
export function bindEntitySource(query: string, { field, value, operator }: EntityStatement): string | null {
  if (typeof value !== 'string' || !value.trim()) return null;
  const isExclusion = operator === 'not_equals';
  const name = wordsPattern(value);
  const prefix = `${isExclusion ? NEGATIVE_RELATIONSHIP : ''}(?:${RELATIONSHIP_PREFIXES[field]})`;
  const text = literalMask(query);
  const occurrences = [
    ...matchSpans(text, pattern(String.raw`${NOT_AFTER_WORD}${prefix}\s+${name}${NOT_BEFORE_WORD}`)),
    ...quotedNames(query, text, name, prefix),
    ...(isExclusion ? [] : namesWithSuffix(text, field, name)),
  ];
  const longest = occurrences.filter(
    (span, place) =>
      !occurrences.some(
        (other, otherPlace) =>
          isInside(span, other) && (other.end - other.start > span.end - span.start || otherPlace < place),
      ),
  );
  const [only, another] = longest;
  if (!only || another) return null;
  const before = text.slice(Math.max(0, only.start - NEGATION_WINDOW), only.start);
  return !isExclusion && ENDS_NEGATED.test(before) ? null : query.slice(only.start, only.end);
}

/** An unknown name that ends the search right after a relationship ("letters from Aunt May"); null when none does. */
export function terminalEntityValue(query: string, field: EntityField): string | null {
  const text = literalMask(query);
  const match = new RegExp(String.raw`\b(?:${RELATIONSHIP_PREFIXES[field]})\s+(${TERMINAL_NAME})`, 'iu').exec(
    text,
  );
  const name = match?.[1]?.trim();
  if (!name || OTHER_CONDITION.test(name)) return null;
  if (field === 'provider' && isCalendarEntityValue(name)) return null;
  return bindEntitySource(query, { field, value: name, operator: 'equals' }) === null ? null : name;
}

function namesWithSuffix(text: string, field: EntityField, name: string) {
  const suffix = RELATIONSHIP_SUFFIXES[field];
  if (suffix === undefined) return [];
  const named = matchSpans(text, pattern(`${NOT_AFTER_WORD}${name}(?:${suffix})`));
  if (field !== 'owner') return named;
  const issuedInName = String.raw`${NOT_AFTER_WORD}issued in ${name}['’]s\s+name\b`;
  return [...named, ...matchSpans(text, pattern(issuedInName))];
}

/** Quotes may enclose the name, never the relationship before it. */
function quotedNames(query: string, text: string, name: string, prefix: string) {
  const isName = new RegExp(String.raw`^\s*${name}\s*$`, 'iu');
  const endsWithRelationship = new RegExp(String.raw`${NOT_AFTER_WORD}${prefix}\s+$`, 'iu');
  return quotedRanges(query).flatMap(({ start, end }) => {
    if (!isName.test(query.slice(start + 1, end - 1))) return [];
    const before = endsWithRelationship.exec(text.slice(0, start));
    return before ? [{ start: before.index, end, text: query.slice(before.index, end) }] : [];
  });
}

function pattern(source: string): RegExp {
  return new RegExp(source, 'giu');
}
