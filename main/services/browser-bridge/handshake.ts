/*
 * Turns an extension's first message into a session key, or refuses it and yields none. The
 * message must hold a key and a nonce, speak a common protocol and carry a readable key; then the
 * switch is read and the pairing looked up. Only an unknown fingerprint brings up a dialog, and a
 * yes is stored for later connections. Both sides' keys and nonces then go into the session key.
 */
import type { Dialogs } from '@korvano/platform/dialogs.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import {
  BRIDGE_PROTOCOL_VERSION,
  type BridgeKey,
  deriveSessionKey,
  exportPublicKey,
  fingerprint as fingerprintOf,
  generateKeyPair,
  importPublicKey,
  MIN_SUPPORTED_PROTOCOL,
  negotiateProtocol,
  randomBytes,
  shortFingerprint,
  toBase64,
} from '@korvano/vault-core/bridge/bridge-crypto.ts';
import type { MainWindow } from '../../bootstrap/main-window.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { type BridgeConnection, errorFrame } from './bridge-connection.ts';
import type { BridgePairingStore } from './pairing-store.ts';

export interface HandshakeOptions {
  readonly pairingStore: BridgePairingStore;
  readonly documentStoreService: Pick<DocumentStoreService, 'queuePostUnlockWork' | 'logAuditEvent'>;
  readonly mainWindow: Pick<MainWindow, 'current' | 'reveal'>;
  readonly dialogs: Pick<Dialogs, 'showMessage'>;
  readonly isAutofillEnabled: () => boolean;
  /** What the extension may know of the vault before anything is asked of it. */
  readonly vaultState: () => { readonly locked: boolean; readonly canUnlockWithBiometric: boolean };
}

const VERSIONS = {
  protocolVersion: BRIDGE_PROTOCOL_VERSION,
  minSupportedProtocol: MIN_SUPPORTED_PROTOCOL,
};

/**
 * Agrees on a key with an extension that the person has approved, or asks them to approve it. Without a key the caller has
 * got its refusal. Whatever makes an extension unusable comes before the question.
 */
export async function shakeHands(
  options: HandshakeOptions,
  connection: BridgeConnection,
  message: JsonRecord,
): Promise<BridgeKey | undefined> {
  // Resolves to undefined, so `return refuse(...)` both answers the caller and tells `shakeHands`'
  // own caller that there is no key.
  const refuse = async (reason: object): Promise<undefined> => {
    await connection.refuse(reason);
  };
  const [publicKey, clientNonce] = [textOf(message['pub']), textOf(message['nonce'])];
  if (!publicKey || !clientNonce) return refuse(errorFrame('bad_handshake'));
  // The versions go along with the refusal, so that the other side can see which ones would do.
  const negotiation = negotiateProtocol(message);
  if (!negotiation.ok)
    return refuse({
      ...unpaired(negotiation.reason === 'peer_outdated' ? 'extension_outdated' : 'app_outdated'),
      ...VERSIONS,
    });
  const peer = await identify(publicKey);
  if (!peer) return refuse(errorFrame('bad_handshake'));
  if (!options.isAutofillEnabled()) return refuse(unpaired('autofill_disabled'));
  // May wait for as long as the dialog stays open.
  if (!(await isApproved(options, peer.fingerprint))) return refuse(unpaired('pairing_declined'));

  // Made anew for each handshake, so two connections of the same extension don't share a session
  // key.
  const { privateKey, publicKey: ownKey } = await generateKeyPair(false);
  const serverNonce = toBase64(randomBytes(16));
  const sessionKey = await deriveSessionKey({
    privateKey,
    peerPublicKey: peer.key,
    clientNonce,
    serverNonce,
  });
  // Sent with `reply` and not sealed: the extension needs this key and nonce to derive the session
  // key itself.
  connection.reply({
    type: 'handshake',
    paired: true,
    ...VERSIONS,
    pub: await exportPublicKey(ownKey),
    nonce: serverNonce,
    ...options.vaultState(),
  });
  return sessionKey;
}

const unpaired = (error: string) => ({ type: 'handshake', paired: false, error });

/**
 * Text that is no valid key makes the import reject, which becomes undefined here and
 * `bad_handshake` above.
 */
async function identify(publicKey: string) {
  try {
    return { key: await importPublicKey(publicKey), fingerprint: await fingerprintOf(publicKey) };
  } catch {
    return undefined;
  }
}

async function isApproved(options: HandshakeOptions, fingerprint: string): Promise<boolean> {
  const { documentStoreService, pairingStore } = options;
  if (pairingStore.isPaired(fingerprint)) return true;
  const approved = await askForApproval(options, fingerprint);
  // Both answers are recorded, but only a yes is stored: an extension that was declined is asked
  // about again at its next handshake.
  documentStoreService.queuePostUnlockWork(() =>
    documentStoreService.logAuditEvent('browser_bridge_pairing', null, { fingerprint, approved }),
  );
  if (approved) pairingStore.add(fingerprint, 'Browser extension');
  return approved;
}

/** Only an explicit yes counts. Without a window nobody is asked. */
async function askForApproval(
  { mainWindow, dialogs }: HandshakeOptions,
  fingerprint: string,
): Promise<boolean> {
  // Counts as a no: it is recorded as not approved and answered with `pairing_declined`.
  if (!mainWindow.current()) return false;
  mainWindow.reveal();
  const answer = await dialogs.showMessage({
    type: 'warning',
    title: 'New browser extension requesting vault access',
    message: 'An unrecognised browser extension wants to connect to your vault.',
    detail: [
      `Extension fingerprint: ${shortFingerprint(fingerprint)}`,
      'Only click "Pair extension" if you just installed or reinstalled the Korvano browser extension and see this prompt.',
      'If you did NOT just install the extension, click Cancel immediately — another extension may be attempting to impersonate Korvano.',
    ].join('\n\n'),
    buttons: ['Cancel', 'Pair extension'],
    defaultButton: 0,
    cancelButton: 0,
  });
  // The answer is an index into `buttons`: 0 is Cancel, 1 is Pair. Whoever reorders them must
  // change this number, `defaultButton` and `cancelButton` together.
  return answer === 1;
}
