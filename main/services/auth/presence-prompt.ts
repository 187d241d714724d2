import type { StepUpRequest } from '@korvano/shared/bridge/step-up.ts';
import type { MainWindow } from '../../bootstrap/main-window.ts';
import type { AuthService } from './auth-service.ts';
import type { StepUpService } from './step-up-service.ts';

interface PresencePromptOptions {
  readonly authService: Pick<AuthService, 'onLock' | 'isUnlocked'>;
  readonly stepUpService: Pick<StepUpService, 'onCredentialKeyHeld'>;
  readonly mainWindow: Pick<MainWindow, 'current' | 'reveal' | 'sendWhenLoaded'>;
}

/**
 * Asks the person at the open vault for a proof that no request of the page is waiting for. The page only shows the
 * question: what counts is the proof that reaches this process.
 */
export class PresencePrompt {
  readonly #options: PresencePromptOptions;
  #asked: Promise<boolean> | undefined;
  #settle: ((isProved: boolean) => void) | undefined;

  constructor(options: PresencePromptOptions) {
    this.#options = options;
    options.authService.onLock(() => this.decline());
    options.stepUpService.onCredentialKeyHeld(() => this.#settle?.(true));
  }

  /**
   * Resolves with whether the key of the stored secrets is at hand now. False without a window to ask in, after a lock,
   * and when nobody answered in time. Whoever asks while a question is open shares its answer.
   */
  askForSecrets(detail: string, patienceMs: number): Promise<boolean> {
    this.#asked ??= this.#ask(detail, patienceMs).finally(() => {
      this.#asked = undefined;
    });
    return this.#asked;
  }

  /** The person has said no, or can no longer be asked. */
  decline(): void {
    this.#settle?.(false);
  }

  async #ask(detail: string, patienceMs: number): Promise<boolean> {
    const { authService, mainWindow } = this.#options;
    if (!mainWindow.current() || !authService.isUnlocked()) return false;
    mainWindow.reveal();
    const show = (request: StepUpRequest | null) => mainWindow.sendWhenLoaded('step-up:requested', request);
    show({ tier: 'secret', detail });
    return new Promise<boolean>((resolve) => {
      const timer = setTimeout(() => {
        show(null);
        resolve(false);
      }, patienceMs).unref();
      this.#settle = (answer) => {
        clearTimeout(timer);
        resolve(answer);
      };
    });
  }
}
