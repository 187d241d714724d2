import {
  finiteOrNull,
  normalizeMetricSnapshot,
  type RawMetrics,
  type SystemMetricSnapshot,
} from './metric-snapshot.ts';

/** The desktop shell's figures of the whole computer's memory, in KiB. */
export interface ShellMemoryInfo {
  readonly total?: number;
  readonly free?: number;
  readonly swapTotal?: number;
  readonly swapFree?: number;
}

export type SystemMemoryReader = () => ShellMemoryInfo | Promise<ShellMemoryInfo>;

/** Deltas over a longer time would blame a moment that has long passed. */
const LONGEST_DELTA_MS = 20_000;

export async function readOptionalSystemMemory(
  reader: SystemMemoryReader | undefined,
  errors: string[],
): Promise<ShellMemoryInfo | null> {
  try {
    return (await reader?.()) ?? null;
  } catch {
    errors.push('system_memory_info_unavailable');
    return null;
  }
}

/** Lays the shell's figures over a portable sample, and the provider's own over both. */
export function enrichWithShellMemory(
  portable: SystemMetricSnapshot,
  memory: ShellMemoryInfo | null,
  extras: RawMetrics,
): SystemMetricSnapshot {
  const swapTotal = finiteOrNull(memory?.swapTotal);
  const swapFree = finiteOrNull(memory?.swapFree);
  return normalizeMetricSnapshot({
    ...portable,
    totalMemoryBytes: bytesOf(memory?.total) ?? portable.totalMemoryBytes,
    availableMemoryBytes: bytesOf(memory?.free) ?? portable.availableMemoryBytes,
    swapUsedBytes: swapTotal === null || swapFree === null ? null : Math.max(0, swapTotal - swapFree) * 1024,
    ...extras,
  });
}

export function bytesOf(kibibytes: unknown): number | null {
  const known = finiteOrNull(kibibytes);
  return known === null ? null : known * 1024;
}

/** Whether two readings lie close enough together for the growth between them to mean something. */
export function spansOneInterval(elapsedMs: number | null | undefined): elapsedMs is number {
  return typeof elapsedMs === 'number' && elapsedMs > 0 && elapsedMs <= LONGEST_DELTA_MS;
}

/** How far a counter has grown; null when it restarted, is not known or the readings lie too far apart. */
export function growthOf(
  current: number | null | undefined,
  previous: number | null | undefined,
  elapsedMs: number | null | undefined,
): number | null {
  if (!spansOneInterval(elapsedMs) || typeof current !== 'number' || typeof previous !== 'number')
    return null;
  return current >= previous ? current - previous : null;
}
