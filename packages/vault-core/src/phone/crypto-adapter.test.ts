import * as nodeCrypto from 'node:crypto';
import { gunzipSync, gzipSync } from 'node:zlib';
import { expect, it } from 'vitest';
import { nodeAdapter } from '../node/adapter.ts';
import { createPhoneCryptoAdapter, type PhoneCryptoLibrary } from './crypto-adapter.ts';

/** Inflates when it has everything, and gives the output in pieces as a real one does. */
class Gunzip {
  /**
   * Kept until the last piece, because gunzipSync needs the whole archive at once.
   */
  readonly #input: Uint8Array[] = [];
  readonly #onData: (output: Uint8Array) => void;
  constructor(onData: (output: Uint8Array) => void) {
    this.#onData = onData;
  }
  push(piece: Uint8Array, isLast: boolean) {
    this.#input.push(piece);
    if (!isLast) return;
    const output = gunzipSync(Buffer.concat(this.#input));
    for (let start = 0; start < output.length; start += 1000)
      this.#onData(output.subarray(start, start + 1000));
  }
}

const phone = createPhoneCryptoAdapter({
  crypto: nodeCrypto as unknown as PhoneCryptoLibrary,
  // Runs the desktop's Argon2 behind the hex interface of a phone library. The comparison of
  // backup keys therefore tests how salt, costs and hash are passed on, not Argon2 itself.
  argon2: async (secret, salt, { hashLength, iterations, memory, parallelism }) =>
    Buffer.from(
      await nodeAdapter.argon2idRaw({
        secret,
        salt: Buffer.from(salt, 'hex'),
        hashLength,
        timeCost: iterations,
        memoryCost: memory,
        parallelism,
      }),
    ).toString('hex'),
  gzip: gzipSync,
  gunzip: gunzipSync,
  Gunzip,
});
const text = (value: string) => new TextEncoder().encode(value);

it('opens what the desktop sealed, and the other way round', () => {
  const [key, iv, aad] = [phone.randomBytes(32), phone.randomBytes(12), text('vault')];
  for (const [from, to] of [
    [phone, nodeAdapter],
    [nodeAdapter, phone],
  ] as const) {
    const sealed = from.aesGcmSeal({ plaintext: text('passport'), key, iv, aad });
    expect(to.bytesToUtf8(to.aesGcmOpen({ ...sealed, key, iv, aad }))).toBe('passport');
    // Sealed with associated data, so opening without it has to fail authentication.
    expect(() => to.aesGcmOpen({ ...sealed, key, iv })).toThrow();
    expect(() => to.aesGcmOpen({ ...sealed, tag: sealed.tag.slice(0, 8), key, iv, aad })).toThrow(
      'tag must be 16',
    );
  }
});

it('derives the same keys as the desktop', async () => {
  const input = { key: text('key'), salt: 'salt', info: 'info', length: 48 };
  expect(phone.hkdfSha256(input)).toEqual(nodeAdapter.hkdfSha256(input));
  expect(phone.hmacSha256(input.key, text('data'))).toEqual(nodeAdapter.hmacSha256(input.key, text('data')));
  // Exported private keys are raw bytes, so each side also has to rebuild a key from them before
  // the exchange.
  const [mine, theirs] = [phone, nodeAdapter].map((adapter) =>
    adapter.x25519GenerateKeyPair({ exportPrivate: true }),
  );
  expect(phone.x25519SharedSecret(mine!.privateKey, theirs!.publicKey)).toEqual(
    nodeAdapter.x25519SharedSecret(theirs!.privateKey, mine!.publicKey),
  );
  // No costs are given, so both sides must fall back on the same defaults to reach the same key.
  const backup = { passphrase: 'a passphrase', salt: new Uint8Array(16), kdf: { name: 'argon2id' } };
  expect(await phone.deriveKey(backup)).toEqual(await nodeAdapter.deriveKey(backup));
  await expect(phone.deriveKey({ ...backup, kdf: { name: 'scrypt' } })).rejects.toThrow(
    'older scrypt format',
  );
});

it('inflates up to its limit and no further', () => {
  const packed = phone.gzip(new Uint8Array(10_000));
  expect(phone.gunzip(packed, { maxOutputLength: 10_000 })).toHaveLength(10_000);
  // A limit of 0 counts as no limit and takes the plain gunzip path.
  expect(phone.gunzip(packed, { maxOutputLength: 0 })).toHaveLength(10_000);
  // The output comes in ten pieces of 1000 bytes; the tenth brings the total to 10,000, one above
  // the limit, and throws.
  expect(() => phone.gunzip(packed, { maxOutputLength: 9_999 })).toThrow(
    expect.objectContaining({ code: 'ERR_BUFFER_TOO_LARGE' }),
  );
});
