import { isStoreBuildTarget } from '@korvano/shared/build-target.ts';
import type { ReleaseManifest } from '@korvano/shared/updates-kit/release-version.ts';

type Build = Pick<ReleaseManifest, 'buildTarget'> | null | undefined;

/** Whether this build gets its updates from a store. */
export const isStoreBuild = (release: Build): boolean => isStoreBuildTarget(release?.buildTarget);
