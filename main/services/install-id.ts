import { randomUUID } from 'node:crypto';
import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { replaceFile } from './replace-file.ts';

export const INSTALL_ID_FILE_NAME = 'install-id.json';

const INSTALL_ID = /^[\da-f]{8}-[\da-f]{4}-[\da-f]{4}-[\da-f]{4}-[\da-f]{12}$/i;

/**
 * The id of this installation among the devices of a vault, made on the first start. Never throws: when it cannot be
 * stored, this run has an id of its own. Edits carry it in the clear; it proves nothing.
 */
export function readOrCreateInstallId(configDir: string): string {
  const path = join(configDir, INSTALL_ID_FILE_NAME);
  const stored = readInstallId(path);
  if (stored) return stored;

  const installId = randomUUID();
  try {
    mkdirSync(configDir, { recursive: true });
    const record = { installId, createdAt: new Date().toISOString() };
    // Another id after a power cut would cut this computer off from the history that it keeps for its phones.
    replaceFile(path, JSON.stringify(record, null, 2));
  } catch (error) {
    console.warn("[install-id] could not persist this installation's id:", (error as Error).message);
  }
  return installId;
}

function readInstallId(path: string): string | undefined {
  try {
    const { installId } = JSON.parse(readFileSync(path, 'utf8'));
    return INSTALL_ID.test(installId) ? String(installId) : undefined;
  } catch {
    return undefined;
  }
}
