import { createHash } from 'node:crypto';
import { join } from 'node:path';
import { isRecord } from '@korvano/shared/json/records.ts';
import type { BackupManifest } from '@korvano/vault-core/backup/bundle.ts';
import type { FlushedCopies } from './copy-files.ts';
import { assertOrdinaryFile, readOrdinaryText } from './ordinary-file.ts';

export const MANIFEST = 'manifest.json';
/**
 * The same text once more, with its digest: without the manifest nothing of a backup can be restored, and a drive that ages
 * loses single spots. It proves nothing that the manifest itself doesn't: whoever may change one may change both.
 */
export const SPARE_MANIFEST = 'manifest-copy.json';

const digestOf = (text: string): string => createHash('sha256').update(text).digest('hex');

/** The manifest comes last, because it makes the folder a backup. */
export async function writeManifest(
  folder: string,
  manifest: BackupManifest,
  copies: FlushedCopies,
): Promise<void> {
  const text = JSON.stringify(manifest, null, 2);
  const spare = JSON.stringify({ sha256: digestOf(text), text });
  await copies.writeFile(join(folder, SPARE_MANIFEST), Buffer.from(spare));
  await copies.writeFile(join(folder, MANIFEST), Buffer.from(text));
}

/** What the folder's manifest says. `isMended` when it or its copy is damaged, and the other one stood in. */
export function readManifestFile(folder: string): { readonly manifest: unknown; readonly isMended: boolean } {
  assertOrdinaryFile(folder, MANIFEST);
  const spare = readSpare(folder);
  if (spare === undefined)
    return { manifest: JSON.parse(readOrdinaryText(folder, MANIFEST)), isMended: false };
  const text = spare ?? readOrdinaryText(folder, MANIFEST);
  return { manifest: JSON.parse(text), isMended: spare === null || !isWritten(folder, text) };
}

/** Undefined in a backup of an earlier build, null when it is damaged. */
function readSpare(folder: string): string | null | undefined {
  try {
    const spare: unknown = JSON.parse(readOrdinaryText(folder, SPARE_MANIFEST));
    if (!isRecord(spare) || typeof spare['text'] !== 'string') return null;
    return spare['sha256'] === digestOf(spare['text']) ? spare['text'] : null;
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'ENOENT' ? undefined : null;
  }
}

function isWritten(folder: string, text: string): boolean {
  try {
    return readOrdinaryText(folder, MANIFEST) === text;
  } catch {
    return false;
  }
}
