/*
 * Checks the derived keys and digests against vectors shared by the platforms, then the zeroing of
 * the digest key and the length checks. One open key, derived when the module loads, feeds the
 * tests, so a failure there stops them all.
 */
import { expect, it, vi } from 'vitest';
import { vectors } from '../../../../tests/fixtures/vault-vectors/vectors.ts';
import { nodeAdapter } from '../node/adapter.ts';
import {
  deriveNoteIndexKey,
  deriveOpenPayloadKey,
  deriveReuseDigestKey,
  noteTokenDigest,
  passwordReuseDigest,
} from './credential-keys.ts';

const fromHex = (text: string) => new Uint8Array(Buffer.from(text, 'hex'));
const openKey = deriveOpenPayloadKey(fromHex(vectors.vaultKey), nodeAdapter);

it('derives the keys and digests that every platform shares', () => {
  const noteKey = deriveNoteIndexKey(openKey, nodeAdapter);
  expect(openKey).toEqual(fromHex(vectors.keys.openPayload));
  expect(noteKey).toEqual(fromHex(vectors.keys.noteIndex));
  expect(deriveReuseDigestKey(openKey, nodeAdapter)).toEqual(fromHex(vectors.keys.reuseDigest));
  for (const { password, digest } of vectors.digests) {
    expect(passwordReuseDigest(openKey, password, nodeAdapter)).toBe(digest);
  }
  for (const { word, digest } of vectors.noteDigests) {
    expect(noteTokenDigest(noteKey, word, nodeAdapter)).toBe(digest);
    // The token is lower-cased before hashing, so both spellings must give one digest.
    expect(noteTokenDigest(noteKey, word.toLowerCase(), nodeAdapter)).toBe(digest);
  }
});

it('zeroes the digest key, also when the digest fails', () => {
  const hmacSha256 = vi.fn(() => {
    throw new Error('no HMAC');
  });
  const adapter = { ...nodeAdapter, hmacSha256 };
  expect(() => passwordReuseDigest(openKey, 'geheim', adapter)).toThrow('no HMAC');
  // The mock recorded a reference to the key array, not a copy, so it shows the zeros that the
  // finally block wrote after the throw.
  expect(hmacSha256.mock.lastCall).toEqual([new Uint8Array(32), expect.anything()]);
});

it('refuses keys of the wrong length', () => {
  // Half the requested 32 bytes, to reach the check on HKDF's output rather than on its input.
  const short = { hkdfSha256: () => new Uint8Array(16) };
  for (const length of [31, 33]) {
    expect(() => deriveOpenPayloadKey(new Uint8Array(length), nodeAdapter)).toThrow(
      'The credential key needs the 32-byte vault key.',
    );
  }
  expect(() => deriveNoteIndexKey(openKey, short)).toThrow('HKDF adapter returned a bad key.');
});
