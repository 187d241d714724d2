export type PowerEvent = 'suspend' | 'resume' | 'screen-locked' | 'screen-unlocked';

/** How hot the computer is, from its own point of view. */
export const THERMAL_STATES = ['nominal', 'fair', 'serious', 'critical'] as const;
export type ThermalState = (typeof THERMAL_STATES)[number] | 'unknown';

export type PowerListener = (waitFor: (work: Promise<unknown>) => void) => void;

export interface PowerMonitor {
  /** As the system told it last; `unknown` where it doesn't. */
  readonly thermalState: ThermalState;
  /** Seconds since the last human input on this computer; throws when that cannot be told. */
  idleSeconds(): number;
  /**
   * On `suspend` the computer waits until every listener has returned, and for what it was told to wait for.
   * Events the computer cannot report never come.
   */
  on(event: PowerEvent, listener: PowerListener): void;
}
