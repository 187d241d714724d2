import type { BackupKdfDescriptor } from '../crypto/adapter.ts';
import { spellingsOf } from '../kdf/vault-unlock.ts';
import { canonicalize } from '../sync/catalog/canonical-json.ts';
import { assertAdapter, type BackupAdapter } from './adapter.ts';
import type { BackupBundle } from './bundle.ts';
import {
  assertKdfCost,
  assertSupportedFormatVersion,
  BACKUP_PLATFORMS,
  CURRENT_ENVELOPE_VERSION,
  ENVELOPE_FORMAT_V3,
  MAX_EXPANDED_BACKUP_BYTES,
  MAX_SUPPORTED_ENVELOPE_VERSION,
  validateBackupPassphrase,
} from './format.ts';
import { CURRENT_KDF, KDF_SCHEMES } from './kdf-schemes.ts';
import { deserializeBundle, serializeBundle, serializedParts } from './serialize-bundle.ts';

/**
 * A backup archive, as its file holds it in JSON: what a person has to know before they type a passphrase, in the clear,
 * and the sealed bundle. The passphrase proves the clear fields too.
 */
export interface BackupEnvelope {
  readonly format: string;
  readonly version: number;
  readonly createdAt: string;
  readonly fileCount: number;
  readonly totalBytes: number;
  readonly passphraseHint?: string;
  readonly kdf: BackupKdfDescriptor;
  /** This and the following in base64. */
  readonly salt: string;
  readonly iv: string;
  readonly tag: string;
  readonly ciphertext: string;
}

/** Every label of the format begins so, those of later versions included. */
const FORMAT_FAMILY = 'korvano-encrypted-backup-';
const CIPHERTEXT_START = '"ciphertext":"';
/** Its mark, its method and no further fields. */
const GZIP_START = Uint8Array.of(0x1f, 0x8b, 8, 0);
const SALT_LENGTH = 16;
const IV_LENGTH = 12;
const TAG_LENGTH = 16;
const SHORTEST_SALT = 8;
const MAX_HINT_LENGTH = 200;

const DAMAGED = 'This backup file is damaged and cannot be restored. Try another backup.';

/** An archive is one text, and none may be longer than 512 MiB: in base64 twice over, that holds this much. */
const MAX_ARCHIVED_VAULT_BYTES = 380_000_000;

export const EXPANDS_TOO_FAR =
  'This backup expands to more than 8 GiB, more than any real vault; it was not opened.';

/** Throws when a vault of that size does not fit into an archive. */
export function assertVaultFitsArchive(
  vaultBytes: number,
  { platform = BACKUP_PLATFORMS.UNKNOWN }: { readonly platform?: string } = {},
): void {
  if (vaultBytes <= MAX_ARCHIVED_VAULT_BYTES) return;
  const limit = `${MAX_ARCHIVED_VAULT_BYTES / 1e6} MB`;
  throw new Error(
    `Your vault holds ${Math.ceil(vaultBytes / 1e6)} MB, and an encrypted archive can hold ${limit}. ` +
      (platform === BACKUP_PLATFORMS.MOBILE
        ? 'Back it up on a computer instead.'
        : 'Create a folder backup instead: it holds a vault of any size.'),
  );
}

export async function sealBundle(
  bundle: BackupBundle,
  passphrase: string,
  adapter: BackupAdapter,
  options: { readonly createdAt?: string; readonly passphraseHint?: string | undefined } = {},
): Promise<BackupEnvelope> {
  assertAdapter(adapter);
  const { fileCount, totalBytes } = bundle.manifest;
  assertVaultFitsArchive(totalBytes, { platform: bundle.producer?.platform ?? BACKUP_PLATFORMS.UNKNOWN });
  const plaintext = adapter.gzipParts
    ? await adapter.gzipParts(serializedParts(bundle, adapter))
    : adapter.gzip(serializeBundle(bundle, adapter));
  const salt = adapter.randomBytes(SALT_LENGTH);
  const iv = adapter.randomBytes(IV_LENGTH);
  const kdf = { name: CURRENT_KDF, ...KDF_SCHEMES[CURRENT_KDF].defaults };
  const hint = cleanHint(options.passphraseHint);
  const header = {
    format: ENVELOPE_FORMAT_V3,
    version: CURRENT_ENVELOPE_VERSION,
    createdAt: options.createdAt ?? bundle.createdAt,
    fileCount,
    totalBytes,
    ...(hint && { passphraseHint: hint }),
    kdf,
    salt: adapter.toBase64(salt),
    iv: adapter.toBase64(iv),
  };
  const key = await adapter.deriveKey({ passphrase, salt, kdf });
  try {
    const { ciphertext, tag } = adapter.aesGcmSeal({ plaintext, key, iv, aad: boundTo(header, adapter) });
    return { ...header, tag: adapter.toBase64(tag), ciphertext: adapter.toBase64(ciphertext) };
  } finally {
    key.fill(0);
  }
}

/** The envelope in the text of a file; null for every other text. */
export function parseEnvelope(text: string): BackupEnvelope | null {
  // A legacy archive is megabytes of no text at all.
  if (!text.trimStart().startsWith('{')) return null;
  try {
    const parsed = parseJson(text) as BackupEnvelope | null;
    // A damaged character of the ciphertext can end the JSON too early, or swallow its neighbours.
    const isWhole = parsed && String(parsed.ciphertext).length % 4 === 0;
    const envelope = isWhole ? parsed : (parseAroundCiphertext(text) ?? parsed);
    return String(envelope?.format).startsWith(FORMAT_FAMILY) ? envelope : null;
  } catch {
    return null;
  }
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** Takes the ciphertext, which is nearly all of a file and its end, as it stands. */
function parseAroundCiphertext(text: string): BackupEnvelope | null {
  const start = text.indexOf(CIPHERTEXT_START) + CIPHERTEXT_START.length;
  const end = text.lastIndexOf('"}');
  if (start < CIPHERTEXT_START.length || end < start) return null;
  return { ...JSON.parse(`${text.slice(0, start)}"}`), ciphertext: text.slice(start, end) };
}

export interface OpenedEnvelope {
  readonly bundle: BackupBundle;
  /** A spot of the archive was damaged, and could be put right: nothing is missing from the bundle. */
  readonly isMended: boolean;
}

/**
 * The bundle inside. Everything in the envelope is hostile until the passphrase has proved it, and so are the bundle's
 * own versions and files until `assertBundleIntact` has looked at them.
 */
export async function openEnvelope(
  envelope: BackupEnvelope,
  passphrase: string | null | undefined,
  adapter: BackupAdapter,
): Promise<OpenedEnvelope> {
  assertAdapter(adapter);
  assertSupportedFormatVersion('archive', envelope.version, MAX_SUPPORTED_ENVELOPE_VERSION);
  const validPassphrase = validateBackupPassphrase(passphrase);
  assertKdfCost(envelope.kdf);
  const { plaintext, isMended } = await openAsTyped(envelope, validPassphrase, adapter);
  const bytes = inflate(plaintext, adapter);
  try {
    return { bundle: deserializeBundle(bytes, adapter), isMended };
  } catch (cause) {
    throw new Error(DAMAGED, { cause });
  }
}

interface OpenedCiphertext {
  readonly plaintext: Uint8Array;
  readonly isMended: boolean;
}

/** Another keyboard than the one it was sealed with may send the same passphrase otherwise. */
async function openAsTyped(
  envelope: BackupEnvelope,
  passphrase: string,
  adapter: BackupAdapter,
): Promise<OpenedCiphertext> {
  let refusal: unknown;
  for (const typed of spellingsOf(passphrase))
    try {
      return await openCiphertext(envelope, typed, adapter);
    } catch (error) {
      refusal = error;
    }
  throw refusal;
}

async function openCiphertext(
  envelope: BackupEnvelope,
  passphrase: string,
  adapter: BackupAdapter,
): Promise<OpenedCiphertext> {
  const { salt, ciphertext, ...seal } = readSeal(envelope, adapter);
  const key = await adapter.deriveKey({ passphrase, salt, kdf: envelope.kdf });
  const sealed = { ...seal, key };
  let bytes: Uint8Array | undefined;
  try {
    bytes = adapter.fromBase64(ciphertext);
    return { plaintext: adapter.aesGcmOpen({ ...sealed, ciphertext: bytes }), isMended: false };
  } catch (cause) {
    const text = String(ciphertext);
    const whole = isWholeText(bytes, text) ? bytes : decodeInPlace(text, adapter);
    const mended = adapter.mendGcm?.({ ...sealed, ciphertext: whole }, GZIP_START);
    if (mended) return { plaintext: mended, isMended: true };
    throw new Error(
      'This backup did not open. Check the passphrase; if it is right, the file has been changed or damaged, and only another backup helps.',
      { cause },
    );
  } finally {
    key.fill(0);
  }
}

/** What opens the ciphertext beside the passphrase. Throws where nobody could have sealed it so. */
function readSeal(envelope: BackupEnvelope, adapter: BackupAdapter) {
  const { tag: tagText, ciphertext, ...header } = envelope;
  try {
    const [salt, iv, tag] = [envelope.salt, envelope.iv, tagText].map((text) => adapter.fromBase64(text));
    if (salt && salt.length >= SHORTEST_SALT && iv?.length === IV_LENGTH && tag?.length === TAG_LENGTH)
      return { salt, iv, tag, ciphertext, aad: boundTo(header, adapter) };
  } catch (cause) {
    throw new Error(DAMAGED, { cause });
  }
  throw new Error(DAMAGED);
}

function inflate(compressed: Uint8Array, adapter: BackupAdapter): Uint8Array {
  try {
    return adapter.gunzip(compressed, { maxOutputLength: MAX_EXPANDED_BACKUP_BYTES });
  } catch (cause) {
    const isTooLarge = (cause as { code?: string }).code === 'ERR_BUFFER_TOO_LARGE';
    throw new Error(isTooLarge ? EXPANDS_TOO_FAR : DAMAGED, { cause });
  }
}

/** Can be read by everybody, and is proved by nobody before the archive opens. */
export function readPassphraseHint(envelope: BackupEnvelope): string | null {
  return cleanHint(envelope.passphraseHint) || null;
}

function cleanHint(hint: unknown): string {
  return typeof hint === 'string' ? Array.from(hint.trim()).slice(0, MAX_HINT_LENGTH).join('') : '';
}

/** Every clear field, whatever a later build adds: a change of any of them keeps the archive from opening. */
function boundTo(header: Omit<BackupEnvelope, 'tag' | 'ciphertext'>, adapter: BackupAdapter): Uint8Array {
  return adapter.utf8ToBytes(canonicalize(header));
}

/** Whether each character of the base64 counted. A wrong passphrase is the usual failure, and the text may be very long. */
function isWholeText(bytes: Uint8Array | undefined, text: string): bytes is Uint8Array {
  const padding = text.endsWith('==') ? 2 : Number(text.endsWith('='));
  return bytes?.length === Math.floor(((text.length - padding) * 3) / 4);
}

/** Decoding leaves out what is no base64, which would move all that follows. */
const decodeInPlace = (text: string, adapter: BackupAdapter): Uint8Array =>
  adapter.fromBase64(text.replaceAll(/[^\w+/=-]|=(?!=?$)/g, 'A'));
