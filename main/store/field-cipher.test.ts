/*
 * Checks sealing and opening of single values: the binding to a place, the locked vault, and
 * values that were never sealed. `cipher.open` turns a failure into null and counts it, while
 * `decryptField` throws it, and the tests hold the two apart.
 */
import { expect, test, vi } from 'vitest';
import {
  decryptField,
  encryptField,
  FIELD_MARKER,
  fieldCipherFailures,
  fieldContext,
} from './field-cipher.ts';
import { openTestVault } from './testing/test-vault.ts';

test('a value opens in its own place only, and a failure shows as empty, counted and logged once', () => {
  const { db, cipher, vaultKey } = openTestVault();
  const stored = cipher.seal('chunk_text', ['a', 3], 'Prämie: 120 €');
  expect(stored?.startsWith(FIELD_MARKER)).toBe(true);
  expect(cipher.open('chunk_text', ['a', 3], stored)).toBe('Prämie: 120 €');

  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(cipher.open('chunk_text', ['a', 4], stored)).toBeNull();
  expect(cipher.open('chunk_text', ['b', 3], stored)).toBeNull();
  // Called directly, this throws and counts nothing, so the count below stays at the two failed
  // `open` calls, with one warning for both.
  expect(() => decryptField(stored, vaultKey, fieldContext(db, 'chunk_text', ['a', 4]))).toThrow(
    'unauthenticated',
  );
  expect(fieldCipherFailures().get('chunk_text:unauthenticated')).toBe(2);
  expect(warnings.mock.calls).toEqual([
    ['[field-cipher] a chunk_text value could not be opened (unauthenticated); shown as empty.'],
  ]);
  warnings.mockRestore();
});

// The empty text is refused while locked although it is stored as null once unlocked: writing it
// would wipe a value that nobody could read.
test.each([
  ['nothing', null, null],
  ['the empty text', '', 'vault_locked'],
  ['a text', 'text', 'vault_locked'],
])('sealing %s while locked', (_, text, expected) => {
  const vault = openTestVault();
  const key = vault.vaultKey;
  vault.vaultKey = undefined;
  const seal = () => vault.cipher.seal('document_text', ['a'], text);
  if (expected === null) expect(seal()).toBeNull();
  else expect(seal).toThrow(expect.objectContaining({ code: expected }));

  vault.vaultKey = key;
  expect(seal() === null).toBe(!text);
});

test('reading never takes a plain value for data, and a locked vault reads as empty', () => {
  const { db } = openTestVault();
  const context = fieldContext(db, 'document_text', ['a']);
  const sealed = encryptField('text', new Uint8Array(32), context);
  // Without a key, a sealed value gives null, whereas a plain one throws, because the form is
  // checked before the key.
  expect(decryptField(sealed, undefined, context)).toBeNull();
  expect(decryptField('', undefined, context)).toBe('');
  expect(() => decryptField('plain', undefined, context)).toThrow('refusing to trust an un-encrypted');
});
