import { expect, test } from 'vitest';
import {
  createReleaseVersionManifest,
  detectReleaseChannel,
  type ReleaseChannel,
  validateVersionForChannel,
} from './release-version.ts';

test.each([
  ['0.2.0-beta.1', undefined, 'beta'],
  ['0.2.0-betamax.1', undefined, 'stable'],
  ['0.2.0', ' Beta ', 'beta'],
])('version %s with the channel %j belongs to %s', (version, explicit, channel) => {
  expect(detectReleaseChannel(version, explicit)).toBe(channel);
});

test.each<[string, ReleaseChannel, string]>([
  ['0.2.0-rc.1', 'stable', 'Stable releases must use plain SemVer'],
  ['0.2.0+7', 'stable', 'Stable releases must use plain SemVer'],
  ['0.2.0', 'beta', 'Beta releases must use a beta prerelease version'],
  ['v0.2.0', 'dev', 'Package version "v0.2.0" is not valid SemVer'],
  ['01.2.0', 'dev', 'is not valid SemVer'],
])('version %s is refused for %s', (version, channel, message) => {
  expect(() => validateVersionForChannel(version, channel)).toThrow(message);
});

test('a manifest points to the feed of its channel', () => {
  const facts = { appName: 'Korvano', packageName: 'korvano', commit: 'c', branch: 'b', dirty: false };
  const manifest = createReleaseVersionManifest({
    ...facts,
    version: ' 1.3.0-beta.2 ',
    releaseOrigin: 'https://downloads.example//',
    buildTarget: 'desktop',
    builtAt: '2026-01-01T00:00:00.000Z',
  });
  expect(manifest).toMatchObject({ releaseTag: 'v1.3.0-beta.2', releaseChannel: 'beta' });
  expect(manifest.updateFeed.mac).toBe('https://downloads.example/releases/beta/latest-mac.yml');
  expect(() => detectReleaseChannel('1.0.0', 'nightly')).toThrow(
    'Invalid release channel "nightly". Expected one of: dev, beta, stable.',
  );
});
