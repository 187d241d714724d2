import type {
  PassageAnswer,
  PassageCitation,
  PassageRetrieval,
} from '@korvano/shared/bridge/document-questions.ts';
import { SURE } from '../../domain/answers/certainty.ts';

export type ComposedAnswer = Omit<PassageAnswer, 'documentId' | 'scope'>;

export const NOT_IN_DOCUMENT = 'I could not find that in this document.';

/** Several papers may say it; each then tells its best statement. */
const NEARLY_AS_GOOD = 0.05;
const MOST_CITATIONS = 3;

const SECRET =
  /\b(?:passwords?|pass ?codes?|pins?|passphrases?|private key|secret key|security code|cvv|cvc|card ?(?:number|no)|totp|2fa|two[- ]factor|otp|one[- ]time code|auth(?:enticator)? code)\b/i;
const CREDENTIAL = 'credential:';

/**
 * Answers with what the best citations say. Where none is sure it says that nothing was found, and cites what comes closest.
 * Nothing is worded anew.
 */
export function composeAnswer(retrieval: PassageRetrieval): ComposedAnswer {
  const { question, topScore, retrievalConfidence, citations } = retrieval;
  const shown = citations
    .filter(
      ({ score, documentId }, index) =>
        score >= Math.max(SURE, topScore - NEARLY_AS_GOOD) &&
        citations.findIndex((one) => one.documentId === documentId) === index,
    )
    .slice(0, MOST_CITATIONS);
  const [first] = shown;
  if (!first)
    return {
      question,
      answer: NOT_IN_DOCUMENT,
      abstained: true,
      reason: citations.length === 0 ? 'insufficient_citations' : 'low_top_score',
      confidence: retrievalConfidence,
      citations: citations.slice(0, MOST_CITATIONS),
      claims: [],
      retrieval,
    };
  const claims = (first.documentId.startsWith(CREDENTIAL) ? [first] : shown).map((citation, index) => ({
    id: `claim-${index + 1}`,
    text: claimOf(question, citation),
    citationIds: [citation.citationId],
  }));
  return {
    question,
    answer: answerOf(
      first,
      claims.map(({ text }) => text),
    ),
    abstained: false,
    reason: null,
    confidence: retrievalConfidence,
    citations: shown,
    claims,
    retrieval,
  };
}

function answerOf({ documentId }: PassageCitation, claims: readonly string[]): string {
  const [only = ''] = claims;
  if (documentId.startsWith(CREDENTIAL)) return only;
  if (claims.length === 1) return `Based on the cited passage: ${only}`;
  return `Based on the cited passages: ${claims.map((claim, index) => `${index + 1}. ${claim}`).join(' ')}`;
}

function claimOf(question: string, { documentId, documentName, quote }: PassageCitation): string {
  if (!documentId.startsWith(CREDENTIAL)) return normalizeClaimSentence(quote);
  return SECRET.test(question)
    ? `I found "${documentName}" in your vault, but I can't read or reveal secrets like passwords, PINs, security codes, or private keys — that data never leaves your vault in plaintext, even to me. Open "${documentName}" in the vault and use its copy button to grab it straight to your clipboard.`
    : `${documentName}: ${quote}.`;
}

/** The statement as a sentence: without the mark of a list, and with a full stop. */
export function normalizeClaimSentence(text: string): string {
  const claim = text.replace(/^\s*(?:[•*\-–]+|(?:\d{1,2}|[a-z])[.)](?=\s)|\[[ x]?\])\s*/i, '').trim();
  if (!claim) return '';
  const capital = claim.charAt(0).toUpperCase() + claim.slice(1);
  return /[.!?]$/.test(capital) ? capital : `${capital.replace(/[\s,;:–-]+$/, '')}.`;
}
