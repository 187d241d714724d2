/*
 * Checks the document vectors and their bucket index against an encrypted test database: writing,
 * searching, clearing and rebuilding. The tests go through the repository, and change rows with
 * plain SQL where they need a state that its methods would not write, such as an unsealed vector
 * or a lost index. The last test drives the index class alone, to fix the ranking that the
 * searches build on.
 */
import { expect, test, vi } from 'vitest';
import { EmbeddingRepository } from './embedding-repository.ts';
import { fieldCipherFailures } from './field-cipher.ts';
import { openEncryptedTestVault } from './testing/encrypted-test-vault.ts';
import { insertDocument } from './testing/test-vault.ts';
import { VectorIndexRepository } from './vector-index-repository.ts';

/**
 * Grouping by document and model makes buckets left over from an earlier model show up as a second
 * row.
 */
function openEmbeddings() {
  const vault = openEncryptedTestVault();
  for (const id of ['a', 'b', 'c']) insertDocument(vault.db, id);
  const buckets = () =>
    vault.db.all('SELECT entity_id AS id, model, COUNT(*) AS count FROM embedding_lsh_buckets GROUP BY 1, 2');
  return { vault, db: vault.db, embeddings: new EmbeddingRepository(vault.db, vault.cipher), buckets };
}

test('a document has one vector and eight buckets, of the model that made it last', () => {
  const { vault, db, embeddings, buckets } = openEmbeddings();
  embeddings.upsertEmbedding('a', 'old:2', [1, 0]);
  // The blank model is stored as 'unknown', and the buckets of 'old:2' must go with the vector
  // they belonged to.
  embeddings.upsertEmbedding('a', ' ', [0.1, -0.30000000000000004]);
  expect(buckets()).toEqual([{ id: 'a', model: 'unknown', count: 8 }]);
  expect(db.value('SELECT model FROM document_embeddings')).toBe('unknown');

  vault.vaultKey = undefined;
  // NaN leaves no finite number, so the call returns before anything is sealed and does not throw
  // without a key. The next call has a number to seal and does throw, before its transaction
  // starts, so the stored row stays as it was.
  embeddings.upsertEmbedding('a', 'm', [Number.NaN]);
  expect(() => embeddings.upsertEmbedding('a', 'm', [1])).toThrow(
    expect.objectContaining({ code: 'vault_locked' }),
  );
  expect(embeddings.searchByEmbedding([1, 1])).toHaveLength(0);
  expect(db.value('SELECT model FROM document_embeddings')).toBe('unknown');
});

test('the nearest documents come first; without a candidate, and when told so, all are compared', () => {
  const { db, embeddings } = openEmbeddings();
  embeddings.upsertEmbedding('a', 'm', [1, 0.1]);
  embeddings.upsertEmbedding('b', 'm', [1, 1]);
  embeddings.upsertEmbedding('c', 'other', [1, 0]);
  insertDocument(db, 'trashed', { deleted_at: '2026-01-03' });
  embeddings.upsertEmbedding('trashed', 'm', [1, 0]);

  const near = embeddings.searchByEmbedding([1, 0], 50, { model: 'm' });
  expect(near.map(({ docId }) => docId)).toEqual(['a', 'b']);
  expect(near[1]?.score).toBeCloseTo(Math.SQRT1_2);
  // The index also proposes the trashed document, which makes three candidates; the join with live
  // documents leaves two to compare.
  expect(near.searchDiagnostics).toEqual({ vectorIndexMode: 'lsh', candidateCount: 3, scannedCount: 2 });
  // Without a model, 'c' competes too: it points exactly along the query, while 'a' scores about
  // 0.995.
  expect(embeddings.searchByEmbedding([1, 0], 1).map(({ docId }) => docId)).toEqual(['c']);

  // The opposite direction shares no bucket with either vector, so the search compares every live
  // vector of the model.
  const opposite = embeddings.searchByEmbedding([-1, -1], 50, { model: 'm' });
  expect(opposite).toHaveLength(2);
  expect(opposite.searchDiagnostics).toMatchObject({
    vectorIndexMode: 'exact_scan_fallback',
    scannedCount: 2,
  });
  expect(embeddings.searchByEmbedding([1, 0], 50, { exactScan: true }).searchDiagnostics).toMatchObject({
    candidateCount: 3,
  });
  expect(embeddings.clearEmbeddingsForStaleModel(' ')).toBe(0);
  expect(embeddings.clearEmbeddingsForStaleModel('m')).toBe(1);
  // The three are 'a', 'b' and the trashed document, whose vector was kept although no search
  // showed it.
  expect(embeddings.clearAll()).toBe(3);
  expect(embeddings.searchByEmbedding([1, 0]).searchDiagnostics).toEqual({
    vectorIndexMode: 'exact_scan_fallback',
    candidateCount: 0,
    scannedCount: 0,
  });
});

test('a vector in the clear is never believed, and one moved to another document does not open', () => {
  const { db, embeddings, buckets } = openEmbeddings();
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  embeddings.upsertEmbedding('a', 'm', [1, 0]);
  embeddings.upsertEmbedding('b', 'm', [0, 1]);
  // If the plain value were believed, 'b' would match the query as well as 'a' does.
  db.run("UPDATE document_embeddings SET vector_json = '[1,0]' WHERE doc_id = 'b'");
  expect(embeddings.searchByEmbedding([1, 0]).map(({ docId }) => docId)).toEqual(['a']);
  expect(embeddings.clearUnencryptedEmbeddings()).toBe(1);
  expect(embeddings.clearUnencryptedEmbeddings()).toBe(0);
  expect(buckets()).toEqual([{ id: 'a', model: 'm', count: 8 }]);

  // Only the row of 'a' is left, so this hands its vector to 'c'. The vector was sealed for 'a'
  // and must not open there. The exact scan is needed because the buckets still carry the old id.
  db.run("UPDATE document_embeddings SET doc_id = 'c'");
  expect(embeddings.searchByEmbedding([1, 0], 50, { exactScan: true })).toHaveLength(0);
  expect(fieldCipherFailures().get('document_embedding:unauthenticated')).toBe(1);
  warnings.mockRestore();
});

test('a lost index is made again once, also for vectors without a model', () => {
  const { db, embeddings, buckets } = openEmbeddings();
  embeddings.upsertEmbedding('a', null, [1, 0]);
  embeddings.upsertEmbedding('b', 'm', [1, 0]);
  db.run("UPDATE document_embeddings SET model = '' WHERE doc_id = 'a'");
  const indexed = buckets();
  db.run('DELETE FROM embedding_lsh_buckets');
  // The second call gives 0 only if the lookup names an empty model just as the index does when it
  // writes; otherwise 'a' would be found missing each time.
  expect([embeddings.rebuildMissingVectorIndex(), embeddings.rebuildMissingVectorIndex()]).toEqual([2, 0]);
  expect(buckets()).toEqual(indexed);
});

test('candidates are ranked by the buckets they share, of one model or any', () => {
  const { db } = openEmbeddings();
  const index = new VectorIndexRepository(db);
  index.replace('chunk', '10', 'm', [1]);
  index.replace('chunk', '9', 'n', [0]);
  index.replace('chunk', ' ', 'm', [1]);
  index.replace('document', '1', 'm', [1]);
  // [5] points the same way as [1], so '10' shares more buckets than '9' and leads. The blank id
  // and the entry of another entity type must not appear.
  expect(index.findCandidates('chunk', '', [5])).toEqual(['10', '9']);
  expect(index.findCandidates('chunk', 'm', [5])).toEqual(['10']);
  expect(index.findCandidates('chunk', '', [5], 1)).toEqual(['10']);
  expect(index.findCandidates('chunk', '', [])).toEqual([]);
  expect(index.findCandidates('chunk', '', [-5])).toEqual([]);
});
