import { SEARCH_NOT_PREPARED, toUserFacingProcessingMessage } from '../../domain/processing-message.ts';
import {
  resolveChunkingOptionsFromEmbeddingProfile,
  splitTextIntoChunks,
} from '../../domain/rag-chunking.ts';
import type { PassageChunk } from '../../store/chunk-records.ts';
import type { PassageIndexOptions, PassageIndexResult } from './passage-types.ts';
import type { TextEmbedder } from './text-embedder.ts';

/** The model has read the text, and sees nothing in it: signs of a symbol font, for instance. It never will. */
const UNREADABLE = 'embedding_empty_vector';
/** What stops the whole work, and not only one passage's. */
const ENDS_WORK = new Set(['processing_cancelled', 'processing_interrupted', 'vault_locked']);

/**
 * The passages of a text, with their vectors where there is a model, and what went wrong. One that the model can't read has the
 * model's name and no vector, so that nobody tries it again.
 */
export async function makePassages(
  text: string,
  embedder: TextEmbedder | undefined,
  options: PassageIndexOptions,
): Promise<
  { passages: PassageChunk[]; isComplete: boolean } & Omit<PassageIndexResult, 'documentId' | 'chunkCount'>
> {
  const chunks = splitTextIntoChunks(
    text,
    resolveChunkingOptionsFromEmbeddingProfile(embedder?.getActiveProfile()),
  );
  const isReady = embedder?.getReadiness().ready === true;
  const model =
    options.embed === false || !(isReady || options.requireCompleteEmbeddings) ? undefined : embedder;
  const passages: PassageChunk[] = [];
  const warnings: string[] = [];
  let isComplete = true;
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
          : unreadable(chunk, model),
      );
    } catch (error) {
      const { code } = error as { code?: unknown };
      if (ENDS_WORK.has(String(code))) throw error;
      if (code === UNREADABLE) passages.push(unreadable(chunk, model));
      else {
        isComplete = false;
        warnings.push(toUserFacingProcessingMessage(error, SEARCH_NOT_PREPARED));
        passages.push(chunk);
      }
    }
  }
  const embedded = passages.filter(({ embeddingVector }) => embeddingVector);
  const embeddingModel = embedded[0]?.embeddingModel;
  return {
    passages,
    isComplete,
    embeddedCount: embedded.length,
    ...(embeddingModel && { embeddingModel }),
    warnings,
  };
}

const unreadable = (chunk: PassageChunk, model: TextEmbedder | undefined): PassageChunk =>
  model ? { ...chunk, embeddingModel: model.getModelSignature() } : chunk;
