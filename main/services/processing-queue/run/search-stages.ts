/*
 * Makes a stored document findable in three stages: an embedding of its text, its passages, then
 * its search entry, with a checkpoint after each. Two conditions steer the work: whether the
 * search model is missing, and whether vectors are put off until later. Either one makes a
 * checkpoint only serve others instead of waiting for resources, unless the queue is closing. The
 * services that compute vectors get callbacks to the same checkpoint functions, so they can give
 * way in the middle of a stage.
 */
import {
  SEARCH_NOT_PREPARED,
  SEARCH_READS_NOTHING,
  toUserFacingProcessingMessage,
} from '../../../domain/processing-message.ts';
import { notifyIndexRepairNeeded } from '../notices.ts';
import { endsRun, messageOf } from '../processing-errors.ts';
import type { QueueContext } from '../queue-context.ts';
import {
  type RunProgress,
  serveOthers,
  shouldDeferNativeInference,
  waitForResourceCheckpoint,
} from '../resource-checkpoints.ts';
import { assertMayGoOn, logAuditEvent, updatePipelineStage } from '../run-records.ts';
import type { ModelYielding } from '../stage-services.ts';
import type { DocumentRun } from './document-run.ts';

/** What the search stages work on. */
export interface SearchableDocument {
  readonly text: string;
  /** Kept at a pause, so that a later run need not find it out again. */
  readonly extraction: object;
}

const FOR_LATER = 'Details extracted. Search by meaning follows once every document is read.';
const MODEL_MISSING =
  'Details extracted. Download or repair the search model in Settings > Documents to enable search by meaning.';

/** Whether the model that searches by meaning is still to be set up. No later stage has reason to wait for the computer then. */
function isSearchModelMissing({ embeddingService }: QueueContext): boolean {
  // Compared with false, so that an absent service does not count as a missing model;
  // embedDocument has its own message for that case.
  return embeddingService?.getReadiness().ready === false;
}

/** The model that comes with the application serves every computer: its vectors hold up no reading. */
function areVectorsForLater({ embeddingService, makeVectorsLater }: QueueContext): boolean {
  // Both are needed: a way to make the vectors later, and the built-in model. With any other model
  // the vectors are made within the run.
  return makeVectorsLater !== undefined && embeddingService?.getReadiness().isBuiltIn === true;
}

/**
 * Makes the document findable. What fails here is noted on its stage, for a repair; the document itself is finished and
 * goes on.
 */
export async function makeSearchable(
  context: QueueContext,
  run: DocumentRun,
  document: SearchableDocument,
): Promise<void> {
  const { documentId } = run;
  // Asked once, so that the notice and the outcome of the embedding stage rest on the same answer.
  // The checkpoints ask anew.
  const isModelMissing = isSearchModelMissing(context);
  if (isModelMissing && context.isSearchModelOffered?.())
    context.notificationService?.notifySearchModelMissing();
  const payload = { extraction: document.extraction };
  await passCheckpoint(context, run, 'after_metadata', {
    completedStage: 'metadata',
    nextStage: 'embedding',
    payload,
  });
  // Moved on only after the checkpoint, so an error while waiting there is still counted against
  // the stage before.
  run.stage = 'embedding';
  await embedDocument(context, run, document, isModelMissing);
  await passCheckpoint(context, run, 'after_embedding', { completedStage: 'embedding', nextStage: 'chunks' });
  run.stage = 'chunks';
  await indexPassages(context, run, document);
  await passCheckpoint(context, run, 'after_chunks', { completedStage: 'chunks', nextStage: 'searchIndex' });
  run.stage = 'searchIndex';
  updateSearchIndex(context, documentId);
  // Makes up for the vectors that embedDocument and indexPassages leave out under the same
  // condition. Blank text has none to make.
  if (document.text.trim() && areVectorsForLater(context)) context.makeVectorsLater?.(documentId);
  await passCheckpoint(context, run, 'after_search_index', {
    completedStage: 'searchIndex',
    nextStage: 'preview',
  });
}

/** A boundary at which the document waits only when a later stage will use a model. */
export async function passCheckpoint(
  context: QueueContext,
  { running }: DocumentRun,
  boundary: string,
  progress: RunProgress,
): Promise<void> {
  // A closing queue takes the full checkpoint whatever the model's state. On the other path
  // boundary and progress go unused.
  if (context.state.isClosing || !(isSearchModelMissing(context) || areVectorsForLater(context)))
    await waitForResourceCheckpoint(context, running, boundary, progress);
  else await serveOthers(context, running.job.documentId);
}

async function embedDocument(
  context: QueueContext,
  run: DocumentRun,
  document: SearchableDocument,
  isModelMissing: boolean,
): Promise<void> {
  const { documentId } = run;
  const { embeddingService: embedder } = context;
  const write = (status: 'running' | 'succeeded' | 'skipped' | 'failed', detail: string, extra = {}) =>
    updatePipelineStage(context, documentId, 'embedding', status, detail, extra);
  // The order of these checks decides the outcome: blank text is 'failed' even when the model is
  // missing too, which alone would be 'skipped'. None of these early returns asks for an index
  // repair.
  if (!document.text.trim()) return write('failed', 'No OCR text available for embedding.');
  if (isModelMissing) return write('skipped', MODEL_MISSING);
  if (areVectorsForLater(context)) return write('skipped', FOR_LATER);
  if (!embedder)
    return write(
      'skipped',
      'Search by meaning is not ready. Open Settings > Documents and repair the local setup.',
    );

  try {
    write('running', 'Creating semantic embedding.');
    // A pause before the model starts names 'metadata' as the last completed stage and carries the
    // extraction, so the embedding is what comes next.
    const embedding = await embedder.embed(embedder.prepareDocumentSummaryInput(document.text), {
      task: 'document',
      ...yieldAt(context, run, 'before_native_embedding', {
        completedStage: 'metadata',
        nextStage: 'embedding',
        payload: { extraction: document.extraction },
      }),
    });
    // The document's situation may have changed during the await, so this is asked again before
    // the vector is stored.
    assertMayGoOn(context, documentId);
    // No embedding, or one with an empty vector, is 'skipped' and not an error; nothing is stored
    // for it.
    if (embedding && embedding.vector.length > 0) {
      const { model, vector } = embedding;
      context.documentStoreService.upsertEmbedding(documentId, model, vector);
      run.notes.push(`Embedding indexed (${model})`);
      write('succeeded', `Embedding indexed (${model}).`, { model });
    } else write('skipped', SEARCH_READS_NOTHING);
  } catch (error) {
    if (endsRun(error)) throw error;
    const message = toUserFacingProcessingMessage(error, SEARCH_NOT_PREPARED);
    const nativeRequest = embedder.getDiagnostics().lastNativeRequest ?? null;
    run.notes.push(`Embedding skipped: ${message}`);
    // The detail is worded for the person, while the reason keeps the start of the raw message.
    write('failed', message, { reason: reasonOf(error), nativeRequest });
    logAuditEvent(context, 'embedding_native_request_failed', documentId, {
      code: (error as { code?: unknown }).code || 'embedding_request_failed',
      request: nativeRequest,
    });
    notifyIndexRepairNeeded(context, documentId, `Embedding failed: ${message}`);
  }
}

/** Passages are found by their words without any model; their vectors follow once there is one. */
async function indexPassages(
  context: QueueContext,
  run: DocumentRun,
  { text }: SearchableDocument,
): Promise<void> {
  const { documentId } = run;
  const { ragRetrievalService, documentStoreService: store } = context;
  const write = (status: 'running' | 'succeeded' | 'skipped' | 'failed', detail: string, extra = {}) =>
    updatePipelineStage(context, documentId, 'chunks', status, detail, extra);
  // Checked here as well, because a failed embedding stage does not stop the run from reaching
  // this one.
  if (!text.trim()) return write('failed', 'There is no text to search in.');
  if (!ragRetrievalService) return write('skipped', 'The search in passages is unavailable.');

  try {
    write('running', 'Preparing the passages for search.');
    const yielding = yieldAt(context, run, 'chunk_embedding_batch', {
      completedStage: 'chunk_embedding_batch',
      nextStage: 'chunks',
    });
    // With embed false the passages are still indexed, without vectors. The two callbacks are the
    // checkpoint functions under the names this service takes.
    const { chunkCount, embeddedCount } = await ragRetrievalService.indexDocumentChunks(documentId, text, {
      embed: !areVectorsForLater(context),
      beforeEmbedding: yielding.beforeNativeInference,
      shouldDeferEmbedding: yielding.shouldDeferNativeInference,
    });
    // They are passages of the file that has just been replaced.
    if (run.running.next) store.replaceDocumentChunks(documentId, []);
    // Comes after the clearing above: if it throws, the passages of the replaced file are already
    // gone.
    assertMayGoOn(context, documentId);
    run.notes.push(`Chunk index updated (${chunkCount} chunks)`);
    write('succeeded', `${chunkCount} chunk(s) indexed.`, { chunkCount, embeddedCount });
  } catch (error) {
    if (endsRun(error)) throw error;
    const message = toUserFacingProcessingMessage(error, SEARCH_NOT_PREPARED);
    run.notes.push(`Chunk indexing skipped: ${message}`);
    write('failed', message, { reason: reasonOf(error) });
    notifyIndexRepairNeeded(context, documentId, `The passages could not be prepared for search: ${message}`);
  }
}

/** Makes the entry of a document that was written without it. One that cannot be made is left to the stage that reports it. */
export async function indexWritten(context: QueueContext, documentId: string): Promise<void> {
  try {
    // The callback lets the indexing stop between its turns once the run may not go on; that error
    // passes through the catch below if endsRun holds for it.
    await context.documentStoreService.indexInTurns(documentId, () => assertMayGoOn(context, documentId));
  } catch (error) {
    if (endsRun(error)) throw error;
    console.warn('[search] a document could not be indexed yet:', messageOf(error));
  }
}

/**
 * Writes no 'running' status, unlike the two stages before: the work is synchronous and goes
 * straight to 'succeeded' or 'failed'.
 */
function updateSearchIndex(context: QueueContext, documentId: string): void {
  try {
    context.documentStoreService.indexOutdatedDocument(documentId);
    updatePipelineStage(context, documentId, 'searchIndex', 'succeeded', 'Search index updated.');
  } catch (error) {
    if (endsRun(error)) throw error;
    const message = messageOf(error) ?? 'Search index update failed.';
    updatePipelineStage(context, documentId, 'searchIndex', 'failed', message);
    notifyIndexRepairNeeded(context, documentId, message);
  }
}

function yieldAt(
  context: QueueContext,
  { running }: DocumentRun,
  boundary: string,
  progress: RunProgress,
): ModelYielding {
  // Nothing is asked until the service calls these. The first waits at the boundary, the second
  // only asks whether to defer, and both use the same boundary and progress.
  return {
    beforeNativeInference: () => waitForResourceCheckpoint(context, running, boundary, progress),
    shouldDeferNativeInference: () => shouldDeferNativeInference(context, running, boundary, progress),
  };
}

/**
 * An error without a message gives an empty string; one of 1200 characters keeps its first 500.
 */
const reasonOf = (error: unknown): string => (messageOf(error) ?? '').slice(0, 500);
