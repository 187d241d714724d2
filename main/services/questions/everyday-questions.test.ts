import { describe, expect, it } from 'vitest';
import { resolveDocumentMetadata } from '../../domain/resolved-metadata.ts';
import { answerFromRecord } from './record-answer.ts';
import type { AskedPaper } from './told-field.ts';

/** What is known of a paper, as a reading leaves it. */
interface Paper {
  readonly docType: string;
  readonly core: Readonly<Record<string, string>>;
  readonly amount?: number;
  readonly currency?: string;
  readonly identifiers?: readonly (readonly [label: string, value: string])[];
  /** The last day to pay. */
}

const PAPERS = {
  'a car insurance': {
    docType: 'Insurance',
    core: {
      documentSubtype: 'Motor Insurance Policy',
      documentTitle: 'Automobile Policy Declarations',
      providerName: 'Evergreen Mutual',
      ownerName: 'Martin Castillo',
      statementStartDate: '2026-08-15',
      expiryDate: '2027-02-15',
    },
    amount: 742,
    currency: 'USD',
    identifiers: [
      ['Policy Number', 'EMA-4471'],
      ['VIN', '4S4BTACC5N3123456'],
    ],
  },
  'a passport': {
    docType: 'Identity',
    core: {
      documentSubtype: 'Passport',
      providerName: 'Passport Office Pune',
      ownerName: 'Pankaj Verma',
      issueDate: '2020-01-02',
      expiryDate: '2030-01-01',
      dateOfBirth: '1980-01-01',
    },
    identifiers: [['Passport Number', 'K1234567']],
  },
  'a lease': {
    docType: 'Property',
    core: {
      documentSubtype: 'Lease Agreement',
      ownerName: 'Christina Juarez',
      issueDate: '2026-03-15',
      expiryDate: '2027-03-31',
      primaryLocation: '12 Elm Street',
    },
    amount: 1800,
    currency: 'USD',
  },
  'a water bill': {
    docType: 'Other',
    core: {
      documentSubtype: 'Utility Bill',
      providerName: 'Lakeview Water',
      issueDate: '2026-05-04',
      paymentDueDate: '2026-06-01',
      primaryLocation: '44 Birch Lane',
    },
    amount: 61.42,
    currency: 'USD',
    identifiers: [['Account Number', '0099-2231-01']],
  },
  'a payslip': {
    docType: 'Employment',
    core: {
      documentSubtype: 'Payslip',
      providerName: 'Harborlight Coffee',
      issueDate: '2026-06-19',
      statementStartDate: '2026-06-01',
      statementEndDate: '2026-06-15',
    },
    amount: 1918.74,
    currency: 'USD',
    identifiers: [['Employee ID', 'HL-20114']],
  },
  'a bank statement': {
    docType: 'Banking',
    core: {
      documentSubtype: 'Bank Statement',
      providerName: 'Harrow & Finch Bank',
      ownerName: 'Oliver Thompson',
      statementStartDate: '2026-05-01',
      statementEndDate: '2026-05-31',
    },
    amount: 1588.02,
    currency: 'GBP',
    identifiers: [['Account Number', '73120994']],
  },
  'a driving licence': {
    docType: 'Identity',
    core: { documentSubtype: 'Driver License', ownerName: 'Janice Sample', expiryDate: '2027-02-11' },
    identifiers: [['Primary Identifier', '123456789']],
  },
  'a gas bill': {
    docType: 'Other',
    core: { documentSubtype: 'Utility Bill', providerName: 'Tideway Gas', ownerName: 'Elena Marsh' },
    identifiers: [
      ['Meter Point Reference Number', '7602144908'],
      ['Meter number', 'G4P0221981200'],
      ['Customer ID', 'K-33812'],
    ],
  },
  "a solicitor's letter": {
    docType: 'Legal',
    core: {
      documentTitle: 'Your Aunt’s Estate',
      providerName: 'Hill & Marsh',
      ownerName: 'Fiona Drummond',
      authorName: 'Ruth Marsh',
      issueDate: '2026-02-03',
    },
    identifiers: [['Reference Number', 'HM/4471']],
  },
} as const satisfies Record<string, Paper>;

function ask(name: keyof typeof PAPERS, question: string): string | null {
  const { docType, core, identifiers = [], amount, currency }: Paper = PAPERS[name];
  const [[label, value] = []] = identifiers;
  const metadataCore = {
    ...core,
    docType,
    amount,
    currency,
    primaryIdentifier: { label, value },
    confidence: 0.9,
  };
  const rawText = [...Object.entries(core), [label, value], ['Total', amount]]
    .map((row) => row.join(': '))
    .join('\n');
  const paper = {
    document: { id: 'd', originalName: 'Scan.pdf', docType, rawText },
    known: resolveDocumentMetadata({ metadataCore }),
    core: {},
    decisions: {
      identifiers: { items: identifiers.map(([name, number]) => ({ label: name, value: number })) },
    },
    facts: [],
  } as unknown as AskedPaper;
  return answerFromRecord(question, paper)?.answer ?? null;
}

/** What people ask of them. Null where no field is asked for, or not for sure: then places of the text follow. */
const QUESTIONS: Readonly<
  Record<keyof typeof PAPERS, readonly (readonly [question: string, answer: string | null])[]>
> = {
  'a car insurance': [
    ['When does this policy end?', '2027-02-15'],
    ['Until when is my car insured?', '2027-02-15'],
    ['When does the cover run out?', '2027-02-15'],
    ['Am I still insured?', null],
    ['When did the policy start?', null],
    ["What's my policy number?", 'EMA-4471'],
    ['What is the VIN?', '4S4BTACC5N3123456'],
    ['How much do I pay for it?', null],
    ['What does the insurance cost?', null],
    ['Who insures the car?', null],
    ['Who is the policyholder?', 'Martin Castillo'],
    ['What is the excess?', null],
    ['Is the cat insured?', null],
    ['Does it cover theft?', null],
    ['What is the reference?', 'EMA-4471'],
    ['Whom do I call after an accident?', null],
    ['When was the accident?', null],
    ['By what date do I need to renew?', null],
    ['Has my insurance expired?', '2027-02-15'],
    ['how much is the yearly premium', null],
    ['which company is this with', 'Evergreen Mutual'],
    ['Is my son allowed to drive?', null],
    ["What's the policy no?", 'EMA-4471'],
    ['When does coverage begin?', null],
    ['Is the windscreen included?', null],
    ['What happens if I pay late?', null],
    ['Who do I call when my car breaks down?', null],
    ['What is the phone number for claims?', null],
    ['Who can drive it?', null],
    ['What is my no claims discount?', null],
    ['How much is covered?', null],
    ['Can you tell me when this runs out?', '2027-02-15'],
    ['When are existing illnesses covered?', null],
    ['When is the car loan paid off?', null],
    ['What is the policy effective date?', null],
    ['What must I tell the insurer?', null],
    ['What does the insurer pay?', null],
    ['What is the subject of the letter?', null],
    ['Who is the subject of the policy?', 'Martin Castillo'],
  ],
  'a passport': [
    ['When does my passport expire?', '2030-01-01'],
    ['Is my passport still valid?', '2030-01-01'],
    ["What's the number of my passport?", 'K1234567'],
    ['Who issued it?', 'Passport Office Pune'],
    ['When was it issued?', '2020-01-02'],
    ['When was I born?', '1980-01-01'],
    ['Whose passport is it?', 'Pankaj Verma'],
    ['Where was I born?', null],
    ['What is my phone number?', null],
    ['Do I need a visa for Japan?', null],
    ['how long is it valid for', null],
    ['passport no. please', 'K1234567'],
    ['Which office issued this?', 'Passport Office Pune'],
    ["What's my date of birth on it", '1980-01-01'],
    ['When can I apply for a new one?', null],
    ['What does the number at the bottom mean?', null],
    ['When did I travel to Spain?', null],
    ['What is the name of the officer?', null],
    ['When does my identity card run out?', null],
    ['Until when is my visa good?', null],
    ['When was the birth certificate issued?', null],
    ['From which day is it valid?', null],
  ],
  'a lease': [
    ['When does the lease end?', '2027-03-31'],
    ['How long does the lease run?', null],
    ["Who's the landlord?", null],
    ['Who is the tenant?', null],
    ['How much is the rent?', null],
    ['Where is the flat?', null],
    ['How much is the deposit?', null],
    ['How much is the rent a year?', null],
    ['How much notice do I have to give?', null],
    ["What is the landlord's phone number?", null],
    ['Can I keep a dog?', null],
    ['What do I pay each month?', null],
    ['when can i move in', null],
    ['Who do I rent from?', null],
    ['What date was the contract signed?', null],
    ['Who pays for the water?', null],
    ['Who is responsible for repairs?', null],
    ['What is the rate called?', null],
    ['How much is the rent increase?', null],
    ['What is the address of the landlord?', null],
    ["What is my landlord's address?", null],
    ['When can the landlord enter the flat?', null],
    ["What's the address of the flat?", null],
    ['When is the rent due?', null],
    ['When did the lease start?', null],
  ],
  'a water bill': [
    ['How much do I owe?', null],
    ['What do I have to pay?', null],
    ['Who is it from?', 'Lakeview Water'],
    ["What's my account number?", '0099-2231-01'],
    ['When is this due?', '2026-06-01'],
    ['Until when do I have to pay?', '2026-06-01'],
    ['When does it expire?', null],
    ['How much water did we use?', null],
    ['Why is it so high?', null],
    ["what's the total", '61.42 USD'],
    ['Who sent me this?', 'Lakeview Water'],
    ['what is the address on the bill', '44 Birch Lane'],
    ['Did I already pay this?', null],
    ['What is the price per litre?', null],
    ['When was the meter read?', null],
    ['How much is the sewer charge?', null],
    ['How much did the new meter cost?', null],
    ['How long do I have to pay?', null],
    ['When is the premium due?', null],
    ['What number do I have to call?', null],
    ['What kind of account is it?', null],
    ['What is the mailing address for payments?', null],
    ['When was the payment made?', null],
    ['What is the tax amount?', null],
    ['Who is the insured person?', null],
    ["How much was last month's bill?", null],
  ],
  'a payslip': [
    ['How much did I earn?', null],
    ["What's my employee number?", 'HL-20114'],
    ['Who is my employer?', null],
    ['Which period is this for?', null],
    ['How many hours did I work?', null],
    ['When do I get paid?', null],
    ['What was my pay?', null],
    ["what's my tax code?", null],
    ['How many days off do I have left?', null],
    ['How much tax did I pay?', null],
    ['What did I earn last year?', null],
    ['How much overtime did I do?', null],
    ['How much do I have to pay?', null],
    ['When did I start here?', null],
    ['Where is my employer?', null],
    ['How much is my yearly salary?', null],
  ],
  'a bank statement': [
    ["What's my balance?", '1588.02 GBP'],
    ['Which bank is this?', 'Harrow & Finch Bank'],
    ['Whose account is it?', 'Oliver Thompson'],
    ['When does the statement end?', null],
    ['What is the interest rate?', null],
    ['What was the closing balance?', null],
    ['Account no?', '73120994'],
    ['What did I spend on food?', null],
    ['How much did I pay to Amazon?', null],
    ['When did my salary arrive?', null],
    ['Who paid me 300 pounds?', null],
    ['What is the sort code?', null],
    ['Until when is it valid?', null],
    ['How much do I owe?', null],
    ['Who is the cheque for?', null],
    ['Whose car was it?', null],
    ['What is the company called?', null],
    ['Who is the nominee on the account?', null],
  ],
  'a driving licence': [
    ['When does this licence expire?', '2027-02-11'],
    ['Is my driving license still valid?', '2027-02-11'],
    ['What is the licence number?', '123456789'],
    ['When does the fishing licence expire?', null],
    ['When does my ID run out?', null],
  ],
  'a gas bill': [
    ['What is the meter number?', 'G4P0221981200'],
    ['What is the meter point reference number?', '7602144908'],
    ['What is my customer ID?', 'K-33812'],
    ['What is my tax ID?', null],
  ],
  "a solicitor's letter": [
    ['What is the reference?', 'HM/4471'],
    ['Who wrote this?', 'Ruth Marsh'],
    ['What is the letter called?', 'Your Aunt’s Estate'],
    ['Summarize this', null],
    ['What does this document say?', null],
    ["what's our ref", null],
    ['When was this letter written?', '2026-02-03'],
    ['Who gets the house?', null],
    ['When do I have to reply?', null],
    ['What is the total value of the estate?', null],
    ['Who is the letter from?', 'Hill & Marsh'],
    ['When was this sent?', '2026-02-03'],
    ['When is the court date?', null],
  ],
};

describe.each(Object.keys(PAPERS) as (keyof typeof PAPERS)[])('of %s', (paper) => {
  it.each(QUESTIONS[paper])('%s', (question, answer) => {
    expect(ask(paper, question)).toEqual(answer && expect.stringContaining(`"${answer}"`));
  });
});
