/*
 * Asks single papers questions from three files and measures how many are answered and how many
 * stated details are false. For each file it picks the papers, gives every question one outcome
 * through `ask`, and derives both shares from the list of outcomes. Misses are printed for the
 * known set alone.
 */
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';
import type { BenchResult } from '../bench-result.ts';
import { type Filed, type FiledPaper, filePapers } from './corpus-vault.ts';
import { type Question, readPapersOf, readQuestions } from './questions.ts';
import { tells, withoutLines } from './tells-value.ts';

const LEAST_ANSWERED = 0.8;
/**
 * A share of the details stated, not of all questions, so declining more often doesn't hide false
 * ones.
 */
const MOST_WRONG = 0.02;
const MOST_TOLD = 20;

/** The rules may be fitted to the first. Of the others no miss is ever printed. */
const SETS = [
  { label: 'known', file: 'questions.txt' },
  { label: 'held back', file: 'questions-held-back.txt' },
  { label: 'new kinds of papers', file: 'new-kinds.txt' },
] as const;

type Outcome = 'stated' | 'wrong' | 'marked' | 'missed' | 'nothing to find';

/**
 * Whether questions are answered: by a detail that is stated, which must be true, or by one of the sentences that are marked
 * in the places that come closest.
 */
export async function judgeQuestions(
  services: Services,
  corpus: readonly FiledPaper[],
): Promise<BenchResult[]> {
  const results: BenchResult[] = [];
  for (const { label, file } of SETS) {
    // Papers without a text below their questions are dropped. If none is left, the questions are
    // about papers of the corpus, looked up by name.
    const ownPapers = readPapersOf(file).filter(({ text }) => text);
    const papers = ownPapers.length > 0 ? await filePapers(services, ownPapers) : corpus;
    const questions = readQuestions(file);
    const outcomes: Outcome[] = [];
    const told: string[] = [];
    for (const question of questions) {
      const { outcome, answer } = await ask(services, papers, question);
      outcomes.push(outcome);
      if (outcome === 'wrong' || outcome === 'missed')
        told.push(`  ${outcome}: ${question.name}: ${question.question} → ${answer}`);
    }
    if (label === 'known') console.log(told.slice(0, MOST_TOLD).join('\n'));
    const count = (...wanted: readonly Outcome[]) => outcomes.filter((one) => wanted.includes(one)).length;
    const answerable = questions.filter(({ answers }) => answers).length;
    const answered = count('stated', 'marked');
    // `wrong` includes details stated where the paper says nothing, so this can exceed the number
    // of answerable questions.
    const stated = count('stated', 'wrong');
    results.push(
      {
        name: `questions, ${label}: answered by a detail or a marked sentence, else`,
        ratio: 1 - answered / answerable,
        limit: 1 - LEAST_ANSWERED,
        note: `${answered} of ${answerable}`,
      },
      {
        name: `questions, ${label}: wrong among the details stated`,
        ratio: count('wrong') / Math.max(1, stated),
        limit: MOST_WRONG,
        note: `${count('wrong')} of ${stated}`,
      },
    );
  }
  return results;
}

async function ask(
  { documentDetailService }: Services,
  papers: readonly Filed<{ readonly name: string }>[],
  { name, question, answers }: Question,
): Promise<{ outcome: Outcome; answer: string }> {
  // A name that matches no paper stops the run, so a slip in a question file can't pass for a
  // missed answer.
  const paper = papers.find((one) => one.name === name);
  if (!paper) throw new Error(`There is no paper ${name}.`);
  const { answer, abstained, citations } = await documentDetailService.answerQuestion(paper.id, { question });
  const isToldIn = (text: string) => answers?.some((wanted) => tells(text, wanted)) ?? false;
  // The source of the first citation decides first. A stated detail is judged by the answer alone,
  // even if a quote holds the value; only without one do the quotes count. For a question without
  // answers, a stated detail is `wrong` and everything else is `nothing to find`.
  const outcome =
    !abstained && citations[0]?.source === 'metadata'
      ? isToldIn(withoutLines({ answer, citations }))
        ? 'stated'
        : 'wrong'
      : answers === null
        ? 'nothing to find'
        : citations.some(({ quote }) => isToldIn(quote))
          ? 'marked'
          : 'missed';
  return { outcome, answer };
}
