/*
 * Runs five field readers over generated insurance policies and compares their time for a page in
 * long documents with that in short ones. A ratio near 1 means that the cost grows in step with
 * the length; a reader that looks back over the whole text for each line would push it up. The
 * texts come from a seeded generator, so each run reads the same documents.
 */
import { toIsoDate } from '@korvano/shared/metadata/date-metadata/date-normalization.ts';
import { extractDateSignals } from '@korvano/shared/metadata/date-metadata/date-signals.ts';
import { extractFinancialSignal } from '@korvano/shared/metadata/financial-metadata/financial-signal.ts';
import { extractIdentifierSignals } from '@korvano/shared/metadata/identifier-metadata/identifier-signals.ts';
import { readMachineZone } from '@korvano/shared/metadata/identity-papers/machine-zone.ts';
import { extractLayoutLabelValueSignals } from '@korvano/shared/metadata/layout-aware-extraction/label-value-signals.ts';
import type { BenchResult } from './bench-result.ts';

const DOCUMENTS = 1000;
const MOST_PAGES = 50;
const TODAY = { year: 2026, month: 7, day: 1 };

/** What the field readers take for a page, and that it takes no longer in a long document. */
export async function run(): Promise<BenchResult[]> {
  // Twenty unmeasured documents let the engine compile the readers first; otherwise the earliest
  // measured ones would carry that cost.
  for (let seed = 0; seed < 20; seed += 1) readDocument(generateDocument(seed, 5));
  const short = { pages: 0, milliseconds: 0 };
  const long = { pages: 0, milliseconds: 0 };
  for (let seed = 0; seed < DOCUMENTS; seed += 1) {
    // Lengths go round from 1 to 50, so 1,000 seeds give 20 documents of each. Up to 25 pages
    // count as short, which makes 6,500 short pages and 19,000 long ones.
    const pages = 1 + (seed % MOST_PAGES);
    const text = generateDocument(seed, pages);
    const start = performance.now();
    readDocument(text);
    const group = pages <= MOST_PAGES / 2 ? short : long;
    group.milliseconds += performance.now() - start;
    group.pages += pages;
  }
  // Time and pages are summed before the division, so a document weighs as much as it has pages.
  const perPage = ({ pages, milliseconds }: typeof short) => milliseconds / pages;
  const average = (short.milliseconds + long.milliseconds) / (short.pages + long.pages);
  return [
    {
      name: 'read a page of a long document / of a short one',
      ratio: perPage(long) / perPage(short),
      limit: 1.25,
      note: `${average.toFixed(2)} ms a page over ${DOCUMENTS} documents of 1 to ${MOST_PAGES} pages`,
    },
  ];
}

function readDocument(text: string): void {
  const scan = { maxLines: 900, maxScanLines: 6000 };
  extractDateSignals(text, { ...scan, toIsoDate, today: TODAY });
  extractFinancialSignal(text, scan);
  extractIdentifierSignals({ rawText: text, docType: 'Insurance' });
  extractLayoutLabelValueSignals(text);
  readMachineZone(text, { currentYear: TODAY.year });
}

/** A policy with its schedule, its terms and its tables of payments. */
function generateDocument(seed: number, pages: number): string {
  // A multiplicative generator stays at 0 once it is there, hence the 1 added to the seed. The
  // largest product is about 1e14, which a number still holds exactly. Seed 0 first yields 48,271;
  // random(3) makes 1 of it, so its first line is a clause.
  let state = seed + 1;
  const random = (below: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % below;
  };
  // Days end at 28, so the date exists in each month; years run from 2015 to 2029.
  const date = () => `${1 + random(28)}/${1 + random(12)}/${2015 + random(15)}`;
  // Functions and not strings, so that each pick draws new numbers.
  const lines: (() => string)[] = [
    () => `Policy Number: AB-${random(9e8) + 1e8}`,
    () => `Name of Insured: Kavya Rao ${random(100)}`,
    () => `Period of insurance ${date()} to ${date()}`,
    () => `Premium ₹${random(90) + 10},${random(900) + 100}.00 due on ${date()}`,
    () => `${date()} | Instalment ${random(12)} | ${random(9000) + 1000}.00 | ${random(9e7) + 1e7}`,
  ];
  const clause = () =>
    `${random(40)}.${random(9)} The company shall not be liable for any loss that arises out of wear, of neglect or of an earlier event.`;
  const page = (_: unknown, index: number) => {
    // Thirty lines a page, of which about one in three carries a field and the rest are clauses.
    const content = Array.from({ length: 30 }, () =>
      random(3) === 0 ? lines[random(lines.length)]?.() : clause(),
    );
    return `## Page ${index + 1}\n${content.join('\n')}`;
  };
  return Array.from({ length: pages }, page).join('\n\n');
}
