/*
 * Builds the adapter's table of primitives from libraries with a Node-like interface, and evens
 * out their differences. Input and output pass through asBytes or a copy, so that callers get
 * plain Uint8Arrays and not Buffers. The crypto library is required at creation; Argon2 and the
 * compression functions are looked for when they are called, so an app without them can still
 * seal, sign and exchange keys. Backup keys go through backupCost, which checks the scheme and
 * fills in costs, and then through the same Argon2 function as direct calls.
 */
import type {
  BackupKdfDescriptor,
  CryptoAdapter,
  X25519KeyHandle,
  X25519PrivateKey,
} from '../crypto/adapter.ts';
import { toHex } from '../crypto/bytes.ts';
import { gunzipWithin, type StreamingGunzip } from './bounded-gunzip.ts';

/**
 * The primitives on a phone, made of the libraries that the phone app passes in: this package depends on none.
 * It gives the same bytes as the desktop's table.
 */
export interface PhoneLibraries {
  readonly crypto: PhoneCryptoLibrary;
  /** Needed to open a vault or a backup. */
  readonly argon2?: PhoneArgon2;
  /** Needed for backups. */
  readonly gzip?: (bytes: Uint8Array) => Uint8Array;
  /**
   * Used where the caller sets no limit on the output; with a limit, Gunzip is used instead, so
   * neither replaces the other.
   */
  readonly gunzip?: (bytes: Uint8Array) => Uint8Array;
  readonly Gunzip?: StreamingGunzip;
}

export interface PhoneCryptoLibrary {
  randomBytes(length: number): Uint8Array;
  createCipheriv(
    name: string,
    key: Uint8Array,
    iv: Uint8Array,
    options: { authTagLength: number },
  ): PhoneCipher;
  createDecipheriv(
    name: string,
    key: Uint8Array,
    iv: Uint8Array,
    options: { authTagLength: number },
  ): PhoneDecipher;
  /**
   * Gives an ArrayBuffer, unlike the other functions here, so the adapter wraps it in a
   * Uint8Array.
   */
  hkdfSync(
    digest: string,
    key: Uint8Array,
    salt: string | Uint8Array,
    info: string | Uint8Array,
    length: number,
  ): ArrayBuffer;
  createHmac(digest: string, key: Uint8Array): PhoneHash;
  createHash(digest: string): PhoneHash;
  generateKeyPairSync(type: 'x25519'): { privateKey: PhoneKey; publicKey: PhoneKey };
  createPrivateKey(der: { key: Uint8Array; format: 'der'; type: 'pkcs8' }): PhoneKey;
  createPublicKey(der: { key: Uint8Array; format: 'der'; type: 'spki' }): PhoneKey;
  diffieHellman(keys: { privateKey: PhoneKey; publicKey: PhoneKey }): Uint8Array;
}

interface PhoneCipher {
  setAAD(aad: Uint8Array): unknown;
  update(bytes: Uint8Array): Uint8Array;
  final(): Uint8Array;
  getAuthTag(): Uint8Array;
}

interface PhoneDecipher extends Omit<PhoneCipher, 'getAuthTag'> {
  setAuthTag(tag: Uint8Array): unknown;
}

interface PhoneHash {
  update(bytes: Uint8Array): PhoneHash;
  digest(): Uint8Array;
}

/**
 * Stays the library's own object; the adapter exports it when raw bytes are wanted and otherwise
 * hands it back to diffieHellman as it is.
 */
interface PhoneKey extends X25519KeyHandle {
  export(options: { format: 'der'; type: 'spki' | 'pkcs8' }): Uint8Array;
}

/** Gives the raw hash as hex. */
export type PhoneArgon2 = (
  password: string,
  salt: string,
  options: {
    readonly mode: 'argon2id';
    readonly hashLength: number;
    readonly iterations: number;
    readonly memory: number;
    readonly parallelism: number;
    readonly saltEncoding: 'hex';
  },
) => Promise<string>;

const AES_GCM = 'aes-256-gcm';
const IV_LENGTH = 12;
const TAG_LENGTH = 16;

/** What RFC 8410 puts before the 32 raw bytes of an X25519 key. */
const X25519_PUBLIC_PREFIX = Uint8Array.of(0x30, 0x2a, 0x30, 5, 6, 3, 0x2b, 0x65, 0x6e, 3, 0x21, 0);
/**
 * The counterpart for a private key in PKCS#8: 16 bytes, cut off on export and put in front again
 * on import.
 */
const X25519_PRIVATE_PREFIX = Uint8Array.of(
  0x30,
  0x2e,
  2,
  1,
  0,
  0x30,
  5,
  6,
  3,
  0x2b,
  0x65,
  0x6e,
  4,
  0x22,
  4,
  0x20,
);

/**
 * A backup whose descriptor leaves out a cost is derived with these values. Changing one changes
 * the key, and such backups would no longer open.
 */
const BACKUP_KEY_DEFAULTS = { timeCost: 3, memoryCost: 65_536, parallelism: 1, keyLength: 32 };

export function createPhoneCryptoAdapter(libraries: PhoneLibraries): CryptoAdapter {
  if (!libraries?.crypto) throw new Error('The phone needs a crypto library ("crypto").');
  const { crypto } = libraries;
  const argon2idRaw = argon2With(libraries.argon2);
  return Object.freeze({
    randomBytes: (length) => asBytes(crypto.randomBytes(length)),
    ...gcmWith(crypto),
    // The view shares the fresh ArrayBuffer, so nothing is copied.
    hkdfSha256: ({ key, salt, info, length }) =>
      new Uint8Array(crypto.hkdfSync('sha256', asBytes(key), salt, info, length)),
    hmacSha256: (key, bytes) =>
      asBytes(crypto.createHmac('sha256', asBytes(key)).update(asBytes(bytes)).digest()),
    sha256: (bytes) => asBytes(crypto.createHash('sha256').update(asBytes(bytes)).digest()),
    sha256Hex: (bytes) => toHex(crypto.createHash('sha256').update(asBytes(bytes)).digest()),
    ...x25519With(crypto),
    argon2idRaw,
    // Being async, it turns an unsupported scheme into a rejected promise and not a synchronous
    // throw.
    deriveKey: async ({ passphrase, salt, kdf }) =>
      argon2idRaw({ secret: passphrase, salt, ...backupCost(kdf) }),
    gzip: (bytes) => asBytes(needed(libraries.gzip, 'gzip')(asBytes(bytes))),
    // A limit that is missing or 0 means none. Any other one goes to the streaming inflater, which
    // can stop midway, while the plain function returns after inflating everything.
    gunzip: (bytes, options) =>
      options?.maxOutputLength
        ? gunzipWithin(asBytes(bytes), options.maxOutputLength, libraries.Gunzip)
        : asBytes(needed(libraries.gunzip, 'gunzip')(asBytes(bytes))),
    toBase64: (bytes) => Buffer.from(asBytes(bytes)).toString('base64'),
    // Null or undefined gives an empty array. The copy takes the bytes out of the Buffer, which
    // may share its memory with others.
    fromBase64: (text) => new Uint8Array(Buffer.from(text ?? '', 'base64')),
    utf8ToBytes: (text) => new TextEncoder().encode(String(text)),
    // ignoreBOM keeps a leading byte order mark in the text; by default the decoder would drop it,
    // and encoding again would give other bytes.
    bytesToUtf8: (bytes) => new TextDecoder('utf-8', { ignoreBOM: true }).decode(asBytes(bytes)),
  } satisfies CryptoAdapter);
}

/** A view of the same memory where there is some, else a copy. */
function asBytes(bytes: ArrayLike<number>): Uint8Array {
  // The offset and length matter: a Buffer is often a small window in a larger pool, and its
  // buffer alone would expose all of that. Writing to the view writes to the original.
  return bytes instanceof Uint8Array
    ? new Uint8Array(bytes.buffer, bytes.byteOffset, bytes.byteLength)
    : Uint8Array.from(bytes);
}

/**
 * Copies its parts, so the result shares no memory with them.
 */
function joined(...parts: readonly Uint8Array[]): Uint8Array {
  const whole = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let position = 0;
  for (const part of parts) {
    whole.set(part, position);
    position += part.length;
  }
  return whole;
}

function needed<Library>(library: Library | undefined, name: string): Library {
  if (!library) throw new Error(`The phone app passed no "${name}" function.`);
  return library;
}

function gcmWith(crypto: PhoneCryptoLibrary): Pick<CryptoAdapter, 'aesGcmSeal' | 'aesGcmOpen'> {
  const options = { authTagLength: TAG_LENGTH };
  return {
    aesGcmSeal({ plaintext, key, iv, aad }) {
      const cipher = crypto.createCipheriv(AES_GCM, asBytes(key), asBytes(iv), options);
      // Associated data has to be set before the first update.
      if (aad) cipher.setAAD(asBytes(aad));
      // Arguments are evaluated from left to right, so update runs before final. The tag can be
      // read only after final.
      const ciphertext = joined(cipher.update(asBytes(plaintext)), cipher.final());
      return { ciphertext, tag: asBytes(cipher.getAuthTag()) };
    },
    aesGcmOpen({ ciphertext, key, iv, tag, aad }) {
      if (iv?.length !== IV_LENGTH) throw new Error('AES-GCM nonce must be 12 bytes.');
      // Checked here because GCM itself also allows shorter tags, which are easier to forge.
      if (tag?.length !== TAG_LENGTH) throw new Error('AES-GCM tag must be 16 bytes.');
      const decipher = crypto.createDecipheriv(AES_GCM, asBytes(key), asBytes(iv), options);
      if (aad) decipher.setAAD(asBytes(aad));
      decipher.setAuthTag(asBytes(tag));
      // final throws where the tag doesn't match the key, nonce, ciphertext and associated data.
      // What update has already decrypted is then never returned.
      return joined(decipher.update(asBytes(ciphertext)), decipher.final());
    },
  };
}

function argon2With(argon2: PhoneArgon2 | undefined): CryptoAdapter['argon2idRaw'] {
  return async ({ secret, salt, timeCost, memoryCost, parallelism, hashLength }) => {
    // The salt goes over as hex, with saltEncoding to say so: 16 bytes become 32 characters. The
    // hash comes back as hex too.
    const hash = await needed(argon2, 'argon2')(secret, toHex(asBytes(salt)), {
      mode: 'argon2id',
      hashLength,
      iterations: timeCost,
      memory: memoryCost,
      parallelism,
      saltEncoding: 'hex',
    });
    return new Uint8Array(Buffer.from(hash, 'hex'));
  };
}

function backupCost(kdf: BackupKdfDescriptor) {
  // A missing descriptor or name becomes empty text, which the last check reports as "missing".
  const name = String(kdf?.name ?? '');
  if (name === 'scrypt')
    throw new Error(
      'This backup uses the older scrypt format, which phones cannot open. Restore it on the desktop app, which can also save it in the current format.',
    );
  if (name !== 'argon2id') throw new Error(`Unsupported backup key-derivation scheme: ${name || 'missing'}`);
  // Defaults replace only null and undefined; a cost of 0 is passed on to the library as it is.
  return {
    timeCost: kdf.timeCost ?? BACKUP_KEY_DEFAULTS.timeCost,
    memoryCost: kdf.memoryCost ?? BACKUP_KEY_DEFAULTS.memoryCost,
    parallelism: kdf.parallelism ?? BACKUP_KEY_DEFAULTS.parallelism,
    hashLength: kdf.keyLength ?? BACKUP_KEY_DEFAULTS.keyLength,
  };
}

function x25519With(
  crypto: PhoneCryptoLibrary,
): Pick<CryptoAdapter, 'x25519GenerateKeyPair' | 'x25519SharedSecret'> {
  // The exported public key is 44 bytes, and cutting the 12-byte prefix leaves the 32 raw ones.
  // Without exportPrivate the private key stays a library handle.
  const generate = (options?: { exportPrivate?: boolean }) => {
    const pair = crypto.generateKeyPairSync('x25519');
    const publicKey = pair.publicKey
      .export({ format: 'der', type: 'spki' })
      .slice(X25519_PUBLIC_PREFIX.length);
    if (!options?.exportPrivate) return { privateKey: pair.privateKey, publicKey: asBytes(publicKey) };
    const privateDer = pair.privateKey.export({ format: 'der', type: 'pkcs8' });
    // Cuts 16 of the 48 bytes and copies the other 32, so that the returned key doesn't share
    // memory with the export.
    return {
      privateKey: Uint8Array.from(privateDer.subarray(X25519_PRIVATE_PREFIX.length)),
      publicKey: asBytes(publicKey),
    };
  };
  // Accepts both forms that generate gives out: raw bytes get their prefix back and are imported,
  // a handle is used directly.
  const privateHandle = (key: X25519PrivateKey): PhoneKey =>
    key instanceof Uint8Array
      ? crypto.createPrivateKey({
          key: Buffer.from(joined(X25519_PRIVATE_PREFIX, key)),
          format: 'der',
          type: 'pkcs8',
        })
      : (key as PhoneKey);
  return {
    x25519GenerateKeyPair: generate as CryptoAdapter['x25519GenerateKeyPair'],
    x25519SharedSecret(privateKey, peerPublicKey) {
      // The library takes no raw public keys here, so the 32 bytes are wrapped as SPKI first. In a
      // session, exchange in session.ts checks the resulting secret's length and refuses one of
      // all zeros.
      const der = Buffer.from(joined(X25519_PUBLIC_PREFIX, asBytes(peerPublicKey)));
      const publicKey = crypto.createPublicKey({ key: der, format: 'der', type: 'spki' });
      return asBytes(crypto.diffieHellman({ privateKey: privateHandle(privateKey), publicKey }));
    },
  };
}
