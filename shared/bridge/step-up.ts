import type { Subscribe } from './subscribe.ts';

/** From the least to the most serious: a proof serves its own tier and those before it. */
export const STEP_UP_TIERS = ['standard', 'sensitive', 'secret', 'critical'] as const;
export type StepUpTier = (typeof STEP_UP_TIERS)[number];

/** A higher one takes the stronger proof. */
export const rankOfTier = (tier: StepUpTier): number => STEP_UP_TIERS.indexOf(tier);

export interface StepUpDecision {
  readonly required: boolean;
  /** Whether the tier takes a biometric now. */
  readonly allowBiometric: boolean;
  readonly reason: string;
}

export interface StepUpVerification {
  readonly factor: 'password' | 'biometric';
  readonly password?: string;
  /** What is being proven; `sensitive` when left out. */
  readonly tier?: StepUpTier;
  /** Shown by the system's biometric prompt. */
  readonly reason?: string;
}

/** A proof that the main process asks for by itself. */
export interface StepUpRequest {
  readonly tier: StepUpTier;
  /** What it is for, as a sentence for the person. */
  readonly detail: string;
}

export interface StepUpApi {
  /** Whether the tier wants a fresh proof now; changes nothing. */
  required(tier?: StepUpTier): Promise<StepUpDecision>;
  /** Asks the same and extends a proof that is still good, for a secret that stays on screen. */
  keepAlive(tier?: StepUpTier): Promise<StepUpDecision>;
  verify(options: StepUpVerification): Promise<{ ok: true; factor: 'password' | 'biometric' }>;
  /** Null when it is too late for an answer. A proof goes through `verify`, a no through `decline`. */
  readonly onRequested: Subscribe<StepUpRequest | null>;
  decline(): Promise<void>;
}
