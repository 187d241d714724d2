import { expect, test } from 'vitest';
import { versionPreference } from './document-relevance.ts';
import { documentAgreement, sentenceChooser } from './passage-evidence.ts';
import { purposeMatcher, type TermGroup } from './purpose-evidence.ts';
import type { SearchableDocument } from './searchable-document.ts';
import { agreementOf, creditOf, groups, measureText } from './term-groups.ts';
import { byId, testDocument, testHit } from './test-documents.ts';
import { predecessorIds } from './version-relations.ts';

const agreement = (queryGroups: readonly TermGroup[], text: string) =>
  agreementOf(queryGroups.map((group) => creditOf(group, measureText(text))));

test.each([
  ['insurance', 'An insuranoe of the house', 0.85],
  ['policy', 'po1icy', 0],
  ['policies expiring', 'The policy expires in May', 1],
  ['policy', 'Two policies', 1],
  ['dental', 'The policy does not include dental. It lasts a year.', 0],
  ['rent', 'The lease payment is 900.', 1],
  ['rent', 'The lease is for a year. Each payment counts.', 1],
  ['salary slips', 'Payslip for May', 1],
  ['please show the papers', 'papers', 0],
  ['copy of the will', 'Last Will and Testament', 1],
  ['my will', 'We will send the bill.', 0],
  ['copy will', 'We will send a copy.', 0],
])('%s in "%s"', (query, text, coverage) => {
  expect(agreement(groups(query), text).coverage).toBeCloseTo(coverage);
});

test('a word on a late page counts as much as one on the first', () => {
  const filler = (count: number) => Array.from({ length: count }, (_, index) => `word${index}`).join(' ');
  const text = `${filler(450)} dentist ${filler(50)}`;
  expect(agreement(groups('dentist'), text).coverage).toBe(0);
  expect(documentAgreement(groups('dentist'), [text])).toEqual({ coverage: 1, matched: 1, total: 1 });
});

test('the sentence that answers a question about coverage is shown, also where it excludes what is asked for', () => {
  const query = 'is dental surgery covered';
  const shownOf = (...texts: string[]) => {
    const { kind, text } = sentenceChooser(query, groups(query))(testDocument('policy', { texts })) ?? {};
    return [kind, text];
  };
  expect([
    shownOf('Terms.', 'We cover dental surgery up to 500.'),
    shownOf('Your policy. Dental surgery is excluded. Premium 12.'),
  ]).toEqual([
    ['benefit_terms', 'We cover dental surgery up to 500.'],
    ['contrary_evidence', 'Dental surgery is excluded.'],
  ]);
});

test.each([
  ['documents to prove who I am', 'Aadhaar Card', true],
  ['documents to prove who I am', 'PAN Card', true],
  ['proof of my identity', 'Bank Statement', false],
  ['proof of identity', 'Passport Photo Receipt', false],
  ['passport to prove my identity', 'Bank Statement', true],
])('%s: %s', (query, subtype, serves) => {
  expect(purposeMatcher(query)({ subtype })).toBe(serves);
});

const anna = testDocument('anna', { owner: 'Anna May', subtype: 'Passport', docType: 'Identity' });

const policy = (id: string, identifier: string, issue: string, ...texts: string[]) =>
  testDocument(id, {
    owner: 'Anna',
    provider: 'Acme',
    subtype: 'Policy',
    fields: { identifier },
    dates: issue ? { issue } : {},
    texts,
  });

test('an earlier version is one that its successor names', () => {
  const documents = [
    policy('first', 'P-1', '2022-01-01'),
    policy('second', 'P-2', '2023-01-01', 'Replacing p-1 from today.'),
    policy('claimed', 'P-9', '2024-01-01'),
    policy('claims', 'P-3', '2023-01-01', 'This policy supersedes P-9.'),
    policy('twin', 'P-4', ''),
    policy('other twin', 'P-4', ''),
    policy('of twins', 'P-5', '', 'It replaces P-4.'),
    policy('circle', 'P-6', '', 'It replaces P-7.'),
    policy('of circle', 'P-7', '', 'It replaces P-6.'),
    policy('on circle', 'P-8', '', 'It replaces P-7.'),
    policy('marked', 'P-10', '', 'Terms\nARCHIVED in May'),
  ];
  expect([...predecessorIds(documents)]).toEqual(['first']);
  const hits = documents.map(({ id }) => testHit(id));
  const old = versionPreference(hits, 'old policy', byId(documents));
  expect(old.map(({ id }) => id)).toEqual(['first', 'marked']);
});

test('a long history needs no call depth', () => {
  const count = 30_000;
  const documents = Array.from({ length: count }, (_, index) =>
    policy(`${index}`, `P-${index}`, '', index > 0 ? `It replaces P-${index - 1}.` : ''),
  );
  expect(predecessorIds(documents).size).toBe(count - 1);
});

test('the latest of each kind, or all where a date is missing', () => {
  const documents = [policy('a', '', '2023-01-01'), policy('b', '', '2024-01-01'), anna];
  const latest = (known: readonly SearchableDocument[]) =>
    versionPreference(
      known.map(({ id }) => testHit(id)),
      'latest policy',
      byId(known),
    ).map(({ id }) => id);
  expect(latest(documents)).toEqual(['b', 'anna']);
  expect(latest([...documents, policy('c', '', '')])).toEqual(['a', 'b', 'c', 'anna']);
});
