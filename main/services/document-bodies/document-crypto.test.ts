import { expect, test } from 'vitest';
import { createFingerprint, fromBase64, toBase64 } from '../crypto-utils.ts';
import { decryptDocument, encryptDocument } from './document-crypto.ts';

const VAULT_KEY = new Uint8Array(32).fill(7);
const text = new TextEncoder().encode('Passport');
const encrypt = (id: string, bytes = text) => ({ id, ...encryptDocument(bytes, VAULT_KEY, id, 'vault') });
const NOT_THIS_KEY = "This document's key could not be opened with this vault key.";

test('a document opens with its own row, and an empty one too', () => {
  const first = encrypt('a');
  expect(decryptDocument(first.encrypted, first, VAULT_KEY, 'vault')).toEqual(text);
  expect(encrypt('a').wrappedDek).not.toBe(first.wrappedDek);
  const empty = encrypt('a', new Uint8Array());
  expect(decryptDocument(empty.encrypted, empty, VAULT_KEY, 'vault')).toHaveLength(0);
});

test('neither a body nor a key opens anywhere else', () => {
  const [a, b] = [encrypt('a'), encrypt('b')];
  expect(() => decryptDocument(b.encrypted, a, VAULT_KEY, 'vault')).toThrow();
  expect(() => decryptDocument(a.encrypted, { ...a, id: 'b' }, VAULT_KEY, 'vault')).toThrow(NOT_THIS_KEY);
  expect(() => decryptDocument(a.encrypted, a, VAULT_KEY, 'other vault')).toThrow(NOT_THIS_KEY);
  expect(() => decryptDocument(a.encrypted, { ...a, wrappedDek: '' }, VAULT_KEY, 'vault')).toThrow(
    /older format/,
  );
});

test('a shortened tag is refused before anything is decrypted', () => {
  const document = encrypt('a');
  const tag = toBase64(fromBase64(document.tag).slice(0, 12));
  expect(() => decryptDocument(document.encrypted, { ...document, tag }, VAULT_KEY, 'vault')).toThrow(
    'AES-GCM tag must be 16 bytes.',
  );
});

test('fingerprints are the beginning of SHA-256', () => {
  expect(createFingerprint('abc')).toBe('ba7816bf8f01cfea');
});
