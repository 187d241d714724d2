import { choiceOfWords } from '../keyword-search/choice-of-words.ts';
import type { Controls, Stated } from './contract.ts';
import { QUERY_CUES } from './cues.ts';
import { documentSubject } from './document-subject.ts';
import { literalMask, type Span } from './evidence.ts';
import { matchSpans } from './patterns.ts';
import { SORT_WORDING } from './sort-wording.ts';

const COUNT = /\b(?:count|how many|number of)\b/giu;
const GENERIC_COLLECTION = /\b(?:document|doc|file|paper|record|item)s?\b/iu;
const SCOPES = [
  ['all', /\b(?:including trash|all scopes)\b/giu],
  [
    'trash',
    /\bin (?:the )?trash\b|\btrashed\b|(?<=^\s*(?:(?:show|find|list|open|all|my|the|me)\s+)*)(?:deleted|trash)\b/giu,
  ],
  ['active', /\bexclud\w* (?:the )?trash\b/giu],
] as const;

/** What the search says of itself as a whole: that it counts, where it looks, that it offers a choice, its order. */
export function extractControls(query: string): Controls {
  const text = literalMask(query);
  const scopes = SCOPES.flatMap(([value, pattern]) => stated(query, value, matchSpans(text, pattern)[0]));
  return {
    operation: countOf(query, text),
    scope: scopes.length === 1 ? (scopes[0] ?? null) : null,
    logic: choiceOf(query, text),
    sort: stated(query, 'expiryAscending' as const, matchSpans(text, SORT_WORDING)[0])[0] ?? null,
    unresolved: scopes.length > 1 ? [query] : [],
  };
}

function countOf(query: string, text: string): Controls['operation'] {
  const [word] = matchSpans(text, COUNT);
  if (!word) return null;
  const countsDocuments =
    word.text.toLowerCase() === 'count' ||
    GENERIC_COLLECTION.test(text) ||
    QUERY_CUES.unpaid.test(text) ||
    documentSubject(query) !== null;
  return countsDocuments ? (stated(query, 'count' as const, word)[0] ?? null) : null;
}

function choiceOf(query: string, text: string): Controls['logic'] {
  // A choice between words is found by the words.
  if (/lost or stolen/iu.test(text) || choiceOfWords(text)) return null;
  const withoutComparisons = text.replace(/\bon or (?:before|after)\b/giu, (words) =>
    ' '.repeat(words.length),
  );
  return stated(query, 'or' as const, matchSpans(withoutComparisons, /\bor\b/giu)[0])[0] ?? null;
}

function stated<Value extends string>(query: string, value: Value, span: Span | undefined): Stated<Value>[] {
  return span ? [{ value, source: query.slice(span.start, span.end) }] : [];
}
