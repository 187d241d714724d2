export type ClockMove = { offsetMs: number } | { advanceMs: number } | { now: string } | null;

/** What tests may move in the main process; exists in automation mode only. */
export interface E2eApi {
  /** The next weighty action asks for a fresh proof, however recent the last one is. */
  expireStepUp(): Promise<{ ok: true }>;
  /** Replaces the computer's idle time; null gives the real one back. */
  setSystemIdleSeconds(seconds: number | null): Promise<{ ok: true; override: number | null }>;
  /** Moves the main process's clock; null gives the real time back. */
  setClock(move?: ClockMove): Promise<{ offsetMs: number; now: string }>;
}
