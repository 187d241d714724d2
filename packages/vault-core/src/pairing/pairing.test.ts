/*
 * Tests the pairing modules together on the real Node adapter: signed requests, sealed bodies, the
 * pairing code and session keys with their opening messages. One random secret and the fingerprint
 * derived from it are made when the module loads and shared by the groups. Most tests first show
 * that a valid value passes, then change one thing in it and expect a refusal or another result.
 */
import { describe, expect, it } from 'vitest';
import { nodeAdapter as adapter } from '../node/adapter.ts';
import { buildPairingQrPayload, parsePairingQr } from './pairing-code.ts';
import { generatePairingSecret, pairingFingerprint } from './pairing-secret.ts';
import { buildAuthHeader, parseAuthHeader, verifyRequestSignature } from './request-signature.ts';
import { openTransport, sealTransport } from './sealed-body.ts';
import { createEphemeral, createIdentityKey, createSessionId, deriveSessionKeys } from './session.ts';
import {
  encodeOpenAnswer,
  encodeOpenRequest,
  parseOpenAnswer,
  parseOpenRequest,
} from './session-messages.ts';

const secret = generatePairingSecret(adapter);
const fingerprint = pairingFingerprint(secret, adapter);

describe('a signed request', () => {
  const body = adapter.utf8ToBytes('sealed');
  // The lower-case method and the full URL are on purpose: signing turns the method into upper
  // case and cuts scheme and host off, so this must match the POST and bare path in `bound`. The
  // %20 has to stay as it is, neither decoded nor encoded again.
  const request = { method: 'post', url: 'http://10.0.0.2:39501/delta?since=3&x=%20', body };
  // The time goes in as milliseconds and is written as whole seconds, here 1800000000.
  const header = buildAuthHeader(secret, 'phone-1', request, adapter, {
    now: 1_800_000_000_000,
    installId: 'install-1',
  });
  const parsed = parseAuthHeader(header)!;
  // What a receiver puts together: the header's fields, and method, target and body hash taken
  // from the request itself.
  const bound = {
    ...parsed,
    method: 'POST',
    requestTarget: '/delta?since=3&x=%20',
    bodyHash: adapter.sha256Hex(body),
  };

  it('verifies as it was sent and in no other form', () => {
    expect(parsed).toMatchObject({ id: 'phone-1', inst: 'install-1' });
    expect(verifyRequestSignature(secret, bound, adapter)).toBe(true);
    // The signature is compared as bytes, so the case of its hex digits doesn't matter.
    expect(verifyRequestSignature(secret, { ...bound, sig: parsed.sig.toUpperCase() }, adapter)).toBe(true);
    // Each row changes one field. The space after ts counts because the signed text holds the
    // field as written. The last two spoil the signature itself: one is a byte short, the other is
    // no hex, and both must give false instead of an exception.
    for (const change of [
      { method: 'GET' },
      { requestTarget: '/delta?since=4&x=%20' },
      { bodyHash: adapter.sha256Hex(new Uint8Array()) },
      { ts: `${parsed.ts} ` },
      { nonce: '00'.repeat(16) },
      { sig: parsed.sig.slice(2) },
      { sig: `zz${parsed.sig.slice(2)}` },
    ])
      expect(verifyRequestSignature(secret, { ...bound, ...change }, adapter), JSON.stringify(change)).toBe(
        false,
      );
  });

  it('is read from its header alone', () => {
    // Spaces after the commas are trimmed and the unknown `more` is dropped.
    expect(parseAuthHeader('KorvanoHMAC ts=1, nonce=2, sig=3, id=4, more=5')).toEqual({
      ts: '1',
      nonce: '2',
      sig: '3',
      id: '4',
    });
    // In turn: no nonce, a scheme in the wrong case, an empty header and none at all.
    for (const other of ['KorvanoHMAC ts=1,sig=3,id=4', 'korvanohmac ts=1,nonce=2,sig=3,id=4', '', undefined])
      expect(parseAuthHeader(other)).toBeNull();
  });
});

it('opens no sealed body that is short, altered or bound to something else', () => {
  const key = adapter.randomBytes(32);
  // An empty body is valid and comes back empty.
  expect(openTransport(sealTransport(new Uint8Array(), key, adapter), key, adapter)).toHaveLength(0);
  const sealed = sealTransport(adapter.utf8ToBytes('deed'), key, adapter, { aad: fingerprintBytes() });
  expect(adapter.bytesToUtf8(openTransport(sealed, key, adapter, { aad: fingerprintBytes() }))).toBe('deed');
  // Sealed with additional data, so opening without it must fail even with the right key.
  expect(() => openTransport(sealed, key, adapter)).toThrow();
  expect(() => openTransport(sealed.subarray(0, 27), key, adapter)).toThrow('Encrypted body too short.');
});

/**
 * Stands below the test that calls it, which works because the test's body runs only after the
 * whole module was evaluated.
 */
const fingerprintBytes = () => adapter.utf8ToBytes(fingerprint);

describe('a pairing code', () => {
  const code = buildPairingQrPayload({ deviceId: 'p', secret, fingerprint, ip: '10.0.0.2', port: 39501 });

  it('is read as it was built', () => {
    expect(parsePairingQr(JSON.stringify(code))).toEqual(code);
    const identityKey = new Uint8Array(32);
    // Of the spread code only ip and port are used; the builder doesn't read its `id`, `fp` and
    // `v`.
    const withIdentity = buildPairingQrPayload({ ...code, deviceId: 'p', secret, fingerprint, identityKey });
    expect(parsePairingQr(JSON.stringify(withIdentity))).toMatchObject({ v: 3, spk: '00'.repeat(32) });
  });

  // Each row spoils one field of a valid version 2 code, so that the check for that field is the
  // one that throws. Version 3 fails for want of a key, and 65536 is one above the highest port.
  it.each([
    [{ v: 4 }, 'needs a newer version'],
    [{ v: '2' }, 'Not a pairing QR code.'],
    [{ v: 3 }, 'Invalid computer identity key'],
    [{ id: '' }, 'Missing device ID'],
    [{ secret: code.secret.toUpperCase() }, 'Invalid pairing secret'],
    [{ fp: null }, 'Missing fingerprint'],
    [{ ip: '' }, 'Missing IP'],
    [{ port: 65536 }, 'Invalid port'],
  ])('with %j is refused', (change, message) => {
    expect(() => parsePairingQr(JSON.stringify({ ...code, ...change }))).toThrow(message);
  });
});

describe('a session', () => {
  const [phone, desktop] = [createEphemeral(adapter), createEphemeral(adapter)];
  const [phoneId, desktopId, stranger] = [0, 0, 0].map(() => createIdentityKey(adapter));
  const fields = {
    fingerprint,
    deviceId: 'phone-1',
    sessionId: createSessionId(adapter),
    phonePublic: phone.publicKey,
    desktopPublic: desktop.publicKey,
  };
  // Both sides share the same fields and differ in two: each gives its own private key and the
  // other's public one.
  const onPhone = { ...fields, privateKey: phone.privateKey, peerPublic: desktop.publicKey };
  const onDesktop = { ...fields, privateKey: desktop.privateKey, peerPublic: phone.publicKey };
  const identities = { phoneIdentity: phoneId!.publicKey, desktopIdentity: desktopId!.publicKey };

  it('has the same two keys on both sides', () => {
    const keys = deriveSessionKeys(onPhone, adapter);
    expect(deriveSessionKeys(onDesktop, adapter)).toEqual(keys);
    expect(keys.phoneToDesktop).not.toEqual(keys.desktopToPhone);
  });

  it('has other keys for whoever lacks the identity key', () => {
    // Both public identity keys are the same on either side; only the role and the private key
    // tell the sides apart.
    const identityOf = (role: 'phone' | 'desktop', { privateKey }: { privateKey: Uint8Array }) => ({
      identity: { ...identities, role, privateKey },
    });
    const keys = deriveSessionKeys({ ...onDesktop, ...identityOf('desktop', desktopId!) }, adapter);
    expect(deriveSessionKeys({ ...onPhone, ...identityOf('phone', phoneId!) }, adapter)).toEqual(keys);
    // The stranger claims the phone's public identity but holds another private key. Nothing
    // throws here: the keys just don't match.
    expect(deriveSessionKeys({ ...onPhone, ...identityOf('phone', stranger!) }, adapter)).not.toEqual(keys);
  });

  it('refuses a public key that gives no secret', () => {
    // The phone's public key stands in the input twice, so both places are replaced to keep them
    // alike.
    const input = { ...onDesktop, phonePublic: new Uint8Array(32), peerPublic: new Uint8Array(32) };
    expect(() => deriveSessionKeys(input, adapter)).toThrow('the key exchange produced no secret');
  });

  it('is opened by messages that read back', () => {
    const identityPublic = phoneId!.publicKey;
    // With an identity key the request reads back as version 2; the answer below has none, and
    // reads back as version 1 with null in its place.
    expect(parseOpenRequest(encodeOpenRequest(phone.publicKey, { identityPublic }))).toEqual({
      version: 2,
      phonePublic: phone.publicKey,
      phoneIdentity: identityPublic,
    });
    const answer = { sessionId: fields.sessionId, desktopPublic: desktop.publicKey, expiresIn: 3600 };
    expect(parseOpenAnswer(encodeOpenAnswer(answer))).toEqual({
      ...answer,
      version: 1,
      desktopIdentity: null,
    });
    expect(() => parseOpenRequest(adapter.utf8ToBytes('{"v":1,"pub":"AB"}'))).toThrow('pub must be 32 bytes');
    // An array is valid JSON and `typeof` calls it an object, yet it must be refused.
    expect(() => parseOpenRequest(adapter.utf8ToBytes('[]'))).toThrow('open request is not an object.');
  });
});
