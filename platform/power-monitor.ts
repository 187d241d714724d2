export type PowerEvent = 'suspend' | 'resume' | 'screen-locked' | 'screen-unlocked';

export interface PowerMonitor {
  /** Seconds since the last human input on this computer; throws when that cannot be told. */
  idleSeconds(): number;
  /**
   * On `suspend` the computer waits until every listener has returned.
   * Events the computer cannot report never come.
   */
  on(event: PowerEvent, listener: () => void): void;
}
