import type { ReaderSources } from '@korvano/shared/metadata/records/reader-sources.ts';
import { expect, test } from 'vitest';
import { MetadataExtractionService } from './metadata-extraction-service.ts';

const NOW = new Date(2027, 0, 10, 12);
const serviceIn = (computerRegion: string | null) =>
  new MetadataExtractionService({ env: {}, now: () => NOW, computerRegion });
const READERS: ReaderSources = {
  pdfjsPages: [],
  ocrPages: [],
  qwenPages: [],
  nativeOcrTextAllowed: true,
  ocrFieldPairs: null,
  layout: null,
  layoutAwareExtractionEnabled: false,
};
const SMALL_PRINT =
  'We enclose the general terms that apply to parking on streets and in car parks of the district.\n';
const HEAD = 'HARNWICK DISTRICT COUNCIL\nPenalty charge notice HW20114\nDear Mrs Oldershaw\n';
const DEMAND = 'The penalty of £70.00 must be paid no later than 19 January 2027.\n';

test('a last day is found wherever a long paper names it, with its sum', async () => {
  const firstPage = HEAD + SMALL_PRINT.repeat(40) + DEMAND;
  const pages = [firstPage, ...Array.from({ length: 5 }, () => SMALL_PRINT.repeat(40))];
  const pdfjsPages = pages.map((text, index) => ({ pageNumber: index + 1, text }));
  const read = (text: string, pdfjsPages: ReaderSources['pdfjsPages'] = []) =>
    serviceIn('GB').extract(text, { forceHeuristic: true, readerSources: { ...READERS, pdfjsPages } });
  const found = { paymentDueDate: '2027-01-19', amount: 70 };
  expect(await read(pages.join('\n'), pdfjsPages)).toMatchObject(found);
  expect(await read(HEAD + SMALL_PRINT.repeat(180) + DEMAND)).toMatchObject(found);
  // What stands far behind replaces no day that is sure.
  const late = 'Objections must be paid for by 12 January 2027.\n';
  expect(await read(HEAD + DEMAND + SMALL_PRINT.repeat(180) + late)).toMatchObject(found);
});

test.each([
  // The nearer day rings where the dollar isn't the region's own.
  ['GB', '2027-03-05', 'needs_review'],
  [null, '2027-03-05', 'needs_review'],
  ['AU', '2027-03-05', 'accepted'],
  ['US', '2027-05-03', 'accepted'],
])('who lives in %s has to pay by %s: %s', async (region, day, status) => {
  const text = 'INNER HARBOUR COUNCIL\nPENALTY NOTICE\nPenalty $212\nDue date 05/03/2027';
  const { paymentDueDate, dateDecision, facts } = await serviceIn(region).extract(text, {
    forceHeuristic: true,
  });
  expect([paymentDueDate, dateDecision.fields.paymentDueDate.status]).toEqual([day, status]);
  expect(facts.find(({ factKey }) => factKey === 'payment_due_date')?.status).toBe(status);
});

test('the sum beside a day to pay is what is owed, not what is added later', async () => {
  const demand = 'Please pay by 25 January 2027 so that we need not add a late fee of £12.';
  const text = `NORTHMOOR GAS LTD\nDear Mr Pell,\nYour gas bill of £148.22 has not been paid.\n${demand}`;
  const pair = {
    label: 'pay by',
    value: demand.replace('Please pay by ', ''),
    pageNumber: 1,
    confidence: 0.8,
  };
  const { amount } = await serviceIn('GB').extract(text, {
    forceHeuristic: true,
    readerSources: { ...READERS, ocrFieldPairs: [pair] },
  });
  expect(amount).toBe(148.22);
});
