import os from 'node:os';
import {
  macosHelperCpuPercent,
  unixHelperResidentBytes,
  windowsHelperCpuSeconds,
  windowsHelperWorkingSetBytes,
} from './helper-usage.ts';
import type { OwnedProcess, OwnedProcessRegistry } from './owned-process-registry.ts';
import type { OwnedCpuReading } from './portable-metrics-provider.ts';
import { type RunTool, runTool } from './run-tool.ts';
import { createShellCpuMeter, type ReadShellProcesses } from './shell-cpu-meter.ts';

interface OwnedReaderOptions {
  readonly registry: OwnedProcessRegistry;
  readonly platform?: NodeJS.Platform;
  readonly run?: RunTool;
  /** Whether a document could have to wait. Else the children are left alone: to ask them takes a program's start. */
  readonly isReading?: () => boolean;
}

interface HelperShare {
  /** Percent of one core. */
  readonly percent: number;
  readonly confidence: 'high' | 'partial';
}

const UNMEASURED: HelperShare = { percent: 0, confidence: 'partial' };

/** The share of all CPUs that the application and its registered children used since the call before. */
export function createOwnedCpuReader(
  options: OwnedReaderOptions & {
    readonly readShellProcesses: ReadShellProcesses;
    readonly parallelism?: number;
    readonly now?: () => number;
  },
): () => Promise<OwnedCpuReading> {
  const { registry, platform = process.platform, run = runTool, now = Date.now } = options;
  const { isReading = () => true } = options;
  const parallelism = options.parallelism ?? os.availableParallelism();
  const readShellPercent = createShellCpuMeter(options.readShellProcesses, now);
  const readHelperShare = helperShareReader(platform, run, now);
  return async () => {
    const shellPercent = await readShellPercent();
    const entries = registry.snapshot();
    const { percent, confidence } =
      entries.length === 0 || isReading() ? await readHelperShare(entries) : UNMEASURED;
    const ratio =
      parallelism > 0 ? Math.min(1, Math.max(0, (shellPercent + percent) / (parallelism * 100))) : null;
    return { ratio, confidence };
  };
}

/** The registered children's resident bytes; null when they cannot be read, or need not be. */
export function createOwnedMemoryReader({
  registry,
  platform = process.platform,
  run = runTool,
  isReading = () => true,
}: OwnedReaderOptions): () => Promise<number | null> {
  // On Linux the shell's own processes already include every child.
  if (platform === 'linux') return async () => 0;
  const read = platform === 'win32' ? windowsHelperWorkingSetBytes : unixHelperResidentBytes;
  return async () => (isReading() ? read(registry.snapshot(), run).catch(() => null) : null);
}

function helperShareReader(
  platform: NodeJS.Platform,
  run: RunTool,
  now: () => number,
): (entries: readonly OwnedProcess[]) => Promise<HelperShare> {
  if (platform === 'linux') return async () => ({ percent: 0, confidence: 'high' });
  if (platform === 'win32') return windowsShareReader(run, now);
  if (platform !== 'darwin') return async () => UNMEASURED;
  return (entries) =>
    macosHelperCpuPercent(entries, run).then(
      (percent) => ({ percent, confidence: 'high' }),
      () => UNMEASURED,
    );
}

/** Windows tells cumulative seconds: two queries over the same children give their share. */
function windowsShareReader(
  run: RunTool,
  now: () => number,
): (entries: readonly OwnedProcess[]) => Promise<HelperShare> {
  let previous: { readonly children: string; readonly seconds: number; readonly atMs: number } | undefined;
  return async (entries) => {
    const children = entries
      .map(({ pid, startedAtMs }) => `${pid}:${startedAtMs}`)
      .sort()
      .join(',');
    const seconds = await windowsHelperCpuSeconds(entries, run).catch(() => null);
    if (seconds === null) return UNMEASURED;
    const before = previous;
    const current = { children, seconds, atMs: now() };
    previous = current;
    if (before?.children !== children || current.atMs <= before.atMs) return UNMEASURED;
    const elapsedSeconds = (current.atMs - before.atMs) / 1000;
    const percent = Math.max(0, ((seconds - before.seconds) / elapsedSeconds) * 100);
    return { percent, confidence: 'high' };
  };
}
