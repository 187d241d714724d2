import { describe, expect, it } from 'vitest';
import { vectors } from '../../../../tests/fixtures/vault-vectors/vectors.ts';
import { nodeAdapter } from '../node/adapter.ts';
import { deriveOpenPayloadKey } from './credential-keys.ts';
import {
  type CredentialBinding,
  type CredentialHalf,
  credentialIvSuite,
  isCurrentCredentialIv,
  openCredentialHalf,
  parseCredentialIv,
  sealCredentialHalf,
} from './vault-cipher.ts';

const { fromBase64, utf8ToBytes, bytesToUtf8 } = nodeAdapter;
const fromHex = (text: string) => new Uint8Array(Buffer.from(text, 'hex'));
const { vaultId, itemId } = vectors;
const binding: CredentialBinding = { vaultId, itemId, half: 'open' };
const keys: Record<CredentialHalf, Uint8Array> = {
  open: deriveOpenPayloadKey(fromHex(vectors.vaultKey), nodeAdapter),
  secret: fromHex(vectors.masterKey),
};

it.each(['open', 'secret'] as const)('reads and writes the %s half that every platform shares', (half) => {
  const { text, ...stored } = vectors.credential[half];
  const sealed = {
    ciphertext: fromBase64(stored.ciphertext),
    iv: fromBase64(stored.iv),
    tag: fromBase64(stored.tag),
  };
  const place = { vaultId, itemId, half };
  const fixedNonce = {
    ...nodeAdapter,
    randomBytes: (length: number) => (length === 12 ? fromHex(vectors.nonce) : new Uint8Array(length)),
  };
  expect(bytesToUtf8(openCredentialHalf({ ...sealed, ...place, key: keys[half] }, nodeAdapter))).toBe(text);
  expect(sealCredentialHalf(utf8ToBytes(text), keys[half], place, fixedNonce)).toEqual(sealed);
});

describe('a stored half', () => {
  const key = keys.open;
  const sealed = { ...sealCredentialHalf(utf8ToBytes('{}'), key, binding, nodeAdapter), ...binding, key };
  const open = (change: object) => () => openCredentialHalf({ ...sealed, ...change }, nodeAdapter);

  it.each([{ itemId: 'other' }, { vaultId: 'other' }, { half: 'secret' }, { key: keys.secret }])(
    'does not open as %j',
    (change) => expect(open(change)).toThrow(),
  );

  it('is refused for its suite, then its tag, then its place', () => {
    const short = { tag: sealed.tag.slice(0, 12), itemId: '' };
    expect(open({ ...short, iv: sealed.iv.slice(1) })).toThrow('stored in an older format');
    expect(open(short)).toThrow("This vault item's authentication tag is malformed.");
    expect(open({ itemId: 7 })).toThrow('The item id is required to bind this ciphertext to its place.');
  });
});

it.each<[string, number[] | null, string]>([
  ['12 bytes', Array(12).fill(3), 'This vault item was stored in an older format'],
  ['suite 2', [2, ...Array(12).fill(0)], 'This vault item was stored in an older format'],
  [
    'suite 4',
    [4, ...Array(12).fill(0)],
    'Unsupported credential cipher (iv of 13 bytes). This vault was written',
  ],
  ['16 bytes', Array(16).fill(3), 'Unsupported credential cipher (iv of 16 bytes)'],
  ['nothing', null, 'Unsupported credential cipher (iv of 0 bytes)'],
])('refuses an iv of %s', (_, bytes, message) => {
  const iv = bytes && Uint8Array.from(bytes);
  expect(() => parseCredentialIv(iv)).toThrow(message);
  expect([credentialIvSuite(iv), isCurrentCredentialIv(iv)]).toEqual([0, false]);
});

it('refuses a platform that draws or seals wrongly', () => {
  const seal = (broken: object, place: unknown = binding) => {
    const adapter = { ...nodeAdapter, ...broken };
    return () => sealCredentialHalf(utf8ToBytes('{}'), keys.open, place as CredentialBinding, adapter);
  };
  const shortTag = (input: Parameters<typeof nodeAdapter.aesGcmSeal>[0]) => {
    const { ciphertext, tag } = nodeAdapter.aesGcmSeal(input);
    return { ciphertext, tag: tag.slice(0, 12) };
  };
  const badNonce = (length: number) => new Uint8Array(length === 12 ? 16 : length);
  expect(seal({ randomBytes: badNonce })).toThrow('The platform returned a bad nonce.');
  expect(seal({ aesGcmSeal: shortTag })).toThrow('AES-GCM adapter returned a bad tag.');
  expect(seal({}, null)).toThrow('sealCredentialHalf needs { vaultId, itemId, half }.');
});
