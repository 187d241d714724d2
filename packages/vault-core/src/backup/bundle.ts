import { assertAdapter, type BackupAdapter, timestamp } from './adapter.ts';
import {
  assertSupportedFormatVersion,
  BACKUP_PLATFORMS,
  BUNDLE_FORMAT,
  BUNDLE_VERSION_V1,
  CURRENT_MANIFEST_VERSION,
  DATABASE_CIPHERS,
  MAX_SUPPORTED_BUNDLE_VERSION,
  MAX_SUPPORTED_MANIFEST_VERSION,
} from './format.ts';
import { normalizeRelativePath } from './relative-path.ts';

export interface ManifestFile {
  readonly relativePath: string;
  readonly sizeBytes: number;
  /** 64 lower-case hexadecimal digits. */
  readonly sha256: string;
  /** Of a folder backup's database: whether it was read or copied byte for byte. */
  readonly snapshotMethod?: 'sqlite' | 'raw-copy';
}

/** What a backup holds, and the proof of it. The digests stand here alone, apart from the bytes that they prove. */
export interface BackupManifest {
  readonly version: number;
  readonly createdAt: string;
  readonly fileCount: number;
  readonly totalBytes: number;
  /** Of the database inside. Without it nothing is known, which refuses nothing. */
  readonly schemaVersion?: number;
  readonly files: readonly ManifestFile[];
  /** Of a folder backup that an open vault wrote. Earlier builds leave it alone. */
  readonly proof?: ManifestProof;
}

/** Both in hexadecimal digits, under a key that comes from the vault's own. */
export interface ManifestProof {
  /** The same in all backups of one vault. */
  readonly vault: string;
  /** Proves everything else in the manifest. */
  readonly mac: string;
}

export interface BundleFile {
  readonly relativePath: string;
  readonly contentBase64: string;
}

/** Everything that a backup archive holds, in memory. What was read from a file may lack any of it. */
export interface BackupBundle {
  readonly version: number;
  readonly format: string;
  readonly createdAt: string;
  readonly manifest: BackupManifest;
  readonly files: readonly BundleFile[];
  readonly producer?: { readonly platform: string };
  readonly dbKeyHex?: string | null;
  readonly database?: { readonly cipher: string };
}

export interface BundleInput {
  readonly files: readonly { readonly relativePath: string; readonly bytes: Uint8Array }[];
  /** The database's key, when it is encrypted and the writer holds it. */
  readonly dbKeyHex?: string | null;
  readonly databaseCipher?: string;
  readonly platform?: string;
  readonly createdAt?: string;
  readonly schemaVersion?: number | undefined;
}

export function assembleBundle(input: BundleInput, adapter: BackupAdapter): BackupBundle {
  assertAdapter(adapter);
  const createdAt = input.createdAt ?? timestamp(adapter);
  const manifestFiles: ManifestFile[] = [];
  const files: BundleFile[] = [];
  const known = new Set<string>();
  let totalBytes = 0;
  for (const { relativePath: path, bytes } of Array.isArray(input.files) ? input.files : []) {
    const relativePath = normalizeRelativePath(path);
    if (!(bytes instanceof Uint8Array))
      throw new Error(`Backup file "${relativePath}" was not read as bytes.`);
    if (known.has(relativePath)) throw new Error(`Backup contains "${relativePath}" twice.`);
    known.add(relativePath);
    manifestFiles.push({ relativePath, sizeBytes: bytes.length, sha256: adapter.sha256Hex(bytes) });
    files.push({
      relativePath,
      // Encoded when it is read: a large vault is not held twice.
      get contentBase64() {
        return adapter.toBase64(bytes);
      },
    });
    totalBytes += bytes.length;
  }
  return {
    version: BUNDLE_VERSION_V1,
    format: BUNDLE_FORMAT,
    createdAt,
    manifest: {
      version: CURRENT_MANIFEST_VERSION,
      createdAt,
      fileCount: manifestFiles.length,
      totalBytes,
      ...(input.schemaVersion !== undefined && { schemaVersion: Number(input.schemaVersion) }),
      files: manifestFiles,
    },
    files,
    producer: { platform: input.platform ?? BACKUP_PLATFORMS.UNKNOWN },
    dbKeyHex: input.dbKeyHex ?? null,
    database: { cipher: input.databaseCipher ?? DATABASE_CIPHERS.NONE },
  };
}

export interface BundleCheck {
  readonly ok: boolean;
  /** Each a line for the person. */
  readonly problems: readonly string[];
  /** Files that the manifest does not name. Nothing vouches for them, so nobody may restore them. */
  readonly unlisted: readonly string[];
  readonly fileCount: number;
  readonly totalBytes: number;
  readonly createdAt: string | null;
  readonly databaseCipher: string;
}

/**
 * Compares every byte with the manifest and gathers what is wrong. A newer version, an unsafe path or something that is
 * no bundle at all throws.
 */
export function verifyBundle(bundle: BackupBundle, adapter: BackupAdapter): BundleCheck {
  assertAdapter(adapter);
  if (typeof bundle !== 'object' || bundle === null || Array.isArray(bundle))
    throw new Error('This backup could not be read.');
  const manifest: Partial<BackupManifest> = bundle.manifest ?? {};
  assertSupportedFormatVersion('bundle', bundle.version, MAX_SUPPORTED_BUNDLE_VERSION);
  assertSupportedFormatVersion('manifest', manifest.version, MAX_SUPPORTED_MANIFEST_VERSION);

  const problems: string[] = [];
  const contents = new Map<string, string>();
  for (const file of Array.isArray(bundle.files) ? bundle.files : []) {
    const path = normalizeRelativePath(file?.relativePath);
    if (contents.has(path)) problems.push(`${path} appears twice in the backup`);
    contents.set(path, file.contentBase64);
  }
  const entries: readonly ManifestFile[] = Array.isArray(manifest.files) ? manifest.files : [];
  const listed = new Set<string>();
  for (const entry of entries) {
    const path = normalizeRelativePath(entry?.relativePath);
    if (listed.has(path)) problems.push(`${path} is listed twice in the manifest`);
    listed.add(path);
    const problem = contents.has(path)
      ? problemOf(entry, contents.get(path), adapter)
      : 'is listed in the manifest but missing from the backup';
    if (problem) problems.push(`${path} ${problem}`);
  }
  return {
    ok: problems.length === 0,
    problems,
    unlisted: [...contents.keys()].filter((path) => !listed.has(path)),
    fileCount: entries.length,
    totalBytes: Number(manifest.totalBytes) || 0,
    createdAt: manifest.createdAt ?? bundle.createdAt ?? null,
    databaseCipher: databaseCipherOf(bundle),
  };
}

function problemOf(entry: ManifestFile, content: unknown, adapter: BackupAdapter): string | undefined {
  let bytes: Uint8Array;
  try {
    bytes = adapter.fromBase64(content as string);
  } catch {
    return 'could not be decoded';
  }
  const { sizeBytes } = entry;
  if (Number.isFinite(Number(sizeBytes ?? Number.NaN)) && Number(sizeBytes) !== bytes.length)
    return `is ${bytes.length} bytes but the manifest says ${sizeBytes}`;
  // The size tells a file that was cut short, the digest alone one that was changed.
  const digest = String(entry.sha256 ?? '').toLowerCase();
  return adapter.sha256Hex(bytes) === digest ? undefined : 'does not match its recorded checksum';
}

/** Throws a list of everything that is wrong with the bundle. */
export function assertBundleIntact(bundle: BackupBundle, adapter: BackupAdapter): BundleCheck {
  const check = verifyBundle(bundle, adapter);
  if (check.ok) return check;
  const lines = check.problems.map((problem) => `- ${problem}`);
  throw new Error(['This backup failed its integrity check and was not restored:', ...lines].join('\n'));
}

/** What the bundle says its database is encrypted with. */
export function databaseCipherOf(bundle: BackupBundle): string {
  // Bundles from before the field came from desktops, which record the key of an encrypted database.
  return bundle.database?.cipher || (bundle.dbKeyHex ? DATABASE_CIPHERS.SQLCIPHER : DATABASE_CIPHERS.NONE);
}

export function producerPlatformOf(bundle: BackupBundle): string {
  return bundle.producer?.platform || BACKUP_PLATFORMS.UNKNOWN;
}
