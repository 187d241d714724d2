import { describe, expect, it } from 'vitest';
import { vectors } from '../../../../tests/fixtures/vault-vectors/vectors.ts';
import { nodeAdapter } from './adapter.ts';

const { aesGcmOpen, aesGcmSeal, randomBytes, utf8ToBytes } = nodeAdapter;
const hex = (text: string) => new Uint8Array(Buffer.from(text, 'hex'));

describe('AES-GCM', () => {
  const key = randomBytes(32);
  const iv = randomBytes(12);
  const plaintext = utf8ToBytes('Mietvertrag');
  const aad = utf8ToBytes('home');

  it('binds associated data in both directions', () => {
    const bound = aesGcmSeal({ plaintext, key, iv, aad });
    expect(aesGcmOpen({ ...bound, key, iv, aad })).toEqual(plaintext);
    expect(() => aesGcmOpen({ ...bound, key, iv })).toThrow();
    expect(() => aesGcmOpen({ ...bound, key, iv, aad: utf8ToBytes('away') })).toThrow();
    expect(() => aesGcmOpen({ ...aesGcmSeal({ plaintext, key, iv }), key, iv, aad })).toThrow();
  });

  it('refuses short nonces and tags, which the cipher itself would accept', () => {
    const { ciphertext, tag } = aesGcmSeal({ plaintext, key, iv });
    const open = (change: object) => () => aesGcmOpen({ ciphertext, key, iv, tag, ...change });
    expect(open({ tag: tag.slice(0, 8) })).toThrow('AES-GCM tag must be 16 bytes.');
    expect(open({ iv: iv.slice(0, 8) })).toThrow('AES-GCM nonce must be 12 bytes.');
    expect(open({ iv: undefined })).toThrow('AES-GCM nonce must be 12 bytes.');
  });
});

describe('deriveKey', () => {
  const salt = Uint8Array.from({ length: 16 }, (_, index) => index);

  it.each(vectors.backupKeys)('derives $kdf', async ({ kdf, key }) => {
    expect(await nodeAdapter.deriveKey({ passphrase: 'a passphrase', salt, kdf })).toEqual(hex(key));
  });

  it('names a scheme that it does not know', async () => {
    const derive = (kdf: object) => nodeAdapter.deriveKey({ passphrase: 'a passphrase', salt, kdf });
    await expect(derive({})).rejects.toThrow('Unsupported backup key-derivation scheme: missing');
    await expect(derive({ name: 'pbkdf2' })).rejects.toThrow('scheme: pbkdf2');
  });
});

it('stops inflating at the limit', () => {
  const bytes = new Uint8Array(10_000);
  const packed = nodeAdapter.gzip(bytes);
  const inflate = (maxOutputLength?: number) => nodeAdapter.gunzip(packed, { maxOutputLength });
  expect(() => inflate(9_999)).toThrow(expect.objectContaining({ code: 'ERR_BUFFER_TOO_LARGE' }));
  expect(inflate(10_000)).toEqual(bytes);
  expect(inflate(0)).toEqual(bytes);
  expect(inflate()).toEqual(bytes);
});

describe('X25519', () => {
  it('agrees on one secret from either side and with either form of a private key', () => {
    const handle = nodeAdapter.x25519GenerateKeyPair();
    const raw = nodeAdapter.x25519GenerateKeyPair({ exportPrivate: true });
    const secret = nodeAdapter.x25519SharedSecret(handle.privateKey, raw.publicKey);
    expect(handle.privateKey).not.toBeInstanceOf(Uint8Array);
    expect(raw.privateKey).toHaveLength(32);
    expect(nodeAdapter.x25519SharedSecret(raw.privateKey, handle.publicKey)).toEqual(secret);
  });

  it('takes and gives raw keys', () => {
    const { privateKey, peerPublicKey, sharedSecret } = vectors.x25519;
    expect(nodeAdapter.x25519SharedSecret(hex(privateKey), hex(peerPublicKey))).toEqual(hex(sharedSecret));
  });
});

it('gives plain arrays over memory of their own', () => {
  for (const bytes of [randomBytes(32), nodeAdapter.fromBase64('AAEC'), nodeAdapter.utf8ToBytes('abc')]) {
    expect(bytes.constructor).toBe(Uint8Array);
    expect(bytes.buffer.byteLength).toBe(bytes.length);
  }
});

it('decodes whatever text it is given', () => {
  expect(nodeAdapter.fromBase64(null)).toHaveLength(0);
  expect(nodeAdapter.fromBase64('AA!EC')).toEqual(Uint8Array.of(0, 1, 2));
  expect(nodeAdapter.bytesToUtf8(Uint8Array.of(0x61, 0xff))).toBe('a\ufffd');
  expect(nodeAdapter.bytesToUtf8(nodeAdapter.utf8ToBytes('\ufeffü🏠'))).toBe('\ufeffü🏠');
});
