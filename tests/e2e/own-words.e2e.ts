/*
 * Drives the application with a folder of generated text papers and checks what a search in plain
 * words brings back. The papers take their text from the accuracy corpus, and three passports get
 * end dates counted from today, the day the application's clock is set to as well. Searching
 * starts once the import queue is empty. At the end a newer search and a lock each have to cancel
 * a running one.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { localIsoDate } from '@korvano/shared/expiry/expiry-policy.ts';
import type { UnifiedResultPage } from '@korvano/shared/search/unified-search.ts';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { readCorpus } from '../../bench/accuracy/corpus.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, lockedHeading, unlockVault } from './vault-steps.ts';

const PAPERS = [
  'us/texas-driver-license',
  'us/green-card',
  'us/electric-bill',
  'us/medical-bill',
  'us/mortgage-statement',
  'us/irs-notice',
  'us/1099-int',
  'us/property-tax-bill',
  'europe/council-tax-bill',
  'europe/tenancy-agreement',
  'india/hospital-bill',
  'india/rent-agreement',
  'india/broadband-invoice',
  'india/itr-acknowledgement',
  'india/cooker-warranty-invoice',
  'india/gas-connection-letter',
  'americas/us-home-warranty-invoice',
];

/**
 * Read once, so that the passports' end dates and the clock handed to the application rest on the
 * same day even if midnight passes during the run.
 */
const TODAY = new Date();

/** A day some months from now, as passports write it. */
function dayIn(months: number): string {
  // The constructor carries a month past December into the next year: from November, 3 gives 10 +
  // 3 = 13, which is February. The 11th exists in every month, so the day never spills over into
  // another one.
  const day = new Date(TODAY.getFullYear(), TODAY.getMonth() + months, 11);
  return day
    .toLocaleDateString('en-GB', { day: '2-digit', month: 'short', year: 'numeric' })
    .replace('Sept', 'Sep');
}

/** Some twenty papers of a household, three of them passports with different ends. */
function writePapers(): string[] {
  const folder = makeTemporaryFolder();
  const textOf = new Map(readCorpus().map(({ name, text }) => [name, text]));
  // A name that the corpus lacks is written as an empty paper instead of failing here. The first
  // slash becomes a dash, so 'us/medical-bill' is stored as us-medical-bill.txt, the form that the
  // expectations below use.
  const write = (name: string, text = '') => {
    const path = join(folder, `${name.replace('/', '-')}.txt`);
    writeFileSync(path, text);
    return path;
  };
  // The lines with << are emptied because they write name and end date in a form of their own,
  // which the replacements below don't reach.
  const passport = (textOf.get('us/passport') ?? '').replace(/^.*<<.*$/gm, '');
  const passports = [
    ['passport-jordan', 'JORDAN ELISE', 1],
    ['passport-morgan', 'MORGAN LEE', 3],
    ['passport-avery', 'AVERY RAE', 40],
  ] as const;
  return [
    ...passports.map(([name, given, months]) =>
      write(name, passport.replace('JORDAN ELISE', given).replace('11 Apr 2033', dayIn(months))),
    ),
    ...PAPERS.map((name) => write(name, textOf.get(name))),
  ];
}

const search = (page: Page, query: string) =>
  page.evaluate(
    async (text) =>
      (await korvano.vault.searchDocuments({ query: text, includePageInfo: true })) as UnifiedResultPage,
    query,
  );

async function found(page: Page, query: string): Promise<string[]> {
  const { results } = await search(page, query);
  return results.map(({ originalName }) => originalName.replace('.txt', '')).sort();
}

test('a person finds papers in their own words, and a lock or a newer search ends a search', async () => {
  // The day has just begun, so that the month doesn't end on the way.
  const { page } = await startApplication({
    env: { KORVANO_E2E_NOW: `${localIsoDate(TODAY)}T00:00:00` },
  });
  await createVault(page);
  const paths = writePapers();
  await page.evaluate((files) => korvano.vault.importFiles(files), paths);
  const waiting = () => page.evaluate(async () => (await korvano.vault.getQueueStats()).pending);
  await expect.poll(waiting).toBe(0);

  // Of the ends 1, 3 and 40 months ahead, the first alone falls in the next month.
  const expiring = await search(page, 'passports expiring next month');
  expect(expiring).toMatchObject({
    total: 1,
    results: [{ originalName: 'passport-jordan.txt', matchReasons: ['Metadata filter match'] }],
    diagnostics: {
      unifiedSearch: {
        provenance: 'exact',
        validation: { appliedFilters: [{ text: 'passports' }, { text: 'expiring next month' }] },
      },
    },
  });
  expect(await found(page, 'passport-morgan.txt')).toEqual(['passport-morgan']);
  expect(await found(page, 'bills I need to pay')).toEqual([
    'americas-us-home-warranty-invoice',
    'europe-council-tax-bill',
    'india-broadband-invoice',
    'india-cooker-warranty-invoice',
    'india-gas-connection-letter',
    'india-hospital-bill',
    'us-electric-bill',
    'us-medical-bill',
    'us-mortgage-statement',
    'us-property-tax-bill',
  ]);
  expect(
    (await search(page, 'what I got before the thing with Orla’s')).diagnostics.unifiedSearch,
  ).toMatchObject({
    provenance: 'approximate',
    coverage: { unresolvedConditionsApplied: false },
  });

  // Both start within one call to the page, so the second comes while the first is still running.
  // The first resolves with an empty, cancelled result; a rejection would make Promise.all fail
  // and hide the second one's answer.
  const both = await page.evaluate(() =>
    Promise.all(
      ['passports expiring next month', 'cooker waranty'].map(
        async (query) =>
          (await korvano.vault.searchDocuments({ query, includePageInfo: true })) as UnifiedResultPage,
      ),
    ),
  );
  expect(both).toMatchObject([
    { results: [], diagnostics: { unifiedSearch: { status: 'cancelled' } } },
    { results: [{ originalName: 'india-cooker-warranty-invoice.txt' }] },
  ]);

  const locked = await page.evaluate(async () => {
    // Not awaited before the lock, or the search would be over by then.
    const running = korvano.vault.searchDocuments({ query: 'rent', includePageInfo: true });
    await korvano.auth.lock();
    return running as Promise<UnifiedResultPage>;
  });
  expect(locked).toMatchObject({ results: [], diagnostics: { unifiedSearch: { status: 'cancelled' } } });
  await lockedHeading(page).waitFor();
  await unlockVault(page);
  expect(await found(page, 'rent')).toEqual(['europe-tenancy-agreement', 'india-rent-agreement']);
});
