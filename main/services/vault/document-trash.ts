import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { PIPELINE_STAGE_ORDER } from '@korvano/shared/documents/processing-progress.ts';
import { ENDED_STATUSES, PIPELINE_STATUS_TYPE } from '../../store/document-store/pipeline-status.ts';
import { settleHolders, settleMarksOfCopies } from '../reminders/settle-marks.ts';
import { recoverInterruptedPurges } from './document-purge.ts';
import type { VaultContext } from './vault-context.ts';

/** While the pipeline holds a document. */
const IN_PROGRESS_STATUSES: readonly string[] = ['queued', 'ocr_processing', 'extracting'];
const READ_STATUSES: readonly string[] = ['ready', 'needs_review'];
/** A run ends where one of them fails; it goes on when a later one does. */
const CORE_STAGES = ['ocr', 'metadata', 'facts'] as const;

/** Of a deletion that was made elsewhere. */
export interface DeletionElsewhere {
  readonly reason: string;
  readonly at: string;
}

export function deleteDocument(
  { documentStoreService, processingQueueService }: VaultContext,
  documentId: string,
  { reason, at }: Partial<DeletionElsewhere> = {},
): { readonly ok: true; readonly deleted: DocumentRecord } {
  const deleted = documentStoreService.db.transaction(() => {
    const document = documentStoreService.trashDocument(documentId, reason, at);
    settleMarksOfCopies(documentStoreService, documentId, {});
    settleHolders(documentStoreService, documentId);
    return document;
  });
  // Afterwards, so that the document keeps the status by which a restore knows that its reading was cut short.
  processingQueueService.cancel?.(documentId);
  return { ok: true, deleted };
}

export function restoreDocument(
  context: VaultContext,
  documentId: string,
  at?: string,
): { readonly ok: true; readonly restored: DocumentRecord } {
  recoverInterruptedPurges(context);
  const restored = context.documentStoreService.restoreDocument(documentId, at);
  takeUpRestored(context, restored);
  return { ok: true, restored };
}

/** What follows once a document has left the trash. */
export function takeUpRestored(context: VaultContext, restored: DocumentRecord): void {
  if (wasTrashedMidRead(context, restored))
    context.processingQueueService.enqueue(
      { documentId: restored.id, extension: restored.extension || '.bin' },
      { supersede: true, sameFile: true },
    );
  settleHolders(context.documentStoreService, restored.id);
  // Copies may have come while it lay there.
  context.documentStoreService.requestRelationshipRecompute(restored.id);
}

/**
 * Whether the trash cut the document's reading short. Late in a run the status says `ready` already, and only the
 * record of its stages shows that the run never ended.
 */
export function wasTrashedMidRead(
  { documentStoreService: store }: Pick<VaultContext, 'documentStoreService'>,
  { id, status }: DocumentRecord,
): boolean {
  if (IN_PROGRESS_STATUSES.includes(status)) return true;
  if (!READ_STATUSES.includes(status)) return false;
  // Read before stages were recorded, or read by a phone.
  if (!store.annotationOf(id, PIPELINE_STATUS_TYPE)?.['stages']) return false;
  const { stages } = store.getDocumentPipelineStatus(id);
  // It waits for the person's own retry.
  if (CORE_STAGES.some((key) => stages[key].status === 'failed')) return false;
  return PIPELINE_STAGE_ORDER.some((key) => !ENDED_STATUSES.includes(stages[key].status));
}
