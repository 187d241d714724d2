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

test.each([
  ['5. listopada', '2027-10-05', 'needs_review'],
  ['5 listopada', '2027-11-05', 'accepted'],
])('what has to be paid by %s is due on %s: %s', async (written, day, status) => {
  const text = `GRADSKA PLINARA\nInvoice\nAmount due: 212 EUR\nDue date: ${written} 2027`;
  const { dateDecision } = await serviceIn('HR').extract(text, { forceHeuristic: true });
  expect(dateDecision.fields.paymentDueDate).toMatchObject({ value: day, status });
});

test.each([
  'Your policy expires soon. Tell us before 17 January 2027 whether you wish to renew. It runs out on 31 January 2027.',
  'Renewal notice. You must tell us before 17 January 2027 if you want to renew your policy, which runs out on 31 January 2027.',
  'Tell us before 17 January if anything has changed. Your policy runs out on 31 January.',
])('a policy ends when it runs out, not when an answer is due: %j', async (words) => {
  const text = `EVERGREEN INSURANCE PLC\nPolicy HP-4471920\n5 January 2027\nDear Mr Ashworth,\n${words}`;
  const { expiryDate, eventDate, dateDecision } = await serviceIn('GB').extract(text, {
    forceHeuristic: true,
  });
  expect([expiryDate, eventDate]).toEqual(['2027-01-31', '2027-01-17']);
  expect(dateDecision.fields.expiryDate.status).toBe('accepted');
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
