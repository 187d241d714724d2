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
  const { claims = [], citations } = answer;
  const told = claims.length > 0 ? claims : [{ id: '', text: answer.answer }];
  const placeOf = ({ documentId }: PassageCitation) =>
    citations.findIndex((citation) => citation.documentId === documentId);
  /** Each document with all that is cited of it. */
  const byDocument = citations.toSorted((one, other) => placeOf(one) - placeOf(other));
  return (
    <div className="citedAnswer" role="status">
      {isOfPassages(answer) ? (
        <p className="citedAnswerKind">{MAY_ANSWER}</p>
      ) : (
        told.map(({ id, text }) => (
          <p key={id} className="citedAnswerClaim">
            {writeAnswer(text)}
          </p>
        ))
      )}
      {byDocument.map((citation, place) => (
        <figure key={citation.citationId}>
          {citation.documentId === byDocument[place - 1]?.documentId ? null : <b>{citation.documentName}</b>}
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
