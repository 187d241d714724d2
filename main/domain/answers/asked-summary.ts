import { stemsIn } from '../words/stems.ts';
import { type AskedWord, readQuestion } from './asked-question.ts';

const ASKS_FOR_SUMMARY =
  /\bsummar(?:y|ies|i[sz]e|i[sz]ing)\b|\boverview\b|\b(?:key|main|important) (?:points?|facts|details|information)\b/i;
/** "What is the training about?" asks for something that the paper says. */
const ASKS_WHAT_IT_SAYS = /^\W*what(?:['’]s| is| are| does)\b.*\b(?:about|say)\W*$/i;
/** They ask for a summary, or stand for any paper. */
const IDLE = stemsIn(
  `summary summarize summarise summarizing overview key main important point fact detail information say content short
  brief quick document paper letter file page folder vault everything all`,
);

/** The words that name what is to be summarised, none for all that is asked; undefined where no summary is asked for. */
export function askedSummaryOf(question: string): readonly AskedWord[] | undefined {
  const names = readQuestion(question).words.filter(({ stem }) => !IDLE.has(stem));
  const isAsked = ASKS_FOR_SUMMARY.test(question) || (names.length === 0 && ASKS_WHAT_IT_SAYS.test(question));
  return isAsked ? names : undefined;
}
