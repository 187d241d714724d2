import { expect, it, vi } from 'vitest';
import { openTestStore } from '../../store/testing/test-store.ts';
import { insertDocument } from '../../store/testing/test-vault.ts';
import { expectFactsOfPreviews, takeFactsOfPreviews } from './facts-of-previews.ts';

const amount = { factKey: 'total_due', label: 'Total', valueType: 'amount', normalizedValue: '1058.4' };
const day = { factKey: 'payment_due_date', label: 'Due', valueType: 'date', value: '2026-12-22' };

it('papers without facts get those of their previews once, also when a lock comes first', async () => {
  const { store } = openTestStore();
  const insert = (id: string, value: string, changes: object = {}) => {
    insertDocument(store.db, id, { currency: 'GBP', ...changes });
    store.upsertDocumentAnnotation(id, 'metadata_preview_v1', { facts: [{ ...amount, value }, day] });
  };
  insert('bill', '£1,058.40');
  insert('trashed', '1.058,40 €', { deleted_at: '2026-12-01T00:00:00.000Z' });
  insert('read', '£1,058.40');
  store.replaceDocumentFacts('read', [{ ...day, value: '2027-01-05' }]);
  const valuesOf = (id: string) => store.listDocumentFactValues(id).map(({ value }) => value);

  await takeFactsOfPreviews(store);
  expect(valuesOf('bill')).toEqual([]);
  expectFactsOfPreviews(store);
  vi.spyOn(store, 'hasVaultKey').mockReturnValueOnce(false);
  await takeFactsOfPreviews(store);
  expect(valuesOf('bill')).toEqual([]);
  await takeFactsOfPreviews(store);
  expect(valuesOf('bill').sort()).toEqual(['1058.4 GBP', '2026-12-22']);
  expect(valuesOf('trashed').sort()).toEqual(['1058.4 EUR', '2026-12-22']);
  expect(valuesOf('read')).toEqual(['2027-01-05']);

  store.replaceDocumentFacts('bill', []);
  await takeFactsOfPreviews(store);
  expect(valuesOf('bill')).toEqual([]);
});
