import type { SystemTooOld } from '@korvano/shared/bridge/updates.ts';
import { gt, valid } from '@korvano/shared/updates-kit/semver-lite.ts';
import type { UpdateInfo } from './update-client.ts';

/** What a newer release needs that this system does not have; null when it would run. */
export function systemTooOldFor(
  { version, minimumSystemVersion = '' }: UpdateInfo,
  {
    installed,
    systemVersion,
    platform,
  }: { readonly installed: string; readonly systemVersion: string; readonly platform: string },
): SystemTooOld | null {
  if (!valid(version) || !valid(installed) || !gt(version, installed)) return null;
  const [floor, current] = [minimumSystemVersion, systemVersion].map(completed);
  if (!floor || !current || !gt(floor, current)) return null;
  const macos = platform === 'darwin' ? darwinToMacos(minimumSystemVersion) : null;
  return { version, minimumSystemVersion: minimumSystemVersion.trim(), macos };
}

/** "24" and "24.1" name versions of systems too. */
const completed = (version: string): string | undefined =>
  ['', '.0', '.0.0'].map((ending) => version.trim() + ending).find(valid);

/** The macOS that people know by the version of its kernel. */
export function darwinToMacos(darwin: string): string | null {
  const major = Number.parseInt(darwin, 10);
  if (!(major >= 20)) return null;
  return String(major <= 24 ? major - 9 : major + 1);
}
