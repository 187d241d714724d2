import { createHmac, timingSafeEqual } from 'node:crypto';
import { isRecord } from '@korvano/shared/json/records.ts';
import type { UnlockRecord, WrappedKey } from '@korvano/vault-core/kdf/vault-unlock.ts';

/** The newest format that this build reads, and the one it writes. */
export const AUTH_RECORD_VERSION = 3;

/** Orders the changes of a record across devices: by sequence, then by device id. */
export interface RecordStamp {
  readonly sequence: number;
  readonly deviceId: string;
}

/**
 * The one record that makes a vault openable: its keys, wrapped under the master password and the recovery key. Every
 * field may be absent, and fields of newer builds are kept.
 */
export interface AuthRecord extends UnlockRecord {
  readonly version?: number;
  /** One more than the times that the password's wrapping was replaced. */
  readonly authEpoch?: number;
  readonly recordStamp?: RecordStamp;
  readonly createdAt?: string;
  /** For people who read the file; no derivation does. */
  readonly kdfParams?: object;
  readonly passwordHash?: string;
  readonly recoveryHash?: string;
  readonly wrappedCredentialKeyByPassword?: WrappedKey | undefined;
  readonly wrappedCredentialKeyByRecovery?: WrappedKey;
  /** Lets a person match a written-down recovery key with this vault. */
  readonly recoveryFingerprint?: string;
  readonly updatedAt?: string;
  readonly passwordChangedAt?: string;
  readonly lastPasswordChangeVia?: 'password' | 'recovery_key';
  readonly vaultIdentity?: VaultIdentityEntry;
}

/** The vault's id, bound to its key. */
export interface VaultIdentityEntry {
  readonly vaultId: string;
  readonly keyCheck: string;
}

const KEY_CHECK_LABEL = 'korvano:vault-identity-check:v1';

export function authEpochOf({ authEpoch }: AuthRecord): number {
  return Number.isInteger(authEpoch) && Number(authEpoch) >= 1 ? Number(authEpoch) : 1;
}

export function recordStampOf({ recordStamp }: AuthRecord): RecordStamp | null {
  if (!isRecord(recordStamp)) return null;
  const { sequence, deviceId } = recordStamp;
  const isValid =
    Number.isInteger(sequence) && sequence >= 1 && typeof deviceId === 'string' && deviceId !== '';
  return isValid ? { sequence, deviceId } : null;
}

/** Whether the first record was written after the second, by the stamp of the last change of their keys. */
export function isNewerRecord(first: AuthRecord, second: AuthRecord): boolean {
  const [sequence, other] = [first, second].map((record) => recordStampOf(record)?.sequence ?? 0);
  return sequence === other
    ? String(first.updatedAt ?? '') > String(second.updatedAt ?? '')
    : Number(sequence) > Number(other);
}

/** What every change of the record's keys writes besides them. */
export function keyChangeStamp(record: AuthRecord, deviceId: string): Partial<AuthRecord> {
  const sequence = Number(record.recordStamp?.sequence);
  return {
    recordStamp: { sequence: (Number.isInteger(sequence) && sequence >= 0 ? sequence : 0) + 1, deviceId },
    updatedAt: new Date().toISOString(),
  };
}

export function hasRecoveryKey(record: AuthRecord): boolean {
  return Boolean(record.wrappedVaultKeyByRecovery && record.recoverySalt);
}

export function hasCredentialKey(record: AuthRecord): boolean {
  return Boolean(record.wrappedCredentialKeyByPassword);
}

/** Whether a reset with the recovery key keeps the stored passwords; true also when there are none to lose. */
export function recoveryCoversStoredPasswords(record: AuthRecord): boolean {
  return !hasCredentialKey(record) || Boolean(record.wrappedCredentialKeyByRecovery);
}

/** The vault id that the record holds for this very vault key. */
export function recordedVaultId({ vaultIdentity }: AuthRecord, vaultKey: Uint8Array): string | null {
  if (!isRecord(vaultIdentity)) return null;
  const { vaultId, keyCheck } = vaultIdentity;
  if (typeof vaultId !== 'string' || !vaultId || typeof keyCheck !== 'string') return null;
  const [stored, expected] = [keyCheck, keyCheckOf(vaultKey)].map((check) => Buffer.from(check, 'base64'));
  return stored && expected && stored.length === expected.length && timingSafeEqual(stored, expected)
    ? vaultId
    : null;
}

export function keyCheckOf(vaultKey: Uint8Array): string {
  return createHmac('sha256', vaultKey).update(KEY_CHECK_LABEL).digest('base64');
}
