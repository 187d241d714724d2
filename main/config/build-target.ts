/*
 * Tells whether this build is meant for the Mac App Store, or for a store in general. Both
 * questions get the target's text from `buildTarget` and leave its meaning to the shared
 * predicates.
 */
import { isMacAppStoreTarget, isStoreBuildTarget } from '@korvano/shared/build-target.ts';
import { isUnpackagedRun } from './dev-build.ts';
import { readPackedManifest } from './release-version.ts';
import { type RunningApplication, runningApplication } from './running-application.ts';

type Build = Pick<RunningApplication, 'isPackaged' | 'installFolder'>;

export function isMacAppStoreBuild(application?: Build, env?: NodeJS.ProcessEnv): boolean {
  return isMacAppStoreTarget(buildTarget(application, env));
}

export function isStoreBuild(application?: Build, env?: NodeJS.ProcessEnv): boolean {
  return isStoreBuildTarget(buildTarget(application, env));
}

/** A packaged copy is for the store that it was packed for: its environment never makes it another's. */
function buildTarget(
  application: Build | undefined = runningApplication(),
  env: NodeJS.ProcessEnv = process.env,
): string {
  // Without an application, as in a script, there is no install folder to read, so the variable
  // decides.
  if (!application || isUnpackagedRun(application)) return env['KORVANO_BUILD_TARGET'] ?? '';
  // A missing manifest or target gives an empty text and never falls back to the environment.
  return readPackedManifest(application.installFolder)?.buildTarget ?? '';
}
