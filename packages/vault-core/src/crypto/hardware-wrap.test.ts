/*
 * Checks that a vault key sealed under a hardware secret comes back only with that secret and an
 * unaltered blob of the expected version. The stored blob from the vectors proves that the
 * existing form stays readable, and freshly sealed ones cover the writing side. Damage and a wrong
 * secret share one message, while a wrong version has its own.
 */
import { expect, it } from 'vitest';
import { vectors } from '../../../../tests/fixtures/vault-vectors/vectors.ts';
import { nodeAdapter } from '../node/adapter.ts';
import {
  challengeOf,
  type HardwareWrapBlob,
  newChallenge,
  openWithHardwareSecret,
  sealWithHardwareSecret,
} from './hardware-wrap.ts';

const fromHex = (text: string) => new Uint8Array(Buffer.from(text, 'hex'));
const key = fromHex(vectors.vaultKey);
const secret = fromHex(vectors.hardware.secret);
const { blob } = vectors.hardware;
/**
 * Each call draws a new challenge, while the key, the secret and the provider stay the same.
 */
const seal = () =>
  sealWithHardwareSecret(
    { key, secret, challenge: newChallenge(nodeAdapter), provider: 'macos-touchid' },
    nodeAdapter,
  );

it('opens the stored form, and writes it with its members in order', () => {
  const sealed = seal();
  expect(challengeOf(blob, nodeAdapter)).toHaveLength(32);
  expect(openWithHardwareSecret(blob, secret, nodeAdapter)).toEqual(key);
  expect(openWithHardwareSecret(sealed, secret, nodeAdapter)).toEqual(key);
  // Comparing the key lists as arrays makes the order of the members count, not only their names.
  expect(Object.keys(sealed)).toEqual(Object.keys(blob));
});

it('shares nothing between two enrolments', () => {
  // Both seal the same key under the same secret, so any difference comes from what is drawn anew
  // for each.
  const [one, other] = [seal(), seal()];
  for (const member of ['challenge', 'salt', 'iv', 'ciphertext'] as const) {
    expect(one[member]).not.toBe(other[member]);
  }
});

it.each<[string, object]>([
  ['a cut tag', { tag: blob.tag.slice(0, 8) }],
  ['altered bytes', { ciphertext: blob.challenge }],
  ['a missing salt', { salt: undefined }],
])('is no longer valid with %s', (_, change) => {
  // The change is spread last and overrides one member of the good blob, leaving the others
  // intact.
  const open = () => openWithHardwareSecret({ ...blob, ...change }, secret, nodeAdapter);
  expect(open).toThrow('Biometric unlock is no longer valid.');
});

it('is no longer valid under the secret of another credential', () => {
  // The vault key serves as a wrong secret here.
  expect(() => openWithHardwareSecret(blob, key, nodeAdapter)).toThrow(
    'Biometric unlock is no longer valid.',
  );
});

// The string '1' is refused as well, so the version is compared without conversion; an absent
// version and a null blob get the same answer from both functions.
it.each([{ version: 2 }, { version: '1' }, {}, null])('refuses the version of %j', (other) => {
  const stored = other as HardwareWrapBlob | null;
  const message = 'Biometric data is from an older version. Set it up again.';
  expect(() => challengeOf(stored, nodeAdapter)).toThrow(message);
  expect(() => openWithHardwareSecret(stored, secret, nodeAdapter)).toThrow(message);
});

it('seals only a key under a secret', () => {
  // The secret doubles as the challenge, since these calls are refused for an empty key or secret.
  const input = { key, secret, challenge: secret, provider: 'test' };
  const none = new Uint8Array(0);
  expect(() => sealWithHardwareSecret({ ...input, key: none }, nodeAdapter)).toThrow(
    'A vault key is required',
  );
  expect(() => sealWithHardwareSecret({ ...input, secret: none }, nodeAdapter)).toThrow(
    'The security hardware did not return a usable key.',
  );
});
