import { expect, onTestFinished, test } from 'vitest';
import { catalogEntityValues } from '../../domain/search-query-plan/catalog-entity-values.ts';
import type { SearchPredicate, SearchQueryPlan } from '../../domain/search-query-plan/search-plan.ts';
import { eligible } from '../../domain/unified-search/search-predicates.ts';
import { testPlan } from '../../domain/unified-search/test-documents.ts';
import { deriveDbKeyFromVaultKey } from '../../store/db/database-key.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { fillSearchRecords } from '../../store/search/fill-search-records.ts';
import { SearchSnapshot } from '../../store/search/search-snapshot.ts';
import { openTestStore } from '../../store/testing/test-store.ts';
import { corpusOf } from './document-corpus.ts';
import { EvidenceRepository } from './evidence-repository.ts';
import { storePaper } from './testing/searched-vault.ts';
import { createVaultSearchRepository, type ProjectionOptions } from './vault-search-projection.ts';

const VAULT_KEY = new Uint8Array(32).fill(7);

const openStore = () => openTestStore(deriveDbKeyFromVaultKey(VAULT_KEY)).store;

function project(store: DocumentStoreService, options: Partial<ProjectionOptions> = {}) {
  const snapshot = SearchSnapshot.open(store.dbPath, VAULT_KEY);
  onTestFinished(() => snapshot.close());
  return createVaultSearchRepository(snapshot, options);
}

test('a paper as searches know it', () => {
  const store = openStore();
  storePaper(store, {
    id: 'bill',
    name: 'Bill.pdf',
    text: 'Please pay.',
    docType: 'Other',
    subtype: 'Travel Insurance',
    title: 'Your bill',
    owner: 'Lea Roy',
    provider: 'Acme',
    identifier: 'AB-12 34',
    issueDate: '2024-03-05',
    amount: 1250.5,
    currency: 'EUR',
    importedAt: new Date('2024-03-06T23:59:00').toISOString(),
    facts: { total_due: '€1,250.50', due_date: '2024-04-01', notice_days: '30' },
  });
  const { repository } = project(store);
  expect(repository.names).toMatchObject({ owners: ['Lea Roy'], providers: ['Acme'] });
  const bill = repository.find(['bill'])[0];
  expect(bill).toMatchObject({
    owner: 'Lea Roy',
    provider: 'Acme',
    subtype: 'Travel Insurance',
    scope: 'active',
    extractionState: 'ready',
    fields: {
      title: 'Your bill',
      identifier: 'AB-12 34',
      invoiceTotal: '1250.5',
      totalDue: '1250.5',
      noticeDays: '30',
      currency: 'EUR',
      area: 'insurance',
      reviewState: '',
    },
    dates: { issue: '2024-03-05', paymentDue: '2024-04-01', imported: '2024-03-06', expiry: '' },
    identities: ['ab1234'],
    pages: [{ id: 'bill:body', text: 'Please pay.' }],
  });
  expect(bill?.facts).toContain('Policy Number: AB-12 34');
});

test('what changed since it was indexed is searched as it is now', () => {
  const store = openStore();
  storePaper(store, { id: 'a', text: 'Policy AB-1234', owner: 'Lea Roy' });
  store.db.run("UPDATE search_records SET record_json = '{}'");
  store.db.run('DELETE FROM documents_fts');
  store.db.run('DELETE FROM search_index_state');
  const { repository } = project(store);
  expect(repository.find(['a'])[0]?.owner).toBe('Lea Roy');
  expect(repository.exact(testPlan({ text: 'AB-1234' }))?.hits).toHaveLength(1);
});

test('a text that cannot be opened is empty and counted, and the search goes on', () => {
  const store = openStore();
  for (const id of ['a', 'b']) storePaper(store, { id, text: 'Dental bill' });
  store.db.run(
    "UPDATE documents SET raw_text = (SELECT raw_text FROM documents WHERE id = 'a') WHERE id = 'b'",
  );
  const projection = project(store);
  const textsOf = projection.repository.find(['a', 'b']).map(({ pages }) => pages.map(({ text }) => text));
  expect(textsOf).toEqual([['Dental bill'], ['']]);
  expect(projection.countUnreadablePages()).toBe(1);
});

test('a document in the trash, one that is still to be read, and one that the filters refuse', () => {
  const store = openStore();
  for (const id of ['trashed', 'pending', 'refused']) storePaper(store, { id });
  store.db.run("UPDATE documents SET deleted_at = '2024-01-01' WHERE id = 'trashed'");
  store.db.run("UPDATE documents SET status = 'password_required' WHERE id = 'pending'");
  const { repository } = project(store, { accepts: ({ id }) => id !== 'refused' });
  expect(repository.documents.map(({ id, scope, extractionState }) => [id, scope, extractionState])).toEqual([
    ['pending', 'active', 'pending'],
    ['trashed', 'trash', 'ready'],
  ]);
});

test('a paper that names somebody by an initial belongs to the only one whom it fits', () => {
  const store = openStore();
  const owners = ['Walter Ashdown', 'W Ashdown', 'WALTER ASHDOWN', 'K Rao', 'Karl Rao', 'Kavita Rao'];
  for (const owner of owners) storePaper(store, { id: owner, owner });
  const { repository } = project(store);
  const ownedBy = (value: string) =>
    repository.select(testPlan({ predicates: [{ field: 'owner', op: 'eq', value }] })).toSorted();
  expect([ownedBy('Walter Ashdown'), ownedBy('Karl Rao')]).toEqual([
    ['W Ashdown', 'WALTER ASHDOWN', 'Walter Ashdown'],
    ['Karl Rao'],
  ]);
  expect(repository.names.owners).toHaveLength(4);
});

test('a paper of a couple belongs to each of them, whom other papers write out', () => {
  const store = openStore();
  for (const owner of ['K & Mrs A Roy', 'Karl Roy', 'Anita Roy']) storePaper(store, { id: owner, owner });
  const { repository } = project(store);
  for (const value of ['Karl Roy', 'Anita Roy'])
    expect(
      repository.select(testPlan({ predicates: [{ field: 'owner', op: 'eq', value }] })).toSorted(),
    ).toEqual([value, 'K & Mrs A Roy'].toSorted());
  expect(repository.names.owners).toHaveLength(2);
});

test('whoever types a name without its accents finds the papers of every spelling', () => {
  const store = openStore();
  for (const owner of ['José García', 'Jose Garcia', 'García, José', 'Karl Rao'])
    storePaper(store, { id: owner, owner });
  const { repository } = project(store);
  const { owners } = repository.names;
  expect(owners.toSorted()).toEqual(['José García', 'Karl Rao']);
  expect(catalogEntityValues('papers of jose garcia', 'owner', owners)).toEqual(['José García']);
  expect(
    repository.select(testPlan({ predicates: [{ field: 'owner', op: 'eq', value: 'José García' }] })),
  ).toHaveLength(3);
});

test('an issuer is known whose papers are all in the trash', () => {
  const store = openStore();
  storePaper(store, { id: 'old', provider: 'Acme' });
  storePaper(store, { id: 'other', provider: 'Borealis' });
  for (const id of ['old', 'other']) store.deleteDocument(id);
  const { repository } = project(store);
  const byAcme = { field: 'provider', op: 'eq', value: 'acme' } as const;
  const inTrash = (predicate: SearchPredicate) =>
    repository.select(testPlan({ scope: 'trash', predicates: [predicate] }));
  expect(inTrash(byAcme)).toEqual(['old']);
  expect(inTrash({ field: 'provider', op: 'not', child: byAcme })).toEqual(['other']);
});

const WORDS = [
  'dental insurance policy premium invoice payment electricity contract tenant landlord passport expiry renewal',
  'surgery excluded covered benefits hospital amount total notice warranty washing machine receipt',
]
  .join(' ')
  .split(' ');

/** Texts that are the same in every run, with a damaged letter now and then. */
function textOf(seed: number, count: number): string {
  let state = seed + 1;
  const next = (below: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % below;
  };
  const words = Array.from({ length: count }, () => {
    const word = WORDS[next(WORDS.length)] ?? '';
    const place = 1 + next(word.length - 1);
    return next(6) === 0 ? `${word.slice(0, place)}x${word.slice(place + 1)}` : word;
  });
  return words.map((word, index) => (index % 7 === 6 ? `${word}.` : word)).join(' ');
}

test('the index proposes every document that a look at all of them finds', () => {
  const store = openStore();
  store.db.transaction(() => {
    for (let index = 0; index < 300; index++)
      storePaper(store, {
        id: `paper-${index}`,
        name: `${textOf(index, 2)} ${index}.pdf`,
        text: textOf(1000 + index, 5 + (index % 60)),
        subtype: ['Health Insurance', 'Invoice', 'Letter'][index % 3] ?? '',
        owner: ['Lea Roy', 'Tom Roy', ''][index % 3] ?? '',
        issueDate: `20${20 + (index % 5)}-0${1 + (index % 9)}-11`,
        ...(index % 4 === 0 && { expiryDate: `2025-0${1 + (index % 9)}-20`, currency: 'USD', amount: index }),
        identifier: `AB-${index}`,
      });
  });
  const { repository } = project(store);
  const everything = new EvidenceRepository(corpusOf(repository.documents));
  const texts = [
    'insurance',
    'electricity payment',
    'lea hospital',
    'expiry march 2025',
    'warranty washing machine',
    'is dental surgery covered',
    'total amount usd',
    'policies expiring',
    'paper 17',
    'AB-17',
    'ab 1',
    '2023',
    'tom roy',
    'dental insurance policy premium invoice payment electricity contract',
  ];
  const phrase = { text: '"washing machine" receipt', phrases: ['washing machine'] };
  const undated: Partial<SearchQueryPlan> = {
    text: 'hospital',
    predicates: [{ field: 'expiry', op: 'missing' }],
  };
  let found = 0;
  for (const plan of [...texts.map((text) => ({ text })), phrase, undated]) {
    const asked = testPlan(plan);
    const exact = repository.exact(asked);
    expect(exact, asked.text).toEqual(everything.exact(asked));
    found += exact?.hits.length ?? 0;
  }
  expect(found).toBe(2);

  const conditions: readonly SearchPredicate[] = [
    { field: 'expiry', op: 'range', from: '2025-02-01', to: '2025-06-30' },
    { field: 'issue', op: 'range', from: null, to: '2022-12-31' },
    { field: 'expiry', op: 'missing' },
    { field: 'owner', op: 'eq', value: 'lea  ROY' },
    { field: 'owner', op: 'eq', value: 'Roy' },
    { field: 'owner', op: 'not', child: { field: 'owner', op: 'eq', value: 'Tom Roy' } },
    { field: 'subtype', op: 'eq', value: 'health insurance' },
    { field: 'area', op: 'eq', value: 'insurance' },
    { field: 'about', op: 'eq', value: 'health' },
    { field: 'about', op: 'not', child: { field: 'about', op: 'eq', value: 'washing machine' } },
    { field: 'invoiceTotal', op: 'money_gt', currencies: ['USD', 'CAD'], value: '100' },
    { field: 'invoiceTotal', op: 'money_lt', currencies: ['USD'], value: '100' },
    { field: 'totalDue', op: 'unpaid' },
    { field: 'noticeDays', op: 'lt', value: 31 },
    { field: 'paymentDue', op: 'missing' },
  ];
  for (const [index, condition] of conditions.entries())
    for (const predicates of [
      [condition],
      [condition, conditions[(index + 3) % conditions.length] ?? condition],
    ]) {
      const plan = testPlan({ predicates });
      const label = JSON.stringify(predicates);
      expect(repository.select(plan).toSorted(), label).toEqual(everything.select(plan).toSorted());
      expect(repository.undecided(plan).toSorted(), label).toEqual(everything.undecided(plan).toSorted());
    }
});

test('what earlier papers ask to be paid is read from their texts, unless a fact says otherwise', () => {
  const store = openStore();
  const text = 'Total due $43.00. Cancel with 30 days’ notice.';
  storePaper(store, { id: 'earlier', text });
  storePaper(store, { id: 'paid', text, facts: { total_due: '0.00' } });
  const due = {
    text: 'Total due $43.00. Payment due date: 2026-04-02',
    facts: { payment_due_date: '2026-04-02' },
  };
  storePaper(store, { id: 'noted', ...due });
  storePaper(store, { id: 'open', ...due });
  storePaper(store, { id: 'of an unread sum', facts: { payment_due_date: '2026-04-02' } });
  store.upsertReminderAction('noted', '2026-04-02', 'ack');
  const { repository } = project(store);
  const unpaid = testPlan({ predicates: [{ field: 'totalDue', op: 'unpaid' }] });
  expect(repository.select(unpaid).toSorted()).toEqual(['earlier', 'of an unread sum', 'open']);
  expect(repository.find(['noted', 'open']).map((one) => eligible(one, unpaid))).toEqual([false, true]);
  const termsOf = (id: string) => {
    const { totalDue, noticeDays } = repository.find([id])[0]?.fields ?? {};
    return [totalDue, noticeDays];
  };
  expect(['earlier', 'paid'].map(termsOf)).toEqual([
    ['43', '30'],
    ['0', '30'],
  ]);
});

test('a bill that was paid is unpaid in no copy, whichever day that names', () => {
  const store = openStore();
  const days = {
    bill: '2026-04-02',
    photograph: '2026-04-02',
    'with a misread day': '2026-04-07',
    'without a day': '',
    'of the next part': '2026-05-02',
    'no copy after all': '2026-04-02',
  };
  for (const [id, day] of Object.entries(days)) {
    storePaper(store, { id, text: 'Total due $43.00', facts: day ? { payment_due_date: day } : {} });
    const pair = { sourceDocumentId: 'bill', targetDocumentId: id };
    if (id !== 'bill') store.upsertDocumentRelationship({ ...pair, relationType: 'duplicate_near' });
  }
  store.getOrganizationRepository().recordDuplicateDecision('bill', 'no copy after all', 'keep_both');
  store.upsertReminderAction('bill', days.bill, 'ack');
  const { repository } = project(store);
  const unpaid = testPlan({ predicates: [{ field: 'totalDue', op: 'unpaid' }] });
  const left = ['no copy after all', 'of the next part'];
  expect(repository.select(unpaid).toSorted()).toEqual(left);
  const found = repository.find(Object.keys(days)).filter((one) => eligible(one, unpaid));
  expect(found.map(({ id }) => id).toSorted()).toEqual(left);
});

test('papers that nobody has looked at yet are, once the vault is open', async () => {
  const store = openStore();
  for (const id of ['a', 'b']) storePaper(store, { id, owner: 'Lea Roy' });
  store.db.run('DELETE FROM search_records');
  const lea = testPlan({ predicates: [{ field: 'owner', op: 'eq', value: 'Lea Roy' }] });
  expect(project(store).repository.isUndecidable(lea)).toBe(true);
  await fillSearchRecords(store);
  const { repository } = project(store);
  expect(repository.isUndecidable(lea)).toBe(false);
  expect(repository.select(lea)).toHaveLength(2);
});

test('a snapshot that has rested knows the names of papers that were looked at, came or went meanwhile', async () => {
  const store = openStore();
  storePaper(store, { id: 'a', owner: 'Lea Roy' });
  store.db.run('DELETE FROM search_records');
  const snapshot = SearchSnapshot.open(store.dbPath, VAULT_KEY);
  onTestFinished(() => snapshot.close());
  expect(snapshot.listOwners()).toEqual([]);
  const ownersAfter = async (write: () => unknown) => {
    snapshot.rest();
    await write();
    snapshot.resume(VAULT_KEY);
    return snapshot.listOwners();
  };
  expect(await ownersAfter(() => fillSearchRecords(store))).toEqual(['Lea Roy']);
  expect(await ownersAfter(() => storePaper(store, { id: 'b', owner: 'Tom Roy' }))).toHaveLength(2);
  const remove = () => {
    store.deleteDocument('b');
    store.purgeDocument('b');
  };
  expect(await ownersAfter(remove)).toEqual(['Lea Roy']);
});
