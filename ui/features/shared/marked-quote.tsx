import './marked-quote.css';
import type { PassageAnswer, PassageCitation } from '@korvano/shared/bridge/document-questions.ts';
import { writeQuote } from './answer-texts.ts';

/** Above places that come close to a question: whether they answer it is for the person to say. */
export const MAY_ANSWER = 'This may answer it';

/** Whether the answer is no more than the places that come closest. */
export const isOfPassages = ({ abstained, citations }: PassageAnswer): boolean =>
  !abstained && citations[0]?.source === 'chunk';

/** What was cited, marked in what stands around it. */
export function MarkedQuote({ citation }: { citation: PassageCitation }) {
  const { textBefore = '', textAfter = '' } = citation;
  if (citation.source !== 'chunk') return writeQuote(citation);
  return (
    <span className="markedQuote">
      {textBefore}
      <mark>{citation.quote}</mark>
      {textAfter}
    </span>
  );
}
