import { createRequire } from 'node:module';
import { join } from 'node:path';
import { type MemoryPressure, normalizeMemoryPressure } from './metric-snapshot.ts';

/** The native module `system_pressure`: what the operating system itself says of its memory. */
export interface SystemPressureModule {
  currentLevel?(): string;
  currentSnapshot?(): WindowsSystemSnapshot;
}

export interface WindowsSystemSnapshot {
  readonly totalPhysicalBytes?: number;
  readonly availablePhysicalBytes?: number;
  readonly commitTotalBytes?: number;
  readonly commitLimitBytes?: number;
  readonly commitAvailableBytes?: number;
  readonly memoryLoadPercent?: number;
  readonly pagefileUsagePercent?: number;
  readonly pagesOutputPerSecond?: number;
  readonly pageSizeBytes?: number;
}

/** Asks the module; without it, or when it fails, the answers are `unknown` and null. */
export interface NativePressure {
  readonly available: boolean;
  getCurrentLevel(): MemoryPressure;
  getWindowsSnapshot(): WindowsSystemSnapshot | null;
}

export function createNativePressure(
  module: SystemPressureModule | undefined,
  platform: NodeJS.Platform = process.platform,
): NativePressure {
  return {
    available: module !== undefined,
    getCurrentLevel() {
      if (platform !== 'darwin') return 'unknown';
      return attempt(() => normalizeMemoryPressure(module?.currentLevel?.()), 'unknown');
    },
    getWindowsSnapshot() {
      if (platform !== 'win32') return null;
      return attempt(() => {
        const snapshot = module?.currentSnapshot?.();
        return typeof snapshot === 'object' ? snapshot : null;
      }, null);
    },
  };
}

/** The module in its folder, its release build first; none when neither build loads. */
export function loadSystemPressure(folder: string): SystemPressureModule | undefined {
  const load = createRequire(join(folder, 'system_pressure.node'));
  for (const build of ['Release', 'Debug']) {
    const module = attempt(
      () => load(join(folder, 'build', build, 'system_pressure.node')) as SystemPressureModule,
      undefined,
    );
    if (module) return module;
  }
  return undefined;
}

function attempt<Value>(operation: () => Value, fallback: Value): Value {
  try {
    return operation();
  } catch {
    return fallback;
  }
}
