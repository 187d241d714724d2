import { expect, test, vi } from 'vitest';
import { installBridge } from '../testing/install-bridge.ts';
import { listDocumentsPage, searchCredentials } from './unbound-channels.ts';

const refusing = (message: string) => async () => {
  throw new Error(message);
};

const DOCUMENTS = Array.from({ length: 101 }, (_, day) => ({
  id: `d${day}`,
  originalName: `paper ${100 + day}`,
  importedAt: new Date(day * 86_400_000).toISOString(),
}));
const idsOf = async (options: Parameters<typeof listDocumentsPage>[0]) =>
  (await listDocumentsPage(options)).documents.map(({ id }) => id);

test('without its channel a page of documents is cut from all of them', async () => {
  const vault = {
    listDocuments: async () => DOCUMENTS,
    listDocumentsPage: refusing("No handler registered for 'vault:list-documents-page'"),
  };
  installBridge({ vault });
  const first = await listDocumentsPage();
  expect(first).toMatchObject({ total: 101, limit: 100, hasMore: true, nextOffset: 100, nextCursor: '100' });
  expect(first.documents[0]?.id).toBe('d100');
  expect(await listDocumentsPage({ offset: 100 })).toMatchObject({
    documents: [{ id: 'd0' }],
    hasMore: false,
    nextCursor: null,
  });
  expect(await idsOf({ limit: 2, offset: -3, sort: 'name', direction: 'asc' })).toEqual(['d0', 'd1']);
  expect(await idsOf({ filters: { facetDocumentIds: ['d7'] } })).toEqual(['d7']);
  await expect(listDocumentsPage({ filters: { docType: 'Passport' } })).rejects.toThrow('No handler');

  installBridge({ vault: { ...vault, listDocumentsPage: refusing('Vault is locked.') } });
  await expect(listDocumentsPage()).rejects.toThrow('Vault is locked.');
});

test('without its channel the search looks through the listed items', async () => {
  const item = { type: 'login', uris: [], updatedAt: '2026-01-01T00:00:00.000Z', hasPassword: true };
  const list = vi.fn(async () => [
    { ...item, id: 'a', title: 'Harbour Bank', website: 'harbour.example', username: 'ada' },
    { ...item, id: 'b', title: 'Ferry', website: '', username: 'ada' },
    { id: 'c', unreadable: true, title: '' },
  ]);
  const getHealth = async () => ({ items: [{ id: 'b', issues: ['duplicate_login'] }] });
  const search = refusing("No handler registered for 'credentials:search'");
  installBridge({ credentials: { list, getHealth, search } });
  expect(await searchCredentials({ query: 'harbuor' })).toMatchObject([
    { id: 'a', matchReason: 'Matched title with typo tolerance' },
  ]);
  expect(await searchCredentials({ filters: { duplicateLogin: true } })).toMatchObject([
    { id: 'b', score: 50 },
  ]);
});
