import { stemsIn } from '../words/stems.ts';
import { type AskedWord, readQuestion } from './asked-question.ts';

const ASKS_FOR_SUMMARY =
  /\bsummar(?:y|ies|i[sz]e|i[sz]ing)\b|\boverview\b|\b(?:key|main|important) (?:points?|facts|details|information)\b|^\W*what(?:['’]s| is| are| does)\b.*\b(?:about|say)\W*$/i;
/** They ask for a summary, or stand for any paper. */
const IDLE = stemsIn(
  `summary summarize summarise summarizing overview key main important point fact detail information say content short
  brief quick document paper letter file page folder vault everything all`,
);

/** The words that name what is to be summarised, none for all that is asked; undefined where no summary is asked for. */
export function askedSummaryOf(question: string): readonly AskedWord[] | undefined {
  if (!ASKS_FOR_SUMMARY.test(question)) return undefined;
  return readQuestion(question).words.filter(({ stem }) => !IDLE.has(stem));
}
