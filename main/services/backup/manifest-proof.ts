import { createHash, createHmac, timingSafeEqual } from 'node:crypto';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type BackupVerification, CHANGED_BACKUP } from '@korvano/shared/bridge/backup.ts';
import { isRecord } from '@korvano/shared/json/records.ts';
import type { BackupManifest, ManifestProof } from '@korvano/vault-core/backup/bundle.ts';

/*
 * Who writes a folder backup proves its manifest, and by that every file in it, with a key that only an open vault has.
 * Whoever restores it on another computer has that key at the first unlock: until then a note keeps what is to be proved.
 */

const KEY_LABEL = 'korvano:backup-manifest-key:v1';
const VAULT_LABEL = 'korvano:backup-manifest-vault:v1';
/** In a restored vault that nobody has opened yet. */
const PROOF_NOTE = '.korvano-backup-proof';

export interface PendingProof {
  readonly digest: string;
  readonly proof: unknown;
}

const hmac = (key: Uint8Array, text: string): string => createHmac('sha256', key).update(text).digest('hex');

/** For processes that must not have the vault's own key. */
export function deriveProofKey(vaultKey: Uint8Array): Uint8Array {
  return createHmac('sha256', vaultKey).update(KEY_LABEL).digest();
}

export function proveManifest(manifest: BackupManifest, proofKey: Uint8Array): BackupManifest {
  const proof = { vault: hmac(proofKey, VAULT_LABEL), mac: hmac(proofKey, digestOf(manifest)) };
  return { ...manifest, proof };
}

/** Throws for a manifest of this very vault that somebody has changed. */
export function judgeManifest(
  manifest: BackupManifest,
  proofKey: Uint8Array | null,
): BackupVerification['proof'] {
  const { proof } = manifest;
  if (!hasProof(manifest)) return 'none';
  if (proofKey && isProvenBy(pendingProofOf(manifest), proofKey)) return 'proven';
  if (proofKey && isRecord(proof) && proof.vault === hmac(proofKey, VAULT_LABEL)) throw changedBackupError();
  return 'later';
}

export const hasProof = ({ proof }: BackupManifest): boolean => proof !== undefined && proof !== null;

export function pendingProofOf(manifest: BackupManifest): PendingProof {
  return { digest: digestOf(manifest), proof: manifest.proof };
}

/** Everything but the proof, fields of newer builds included, in the order in which it was written. */
function digestOf(manifest: BackupManifest): string {
  const text = JSON.stringify({ ...manifest, proof: undefined });
  return createHash('sha256').update(text).digest('hex');
}

function isProvenBy({ digest, proof }: PendingProof, proofKey: Uint8Array): boolean {
  const mac = isRecord(proof) ? (proof as Partial<ManifestProof>).mac : undefined;
  const [given, expected] = [String(mac), hmac(proofKey, digest)].map((text) => Buffer.from(text));
  return Boolean(given && expected && given.length === expected.length && timingSafeEqual(given, expected));
}

/** Leaves the proof of a staged vault to its first unlock. */
export function notePendingProof(staging: string, pending: PendingProof): void {
  writeFileSync(join(staging, PROOF_NOTE), JSON.stringify(pending), { flag: 'wx', flush: true });
}

/** For every unlock, before the database is used. Throws when the backup that the vault came from was changed. */
export function assertRestoredVaultProven(root: string, vaultKey: Uint8Array): void {
  const path = join(root, PROOF_NOTE);
  if (!existsSync(path)) return;
  if (!isProvenBy(readNote(path), deriveProofKey(vaultKey))) throw changedBackupError();
  try {
    rmSync(path);
  } catch (error) {
    console.warn('[backup] the note of a proven backup could not be removed:', (error as Error).message);
  }
}

function readNote(path: string): PendingProof {
  try {
    return JSON.parse(readFileSync(path, 'utf8')) as PendingProof;
  } catch {
    return { digest: '', proof: null };
  }
}

function changedBackupError(): Error {
  return Object.assign(
    new Error(
      'This backup is no longer as Korvano wrote it: it was changed or damaged. Nothing of it was opened.',
    ),
    { code: CHANGED_BACKUP },
  );
}
