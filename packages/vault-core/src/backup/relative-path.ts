/**
 * The safe form of a path inside a backup: segments joined by "/", none of which leads out of the folder that
 * the backup is unpacked into. A backup is a file from anywhere, so whatever could name another place throws.
 */
export function normalizeRelativePath(value: string | null | undefined): string {
  const path = String(value ?? '')
    .trim()
    .replaceAll('\\', '/');
  if (path === '') throw new Error('Backup contains a file with no path.');
  if (/^(?:\/|[A-Za-z]:)/.test(path)) throw new Error(`Backup contains an absolute path: ${path}`);

  const segments = path.split('/').filter((segment) => segment !== '' && segment !== '.');
  if (segments.includes('..')) throw new Error(`Backup contains a path that escapes the backup: ${path}`);
  // A colon names a drive or an alternate data stream; no file of a vault has one.
  if (segments.some((segment) => segment.includes(':') || segment.includes('\0'))) {
    throw new Error(`Backup contains an absolute or unsafe path: ${path}`);
  }
  if (segments.length === 0) throw new Error('Backup contains a file with no path.');
  return segments.join('/');
}
