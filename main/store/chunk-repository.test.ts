/*
 * Runs ChunkRepository against an encrypted test vault with its tables in place. A helper inserts
 * the documents and writes their passages through the repository, and the tests then search,
 * replace and count them. SQL on the same database does what the repository has no method for,
 * such as trashing a document or emptying an index. Locking is played by taking `vaultKey` off the
 * vault and putting it back, with the repository kept as it is.
 */
import { expect, test } from 'vitest';
import type { PassageChunk } from './chunk-records.ts';
import { ChunkRepository } from './chunk-repository.ts';
import { isFieldCiphertext } from './field-cipher.ts';
import { openEncryptedTestVault } from './testing/encrypted-test-vault.ts';
import { insertDocument } from './testing/test-vault.ts';

function openChunks(documents: Readonly<Record<string, readonly PassageChunk[]>> = {}) {
  const vault = openEncryptedTestVault();
  const chunks = new ChunkRepository(vault.db, vault.cipher);
  for (const [id, passages] of Object.entries(documents)) {
    // The id doubles as the type, so a filter on docType 'policy' must find the document 'policy'.
    insertDocument(vault.db, id, { doc_type: id });
    chunks.replaceDocumentChunks(id, passages);
  }
  return { vault, db: vault.db, chunks };
}

const vectorOf = (text: string, embeddingVector: readonly number[], embeddingModel = 'm') => ({
  text,
  embeddingVector,
  embeddingModel,
});

test('passages are stored sealed, in order, and found by their words', () => {
  const { db, chunks } = openChunks({
    lease: [{ text: ' The premium is due ', pageLabel: ' 2 ' }, { text: ' ' }, { text: 'premium premium' }],
    policy: [{ text: 'A premium, and much that is said beside it in a long passage', tokenCount: 12 }],
  });
  // The blank passage is dropped before numbering, so the third one given gets index 1. Token
  // counts are the words, 4 and 2, where none was given.
  expect(chunks.listChunksByDocument('lease')).toMatchObject([
    { chunkIndex: 0, text: 'The premium is due', pageLabel: '2', tokenCount: 4 },
    { chunkIndex: 1, text: 'premium premium', pageLabel: null, tokenCount: 2 },
  ]);
  const stored = db.all<{ chunk_text: string }>('SELECT chunk_text FROM document_chunks');
  expect(stored.every((row) => isFieldCiphertext(row.chunk_text))).toBe(true);

  const found = chunks.searchChunksByKeyword('premium');
  // The order follows how much of a passage the word makes up: two words of two, one of four, one
  // of a dozen.
  expect(found.map(({ text, document }) => [text.slice(0, 7), document.id])).toEqual([
    ['premium', 'lease'],
    ['The pre', 'lease'],
    ['A premi', 'policy'],
  ]);
  const scores = found.map(({ keywordScore }) => keywordScore);
  // The best score is 1, and sorting the scores downwards must change nothing.
  expect([scores[0], scores]).toEqual([1, scores.toSorted((a, b) => b - a)]);
  expect(found.searchDiagnostics).toEqual({ lexicalMode: 'fts', lexicalError: '' });
  const only = (filters: object) =>
    chunks.searchChunksByKeyword('premium', { filters }).map(({ documentId }) => documentId);
  expect(only({ docType: 'policy' })).toEqual(['policy']);
  // The blank id beside a real one neither empties the result nor widens it.
  expect(only({ documentIds: ['policy', ' '] })).toEqual(['policy']);
  // Filters must all hold together.
  expect(only({ documentId: 'policy', docType: 'lease' })).toEqual([]);
  db.run("UPDATE documents SET deleted_at = '2026-01-03' WHERE id = 'lease'");
  expect(only({})).toEqual(['policy']);
  // A trashed document lists no passages, yet its rows stay and are counted: 2 of its own, 3 with
  // the policy's.
  expect([
    chunks.listChunksByDocument('lease'),
    chunks.getChunkCount('lease'),
    chunks.getChunkCount(),
  ]).toEqual([[], 2, 3]);
});

test.each([
  [' ', 'none'],
  ['***', 'no-terms'],
])('a search for %j says why it found nothing', (query, lexicalMode) => {
  const { chunks } = openChunks();
  const found = chunks.searchChunksByKeyword(query);
  expect([found.length, found.searchDiagnostics.lexicalMode]).toEqual([0, lexicalMode]);
});

test('a document keeps its passages when the new ones cannot all be written', () => {
  const { vault, db, chunks } = openChunks({ a: [vectorOf('old words', [1, 0])] });
  const twice = [
    { text: 'new', chunkIndex: 3 },
    { text: 'newer', chunkIndex: 3 },
  ];
  // Both claim index 3, so the second breaks the unique constraint, and the removal of the old
  // passage must be undone as well.
  expect(() => chunks.replaceDocumentChunks('a', twice)).toThrow('UNIQUE');
  const key = vault.vaultKey;
  vault.vaultKey = undefined;
  expect(() => chunks.replaceDocumentChunks('a', [{ text: 'new' }])).toThrow(
    expect.objectContaining({ code: 'vault_locked' }),
  );
  // The old row is still there; without the key its text reads as empty.
  expect(chunks.listChunksByDocument('a')).toMatchObject([{ text: '' }]);
  vault.vaultKey = key;
  // Found by word and by vector, so both indexes came through the two failures along with the row.
  expect(chunks.searchChunksByKeyword('old')[0]?.text).toBe('old words');
  expect(chunks.searchChunksByEmbedding([1, 0])).toHaveLength(1);

  vault.vaultKey = undefined;
  // Still locked: with nothing to seal no key is needed, and the document's rows leave all three
  // tables.
  expect(chunks.replaceDocumentChunks('a')).toBe(0);
  for (const table of ['document_chunks', 'document_chunks_fts', 'embedding_lsh_buckets'])
    expect(db.value(`SELECT COUNT(*) FROM ${table}`)).toBe(0);
});

test('the passages of a long text are exchanged at once, however long they take to write', async () => {
  const { db, chunks } = openChunks({ a: [{ text: 'old words' }], b: [{ text: 'words of another' }] });
  const passages = Array.from({ length: 300 }, (_, place) =>
    vectorOf(`new words ${place} `.repeat(60), [1, place]),
  );
  const found = () => chunks.searchChunksByKeyword('words', { limit: 1000, filters: { documentId: 'a' } });
  const counts = new Set<number>();
  const replace = (isWanted = () => true) =>
    chunks.replaceDocumentChunksInTurns('a', passages, () => {
      counts.add(chunks.getChunkCount('a'));
      return isWanted();
    });

  // As when the process ends in the middle.
  let turns = 0;
  // Says yes twice and no the third time, so the exchange is given up with the former passage
  // standing.
  expect(await replace(() => ++turns < 3)).toBe(0);
  expect(found().map(({ text }) => text)).toEqual(['old words']);
  expect(await replace()).toBe(300);
  // The set keeps each count once, in the order first seen. Any number between 1 and 300 would
  // mean that a reader could meet a half-written set.
  expect([...counts]).toEqual([1, 300]);
  expect(chunks.listChunksByDocument('a', 1000).map(({ chunkIndex }) => chunkIndex)).toEqual([
    ...passages.keys(),
  ]);
  expect(chunks.searchChunksByEmbedding([1, 0])[0]?.chunkIndex).toBe(0);
  // 300 passages of `a` and the one of `b`: leftovers of the abandoned run would show here.
  for (const table of ['document_chunks', 'document_chunks_fts'])
    expect(db.value(`SELECT COUNT(*) FROM ${table}`)).toBe(301);

  turns = 0;
  // The document goes while its passages are being written; the run must leave nothing behind for
  // it, so only the row of `b` remains.
  await replace(() => {
    if (++turns === 3) {
      chunks.replaceDocumentChunks('a');
      db.run("DELETE FROM documents WHERE id = 'a'");
    }
    return true;
  });
  for (const table of ['document_chunks', 'document_chunks_fts'])
    expect(db.value(`SELECT COUNT(*) FROM ${table}`)).toBe(1);
});

test('the nearest passages come first, and within a document all of its passages are compared', () => {
  const { db, chunks } = openChunks({
    a: [vectorOf('near', [1, 0.1]), vectorOf('far', [1, 1]), vectorOf('other model', [1, 0], 'n')],
    b: [vectorOf('opposite', [-1, -1]), { text: 'no vector', embeddingModel: 'm' }],
  });
  const near = chunks.searchChunksByEmbedding([1, 0], { model: 'm' });
  // Measured from [1, 0], [1, 0.1] lies about 6 degrees off and [1, 1] 45. 'other model' points
  // exactly the same way but belongs to 'n'.
  expect(near.map(({ text, document }) => [text, document.id])).toEqual([
    ['near', 'a'],
    ['far', 'a'],
  ]);
  expect(near.searchDiagnostics).toEqual({ vectorIndexMode: 'lsh', candidateCount: 2, scannedCount: 2 });

  const within = chunks.searchChunksByEmbedding([1, 0], { filters: { documentId: 'b' } });
  // [-1, -1] points away from the query and was no candidate above, but within one document each
  // vector is compared. The passage without a vector stays out.
  expect(within.map(({ text }) => text)).toEqual(['opposite']);
  expect(within.searchDiagnostics?.vectorIndexMode).toBe('exact_scan_fallback');
  db.run("UPDATE documents SET deleted_at = '2026-01-03' WHERE id = 'a'");
  expect(chunks.searchChunksByEmbedding([1, 0], { model: 'm' })).toHaveLength(0);
});

test('coverage counts the passages of live documents that a model has not embedded', () => {
  const { vault, db, chunks } = openChunks({
    a: [vectorOf('one', [1]), vectorOf('two', [1], 'n'), { text: 'three' }],
    b: [vectorOf('four', [1])],
    trashed: [{ text: 'five' }],
    unread: [],
  });
  db.run("UPDATE documents SET deleted_at = '2026-01-03' WHERE id = 'trashed'");
  // Three passages of `a` and one of `b` make 4; the trashed one is left out, and only 'three' has
  // no vector.
  expect(chunks.getEmbeddingCoverage()).toEqual({
    totalChunks: 4,
    missingChunkEmbeddings: 1,
    documentsMissingChunkEmbeddings: 1,
  });
  // For 'm' the passage embedded by 'n' is missing too: 'two' and 'three'.
  expect(chunks.getEmbeddingCoverage('m').missingChunkEmbeddings).toBe(2);
  expect(chunks.getDocumentsMissingChunksCount()).toBe(0);
  // Every row gets this text, but only 'unread' is live and without passages, so it alone is
  // listed.
  db.run('UPDATE documents SET raw_text = ?', vault.cipher.seal('document_text', ['unread'], 'text'));
  expect(chunks.listDocumentsMissingChunks()).toMatchObject([{ id: 'unread', rawText: 'text' }]);
  expect(chunks.getDocumentsMissingChunksCount()).toBe(1);
});

test('vectors in the clear go and their passages stay; a lost index is made again once', () => {
  const { db, chunks } = openChunks({
    a: [vectorOf('sealed', [1, 0]), vectorOf('no model', [1, 0], ''), vectorOf('clear', [1, 0])],
  });
  db.run("UPDATE document_chunks SET embedding_vector_json = '[1,0]' WHERE chunk_index = 2");
  // The passage whose vector is in the clear is not among the results.
  expect(chunks.searchChunksByEmbedding([1, 0])).toHaveLength(2);
  expect([chunks.clearUnencryptedEmbeddings(), chunks.clearUnencryptedEmbeddings()]).toEqual([1, 0]);
  expect(chunks.searchChunksByKeyword('clear')[0]?.text).toBe('clear');

  db.run('DELETE FROM embedding_lsh_buckets');
  // 'sealed' and 'no model' are the two left with vectors. The second call gives 0 only if the one
  // without a model name is found again under the name it was indexed by.
  expect([chunks.rebuildMissingVectorIndex(), chunks.rebuildMissingVectorIndex()]).toEqual([2, 0]);
  expect(chunks.searchChunksByEmbedding([1, 0]).searchDiagnostics?.vectorIndexMode).toBe('lsh');
  expect([chunks.clearAllEmbeddings(), chunks.getChunkCount('a')]).toEqual([2, 3]);
  expect(db.value('SELECT COUNT(*) FROM embedding_lsh_buckets')).toBe(0);
});
