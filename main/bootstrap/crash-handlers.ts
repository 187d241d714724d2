import { inspect } from 'node:util';
import type { Application } from '@korvano/platform/application.ts';
import type { DiagnosticLogService } from '../services/diagnostic-log/diagnostic-log-service.ts';
import type { MainWindow } from './main-window.ts';

const RENDER_CRASH_LIMIT = 3;
const RENDER_CRASH_WINDOW_MS = 30_000;

type Log = Pick<DiagnosticLogService, 'error'>;

/** What the log keeps of a thrown value. */
export const stackOf = (error: unknown): string =>
  error instanceof Error && error.stack ? error.stack : inspect(error);

/** Errors that nobody caught are logged, and the process goes on: the vault may hold unsaved work. */
export function logUncaughtErrors(diagnosticLog: Log): void {
  process.on('uncaughtException', (error) => {
    console.error('[main] Uncaught exception:', error);
    diagnosticLog.error(`Uncaught exception: ${stackOf(error)}`);
  });
  process.on('unhandledRejection', (reason) => {
    console.error('[main] Unhandled rejection:', reason);
    diagnosticLog.error(`Unhandled rejection: ${stackOf(reason)}`);
  });
}

/** Logs every process that is gone, and reloads the main window's page unless it keeps crashing. */
export function handleGoneProcesses(
  application: Application,
  diagnosticLog: Log,
  mainWindow: () => MainWindow | undefined,
): void {
  const mayReload = reloadAllowance();
  application.on('page-gone', (page, { reason, exitCode }) => {
    diagnosticLog.error(`Renderer process gone: reason=${reason} exitCode=${exitCode}`);
    if (!mainWindow()?.owns(page)) return;
    if (mayReload(Date.now())) page.reload();
    else diagnosticLog.error('Renderer crash-looped; not auto-reloading.');
  });
  application.on('child-process-gone', ({ type, reason, exitCode }) => {
    diagnosticLog.error(`Child process gone: type=${type} reason=${reason} exitCode=${exitCode}`);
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
