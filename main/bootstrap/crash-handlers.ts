import { inspect } from 'node:util';
import type { Application } from '@korvano/platform/application.ts';
import type { DiagnosticLogService } from '../services/diagnostic-log/diagnostic-log-service.ts';
import type { CrashReportingService } from '../services/telemetry/crash-reporting-service.ts';
import type { Services } from './build-steps.ts';

const RENDER_CRASH_LIMIT = 3;
const RENDER_CRASH_WINDOW_MS = 30_000;

type Log = Pick<DiagnosticLogService, 'error'>;

/** What the log keeps of a thrown value, and of what caused it. */
export function stackOf(error: unknown): string {
  if (!(error instanceof Error && error.stack)) return inspect(error);
  return error.cause === undefined ? error.stack : `${error.stack}\nCaused by: ${stackOf(error.cause)}`;
}

/** Errors that nobody caught are logged, and the process goes on: the vault may hold unsaved work. */
export function logUncaughtErrors(
  diagnosticLog: Log,
  crashReporting: Pick<CrashReportingService, 'captureException'>,
): void {
  // Whoever read along may be gone, and telling them of that would fail again without end.
  for (const stream of [process.stdout, process.stderr]) stream.on('error', () => {});
  process.on('uncaughtException', (error) => {
    console.error('[main] Uncaught exception:', error);
    diagnosticLog.error(`Uncaught exception: ${stackOf(error)}`);
    crashReporting.captureException(error);
  });
  process.on('unhandledRejection', (reason) => {
    console.error('[main] Unhandled rejection:', reason);
    diagnosticLog.error(`Unhandled rejection: ${stackOf(reason)}`);
    crashReporting.captureException(reason);
  });
}

/** Logs every process that is gone, and reloads the main window's page unless it keeps crashing. */
export function handleGoneProcesses({
  application,
  diagnosticLog,
  crashReporting,
  services,
}: {
  readonly application: Application;
  readonly diagnosticLog: Log;
  readonly crashReporting: Pick<CrashReportingService, 'captureMessage'>;
  readonly services: () => Pick<Services, 'mainWindow' | 'analyticsService'> | undefined;
}): void {
  const mayReload = reloadAllowance();
  application.on('page-gone', (page, { reason, exitCode }) => {
    diagnosticLog.error(`Renderer process gone: reason=${reason} exitCode=${exitCode}`);
    services()?.analyticsService.track('renderer_crashed', { reason });
    crashReporting.captureMessage(`Renderer process gone: reason=${reason}`);
    // Until the services are built there is no window but the first.
    if (services()?.mainWindow.owns(page) === false) return;
    if (mayReload(Date.now())) page.reload();
    else diagnosticLog.error('Renderer crash-looped; not auto-reloading.');
  });
  application.on('child-process-gone', ({ type, reason, exitCode }) => {
    diagnosticLog.error(`Child process gone: type=${type} reason=${reason} exitCode=${exitCode}`);
    services()?.analyticsService.track('child_process_gone', { process_type: type, reason });
    crashReporting.captureMessage(`Child process gone: type=${type} reason=${reason}`);
  });
}

/** Three reloads in a window of 30 seconds, which the first crash after the last window opens. */
export function reloadAllowance(): (now: number) => boolean {
  let windowStart = 0;
  let crashes = 0;
  return (now) => {
    if (now - windowStart > RENDER_CRASH_WINDOW_MS) {
      windowStart = now;
      crashes = 0;
    }
    crashes += 1;
    return crashes <= RENDER_CRASH_LIMIT;
  };
}
