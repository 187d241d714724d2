import { constants } from 'node:buffer';
import {
  type Cipher,
  createCipheriv,
  createDecipheriv,
  createHash,
  createHmac,
  createPrivateKey,
  createPublicKey,
  type Decipher,
  diffieHellman,
  generateKeyPairSync,
  hkdfSync,
  KeyObject,
  randomBytes,
  scryptSync,
} from 'node:crypto';
import { gunzipSync, gzipSync } from 'node:zlib';
import { KDF_SCHEMES } from '../backup/kdf-schemes.ts';
import type {
  Argon2idInput,
  BackupKeyInput,
  CryptoAdapter,
  GcmCiphertext,
  GcmPlaintext,
  GcmSealed,
  X25519PrivateKey,
} from '../crypto/adapter.ts';

const AES_GCM = 'aes-256-gcm';
const IV_LENGTH = 12;
const TAG_LENGTH = 16;

const PART_LENGTH = 16 * 1024 * 1024;

const MINIMUM_SCRYPT_MEMORY = 64 * 1024 * 1024;

/** The value of the Argon2 library's constant enum, which type-stripped code cannot read. */
const ARGON2ID = 2;

/** What RFC 8410 puts before the 32 raw bytes of an X25519 key. */
const X25519_PUBLIC_PREFIX = Buffer.from('302a300506032b656e032100', 'hex');
const X25519_PRIVATE_PREFIX = Buffer.from('302e020100300506032b656e04220420', 'hex');

/**
 * The buffer's bytes as a plain array. Node cuts small buffers out of memory that many share; those are
 * copied, so that handing the array to another thread never takes foreign bytes along.
 */
function plainBytes(buffer: Buffer): Uint8Array {
  return buffer.byteLength === buffer.buffer.byteLength
    ? new Uint8Array(buffer.buffer)
    : new Uint8Array(buffer);
}

/** A view of the same memory as a Node buffer. */
function asBuffer(bytes: Uint8Array): Buffer {
  return Buffer.from(bytes.buffer, bytes.byteOffset, bytes.byteLength);
}

/** Refuses an iv or tag of the wrong length: AES-GCM itself accepts short tags, which authenticate less. */
export function checkGcmShape(iv: Uint8Array, tag: Uint8Array): void {
  if (iv?.length !== IV_LENGTH) throw new Error('AES-GCM nonce must be 12 bytes.');
  if (tag?.length !== TAG_LENGTH) throw new Error('AES-GCM tag must be 16 bytes.');
}

/** What is large goes through in parts: an update takes the memory of its bytes twice. */
function updateAll(cipher: Cipher | Decipher, bytes: Uint8Array): Buffer {
  if (bytes.length <= PART_LENGTH) return cipher.update(bytes);
  const result = Buffer.alloc(bytes.length);
  for (let start = 0; start < bytes.length; start += PART_LENGTH)
    cipher.update(bytes.subarray(start, start + PART_LENGTH)).copy(result, start);
  return result;
}

export function aesGcmSeal({ plaintext, key, iv, aad }: GcmPlaintext): GcmSealed {
  const cipher = createCipheriv(AES_GCM, key, iv, { authTagLength: TAG_LENGTH });
  if (aad) cipher.setAAD(aad);
  // GCM is a stream: `final` adds no bytes, it only completes the tag.
  const ciphertext = updateAll(cipher, plaintext);
  cipher.final();
  return { ciphertext: plainBytes(ciphertext), tag: plainBytes(cipher.getAuthTag()) };
}

export function aesGcmOpen({ ciphertext, key, iv, tag, aad }: GcmCiphertext): Uint8Array {
  checkGcmShape(iv, tag);
  const decipher = createDecipheriv(AES_GCM, key, iv, { authTagLength: TAG_LENGTH });
  if (aad) decipher.setAAD(aad);
  decipher.setAuthTag(tag);
  const plaintext = updateAll(decipher, ciphertext);
  // Throws when the tag does not verify.
  decipher.final();
  return plainBytes(plaintext);
}

export async function argon2idRaw(input: Argon2idInput): Promise<Uint8Array> {
  const { hashRaw } = await loadArgon2();
  const hash = await hashRaw(input.secret, {
    algorithm: ARGON2ID,
    salt: input.salt,
    timeCost: input.timeCost,
    memoryCost: input.memoryCost,
    parallelism: input.parallelism,
    outputLen: input.hashLength,
  });
  return plainBytes(hash);
}

async function loadArgon2() {
  try {
    return await import('@node-rs/argon2');
  } catch (cause) {
    throw new Error('Argon2id needs the optional Argon2 library, which could not be loaded.', { cause });
  }
}

/** Tests no floor or ceiling: the reader of an archive has done so before it calls. */
export async function deriveKey({ passphrase, salt, kdf }: BackupKeyInput): Promise<Uint8Array> {
  const name = String(kdf?.name ?? '');
  if (name === 'argon2id') {
    const { defaults } = KDF_SCHEMES.argon2id;
    return argon2idRaw({
      secret: passphrase,
      salt,
      timeCost: Number(kdf.timeCost) || defaults.timeCost,
      memoryCost: Number(kdf.memoryCost) || defaults.memoryCost,
      parallelism: Number(kdf.parallelism) || defaults.parallelism,
      hashLength: Number(kdf.keyLength) || defaults.keyLength,
    });
  }
  if (name === 'scrypt') {
    const { defaults } = KDF_SCHEMES.scrypt;
    const N = Number(kdf.N) || defaults.N;
    const r = Number(kdf.r) || defaults.r;
    const p = Number(kdf.p) || defaults.p;
    const maxmem = Math.max(2 * 128 * N * r * p, MINIMUM_SCRYPT_MEMORY);
    return plainBytes(
      scryptSync(passphrase, salt, Number(kdf.keyLength) || defaults.keyLength, { N, r, p, maxmem }),
    );
  }
  throw new Error(`Unsupported backup key-derivation scheme: ${name || 'missing'}`);
}

function gunzip(bytes: Uint8Array, options?: { maxOutputLength?: number }): Uint8Array {
  const limit = options?.maxOutputLength;
  return plainBytes(
    limit ? gunzipSync(bytes, { maxOutputLength: Math.min(limit, constants.MAX_LENGTH) }) : gunzipSync(bytes),
  );
}

function generateX25519(options?: { exportPrivate?: boolean }) {
  const pair = generateKeyPairSync('x25519');
  const publicDer = pair.publicKey.export({ type: 'spki', format: 'der' });
  const publicKey = new Uint8Array(publicDer.subarray(X25519_PUBLIC_PREFIX.length));
  if (!options?.exportPrivate) return { privateKey: pair.privateKey, publicKey };

  const privateDer = pair.privateKey.export({ type: 'pkcs8', format: 'der' });
  const privateKey = new Uint8Array(privateDer.subarray(X25519_PRIVATE_PREFIX.length));
  privateDer.fill(0);
  return { privateKey, publicKey };
}

function x25519SharedSecret(privateKey: X25519PrivateKey, peerPublicKey: Uint8Array): Uint8Array {
  const publicKey = createPublicKey({
    key: Buffer.concat([X25519_PUBLIC_PREFIX, peerPublicKey]),
    type: 'spki',
    format: 'der',
  });
  return plainBytes(diffieHellman({ privateKey: x25519PrivateHandle(privateKey), publicKey }));
}

function x25519PrivateHandle(privateKey: X25519PrivateKey): KeyObject {
  if (privateKey instanceof KeyObject) return privateKey;
  if (!(privateKey instanceof Uint8Array)) throw new TypeError('Not an X25519 private key.');
  const der = Buffer.concat([X25519_PRIVATE_PREFIX, privateKey]);
  try {
    return createPrivateKey({ key: der, type: 'pkcs8', format: 'der' });
  } finally {
    der.fill(0);
  }
}

/** The desktop's primitives: one unchanging table that every caller in the process shares. */
export const nodeAdapter: CryptoAdapter = Object.freeze({
  randomBytes: (length: number) => plainBytes(randomBytes(length)),
  aesGcmSeal,
  aesGcmOpen,
  hkdfSha256: ({ key, salt, info, length }) => new Uint8Array(hkdfSync('sha256', key, salt, info, length)),
  hmacSha256: (key, bytes) => plainBytes(createHmac('sha256', key).update(bytes).digest()),
  sha256: (bytes) => plainBytes(createHash('sha256').update(bytes).digest()),
  sha256Hex: (bytes) => createHash('sha256').update(bytes).digest('hex'),
  x25519GenerateKeyPair: generateX25519 as CryptoAdapter['x25519GenerateKeyPair'],
  x25519SharedSecret,
  deriveKey,
  argon2idRaw,
  gzip: (bytes) => plainBytes(gzipSync(bytes)),
  gunzip,
  toBase64: (bytes) => asBuffer(bytes).toString('base64'),
  fromBase64: (text) => plainBytes(Buffer.from(text ?? '', 'base64')),
  utf8ToBytes: (text) => plainBytes(Buffer.from(text, 'utf8')),
  bytesToUtf8: (bytes) => asBuffer(bytes).toString('utf8'),
} satisfies CryptoAdapter);
