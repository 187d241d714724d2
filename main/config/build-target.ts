import { isMacAppStoreTarget, isStoreBuildTarget } from '@korvano/shared/build-target.ts';
import { isUnpackagedRun } from './dev-build.ts';
import { type RunningApplication, runningApplication } from './running-application.ts';

type Build = Pick<RunningApplication, 'isPackaged' | 'installFolder' | 'storeBuild'>;

export function isMacAppStoreBuild(application?: Build, env?: NodeJS.ProcessEnv): boolean {
  return isMacAppStoreTarget(buildTarget(application, env));
}

export function isStoreBuild(application?: Build, env?: NodeJS.ProcessEnv): boolean {
  return isStoreBuildTarget(buildTarget(application, env));
}

/** A packaged copy never becomes a store build by its environment. */
function buildTarget(
  application: Build | undefined = runningApplication(),
  env: NodeJS.ProcessEnv = process.env,
): string {
  if (application?.storeBuild) return application.storeBuild;
  return isUnpackagedRun(application) ? (env['KORVANO_BUILD_TARGET'] ?? '') : '';
}
