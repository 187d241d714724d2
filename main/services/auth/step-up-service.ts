import { startStopwatch as startRealStopwatch } from '@korvano/platform/stopwatch.ts';
import {
  rankOfTier,
  STEP_UP_TIERS,
  type StepUpDecision,
  type StepUpTier,
} from '@korvano/shared/bridge/step-up.ts';
import { stepUpGraceMinutesOf } from '../../domain/security-settings.ts';
import { vaultLockedError } from '../../domain/vault-locked-error.ts';

export const STEP_UP_REQUIRED_CODE = 'step_up_required';
export const MAX_CONSECUTIVE_FAILURES = 5;

/** How long a proof serves every tier but `standard`, and how long the credential master key is held. */
const SHORT_GRACE_MS = 60_000;
/** Activity extends a proof only for so long after it was made. */
const KEEP_ALIVE_CEILING_MS = 600_000;

interface StepUpOptions {
  readonly authService: {
    isUnlocked(): boolean;
    /** Whether a biometric can open the credential master key. */
    isCredentialBiometricEnrolled(): boolean;
    lock(reason: string): unknown;
    onLock(listener: () => void): unknown;
  };
  /** Read at each decision, so that a changed grace applies at once. */
  readonly getSettings: () => { readonly security: { readonly stepUpGraceMinutes: unknown } };
  readonly startStopwatch?: () => () => number;
}

type StepUpFactor = 'password' | 'biometric';

interface Proof {
  /** In milliseconds. */
  readonly age: () => number;
  readonly factor: StepUpFactor;
  readonly tier: StepUpTier;
}

export type StepUpService = ReturnType<typeof createStepUpService>;

/**
 * Decides when the person at an unlocked vault must prove again who they are, and holds the credential master key for
 * a moment after the proof that opened it. Every lock forgets all of it.
 */
export function createStepUpService({
  authService,
  getSettings,
  startStopwatch = () => startRealStopwatch(),
}: StepUpOptions) {
  let proof: Proof | undefined;
  let keepAlive: Omit<Proof, 'factor'> | undefined;
  let forcedReason = '';
  let consecutiveFailures = 0;
  let credentialKey: Uint8Array | undefined;
  let releaseTimer: NodeJS.Timeout | undefined;
  const keyListeners = new Set<(key: Uint8Array) => void>();

  const graceOf = (tier: StepUpTier): number =>
    tier === 'standard'
      ? stepUpGraceMinutesOf(getSettings().security.stepUpGraceMinutes) * 60_000
      : SHORT_GRACE_MS;

  const takesBiometric = (tier: StepUpTier): boolean =>
    tier === 'secret' ? authService.isCredentialBiometricEnrolled() : tier !== 'critical';

  const isRecent = (made: Proof): boolean => made.age() <= KEEP_ALIVE_CEILING_MS;

  function reasonToAsk(tier: StepUpTier, allowBiometric: boolean): string | undefined {
    if (forcedReason) return forcedReason;
    if (!allowBiometric && proof?.factor !== 'password') return 'password_required';
    if (!proof) return 'stale';
    const isKeptAlive = keepAlive && isRecent(proof) && rankOfTier(keepAlive.tier) >= rankOfTier(tier);
    const age = isKeptAlive && keepAlive ? Math.min(proof.age(), keepAlive.age()) : proof.age();
    if (age > graceOf(tier)) return 'stale';
    return rankOfTier(proof.tier) < rankOfTier(tier) ? 'tier_insufficient' : undefined;
  }

  /** Never asks while the vault is locked: the lock is the stronger gate. */
  function requiresStepUp(name: string): StepUpDecision {
    const tier = tierNamed(name);
    const allowBiometric = takesBiometric(tier);
    if (!authService.isUnlocked()) return { required: false, allowBiometric, reason: 'locked' };
    const reason = reasonToAsk(tier, allowBiometric);
    return { required: reason !== undefined, allowBiometric, reason: reason ?? 'fresh' };
  }

  function releaseCredentialKey(): void {
    clearTimeout(releaseTimer);
    credentialKey?.fill(0);
    credentialKey = undefined;
  }

  function armReleaseTimer(): void {
    clearTimeout(releaseTimer);
    if (credentialKey) releaseTimer = setTimeout(releaseCredentialKey, SHORT_GRACE_MS).unref();
  }

  function reset(): void {
    releaseCredentialKey();
    proof = undefined;
    keepAlive = undefined;
    forcedReason = '';
    consecutiveFailures = 0;
  }

  /** Records a proof that the caller has checked. */
  function noteVerified(factor: StepUpFactor, tier: string = 'secret'): void {
    proof = { age: startStopwatch(), factor, tier: isTier(tier) ? tier : 'secret' };
    forcedReason = '';
    consecutiveFailures = 0;
  }

  authService.onLock(reset);

  return {
    requiresStepUp,
    noteVerified,
    reset,

    /**
     * The gate before an action. Throws `vault_locked` while locked and `step_up_required` when a proof is due; the
     * message then ends in a tail that the page reads, because nothing but the message and the code reaches it.
     */
    assert(tier: StepUpTier): void {
      const { required, allowBiometric, reason } = requiresStepUp(tier);
      if (reason === 'locked') throw vaultLockedError();
      if (!required) return;
      const tail = `[${STEP_UP_REQUIRED_CODE} tier=${tier} biometric=${allowBiometric ? 1 : 0}]`;
      throw Object.assign(new Error(`Confirm it is you to continue. ${tail}`), {
        code: STEP_UP_REQUIRED_CODE,
        tier,
        allowBiometric,
        reason,
      });
    },

    /** An unlock or a new password is the strongest proof. */
    noteAuthenticated(factor: StepUpFactor): void {
      noteVerified(factor, 'critical');
    },

    /** Extends a standing proof for a view on screen that reads a secret again and again. Never makes one. */
    noteActivity(name: string = 'secret'): StepUpDecision {
      const decision = requiresStepUp(name);
      if (decision.required || decision.reason === 'locked') return decision;
      if (!proof || !isRecent(proof)) return { ...decision, required: true, reason: 'stale' };
      keepAlive = { age: startStopwatch(), tier: tierNamed(name) };
      armReleaseTimer();
      return decision;
    },

    /** Counts a failed prompt; the fifth in a row locks the vault. */
    noteFailure(): void {
      consecutiveFailures += 1;
      if (consecutiveFailures < MAX_CONSECUTIVE_FAILURES) return;
      reset();
      authService.lock('step_up_failures');
    },

    /** From now on every tier asks, until the next proof. */
    forceStepUp(reason: string): void {
      forcedReason = reason || 'context_changed';
      keepAlive = undefined;
      releaseCredentialKey();
    },

    requiresCredentialSlot: (tier: string): boolean => tier === 'secret',

    /** Takes the key over: these very bytes are zeroed when its time is up. Whoever needs them longer copies them. */
    holdCredentialKey(key: Uint8Array): void {
      releaseCredentialKey();
      credentialKey = key;
      armReleaseTimer();
      for (const listener of keyListeners)
        try {
          listener(key);
        } catch (error) {
          console.warn('[step-up] credential-key listener failed:', (error as Error)?.message);
        }
    },

    /** None once its time is up. */
    getCredentialKey: (): Uint8Array | undefined => credentialKey,

    /** The listener may use the key during the call and not keep it. Returns what removes the listener. */
    onCredentialKeyHeld(listener: (key: Uint8Array) => void): () => void {
      keyListeners.add(listener);
      return () => keyListeners.delete(listener);
    },
  };
}

const isTier = (name: string): name is StepUpTier => (STEP_UP_TIERS as readonly string[]).includes(name);

function tierNamed(name: string): StepUpTier {
  if (!isTier(name)) throw new Error(`Unknown step-up tier: ${name}`);
  return name;
}
