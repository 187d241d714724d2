import systemOs from 'node:os';
import {
  type MetricCapabilities,
  normalizeMetricSnapshot,
  type OwnedCpuConfidence,
  type SystemMetricSnapshot,
} from './metric-snapshot.ts';
import type { SystemMetricsProvider } from './metrics-provider.ts';

export interface OwnedCpuReading {
  /** Share of all CPUs. */
  readonly ratio: number | null;
  readonly confidence: OwnedCpuConfidence;
}

export type OperatingSystem = Pick<typeof systemOs, 'cpus' | 'loadavg' | 'totalmem' | 'freemem'> & {
  availableParallelism?: () => number;
};

export interface PortableMetricsOptions {
  readonly os?: OperatingSystem;
  readonly now?: () => number;
  readonly platform?: NodeJS.Platform;
  /** Resident bytes of the application's own processes. */
  readonly readAppResidentBytes?: () => number;
  /** Resident bytes of the registered child processes. */
  readonly readOwnedResidentBytes?: () => number | null | Promise<number | null>;
  readonly readModelResidentBytes?: () => number | null;
  readonly readOwnedCpuRatio?: () =>
    | OwnedCpuReading
    | number
    | null
    | Promise<OwnedCpuReading | number | null>;
}

interface CpuTimes {
  readonly idle: number;
  readonly total: number;
}

/** What every operating system tells. */
export class PortableSystemMetricsProvider implements SystemMetricsProvider {
  readonly #options: PortableMetricsOptions;
  readonly #os: OperatingSystem;
  readonly #platform: NodeJS.Platform;
  readonly #capabilities: MetricCapabilities;
  #previousTimes: CpuTimes | undefined;

  constructor(options: PortableMetricsOptions = {}) {
    this.#options = options;
    this.#os = options.os ?? systemOs;
    this.#platform = options.platform ?? process.platform;
    this.#capabilities = Object.freeze({
      availableMemory: true,
      appResidentMemory: true,
      modelResidentMemory: true,
      normalizedLoad: true,
      ownedCpu: options.readOwnedCpuRatio !== undefined,
      swap: false,
      thermal: false,
    });
  }

  async sample(): Promise<SystemMetricSnapshot> {
    const options = this.#options;
    const logicalCpuCount = this.#os.cpus().length;
    const parallelism = this.#os.availableParallelism?.() ?? logicalCpuCount;
    const normalizedLoad = this.#utilisation() ?? this.#loadAverage(parallelism);
    const ownBytes = (options.readAppResidentBytes ?? (() => process.memoryUsage.rss()))();
    const childBytes = Number(await options.readOwnedResidentBytes?.());
    const owned = ownedCpuReading(await options.readOwnedCpuRatio?.());
    return normalizeMetricSnapshot({
      sampledAtMs: (options.now ?? Date.now)(),
      platform: this.#platform,
      logicalCpuCount,
      availableParallelism: parallelism,
      totalMemoryBytes: this.#os.totalmem(),
      availableMemoryBytes: this.#os.freemem(),
      appResidentBytes: Number.isFinite(childBytes) && childBytes > 0 ? ownBytes + childBytes : ownBytes,
      modelResidentBytes: options.readModelResidentBytes?.(),
      normalizedLoad,
      ownedCpuRatio: owned.ratio,
      ownedCpuConfidence: owned.confidence,
      capabilities: this.#capabilities,
    });
  }

  getCapabilities(): MetricCapabilities {
    return this.#capabilities;
  }

  async dispose(): Promise<void> {}

  /** The busy share of all CPUs since the sample before; none on the first. */
  #utilisation(): number | undefined {
    const times = cpuTimes(this.#os.cpus());
    const previous = this.#previousTimes;
    this.#previousTimes = times;
    if (!times || !previous || times.total <= previous.total) return undefined;
    const idle = (times.idle - previous.idle) / (times.total - previous.total);
    return Math.min(1, Math.max(0, 1 - idle));
  }

  #loadAverage(parallelism: number): number | null {
    const lastMinute = this.#os.loadavg()[0];
    if (this.#platform === 'win32' || !Number.isFinite(lastMinute) || parallelism <= 0) return null;
    return Number(lastMinute) / parallelism;
  }
}

function cpuTimes(cpus: ReturnType<OperatingSystem['cpus']>): CpuTimes | undefined {
  let idle = 0;
  let total = 0;
  for (const { times } of cpus) {
    idle += times.idle;
    total += times.user + times.nice + times.sys + times.idle + times.irq;
  }
  return total > 0 ? { idle, total } : undefined;
}

function ownedCpuReading(value: OwnedCpuReading | number | null | undefined): OwnedCpuReading {
  if (typeof value === 'number' && Number.isFinite(value)) return { ratio: value, confidence: 'partial' };
  return typeof value === 'object' && value ? value : { ratio: null, confidence: 'unavailable' };
}
