import type { Application } from '@korvano/platform/application.ts';
import type { ReadShellProcesses, ShellProcessMetric } from './shell-cpu-meter.ts';

/**
 * macOS and Windows: gives a function that reads this process and, while documents are being read, those that draw its
 * windows. What else it has started is in the registry.
 */
export function createOwnProcessReader(
  application: Pick<Application, 'readWindowProcesses'>,
  isReading: () => boolean,
): ReadShellProcesses {
  return async () => [readSelf(), ...(isReading() ? await application.readWindowProcesses() : [])];
}

function readSelf(): ShellProcessMetric {
  const { user, system } = process.cpuUsage();
  return { pid: process.pid, cpuSeconds: (user + system) / 1e6 };
}
