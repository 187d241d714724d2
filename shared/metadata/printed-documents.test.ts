/*
 * Runs the extractors of dates, amounts, identifiers, captioned names and machine-readable zones
 * over whole sample documents and compares a compact summary of their results with the expected
 * one. The summary flattens each extractor's output to strings, so that one table row describes
 * one document. A second test feeds long runs of blanks and numbers to the same kinds of
 * extractor, and to digit repair and page sampling, and looks only at how the time grows. Both use
 * a fixed day, so that the results don't change with the calendar.
 */
import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { workedMs } from '../../platform/testing/worked-time.ts';
import { toIsoDate } from './date-metadata/date-normalization.ts';
import { extractDateSignals } from './date-metadata/date-signals.ts';
import { collectGroundedIsoDates } from './date-metadata/date-tokens.ts';
import type { DocType } from './document-type/document-types.ts';
import { extractFinancialSignal } from './financial-metadata/financial-signal.ts';
import { extractIdentifierSignals } from './identifier-metadata/identifier-signals.ts';
import { readMachineZone } from './identity-papers/machine-zone.ts';
import { extractLayoutLabelValueSignals } from './layout-aware-extraction/label-value-signals.ts';
import { repairOcrDigits } from './ocr-digit-repair.ts';
import { sampleMetadataPages } from './pages/metadata-page-sampler.ts';

/**
 * Each field is compared in full: a date role, name or identifier that the extractors find beyond
 * the expected ones fails the test, as does a missing one.
 */
interface Reading {
  /** By role. A question mark stands for a role that two dates compete for. */
  dates: Record<string, string>;
  amount: string | null;
  /** Of the text, best first. */
  identifiers: string[];
  /** The names that stand behind captions. */
  names: Record<string, string>;
  /**
   * Left out when no machine-readable zone is found, which is why only the passport row has it.
   */
  passport?: string;
}

/**
 * Passed to the extractors in place of the clock. Changing it can change how they read the
 * samples, so the expected values belong to this day.
 */
const TODAY = { year: 2026, month: 7, day: 1 };

/**
 * The name does two jobs: it finds the text file, and its prefix "us-" makes the reader take the
 * month first in dates. Renaming a sample can therefore change its dates.
 */
function read(name: string, docType: DocType): Reading {
  // The path is relative to the working directory, so the tests have to be started from the folder
  // that holds "tests".
  const text = readFileSync(`tests/fixtures/printed-documents/${name}.txt`, 'utf8');
  const isAmerican = name.startsWith('us-');
  const { roles } = extractDateSignals(text, {
    toIsoDate,
    today: TODAY,
    dateOrder: isAmerican ? 'month-first' : 'day-first',
  });
  // The amount is printed from a number, so closing zeros are lost: 33.30 comes out as "33.3 MYR".
  // An amount without a known currency is kept and reads like "58214.36 null".
  const { amount, currency } = extractFinancialSignal(text);
  const labelValueSignals = extractLayoutLabelValueSignals(text);
  const zone = readMachineZone(text, { currentYear: TODAY.year });
  // Signals with any status other than accepted are dropped here, so a row says nothing about
  // candidates that were turned down. The order is kept and is part of the comparison.
  const valuesOf = ({ items }: ReturnType<typeof extractIdentifierSignals>) =>
    items.filter(({ status }) => status === 'accepted').map(({ key, value }) => `${key} ${value}`);
  // A role is kept if it has a value or is ambiguous, and one that is ambiguous without a value
  // becomes "?", as the issue date of the car insurance does. For names, a later signal with the
  // same label replaces an earlier one. Part of a zone that could not be read would show up as the
  // word "undefined" in the passport string.
  return {
    dates: Object.fromEntries(
      Object.entries(roles)
        .filter(([, { value, ambiguous }]) => value || ambiguous)
        .map(([role, { value }]) => [role, value ?? '?']),
    ),
    amount: amount === null ? null : `${amount} ${currency}`,
    identifiers: valuesOf(extractIdentifierSignals({ rawText: text, docType })),
    names: Object.fromEntries(
      labelValueSignals
        .filter(({ label }) => /\b(?:\w*name|insured|party)\b/i.test(label))
        .map(({ label, value }) => [label, value]),
    ),
    ...(zone && {
      passport: `${zone.holder?.name} ${zone.number?.value} ${zone.expiryDate}`,
    }),
  };
}

// Each row holds the sample's name, the document type and the expected reading. The type is handed
// only to the identifier extractor; dates, amounts and names are read without it.
it.each<[string, DocType, Reading]>([
  [
    'german-electricity-invoice',
    'Other',
    {
      dates: { issueDate: '2026-03-14' },
      amount: '1136.69 EUR',
      identifiers: ['invoice_number SW-2026-004417', 'customer_id 88120457'],
      names: {},
    },
  ],
  [
    'indian-electricity-bill',
    'Other',
    {
      dates: {
        issueDate: '2026-06-05',
        statementStartDate: '2026-05-01',
        statementEndDate: '2026-05-31',
      },
      amount: '2312 INR',
      identifiers: ['consumer_number 114203887766', 'invoice_number 55120398'],
      names: { 'Consumer Name': "KEVIN D'SOUZA", Name: "KEVIN D'SOUZA" },
    },
  ],
  [
    'us-wage-statement',
    'Tax',
    {
      dates: {},
      amount: '58214.36 null',
      identifiers: ['ssn 512-48-7730'],
      names: { "c Employer's name, address, and ZIP code": 'Harborlight Coffee Roasters LLC' },
    },
  ],
  [
    'us-car-insurance',
    'Insurance',
    {
      dates: {
        issueDate: '?',
        expiryDate: '2027-02-15',
        statementStartDate: '2026-08-15',
        statementEndDate: '2027-02-15',
      },
      amount: '742 USD',
      identifiers: ['policy_number EMA-4471-20938', 'vin 4S4BTACC5N3123456'],
      names: { 'Named Insured': 'Martin Castillo' },
    },
  ],
  [
    'british-council-tax',
    'Tax',
    {
      dates: { issueDate: '2026-03-12', statementStartDate: '2026-04-01', statementEndDate: '2027-03-31' },
      amount: '1842.17 GBP',
      identifiers: ['reference_number 6100448823'],
      names: {},
    },
  ],
  [
    'indonesian-receipt',
    'Other',
    {
      dates: { issueDate: '2026-05-12' },
      amount: '68200 IDR',
      identifiers: ['document_id TRX/26/00817'],
      names: {},
    },
  ],
  [
    'indian-passport',
    'Identity',
    {
      dates: { issueDate: '2020-01-02', expiryDate: '2030-01-01', dateOfBirth: '1980-01-01' },
      amount: null,
      identifiers: ['passport_number K1234567'],
      names: { Surname: 'VERMA', 'Given Name(s)': 'PANKAJ', Name: 'PANKAJ' },
      passport: 'Pankaj Verma K1234567 2030-01-01',
    },
  ],
  [
    'indian-aadhaar-card',
    'Identity',
    {
      dates: { dateOfBirth: '1992-03-14' },
      amount: null,
      identifiers: ['aadhaar_number 234567890124', 'vid_number 9183224566710098'],
      names: {},
    },
  ],
  [
    'us-payslip',
    'Employment',
    {
      dates: { issueDate: '2026-06-19', statementStartDate: '2026-06-01', statementEndDate: '2026-06-15' },
      amount: '1918.74 USD',
      identifiers: ['employee_id HL-20114'],
      names: {},
    },
  ],
  [
    'indian-e-stamp',
    'Property',
    {
      dates: { issueDate: '2026-02-11' },
      amount: '7850000 null',
      identifiers: [
        'certificate_number IN-KA04920318552719W',
        'reference_number SUBIN-KAKACRSFL0804920318552719W',
      ],
      names: { 'First Party': 'RAVINDER PAL', 'Second Party': 'ANITA PANDEY' },
    },
  ],
  [
    'japanese-payslip',
    'Employment',
    {
      dates: { issueDate: '2026-04-24' },
      amount: '318450 JPY',
      identifiers: ['employee_id 0098121'],
      names: {},
    },
  ],
  [
    'french-invoice',
    'Other',
    {
      dates: { issueDate: '2026-04-03' },
      amount: '1234.56 EUR',
      identifiers: ['invoice_number FA-2026-0193'],
      names: {},
    },
  ],
  [
    'malaysian-receipt',
    'Other',
    {
      dates: { issueDate: '2026-04-17' },
      amount: '33.3 MYR',
      identifiers: ['receipt_number RC-0098127'],
      names: {},
    },
  ],
  [
    'us-immigration-notice',
    'Identity',
    {
      dates: { issueDate: '2026-03-20' },
      amount: '1140 USD',
      identifiers: ['uscis_receipt_number EOC2190050123'],
      names: {},
    },
  ],
  [
    'australian-registration',
    'Other',
    {
      dates: { issueDate: '2025-09-21', expiryDate: '2026-09-30' },
      amount: '412 AUD',
      identifiers: ['vehicle_registration_number DKP42X', 'vin 6T153BK360X012345'],
      names: {},
    },
  ],
  [
    'indian-vaccination',
    'Medical',
    {
      dates: { eventDate: '2021-10-05' },
      amount: null,
      identifiers: ['certificate_number 30418822097654'],
      names: { 'Beneficiary Name': 'Austin Fernandes', Name: 'Austin Fernandes' },
    },
  ],
  [
    'us-lease',
    'Legal',
    {
      dates: { issueDate: '2026-03-15', expiryDate: '2027-03-31' },
      amount: '1800 USD',
      identifiers: [],
      names: {},
    },
  ],
  [
    'indian-bank-statement',
    'Banking',
    {
      dates: { statementStartDate: '2026-04-01', statementEndDate: '2026-04-30' },
      amount: '61032.5 INR',
      identifiers: ['account_number 501001234567', 'customer_id 77120934'],
      names: {},
    },
  ],
])('%s', (name, docType, expected) => {
  expect(read(name, docType)).toEqual(expected);
});

// The results are thrown away, since what counts is the ratio between two lengths. That makes the
// test independent of how fast the machine is.
it('reads hostile texts in a time that grows in line with their length', () => {
  const timeOf = (length: number) => {
    const blanks = ' '.repeat(length);
    // Makes different numbers of eight digits: 10000000, 10007919 and so on. The remainder keeps
    // them below 100000000, and as 7919 shares no factor with 89999999, none repeats at these
    // lengths. A length of 20,000 gives about 1,200 numbers, or some 10,800 characters with their
    // blanks.
    const numbers = Array.from(
      { length: length * 0.06 },
      (_, index) => 10_000_000 + ((index * 7919) % 89_999_999),
    );
    // Each text puts the blanks between pieces of something that a pattern looks for, such as a
    // date, a numbered caption or a total, so that a match begins and then has to cross them.
    const texts = [
      blanks,
      `Date 12${blanks}/${blanks}03 5${blanks}March${blanks}x`,
      `Visa No${blanks}! Registered${blanks}document${blanks}No${blanks}!`,
      `Name${blanks}x${blanks}:${blanks}P${blanks}A${blanks}N${blanks}`,
      `Total USD${blanks}1${blanks}$${blanks}2`,
      `Policy property ${numbers.join(' ')}`,
    ];
    // Taken after the texts are built, so that making them is not counted.
    const started = workedMs();
    for (const text of texts) {
      extractDateSignals(text, { toIsoDate, today: TODAY });
      collectGroundedIsoDates(text);
      extractFinancialSignal(text);
      extractIdentifierSignals({ rawText: text });
      readMachineZone(text, { currentYear: TODAY.year });
      repairOcrDigits(text);
      sampleMetadataPages(text);
    }
    return workedMs() - started;
  };
  // The least of several runs is the one least disturbed by other work on the machine. The long
  // texts get fewer runs because each takes far longer.
  const leastOf = (runs: number, length: number) =>
    Math.min(...Array.from({ length: runs }, () => timeOf(length)));
  const short = leastOf(5, 20_000);
  // The text is ten times as long, so linear work gives a ratio near 10 and quadratic work one
  // near 100. The limit of 25 leaves room for noise and still tells them apart.
  const long = leastOf(2, 200_000);
  // One pattern that read the rest of the blanks again from each of them would take a hundred times as long.
  expect(long / short).toBeLessThan(25);
});
