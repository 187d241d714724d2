import { needsDesktopExtraction } from '@korvano/shared/metadata/extraction-provenance.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import type { DatabaseHandle } from '../../store/db/database-handle.ts';
import {
  documentsNobodyReads,
  listReadingLabels,
  type UnreadDocument,
} from '../../store/documents/unread-documents.ts';
import { messageOf } from './processing-errors.ts';
import type { ProcessingQueue } from './processing-queue.ts';
import { MAX_INTERRUPTED_ATTEMPTS } from './resumption.ts';

/** A vault of thousands of unread documents doesn't start as many readings: later runs take the rest. */
export const DEFAULT_BATCH = 50;

interface ReconcilerOptions {
  readonly db: DatabaseHandle | null;
  readonly processingQueueService: Pick<ProcessingQueue, 'enqueue'> | null;
  readonly log?: (line: string) => void;
  readonly limit?: number;
}

/**
 * The documents that neither this computer nor the cloud has read, the latest change first. Where all have been read, that
 * shows in their labels alone.
 */
export function findDocumentsNeedingExtraction(
  db: DatabaseHandle,
  { limit = DEFAULT_BATCH }: { readonly limit?: number } = {},
): UnreadDocument[] {
  const most = Number.isFinite(limit) ? Math.max(1, limit) : DEFAULT_BATCH;
  const labels = listReadingLabels(db).filter((extractionSource) =>
    needsDesktopExtraction({ extractionSource }),
  );
  const found: UnreadDocument[] = [];
  if (labels.length === 0) return found;
  const pages = { mostAttempts: MAX_INTERRUPTED_ATTEMPTS, pageLength: most * 4 };
  for (const document of documentsNobodyReads(db, labels, pages)) {
    if (needsDesktopExtraction(document)) found.push(document);
    if (found.length >= most) break;
  }
  return found;
}

/**
 * Has documents read that came inside a whole database, as a phone's vault or a restored backup, and so were never handed
 * over. Their rows stay as they are until the reading adds to them.
 */
export async function enqueuePendingMobileExtractions({
  db,
  processingQueueService: queue,
  log = () => {},
  limit,
}: ReconcilerOptions): Promise<{ queued: number; skipped: number; errors: number }> {
  const counts = { queued: 0, skipped: 0, errors: 0 };
  if (!db || !queue) return counts;
  const turns = new WorkInTurns();
  for (const { id, extension } of findDocumentsNeedingExtraction(db, limit === undefined ? {} : { limit })) {
    await turns.pauseWhenDue();
    try {
      queue.enqueue({ documentId: id, extension });
      counts.queued++;
    } catch (error) {
      counts.errors++;
      log(`[mobile-extraction] could not queue ${id}: ${messageOf(error)}`);
    }
  }
  if (counts.queued + counts.errors > 0)
    log(`[mobile-extraction] queued ${counts.queued} document(s) for re-reading, ${counts.errors} failed`);
  return counts;
}
