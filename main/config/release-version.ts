import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Application } from '@korvano/platform/application.ts';
import { RELEASE_ORIGIN } from '@korvano/shared/maker.ts';
import {
  createReleaseVersionManifest,
  type ReleaseManifest,
} from '@korvano/shared/updates-kit/release-version.ts';

const FIXED_FACTS = {
  appName: 'Korvano',
  packageName: 'korvano',
  commit: 'unknown',
  branch: 'unknown',
  dirty: false,
};

type Build = Pick<Application, 'isPackaged' | 'installFolder' | 'version'>;

/**
 * The manifest that the running build was packed with. An unpackaged run, and a package that has lost its manifest,
 * compute one; for a package the environment is ignored, so that nothing in it can point updates elsewhere.
 */
export function getReleaseVersionManifest(
  application: Build,
  env: NodeJS.ProcessEnv = process.env,
): ReleaseManifest {
  const packed = application.isPackaged ? readPackedManifest(application.installFolder) : undefined;
  if (packed) return packed;
  const sources = application.isPackaged ? {} : env;
  return createReleaseVersionManifest({
    ...FIXED_FACTS,
    version: application.version,
    releaseChannel: sources['KORVANO_RELEASE_CHANNEL'] || (application.isPackaged ? undefined : 'dev'),
    releaseOrigin: sources['KORVANO_RELEASE_ORIGIN'] || RELEASE_ORIGIN,
    releaseBaseUrl: sources['KORVANO_RELEASE_BASE_URL'],
    buildTarget: sources['KORVANO_BUILD_TARGET'] || (application.isPackaged ? 'desktop' : 'dev'),
    builtAt: new Date().toISOString(),
  });
}

/** None in an unpackaged run, and in a package that has lost it. */
export function readPackedManifest(installFolder: string): ReleaseManifest | undefined {
  try {
    return JSON.parse(
      readFileSync(join(installFolder, 'dist/release-version.json'), 'utf8'),
    ) as ReleaseManifest;
  } catch {
    return undefined;
  }
}
