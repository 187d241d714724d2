export const VALID_RELEASE_CHANNELS = ['dev', 'beta', 'stable'] as const;
export type ReleaseChannel = (typeof VALID_RELEASE_CHANNELS)[number];

export interface SemanticVersion {
  readonly version: string;
  readonly major: number;
  readonly minor: number;
  readonly patch: number;
  /** Empty when the version has none. */
  readonly prerelease: string;
  /** Empty when the version has none. */
  readonly build: string;
}

export interface SourceFacts {
  readonly commit: string;
  readonly branch: string;
  readonly dirty: boolean;
}

export interface UpdateFeed {
  readonly provider: 'r2';
  readonly baseUrl: string;
  readonly mac: string;
  readonly windows: string;
}

/** What a build says about itself: packed with it, so that its channel and its feed never change. */
export interface ReleaseManifest extends SourceFacts {
  readonly schemaVersion: 1;
  readonly appName: string;
  readonly packageName: string;
  readonly version: string;
  readonly semver: {
    readonly major: number;
    readonly minor: number;
    readonly patch: number;
    readonly prerelease: string | null;
    readonly build: string | null;
  };
  readonly releaseChannel: ReleaseChannel;
  readonly releaseTag: string;
  readonly buildTarget: string;
  readonly builtAt: string;
  readonly updateFeed: UpdateFeed;
}

export interface ReleaseManifestOptions extends SourceFacts {
  readonly appName: string;
  readonly packageName: string;
  readonly version: string;
  /** Without one the version decides. */
  readonly releaseChannel?: string | undefined;
  readonly releaseOrigin: string;
  /** Replaces the channel's address under the origin. */
  readonly releaseBaseUrl?: string | undefined;
  readonly buildTarget: string;
  readonly builtAt: string;
}

const NUMBER = '(0|[1-9]\\d*)';
const IDENTIFIERS = '([0-9A-Za-z-]+(?:\\.[0-9A-Za-z-]+)*)';
const SEMVER = new RegExp(`^${NUMBER}\\.${NUMBER}\\.${NUMBER}(?:-${IDENTIFIERS})?(?:\\+${IDENTIFIERS})?$`);

export function parseSemver(version: string): SemanticVersion | undefined {
  const match = SEMVER.exec(version.trim());
  if (!match) return undefined;
  const [text, major, minor, patch, prerelease = '', build = ''] = match;
  return {
    version: text,
    major: Number(major),
    minor: Number(minor),
    patch: Number(patch),
    prerelease,
    build,
  };
}

/** Throws for anything but one of the three channels. */
export function validateReleaseChannel(channel: string): ReleaseChannel {
  const valid = VALID_RELEASE_CHANNELS.find((name) => name === channel);
  if (valid) return valid;
  throw new Error(
    `Invalid release channel "${channel}". Expected one of: ${VALID_RELEASE_CHANNELS.join(', ')}.`,
  );
}

/** The explicit channel when there is one, else the one that the version's pre-release names. */
export function detectReleaseChannel(version: string, explicitChannel = ''): ReleaseChannel {
  const explicit = explicitChannel.trim().toLowerCase();
  if (explicit) return validateReleaseChannel(explicit);
  return isBeta(parseSemver(version)) ? 'beta' : 'stable';
}

/** Throws when the version is not valid or is not one that the channel may carry. */
export function validateVersionForChannel(version: string, channel: ReleaseChannel): SemanticVersion {
  const parsed = parseSemver(version);
  if (!parsed)
    throw new Error(
      `Package version "${version}" is not valid SemVer. Use versions like 0.2.0-beta.1 or 0.2.0.`,
    );
  if (channel === 'stable' && (parsed.prerelease || parsed.build))
    throw new Error('Stable releases must use plain SemVer, for example 0.2.0.');
  if (channel === 'beta' && !isBeta(parsed))
    throw new Error('Beta releases must use a beta prerelease version, for example 0.2.0-beta.1.');
  return parsed;
}

export function defaultReleaseBaseUrl(channel: ReleaseChannel, origin: string): string {
  if (!origin) throw new Error('A release origin is required to build the update feed URL.');
  return `${withoutTrailingSlashes(origin)}/releases/${channel}`;
}

export function buildUpdateFeed(address: string): UpdateFeed {
  const baseUrl = withoutTrailingSlashes(address);
  return { provider: 'r2', baseUrl, mac: `${baseUrl}/latest-mac.yml`, windows: `${baseUrl}/latest.yml` };
}

/** Throws when the channel or the version is not valid. */
export function createReleaseVersionManifest(options: ReleaseManifestOptions): ReleaseManifest {
  const version = options.version.trim();
  const releaseChannel = detectReleaseChannel(version, options.releaseChannel);
  const parsed = validateVersionForChannel(version, releaseChannel);
  const baseUrl = options.releaseBaseUrl || defaultReleaseBaseUrl(releaseChannel, options.releaseOrigin);
  return {
    schemaVersion: 1,
    appName: options.appName,
    packageName: options.packageName,
    version,
    semver: {
      major: parsed.major,
      minor: parsed.minor,
      patch: parsed.patch,
      prerelease: parsed.prerelease || null,
      build: parsed.build || null,
    },
    releaseChannel,
    releaseTag: `v${version}`,
    buildTarget: options.buildTarget,
    commit: options.commit,
    branch: options.branch,
    dirty: options.dirty,
    builtAt: options.builtAt,
    updateFeed: buildUpdateFeed(baseUrl),
  };
}

function isBeta(version: SemanticVersion | undefined): boolean {
  return version?.prerelease.split('.').includes('beta') ?? false;
}

function withoutTrailingSlashes(address: string): string {
  let end = address.length;
  while (address[end - 1] === '/') end -= 1;
  return address.slice(0, end);
}
