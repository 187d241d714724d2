/**
 * Whether two fingerprints stand for the same master password. Null when either device sent none: then only
 * their epochs can tell.
 */
export function sameAuthState(local: unknown, peer: unknown): boolean | null {
  if (typeof local !== 'string' || typeof peer !== 'string' || !local || !peer) return null;
  return local === peer;
}
