import type {
  PassageAnswer,
  PassageCitation,
  PassageRetrieval,
} from '@korvano/shared/bridge/document-questions.ts';
import { asksForSecret, isOfCredential } from './cite-credentials.ts';

export type ComposedAnswer = Omit<PassageAnswer, 'documentId' | 'scope'>;

export const NOT_IN_DOCUMENT = 'I could not find that in this document.';
const MAY_ANSWER = 'This may answer it:';
const MOST_CITATIONS = 3;

/** Quotes the places that come closest, the best first. Nothing is worded anew. */
export function composeAnswer(retrieval: PassageRetrieval): ComposedAnswer {
  const { question, retrievalConfidence: confidence } = retrieval;
  const [first, ...others] = retrieval.citations.slice(0, MOST_CITATIONS);
  if (!first)
    return {
      question,
      answer: NOT_IN_DOCUMENT,
      abstained: true,
      reason: 'insufficient_citations',
      confidence,
      citations: [],
      claims: [],
      retrieval,
    };
  const citations = isOfCredential(first)
    ? [first]
    : [first, ...others.filter((one) => !isOfCredential(one))];
  const claims = citations.map((citation, index) => ({
    id: `claim-${index + 1}`,
    text: isOfCredential(citation) ? tellCredential(question, citation) : citation.quote,
    citationIds: [citation.citationId],
  }));
  const [told = ''] = claims.map(({ text }) => text);
  return {
    question,
    answer: isOfCredential(first) ? told : `${MAY_ANSWER} ${told}`,
    abstained: false,
    reason: null,
    confidence,
    citations,
    claims,
    retrieval,
  };
}

const tellCredential = (question: string, { documentName, quote }: PassageCitation): string =>
  asksForSecret(question)
    ? `I found "${documentName}" in your vault, but I can't read or reveal secrets like passwords, PINs, security codes, or private keys — that data never leaves your vault in plaintext, even to me. Open "${documentName}" in the vault and use its copy button to grab it straight to your clipboard.`
    : `${documentName}: ${quote}.`;
