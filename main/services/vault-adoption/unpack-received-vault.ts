import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { AUTH_RECORD_PATH, REFUSAL } from '@korvano/shared/adoption/adoption-protocol.ts';
import { type BackupBundle, databaseCipherOf, verifyBundle } from '@korvano/vault-core/backup/bundle.ts';
import {
  assertSupportedFormatVersion,
  MAX_SUPPORTED_BUNDLE_VERSION,
} from '@korvano/vault-core/backup/format.ts';
import { desktopBackupAdapter } from '@korvano/vault-core/node/backup-adapter.ts';
import { FlushedCopies } from '../backup/copy-files.ts';
import { BODY_FOLDERS, sanitizeRelativePath } from '../backup/vault-contents.ts';

export interface ReceivedVaultTask {
  /** The bundle as it came. */
  readonly bundlePath: string;
  /** A folder that doesn't exist yet. */
  readonly target: string;
}

export interface UnpackedVault {
  readonly fileCount: number;
  readonly totalBytes: number;
  readonly databaseCipher: string;
}

const FILES: ReadonlySet<string> = new Set([
  AUTH_RECORD_PATH,
  'config/korvano.db',
  'config/documents.json',
  'config/extraction-model.json',
]);

/**
 * Proves every byte of a vault that a phone has sent, and writes what of it belongs to a vault, to last. Errors with a
 * code are refusals, in words for whoever holds the phone.
 */
export async function unpackReceivedVault({ bundlePath, target }: ReceivedVaultTask): Promise<UnpackedVault> {
  const bundle = parseBundle(bundlePath);
  orRefuse(REFUSAL.UNSUPPORTED_FORMAT, () =>
    assertSupportedFormatVersion('bundle', bundle.version, MAX_SUPPORTED_BUNDLE_VERSION),
  );
  const { fileCount, problems, totalBytes } = verifyBundle(bundle, desktopBackupAdapter);
  if (problems.length > 0)
    throw refusal(
      REFUSAL.INTEGRITY_FAILED,
      ['The vault failed its integrity check and was not kept:', ...problems.map((line) => `- ${line}`)].join(
        '\n',
      ),
    );
  const listed = new Set(bundle.manifest.files.map(({ relativePath }) => sanitizeRelativePath(relativePath)));
  const files = bundle.files.filter(({ relativePath }) => {
    const path = sanitizeRelativePath(relativePath);
    return path !== null && listed.has(path) && isAdoptable(path);
  });
  if (!files.some(({ relativePath }) => sanitizeRelativePath(relativePath) === AUTH_RECORD_PATH))
    throw refusal(
      REFUSAL.NO_AUTH_RECORD,
      'The vault that arrived has no auth record, so nothing in it could ever be unlocked. It was not kept.',
    );
  const copies = new FlushedCopies();
  for (const { relativePath, contentBase64 } of files) {
    const path = sanitizeRelativePath(relativePath) ?? '';
    await copies.writeFile(join(target, asWritten(path)), Buffer.from(contentBase64, 'base64'));
  }
  await copies.finish();
  return { fileCount, totalBytes, databaseCipher: databaseCipherOf(bundle) };
}

/**
 * Read byte by byte: one character beyond Latin-1 would make the whole text take twice the memory. Only names can hold
 * such characters, and they are put right where they are written.
 */
function parseBundle(path: string): BackupBundle {
  try {
    return JSON.parse(readFileSync(path, 'latin1')) as BackupBundle;
  } catch {
    throw refusal(
      REFUSAL.NOT_JSON,
      'The vault that arrived could not be read. Try sending it again, or export a backup file from the phone and restore it here instead.',
    );
  }
}

function asWritten(path: string): string {
  return /[^\0-\u00ff]/.test(path) ? path : Buffer.from(path, 'latin1').toString('utf8');
}

/** The folder takes the vault's place: whatever else a phone sends has no business there. */
function isAdoptable(path: string): boolean {
  const [folder = '', name, ...deeper] = path.split('/');
  const isBody = (BODY_FOLDERS as readonly string[]).includes(folder) && Boolean(name) && deeper.length === 0;
  return FILES.has(path) || isBody;
}

function orRefuse(code: string, check: () => void): void {
  try {
    check();
  } catch (error) {
    throw refusal(code, (error as Error).message);
  }
}

const refusal = (code: string, message: string): Error => Object.assign(new Error(message), { code });
