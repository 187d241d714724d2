/*
 * Exercises the life of a document key: wrapping it under the vault's wrap key, opening the
 * envelope again, and choosing the key for a row. The shared envelope is the starting point; most
 * failures are made by changing its bytes, its binding or the vault key. The expected messages
 * also fix the order of the checks, since several cases are wrong in two ways at once.
 */
import { describe, expect, it, vi } from 'vitest';
import { vectors } from '../../../../tests/fixtures/vault-vectors/vectors.ts';
import { nodeAdapter } from '../node/adapter.ts';
import {
  deriveDocumentWrapKey,
  documentKeyFor,
  documentKeySuite,
  generateDocumentKey,
  hasCurrentDocumentKey,
  hasDocumentKey,
  unwrapDocumentKey,
  wrapDocumentKey,
} from './document-key.ts';

const fromHex = (text: string) => new Uint8Array(Buffer.from(text, 'hex'));
const vaultKey = fromHex(vectors.vaultKey);
const dek = fromHex(vectors.documentKey.key);
const { envelope } = vectors.documentKey;
const binding = { vaultId: vectors.vaultId, documentId: vectors.itemId };

it('reads and writes the envelope that every platform shares', () => {
  const fixedNonce = {
    ...nodeAdapter,
    // Sealing is repeatable only with a known nonce. A request for 12 bytes gets the one from the
    // vectors, and other lengths get zeros.
    randomBytes: (length: number) => (length === 12 ? fromHex(vectors.nonce) : new Uint8Array(length)),
  };
  expect(deriveDocumentWrapKey(vaultKey, nodeAdapter)).toEqual(fromHex(vectors.keys.documentWrap));
  expect(unwrapDocumentKey(envelope, vaultKey, nodeAdapter, binding)).toEqual(dek);
  expect(wrapDocumentKey(dek, vaultKey, fixedNonce, binding)).toBe(envelope);
  // With real random bytes the nonce differs, so the same key under the same binding gives another
  // envelope.
  expect(wrapDocumentKey(dek, vaultKey, nodeAdapter, binding)).not.toBe(envelope);
});

describe('an envelope that does not open', () => {
  /** The envelope with another first byte, cut or filled to a length. */
  const damaged = (version: number, length = 61) => {
    // A whole envelope is 61 bytes: a 29-byte header (version, 12 of nonce, 16 of tag) and the
    // 32-byte key. The buffer starts as zeros, so a length of 62 ends in a zero byte; cutting the
    // source keeps it from overrunning a shorter buffer.
    const bytes = Buffer.alloc(length);
    bytes.set(Buffer.from(envelope, 'base64').subarray(0, length));
    if (length) bytes[0] = version;
    return bytes.toString('base64');
  };
  const notWithThisKey = "This document's key could not be opened with this vault key.";

  // Where two things are wrong, the earlier check must answer. 28 bytes of version 4 count as
  // truncated because the header length is tested before the version, and an empty id is reported
  // ahead of version 2 because the binding is built before the envelope is read.
  it.each<[string, string | null, object, string]>([
    ['another document', envelope, { documentId: 'other' }, notWithThisKey],
    ['another vault', envelope, { vaultId: 'other' }, notWithThisKey],
    [
      'version 2',
      damaged(2),
      {},
      "This document's key is in an older format that this build no longer reads.",
    ],
    [
      'version 4',
      damaged(4),
      {},
      'Unsupported document key version 4. This vault was written by a newer build',
    ],
    ['60 bytes', damaged(3, 60), {}, "This document's key is the wrong length."],
    ['62 bytes', damaged(3, 62), {}, "This document's key is the wrong length."],
    ['28 bytes', damaged(4, 28), {}, "This document's key is missing or truncated."],
    ['nothing', null, {}, "This document's key is missing or truncated."],
    ['no document, and damage', damaged(2), { documentId: '' }, 'The document id is required to bind'],
    ['no vault, and damage', damaged(2), { vaultId: '' }, 'seal needs a vaultId'],
  ])('is refused: %s', (_, wrapped, change, message) => {
    expect(() => unwrapDocumentKey(wrapped, vaultKey, nodeAdapter, { ...binding, ...change })).toThrow(
      message,
    );
  });

  it('is refused under another vault key', () => {
    const unwrap = (key: Uint8Array) => () => unwrapDocumentKey(envelope, key, nodeAdapter, binding);
    // A key of 32 zero bytes has the right length and fails only at authentication; 31 bytes are
    // stopped before anything is derived.
    expect(unwrap(new Uint8Array(32))).toThrow(notWithThisKey);
    expect(unwrap(new Uint8Array(31))).toThrow('A 32-byte vault key is required.');
  });

  it('leaves no wrap key behind', () => {
    // The spy still calls the real function, and its record points at the very wrap key array that
    // was used. Zeros there afterwards show that the key was cleared although opening failed.
    const aesGcmOpen = vi.fn(nodeAdapter.aesGcmOpen);
    const adapter = { ...nodeAdapter, aesGcmOpen };
    expect(() => unwrapDocumentKey(envelope, new Uint8Array(32), adapter, binding)).toThrow(notWithThisKey);
    expect(aesGcmOpen.mock.lastCall?.[0].key).toEqual(new Uint8Array(32));
  });

  it('is told from a current one without a key', () => {
    // Only the header and the version count here: 29 bytes of version 3 pass without any encrypted
    // key behind them, while 28 bytes do not.
    expect([envelope, damaged(3, 29), damaged(3, 28), damaged(2), null].map(suiteOf)).toEqual([
      3, 3, 0, 0, 0,
    ]);
    // Takes just the envelope, so the index that map passes second is not mistaken for the
    // adapter.
    function suiteOf(wrapped: string | null) {
      return documentKeySuite(wrapped, nodeAdapter);
    }
  });
});

describe('the key of a document row', () => {
  const options = { vaultId: vectors.vaultId };
  // The cast lets a case leave out the vaultId.
  const keyFor = (row: object, more: object = options) =>
    documentKeyFor(row, vaultKey, nodeAdapter, more as never);

  it('opens in a stored row and in the record made of it', () => {
    const id = vectors.itemId;
    const opened = { key: dek, perDocument: true };
    expect(keyFor({ id, wrapped_dek: envelope })).toEqual(opened);
    expect(keyFor({ documentId: id, wrappedDek: envelope })).toEqual(opened);
    // The explicit documentId must win over the row's own id; bound to 'a version', the envelope
    // would not open.
    expect(keyFor({ id: 'a version', wrapped_dek: envelope }, { ...options, documentId: id })).toEqual(
      opened,
    );
    expect(hasCurrentDocumentKey({ wrappedDek: envelope }, nodeAdapter)).toBe(true);
  });

  it('is missing in a row of an older scheme, whatever else is wrong', () => {
    // The options lack a vaultId too, but the empty envelope is noticed before any binding is
    // made.
    expect(() => keyFor({ wrapped_dek: '' }, {})).toThrow('This document has no key of its own');
    expect(hasDocumentKey({ wrapped_dek: '' })).toBe(false);
  });
});

it('refuses a platform that cannot make keys', () => {
  const short = {
    ...nodeAdapter,
    randomBytes: () => new Uint8Array(16),
    hkdfSha256: () => new Uint8Array(16),
  };
  expect(() => generateDocumentKey(short)).toThrow('Could not generate a document key.');
  expect(() => deriveDocumentWrapKey(vaultKey, short)).toThrow('Could not derive the document wrap key.');
  expect(() => deriveDocumentWrapKey(vaultKey, {} as never)).toThrow('The platform adapter has no HKDF.');
  // Dropping the first byte leaves 31.
  expect(() => wrapDocumentKey(dek.slice(1), vaultKey, nodeAdapter, binding)).toThrow('must be 32 bytes');
});
