import type { BenchResult } from './bench-result.ts';
import { fileCorpus } from './finding/corpus-vault.ts';
import { judgeQuestions } from './finding/judge-questions.ts';
import { type JudgedSearch, judgeSearches } from './finding/judge-searches.ts';
import { writeEverydaySearches, writeSearches } from './finding/searches.ts';

const LEAST_FIRST = 0.8;
const LEAST_AMONG_FIVE = 0.9;
const LEAST_EVERYDAY = 0.9;
const MOST_SHOWN = 20;

/** Whether people find their papers, and get true answers: each over those that rules were written by, and the others. */
export async function run(): Promise<BenchResult[]> {
  const { services, papers } = await fileCorpus();
  const searches = await judgeSearches(services, writeSearches(papers));
  const everyday = await judgeSearches(services, writeEverydaySearches(papers));
  const answers = await judgeQuestions(services, papers);
  services.authService.lock();
  services.documentStoreService.close();

  for (const { told, outcome } of [...searches, ...everyday]
    .filter(({ isHeldBack, outcome }) => !isHeldBack && outcome === 'missed')
    .slice(0, MOST_SHOWN))
    console.log(`  ${outcome}: ${told}`);
  const found = [false, true].flatMap((isHeldBack) => {
    const name = isHeldBack ? 'held back' : 'known';
    const count = (judged: readonly JudgedSearch[], ...outcomes: readonly JudgedSearch['outcome'][]) =>
      judged.filter((one) => one.isHeldBack === isHeldBack && outcomes.includes(one.outcome)).length;
    const all = count(searches, 'first', 'among five', 'missed');
    return [
      atLeast(`searches, ${name}: the right paper comes first`, count(searches, 'first'), all, LEAST_FIRST),
      atLeast(
        `searches, ${name}: it is among the first five`,
        count(searches, 'first', 'among five'),
        all,
        LEAST_AMONG_FIVE,
      ),
      atLeast(
        `everyday searches, ${name}: a right paper comes first`,
        count(everyday, 'first'),
        count(everyday, 'first', 'among five', 'missed'),
        LEAST_EVERYDAY,
      ),
    ];
  });
  return [...found, ...answers];
}

/** A share that has to be reached, as the limit that its counterpart must keep. */
function atLeast(name: string, count: number, all: number, least: number): BenchResult {
  return { name: `${name}, else`, ratio: 1 - count / all, limit: 1 - least, note: `${count} of ${all}` };
}
