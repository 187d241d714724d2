/*
 * Checks how a document's stored preview, type, provider and tags become filter groups, and how a
 * group's key finds its documents again. The first table feeds small previews to the people
 * extraction alone. The second test sends three documents through the whole index, then matches
 * the same documents by key, so counting and matching must agree on what makes two values equal.
 */
import { expect, test } from 'vitest';
import {
  buildFacetIndex,
  documentMatchesFacet,
  extractPeople,
  extractSubtype,
  type FacetedDocument,
  slugifyTag,
} from './document-facets.ts';

/**
 * The two spaces in the provider's name matter: an owner written "ACME Bank" is dropped only
 * because both names are cleaned and lower-cased before they are compared.
 */
const read = (parties: object[], facts: object[] = []): FacetedDocument => ({
  id: 'a',
  providerName: 'Acme  Bank',
  metadataPreview: { partyDecision: { items: parties }, facts },
});

// Expected names keep their written form and order, parties before facts. In the last row each
// value breaks one rule: one character is too short, 81 is one over the limit, "Flat 12" has a
// digit, and the last has no Latin letter.
test.each<[name: string, document: FacetedDocument, people: string[]]>([
  [
    'holders, in any letter case of the role',
    read([{ role: 'Holder', value: 'Ada  Lovelace' }]),
    ['Ada Lovelace'],
  ],
  ['a party that has only a name', read([{ role: 'nominee', name: 'Ada' }]), ['Ada']],
  ['no issuer, and no party without a role', read([{ role: 'issuer', value: 'Ada' }, { value: 'Bob' }]), []],
  ['a couple, each', read([{ role: 'owner', value: 'Ada Roy & Karl Roy' }]), ['Ada Roy', 'Karl Roy']],
  ['not the provider', read([{ role: 'owner', value: 'ACME Bank' }]), []],
  [
    'no place that is read as a party',
    read([{ role: 'owner', value: 'Green Park' }], [{ category: 'Location', value: 'green  park' }]),
    [],
  ],
  [
    'facts of subject keys, each name once',
    read(
      [{ role: 'owner', value: 'Ada' }],
      [
        { factKey: 'owner_name', value: 'ADA' },
        { factKey: 'party_tenant', normalizedValue: 'bob', value: 'Bob' },
        { factKey: 'author_name', value: 'Carl' },
        { factKey: 'party_issuer', value: 'Dora' },
      ],
    ),
    ['Ada', 'Bob'],
  ],
  [
    'nothing that is no name',
    read(['A', 'x'.repeat(81), 'Flat 12', '田中'].map((value) => ({ role: 'owner', value }))),
    [],
  ],
])('people are %s', (_name, document, people) => {
  expect(extractPeople(document)).toEqual(people);
});

test('groups count documents, the largest first, under the label met first', () => {
  const subtypes = (...values: string[]) => ({
    facts: values.map((value) => ({ factKey: 'document_subtype', value })),
  });
  // Both spellings of the tax tag give the key "tax-returns-2024", while "***" leaves an empty
  // slug and so keeps itself as key. The blank type of the third document counts as "Other".
  const documents: FacetedDocument[] = [
    {
      id: 'a',
      docType: 'Tax',
      tags: ['Tax Returns 2024', '***'],
      metadataPreview: subtypes('Other', 'Visa'),
    },
    { id: 'b', docType: 'tax', providerName: 'acme', tags: ['tax returns, 2024'] },
    { id: 'c', docType: ' ', providerName: 'Acme' },
  ];
  const index = buildFacetIndex(documents);
  const short = (groups: readonly { key: string; label: string; count: number }[]) =>
    groups.map(({ key, label, count }) => [key, label, count]);
  expect(short(index.types)).toEqual([
    ['tax', 'Tax', 2],
    ['other', 'Other', 1],
  ]);
  // The label is "acme" because document b comes before c.
  expect(short(index.providers)).toEqual([['acme', 'acme', 2]]);
  expect(short(index.categories)).toEqual([['visa', 'Visa', 1]]);
  expect(short(index.tags)).toEqual([
    ['tax-returns-2024', 'Tax Returns 2024', 2],
    ['***', '***', 1],
  ]);
  expect(index.people).toEqual([]);
  expect(extractSubtype(documents[2] as FacetedDocument)).toBeNull();

  const matching = (kind: string, key: string) =>
    documents.filter((document) => documentMatchesFacet(document, kind, key)).map(({ id }) => id);
  expect(matching('type', 'TAX')).toEqual(['a', 'b']);
  expect(matching('tag', slugifyTag('Tax returns 2024'))).toEqual(['a', 'b']);
  // "constructor" is inherited by every plain object, so the kind check must look at own keys
  // only. An empty category matches nothing, since a document without a subtype contributes no
  // value at all.
  expect([matching('folder', 'tax'), matching('constructor', ''), matching('category', '')]).toEqual([
    [],
    [],
    [],
  ]);
});
