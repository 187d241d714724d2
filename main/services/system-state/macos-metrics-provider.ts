import type { MemoryPressure, MetricCapabilities, SystemMetricSnapshot } from './metric-snapshot.ts';
import type { SystemMetricsProvider } from './metrics-provider.ts';
import {
  enrichWithShellMemory,
  growthOf,
  readOptionalSystemMemory,
  type SystemMemoryReader,
} from './shell-memory.ts';
import { readVmStatSnapshot, type VmStatSnapshot } from './vm-stat.ts';

export interface MacOsMetricsOptions {
  readonly portableProvider: SystemMetricsProvider;
  readonly readSystemMemoryInfo?: SystemMemoryReader;
  readonly readThermalState?: () => string;
  readonly readVmStatSnapshot?: () => Promise<VmStatSnapshot | null>;
  /** Stands in for the paging figures where only the available memory is known. */
  readonly readAvailableMemoryBytes?: () => number | null;
  readonly readNativeMemoryPressure?: () => Promise<MemoryPressure>;
}

interface PagingReading extends VmStatSnapshot {
  readonly sampledAtMs: number;
}

export class MacOsSystemMetricsProvider implements SystemMetricsProvider {
  readonly #options: MacOsMetricsOptions;
  readonly #readPaging: () => Promise<VmStatSnapshot | null>;
  readonly #capabilities: MetricCapabilities;
  #previous: PagingReading | undefined;

  constructor(options: MacOsMetricsOptions) {
    this.#options = options;
    const { readAvailableMemoryBytes } = options;
    this.#readPaging =
      options.readVmStatSnapshot ??
      (readAvailableMemoryBytes
        ? async () => ({ availableMemoryBytes: readAvailableMemoryBytes() })
        : () => readVmStatSnapshot());
    const hasMemoryInfo = options.readSystemMemoryInfo !== undefined;
    this.#capabilities = Object.freeze({
      ...options.portableProvider.getCapabilities(),
      swap: hasMemoryInfo,
      thermal: true,
      systemMemoryInfo: hasMemoryInfo,
      reclaimableMemory: true,
      nativeMemoryPressure: true,
      pagingDeltas: true,
    });
  }

  async sample(): Promise<SystemMetricSnapshot> {
    const options = this.#options;
    const portable = await options.portableProvider.sample();
    const errors = [...portable.errors];
    const memory = await readOptionalSystemMemory(options.readSystemMemoryInfo, errors);
    const before = this.#previous;
    const paging = await this.#samplePaging(portable.sampledAtMs, errors);
    const elapsedMs = paging && before ? paging.sampledAtMs - before.sampledAtMs : null;
    return enrichWithShellMemory(portable, memory, {
      availableMemoryBytes: paging?.availableMemoryBytes ?? portable.availableMemoryBytes,
      swapDeltaBytes: growthOf(paging?.swapOutBytes, before?.swapOutBytes, elapsedMs),
      pageOutDeltaBytes: growthOf(paging?.pageOutBytes, before?.pageOutBytes, elapsedMs),
      sampleElapsedMs: elapsedMs,
      nativeMemoryPressure: await options.readNativeMemoryPressure?.(),
      thermalState: options.readThermalState?.(),
      capabilities: this.#capabilities,
      errors,
    });
  }

  getCapabilities(): MetricCapabilities {
    return this.#capabilities;
  }

  dispose(): Promise<void> {
    return this.#options.portableProvider.dispose();
  }

  async #samplePaging(sampledAtMs: number, errors: string[]): Promise<PagingReading | undefined> {
    const reading = await this.#readPaging().catch(() => {
      errors.push('macos_vm_stat_unavailable');
      return null;
    });
    this.#previous = reading ? { sampledAtMs, ...reading } : undefined;
    return this.#previous;
  }
}
