/** Checks with the system's own sheet that the enrolled person is present. It never sees a key. */
export interface UserVerification {
  /** Whether the sheet can be shown now. */
  isAvailable(): boolean;
  /** Only an answer of exactly `true` is a verification; a cancelled sheet may also reject. */
  requestVerification(reason: string): Promise<unknown>;
}
