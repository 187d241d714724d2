import type { PressureCause, PressureObservation, PressureReason, PressureState } from './pressure-policy.ts';
import type { PressureThresholds } from './pressure-thresholds.ts';

export interface HeldPressure {
  readonly state: PressureState;
  readonly cause: PressureCause;
  readonly delaysProcessing: boolean;
}

const AT_ONCE: readonly PressureReason[] = ['THERMAL_CRITICAL', 'NATIVE_MEMORY_PRESSURE_CRITICAL'];

/** Observations in a row that enter pressure when the operating system warns of it too. */
const WARNED_SAMPLES_TO_ENTER = 2;

/** Lets the state change only after consistent observations, so that a single spike never stops any work. */
export class PressureHysteresis {
  readonly #thresholds: PressureThresholds;
  readonly #inARow = { normal: 0, pressured: 0, critical: 0 };
  #held: HeldPressure = { state: 'unknown', cause: 'unknown', delaysProcessing: false };

  constructor(thresholds: PressureThresholds) {
    this.#thresholds = thresholds;
  }

  get held(): HeldPressure {
    return this.#held;
  }

  /** Takes an observation in; true when the state, its cause or the delay changed. */
  observe(observation: PressureObservation): boolean {
    for (const state of ['normal', 'pressured', 'critical'] as const)
      this.#inARow[state] = observation.observedState === state ? this.#inARow[state] + 1 : 0;
    const held = this.#held;
    const state = this.#nextState(observation);
    const isConfirmed = observation.observedState === state || observation.cause === 'owned_capacity';
    const source = isConfirmed ? observation : held;
    const next = {
      state,
      cause: source.cause,
      delaysProcessing: state !== 'normal' && source.delaysProcessing,
    };
    if (
      next.state === held.state &&
      next.cause === held.cause &&
      next.delaysProcessing === held.delaysProcessing
    )
      return false;
    this.#held = next;
    return true;
  }

  #nextState({ observedState, reasons }: PressureObservation): PressureState {
    const { criticalSamplesToEnter, pressuredSamplesToEnter, healthySamplesToRecover } = this.#thresholds;
    const { state } = this.#held;
    if (state === 'unknown' && observedState === 'normal') return 'normal';
    if (reasons.some((reason) => AT_ONCE.includes(reason))) return 'critical';
    if (this.#inARow.critical >= criticalSamplesToEnter) return 'critical';
    const isWarned = reasons.includes('NATIVE_MEMORY_PRESSURE_WARNING');
    if (isWarned && this.#inARow.pressured >= WARNED_SAMPLES_TO_ENTER) return 'pressured';
    if (this.#inARow.pressured >= pressuredSamplesToEnter) return 'pressured';
    return this.#inARow.normal >= healthySamplesToRecover ? 'normal' : state;
  }
}
