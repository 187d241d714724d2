/*
 * Checks the handshake between two devices: whether their version numbers fit, which features the
 * agreed version carries, how it is labelled, and whether both hold the same master password
 * state. The negotiation cases use numbers of their own instead of the exported constants, so
 * raising those leaves the expected answers standing.
 */
import { describe, expect, it } from 'vitest';
import {
  compareAuthEpoch,
  compareAuthState,
  negotiateSync,
  type ProtocolNumbers,
  peerHasFeature,
  protocolLabel,
} from './protocol-versions.ts';

const local = { protocol: 8, minSupported: 8, minor: 3 };
const refusal = (action: string, requiredProtocol: number) => ({ action, agreed: null, requiredProtocol });
const agreement = (agreed: number, agreedMinor: number) => ({ action: 'OK', agreed, agreedMinor });

// The peer's major is tested before its floor, so protocol 7 with floor 9 asks the peer to update
// although both tests fail. A minor that is missing or not whole, such as 1.5, counts as 0; equal
// majors agree on the lower minor, so 3 and 5 give 3.
it.each<[ProtocolNumbers | null, object]>([
  [null, refusal('PEER_UPDATE_REQUIRED', 8)],
  [{ minSupported: 8 }, refusal('PEER_UPDATE_REQUIRED', 8)],
  [{ protocol: 7, minSupported: 9 }, refusal('PEER_UPDATE_REQUIRED', 8)],
  [{ protocol: 9, minSupported: 9 }, refusal('SELF_UPDATE_REQUIRED', 9)],
  [{ protocol: 8 }, agreement(8, 0)],
  [{ protocol: 8, minSupported: 8, minor: 5 }, agreement(8, 3)],
  [{ protocol: 8, minor: 1.5 }, agreement(8, 0)],
  [{ protocol: 9, minSupported: 8, minor: 0 }, agreement(8, 3)],
])('answers a peer at %j', (peer, answer) => {
  expect(negotiateSync(local, peer)).toEqual(answer);
});

it('takes the minor of the peer when the peer has the lower major', () => {
  const newer = { protocol: 9, minSupported: 8, minor: 0 };
  // The last case above with the sides swapped: both devices must arrive at 8.3.
  expect(negotiateSync(newer, local)).toEqual(agreement(8, 3));
});

it('offers a feature from the version that introduced it', () => {
  const has = (agreed: number, agreedMinor: number, feature = 'identityKeys') =>
    peerHasFeature({ action: 'OK', agreed, agreedMinor }, feature);
  expect([has(8, 3), has(9, 0), has(8, 2, 'sessionKeys')]).toEqual([true, true, true]);
  // Major 7 fails whatever its minor, and 'constructor' fails because only the feature table's own
  // keys count.
  expect([has(8, 2), has(7, 9), has(8, 3, 'constructor')]).toEqual([false, false, false]);
  expect(peerHasFeature(refusal('PEER_UPDATE_REQUIRED', 8) as never, 'identityKeys')).toBe(false);
  expect(peerHasFeature(null, 'identityKeys')).toBe(false);
});

it('labels versions', () => {
  expect([protocolLabel(8, 3), protocolLabel(8), protocolLabel(undefined)]).toEqual([
    '8.3',
    '8.0',
    'unknown',
  ]);
});

describe('the state of the master password', () => {
  it('agrees when a device that tells no epoch meets a password never changed', () => {
    expect(compareAuthEpoch(1, undefined).action).toBe('OK');
    expect(compareAuthEpoch('3', 3).action).toBe('OK');
    // 'x' is no number and reads as epoch 1, which differs from 2.
    expect(compareAuthEpoch(2, 'x')).toEqual({ action: 'AUTH_EPOCH_STALE', localEpoch: 2, peerEpoch: 1 });
  });

  it.each([
    ['a', 'a', 3, 1, 'OK', 'fingerprint'],
    ['a', 'b', 2, 2, 'AUTH_EPOCH_STALE', 'fingerprint'],
    ['a', null, 2, 2, 'OK', 'epoch'],
    ['', 'b', 2, 1, 'AUTH_EPOCH_STALE', 'epoch'],
  ])('compares fingerprints %j and %j, epochs %i and %i', (one, other, epoch, peer, action, decidedBy) => {
    // Equal fingerprints outweigh epochs 3 and 1; with one fingerprint null or empty, the epochs
    // decide.
    const verdict = compareAuthState({ epoch, fingerprint: one }, { epoch: peer, fingerprint: other });
    expect(verdict).toMatchObject({ action, decidedBy });
  });
});
