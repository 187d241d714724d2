import { readFileSync } from 'node:fs';
import { platform, release } from 'node:os';

/** Where macOS says which version it is. */
const MACOS_VERSION_FILE = '/System/Library/CoreServices/SystemVersion.plist';

/** As the system calls itself: on macOS "14.5", elsewhere, and where that is not told, the kernel's release. */
export function systemVersion(
  system: NodeJS.Platform = platform(),
  read: (path: string) => string = (path) => readFileSync(path, 'utf8'),
): string {
  if (system !== 'darwin') return release();
  try {
    const [, version] = /<key>ProductVersion<\/key>\s*<string>([^<]+)</.exec(read(MACOS_VERSION_FILE)) ?? [];
    return version ?? release();
  } catch {
    return release();
  }
}
