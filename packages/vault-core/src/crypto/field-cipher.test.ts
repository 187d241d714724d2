/*
 * Seals and opens column values against the shared vectors, then goes through the ways in which
 * opening fails. A marked value that does not open gives a FieldCipherError with a code, whereas
 * an unmarked value or an absent context gives a plain error. The field key and the registered
 * record types are set up once, as the module loads.
 */
import { describe, expect, it } from 'vitest';
import { vectors } from '../../../../tests/fixtures/vault-vectors/vectors.ts';
import { nodeAdapter } from '../node/adapter.ts';
import { COMPONENT_VAULT, registerRecordTypes } from './aad.ts';
import {
  deriveFieldKey,
  FIELD_MARKER,
  FIELD_PREFIX,
  FieldCipherError,
  type FieldContext,
  isFieldCiphertext,
  openField,
  sealField,
} from './field-cipher.ts';

// Has to run before the first seal, because a record type that is not registered is refused.
registerRecordTypes(COMPONENT_VAULT, { document_text: {}, chunk_text: {} });

const fromHex = (text: string) => new Uint8Array(Buffer.from(text, 'hex'));
const { vaultId } = vectors;
const fieldKey = deriveFieldKey(fromHex(vectors.vaultKey), nodeAdapter);
const context: FieldContext = { vaultId, recordType: 'document_text', primaryKey: ['d1'] };
const open = (stored: string, place: FieldContext | null = context) =>
  openField(stored, fieldKey, place as FieldContext, nodeAdapter);

it('reads and writes the stored form that every platform shares', () => {
  // The nonce is the only random part of a sealed value, so fixing it makes the stored text
  // comparable.
  const fixedNonce = { ...nodeAdapter, randomBytes: () => fromHex(vectors.nonce) };
  expect(fieldKey).toEqual(fromHex(vectors.keys.field));
  for (const { text, stored, recordType, primaryKey } of vectors.fields) {
    const place = { vaultId, recordType, primaryKey };
    expect(open(stored, place)).toBe(text);
    expect(sealField(text, fieldKey, place, fixedNonce)).toBe(stored);
  }
});

it('never seals two values alike', () => {
  const seal = () => sealField('same', fieldKey, context, nodeAdapter);
  expect(seal()).not.toBe(seal());
});

describe('a value that does not open', () => {
  const sealed = sealField('Befund', fieldKey, context, nodeAdapter);
  const body = sealed.slice(FIELD_PREFIX.length);
  // Base64 has no dots, so the split gives exactly the iv, the tag and the ciphertext.
  const [iv = '', tag = '', ciphertext = ''] = body.split('.');
  // Too short for either piece: the iv needs 12 bytes and the tag 16.
  const eleven = Buffer.alloc(11).toString('base64');

  // The lost ending still has three pieces: 'Befund' is 6 bytes, or 8 base64 characters, and
  // cutting 4 leaves 3 bytes of ciphertext, so only authentication can notice. The dot added for
  // four pieces makes an empty last one.
  it.each<[string, string, FieldContext, string]>([
    ['another row', sealed, { ...context, primaryKey: ['d2'] }, 'unauthenticated'],
    ['another column', sealed, { ...context, recordType: 'chunk_text' }, 'unauthenticated'],
    ['another vault', sealed, { ...context, vaultId: 'other' }, 'unauthenticated'],
    ['a lost ending', sealed.slice(0, -4), context, 'unauthenticated'],
    ['an older suite', `${FIELD_MARKER}\u0001${body}`, context, 'unknown_version'],
    ['a newer suite', `${FIELD_MARKER}\u0004${body}`, context, 'unknown_version'],
    ['two pieces', `${FIELD_PREFIX}${iv}.${tag}`, context, 'malformed'],
    ['four pieces', `${sealed}.`, context, 'malformed'],
    ['a short iv', `${FIELD_PREFIX}${eleven}.${tag}.${ciphertext}`, context, 'malformed'],
    ['a short tag', `${FIELD_PREFIX}${iv}.${eleven}.${ciphertext}`, context, 'malformed'],
  ])('is refused with its code: %s', (_, stored, place, code) => {
    const { recordType } = place;
    expect(() => open(stored, place)).toThrow(expect.objectContaining({ code, recordType }));
  });

  it('names its suite before its place is looked at', () => {
    // The suite is checked before the context is read, so a null context gives the general word
    // 'field' instead of a TypeError.
    expect(() => open(`${FIELD_MARKER}\u0001${body}`, null)).toThrow(
      'field-cipher: field could not be opened (unknown_version).',
    );
    expect(() => open(sealed, null)).toThrow('a value is bound to { vaultId, recordType, primaryKey }.');
  });
});

// The third value has the letters and the suite character but not the leading NUL, so it is
// unmarked.
it.each(['', 'plain text', 'kve\u0003AAAA', 5 as unknown as string])('never trusts %j', (stored) => {
  expect(isFieldCiphertext(stored)).toBe(false);
  expect(() => open(stored)).toThrow('field-cipher: refusing to trust an un-encrypted stored value.');
  // An error is still thrown, but not of the class that a lenient reader may show as empty.
  expect(() => open(stored)).not.toThrow(FieldCipherError);
});

it('draws nothing for a value without a registered place', () => {
  // The place must be checked before the nonce is drawn; otherwise this failure would replace the
  // expected message.
  const noRandom = { ...nodeAdapter, randomBytes: () => expect.fail('drew a nonce') };
  const place = { ...context, recordType: 'unheard_of' };
  expect(() => sealField('text', fieldKey, place, noRandom)).toThrow('unknown vault-v3 record type');
});
