/*
 * Tells a backup folder from a backup archive by what lies at a path, and reads either one without
 * writing to it. For an archive, `readEnvelope` looks at the first bytes and yields an envelope if
 * it is sealed or null if it is merely compressed; `openArchive` then unseals or unpacks it and
 * checks shape, versions and integrity before it hands out the bundle. A folder is judged by its
 * manifest alone. `inspectBackupSource` ties both routes together and, without a passphrase,
 * reports only what the envelope of a sealed archive says about itself.
 */
import { constants } from 'node:buffer';
import { closeSync, existsSync, lstatSync, openSync, readFileSync, readSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';
import type { BackupInspection, BackupSourceType } from '@korvano/shared/bridge/backup.ts';
import { isRecord } from '@korvano/shared/json/records.ts';
import {
  assertBundleIntact,
  type BackupBundle,
  type BackupManifest,
} from '@korvano/vault-core/backup/bundle.ts';
import {
  type BackupEnvelope,
  openEnvelope,
  parseEnvelope,
  readPassphraseHint,
} from '@korvano/vault-core/backup/envelope.ts';
import {
  assertSupportedFormatVersion,
  MAX_SUPPORTED_BUNDLE_VERSION,
  MAX_SUPPORTED_MANIFEST_VERSION,
} from '@korvano/vault-core/backup/format.ts';
import { desktopBackupAdapter } from '@korvano/vault-core/node/backup-adapter.ts';
import { SCHEMA_VERSION } from '../../store/versions.ts';
import { MANIFEST, readManifestFile } from './manifest-file.ts';
import { hasProof } from './manifest-proof.ts';
import { NoOrdinaryFileError } from './ordinary-file.ts';

const NO_BACKUP = 'This file is not a Korvano backup. Choose a backup created by Korvano.';
export const DAMAGED = 'This backup file is damaged and cannot be restored. Try another backup.';
/**
 * The limit is `constants.MAX_STRING_LENGTH`, which on 64-bit Node is just under 512 Mi
 * characters; hence the figure in the message.
 */
const EXPANDS_TOO_FAR =
  'This backup expands to more than 512 MiB, more than any archive of its kind holds; it was not opened.';
/**
 * The two bytes that begin every gzip stream.
 */
const GZIP_START = Buffer.of(0x1f, 0x8b);
/** Of an archive from before they were sealed. */
const LEGACY_VERSION = 1;

export function resolveExistingSource(sourcePath: unknown): string {
  // The empty string has to be refused here: `resolve('')` gives the working directory, which
  // exists and would pass the next check.
  if (typeof sourcePath !== 'string' || !sourcePath) throw new Error('Backup source path is required.');
  const path = resolve(sourcePath);
  if (!existsSync(path)) throw new Error('Backup source path does not exist.');
  return path;
}

export function sourceTypeOf(path: string): BackupSourceType {
  // `statSync` follows links, so a link to a folder counts as a folder. What is neither folder nor
  // regular file, such as a socket or a device, reaches the throw.
  const facts = statSync(path);
  if (facts.isDirectory()) return 'folder';
  if (facts.isFile()) return 'archive';
  throw new Error('Unsupported backup source type.');
}

/** Refuses a database that a newer build wrote. Without a version, or with 0, it is an old one. */
export function assertBackupSchemaSupported(version: unknown): void {
  // `Number(undefined)` is NaN, and NaN is greater than nothing, so a missing version passes. One
  // equal to `SCHEMA_VERSION` passes too; the next higher one throws, with a code by which callers
  // can tell this from damage.
  if (Number(version) > SCHEMA_VERSION)
    throw Object.assign(
      new Error('This backup was made by a newer version of Korvano. Update the app to restore it.'),
      { code: 'backup-schema-too-new' },
    );
}

export function readManifestFromDirectory(folder: string): {
  readonly manifest: BackupManifest;
  /** The manifest or its copy has a damaged spot. */
  readonly isMended: boolean;
} {
  // `lstatSync` looks at the entry itself, so a link that leads nowhere still counts as present
  // and is left to `readManifestFile` to judge. Only a folder with no such entry is turned away
  // here as no backup.
  if (!lstatSync(join(folder, MANIFEST), { throwIfNoEntry: false })) throw new Error(NO_BACKUP);
  const { manifest, isMended } = readManifest(folder);
  // The cast in `readManifest` proves nothing about the parsed value, so its shape is checked
  // before any field is read.
  if (!isRecord(manifest) || !Array.isArray(manifest.files)) throw new Error(DAMAGED);
  assertSupportedFormatVersion('manifest', manifest.version, MAX_SUPPORTED_MANIFEST_VERSION);
  assertBackupSchemaSupported(manifest.schemaVersion);
  return { manifest, isMended };
}

function readManifest(folder: string) {
  try {
    const { manifest, isMended } = readManifestFile(folder);
    return { manifest: manifest as BackupManifest, isMended };
  } catch (cause) {
    // A manifest that is no ordinary file means that the folder is no backup; whatever else fails
    // on the way means that it is a damaged one.
    throw new Error(cause instanceof NoOrdinaryFileError ? NO_BACKUP : DAMAGED, { cause });
  }
}

/**
 * What `openArchive` hands out. For a legacy archive `encrypted` is false, `formatVersion` is 1,
 * and both the hint and the mending are absent.
 */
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
  const envelope = readEnvelope(path);
  const { bundle, isMended } = envelope
    ? await openEnvelope(envelope, passphrase, desktopBackupAdapter)
    : { bundle: readLegacyArchive(path), isMended: false };
  // Both ways of opening end in parsed data whose type is only asserted, so the parts used below
  // are checked first.
  if (!isRecord(bundle) || !isRecord(bundle.manifest) || !Array.isArray(bundle.files))
    throw new Error('Backup archive format is invalid.');
  assertSupportedFormatVersion('archive bundle', bundle.version, MAX_SUPPORTED_BUNDLE_VERSION);
  assertSupportedFormatVersion('manifest', bundle.manifest.version, MAX_SUPPORTED_MANIFEST_VERSION);
  // Comes after the two version checks, so that a format too new for this build is refused as such
  // before its contents are compared with the manifest.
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

/** Null for an archive from before they were sealed. Throws for what can be no archive at all, however large it is. */
function readEnvelope(path: string): BackupEnvelope | null {
  const beginning = readBeginning(path);
  // In a file of fewer than two bytes the slice is shorter and the comparison false. An empty file
  // is thus neither compressed nor text, and ends as damaged.
  const isCompressed = GZIP_START.equals(beginning.subarray(0, GZIP_START.length));
  // Latin-1 makes one character of each byte, so a longer UTF-8 character cut off at the end of
  // the sample does no harm. White space before the brace is allowed as far as the sample reaches.
  const isText = beginning.toString('latin1').trimStart().startsWith('{');
  // Asked before the file is read whole: a text longer than this limit cannot be held in one
  // string, and reading it would fail with an error of another kind.
  if ((!isCompressed && !isText) || statSync(path).size > constants.MAX_STRING_LENGTH)
    throw new Error(DAMAGED);
  return isText ? parseEnvelope(readFileSync(path, 'utf8')) : null;
}

function readBeginning(path: string): Buffer {
  const file = openSync(path, 'r');
  try {
    const bytes = Buffer.alloc(64);
    // `readSync` tells how many bytes it got. A file of 10 bytes gives a buffer of 10, without the
    // 54 zeros that are left of the allocation.
    return bytes.subarray(0, readSync(file, bytes));
  } finally {
    closeSync(file);
  }
}

/** Compressed JSON, as archives were before they were sealed: never more than a text can hold. */
function readLegacyArchive(path: string): BackupBundle {
  try {
    // The limit makes unpacking stop with an error once the output grows past it, so a small file
    // cannot fill the memory.
    const bytes = desktopBackupAdapter.gunzip(readFileSync(path), {
      maxOutputLength: constants.MAX_STRING_LENGTH,
    });
    return JSON.parse(desktopBackupAdapter.bytesToUtf8(bytes)) as BackupBundle;
  } catch (cause) {
    // Only the output limit has this code. Failed reads, broken compression and invalid JSON all
    // become the message about damage, with the cause kept.
    const isTooLarge = (cause as { code?: string }).code === 'ERR_BUFFER_TOO_LARGE';
    throw new Error(isTooLarge ? EXPANDS_TOO_FAR : DAMAGED, { cause });
  }
}

/**
 * A version that is missing, 0 or no number becomes 2, since 1 stands for archives without an
 * envelope. A version of '3' gives 3.
 */
const envelopeVersion = ({ version }: BackupEnvelope): number => Number(version) || 2;

/** What the source claims to be. A sealed archive is opened only with a passphrase. */
export async function inspectBackupSource(
  sourcePath: string,
  { passphrase }: { readonly passphrase?: string | undefined } = {},
): Promise<BackupInspection> {
  const path = resolveExistingSource(sourcePath);
  if (sourceTypeOf(path) === 'folder') {
    // Only the manifest is read; the files that it lists are not compared with it here.
    const { manifest } = readManifestFromDirectory(path);
    return {
      ...summaryOf('folder', path, manifest),
      encrypted: false,
      requiresPassphrase: false,
      formatVersion: manifest.version || 1,
      legacySecurityWarning:
        'Folder backups are not independently encrypted. Store them only on protected media.',
      isUnproven: !hasProof(manifest),
    };
  }
  // With a passphrase the envelope is left to `openArchive`, which reads it anyway. Without one,
  // null means a legacy archive, which needs none and is opened below. An empty passphrase counts
  // as none.
  const envelope = passphrase ? null : readEnvelope(path);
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
      isUnproven: false,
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
    isUnproven: !archive.encrypted,
  };
}

/**
 * The fallbacks use `??`, so a recorded 0 stays 0. Only when `fileCount` is absent are the entries
 * counted: three files listed without a count give 3.
 */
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
