import type { Application } from '@korvano/platform/application.ts';

/** What the configuration asks of the running program. */
export type RunningApplication = Pick<Application, 'isPackaged' | 'installFolder' | 'getUserDataFolder'>;

/** Its threads and processes inherit the environment, and know by this what runs. */
const VARIABLE = 'KORVANO_RUNNING_APPLICATION';

let running: RunningApplication | undefined;

/**
 * Called once, before anything asks which build this is, and after the data folder has its place. Plain scripts and tests
 * never call it.
 */
export function setRunningApplication(application: RunningApplication | undefined): void {
  running = application;
  if (application) process.env[VARIABLE] = JSON.stringify(describe(application));
  else delete process.env[VARIABLE];
}

/** None in a plain script or a test. */
export const runningApplication = (): RunningApplication | undefined => (running ??= inheritedApplication());

const describe = (application: RunningApplication) => ({
  isPackaged: application.isPackaged,
  installFolder: application.installFolder,
  userDataFolder: application.getUserDataFolder(),
});

function inheritedApplication(): RunningApplication | undefined {
  const told = process.env[VARIABLE];
  if (!told) return undefined;
  const { userDataFolder, ...application } = JSON.parse(told) as ReturnType<typeof describe>;
  return { ...application, getUserDataFolder: () => userDataFolder };
}
