import './cited-answer.css';
import type { PassageAnswer, PassageCitation } from '@korvano/shared/bridge/document-questions.ts';
import type { ReactNode } from 'react';
import { describePlace } from '../search/answers/cited-answers.ts';
import { writeAnswer } from './answer-texts.ts';
import { isOfPassages, MAY_ANSWER, MarkedQuote } from './marked-quote.tsx';

export interface CitedAnswerProps {
  answer: PassageAnswer;
  /** The way to the place that is cited. */
  wayTo: (citation: PassageCitation) => ReactNode;
}

/** An answer with the places that it rests on. */
export function CitedAnswer({ answer, wayTo }: CitedAnswerProps) {
  return (
    <div className="citedAnswer" role="status">
      {isOfPassages(answer) ? (
        <p className="citedAnswerKind">{MAY_ANSWER}</p>
      ) : (
        <p>{writeAnswer(answer.answer)}</p>
      )}
      {answer.citations.map((citation) => (
        <figure key={citation.citationId}>
          <b>{citation.documentName}</b>
          <blockquote>
            <MarkedQuote citation={citation} />
          </blockquote>
          <figcaption>
            {describePlace(citation) || 'Source found'}
            {wayTo(citation)}
          </figcaption>
        </figure>
      ))}
    </div>
  );
}
