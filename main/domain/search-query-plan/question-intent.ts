import { MONTHS } from './date/calendar-names.ts';

const QUESTION_START = /^\s*(?:what|when|where|who|which|how\s+(?:much|many))\b/iu;
const DOCUMENT_COUNT = /^\s*how\s+many\s+(?:documents?|docs?|files?|papers?|records?|items?)\b/iu;
const DATE_ROLE_CUE = /^(?:(?:expir|renew)\w*|runs? out|due|next|last)$/iu;
/** "when was my passport issued", but not "which papers were issued …". */
const ASKS_FOR_ISSUE = /^\s*(?:who|when|where)\b/iu;
const DATE_VALUE = new RegExp(
  [
    String.raw`(?:${MONTHS.join('|')})(?:\s+\d{4})?`,
    String.raw`\d{4}[-/]\d{1,2}[-/]\d{1,2}`,
    String.raw`\d{4}`,
    String.raw`(?:next|last|this)\s+(?:week|month|year)`,
    'today|tomorrow|yesterday',
    String.raw`(?:next|last)\s+\d+\s+(?:days?|weeks?)`,
  ]
    .map((form) => String.raw`\b(?:${form})\b`)
    .join('|'),
  'iu',
);
const AUXILIARIES = /^(?:(?:does|do|did|is|are|was|were|has|have|can|could|will|would)\s+)+/iu;
const PERSONS_AND_ARTICLES = /^(?:(?:my|our|your|their|the|an?)\s+)+/iu;
const QUESTION_ACTION =
  /\b(?:did|do|does|was|were|is|are|has|have)\s+(?:i|we|you|they)\s+(?:get|use|pay|spend|receive|take|have|buy|file|submit|visit)\b/giu;
const PROVIDER_ACTION =
  /\b(?:did|do|does)\s+(?:(?:the|my)\s+)?(?:doctor|provider|physician|hospital|clinic)\s+(?:give|prescribe|recommend|provide|issue)\b/giu;
const NAMED_ACTION =
  /\b(?:did|do|does|was|were|is|are)\s+(\p{L}[\p{L}\p{N}'’-]*)\s+(?:go|visit|attend|receive|use|pay|spend|take|buy|file|submit)\b/giu;
const IDENTIFIER_NUMBER = /\b(uan|pan|aadhaar|aadhar|ssn|ein|consumer|admission)\s+number\b/giu;
const POSSESSIVE_START = /^\s*(?:my|our|your)\b/iu;

/** Whether the search asks for a fact that a document tells, and not for documents. */
export function isFactQuestion(query: unknown): query is string {
  return typeof query === 'string' && QUESTION_START.test(query) && !DOCUMENT_COUNT.test(query);
}

/** Whether a word that elsewhere sets a condition belongs to the question ("when does my passport expire"). */
export function isQuestionFactCue(query: string, cue: string): boolean {
  if (!isFactQuestion(query)) return false;
  const word = cue.trim();
  if (/^how many$/iu.test(word)) return true;
  const isOfQuestion = DATE_ROLE_CUE.test(word) || (/^issue[dr]$/iu.test(word) && ASKS_FOR_ISSUE.test(query));
  return isOfQuestion && !DATE_VALUE.test(query);
}

/** The words of a question that a document can hold: "when does my passport expire" leaves "passport expire". */
export function normalizeQuestionForRetrieval(query: string): string {
  const isQuestion = isFactQuestion(query);
  const holdsAction = [QUESTION_ACTION, PROVIDER_ACTION, NAMED_ACTION].some(
    (action) => query.search(action) >= 0,
  );
  if (!isQuestion && !holdsAction && !POSSESSIVE_START.test(query)) return query;
  let words = withoutActions(query.trim());
  if (isQuestion) {
    words = words.replace(/^(?:how\s+(?:much|many)|what|when|where|who|which)\s*/iu, '');
    words = words.replace(AUXILIARIES, '').replace(PERSONS_AND_ARTICLES, '');
  } else {
    words = words.replace(/^(?:my|our|your)\s/iu, '');
  }
  if (isQuestion && !DATE_VALUE.test(query))
    words = words.trimStart().replace(/^(?:next|last|most\s+recent)\s/iu, '');
  return words.replace(/\s+/gu, ' ').trim();
}

/** Who did what is told by no document; it is taken out before the words that lead up to it. */
function withoutActions(query: string): string {
  return query
    .replace(QUESTION_ACTION, ' ')
    .replace(PROVIDER_ACTION, ' ')
    .replace(NAMED_ACTION, ' $1 ')
    .replace(IDENTIFIER_NUMBER, '$1');
}
