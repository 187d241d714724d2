import { diskToBeFree } from '../../background/busy-disk.ts';
import { inBackground } from '../../background/window-first.ts';
import { takeInTurns } from '../../background/work-in-turns.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { flushLog } from '../db/flush-log.ts';
import type { CatalogWriteService } from './catalog-write-service.ts';

/** Beside the catalogue's own tables, for this desktop alone. */
const PENDING_FILINGS = `
  CREATE TABLE IF NOT EXISTS catalog_pending_filings (
    document_id TEXT PRIMARY KEY
  ) STRICT`;

/** One that could not be published is tried again after this time, and by every later unlock. */
const RETRY_MS = 60_000;

/**
 * The documents whose filing by rules has changed and is still to be published. They are noted together with the change, so
 * that a lock or a kill forgets none. A document is published once for all that happened to it until its turn came.
 */
export class PendingFilings {
  readonly #db: DatabaseHandle;
  readonly #writeService: Pick<CatalogWriteService, 'reconcileAiMemberships'>;
  /** What could not be published since the last attempt began. It keeps its row. */
  readonly #failed = new Set<string>();
  #isWorking = false;
  #isClosed = false;
  #retry: NodeJS.Timeout | undefined;

  /** Goes on with what an earlier one has left. */
  constructor(db: DatabaseHandle, writeService: Pick<CatalogWriteService, 'reconcileAiMemberships'>) {
    this.#db = db;
    this.#writeService = writeService;
    db.execute(PENDING_FILINGS);
    this.#work();
  }

  add(documentId: string): void {
    this.#db.run('INSERT INTO catalog_pending_filings VALUES (?) ON CONFLICT DO NOTHING', documentId);
    this.#work();
  }

  /** What is still to be published waits for the next one. */
  close(): void {
    this.#isClosed = true;
    clearTimeout(this.#retry);
  }

  #work(): void {
    if (this.#isWorking) return;
    this.#isWorking = true;
    inBackground(() => this.#publishAll()).then(
      (isDone) => {
        this.#isWorking = false;
        if (!isDone) return;
        // One that came just when the last turn had ended.
        if (this.#waiting().length > 0) this.#work();
        else if (this.#failed.size > 0) this.#tryLater();
      },
      (error: Error) => {
        this.#isWorking = false;
        console.warn('[catalog] automatic filings wait:', error.message);
        this.#tryLater();
      },
    );
  }

  #tryLater(): void {
    if (this.#isClosed) return;
    clearTimeout(this.#retry);
    this.#retry = setTimeout(() => {
      this.#failed.clear();
      this.#work();
    }, RETRY_MS).unref();
  }

  #publishAll(): Promise<boolean> {
    return takeInTurns(this.#pending(), {
      untilReady: async () => {
        await diskToBeFree();
        // A commit waits for the disk to take all that was written in passing before it, and everybody with it.
        await flushLog(this.#db.path);
      },
      prepare: () => (this.#isClosed ? null : this),
      step: (_self, documentId) => this.#publish(documentId),
      // A closed database has no transactions, and nothing is done in it.
      inTransaction: (work) => (this.#isClosed ? work() : this.#db.writingTransaction(work)),
    });
  }

  *#pending(): Generator<string> {
    for (let next = this.#waiting(); next.length > 0; next = this.#waiting()) yield* next;
  }

  #waiting(): string[] {
    return this.#db
      .column<string>('SELECT document_id FROM catalog_pending_filings ORDER BY rowid')
      .filter((documentId) => !this.#failed.has(documentId));
  }

  #publish(documentId: string): void {
    try {
      const result = this.#writeService.reconcileAiMemberships(documentId);
      if ('failure' in result) throw new Error(result.failure.code);
    } catch (error) {
      this.#failed.add(documentId);
      console.warn(`[catalog] the filing of ${documentId} is published later: ${(error as Error).message}`);
      return;
    }
    this.#db.run('DELETE FROM catalog_pending_filings WHERE document_id = ?', documentId);
  }
}
