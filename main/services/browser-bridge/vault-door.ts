import { setTimeout as wait } from 'node:timers/promises';
import {
  CANONICAL_FIELDS,
  type CanonicalFieldId,
  groupForCanonical,
} from '@korvano/shared/vault-item-schema.ts';
import type { MainWindow } from '../../bootstrap/main-window.ts';
import { isSensitive } from '../../domain/autofill/fill-values.ts';
import type { AuthService } from '../auth/auth-service.ts';
import type { PresencePrompt } from '../auth/presence-prompt.ts';
import type { StepUpService } from '../auth/step-up-service.ts';

/** Below the minute for which the extension waits for an answer. */
export const UNLOCK_WAIT_MS = 45_000;
const UNLOCK_POLL_MS = 400;
/** A vault that was opened for a fill alone is open no longer than this, and what was offered is good for as long. */
export const APPROVAL_TTL_MS = 60_000;

export type Consent =
  | { readonly approved: true; readonly via: 'session' | 'biometric' | 'unlock' }
  | {
      readonly approved: false;
      readonly via: 'biometric' | 'unlock';
      readonly reason: 'user_declined' | 'locked';
    };

export interface VaultDoorOptions {
  readonly authService: Pick<
    AuthService,
    | 'isUnlocked'
    | 'sessionId'
    | 'watchSession'
    | 'endSession'
    | 'getBiometricStatus'
    | 'isCredentialBiometricEnrolled'
    | 'unlockWithSecrets'
    | 'unwrapCredentialBiometric'
    | 'credentialKeyOfSession'
  >;
  readonly stepUpService: Pick<
    StepUpService,
    'requiresStepUp' | 'getCredentialKey' | 'holdCredentialKey' | 'noteVerified'
  >;
  readonly presencePrompt: Pick<PresencePrompt, 'askForSecrets'>;
  readonly mainWindow: Pick<MainWindow, 'current' | 'reveal'>;
}

/**
 * Whether a fill may go on, and whom it has to ask. An open vault needs no consent: the person has picked the item in
 * their own browser. One proof opens a locked vault and lends the key of the stored secrets. Several fills that wait
 * for the person share one question.
 */
export class VaultDoor {
  readonly #options: VaultDoorOptions;
  #entering: Promise<Consent> | undefined;
  #opening: Promise<boolean> | undefined;
  /** The session that was opened for a fill, and that its end closes. */
  #ownSessionId: string | null = null;
  #relockTimer: NodeJS.Timeout | undefined;

  constructor(options: VaultDoorOptions) {
    this.#options = options;
  }

  async requestConsent(origin: string, canonicals: readonly CanonicalFieldId[]): Promise<Consent> {
    if (this.#options.authService.isUnlocked()) return { approved: true, via: 'session' };
    this.#entering ??= this.#enter(`Unlock Korvano to ${describeFill(origin, canonicals)}`).finally(() => {
      this.#entering = undefined;
    });
    return this.#entering;
  }

  canUnlockWithBiometric(): boolean {
    const { available, enrolled } = this.#options.authService.getBiometricStatus();
    return available && enrolled;
  }

  /** Has the key of the stored secrets at hand, after a fresh proof where one is due. False when nobody gave it. */
  async openSecrets(origin: string, canonicals: readonly CanonicalFieldId[]): Promise<boolean> {
    const { stepUpService } = this.#options;
    if (!stepUpService.requiresStepUp('secret').required && stepUpService.getCredentialKey()) return true;
    this.#opening ??= this.#askForSecrets(describeFill(origin, canonicals)).finally(() => {
      this.#opening = undefined;
    });
    return this.#opening;
  }

  /** Closes a vault that was opened for a fill, unless the person has opened it for themselves since. Never throws. */
  relock(): void {
    clearTimeout(this.#relockTimer);
    const ownSessionId = this.#ownSessionId;
    this.#ownSessionId = null;
    if (ownSessionId) this.#options.authService.endSession(ownSessionId);
  }

  async #enter(reason: string): Promise<Consent> {
    if (this.canUnlockWithBiometric()) {
      const isOpen = await this.#enterByBiometric(reason);
      return isOpen
        ? { approved: true, via: 'biometric' }
        : { approved: false, via: 'biometric', reason: 'user_declined' };
    }
    return (await this.#waitForPerson())
      ? { approved: true, via: 'unlock' }
      : { approved: false, via: 'unlock', reason: 'locked' };
  }

  async #enterByBiometric(reason: string): Promise<boolean> {
    const { authService, stepUpService } = this.#options;
    try {
      const { credentialKey, hasOpenedVault } = await authService.unlockWithSecrets(reason);
      if (hasOpenedVault) this.#noteOwnSession();
      if (credentialKey) {
        stepUpService.holdCredentialKey(credentialKey);
        stepUpService.noteVerified('biometric', 'secret');
      }
      return true;
    } catch {
      return false;
    }
  }

  #noteOwnSession(): void {
    this.#ownSessionId = this.#options.authService.sessionId;
    clearTimeout(this.#relockTimer);
    this.#relockTimer = setTimeout(() => this.relock(), APPROVAL_TTL_MS).unref();
  }

  /** Brings the lock screen forward. What the person opens there is theirs and stays open. */
  async #waitForPerson(): Promise<boolean> {
    const { authService, mainWindow, stepUpService } = this.#options;
    if (!mainWindow.current()) return false;
    mainWindow.reveal();
    const deadline = Date.now() + UNLOCK_WAIT_MS;
    while (!authService.isUnlocked()) {
      if (Date.now() >= deadline) return false;
      await wait(UNLOCK_POLL_MS, undefined, { ref: false });
    }
    const credentialKey = authService.credentialKeyOfSession();
    if (credentialKey) stepUpService.holdCredentialKey(credentialKey);
    return true;
  }

  async #askForSecrets(purpose: string): Promise<boolean> {
    const { authService, stepUpService, presencePrompt } = this.#options;
    if (!authService.isCredentialBiometricEnrolled() || !authService.getBiometricStatus().available)
      return presencePrompt.askForSecrets(`Enter your master password to ${purpose}.`, UNLOCK_WAIT_MS);
    try {
      const requireSameSession = authService.watchSession();
      const credentialKey = await authService.unwrapCredentialBiometric(purpose);
      requireSameSession();
      stepUpService.holdCredentialKey(credentialKey);
      stepUpService.noteVerified('biometric', 'secret');
      return true;
    } catch {
      return false;
    }
  }
}

/** Names what is secret of it, or else what the fields are about. */
export function describeFill(origin: string, canonicals: readonly CanonicalFieldId[]): string {
  const secrets = canonicals.filter(isSensitive).map((canonical) => CANONICAL_FIELDS[canonical].label);
  const kinds = secrets.length > 0 ? secrets : canonicals.map(groupForCanonical);
  return `fill ${[...new Set(kinds)].join(', ') || 'form'} for ${origin || 'this site'}`;
}
