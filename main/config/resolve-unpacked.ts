import { existsSync } from 'node:fs';
import { sep } from 'node:path';

/** The one file that a package keeps the application's files in; those that must be real files lie beside it too. */
const ARCHIVE = 'app.asar';

/**
 * The path that another process, or the module loader, can open: that of the unpacked copy when the path points into
 * the packed archive and such a copy exists, else the path itself. Never throws.
 */
export function resolveUnpacked(path: string | null | undefined): string {
  const packed = String(path ?? '');
  const unpacked = packed.replace(`${sep}${ARCHIVE}${sep}`, () => `${sep}${ARCHIVE}.unpacked${sep}`);
  return unpacked !== packed && existsSync(unpacked) ? unpacked : packed;
}
