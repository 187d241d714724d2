import { setTimeout as wait } from 'node:timers/promises';
import { inBackground, letWindowGoFirst } from '../../background/window-first.ts';
import type { AuthService } from '../auth/auth-service.ts';
import type { ProcessingQueueService } from '../processing-queue/processing-queue-service.ts';
import { type RepairServices, repairDocumentIndexes } from './repair-document.ts';

export interface VectorServices extends RepairServices {
  readonly authService: Pick<AuthService, 'isUnlocked'>;
  readonly processingQueueService: Pick<ProcessingQueueService, 'activeDocumentIds' | 'isPaused' | 'queue'>;
}

/** The person has the computer to themselves in between. */
const PAUSE_MS = 10;
const WHILE_READING_MS = 1_000;

/**
 * Makes the vectors of papers by which searches find them by their meaning: one paper at a time, while nothing is being read.
 * A lock ends it; what is left is found again after the next unlock.
 */
export class VectorsInPassing {
  readonly #services: VectorServices;
  readonly #waiting = new Set<string>();
  #isWorking = false;

  constructor(services: VectorServices) {
    this.#services = services;
  }

  add(documentIds: readonly string[]): void {
    for (const id of documentIds) this.#waiting.add(id);
    if (!this.#isWorking) void inBackground(() => this.#makeAll());
  }

  async #makeAll(): Promise<void> {
    this.#isWorking = true;
    try {
      while (this.#waiting.size > 0) {
        await wait(this.#isReading() ? WHILE_READING_MS : PAUSE_MS, undefined, { ref: false });
        await letWindowGoFirst();
        if (!this.#services.authService.isUnlocked()) break;
        if (!this.#isReading()) await this.#makeNext();
      }
    } catch (error) {
      console.warn('[embeddings] vectors wait for the next unlock:', (error as Error)?.message);
    } finally {
      this.#waiting.clear();
      this.#isWorking = false;
    }
  }

  async #makeNext(): Promise<void> {
    const [id] = this.#waiting;
    if (id === undefined) return;
    this.#waiting.delete(id);
    if (this.#services.documentStoreService.getListedDocument(id))
      await repairDocumentIndexes(this.#services, id, ['embedding', 'chunks']);
  }

  #isReading(): boolean {
    const { processingQueueService: queue } = this.#services;
    return queue.activeDocumentIds.size > 0 || (queue.queue.length > 0 && !queue.isPaused());
  }
}
