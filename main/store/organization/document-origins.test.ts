/*
 * Builds a small vault of papers, copies and tool results, then asks `isMadeOfOther` about every
 * pair. Ties come from three places: `madeOf` in the import event, duplicate relationships, and
 * import times for results that noted only a tools' folder.
 */
import { expect, test } from 'vitest';
import { openTestStore } from '../testing/test-store.ts';
import { insertDocument } from '../testing/test-vault.ts';

test('what the tools made belongs to what it was made of and to copies of that, and to no other paper', () => {
  const { store } = openTestStore();
  const add = (id: string, arrival: object) => {
    // One minute later per stored document, so the order of the `add` calls is the order of
    // import.
    const minute = 10 + store.listDocuments().length;
    insertDocument(store.db, id, { imported_at: `2026-01-10T10:${minute}:00.000Z` });
    store.logAuditEvent('import_queued', id, { sourcePath: `/home/asha/${id}.pdf`, ...arrival });
  };
  const link = (source: string, target: string, partDocumentId: string | null = null) =>
    store.upsertDocumentRelationship({
      sourceDocumentId: source,
      targetDocumentId: target,
      relationType: 'duplicate_near',
      reasonJson: { partDocumentId },
    });
  for (const id of ['bill', 'rescanned bill', 'policy']) add(id, {});
  add('bundle', { madeOf: ['bill', 'policy'] });
  add('bundle again', { madeOf: ['bill', 'policy'] });
  add('page of bundle', { madeOf: ['bundle'] });
  // An empty list still counts as noted, so import times are not consulted for it.
  add('of files outside', { madeOf: [] });
  add('of an earlier build', { sourcePath: 'C:\\Temp\\docops-0a1b2c3d4e5f6071\\merged.pdf' });
  add('later', {});
  link('bill', 'rescanned bill');
  // The part says that only the bill inside each bundle matches. Without it, `bundle again` would
  // pass for a copy of `bill` and be tied to `bundle`.
  for (const bundle of ['bundle', 'bundle again']) link('bill', bundle, 'bill');

  const repository = store.getOrganizationRepository();
  const related = (id: string) =>
    store
      .listDocuments()
      .map((document) => document.id)
      .filter((other) => other !== id && repository.isMadeOfOther(id, other))
      .sort();
  expect(related('bundle')).toEqual([
    'bill',
    'of an earlier build',
    'page of bundle',
    'policy',
    'rescanned bill',
  ]);
  expect(related('page of bundle')).toEqual([
    'bill',
    'bundle',
    'of an earlier build',
    'policy',
    'rescanned bill',
  ]);
  // It came after the earlier build's result, which can only be made of what was there before.
  expect(related('later')).toEqual([]);
  expect(related('of files outside')).toEqual(['of an earlier build']);
});
