import type { PipelineStageKey } from '@korvano/shared/documents/pipeline-status.ts';
import { PIPELINE_STAGE_ORDER } from '@korvano/shared/documents/processing-progress.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { ReadingBesides } from '../readings/stored-sources.ts';

/** How far a document's run had come when it last paused or ended. It lets the next run go on from there. */
export interface ResourceCheckpoint {
  readonly status?: 'paused_for_resources' | 'resumed' | 'interrupted' | 'completed' | 'failed';
  /** The last finished stage, or a part of one: a part lets nothing be skipped. */
  readonly completedStage?: string | null;
  readonly nextStage?: PipelineStageKey | null;
  readonly boundary?: string;
  readonly pressureState?: string | null;
  readonly reasonCodes?: readonly string[];
  /** What the finished stages found out. */
  readonly payload?: { readonly processing?: StoredReading; readonly extraction?: object };
  readonly priorReading?: PriorReading;
}

/** What the document's own row does not keep of a reading. */
export interface StoredReading extends ReadingBesides {
  readonly confidence: number;
  readonly pageCount: number;
  readonly sourceType: string | null;
  readonly parserName: string | null;
  readonly needsReview: boolean;
}

/** What the document was before the run, to be put back when the run fails. */
export interface PriorReading {
  readonly status: string;
  readonly extractionSource: string | null;
  readonly textSource: string | null;
}

const RESOURCE_CHECKPOINT_ANNOTATION = 'processing_resource_checkpoint_v1';

/** The stages that a finished run need not repeat, in their order. */
const RESOURCE_CHECKPOINT_STAGE_ORDER = [
  'ocr',
  'metadata',
  'embedding',
  'chunks',
  'searchIndex',
  'preview',
  'organization',
];

export function getResourceCheckpoint(store: DocumentStoreService, documentId: string): ResourceCheckpoint {
  return store.annotationOf(documentId, RESOURCE_CHECKPOINT_ANNOTATION) ?? {};
}

/** Lays the content over the stored record. An empty payload empties the stored one; any other is added to it. */
export function persistResourceCheckpoint(
  store: DocumentStoreService,
  documentId: string,
  content: ResourceCheckpoint,
): void {
  const stored = getResourceCheckpoint(store, documentId);
  const isCleared = content.payload !== undefined && Object.keys(content.payload).length === 0;
  write(store, documentId, {
    ...stored,
    ...content,
    payload: isCleared ? {} : { ...membersOf(stored.payload), ...content.payload },
  });
}

/** Forgets how far an earlier run came, so that this one never takes another's work for its own. */
export function forgetProgress(store: DocumentStoreService, documentId: string): void {
  const { priorReading, status, completedStage } = getResourceCheckpoint(store, documentId);
  if (status || completedStage) write(store, documentId, { ...(priorReading && { priorReading }) });
}

/**
 * Saves that the document is to be read from its beginning, for the caller to put it into the queue: as part of the same commit,
 * it outlasts a crash.
 */
export function expectReading(store: DocumentStoreService, documentId: string, extension: string): void {
  forgetProgress(store, documentId);
  for (const stage of PIPELINE_STAGE_ORDER)
    store.updatePipelineStage(documentId, stage, 'pending', 'Waiting for processing.');
  store.enqueueProcessingJob(documentId, extension);
}

export function checkpointIncludes(
  { completedStage }: ResourceCheckpoint,
  stage: (typeof RESOURCE_CHECKPOINT_STAGE_ORDER)[number],
): boolean {
  const asked = RESOURCE_CHECKPOINT_STAGE_ORDER.indexOf(stage);
  return asked >= 0 && RESOURCE_CHECKPOINT_STAGE_ORDER.indexOf(completedStage ?? '') >= asked;
}

export function isResumableResourceCheckpoint({ status }: ResourceCheckpoint): boolean {
  return status === 'paused_for_resources' || status === 'resumed' || status === 'interrupted';
}

function write(store: DocumentStoreService, documentId: string, content: ResourceCheckpoint): void {
  store.upsertDocumentAnnotation(documentId, RESOURCE_CHECKPOINT_ANNOTATION, {
    ...content,
    version: 'v1',
    updatedAt: new Date().toISOString(),
  });
}
