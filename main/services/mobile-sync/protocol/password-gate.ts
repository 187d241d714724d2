import { compareAuthState, HANDSHAKE } from '@korvano/shared/protocol-versions.ts';
import type { PhoneRequest } from '../server/phone-request.ts';
import { tellRefusal } from '../tell-refusal.ts';
import type { LocalAuthState } from './local-state.ts';

interface PeerState {
  readonly epoch: unknown;
  readonly fingerprint: unknown;
}

/** Keeps a phone that missed a change of the master password from writing into the vault. */
export class PasswordGate {
  readonly #local: LocalAuthState;
  readonly #stated = new Map<string, PeerState>();
  /** The last statements that agreed with this vault when they were made. */
  readonly #agreed = new Map<string, PeerState>();

  constructor(local: LocalAuthState) {
    this.#local = local;
  }

  compare(peer: PeerState) {
    return compareAuthState({ epoch: this.#local.epoch, fingerprint: this.#local.fingerprint }, peer);
  }

  /** What the phone said at its handshake stands in where a request says nothing. */
  remember(pairingId: string, peer: PeerState): void {
    this.#stated.set(pairingId, peer);
    if (this.compare(peer).action === HANDSHAKE.OK) this.#agreed.set(pairingId, peer);
  }

  /** For a phone with a key of its own only what agreed counts: anybody who has seen the code can state something else. */
  refusalOf(request: PhoneRequest, { hasKey }: { hasKey: boolean }): object | null {
    const remembered = (hasKey ? this.#agreed : this.#stated).get(request.pairingId);
    const verdict = this.compare({
      epoch: request.stated('x-korvano-auth-epoch', 'authEpoch') ?? remembered?.epoch,
      fingerprint: request.stated('x-korvano-auth-fingerprint', 'authFingerprint') ?? remembered?.fingerprint,
    });
    if (verdict.action === HANDSHAKE.OK) return null;
    const { localEpoch, peerEpoch } = verdict;
    tellRefusal(`refusing ${request.path}: auth epoch ${peerEpoch} (peer) vs ${localEpoch} (desktop)`);
    return {
      ok: false,
      code: HANDSHAKE.AUTH_EPOCH_STALE,
      authEpoch: localEpoch,
      peerAuthEpoch: peerEpoch,
      message:
        'The master password for this vault was changed. This device needs to refresh its access before it can save anything else.',
    };
  }
}
