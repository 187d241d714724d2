import type { VaultDatabase } from './vault-database.ts';

/**
 * Puts right what searches rest on and older builds, a restore or an encryption of the file have left behind: vectors
 * in the clear go, and missing indexes are made again. It opens sealed values, so the vault's identity must be settled.
 */
export function repairSearchData({ repositories: { chunks, embeddings } }: VaultDatabase): void {
  // Before the index is filled, so that it never holds vectors that are about to go.
  const [documents, passages] = [
    embeddings.clearUnencryptedEmbeddings(),
    chunks.clearUnencryptedEmbeddings(),
  ];
  if (documents + passages > 0)
    console.warn(
      `[embeddings] vectors stored in the clear were deleted and will be made again: ${documents} of documents, ${passages} of passages`,
    );
  embeddings.rebuildMissingVectorIndex();
  chunks.rebuildMissingVectorIndex();
  chunks.refillKeywordIndex();
}
