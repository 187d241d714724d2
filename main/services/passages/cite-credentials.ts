import type { PassageCitation } from '@korvano/shared/bridge/document-questions.ts';
import { likenessOf, readQuestion } from '../../domain/answers/asked-question.ts';
import { stemsIn } from '../../domain/words/stems.ts';
import type { PassageMetadataEntry } from './passage-types.ts';

const SECRET =
  /\b(?:passwords?|pass ?codes?|pins?|passphrases?|private key|secret key|security code|cvv|cvc|card ?(?:number|no)|totp|2fa|two[- ]factor|otp|one[- ]time code|auth(?:enticator)? code)\b/gi;
const CREDENTIAL = 'credential:';
/** Of the question's words, so that a login that shares one of many with it is not meant. */
const LEAST_NAMED = 0.6;

export const asksForSecret = (question: string): boolean => question.search(SECRET) >= 0;

export const isOfCredential = ({ documentId }: Pick<PassageCitation, 'documentId'>): boolean =>
  documentId.startsWith(CREDENTIAL);

/** The credentials that a question names. What is known of them holds no secret. */
export function citeCredentials(
  question: string,
  entries: readonly PassageMetadataEntry[],
): PassageCitation[] {
  const { words } = readQuestion(question.replace(SECRET, ' '));
  return entries.flatMap((entry) => {
    const [title, known] = [
      entry.metadataLabel,
      [entry.metadataLabel, entry.text, ...entry.aliases].join(' '),
    ];
    const namedIn = (text: string) => words.filter((word) => likenessOf(word, stemsIn(text)) === 1).length;
    const score = namedIn(known) / Math.max(1, words.length);
    return namedIn(title) > 0 && score >= LEAST_NAMED ? [toCitation(entry, score)] : [];
  });
}

const toCitation = (
  { document, documentId, chunkId, text, fieldKey, metadataLabel, metadataValue }: PassageMetadataEntry,
  score: number,
): PassageCitation => ({
  citationId: `${documentId}:${chunkId}`,
  documentId,
  documentName: document.originalName,
  documentStatus: null,
  docType: document.docType,
  chunkId,
  chunkIndex: -1,
  pageLabel: '',
  sectionLabel: 'Metadata',
  startOffset: 0,
  endOffset: text.length,
  quote: metadataValue,
  score,
  semanticScore: 0,
  keywordScore: 0,
  source: 'metadata',
  ...(fieldKey && { fieldKey }),
  metadataLabel,
  metadataValue,
});
