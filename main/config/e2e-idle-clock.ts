let override: number | null = null;

/** Replaces the computer's idle time for every reader; null or nothing gives the real one back. */
export function setIdleSecondsOverride(seconds?: unknown): { ok: true; override: number | null } {
  if (seconds === null || seconds === undefined) {
    override = null;
  } else {
    const value = Number(seconds);
    if (!Number.isFinite(value) || value < 0)
      throw new Error('idle seconds must be a non-negative number, or null to clear');
    override = value;
  }
  return { ok: true, override };
}

export const readIdleSecondsOverride = (): number | null => override;

export function idleSecondsReader(realIdleSeconds: () => number): () => number {
  return () => override ?? realIdleSeconds();
}
