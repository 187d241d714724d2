import { DATABASE_ENTRY } from '@korvano/shared/crypto/app-record-types.ts';
import { normalizeRelativePath } from '@korvano/vault-core/backup/relative-path.ts';

/*
 * What of the vault's folder belongs to the vault, and not to this computer. Backups hold this and nothing else, and
 * restores take nothing else from them: whoever made a backup must not plant settings or programs beside the papers.
 */

export const AUTH_RECORD = 'config/auth.json';
export const DATABASE = DATABASE_ENTRY;
/** Only beside a database that was copied byte for byte. */
export const DATABASE_LOG = `${DATABASE}-wal`;
/** Small files, copied as they are. */
export const SETTINGS_FILES = ['config/extraction-model.json', 'config/documents.json'] as const;
/** The bodies of documents and of their earlier versions. None is ever changed in place. */
export const BODY_FOLDERS = ['vault', 'versions'] as const;

const FILES: ReadonlySet<string> = new Set([AUTH_RECORD, DATABASE, DATABASE_LOG, ...SETTINGS_FILES]);

export function isVaultContent(relativePath: string): boolean {
  return FILES.has(relativePath) || isBody(relativePath);
}

export function isBody(relativePath: string): boolean {
  return BODY_FOLDERS.some((folder) => relativePath.startsWith(`${folder}/`));
}

/** The safe form of a path that a backup names; null for one that could lead out of the folder it is unpacked into. */
export function sanitizeRelativePath(path: string): string | null {
  try {
    return normalizeRelativePath(path);
  } catch {
    return null;
  }
}
