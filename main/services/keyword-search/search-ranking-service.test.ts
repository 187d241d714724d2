import { expect, test } from 'vitest';
import { openTestStore } from '../../store/testing/test-store.ts';
import { storePaper } from '../search-query-plan/testing/searched-vault.ts';
import { SearchRankingService } from './search-ranking-service.ts';

test('a kind of paper is asked for as a type is', () => {
  const { store } = openTestStore();
  for (const id of ['passport', 'card']) storePaper(store, { id, docType: 'Identity' });
  store.upsertDocumentAnnotation('passport', 'metadata_preview_v1', {
    facts: [{ factKey: 'document_subtype', value: 'Passport' }],
  });
  const search = new SearchRankingService({
    authService: { getVaultKeyOrThrow: () => new Uint8Array(32), onLock: () => () => {} },
    documentStoreService: store,
  });
  const filtersFor = (docType: string) => search.resolveFilters({ docType });
  expect(filtersFor('passport')).toMatchObject({ facetDocumentIds: ['passport'] });
  expect(filtersFor('passport')).not.toHaveProperty('docType');
  expect(filtersFor('identity')).toEqual({ docType: 'identity' });
  expect(filtersFor('zebra')).toEqual({ docType: 'zebra' });
});
