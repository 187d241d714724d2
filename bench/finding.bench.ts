/*
 * Measures searches and answers over vaults filled for the purpose, and returns the results as
 * bench entries. The first argument picks the path: the families alone, a folder of real papers,
 * or, with none given, the made corpus followed by the families. On each path a vault is opened,
 * judged, then locked and closed, so all judging has to come before the lock.
 */
import type { BenchResult } from './bench-result.ts';
import { fileCorpus, openHousehold } from './finding/corpus-vault.ts';
import { atLeast, judgeEverydayCases, judgeWhileWaiting } from './finding/judge-everyday-cases.ts';
import { HOUSEHOLDS, judgeAbsentThings, judgeHousehold } from './finding/judge-household.ts';
import { judgeOfferedQuestions } from './finding/judge-offered-questions.ts';
import { judgeQuestions } from './finding/judge-questions.ts';
import { type JudgedSearch, judgeSearches } from './finding/judge-searches.ts';
import { makeMeaningKnown, searchByWordsAlone } from './finding/meaning-at-hand.ts';
import { openPaperVault } from './finding/paper-vault.ts';
import { writeEverydaySearches, writeSearches } from './finding/searches.ts';

/**
 * Shares of searches, not counts: with 100 searches, 82 first and 10 more among the first five
 * give 0.82 and 0.92, which reach 0.8 and 0.9.
 */
const LEAST_FIRST = 0.8;
const LEAST_AMONG_FIVE = 0.9;
const LEAST_EVERYDAY = 0.9;
/**
 * One cap for both kinds of search together. The ordinary ones are listed first, so everyday
 * misses show only in the room that is left.
 */
const MOST_SHOWN = 20;

/**
 * Whether people find their papers, and get true answers: each over those that rules were written by, and the others. Given
 * a folder of real papers, that is told of them alone, and "kept" asks the vault of the last run without reading them anew, and
 * "words" leaves out the search by meaning. "households" in place of a folder asks only the papers of the families.
 */
export async function run(
  _papers?: readonly number[],
  [folder, ...options]: readonly string[] = [],
): Promise<BenchResult[]> {
  // Has to come before the folder check, which would otherwise take this word for a path.
  if (folder === 'households') return judgeHouseholds();
  if (folder) {
    const vault = await openPaperVault(folder, options.includes('kept'));
    if (options.includes('words')) searchByWordsAlone(vault.services);
    else await makeMeaningKnown(vault.services);
    // The entries are awaited in the order written, so the judges take turns on the one vault and
    // never run side by side.
    const results = [
      ...(await judgeEverydayCases(vault)),
      ...(options.includes('words') ? [] : await judgeWhileWaiting(vault)),
      await judgeAbsentThings(vault.services),
      ...(await judgeOfferedQuestions(vault)),
    ];
    vault.services.authService.lock();
    vault.services.documentStoreService.close();
    return results;
  }
  const { services, papers } = await fileCorpus();
  await makeMeaningKnown(services);
  const searches = await judgeSearches(services, writeSearches(papers));
  const everyday = await judgeSearches(services, writeEverydaySearches(papers));
  const answers = await judgeQuestions(services, papers);
  // The corpus vault is done with here: what follows needs only the judged outcomes, and the
  // families get vaults of their own.
  services.authService.lock();
  services.documentStoreService.close();
  const atHome = await judgeHouseholds();

  // Misses among the held-back searches are left out of the printout and show only in the counts.
  // A paper found among the first five is not a miss.
  for (const { told, outcome } of [...searches, ...everyday]
    .filter(({ isHeldBack, outcome }) => !isHeldBack && outcome === 'missed')
    .slice(0, MOST_SHOWN))
    console.log(`  ${outcome}: ${told}`);
  const found = [false, true].flatMap((isHeldBack) => {
    const name = isHeldBack ? 'held back' : 'known';
    const count = (judged: readonly JudgedSearch[], ...outcomes: readonly JudgedSearch['outcome'][]) =>
      judged.filter((one) => one.isHeldBack === isHeldBack && outcomes.includes(one.outcome)).length;
    // Serves as the base for both shares of the ordinary searches. Everyday searches are divided
    // by their own total.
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
  return [...found, ...answers, ...atHome];
}

/**
 * Opens one family at a time and closes it before the next. The question of absent things is put
 * to just one of them, so it adds a single result.
 */
async function judgeHouseholds(): Promise<BenchResult[]> {
  const results: BenchResult[] = [];
  for (const name of HOUSEHOLDS) {
    const services = await openHousehold(name);
    results.push(...(await judgeHousehold(services, name)));
    if (name === 'household') results.push(await judgeAbsentThings(services));
    services.authService.lock();
    services.documentStoreService.close();
  }
  return results;
}
