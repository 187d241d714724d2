import { setImmediate as nextTurn } from 'node:timers/promises';
import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { projectReaderSources } from '@korvano/shared/metadata/pipeline-contracts.ts';
import {
  METADATA_COMPARISON_ANNOTATION,
  READER_COMPARISON_ANNOTATION,
} from '@korvano/shared/metadata/records/reader-result.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { createReaderError } from '../../document-parsing/reader-errors.ts';
import type { KeptPagesPacked } from '../../document-parsing/worker/messages.ts';
import { openStoredSources } from '../../readings/stored-sources.ts';
import { readUnreadPages, storeUnreadPages } from '../../readings/unread-pages.ts';
import {
  checkpointIncludes,
  forgetProgress,
  getResourceCheckpoint,
  isResumableResourceCheckpoint,
  type ResourceCheckpoint,
} from '../checkpoint-record.ts';
import { getCloudReadMetadataCore, keepsCloudReadingOnFailure } from '../cloud-readings.ts';
import { markPasswordUnlockSucceeded } from '../document-passwords.ts';
import { endsRun, messageOf } from '../processing-errors.ts';
import type { QueueContext } from '../queue-context.ts';
import { serveOthers, waitForResourceCheckpoint } from '../resource-checkpoints.ts';
import { assertMayGoOn, logAuditEvent, updatePipelineStage } from '../run-records.ts';
import type { DocumentRun, ReadDocument, RunReading } from './document-run.ts';
import { indexWritten } from './search-stages.ts';

/** The first stage: the document's text, read now or by a run that could not be finished. */
export async function readDocument(context: QueueContext, run: DocumentRun): Promise<ReadDocument> {
  const { documentId, running } = run;
  const store = context.documentStoreService;
  const earlier = takeCheckpoint(context, run);
  const document = store.getListedDocument(documentId);
  if (!document) throw new Error('Document not found.');

  const resumed = await resumeReading(context, document, earlier);
  const read = resumed ? { reading: resumed } : await readFile(context, run, document);
  const { reading } = read;
  run.notes = [...(reading.notes ?? [])];
  // After a power cut the document is read again: nothing of a reading has to wait for the disk before its details do.
  store.withoutIndexing(() =>
    store.db.transactionInPassing(() => {
      if (!resumed && reading.rawText.trim()) forgetComparisons(store, documentId);
      const { unreadPages, brokenPages = [], unreadReason = null, hasUnreadSheets = false } = reading;
      if (unreadPages)
        storeUnreadPages(store, documentId, { unreadPages, brokenPages, unreadReason, hasUnreadSheets });
      finishStage(context, documentId, reading);
      store.updateDocumentStatus(documentId, 'extracting', {
        ...(reading.rawText.trim() && { rawText: reading.rawText }),
        ocrConfidence: reading.confidence,
        pageCount: reading.pageCount,
        textSource: reading.sourceType ?? null,
        notes: run.notes,
        visionModel: reading.visionModel ?? null,
      });
      if (running.job.documentPassword) markPasswordUnlockSucceeded(context, documentId);
    }),
  );
  run.besides = keepBesides(context, documentId, reading);
  // Whoever carries out the run meets its failure.
  run.besides.catch(() => {});
  const besides = reading.readerSources ?? projectReaderSources(reading);
  await waitForResourceCheckpoint(context, running, 'after_ocr', {
    completedStage: 'ocr',
    nextStage: 'metadata',
    payload: {
      processing: {
        confidence: reading.confidence,
        pageCount: reading.pageCount,
        sourceType: reading.sourceType ?? null,
        parserName: reading.parserName ?? null,
        needsReview: reading.needsReview ?? false,
        fieldPairs: besides?.ocrFieldPairs ?? null,
        nativeOcrTextAllowed: besides?.nativeOcrTextAllowed ?? true,
      },
    },
  });
  return { document, checkpoint: resumed ? earlier : {}, ...read };
}

/** Where an earlier run of the same file was held up. A run that starts afresh forgets what others left. */
function takeCheckpoint(
  { documentStoreService: store }: QueueContext,
  { documentId, running: { job } }: DocumentRun,
): ResourceCheckpoint {
  const checkpoint = getResourceCheckpoint(store, documentId);
  if (isResumableResourceCheckpoint(checkpoint) && !job.forceMetadataRead && !job.afterReplace)
    return checkpoint;
  forgetProgress(store, documentId);
  return {};
}

/** Nothing where the earlier run had not finished reading, or not stored all that it had read. */
async function resumeReading(
  context: QueueContext,
  document: DocumentListRecord,
  checkpoint: ResourceCheckpoint,
): Promise<RunReading | undefined> {
  if (!checkpointIncludes(checkpoint, 'ocr')) return undefined;
  const store = context.documentStoreService;
  const rawText = store.getDocument(document.id)?.rawText;
  const stored = checkpoint.payload?.processing;
  const readerSources =
    rawText?.trim() && (await openStoredSources(context, { id: document.id, rawText }, stored));
  assertMayGoOn(context, document.id);
  if (!rawText || !readerSources) {
    forgetProgress(store, document.id);
    return undefined;
  }
  store.markProcessingJobStarted(document.id);
  updatePipelineStage(context, document.id, 'ocr', 'succeeded', 'Reusing completed document reading.');
  return {
    rawText,
    readerSources,
    confidence: document.ocrConfidence ?? stored?.confidence ?? 0,
    pageCount: document.pageCount ?? stored?.pageCount ?? 1,
    sourceType: document.textSource ?? stored?.sourceType ?? 'stored_text',
    parserName: stored?.parserName ?? 'stored_checkpoint',
    needsReview: stored?.needsReview ?? false,
    notes: document.notes.map(String),
    visionModel: document.visionModel,
  };
}

/** Reading holds a document in memory whole, and more than once: a larger one would take that of other programs. */
const MAX_READ_BYTES = 250 * 1024 * 1024;

async function readFile(
  context: QueueContext,
  run: DocumentRun,
  document: DocumentListRecord,
): Promise<Pick<ReadDocument, 'reading' | 'failureKeptOver'>> {
  const { documentId, running } = run;
  const { job } = running;
  const store = context.documentStoreService;
  if (document.sizeBytes > MAX_READ_BYTES)
    throw createReaderError('document_too_large', 'Document reading failed: the document is too large.');
  const { plaintext, extension } = await context.loadPersistedJobPayload(documentId);
  try {
    assertMayGoOn(context, documentId);
    beginStage(context, run);
    // To start a process holds up the main process for as long as all of this.
    await serveOthers(context, documentId);
    context.metadataExtractionService.prepare?.();
    const reading = await context.documentProcessingService.process({
      extension,
      plaintext,
      documentId,
      originalName: document.originalName,
      documentPassword: job.documentPassword,
      onPageProgress: (page, pageCount) => followPage(context, run, page, pageCount),
      packsPages: true,
      keptPages: findKeptPages(store, documentId),
      onRecognised: (pages) => keepPages(context, documentId, pages),
      signal: running.abort.signal,
    });
    assertMayGoOn(context, documentId);
    return { reading };
  } catch (error) {
    if (!keepsCloudReadingOnFailure(store, job, error)) throw error;
    return {
      reading: { rawText: '', confidence: 0, pageCount: document.pageCount || 1 },
      failureKeptOver: error,
    };
  } finally {
    plaintext.fill(0);
  }
}

/** A reading goes on from what the one before it could read, unless that one read every page. */
function findKeptPages(store: DocumentStoreService, documentId: string): KeptPagesPacked {
  const { kept, stored } = store.listRecognisedPages(documentId);
  return readUnreadPages(store, documentId)?.pages.length
    ? { read: [...kept, ...stored], earlier: [] }
    : { read: kept, earlier: stored };
}

/** So that a long scan comes to its end, however often the vault is locked meanwhile. */
function keepPages(context: QueueContext, documentId: string, pages: string): void {
  try {
    assertMayGoOn(context, documentId);
    context.documentStoreService.keepRecognisedPages(documentId, pages);
  } catch (error) {
    // Without them the next reading only takes longer.
    if (!endsRun(error)) console.warn('[processing-queue] pages were not kept:', messageOf(error));
  }
}

function beginStage(context: QueueContext, { documentId, running: { job } }: DocumentRun): void {
  const store = context.documentStoreService;
  // The label of a cloud reading that will be used again would not come back if a person confirmed it meanwhile.
  const keepsLabel = !job.forceMetadataRead && getCloudReadMetadataCore(store, documentId) !== undefined;
  store.db.transaction(() => {
    store.markProcessingJobStarted(documentId);
    updatePipelineStage(context, documentId, 'ocr', 'running', 'Reading document locally.');
    store.updateDocumentStatus(documentId, 'ocr_processing', {
      notes: ['Document reading started'],
      textSource: 'processing',
      ...(!keepsLabel && { extractionSource: 'pending' }),
    });
  });
}

async function followPage(
  context: QueueContext,
  { documentId, running }: DocumentRun,
  page: number,
  pageCount: number,
): Promise<void> {
  await waitForResourceCheckpoint(context, running, `ocr_page_${page}`, {
    completedStage: page > 1 ? 'ocr_page' : null,
    nextStage: 'ocr',
  });
  const detail = pageCount > 1 ? `Reading page ${page} of ${pageCount}.` : 'Reading the document.';
  updatePipelineStage(context, documentId, 'ocr', 'running', detail, { page, pageCount });
}

/** What takes long to store, in turns of its own. One turn later a thread looks for the details meanwhile. */
async function keepBesides(context: QueueContext, documentId: string, reading: RunReading): Promise<void> {
  await nextTurn();
  await serveOthers(context, documentId);
  const store = context.documentStoreService;
  store.db.transactionInPassing(() => keepReaderComparison(context, documentId, reading));
  // A reading that found nothing leaves what an earlier one has found.
  // The document's own text comes last: where it is stored, the pages are too.
  for (const [place, output] of (reading.readerOutputs ?? []).toReversed().entries()) {
    const insert = store.sealReaderOutput(documentId, output);
    await serveOthers(context, documentId);
    store.db.transactionInPassing(() => {
      if (place === 0) store.replaceDocumentReaderOutputs(documentId, []);
      insert();
    });
    await serveOthers(context, documentId);
  }
  // They are among the outputs now.
  if (reading.readerOutputs) store.db.transactionInPassing(() => store.forgetRecognisedPages(documentId));
  await indexWritten(context, documentId);
}

/** What was compared belongs to the reading before this one. */
function forgetComparisons(store: DocumentStoreService, documentId: string): void {
  for (const type of [READER_COMPARISON_ANNOTATION, METADATA_COMPARISON_ANNOTATION])
    store.deleteDocumentAnnotationByType(documentId, type);
}

/** Keeps how far the single readers agree. */
function keepReaderComparison(context: QueueContext, documentId: string, reading: RunReading): void {
  const store = context.documentStoreService;
  const comparison = reading.readerComparison ?? reading.shadowValidation;
  if (comparison)
    try {
      store.upsertDocumentAnnotation(documentId, READER_COMPARISON_ANNOTATION, comparison);
      logAuditEvent(context, 'reader_component_comparison_completed', documentId, {
        recommendation: comparison.recommendation,
        metrics: comparison.metrics,
        primaryParser: comparison.primaryParser,
        componentParser: comparison.shadowParser,
      });
    } catch (error) {
      logAuditEvent(context, 'reader_component_comparison_save_failed', documentId, {
        message: messageOf(error) ?? 'Could not save reader comparison.',
      });
    }
}

function finishStage(context: QueueContext, documentId: string, reading: RunReading): void {
  const { rawText, confidence, sourceType = null, parserName = null } = reading;
  const extra = { confidence, sourceType, parserName };
  if (rawText.trim())
    updatePipelineStage(
      context,
      documentId,
      'ocr',
      'succeeded',
      `Extracted ${rawText.length} character(s).`,
      extra,
    );
  else
    updatePipelineStage(
      context,
      documentId,
      'ocr',
      'skipped',
      'No readable text was found. The image-only document was retained for review, and any text already stored was kept.',
      extra,
    );
}
