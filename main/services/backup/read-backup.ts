import { existsSync, readFileSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { gunzipSync } from 'node:zlib';
import type { BackupInspection, BackupSourceType } from '@korvano/shared/bridge/backup.ts';
import { isRecord } from '@korvano/shared/json/records.ts';
import {
  assertBundleIntact,
  type BackupBundle,
  type BackupManifest,
} from '@korvano/vault-core/backup/bundle.ts';
import {
  type BackupEnvelope,
  EXPANDS_TOO_FAR,
  openEnvelope,
  parseEnvelope,
  readPassphraseHint,
} from '@korvano/vault-core/backup/envelope.ts';
import {
  assertSupportedFormatVersion,
  MAX_EXPANDED_BACKUP_BYTES,
  MAX_SUPPORTED_BUNDLE_VERSION,
  MAX_SUPPORTED_MANIFEST_VERSION,
} from '@korvano/vault-core/backup/format.ts';
import { desktopBackupAdapter } from '@korvano/vault-core/node/backup-adapter.ts';
import { SCHEMA_VERSION } from '../../store/versions.ts';

const NO_BACKUP = 'This file is not a Korvano backup. Choose a backup created by Korvano.';
const DAMAGED = 'This backup file is damaged and cannot be restored. Try another backup.';
/** Of an archive from before they were sealed. */
const LEGACY_VERSION = 1;

export function resolveExistingSource(sourcePath: unknown): string {
  if (typeof sourcePath !== 'string' || !sourcePath) throw new Error('Backup source path is required.');
  const path = resolve(sourcePath);
  if (!existsSync(path)) throw new Error('Backup source path does not exist.');
  return path;
}

export function sourceTypeOf(path: string): BackupSourceType {
  const facts = statSync(path);
  if (facts.isDirectory()) return 'folder';
  if (facts.isFile()) return 'archive';
  throw new Error('Unsupported backup source type.');
}

/** Refuses a database that a newer build wrote. Without a version, or with 0, it is an old one. */
export function assertBackupSchemaSupported(version: unknown): void {
  if (Number(version) > SCHEMA_VERSION)
    throw Object.assign(
      new Error('This backup was made by a newer version of Korvano. Update the app to restore it.'),
      { code: 'backup-schema-too-new' },
    );
}

export function readManifestFromDirectory(folder: string): BackupManifest {
  const path = join(folder, 'manifest.json');
  if (!existsSync(path)) throw new Error(NO_BACKUP);
  const manifest = parseJson(readFileSync(path, 'utf8')) as BackupManifest;
  if (!isRecord(manifest) || !Array.isArray(manifest.files)) throw new Error(DAMAGED);
  assertSupportedFormatVersion('manifest', manifest.version, MAX_SUPPORTED_MANIFEST_VERSION);
  assertBackupSchemaSupported(manifest.schemaVersion);
  return manifest;
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (cause) {
    throw new Error(DAMAGED, { cause });
  }
}

export interface OpenedArchive {
  readonly bundle: BackupBundle;
  readonly encrypted: boolean;
  readonly formatVersion: number;
  readonly passphraseHint: string | null;
  /** The file has a damaged spot, which could be put right. */
  readonly isMended: boolean;
}

/** The bundle in an archive, every byte of which its manifest proves. */
export async function openArchive(path: string, passphrase: string | undefined): Promise<OpenedArchive> {
  const envelope = parseEnvelope(readFileSync(path, 'utf8'));
  const { bundle, isMended } = envelope
    ? await openEnvelope(envelope, passphrase, desktopBackupAdapter)
    : { bundle: readLegacyArchive(path), isMended: false };
  if (!isRecord(bundle) || !isRecord(bundle.manifest) || !Array.isArray(bundle.files))
    throw new Error('Backup archive format is invalid.');
  assertSupportedFormatVersion('archive bundle', bundle.version, MAX_SUPPORTED_BUNDLE_VERSION);
  assertSupportedFormatVersion('manifest', bundle.manifest.version, MAX_SUPPORTED_MANIFEST_VERSION);
  assertBundleIntact(bundle, desktopBackupAdapter);
  assertBackupSchemaSupported(bundle.manifest.schemaVersion);
  return {
    bundle,
    encrypted: envelope !== null,
    formatVersion: envelope ? envelopeVersion(envelope) : LEGACY_VERSION,
    passphraseHint: envelope && readPassphraseHint(envelope),
    isMended,
  };
}

/** Compressed JSON, as archives were before they were sealed. */
function readLegacyArchive(path: string): BackupBundle {
  try {
    const bytes = gunzipSync(readFileSync(path), { maxOutputLength: MAX_EXPANDED_BACKUP_BYTES });
    return JSON.parse(bytes.toString('utf8')) as BackupBundle;
  } catch (cause) {
    const isTooLarge = (cause as { code?: string }).code === 'ERR_BUFFER_TOO_LARGE';
    throw new Error(isTooLarge ? EXPANDS_TOO_FAR : DAMAGED, { cause });
  }
}

const envelopeVersion = ({ version }: BackupEnvelope): number => Number(version) || 2;

/** What the source claims to be. A sealed archive is opened only with a passphrase. */
export async function inspectBackupSource(
  sourcePath: string,
  { passphrase }: { readonly passphrase?: string | undefined } = {},
): Promise<BackupInspection> {
  const path = resolveExistingSource(sourcePath);
  if (sourceTypeOf(path) === 'folder') {
    const manifest = readManifestFromDirectory(path);
    return {
      ...summaryOf('folder', path, manifest),
      encrypted: false,
      requiresPassphrase: false,
      formatVersion: manifest.version || 1,
      legacySecurityWarning:
        'Folder backups are not independently encrypted. Store them only on protected media.',
    };
  }
  const envelope = passphrase ? null : parseEnvelope(readFileSync(path, 'utf8'));
  if (envelope)
    return {
      sourceType: 'archive',
      sourcePath: path,
      createdAt: envelope.createdAt ?? null,
      fileCount: Number(envelope.fileCount) || 0,
      totalBytes: Number(envelope.totalBytes) || 0,
      hasManifest: false,
      encrypted: true,
      requiresPassphrase: true,
      passphraseHint: readPassphraseHint(envelope),
      formatVersion: envelopeVersion(envelope),
    };
  const archive = await openArchive(path, passphrase);
  return {
    ...summaryOf('archive', path, archive.bundle.manifest),
    encrypted: archive.encrypted,
    requiresPassphrase: archive.encrypted,
    passphraseHint: archive.passphraseHint,
    formatVersion: archive.formatVersion,
    legacySecurityWarning: archive.encrypted
      ? null
      : 'This legacy archive is compressed but is not independently encrypted.',
  };
}

function summaryOf(sourceType: BackupSourceType, sourcePath: string, manifest: BackupManifest) {
  return {
    sourceType,
    sourcePath,
    createdAt: manifest.createdAt ?? null,
    fileCount: manifest.fileCount ?? manifest.files?.length ?? 0,
    totalBytes: manifest.totalBytes ?? 0,
    hasManifest: true,
  };
}
