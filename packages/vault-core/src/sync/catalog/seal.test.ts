/*
 * Runs key derivation and record sealing with the real Node adapter, from one fixed vault key. The
 * derived payload key feeds the `seal` and `open` helpers, and the tests then vary the context or
 * the envelope between the two calls to show what a record is bound to.
 */
import { describe, expect, it } from 'vitest';
import { COMPONENT_CATALOGUE, registerRecordTypes } from '../../crypto/aad.ts';
import { nodeAdapter } from '../../node/adapter.ts';
import { deriveAuthorityKeys, deriveReplicaKeys } from './keys.ts';
import { hmacWith, openRecord, type RecordContext, sealRecord } from './seal.ts';

// Must run before the first seal, since an unregistered type is refused. Only `seal_event` is
// bound to its generation.
registerRecordTypes(COMPONENT_CATALOGUE, { seal_live: {}, seal_event: { generation: true } });

const vaultKey = new Uint8Array(32).fill(7);
const keys = deriveAuthorityKeys(vaultKey, nodeAdapter);
const live: RecordContext = { vaultId: 'v', recordType: 'seal_live', primaryKey: ['a', 'b'] };
const event: RecordContext = { ...live, recordType: 'seal_event', generation: 'g' };

const seal = (context: RecordContext, value: unknown = { name: 'Häuser' }) =>
  sealRecord(context, value, keys.payload.key, nodeAdapter);
const open = (context: RecordContext, envelope: Uint8Array) =>
  openRecord(context, envelope, keys.payload.key, nodeAdapter);

describe('keys', () => {
  it('are the same on every device, and differ from each other', () => {
    // Computed by OpenSSL's HKDF.
    const hex = [keys.nameIndex, keys.payload, keys.digest].map(({ key }) =>
      Buffer.from(key).toString('hex'),
    );
    // The order follows the array above: name index, payload, digest.
    expect(hex).toEqual(EXPECTED_KEYS);
    expect(deriveReplicaKeys(vaultKey, nodeAdapter)).toEqual({
      nameIndex: keys.nameIndex,
      payload: keys.payload,
    });
  });

  it('need the whole vault key', () => {
    expect(() => deriveReplicaKeys(new Uint8Array(31), nodeAdapter)).toThrow(
      'catalogue keys need the 32-byte vault key',
    );
  });
});

/**
 * These values hold only for a vault key of 32 sevens with the present salt and labels. A
 * difference means that records sealed earlier would no longer open.
 */
const EXPECTED_KEYS = [
  'e8e011173e06be0fabd60e1a1b66722e0d275b18cc6d324601ed0bb9bdbe4c80',
  'af54ce1e4da95582d2121f2e553ceabec253ce2701378859e5f85d7e25efbb29',
  'e8dca3067928b367b6ba15d00a48cb7f6bd29fbd981befef51c1d6e52600b2f3',
];

describe('a sealed record', () => {
  it('opens in its own place, and a live one in every generation', () => {
    const envelope = seal(live);
    expect(open({ ...live, generation: 'other' }, envelope)).toEqual({ name: 'Häuser' });
    expect(open(event, seal(event, [1]))).toEqual([1]);
    // Equal values give different envelopes, because each seal draws a fresh nonce.
    expect(seal(live)).not.toEqual(envelope);
  });

  // Starts from `event`, as a live record would still open under another generation.
  it.each<[string, Partial<RecordContext>]>([
    ['row', { primaryKey: ['a', 'c'] }],
    ['type', { recordType: 'seal_live' }],
    ['vault', { vaultId: 'w' }],
    ['generation', { generation: 'h' }],
  ])('does not open as another %s', (_, change) => {
    expect(() => open({ ...event, ...change }, seal(event))).toThrow();
  });

  it('does not open once a byte has changed', () => {
    // One byte each from the nonce, the tag and the ciphertext, which begins at 29. Every round
    // seals anew, so only a single bit is wrong.
    for (const index of [1, 13, 29]) {
      const envelope = seal(live);
      envelope[index] = (envelope[index] ?? 0) ^ 1;
      expect(() => open(live, envelope)).toThrow();
    }
    expect(() => open(live, Uint8Array.of(2, ...seal(live).subarray(1)))).toThrow('not a catalogue envelope');
    expect(() => open(live, seal(live).subarray(0, 28))).toThrow('not a catalogue envelope');
    // 28 bytes are one short of the header. 29 pass that check with an empty ciphertext, so here
    // the refusal comes from decryption, whose message is left open.
    expect(() => open(live, seal(live).subarray(0, 29))).toThrow();
  });

  it('is never made where it could not be opened', () => {
    expect(() => seal({ ...event, generation: null })).toThrow('bound to a generation');
    expect(() => seal({ ...live, recordType: 'unknown' })).toThrow('unknown catalogue record type');
    expect(() => seal(live, 1.5)).toThrow('non-integer');
  });
});

it('refuses a keyed digest of the wrong length', () => {
  // `hmacWith` itself accepts this adapter; the length is checked on each digest, so only the call
  // below throws.
  const digest = hmacWith(vaultKey, { hmacSha256: () => new Uint8Array(20) });
  expect(() => digest(new Uint8Array())).toThrow('HMAC adapter must return 32 bytes');
});
