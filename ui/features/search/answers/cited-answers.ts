import type { PassageAnswer, PassageCitation } from '@korvano/shared/bridge/document-questions.ts';
import { writeQuote } from '../../shared/answer-texts.ts';
import { documentDetailRoute } from '../../shared/documents/document-words.ts';

/** The place in a document on which an answer rests. */
export type CitationFocus = Pick<PassageCitation, 'pageLabel' | 'sectionLabel' | 'quote'>;

/** An answer with the search that it was asked beside. */
export interface KeptAnswer {
  readonly searchRoute: string;
  readonly answer: PassageAnswer;
}

/** What the way to a cited document and back needs. The addresses hold no word of it, and a lock forgets it. */
let kept: KeptAnswer | null = null;
const focuses = new Map<string, CitationFocus>();

/** The address of the cited document, whose page then shows what was quoted. */
export function citationRoute(citation: PassageCitation, answer: KeptAnswer): string {
  const { citationId, documentId, pageLabel, sectionLabel } = citation;
  kept = answer;
  focuses.set(citationId, { pageLabel, sectionLabel, quote: writeQuote(citation) });
  return `${documentDetailRoute(documentId, answer.searchRoute)}&cited=${encodeURIComponent(citationId)}`;
}

export const keptAnswerOf = (searchRoute: string): PassageAnswer | null =>
  kept?.searchRoute === searchRoute ? kept.answer : null;

export const citationFocusOf = (citationId: string | null): CitationFocus | null =>
  (citationId && focuses.get(citationId)) || null;

export function forgetCitedAnswers(): void {
  kept = null;
  focuses.clear();
}

/** The page that a label such as "Page 2" names; the first without one. */
export const pageOfLabel = (pageLabel: string): number => Number(/\d+/.exec(pageLabel)?.[0] ?? 1);

/** What stands for the place of a stored detail. */
const STORED_DETAIL = 'Metadata';

/** Page and section of a citation in a line, each once. */
export const describePlace = ({ pageLabel, sectionLabel }: CitationFocus): string =>
  [...new Set([pageLabel, sectionLabel])]
    .filter(Boolean)
    .map((label) => (label === STORED_DETAIL ? 'Document details' : label))
    .join(' · ');
