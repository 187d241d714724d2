import { randomUUID } from 'node:crypto';
import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { replaceFile } from './replace-file.ts';

export const INSTALL_ID_FILE_NAME = 'install-id.json';

const ATTEMPTS = 4;

const INSTALL_ID = /^[\da-f]{8}-[\da-f]{4}-[\da-f]{4}-[\da-f]{4}-[\da-f]{12}$/i;

/**
 * The id of this installation among the devices of a vault, made on the first start. Never throws: when it cannot be
 * stored, this run has an id of its own. Edits carry it in the clear; it proves nothing.
 */
export function readOrCreateInstallId(configDir: string): string {
  const path = join(configDir, INSTALL_ID_FILE_NAME);
  const installId = randomUUID();
  try {
    const stored = readInstallId(path);
    if (stored) return stored;
    mkdirSync(configDir, { recursive: true });
    const record = { installId, createdAt: new Date().toISOString() };
    // Another id after a power cut would cut this computer off from the history that it keeps for its phones.
    replaceFile(path, JSON.stringify(record, null, 2));
  } catch (error) {
    console.warn('[install-id] this run has an id of its own:', (error as Error).message);
  }
  return installId;
}

/** Nothing when there is none. Throws when the disk, asked again and again, doesn't tell: then the one that it has stays there. */
function readInstallId(path: string): string | undefined {
  for (let attempt = 1; ; attempt++)
    try {
      const { installId } = JSON.parse(readFileSync(path, 'utf8'));
      return INSTALL_ID.test(installId) ? String(installId) : undefined;
    } catch (error) {
      const { code } = error as NodeJS.ErrnoException;
      if (!code || code === 'ENOENT') return undefined;
      if (attempt === ATTEMPTS) throw error;
    }
}
