/*
 * Runs the repository over small made-up corpora and checks which ids come back and which excerpt
 * stands for a hit. With no index or names given, the repository works straight from the
 * documents' own files, numbers and pages. The cases follow three paths: exact lookup, selection
 * under a filter, and the choice of evidence.
 */
import { expect, test } from 'vitest';
import { testDocument, testHit, testPlan } from '../../domain/unified-search/test-documents.ts';
import { corpusOf } from './document-corpus.ts';
import { EvidenceRepository } from './evidence-repository.ts';

/**
 * Keeps null apart from an empty list: null leaves the text to the word search, while [] means a
 * name or number that nothing bears.
 */
const idsOf = (hits: readonly { readonly id: string }[] | undefined) => hits?.map(({ id }) => id) ?? null;

const papers = [
  testDocument('policy', {
    filename: 'Home Policy 2024.PDF',
    identities: ['ab1234'],
    texts: ['Policy AB-1234 of the house', 'See also XY-99-1 and AB-777-8.'],
  }),
  testDocument('letter', {
    filename: 'scan_12.pdf',
    texts: ['About policy ab-1234.', 'Not about AB-1234-5.'],
  }),
  testDocument('other', { texts: ['AB-1234-5 and _AB-1234'] }),
];

// "AB 1234" reaches only the policy, by its identity; "ab-1234" also finds the letter, where it
// stands in the text. "AB-1234-5" and "_AB-1234" don't count, as a hyphen or underscore continues
// the number.
test.each<[string, readonly string[] | null]>([
  ['home policy 2024', ['policy']],
  ['home  policy 2024.pdf', ['policy']],
  ['scan_12', ['letter']],
  ['report.pdf', []],
  ['scan_13', []],
  ['AB 1234', ['policy']],
  ['ab-1234', ['letter', 'policy']],
  ['ab-777-8', ['policy']],
  ['zz-9', []],
  ['house', null],
])('%s as a name or number', (text, found) => {
  expect(idsOf(new EvidenceRepository(corpusOf(papers)).exact(testPlan({ text }))?.hits)).toEqual(found);
});

test('a number within a phrase is no lookup', () => {
  expect(
    new EvidenceRepository(corpusOf(papers)).exact(testPlan({ text: '"ab-1234"', phrases: ['ab-1234'] })),
  ).toBeNull();
});

test('a filter narrows everything, and is back after work without it', async () => {
  const repository = new EvidenceRepository(
    corpusOf(['a', 'b'].map((id) => testDocument(id, { texts: ['word'] }))),
  );
  repository.setDocumentFilter(({ id }) => id === 'a');
  const count = () => repository.select(testPlan()).length;
  // The error carries the count out, so one rejection shows both that the filter was off and that
  // it returns after a failure.
  const failing = repository.withoutDocumentFilter(async () => {
    throw new Error(`${count()} selected`);
  });
  await expect(failing).rejects.toThrow('2 selected');
  // The plan is the same as before, so a selection kept from the unfiltered work would give 2
  // here.
  expect(count()).toBe(1);
  expect(idsOf(repository.find(['a', 'b']))).toEqual(['a']);
});

test('what is shown of a document has the word in sight, also in a long table and where its kind has it too', () => {
  // Each row has 19 characters, so "insurance" starts at 380 + 5 = 385, past the 240 that are
  // shown.
  const table = `${'12 May Rent 900.00 '.repeat(20)}Life insurance 44.50`;
  const documents = [
    testDocument('account', { subtype: 'Insurance Statement', texts: [`Your bank\n${table}`] }),
    testDocument('letter', { texts: [`Dear Ada\nyour insurance ends`] }),
    testDocument('foreign', { subtype: 'Motor Insurance Policy', provider: 'Nordwind', texts: ['Police 7'] }),
  ];
  const repository = new EvidenceRepository(corpusOf(documents));
  const shown = documents.map(({ id }) => repository.evidenceFor(testHit(id), 'insurance')?.text);
  expect(shown).toEqual([
    expect.stringContaining('insurance'),
    'your insurance ends',
    'Motor Insurance Policy',
  ]);
});

test('a title or an amount that has all the words is shown before a place that has some', () => {
  const lease = testDocument('lease', {
    fields: { title: 'Flat on Mill Lane', invoiceTotal: '4120.5' },
    texts: ['4. Repairs of 75 dollars', '7 Mill Lane'],
  });
  const repository = new EvidenceRepository(corpusOf([lease]));
  const shown = (query: string) => repository.evidenceFor(testHit('lease'), query)?.text;
  // "7 Mill Lane" has two of the first query's three words but both of the second's, so only the
  // first gets the title.
  expect(['flat mill lane', 'mill lane', '$4,120.50', '4120.50'].map(shown)).toEqual([
    'Flat on Mill Lane',
    '7 Mill Lane',
    'Amount: 4,120.50',
    'Amount: 4120.50',
  ]);
});
