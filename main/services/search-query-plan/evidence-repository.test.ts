import { expect, test } from 'vitest';
import type { SearchableDocument } from '../../domain/unified-search/searchable-document.ts';
import { testDocument, testHit, testPlan } from '../../domain/unified-search/test-documents.ts';
import { corpusOf } from './document-corpus.ts';
import { type DocumentIndex, withoutIndex } from './document-index.ts';
import { EvidenceRepository } from './evidence-repository.ts';

const idsOf = (hits: readonly { readonly id: string }[] | null) => hits?.map(({ id }) => id) ?? null;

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
  expect(idsOf(new EvidenceRepository(corpusOf(papers)).exact(testPlan({ text })))).toEqual(found);
});

test('a number within a phrase is no lookup', () => {
  expect(
    new EvidenceRepository(corpusOf(papers)).exact(testPlan({ text: '"ab-1234"', phrases: ['ab-1234'] })),
  ).toBeNull();
});

test('a document must hold nearly all of the words, in whatever place', () => {
  const repository = new EvidenceRepository(
    corpusOf([
      testDocument('whole', { texts: ['A dentist.', 'His bill for a crown.'] }),
      testDocument('damaged', { texts: ['dentlst bill crown'] }),
      testDocument('part', { texts: ['dentist bill'] }),
      testDocument('date', { subtype: 'Dentist Bill', texts: ['crown'], dates: { issue: '2024-03-05' } }),
    ]),
  );
  const find = (text: string, phrases: string[] = []) =>
    repository.retrieveLexical(testPlan({ text, phrases })).hits.map(({ id, agreement }) => [id, agreement]);
  expect(find('the dentist’s bill for a crown')).toEqual([
    ['date', 1],
    ['whole', 1],
    ['damaged', expect.closeTo(0.95)],
  ]);
  expect(find('crown march 2024')).toEqual([['date', 1]]);
  expect(find('for the')).toEqual([]);
  expect(find('"bill for"', ['bill for'])).toEqual([['whole', 1]]);
});

test('whose name is asked for comes first', () => {
  const repository = new EvidenceRepository(
    corpusOf([
      testDocument('a', { owner: 'Lea Roy', texts: ['A letter to Tom Roy'] }),
      testDocument('b', { owner: 'Tom Roy' }),
      testDocument('c', { texts: ['Roy'] }),
    ]),
  );
  expect(idsOf(repository.retrieveLexical(testPlan({ text: 'tom roy' })).hits)).toEqual(['b', 'a']);
});

test('near in meaning, with the page that is nearest, if nothing speaks against it', () => {
  const documents = [
    testDocument('near', { subtype: 'Passport', texts: ['far', 'near'] }),
    testDocument('far', { subtype: 'Passport' }),
    testDocument('trashed', { subtype: 'Passport', scope: 'trash' }),
    testDocument('dog', { subtype: 'Pet Passport' }),
  ];
  const near = (documentId: string, score: number) => ({ documentId, passageId: 7, score });
  let texts = ['trashed', 'dog', 'near'].map((id) => near(id, 0.9));
  texts.push(near('far', 0.3));
  const repository = new EvidenceRepository(corpusOf(documents), { textsNear: () => texts });
  const find = () => repository.semantic(testPlan({ text: 'my passport' }), [1, 0]);
  expect(find()).toMatchObject([{ id: 'near', evidence: { pageId: '7' } }]);
  expect(repository.hasUsableVectors).toBe(true);
  texts = [];
  expect(find()).toEqual([]);
  expect(repository.hasUsableVectors).toBe(false);
});

test('of very many documents only so many are read as bear the index out', () => {
  const find = (isBorneOut: boolean) => {
    const read = new Set<string>();
    const documents = Array.from({ length: 1200 }, (_, index): SearchableDocument => {
      const { pages, ...known } = testDocument(`${index}`, {
        texts: [isBorneOut ? 'a dentist' : 'a letter'],
      });
      return {
        ...known,
        get pages() {
          read.add(known.id);
          return pages;
        },
      };
    });
    const index: DocumentIndex = {
      ...withoutIndex([]),
      holding: () => ({ byWords: documents.map(({ id }) => id), bySpelling: [] }),
    };
    const { hits } = new EvidenceRepository(corpusOf(documents), {
      index,
      names: { owners: [], providers: [], roleValues: () => [] },
    }).retrieveLexical(testPlan({ text: 'dentist' }));
    return [read.size, hits.length];
  };
  expect(find(true)).toEqual([250, 1200]);
  expect(find(false)).toEqual([1000, 200]);
});

test('a filter narrows everything, and is back after work without it', async () => {
  const repository = new EvidenceRepository(
    corpusOf(['a', 'b'].map((id) => testDocument(id, { texts: ['word'] }))),
  );
  repository.setDocumentFilter(({ id }) => id === 'a');
  const count = () => repository.select(testPlan()).length;
  const failing = repository.withoutDocumentFilter(async () => {
    throw new Error(`${count()} selected`);
  });
  await expect(failing).rejects.toThrow('2 selected');
  expect(count()).toBe(1);
  expect(idsOf(repository.retrieveLexical(testPlan({ text: 'word' })).hits)).toEqual(['a']);
});

test('why a document was left out', () => {
  const documents: SearchableDocument[] = [
    testDocument('a', { subtype: 'Letter', texts: ['travel insurance'] }),
    testDocument('b', { subtype: 'Travel Insurance', texts: ['premium'] }),
    testDocument('c', { subtype: 'Travel Insurance' }),
  ];
  const reasons: unknown[] = [];
  new EvidenceRepository(corpusOf(documents)).retrieveLexical(
    testPlan({ text: 'travel insurance premium' }),
    (decision) => reasons.push([decision.documentId, decision.decision, ...decision.reasons]),
  );
  expect(reasons).toEqual([
    ['a', 'rejected', 'primary_match_failed'],
    ['b', 'admitted', 'query_evidence_threshold_passed'],
    ['c', 'rejected', 'query_coverage_below_threshold'],
  ]);
});

test('what is shown of a document has the word in sight, also in a long table and where its kind has it too', () => {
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
  expect(['flat mill lane', 'mill lane', '$4,120.50', '4120.50'].map(shown)).toEqual([
    'Flat on Mill Lane',
    '7 Mill Lane',
    'Amount: 4,120.50',
    'Amount: 4120.50',
  ]);
});

test('of papers that all have the word, those about it come first, and the newest of these', () => {
  const repository = new EvidenceRepository(
    corpusOf([
      testDocument('a card', { texts: ['11/28 Rental car 956.60'], dates: { imported: '2026-03-01' } }),
      testDocument('lease', { facts: ['Rent: 3200 USD'], dates: { imported: '2026-01-01' } }),
      testDocument('new lease', { subtype: 'Rental Agreement', dates: { imported: '2026-02-01' } }),
    ]),
  );
  expect(idsOf(repository.retrieveLexical(testPlan({ text: 'rent' })).hits)).toEqual([
    'new lease',
    'lease',
    'a card',
  ]);
});
