import type { Application } from '@korvano/platform/application.ts';

/** What the configuration asks of the running program. */
export type RunningApplication = Pick<Application, 'isPackaged' | 'installFolder' | 'getUserDataFolder'>;

let running: RunningApplication | undefined;

/** Called once, before anything asks which build this is. Plain scripts and tests never call it. */
export function setRunningApplication(application: RunningApplication | undefined): void {
  running = application;
}

/** None in a plain script or a test. */
export const runningApplication = (): RunningApplication | undefined => running;
