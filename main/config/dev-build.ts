import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type RunningApplication, runningApplication } from './running-application.ts';

type Build = Pick<RunningApplication, 'isPackaged' | 'installFolder'>;

const stamps = new WeakMap<Build, boolean>();

/** A package that was made for a developer: only its manifest says so, never the environment. */
export function isDevStampedBuild(application: Build | undefined = runningApplication()): boolean {
  if (!application) return false;
  const known = stamps.get(application);
  if (known !== undefined) return known;
  const stamped = readStamp(application.installFolder);
  stamps.set(application, stamped);
  return stamped;
}

/** Started from the source folder, or outside the application altogether (a script, a test). */
export function isUnpackagedRun(application: Build | undefined = runningApplication()): boolean {
  return !application?.isPackaged;
}

/** Whether this run may take developer conveniences. */
export function isDeveloperBuild(application: Build | undefined = runningApplication()): boolean {
  return isUnpackagedRun(application) || isDevStampedBuild(application);
}

/** A variable that only developers may set: none in a released build, whatever the environment holds. */
export function developerEnv(
  name: string,
  env: NodeJS.ProcessEnv = process.env,
  developerBuild = isDeveloperBuild(),
): string | undefined {
  return developerBuild ? env[name] : undefined;
}

function readStamp(installFolder: string): boolean {
  try {
    const manifest: unknown = JSON.parse(readFileSync(join(installFolder, 'package.json'), 'utf8'));
    return (manifest as { korvanoDevBuild?: unknown }).korvanoDevBuild === true;
  } catch {
    return false;
  }
}
