import type { ProcessingPreference } from '@korvano/shared/documents/processing-preference.ts';
import type { PressureCause, PressureReason, PressureState } from '../system-state/pressure-policy.ts';
import type { SystemPressureSnapshot, SystemStateService } from '../system-state/system-state-service.ts';

/** How pressed the computer was when a decision was taken, and for whom. */
interface PressureView {
  readonly pressureState: PressureState;
  readonly pressureCause: PressureCause;
  /** Whether the pressure is of a kind that holds documents back. */
  readonly delayingProcessing: boolean;
  readonly processingPreference: ProcessingPreference;
  readonly reasonCodes: readonly PressureReason[];
}

/** Whether one more document may start. */
export interface AdmissionDecision extends PressureView {
  readonly allowStart: boolean;
  /** How many documents may run at once. */
  readonly effectiveLimit: number;
  /** When to ask again: the pressure may also end without anybody being told. */
  readonly retryAfterMs: number;
}

/** Whether a running document has to pause before its next piece of work. */
export interface CheckpointDecision extends PressureView {
  readonly pause: boolean;
}

export interface AdmissionRequest {
  readonly configuredLimit: number;
  readonly activeCount?: number;
  readonly processingPreference?: ProcessingPreference;
}

type Pressure = Pick<SystemPressureSnapshot, 'state' | 'cause' | 'delaysProcessing' | 'reasons'>;

export const RETRY_AFTER_MS = 5000;

const UNKNOWN_PRESSURE: Pressure = {
  state: 'unknown',
  cause: 'unknown',
  delaysProcessing: false,
  reasons: [],
};

/** How many documents may run at once, of the number that is configured. */
const LIMITS: Readonly<Record<ProcessingPreference, (pressure: Pressure, limit: number) => number>> = {
  manual_override: (_pressure, limit) => limit,
  immediate: (pressure, limit) => (isUnsafe(pressure) ? 0 : limit),
  when_resources_ready: ({ delaysProcessing, cause }, limit) => {
    if (delaysProcessing) return 0;
    return cause === 'owned_capacity' ? 1 : limit;
  },
  automatic: ({ state, cause }, limit) => {
    if (cause === 'owned_capacity' || state === 'pressured') return 1;
    return state === 'critical' ? 0 : limit;
  },
};

/** Turns the computer's load into what documents may do. It measures nothing itself. */
export class ProcessingAdmissionController {
  readonly #systemState: Pick<SystemStateService, 'getSnapshot' | 'subscribe'> | undefined;

  /** Without a system state every document may start and none pauses. */
  constructor(systemState?: Pick<SystemStateService, 'getSnapshot' | 'subscribe'>) {
    this.#systemState = systemState;
  }

  getDecision({
    configuredLimit,
    activeCount = 0,
    processingPreference = 'automatic',
  }: AdmissionRequest): AdmissionDecision {
    const pressure = this.#pressure();
    const limit = LIMITS[processingPreference](pressure, Math.max(1, configuredLimit || 1));
    return Object.freeze({
      ...viewOf(pressure, processingPreference),
      allowStart: activeCount < limit,
      effectiveLimit: limit,
      retryAfterMs: RETRY_AFTER_MS,
    });
  }

  getCheckpointDecision(processingPreference: ProcessingPreference = 'automatic'): CheckpointDecision {
    const pressure = this.#pressure();
    return Object.freeze({
      ...viewOf(pressure, processingPreference),
      pause: mustPause(pressure, processingPreference),
    });
  }

  /** Told of every change; gives the function that ends it. */
  subscribe(listener: (event: { readonly state: PressureState }) => void): () => void {
    return this.#systemState?.subscribe(listener) ?? (() => {});
  }

  #pressure(): Pressure {
    return this.#systemState?.getSnapshot() ?? UNKNOWN_PRESSURE;
  }
}

/** The application's own load is none to wait for: waiting would not end it. */
function mustPause(pressure: Pressure, preference: ProcessingPreference): boolean {
  if (preference === 'manual_override' || pressure.cause === 'owned_capacity') return false;
  return preference === 'immediate' ? isUnsafe(pressure) : pressure.delaysProcessing;
}

function isUnsafe({ state, cause }: Pressure): boolean {
  return state === 'critical' && (cause === 'safety' || cause === 'mixed');
}

function viewOf(pressure: Pressure, processingPreference: ProcessingPreference): PressureView {
  return {
    pressureState: pressure.state,
    pressureCause: pressure.cause,
    delayingProcessing: pressure.delaysProcessing,
    processingPreference,
    reasonCodes: pressure.reasons,
  };
}
