/*
 * Pins the database key to the shared vector, as hexadecimal text, and checks that a wrong length
 * is refused both in the vault key going in and in the HKDF output.
 */
import { expect, it } from 'vitest';
import { vectors } from '../../../../tests/fixtures/vault-vectors/vectors.ts';
import { nodeAdapter } from '../node/adapter.ts';
import { deriveDbKey, deriveDbKeyHex } from './db-key.ts';

const vaultKey = new Uint8Array(Buffer.from(vectors.vaultKey, 'hex'));

it('derives the key that every platform opens the database with', () => {
  expect(deriveDbKeyHex(vaultKey, nodeAdapter)).toBe(vectors.keys.database);
});

// One byte either side of 32, so neither a minimum nor a maximum alone would pass.
it.each([31, 33])('refuses a vault key of %i bytes', (length) => {
  expect(() => deriveDbKey(new Uint8Array(length), nodeAdapter)).toThrow(
    'deriveDbKey: expected a 32-byte vault key.',
  );
});

it('refuses a key of the wrong length from the platform', () => {
  const short = { hkdfSha256: () => new Uint8Array(16) };
  expect(() => deriveDbKey(vaultKey, short)).toThrow('deriveDbKey: HKDF returned the wrong length.');
});
