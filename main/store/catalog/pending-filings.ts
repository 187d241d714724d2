import { diskToBeFree } from '../../background/busy-disk.ts';
import { inBackground } from '../../background/window-first.ts';
import { takeInTurns } from '../../background/work-in-turns.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { CatalogWriteService } from './catalog-write-service.ts';

/** Beside the catalogue's own tables, for this desktop alone. */
const PENDING_FILINGS = `
  CREATE TABLE IF NOT EXISTS catalog_pending_filings (
    document_id TEXT PRIMARY KEY
  ) STRICT`;

/**
 * The documents whose filing by rules has changed and is still to be published. They are noted together with the change, so
 * that a lock or a kill forgets none. A document is published once for all that happened to it until its turn came.
 */
export class PendingFilings {
  readonly #db: DatabaseHandle;
  readonly #writeService: Pick<CatalogWriteService, 'reconcileAiMemberships'>;
  #isWorking = false;
  #isClosed = false;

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
  }

  #work(): void {
    if (this.#isWorking) return;
    this.#isWorking = true;
    inBackground(() => this.#publishAll()).then(
      (isDone) => {
        this.#isWorking = false;
        // One that came just when the last turn had ended.
        if (isDone && this.#next() !== undefined) this.#work();
      },
      (error: Error) => {
        this.#isWorking = false;
        console.warn('[catalog] automatic filings wait:', error.message);
      },
    );
  }

  #publishAll(): Promise<boolean> {
    return takeInTurns(this.#pending(), {
      prepare: () => (this.#isClosed ? null : this),
      step: (_self, documentId) => diskToBeFree() ?? this.#publish(documentId),
      // A closed database has no transactions, and nothing is done in it.
      inTransaction: (work) => (this.#isClosed ? work() : this.#db.writingTransaction(work)),
    });
  }

  *#pending(): Generator<string> {
    for (let next = this.#next(); next !== undefined; next = this.#next()) yield next;
  }

  #next(): string | undefined {
    return this.#db.value('SELECT document_id FROM catalog_pending_filings ORDER BY rowid LIMIT 1');
  }

  #publish(documentId: string): void {
    try {
      this.#writeService.reconcileAiMemberships(documentId);
    } catch (error) {
      console.warn(`[catalog] AI membership not published for ${documentId}: ${(error as Error).message}`);
    }
    this.#db.run('DELETE FROM catalog_pending_filings WHERE document_id = ?', documentId);
  }
}
