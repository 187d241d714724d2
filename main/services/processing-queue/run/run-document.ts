/*
 * Takes one document from reading to completion: it is read and understood, its details are
 * stored, then search, preview and organization follow, and the job is completed last. The run
 * object is shared by these steps. Its stage is set before a step begins, so an error that ends
 * the run leaves the name of the step it came from, and its notes gather until they are written
 * near the end. Errors in the preview and organization steps are recorded on their stage and the
 * run goes on, unless endsRun holds for them.
 */
import { isDeepStrictEqual } from 'node:util';
import { persistResourceCheckpoint } from '../checkpoint-record.ts';
import { endsRun, messageOf } from '../processing-errors.ts';
import type { QueueContext } from '../queue-context.ts';
import { serveOthers } from '../resource-checkpoints.ts';
import { recordRetryTelemetry } from '../retry-telemetry.ts';
import { assertMayGoOn, logAuditEvent, updatePipelineStage } from '../run-records.ts';
import type { DocumentRun, ExtractionTiming, ReadDocument, UnderstoodDocument } from './document-run.ts';
import { readDocument } from './read-document.ts';
import { indexWritten, makeSearchable, passCheckpoint } from './search-stages.ts';
import { type StoredMetadata, storeMetadata } from './store-metadata.ts';
import { refreshPreview } from './stored-preview.ts';
import { understandDocument } from './understand-document.ts';

/**
 * Carries a document through all of its stages. Fails with whatever ends the run early; whoever called it decides what
 * that means for the document.
 */
export async function runDocument(context: QueueContext, run: DocumentRun): Promise<void> {
  const { read, understood } = await findOut(context, run);
  await serveOthers(context, run.documentId);
  const stored = await storeMetadata(context, run, read, understood);
  // Taken before any search work, so that the performance record can split the total into the time
  // until the details were stored and the time after it.
  const coreReadyMs = millisecondsSince(understood.timing.startedAt);
  // storeMetadata writes with indexing held back, so the entry is made here. Otherwise the
  // document would wait for the end of makeSearchable, behind embedding and passages.
  await indexWritten(context, run.documentId);

  const { rawText: text } = read.reading;
  await makeSearchable(context, run, { text, extraction: understood.extraction });
  run.stage = 'preview';
  finishPreview(context, run.documentId, stored);
  await passCheckpoint(context, run, 'after_preview', {
    completedStage: 'preview',
    nextStage: 'organization',
  });
  run.stage = 'organization';
  await organize(context, run.documentId);
  await serveOthers(context, run.documentId);
  writeNotes(context, run);
  // The kept failure is thrown only now, after storing, search and organization, so their results
  // stay although the job is not completed.
  if ('failureKeptOver' in read) {
    // What a phone had read is not this computer's to go on from.
    persistResourceCheckpoint(context.documentStoreService, run.documentId, {
      status: 'failed',
      payload: {},
    });
    // Set back from 'organization', so that the error counts against the reading.
    run.stage = 'ocr';
    throw read.failureKeptOver;
  }
  complete(context, run, understood.timing, coreReadyMs);
}

async function findOut(
  context: QueueContext,
  run: DocumentRun,
): Promise<{ readonly read: ReadDocument; readonly understood: UnderstoodDocument }> {
  try {
    const read = await readDocument(context, run);
    // Awaited inside the try, so that the finally block runs after understanding has settled,
    // whether it succeeded or failed.
    return { read, understood: await understandDocument(context, run, read) };
  } finally {
    // However the run goes on: nothing else is written before the reading is stored whole.
    await run.besides;
  }
}

function finishPreview(context: QueueContext, documentId: string, { hasPreview }: StoredMetadata): void {
  // storeMetadata has already made the preview and noted its stage; this is the second attempt for
  // when that gave none.
  if (hasPreview) return;
  try {
    updatePipelineStage(context, documentId, 'preview', 'running', 'Building document summary.');
    if (refreshPreview(context, documentId))
      updatePipelineStage(context, documentId, 'preview', 'succeeded', 'Document summary updated.');
    else
      updatePipelineStage(
        context,
        documentId,
        'preview',
        'skipped',
        'Document was not available for preview refresh.',
      );
  } catch (error) {
    // Swallowing such an error would let a run continue that has to stop.
    if (endsRun(error)) throw error;
    const reason = messageOf(error) ?? 'metadata preview generation failed';
    updatePipelineStage(context, documentId, 'preview', 'failed', reason);
    logAuditEvent(context, 'metadata_preview_generation_failed', documentId, { reason });
  }
}

async function organize(context: QueueContext, documentId: string): Promise<void> {
  const { smartOrganizationService: organizer } = context;
  if (!organizer) {
    const detail = 'Smart organization did not run for this status.';
    updatePipelineStage(context, documentId, 'organization', 'skipped', detail);
    return;
  }
  try {
    updatePipelineStage(context, documentId, 'organization', 'running', 'Updating smart collections.');
    await organizer.classifyDocument(documentId, { computeRelationships: true });
    updatePipelineStage(context, documentId, 'organization', 'succeeded', 'Smart organization updated.');
  } catch (error) {
    if (endsRun(error)) throw error;
    const message = messageOf(error) ?? 'Smart organization failed.';
    updatePipelineStage(context, documentId, 'organization', 'failed', message);
    organizer.logClassificationFailure(documentId, error);
  }
}

/** Beside whatever status the document has by now. */
function writeNotes(context: QueueContext, { documentId, notes }: DocumentRun): void {
  const store = context.documentStoreService;
  // Outside the try on purpose: inside, its error would be logged as a failed note and the run
  // would go on to complete.
  assertMayGoOn(context, documentId);
  try {
    const document = store.getListedDocument(documentId);
    // The status is read fresh and written back unchanged, and equal notes cost no write.
    if (document && !isDeepStrictEqual(document.notes, notes))
      store.updateDocumentStatus(documentId, document.status, { notes });
  } catch (error) {
    logAuditEvent(context, 'processing_notes_update_failed', documentId, {
      reason: messageOf(error) ?? 'unknown',
    });
  }
}

function complete(
  context: QueueContext,
  { documentId, running }: DocumentRun,
  timing: ExtractionTiming,
  coreReadyMs: number,
): void {
  const store = context.documentStoreService;
  // One transaction: the job is not marked completed without its checkpoint and its log entries.
  store.db.transaction(() => {
    const attempts = store.getProcessingJob(documentId)?.attempts ?? 0;
    recordRetryTelemetry(store, documentId, 'retry_succeeded', { attempt: attempts });
    // A first attempt logs nothing here unless the job is marked as retried; with 2 attempts the
    // event is logged.
    if (attempts > 1 || running.job.retried)
      logAuditEvent(context, 'processing_retry_succeeded', documentId, { attempts });
    store.completeProcessingJob(documentId);
    persistResourceCheckpoint(store, documentId, {
      status: 'completed',
      completedStage: 'organization',
      nextStage: null,
      boundary: 'pipeline_complete',
      pressureState: null,
      reasonCodes: [],
      payload: {},
    });
    const totalPipelineMs = millisecondsSince(timing.startedAt);
    logAuditEvent(context, 'metadata_pipeline_performance', documentId, {
      extraction: timing.performance ?? null,
      coreReadyMs,
      postProcessingMs: rounded(totalPipelineMs - coreReadyMs),
      totalPipelineMs,
      residentMemoryMb: rounded(process.memoryUsage.rss() / 1024 ** 2),
    });
  });
}

/**
 * Keeps two decimals: 12.3456 becomes 1234.56, then 1235, then 12.35. Differences of rounded
 * values are rounded again, since subtracting can bring stray digits back.
 */
const rounded = (value: number): number => Math.round(value * 100) / 100;
/**
 * The start must come from performance.now() as well; a Date.now() value has another origin.
 */
const millisecondsSince = (start: number): number => rounded(performance.now() - start);
