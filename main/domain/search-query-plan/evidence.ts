import { distinctNames } from '@korvano/shared/names/same-name.ts';
import { withoutLatinAccents } from '@korvano/shared/text/latin-accents.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { blankOut, isInside } from './patterns.ts';

/** A stretch of the search: offsets in UTF-16 code units, the end excluded. */
export interface Span {
  readonly start: number;
  readonly end: number;
  readonly text: string;
}

export type NameResolution = { readonly value: string } | { readonly choices: readonly string[] };

const WORDS_BEFORE: Readonly<Record<string, RegExp>> = {
  owner: /(?:owned by|belonging to|belongs to|owner is|held by)\s*$/iu,
  provider: /(?:issued by|issuer is|from)\s*$/iu,
  subtype: /(?:of type|classified as|subtype)\s*$/iu,
};
const ROLE_AFTER = /^\s+as (?:guardian|beneficiary|nominee)\b/iu;
const WORDS_AFTER: Readonly<Record<string, RegExp>> = {
  owner: /^['’]s\b/iu,
  guardian: ROLE_AFTER,
  beneficiary: ROLE_AFTER,
};
const WINDOW_BEFORE = 50;
const WINDOW_AFTER = 30;

const FILE_NAME = /^\S+\.(?:pdf|png|jpe?g|docx?|xlsx?|txt|eml)$/iu;
const JOINED_GROUPS = /^[a-z0-9]+(?:[-_][a-z0-9]+)+$/iu;

/** The form in which words of a search and stored names are compared: "jose" finds "José". */
export function normalize(value: unknown): string {
  return withoutLatinAccents(textOf(value)).toLowerCase().replace(/\s+/gu, ' ').trim();
}

/** Where double quotes enclose something, the quotes included. */
export function quotedRanges(query: string): { start: number; end: number }[] {
  return [...query.matchAll(/"[^"\r\n]*"/gu)].map((match) => ({
    start: match.index,
    end: match.index + match[0].length,
  }));
}

/** The search with everything in double quotes replaced by spaces: what is quoted states no condition. */
export function literalMask(query: string): string {
  return quotedRanges(query).reduce(blankOut, query);
}

/** Where the source stands in the search, outside double quotes unless `literal`; null when it does not. */
export function sourceSpan(query: string, source: unknown, { literal = false } = {}): Span | null {
  if (typeof source !== 'string' || !source.trim()) return null;
  const quoted = literal ? [] : quotedRanges(query);
  for (let start = query.indexOf(source); start >= 0; start = query.indexOf(source, start + 1)) {
    const span = { start, end: start + source.length, text: source };
    if (!quoted.some((range) => isInside(span, range))) return span;
  }
  return null;
}

export function containsValue(source: unknown, value: unknown): boolean {
  return typeof value === 'string' && value.trim() !== '' && normalize(source).includes(normalize(value));
}

/** The known name that is meant, all that could be meant, or the name as typed when none is known. */
export function resolveName(raw: string, catalog: readonly string[] = []): NameResolution {
  const typed = normalize(raw);
  const exact = catalog.find((name) => normalize(name) === typed);
  if (exact !== undefined) return { value: exact };
  const words = typed.split(/[^\p{L}\p{N}]+/u).filter(Boolean);
  const choices = words.length === 0 ? [] : distinctNames(catalog).filter((name) => beginsParts(words, name));
  if (choices.length > 1) return { choices };
  return { value: choices[0] ?? raw.trim() };
}

/** Whether each word begins a part of the name, none of them earlier than its own place. */
function beginsParts(words: readonly string[], name: string): boolean {
  const parts = normalize(name).split(/[^\p{L}\p{N}]+/u);
  return words.every((word, place) => parts.some((part, index) => index >= place && part.startsWith(word)));
}

/** The source together with the words beside it that state the relationship ("owned by", "as guardian"). */
export function contextualSource(query: string, source: string, field: string): string {
  const span = sourceSpan(query, source);
  if (!span) return source;
  const before = WORDS_BEFORE[field]?.exec(query.slice(Math.max(0, span.start - WINDOW_BEFORE), span.start));
  if (before) return query.slice(span.start - before[0].length, span.end);
  const after = WORDS_AFTER[field]?.exec(query.slice(span.end, span.end + WINDOW_AFTER));
  return after ? query.slice(span.start, span.end + after[0].length) : source;
}

/** Whether the search is a file name or an identifier ("AB-1234"), which is looked up as it stands. */
export function isLiteralLookup(typed: string): boolean {
  const query = typed.trim();
  if (FILE_NAME.test(query)) return true;
  return JOINED_GROUPS.test(query) && /[a-z]/iu.test(query) && /\d/u.test(query);
}
