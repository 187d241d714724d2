import type { DiagnosticLogService } from '../services/diagnostic-log/diagnostic-log-service.ts';
import type { Services } from './build-steps.ts';
import { stackOf } from './crash-handlers.ts';
import { QUIT_STEPS, type QuitStep } from './quit-steps.ts';

const DEFAULT_TIMEOUT_MS = 12_000;

type Log = Pick<DiagnosticLogService, 'error'>;

interface QuitOptions {
  diagnosticLog: Log;
  services: () => Services | undefined;
  exit: (code: number) => void;
  /** Called when the quit is certain. */
  makeWay?: () => void;
  /** Asks the person, where a quit would lose something of theirs; quits when it fails. */
  confirm?: (services: Services) => Promise<boolean>;
  /** The system ends the application: nobody is asked, and an open question counts no more. */
  isEndedBySystem?: () => boolean;
  steps?: readonly QuitStep[];
  defaultTimeoutMs?: number;
}

/** The limit of a step that states none. */
export function quitCleanupTimeout(env: NodeJS.ProcessEnv = process.env): number {
  return Number(env['KORVANO_QUIT_CLEANUP_TIMEOUT_MS'] || DEFAULT_TIMEOUT_MS);
}

/**
 * Answers the application's quit event. The first request that the person lets pass runs every step and then ends the
 * process with status 0; those that come meanwhile are held and change nothing.
 */
export function createQuitHandler(options: QuitOptions): (event: { hold(): void }) => void {
  const { diagnosticLog, services, exit, confirm, steps = QUIT_STEPS, defaultTimeoutMs } = options;
  let state: 'running' | 'asking' | 'quitting' = 'running';
  const quit = () => {
    if (state === 'quitting') return;
    state = 'quitting';
    options.makeWay?.();
    void runSteps(steps, services(), diagnosticLog, defaultTimeoutMs).finally(() => exit(0));
  };
  return (event) => {
    event.hold();
    const built = services();
    if (!built || !confirm || options.isEndedBySystem?.()) return quit();
    if (state !== 'running') return;
    state = 'asking';
    void confirm(built)
      .catch(() => true)
      .then((isAgreed) => {
        if (isAgreed) quit();
        else if (state === 'asking') state = 'running';
      });
  };
}

async function runSteps(
  steps: readonly QuitStep[],
  services: Services | undefined,
  diagnosticLog: Log,
  defaultTimeoutMs = quitCleanupTimeout(),
): Promise<void> {
  const progress = { drained: true };
  for (const step of steps) {
    const { label, timeoutMs = defaultTimeoutMs } = step;
    await runQuitCleanupStep(label, () => step.run(services, progress), timeoutMs, diagnosticLog);
  }
}

/** Resolves when the task has finished, has failed or has had its time, whichever comes first. Never rejects. */
export async function runQuitCleanupStep(
  label: string,
  task: () => unknown,
  timeoutMs: number,
  diagnosticLog: Log,
): Promise<void> {
  let timer: NodeJS.Timeout | undefined;
  const limit = new Promise<string>((resolve) => {
    timer = setTimeout(() => resolve(`timed out after ${timeoutMs}ms; continuing shutdown.`), timeoutMs);
  });
  const outcome = Promise.resolve()
    .then(task)
    .then(
      () => undefined,
      (error: unknown) => `failed: ${stackOf(error)}`,
    );
  const problem = await Promise.race([outcome, limit]);
  clearTimeout(timer);
  if (problem) diagnosticLog.error(`[quit] ${label} ${problem}`);
}
