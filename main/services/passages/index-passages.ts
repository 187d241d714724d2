import { toUserFacingProcessingMessage } from '../../domain/processing-message.ts';
import {
  resolveChunkingOptionsFromEmbeddingProfile,
  splitTextIntoChunks,
} from '../../domain/rag-chunking.ts';
import type { PassageChunk } from '../../store/chunk-records.ts';
import type { PassageIndexOptions, PassageIndexResult } from './passage-types.ts';
import type { TextEmbedder } from './text-embedder.ts';

export const SEARCH_NEEDS_ATTENTION =
  'Search by meaning needs setup attention. Open Settings > Documents and repair the local setup.';
const NO_VECTOR = 'One or more passage embeddings could not be created.';
/** What stops the whole work, and not only one passage's. */
const ENDS_WORK = new Set(['processing_cancelled', 'processing_interrupted', 'vault_locked']);

/** The passages of a text, with their vectors where there is a model, and what went wrong. */
export async function makePassages(
  text: string,
  embedder: TextEmbedder | undefined,
  options: PassageIndexOptions,
): Promise<{ passages: PassageChunk[] } & Omit<PassageIndexResult, 'documentId' | 'chunkCount'>> {
  const chunks = splitTextIntoChunks(
    text,
    resolveChunkingOptionsFromEmbeddingProfile(embedder?.getActiveProfile()),
  );
  const isReady = embedder?.getReadiness().ready === true;
  const model =
    options.embed === false || !(isReady || options.requireCompleteEmbeddings) ? undefined : embedder;
  const passages: PassageChunk[] = [];
  const warnings: string[] = [];
  for (const chunk of chunks) {
    const place = { index: chunk.chunkIndex, total: chunks.length };
    try {
      const embedding = await model?.embed(chunk.text, {
        task: 'document',
        beforeNativeInference: async () => options.beforeEmbedding?.(place),
        shouldDeferNativeInference: () => options.shouldDeferEmbedding?.(place) ?? false,
      });
      passages.push(
        embedding && embedding.vector.length > 0
          ? { ...chunk, embeddingVector: embedding.vector, embeddingModel: embedding.model }
          : chunk,
      );
    } catch (error) {
      if (ENDS_WORK.has(String((error as { code?: unknown }).code))) throw error;
      warnings.push(toUserFacingProcessingMessage(error, SEARCH_NEEDS_ATTENTION));
      passages.push(chunk);
    }
  }
  const embedded = passages.filter(({ embeddingVector }) => embeddingVector);
  if (options.requireCompleteEmbeddings && model && embedded.length < passages.length)
    throw new Error(
      `Passage embedding repair incomplete (${embedded.length} of ${passages.length} created). ${warnings[0] ?? NO_VECTOR}`,
    );
  const embeddingModel = embedded[0]?.embeddingModel;
  return {
    passages,
    embeddedCount: embedded.length,
    ...(embeddingModel && { embeddingModel }),
    warnings,
  };
}
