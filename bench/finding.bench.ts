import { toIsoDate } from '@korvano/shared/metadata/date-normalization.ts';
import type { BenchResult } from './bench-result.ts';
import { fileCorpus } from './finding/corpus-vault.ts';
import { readQuestions } from './finding/questions.ts';
import { writeSearches } from './finding/searches.ts';

const LEAST_FIRST = 0.8;
const LEAST_AMONG_FIVE = 0.9;
const MOST_WRONG = 0.02;
/** Half of the questions that a paper answers by one sentence, of those whose wordings are known. */
const LEAST_ANSWERED = 0.5;
const LEAST_HELPED = 0.5;
const MOST_SHOWN = 20;

interface Judged {
  readonly isHeldBack: boolean;
  readonly outcome: string;
  readonly told: string;
}

/** Whether people find their papers, and get true answers: each over those that rules were written by, and the others. */
export async function run(): Promise<BenchResult[]> {
  const { services, papers } = await fileCorpus();
  const { searchRankingService, documentDetailService } = services;
  const searches: Judged[] = [];
  for (const { kind, query, right, isHeldBack } of writeSearches(papers)) {
    const { results } = await searchRankingService.searchDocuments({ query });
    const place = results.findIndex(({ id }) => right.includes(id));
    const isDeclined = !results.some(({ matchTier }) => matchTier === 'best');
    const isFirst = right.length > 0 ? place === 0 : isDeclined;
    const outcome = isFirst ? 'first' : place >= 0 && place < 5 ? 'among five' : 'missed';
    searches.push({ isHeldBack, outcome, told: `${kind}: ${query}` });
  }
  const questions: Judged[] = [];
  for (const { paper, question, answers, isHeldBack } of readQuestions(papers)) {
    const given = await documentDetailService.answerQuestion(paper.id, { question });
    const isToldIn = (text: string) => answers?.some((answer) => tells(text, answer)) ?? false;
    const isTrue = isToldIn(given.answer);
    const isShown = given.citations.some(({ quote }) => isToldIn(quote));
    const outcome = given.abstained
      ? answers === null
        ? 'declined'
        : isShown
          ? 'shown'
          : 'unanswered'
      : isTrue
        ? 'answered'
        : 'wrong';
    questions.push({ isHeldBack, outcome, told: `${paper.name}: ${question} → ${given.answer}` });
  }
  services.authService.lock();
  services.documentStoreService.close();

  for (const { told, outcome } of [...searches, ...questions]
    .filter(({ isHeldBack, outcome }) => !isHeldBack && ['missed', 'wrong'].includes(outcome))
    .slice(0, MOST_SHOWN))
    console.log(`  ${outcome}: ${told}`);
  return [false, true].flatMap((isHeldBack) => {
    const name = isHeldBack ? 'held back' : 'known';
    const count = (judged: readonly Judged[], ...outcomes: readonly string[]) =>
      judged.filter((one) => one.isHeldBack === isHeldBack && outcomes.includes(one.outcome)).length;
    const all = count(searches, 'first', 'among five', 'missed');
    const told = count(questions, 'answered', 'wrong');
    const answerable = count(questions, 'answered', 'wrong', 'shown', 'unanswered');
    return [
      atLeast(`searches, ${name}: the right paper comes first`, count(searches, 'first'), all, LEAST_FIRST),
      atLeast(
        `searches, ${name}: it is among the first five`,
        count(searches, 'first', 'among five'),
        all,
        LEAST_AMONG_FIVE,
      ),
      {
        ...atLeast(`questions, ${name}: answered`, count(questions, 'answered'), answerable, LEAST_ANSWERED),
        // Nobody has fitted a rule to these; to decline them is honest.
        ...(isHeldBack && { limit: undefined }),
      },
      atLeast(
        `questions, ${name}: answered, or told by a passage that comes closest`,
        count(questions, 'answered', 'shown'),
        answerable,
        LEAST_HELPED,
      ),
      {
        name: `questions, ${name}: wrong among the answers given`,
        ratio: count(questions, 'wrong') / Math.max(1, told),
        limit: MOST_WRONG,
        note: `${count(questions, 'wrong')} of ${told}`,
      },
    ];
  });
}

/** Whether the answer holds what was wanted; a stored sum is told as 64.2 USD for $64.20, a day as 2030-09-13. */
function tells(answer: string, wanted: string): boolean {
  const [, sum] = /^[$£€]?(\d[\d,]*(?:\.\d+)?)$/.exec(wanted) ?? [];
  const [, stored] = /"(\d+(?:\.\d+)?)(?: [A-Z]{3})?"/.exec(answer) ?? [];
  if (sum && stored && Number(sum.replaceAll(',', '')) === Number(stored)) return true;
  // "1 234,56", as it is printed in much of Europe
  const isEuropean = /^\d{1,3}(?:[ .]\d{3})*,\d\d$/.test(wanted);
  if (isEuropean && stored && Number(wanted.replace(/[ .]/g, '').replace(',', '.')) === Number(stored))
    return true;
  return [wanted, toIsoDate(wanted)].some((form) => form && answer.includes(form));
}

/** A share that has to be reached, as the limit that its counterpart must keep. */
function atLeast(name: string, count: number, all: number, least: number): BenchResult {
  return { name: `${name}, else`, ratio: 1 - count / all, limit: 1 - least, note: `${count} of ${all}` };
}
