/*
 * Tests the encrypted channel between extension and application with real Web Cryptography keys,
 * and the splitter that cuts a stream into lines. `agree` plays both ends of the key exchange, so
 * the frame test can seal with one end's key and open with the other's. The fingerprint, handshake
 * and line tests need no session and stand alone.
 */
import { expect, test } from 'vitest';
import {
  type BridgeKey,
  deriveSessionKey,
  exportPublicKey,
  fingerprint,
  generateKeyPair,
  importPublicKey,
  negotiateProtocol,
  open,
  seal,
  shortFingerprint,
} from './bridge-crypto.ts';
import { FrameLines } from './frame-lines.ts';

/** The key that each side comes to. */
async function agree() {
  const sides = await Promise.all([generateKeyPair(false), generateKeyPair(false)]);
  const sent = (key: BridgeKey) => exportPublicKey(key).then(importPublicKey);
  // Each side joins its own private key with the other's public key, which has gone through its
  // text form as if it had been sent. Both use the same nonces, so both reach the same key.
  const derive = async (own: number, other: number) => {
    const [{ privateKey }, { publicKey }] = [sides[own], sides[other]] as typeof sides;
    return deriveSessionKey({
      privateKey,
      peerPublicKey: await sent(publicKey),
      clientNonce: 'a',
      serverNonce: 'b',
    });
  };
  return Promise.all([derive(0, 1), derive(1, 0)]);
}

test('a frame opens once, on the other side, in its place and unchanged', async () => {
  const [extension, bridge] = await agree();
  const frame = await seal(extension, { type: 'search', query: 'Zürich 🏦' }, { direction: 'c2s', seq: 3 });
  expect(await open(bridge, frame, { direction: 'c2s', expectedSeq: 3 })).toEqual({
    type: 'search',
    query: 'Zürich 🏦',
  });
  // The nonces in `agree` are fixed, so this key differs only through its fresh key pairs.
  const [otherKey] = await agree();
  // Another base64 letter still decodes, so the refusal comes from the authentication tag and not
  // from the decoding.
  const altered = { data: frame.data.replace(/^./, (first) => (first === 'A' ? 'B' : 'A')) };
  // In order: a wrong number, a wrong direction, another session's key, altered data, and no data
  // at all. Both ends hold the same key, so in the second case the direction byte of the nonce is
  // what fails.
  for (const attempt of [
    () => open(bridge, frame, { direction: 'c2s', expectedSeq: 4 }),
    () => open(extension, frame, { direction: 's2c', expectedSeq: 3 }),
    () => open(otherKey, frame, { direction: 'c2s', expectedSeq: 3 }),
    () => open(bridge, altered, { direction: 'c2s', expectedSeq: 3 }),
    () => open(bridge, {}, { direction: 'c2s', expectedSeq: 3 }),
  ])
    await expect(attempt()).rejects.toThrow();
});

test('a key is known again by its fingerprint, and what is no key is refused', async () => {
  const text = await exportPublicKey((await generateKeyPair(false)).publicKey);
  expect(await fingerprint(text)).toMatch(/^[\da-f]{64}$/);
  expect(await fingerprint(text)).toBe(await fingerprint(text));
  // Only the first 16 digits count; the last four are dropped.
  expect(shortFingerprint('0123456789abcdef0123')).toBe('0123-4567-89AB-CDEF');
  for (const bad of ['', 'AAAA', '***']) await expect(importPublicKey(bad)).rejects.toThrow();
});

test.each([
  [
    { protocolVersion: 1, minSupportedProtocol: 1 },
    { ok: true, version: 1 },
  ],
  [
    { protocolVersion: 9, minSupportedProtocol: 1 },
    { ok: true, version: 1 },
  ],
  [
    { protocolVersion: 9, minSupportedProtocol: 9 },
    { ok: false, reason: 'bridge_outdated' },
  ],
  [{ protocolVersion: 0 }, { ok: false, reason: 'peer_outdated' }],
  [{}, { ok: false, reason: 'peer_outdated' }],
])('a handshake with %j gives %j', (handshake, expected) => {
  expect(negotiateProtocol(handshake)).toEqual(expected);
});

test('lines are whole however they arrive', () => {
  // The two characters take 2 and 4 bytes, so chunks of 1 and 3 bytes cut through them. The blank
  // lines are dropped, and `rest` has no newline, so its 4 bytes stay pending.
  const bytes = new TextEncoder().encode('{"a":"é🏦"}\n \n\n{"b":1}\nrest');
  for (const size of [1, 3, bytes.length]) {
    const lines = new FrameLines();
    const found: string[] = [];
    for (let at = 0; at < bytes.length; at += size) found.push(...lines.take(bytes.subarray(at, at + size)));
    expect(found).toEqual(['{"a":"é🏦"}', '{"b":1}']);
    expect(lines.pendingBytes).toBe(4);
  }
});
