import { setTimeout as wait } from 'node:timers/promises';
import { inBackground, letWindowGoFirst } from '../../background/window-first.ts';
import type { AuthService } from '../auth/auth-service.ts';
import type { ProcessingAdmissionController } from '../processing-queue/admission-controller.ts';
import type { ProcessingQueueService } from '../processing-queue/processing-queue-service.ts';
import { type RepairServices, repairDocumentIndexes } from './repair-document.ts';

export interface VectorServices extends RepairServices {
  readonly authService: Pick<AuthService, 'isUnlocked'>;
  readonly processingQueueService: Pick<
    ProcessingQueueService,
    'activeDocumentIds' | 'isPaused' | 'pausedFor' | 'queue'
  >;
  readonly admissionController: Pick<ProcessingAdmissionController, 'getDecision'>;
}

/** The person has the computer to themselves in between. */
const PAUSE_MS = 10;
const WHILE_HELD_MS = 1_000;

/**
 * Makes the vectors of papers by which searches find them by their meaning: one paper at a time, while nothing is being read.
 * Who pauses the reading wants the computer for themselves, and a hot or full one has to rest: both hold these too. A lock ends it; what is left is found again after the next unlock.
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
        await wait(this.#isHeld() ? WHILE_HELD_MS : PAUSE_MS, undefined, { ref: false });
        await letWindowGoFirst();
        if (!this.#services.authService.isUnlocked()) break;
        if (!this.#isHeld()) await this.#makeNext();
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

  #isHeld(): boolean {
    const { processingQueueService: queue, admissionController } = this.#services;
    const isReading = queue.activeDocumentIds.size > 0 || (queue.queue.length > 0 && !queue.isPaused());
    const mayStart = admissionController.getDecision({ configuredLimit: 1 }).allowStart;
    return isReading || queue.pausedFor().includes('user') || !mayStart;
  }
}
