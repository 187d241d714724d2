/*
 * Runs the repair on an encrypted vault where one document's vectors are sealed and the other's
 * lie in the clear, while both search indexes are empty.
 */
import { expect, test, vi } from 'vitest';
import { openEncryptedTestVault } from '../testing/encrypted-test-vault.ts';
import { insertDocument } from '../testing/test-vault.ts';
import { repairSearchData } from './repair-search-data.ts';
import { buildRepositories } from './repositories.ts';
import type { VaultDatabase } from './vault-database.ts';

test('indexes that an encryption of the file left empty are made again, without vectors in the clear', () => {
  const vault = openEncryptedTestVault();
  const repositories = buildRepositories(vault.db, () => vault.vaultKey);
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  for (const id of ['a', 'b']) {
    insertDocument(vault.db, id);
    repositories.embeddings.upsertEmbedding(id, 'm', [1, 0]);
    repositories.chunks.replaceDocumentChunks(id, [{ text: `premium ${id}`, embeddingVector: [1, 0] }]);
  }
  // Only b gets plain vectors, written past the repositories; a keeps its own. With both index
  // tables emptied, the repair has to fill them from what the rows still hold.
  vault.db.execute(`
    UPDATE document_embeddings SET vector_json = '[1,0]' WHERE doc_id = 'b';
    UPDATE document_chunks SET embedding_vector_json = '[1,0]' WHERE document_id = 'b';
    DELETE FROM embedding_lsh_buckets;
    DELETE FROM document_chunks_fts;
  `);

  repairSearchData({ repositories } as VaultDatabase);
  expect(repositories.chunks.searchChunksByKeyword('premium')).toHaveLength(2);
  // Passage b loses its vector but not its text: the keyword search finds two passages, the
  // buckets hold only a and its passage 1.
  expect(
    vault.db.all('SELECT DISTINCT entity_type AS type, entity_id AS id FROM embedding_lsh_buckets'),
  ).toEqual([
    { type: 'chunk', id: '1' },
    { type: 'document', id: 'a' },
  ]);
  expect(warnings.mock.calls[0]?.[0]).toContain('1 of documents, 1 of passages');
  // No plain vectors are left, so both counts are 0 and no second warning comes.
  repairSearchData({ repositories } as VaultDatabase);
  expect(warnings).toHaveBeenCalledTimes(1);
  warnings.mockRestore();
});
