import { readFile } from 'node:fs/promises';
import {
  type MemoryPressure,
  type MetricCapabilities,
  normalizeMetricSnapshot,
  type SystemMetricSnapshot,
} from './metric-snapshot.ts';
import type { SystemMetricsProvider } from './metrics-provider.ts';
import { bytesOf, growthOf } from './shell-memory.ts';

export interface LinuxMetricsOptions {
  readonly portableProvider: SystemMetricsProvider;
  /** Reads a file of the kernel's process file system. */
  readonly readKernelFile?: (path: string) => Promise<string>;
}

/** Share of the last ten seconds in which work stood still for want of memory, in percent. */
const STALLED = { warning: 10, critical: 10 };

/** The usual page; where the kernel's are larger, swapping is counted too low. */
const PAGE_BYTES = 4096;

/** Adds what the Linux kernel tells: memory that programs can still get, swapping, and stalls for want of memory. */
export class LinuxSystemMetricsProvider implements SystemMetricsProvider {
  readonly #portable: SystemMetricsProvider;
  readonly #read: (path: string) => Promise<string>;
  readonly #capabilities: MetricCapabilities;
  #previous: { readonly sampledAtMs: number; readonly swappedOutBytes: number | null } | undefined;

  constructor({ portableProvider, readKernelFile = (path) => readFile(path, 'utf8') }: LinuxMetricsOptions) {
    this.#portable = portableProvider;
    this.#read = readKernelFile;
    this.#capabilities = Object.freeze({
      ...portableProvider.getCapabilities(),
      swap: true,
      reclaimableMemory: true,
      nativeMemoryPressure: true,
      pagingDeltas: true,
    });
  }

  async sample(): Promise<SystemMetricSnapshot> {
    const portable = await this.#portable.sample();
    const [memory, paging, stalls] = await Promise.all(
      ['/proc/meminfo', '/proc/vmstat', '/proc/pressure/memory'].map((path) =>
        // A kernel without pressure stall information has no such file.
        this.#read(path).catch(() => ''),
      ),
    );
    const swapTotal = figureIn(memory, 'SwapTotal:');
    const swapFree = figureIn(memory, 'SwapFree:');
    const swappedOutPages = figureIn(paging, 'pswpout');
    const current = {
      sampledAtMs: portable.sampledAtMs,
      swappedOutBytes: swappedOutPages === null ? null : swappedOutPages * PAGE_BYTES,
    };
    const previous = this.#previous;
    this.#previous = current;
    const elapsedMs = previous ? current.sampledAtMs - previous.sampledAtMs : null;
    return normalizeMetricSnapshot({
      ...portable,
      availableMemoryBytes: bytesOf(figureIn(memory, 'MemAvailable:')) ?? portable.availableMemoryBytes,
      swapUsedBytes: swapTotal === null || swapFree === null ? null : bytesOf(swapTotal - swapFree),
      swapDeltaBytes: growthOf(current.swappedOutBytes, previous?.swappedOutBytes, elapsedMs),
      sampleElapsedMs: elapsedMs,
      nativeMemoryPressure: stallLevel(stalls ?? ''),
      capabilities: this.#capabilities,
    });
  }

  getCapabilities(): MetricCapabilities {
    return this.#capabilities;
  }

  dispose(): Promise<void> {
    return this.#portable.dispose();
  }
}

function figureIn(text: string | undefined, label: string): number | null {
  const line = text?.split('\n').find((candidate) => candidate.startsWith(`${label} `));
  const figure = line?.slice(label.length).trim().split(' ')[0];
  return figure ? Number(figure) : null;
}

/** `some`: part of the work stood still; `full`: all of it did. */
function stallLevel(text: string): MemoryPressure {
  const share = (kind: string): number | null => {
    const found = new RegExp(`^${kind} avg10=([\\d.]+)`, 'm').exec(text)?.[1];
    return found === undefined ? null : Number(found);
  };
  const some = share('some');
  if (some === null) return 'unknown';
  if ((share('full') ?? 0) >= STALLED.critical) return 'critical';
  return some >= STALLED.warning ? 'warning' : 'normal';
}
