/*
 * Puts everyday searches and questions to a vault of papers and turns the outcomes into shares for
 * the benchmark. Both judges read the cases by half and pass them to private helpers, which ask
 * one case after the other and push a line for a miss into the caller's `told` array. Whether
 * those lines are printed is up to the caller, which keeps half B off the console.
 */
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';
import type { UnifiedResultPage } from '@korvano/shared/search/unified-search.ts';
import type { BenchResult } from '../bench-result.ts';
import { type EverydayQuestion, type EverydaySearch, readEverydayCases } from './everyday-cases.ts';
import type { PaperVault } from './paper-vault.ts';
import { STAGES, whenReady } from './partly-known.ts';
import { tells, withoutLines } from './tells-value.ts';

/** Whoever works on searches or answers reads the first, and nobody the second. */
const HALVES = [
  { label: 'half A', half: 'a', isShown: true },
  { label: 'half B', half: 'b', isShown: false },
] as const;
const SEARCHER = 'bench';

/**
 * `atLeast` turns each of these into an upper limit on what falls short: 0.6 becomes a limit of
 * 0.4.
 */
const LEAST_FIRST = 0.6;
const LEAST_AMONG_THREE = 0.72;
const LEAST_ANSWERED = 0.5;
const LEAST_STATED_RIGHT = 0.95;

/** How many everyday searches bring the right paper first while vectors are still being made. */
export async function judgeWhileWaiting(vault: PaperVault): Promise<BenchResult[]> {
  const searches = HALVES.flatMap(({ half }) => readEverydayCases(half).searches);
  const results: BenchResult[] = [];
  for (const { label, ready } of [...STAGES, { label: 'three fifths of the vectors', ready: 3 / 5 }]) {
    // `whenReady` puts the vectors back once the callback settles, so all searching has to happen
    // inside it. Just the share for first place is kept, without its limit, and the told lines go
    // into an array that nobody prints, since half B is among these searches.
    const [first] = await whenReady(vault.services, ready, () => judgeSearches(vault, searches, label, []));
    if (first)
      results.push({ name: first.name, ratio: first.ratio, ...(first.note && { note: first.note }) });
  }
  return results;
}

/** What people type and ask of papers that their names tell nothing of. */
export async function judgeEverydayCases(vault: PaperVault): Promise<BenchResult[]> {
  const results: BenchResult[] = [];
  for (const { label, half, isShown } of HALVES) {
    const { searches, questions } = readEverydayCases(half);
    const told: string[] = [];
    results.push(
      ...(await judgeSearches(vault, searches, label, told)),
      ...(await judgeQuestions(vault.services, questions, label, told)),
    );
    if (isShown) console.log(told.join('\n'));
  }
  return results;
}

async function judgeSearches(
  { services, idOf }: PaperVault,
  searches: readonly EverydaySearch[],
  label: string,
  told: string[],
): Promise<BenchResult[]> {
  // Results carry ids while the cases name paths. An id without a path stands for itself and still
  // counts as something found.
  const pathOf = new Map([...idOf].map(([path, id]) => [id, path]));
  const places: number[] = [];
  let [absent, claimed] = [0, 0];
  for (const { query, right } of searches) {
    const isThere = right.length > 0;
    const answer = await services.desktopSearchService.search({ query, includePageInfo: true }, SEARCHER);
    const found = (answer as UnifiedResultPage).results.map(({ id }) => pathOf.get(id) ?? id);
    // Where several papers are right, this is the place of the best one; -1 means that none was
    // returned.
    const place = found.findIndex((path) => right.includes(path));
    if (isThere) places.push(place);
    else {
      absent++;
      if (found.length > 0) claimed++;
    }
    const outcome = !isThere ? 'not there' : place < 0 ? 'missing' : `place ${place + 1}`;
    // Stricter than the count among three: a right paper in second place is told as `place 2`,
    // though it counts there.
    if (isThere ? place !== 0 : found.length > 0) told.push(`  ${outcome}: ${query} → ${found[0]}`);
  }
  const first = places.filter((place) => place === 0).length;
  const amongThree = places.filter((place) => place >= 0 && place < 3).length;
  return [
    atLeast(`${label}, searches: the right paper comes first`, first, places.length, LEAST_FIRST),
    atLeast(`${label}, searches: it is among the first three`, amongThree, places.length, LEAST_AMONG_THREE),
    share(`${label}, searches: it is missing`, places.filter((place) => place < 0).length, places.length),
    share(`${label}, searches for what is not there that find something`, claimed, absent),
  ];
}

async function judgeQuestions(
  { documentDetailService }: Services,
  questions: readonly EverydayQuestion[],
  label: string,
  told: string[],
): Promise<BenchResult[]> {
  let [answered, quoted, stated, right, answerable] = [0, 0, 0, 0, 0];
  for (const { question, answers: values } of questions) {
    const { answer, abstained, citations } = await documentDetailService.answerVaultQuestion({ question });
    // Without values this is false for any text, so a question that no paper answers can't count
    // as answered.
    const isToldIn = (text: string) => values?.some((value) => tells(text, value)) ?? false;
    const isRight = !abstained && isToldIn(withoutLines({ answer, citations }));
    if (values) answerable++;
    // Also reached when the answer abstained, as long as one of its quotes holds the value.
    if (isRight) answered++;
    else if (citations.some(({ quote }) => isToldIn(quote))) quoted++;
    // Questions without an answer take part here: a detail stated for one of them lowers the share
    // that is right.
    if (!abstained && citations[0]?.source === 'metadata') {
      stated++;
      if (isRight) right++;
    }
    if (values && !isRight) told.push(`  ${question} → ${answer.replaceAll('\n', ' ').slice(0, 150)}`);
  }
  return [
    atLeast(`${label}, questions: the answer holds the value`, answered, answerable, LEAST_ANSWERED),
    share(`${label}, questions: only a later quote holds it`, quoted, answerable),
    atLeast(`${label}, questions: a stated answer is right`, right, stated, LEAST_STATED_RIGHT),
  ];
}

/**
 * Nothing to count gives 0 rather than NaN, as the divisor is at least 1.
 */
const share = (name: string, count: number, all: number): BenchResult => ({
  name,
  ratio: count / Math.max(1, all),
  note: `${count} of ${all}`,
});

/** A share that has to be reached, as the limit that its counterpart must keep. */
export function atLeast(name: string, count: number, all: number, least: number): BenchResult {
  // Lower is better: 45 of 60 with a least share of 0.6 gives a ratio of 0.25 under a limit of
  // 0.4. With nothing to count the ratio is 0, which keeps the limit.
  return {
    name: `${name}, else`,
    ratio: all > 0 ? 1 - count / all : 0,
    limit: 1 - least,
    note: `${count} of ${all}`,
  };
}
