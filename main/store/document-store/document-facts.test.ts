import { expect, test, vi } from 'vitest';
import { openTestStore } from '../testing/test-store.ts';
import { insertDocument } from '../testing/test-vault.ts';
import { ALL_FACTS } from './document-facts.ts';

const nextTurn = () => new Promise((resolve) => setImmediate(resolve));

function storeWithDocument() {
  const vault = openTestStore();
  insertDocument(vault.store.db, 'a', { doc_type: 'Identity' });
  return vault;
}

test('a fact is stored in its usual form, and one that says nothing is not', () => {
  const { store } = storeWithDocument();
  const fact = { label: 'Policy Holder No.', value: '  AB  12 ', evidence: 'Policy Holder No. AB 12' };
  const [stored, ...others] = store.replaceDocumentFacts('a', [
    fact,
    { ...fact, value: '-' },
    { ...fact, label: ' ' },
    { label: '***', value: 'no key' },
  ]);
  expect(others).toEqual([]);
  expect(stored).toMatchObject({
    documentId: 'a',
    factKey: 'policy_holder_no',
    value: 'AB  12',
    normalizedValue: 'ab 12',
    valueType: 'text',
    category: 'general',
    confidence: null,
    pageNumber: null,
    evidenceQuote: fact.evidence,
    source: 'extraction',
    status: 'extracted',
  });
  expect(store.replaceDocumentFacts('a', [{ ...stored, confidence: 7 }])).toMatchObject([
    { id: stored?.id, createdAt: stored?.createdAt, confidence: 1, pageNumber: null },
  ]);
  expect(store.replaceDocumentFacts(' ', [fact])).toEqual([]);
});

test('the period of a statement stands in its row too, as far as the facts tell it', () => {
  const { store } = storeWithDocument();
  const periodAfter = (facts: Readonly<Record<string, string>>) => {
    store.replaceDocumentFacts(
      'a',
      Object.entries(facts).map(([factKey, value]) => ({ factKey, label: factKey, value })),
    );
    const { statementPeriodStart, statementPeriodEnd } = store.getListedDocument('a') ?? {};
    return [statementPeriodStart, statementPeriodEnd];
  };
  expect(periodAfter({ statement_start_date: '1 May 2026', statement_end_date: '2026-05-31' })).toEqual([
    '2026-05-01',
    '2026-05-31',
  ]);
  expect(periodAfter({ statement_end_date: '2026-06-30' })).toEqual(['2026-05-01', '2026-06-30']);
  expect(store.repositories.search.isEntryUpToDate('a')).toBe(true);
});

test('facts that are alike keep the order in which they were read', () => {
  const { store } = storeWithDocument();
  const buyers = ['Imran', 'Sana', 'Zoya', 'Adil', 'Mira', 'Bela'];
  const facts = buyers.map((value) => ({
    factKey: 'party_buyer',
    label: 'Buyer',
    value,
    category: 'person',
  }));
  store.replaceDocumentFacts('a', facts);
  expect(store.listDocumentFacts('a').map(({ value }) => value)).toEqual(buyers);
});

test('nobody but the person tells of a birth that is to come', () => {
  const { store } = storeWithDocument();
  const birth = { label: 'Date of Birth', value: '04/03/2093', category: 'date' };
  expect(store.replaceDocumentFacts('a', [{ ...birth, factKey: 'dob', source: 'local_ai' }])).toEqual([]);
  expect(store.replaceDocumentFacts('a', [{ ...birth, source: 'manual_review' }])).toHaveLength(1);
});

test('evidence outlives a write from a locked vault, or the write changes nothing', () => {
  const vault = storeWithDocument();
  const { store } = vault;
  const fact = (id: string, key: string) => ({
    id,
    factKey: key,
    label: 'Owner',
    value: 'Ada',
    evidenceQuote: `Owner: Ada (${id})`,
  });
  store.replaceDocumentFacts('a', [fact('1', 'owner_name'), fact('2', 'city')]);
  vault.vaultKey = null;
  const read = store.listDocumentFacts('a', ALL_FACTS);
  expect(read.map(({ evidenceQuote }) => evidenceQuote)).toEqual([null, null]);
  store.replaceDocumentFacts('a', read);
  const oneKey = read.map((each) => ({ ...each, factKey: 'city' }));
  expect(() => store.replaceDocumentFacts('a', oneKey)).toThrow('protected evidence is unavailable');
  expect(() => store.replaceDocumentFacts('a', [fact('3', 'x')])).toThrow(
    expect.objectContaining({ code: 'vault_locked' }),
  );
  vault.vaultKey = new Uint8Array(32).fill(7);
  expect(store.listDocumentFacts('a').map(({ evidenceQuote }) => evidenceQuote)).toEqual([
    'Owner: Ada (1)',
    'Owner: Ada (2)',
  ]);
});

test('two facts that end under one key become one row with evidence that opens', () => {
  const { store } = storeWithDocument();
  const pan = (id: string, label: string) => ({
    id,
    label,
    factKey: 'father_pan',
    value: 'ABCPE1234F',
    category: 'identifier',
    evidenceQuote: `${label} ABCPE1234F`,
  });
  const facts = store.replaceDocumentFacts('a', [pan('1', "Father's PAN"), pan('2', "Father's PAN No")]);
  expect(facts).toMatchObject([{ id: '1', evidenceQuote: "Father's PAN No ABCPE1234F" }]);
});

test('an identifier that a person reviewed and details of their own survive later readings', () => {
  const { store } = storeWithDocument();
  const reviewed = {
    label: 'Passport Number',
    value: 'Z1234567',
    category: 'identifier',
    status: 'accepted',
    source: 'manual_review',
  };
  const own = { factKey: 'custom_metadata_kept_in', label: 'Kept in', value: 'Safe', category: 'manual' };
  store.replaceDocumentFacts('a', [reviewed, own]);
  const reading = [{ label: 'City', value: 'Pune' }];
  expect(store.replaceDocumentFacts('a', reading).map(({ value }) => value)).toEqual([
    'Z1234567',
    'Pune',
    'Safe',
  ]);
  const options = { preserveAcceptedIdentifiers: false };
  expect(store.replaceDocumentFacts('a', reading, options).map(({ value }) => value)).toEqual(['Pune']);
});

test('relationships are worked out once for each document that changed in something compared', async () => {
  const { store } = storeWithDocument();
  insertDocument(store.db, 'b');
  const recompute = vi.fn();
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  store.setIdentifierFactsChangedListener((documentId) => {
    recompute(documentId);
    if (documentId === 'b') throw new Error('busy');
  });
  const owner = { label: 'Owner', value: 'Ada' };
  store.upsertDocumentAnnotation('b', 'metadata_core_v1', { ownerName: 'Ada' });
  store.upsertDocumentAnnotation('a', 'trusted_metadata_v1', { fields: { ownerName: { value: 'Ada' } } });
  store.replaceDocumentFacts('a', [owner]);
  expect(recompute).not.toHaveBeenCalled();
  await nextTurn();
  expect(recompute.mock.calls).toEqual([['b'], ['a']]);
  expect(warn.mock.calls[0]?.[1]).toBe('busy');
  warn.mockRestore();

  recompute.mockClear();
  store.upsertDocumentAnnotation('b', 'metadata_core_v1', { ownerName: 'Ada', generatedAt: 'later' });
  store.upsertDocumentAnnotation('a', 'metadata_preview_v1', { summary: 'Bob' });
  store.replaceDocumentFacts('a', [owner, { label: 'Renew', value: 'soon', category: 'action' }]);
  store.replaceDocumentFacts('a', [], { notifyRelationships: false });
  await nextTurn();
  expect(recompute).not.toHaveBeenCalled();
});

test('facts that older rules stored get the keys of today, in batches that go on where they stopped', () => {
  const vault = storeWithDocument();
  const { store } = vault;
  insertDocument(store.db, 'b');
  for (const id of ['a', 'b'])
    store.replaceDocumentFacts(id, [{ label: 'Place', value: 'Pune', evidence: `Place: Pune ${id}` }]);
  // As two older builds named one value.
  store.db.run(
    `INSERT INTO document_facts (id, document_id, fact_key, label, value, normalized_value, created_at, updated_at)
     VALUES ('old', 'a', 'ownerName', 'Owner', 'Ada', 'ada', '2020-01-01', '2020-01-01'),
       ('older', 'a', 'party_owner', 'Owner', 'Ada', 'ada', '2019-01-01', '2019-01-01')`,
  );
  expect(store.backfillCanonicalIdentifierFacts({ limit: 1 })).toMatchObject({
    scanned: 1,
    changedDocumentIds: ['a'],
    merged: 1,
    reasons: { canonical_fact_key: 1 },
    nextCursor: 'a',
    hasMore: true,
  });
  expect(store.listDocumentFacts('a').find(({ factKey }) => factKey === 'owner_name')?.createdAt).toBe(
    '2019-01-01',
  );
  expect(store.backfillCanonicalIdentifierFacts({ afterDocumentId: 'a' })).toMatchObject({
    scanned: 1,
    changed: 0,
    nextCursor: 'b',
    hasMore: false,
  });
  expect(store.backfillCanonicalIdentifierFacts({ afterDocumentId: 'b' }).nextCursor).toBe('b');

  store.writeInternalState('canonical_identifier_backfill', { version: 1, cursor: 'b', completed: true });
  expect(store.getCanonicalIdentifierBackfillState()).toEqual({ cursor: '', completed: false, deferred: 0 });
  store.saveCanonicalIdentifierBackfillState({ cursor: 'a', deferred: -1 });
  expect(store.getCanonicalIdentifierBackfillState()).toEqual({ cursor: 'a', completed: false, deferred: 0 });
});
