import type { PreferencesService } from '../../config/preferences/preferences-service.ts';
import { PROCESSING_PAUSED_PREFERENCE } from '../../config/preferences/registry.ts';
import type { ProcessingQueueService } from './processing-queue-service.ts';

interface ProcessingHoldOptions {
  readonly processingQueueService: Pick<
    ProcessingQueueService,
    'pause' | 'resume' | 'isPaused' | 'pausedFor'
  >;
  readonly preferencesService: Pick<PreferencesService, 'get' | 'set'>;
}

/** The person's own pause of all reading. It outlasts the run, and no unlock lifts it. */
export class ProcessingHold {
  readonly #queue: ProcessingHoldOptions['processingQueueService'];
  readonly #preferences: ProcessingHoldOptions['preferencesService'];

  /** Puts a pause back that was left on, before any unlock can start work. */
  constructor({ processingQueueService, preferencesService }: ProcessingHoldOptions) {
    this.#queue = processingQueueService;
    this.#preferences = preferencesService;
    if (preferencesService.get(PROCESSING_PAUSED_PREFERENCE)) processingQueueService.pause('user');
  }

  pause() {
    this.#queue.pause('user');
    this.#preferences.set(PROCESSING_PAUSED_PREFERENCE, true);
    return this.state();
  }

  /** Lifts only this hold: a locked vault still reads nothing. */
  resume() {
    this.#queue.resume('user');
    this.#preferences.set(PROCESSING_PAUSED_PREFERENCE, false);
    return this.state();
  }

  state() {
    return { paused: this.#queue.isPaused(), pausedBy: this.#queue.pausedFor() };
  }
}
