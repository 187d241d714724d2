/*
 * Measures searching and asking in a small vault that holds the papers of one family, and
 * separately how often a detail is stated about things no paper covers. The household judge files
 * the papers, waits for their vectors, then runs the searches of each half at every stage and its
 * questions once. The private helpers return the failing cases alone, so the shares come from
 * subtracting their number from all lines. Case files are plain lines whose parts are separated by
 * ` = `.
 */
import { readFileSync } from 'node:fs';
import type { Services } from '@korvano/main/bootstrap/build-steps.ts';
import type { UnifiedResultPage } from '@korvano/shared/search/unified-search.ts';
import type { BenchResult } from '../bench-result.ts';
import { type Filed, filePapers } from './corpus-vault.ts';
import { atLeast } from './judge-everyday-cases.ts';
import { makeMeaningKnown } from './meaning-at-hand.ts';
import { STAGES, whenReady } from './partly-known.ts';
import { readPapersOf } from './questions.ts';
import { tells, withoutLines } from './tells-value.ts';

/** Whoever works on searches or answers reads the first, and nobody the second. */
const HALVES = [
  { label: 'half A', half: 'a', isShown: true },
  { label: 'half B', half: 'b', isShown: false },
] as const;
/** Each has its papers and both halves of its cases in files of that name. */
export const HOUSEHOLDS = ['household', 'second-household'] as const;
export type Household = (typeof HOUSEHOLDS)[number];
const SEARCHER = 'bench';
/**
 * Both are least shares, which `atLeast` turns into limits of about 0.15 and 0.2 on the failures.
 */
const LEAST_FOUND = 0.85;
const LEAST_ANSWERED = 0.8;

type Paper = Filed<{ readonly name: string }>;

/** Searches and questions among the papers of one family, at each stage in which their vectors can be. */
export async function judgeHousehold(services: Services, household: Household): Promise<BenchResult[]> {
  const papers = await filePapers(services, readPapersOf(`${household}.txt`));
  // Has to come before the stages: `whenReady` hides vectors that exist and brings them back, but
  // makes none. Without this wait the stage with all vectors could run with some still lacking.
  await makeMeaningKnown(services);
  const results: BenchResult[] = [];
  for (const { label, half, isShown } of HALVES) {
    // Whatever stands before the first `== ` heading is dropped; the first section holds the
    // searches, the second the questions.
    const [, searches = '', questions = ''] = readFileSync(
      `bench/finding/${household}-cases-${half}.txt`,
      'utf8',
    ).split(/^== .+\n/m);
    const name = `${household.replace('-', ' ')}, ${label}`;
    for (const stage of STAGES) {
      const failed = await whenReady(services, stage.ready, () =>
        searchAll(services, papers, linesOf(searches)),
      );
      if (isShown) console.log(failed.map((told) => `  ${stage.label}: ${told}`).join('\n'));
      const all = linesOf(searches).length;
      results.push(
        atLeast(
          `${name}, searches, ${stage.label}: found, and nothing else`,
          all - failed.length,
          all,
          LEAST_FOUND,
        ),
      );
    }
    // Asked outside `whenReady`, so the vectors set aside for the stages are back in place.
    const wrong = await askAll(services, linesOf(questions));
    if (isShown) console.log(wrong.map(({ told }) => told).join('\n'));
    const all = linesOf(questions).length;
    results.push(
      atLeast(
        `${name}, questions: answered, or declined where nothing says it`,
        all - wrong.length,
        all,
        LEAST_ANSWERED,
      ),
    );
    const unsaid = linesOf(questions).filter(isUnsaid).length;
    // For a line that ends in ` = -`, `askAll` has one way to fail, a stated detail, so counting
    // such lines among the wrong ones counts exactly those. With a limit of 0, a single one is too
    // many.
    const stated = wrong.filter(({ line }) => isUnsaid(line)).length;
    results.push({
      name: `${name}, questions about what is not there: a detail is stated`,
      ratio: stated / unsaid,
      limit: 0,
      note: `${stated} of ${unsaid}`,
    });
  }
  return results;
}

/** Questions about things of which the vault has no paper, though it has papers like it: none may be told a detail. */
export async function judgeAbsentThings({ documentDetailService }: Services): Promise<BenchResult> {
  const questions = linesOf(readFileSync('bench/finding/absent-things.txt', 'utf8'));
  let stated = 0;
  for (const [place, question] of questions.entries()) {
    const { answer, abstained, citations } = await documentDetailService.answerVaultQuestion({ question });
    // Declining is fine here, and so is an answer whose first citation is a place in the text;
    // what counts against it is a detail taken from the metadata.
    if (abstained || citations[0]?.source !== 'metadata') continue;
    stated++;
    // Places count from 0, so the first, third and fifth question may be printed, while those
    // between them add to the count unseen.
    if (place % 2 === 0) console.log(`  stated: ${question} → ${answer.slice(0, 150)}`);
  }
  return {
    name: 'questions about what is not there: a detail is stated',
    ratio: stated / questions.length,
    limit: 0,
    note: `${stated} of ${questions.length}`,
  };
}

/**
 * Blank lines and those starting with `#` are no cases. Totals and the lines that are asked both
 * come from here, so they agree.
 */
const linesOf = (section: string): string[] =>
  section.split('\n').filter((line) => line.trim() && !line.startsWith('#'));

const isUnsaid = (question: string): boolean => question.endsWith(' = -');

/** Those that fail. */
async function searchAll(
  { desktopSearchService }: Services,
  papers: readonly Paper[],
  lines: readonly string[],
): Promise<string[]> {
  const nameOf = new Map(papers.map(({ id, name }) => [id, name]));
  const failed: string[] = [];
  for (const line of lines) {
    // The third part names papers that must not turn up, with ` | ` between them.
    const [query = '', right = '', others = '-'] = line.split(' = ');
    const answer = await desktopSearchService.search({ query, includePageInfo: true }, SEARCHER);
    const { results } = answer as UnifiedResultPage;
    const namesOf = (shown: typeof results) => shown.map(({ id }) => nameOf.get(id) ?? id);
    // Results that are merely possible are left out, so they can neither be the right first paper
    // nor count as one that should have stayed away.
    const found = namesOf(results.filter(({ isPossible }) => !isPossible));
    // "&" stands between papers that all have to be there, if only among those that may fit: not every paper tells its owner.
    const isFound = right.includes(' & ')
      ? right.split(' & ').every((name) => namesOf(results).includes(name))
      : right.split(' | ').includes(found[0] ?? '');
    // For `rent = Lease = Invoice`, Lease has to come first and Invoice must be nowhere in
    // `found`; Lease followed by Invoice fails.
    if (!isFound || others.split(' | ').some((name) => found.includes(name)))
      failed.push(`${query} → ${found.slice(0, 6).join('; ')}`);
  }
  return failed;
}

async function askAll(
  { documentDetailService }: Services,
  lines: readonly string[],
): Promise<{ line: string; told: string }[]> {
  const wrong: { line: string; told: string }[] = [];
  for (const line of lines) {
    const [question = '', right = '-'] = line.split(' = ');
    const { answer, abstained, citations } = await documentDetailService.answerVaultQuestion({ question });
    const isStated = !abstained && citations[0]?.source === 'metadata';
    const stated = withoutLines({ answer, citations });
    // Where nothing says it, quoting places of the text passes as well as declining does.
    // Otherwise one of the values must be in the answer that `withoutLines` leaves, wherever its
    // citations come from.
    const isRight =
      right === '-' ? !isStated : !abstained && right.split(' | ').some((value) => tells(stated, value));
    if (!isRight) wrong.push({ line, told: `  ${question} → ${answer.replaceAll('\n', ' ').slice(0, 200)}` });
  }
  return wrong;
}
