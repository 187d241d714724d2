import { powershellPath } from '../../config/system-tools.ts';
import { finiteOrNull } from './metric-snapshot.ts';
import type { OwnedProcess } from './owned-process-registry.ts';
import { type RunTool, runTool } from './run-tool.ts';

const OUTPUT_LIMIT = 16 * 1024;

/** The children's processor use, in percent of one core. Rejects when it cannot be read. */
export async function macosHelperCpuPercent(
  entries: readonly OwnedProcess[],
  run: RunTool = runTool,
): Promise<number> {
  return sumOfPs('%cpu=', entries, run);
}

export async function unixHelperResidentBytes(
  entries: readonly OwnedProcess[],
  run: RunTool = runTool,
): Promise<number> {
  return (await sumOfPs('rss=', entries, run)) * 1024;
}

/** The children's processor time since they started, in seconds. */
export async function windowsHelperCpuSeconds(
  entries: readonly OwnedProcess[],
  run: RunTool = runTool,
): Promise<number> {
  return sumOfPowershell('CPU', entries, run);
}

export async function windowsHelperWorkingSetBytes(
  entries: readonly OwnedProcess[],
  run: RunTool = runTool,
): Promise<number> {
  return sumOfPowershell('WorkingSet64', entries, run);
}

async function sumOfPs(column: string, entries: readonly OwnedProcess[], run: RunTool): Promise<number> {
  const pids = pidsOf(entries);
  if (!pids) return 0;
  const output = await run('/bin/ps', ['-o', column, '-p', pids], OUTPUT_LIMIT);
  return output.split('\n').reduce((sum, line) => sum + (finiteOrNull(line.trim()) ?? 0), 0);
}

async function sumOfPowershell(
  property: string,
  entries: readonly OwnedProcess[],
  run: RunTool,
): Promise<number> {
  const pids = pidsOf(entries);
  if (!pids) return 0;
  // As a text, a number has a point in every country; said as it is, the person's own sign.
  const script = `$p=Get-Process -Id ${pids} -ErrorAction SilentlyContinue;[string]($p|Measure-Object -Property ${property} -Sum).Sum`;
  const args = ['-NoLogo', '-NoProfile', '-NonInteractive', '-Command', script];
  return finiteOrNull((await run(powershellPath(), args, OUTPUT_LIMIT)).trim()) ?? 0;
}

const pidsOf = (entries: readonly OwnedProcess[]): string =>
  entries
    .map(({ pid }) => pid)
    .filter((pid) => Number.isInteger(pid) && pid > 0)
    .join(',');
