/*
 * Turns the text of a document into metadata and into a decision on whether a person must look at
 * it. A cloud reading on record is taken over as it is or normalized; otherwise a request goes to
 * the cache, then to the checkpoint, and only then to the extractor. A fresh or reused extraction
 * is compared with those of the single readers and then completed by the family context. Both ways
 * end in the same judgement, which also weighs unread pages and restored reviews. One timing
 * object is shared by the request and the returned result.
 */
import { isRecord } from '@korvano/shared/json/records.ts';
import { SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import { projectReaderSources } from '@korvano/shared/metadata/pipeline-contracts.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';
import { METADATA_COMPARISON_ANNOTATION } from '@korvano/shared/metadata/records/reader-result.ts';
import { getTrustedOverrideInfo } from '@korvano/shared/metadata/trusted-metadata.ts';
import { buildMetadataComparison, type MetadataComparison } from '../../../domain/metadata-comparison.ts';
import type { ExtractionRuntimeConfig } from '../../metadata-extraction/runtime-config.ts';
import { applyTrustedOverridePolicy, judgeReading, restoredReviewOf } from '../../readings/judge-reading.ts';
import { readUnreadPages } from '../../readings/unread-pages.ts';
import { checkpointIncludes } from '../checkpoint-record.ts';
import { getCloudReadMetadataCore } from '../cloud-readings.ts';
import { isConfirmedNow } from '../earlier-readings.ts';
import { endsRun, messageOf } from '../processing-errors.ts';
import type { QueueContext } from '../queue-context.ts';
import { waitForResourceCheckpoint } from '../resource-checkpoints.ts';
import { assertMayGoOn, logAuditEvent, updatePipelineStage } from '../run-records.ts';
import type { ExtractionRequest, MetadataExtractor } from '../stage-services.ts';
import type {
  DocumentRun,
  ExtractionTiming,
  ReadDocument,
  RunExtraction,
  UnderstoodDocument,
} from './document-run.ts';
import { ExtractionCache } from './extraction-cache.ts';

/** The second stage: what the text says of the document, and whether a person has to look at it. */
export async function understandDocument(
  context: QueueContext,
  run: DocumentRun,
  read: ReadDocument,
): Promise<UnderstoodDocument> {
  const { documentId } = run;
  const { documentStoreService: store, metadataExtractionService: extractor } = context;
  const forceHeuristic = shouldSkipAutomaticSmartMetadata(readRuntimeConfig(extractor));
  // Once a reread is agreed, the trusted values stay out of everything below: the request, the
  // family context, the notes and the override policy.
  const trustedMetadata = store.isRereadAgreed(documentId)
    ? null
    : (store.annotationOf(documentId, 'trusted_metadata_v1') ?? null);
  // The request's onPerformance callback writes into this same object, so the report reaches the
  // caller through the returned timing.
  const timing: ExtractionTiming = { startedAt: performance.now() };

  // A forced metadata read passes over the cloud core, and the undefined left here sends the run
  // to the extractor's branch.
  const cloudCore = run.running.job.forceMetadataRead
    ? undefined
    : getCloudReadMetadataCore(store, documentId);
  run.stage = 'metadata';
  const announce = (detail: string) =>
    updatePipelineStage(context, documentId, 'metadata', 'running', detail);
  let extraction: RunExtraction;
  let comparison: MetadataComparison | undefined;
  if (cloudCore) {
    announce('Reusing the cloud read.');
    extraction = reuseCloudReading(context, documentId, cloudCore);
  } else {
    announce(forceHeuristic ? 'Basic metadata extraction started.' : 'Metadata extraction started.');
    const request = buildRequest(context, run, read, { forceHeuristic, trustedMetadata, timing });
    const found = await extract(context, run, read, request);
    // The comparison gets the extraction before the family context is applied, so the readers are
    // measured against what was extracted from the text.
    comparison = await compareReaders(context, run, read, found);
    // The cache was handed the result before this step, so a cached extraction passes through here
    // as well. An extractor without this method leaves the result as found.
    extraction =
      extractor.applyFamilyGraphContext?.(found, {
        documentId,
        rawText: read.reading.rawText,
        trustedMetadata,
      }) ?? found;
  }
  const isCloudReading = cloudCore !== undefined;
  updatePipelineStage(
    context,
    documentId,
    'metadata',
    'succeeded',
    isCloudReading
      ? 'Read by cloud on the phone; not read again.'
      : `Metadata extracted via ${extraction.source || 'unknown'}.`,
    {
      confidence: extraction.confidence,
      source: extraction.source || null,
      metadataComparison: comparison?.summary ?? null,
    },
  );

  const trusted = getTrustedOverrideInfo(trustedMetadata, new Date());
  // A cloud reading did not come from the local rules, so the note about the unfinished setup
  // would not apply to it.
  if (forceHeuristic && !isCloudReading)
    run.notes.push('Smart metadata suggestions are reduced because Local AI setup is incomplete.');
  if (trusted.active) run.notes.push(`Trusted overrides applied (${trusted.fields.join(', ')})`);
  // The policy is switched by a restored review, while the note above depends on active overrides;
  // the two conditions are worked out separately from the same trusted metadata.
  return {
    extraction,
    decision: applyTrustedOverridePolicy(
      judgeReading(
        { ...read.reading, hasUnreadPages: readUnreadPages(store, documentId) !== null },
        extraction,
      ),
      { active: restoredReviewOf(trustedMetadata) !== null },
    ),
    isCloudReading,
    timing,
  };
}

/** Whether only rules can read the document because the model's setup is unfinished, not because a person wants it so. */
function shouldSkipAutomaticSmartMetadata(runtime: ExtractionRuntimeConfig | undefined): boolean {
  // A configuration that is absent or could not be read counts as unfinished setup.
  if (!runtime) return true;
  // Rules chosen on purpose give false, even without a model: mode 'heuristic' with no
  // activeModelPath returns here, and no note about incomplete setup is added. False therefore
  // doesn't promise that a model will read.
  if (runtime.forceHeuristic || runtime.mode === 'heuristic') return false;
  return Boolean(runtime.startupIssue) || !runtime.inProcessRuntimeAvailable || !runtime.activeModelPath;
}

/**
 * A failure to get the configuration must not end the run; the undefined makes the caller fall
 * back to rules.
 */
function readRuntimeConfig(extractor: MetadataExtractor): ExtractionRuntimeConfig | undefined {
  try {
    return extractor.getRuntimeConfig();
  } catch {
    return undefined;
  }
}

/** A confirmed document keeps its core as it is; any other is brought into this computer's terms, and stored so. */
function reuseCloudReading(context: QueueContext, id: string, cloudCore: MetadataCore): RunExtraction {
  const { documentStoreService: store, cloudReadingRules } = context;
  // Leaving the rules undefined switches off three things at once for a confirmed document: its
  // core is not normalized, nothing is written back, and its facts come from the store instead of
  // being derived again.
  const rules = isConfirmedNow(store, id) ? undefined : cloudReadingRules;
  const core = rules?.normalizeCloudReading(cloudCore) ?? cloudCore;
  if (rules) store.upsertDocumentAnnotation(id, 'metadata_core_v1', core);
  // The fixed fields come after the spread and so win over whatever the core holds under the same
  // names. A reused cloud reading thus enters the judgement with confidence 0.5 and needsReview
  // set, whatever it said of itself.
  return {
    ...(core as Partial<MetadataExtractionResult>),
    source: SOURCE.CLOUD_AI,
    confidence: 0.5,
    needsReview: true,
    facts: rules?.factsFromCloudCore(core) ?? store.listDocumentFacts(id),
  };
}

function buildRequest(
  context: QueueContext,
  { documentId, running }: DocumentRun,
  { document, reading }: ReadDocument,
  {
    timing,
    ...known
  }: Pick<ExtractionRequest, 'forceHeuristic' | 'trustedMetadata'> & { readonly timing: ExtractionTiming },
): ExtractionRequest {
  return {
    ...known,
    originalName: document.originalName,
    documentHash: document.sha256 || null,
    readerSources: reading.readerSources ?? projectReaderSources(reading),
    signal: running.abort.signal,
    onGroupProgress: ({ done, total }) =>
      updatePipelineStage(
        context,
        documentId,
        'metadata',
        'running',
        `Extracting metadata (${done} of ${total} field groups).`,
        { unitsDone: done, unitsTotal: total },
      ),
    // The promise is returned, so an extractor that awaits it starts no further group until the
    // checkpoint has let the run go on. The count is part of the checkpoint's name: after two
    // groups it is metadata_group_2.
    onGroupCheckpoint: ({ done }) =>
      waitForResourceCheckpoint(context, running, `metadata_group_${done}`, {
        completedStage: 'metadata_group',
        nextStage: 'metadata',
      }),
    // The report is kept in timing in any case, but goes to the audit log only while the context
    // can still process.
    onPerformance(report) {
      timing.performance = report;
      if (context.canProcess()) logAuditEvent(context, 'metadata_extraction_performance', documentId, report);
    },
  };
}

/** What is on record of the same question counts as the answer, unless a person wants a new one. */
async function extract(
  context: QueueContext,
  { documentId, running }: DocumentRun,
  { reading, checkpoint }: ReadDocument,
  request: ExtractionRequest,
): Promise<MetadataExtractionResult> {
  const isFresh = running.job.forceMetadataRead;
  const reuse = (found: object, detail: string) => {
    updatePipelineStage(context, documentId, 'metadata', 'running', detail);
    return found as MetadataExtractionResult;
  };
  const cache = new ExtractionCache(context, documentId);
  const cached = await cache.find(reading.rawText, request, isFresh);
  // Asked again after each wait, because the run may have been stopped meanwhile. Below, the check
  // stands before cache.keep, so a run that is refused there leaves nothing in the cache.
  assertMayGoOn(context, documentId);
  if (cached) return reuse(cached, 'Reusing unchanged metadata extraction.');
  const stored = checkpointIncludes(checkpoint, 'metadata') ? checkpoint.payload?.extraction : undefined;
  // The payload comes from a stored record, so its shape is tested first; anything but a record
  // leads to a new extraction.
  if (isRecord(stored)) return reuse(stored, 'Reusing completed metadata extraction.');
  const extraction = await context.metadataExtractionService.extract(reading.rawText, request);
  assertMayGoOn(context, documentId);
  cache.keep(extraction);
  return extraction;
}

/** Reads the texts of the single readers too, when they are to be compared. The rules alone do: they tell the readers apart. */
async function compareReaders(
  context: QueueContext,
  { documentId }: DocumentRun,
  { document, reading }: ReadDocument,
  found: MetadataExtractionResult,
): Promise<MetadataComparison | undefined> {
  // Without component texts, or without a record that names the primary parser, there is nothing
  // to compare, and the summary in the pipeline status becomes null.
  const texts = reading.componentTextsForMetadataComparison ?? [];
  const readers = reading.readerComparison ?? reading.shadowValidation;
  if (texts.length === 0 || !readers) return undefined;
  try {
    const components = [];
    // The readers are taken one after another, and the text is split off so that the components
    // carry only the reader's details and its extraction. Trusted values are withheld, since they
    // could make different readers look alike.
    for (const { text, ...reader } of texts) {
      const { originalName } = document;
      components.push({
        ...reader,
        extraction: await context.metadataExtractionService.extract(text, {
          forceHeuristic: true,
          trustedMetadata: null,
          originalName,
        }),
      });
      // The requests above carry no abort signal, so a stop is noticed between readers: one that
      // comes during the second of three texts is met here, before the third begins.
      assertMayGoOn(context, documentId);
    }
    const primary = { parser: readers.primaryParser, extraction: found };
    const comparison = buildMetadataComparison(primary, components, new Date());
    context.documentStoreService.upsertDocumentAnnotation(
      documentId,
      METADATA_COMPARISON_ANNOTATION,
      comparison,
    );
    const { recommendation, matchRatio, componentCount } = comparison.summary;
    logAuditEvent(context, 'metadata_component_comparison_completed', documentId, {
      recommendation,
      matchRatio,
      componentCount,
      primaryParser: readers.primaryParser,
    });
    return comparison;
  } catch (error) {
    // The comparison is an extra. Only an error that ends the run is passed on; any other is put
    // in the audit log, and the extraction stands without a comparison.
    if (endsRun(error)) throw error;
    logAuditEvent(context, 'metadata_component_comparison_failed', documentId, {
      reason: messageOf(error) ?? 'Could not compare metadata.',
    });
    return undefined;
  }
}
