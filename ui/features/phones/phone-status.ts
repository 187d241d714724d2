import type { PairedDevice } from '@korvano/shared/bridge/mobile-sync.ts';
import { formatDateTime } from '../shared/formats.ts';

/** A phone that was heard so lately is connected. */
export const PHONE_REACHABLE_WINDOW_MS = 120_000;

/** Of a phone that knows this computer by its key, which lies in the keychain. */
const KEYCHAIN_LOCKED = 'Unlock your computer’s keychain to sync, or add this phone again';

const SECOND_DEVICE = {
  refused: 'A second device used this phone’s code',
  undecided: 'Not syncing: a second device used this phone’s code',
} as const;

const REFUSALS: Readonly<Record<string, string>> = {
  PEER_UPDATE_REQUIRED: 'Update Korvano on this phone to sync again',
  SELF_UPDATE_REQUIRED: 'Update Korvano on this computer to sync again',
  pairing_ended: 'No longer paired',
};

/** What the person has to do before they can rely on the phone, or null. */
export function phoneRefusal({
  last_handshake_outcome,
  second_device,
  waits_for_keyring,
}: PairedDevice): string | null {
  if (second_device) return SECOND_DEVICE[second_device];
  return waits_for_keyring ? KEYCHAIN_LOCKED : (REFUSALS[last_handshake_outcome ?? ''] ?? null);
}

export interface PhoneConnection {
  readonly state: 'connected' | 'offline' | 'checking' | 'disconnected';
  readonly text: string;
  readonly refused?: true;
}

export const phoneName = ({ device_name, name }: Pick<PairedDevice, 'device_name' | 'name'>): string =>
  device_name || name || 'Mobile device';

export function phoneConnection(phone: PairedDevice, now: number): PhoneConnection {
  const refusal = phoneRefusal(phone);
  if (refusal) return { state: 'disconnected', text: refusal, refused: true };
  const lastSeen = Date.parse(phone.last_seen_at ?? '');
  if (Number.isNaN(lastSeen)) return { state: 'checking', text: 'Checking…' };
  return now - lastSeen <= PHONE_REACHABLE_WINDOW_MS
    ? { state: 'connected', text: 'Connected' }
    : { state: 'offline', text: 'Not reachable' };
}

/** One line on how a phone stands with this computer. */
export function phoneStatusLine(phone: PairedDevice, now: number): string {
  const { refused, text } = phoneConnection(phone, now);
  if (refused) return text;
  const synced = [phone.last_doc_sync_at, phone.last_vault_sync_at]
    .filter((time) => time !== null)
    .sort()
    .at(-1);
  return `${text} · ${synced ? `Last synced ${formatDateTime(synced)}` : 'not synced yet'}`;
}
