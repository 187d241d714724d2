import { existsSync, readFileSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Keyring } from '@korvano/platform/secure-storage.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import type { SqlValue } from '../../store/db/database-handle.ts';
import { replaceFile } from '../replace-file.ts';

export const PENDING_PAIRINGS_FILE = 'adoption-pairings.bin';

/** A row of the pairings as it goes over into the received vault. */
const PAIRING_COLUMNS = [
  'id',
  'name',
  'pairing_secret',
  'fingerprint',
  'paired_at',
  'activated_at',
  'last_seen_at',
  'revoked_at',
  'erased_at',
  'device_name',
  'device_platform',
  'install_id',
  'names_install',
  'ended_at',
  'last_handshake_at',
  'last_handshake_protocol',
  'last_handshake_outcome',
  // Else whoever has seen the code could show a key of their own first.
  'phone_identity_key',
  'identity_key_unnamed',
  'second_device',
] as const;

/** What is asked of the keyring here. */
export type PairingKeyring = Omit<Keyring, 'forget' | 'exists'>;

export type KeptPairing = Readonly<Record<string, SqlValue>>;

/**
 * The pairings that outlive the exchange of vaults: of the phone that sent the new one, and of phones that were cut off and
 * must not come back with it. A pairing's secret opens the vault to whoever has it, so this file exists sealed or not at all.
 */
export class PendingPairingStore {
  readonly filePath: string;
  readonly #keychain: PairingKeyring;

  constructor(vaultRoot: string, keychain: PairingKeyring) {
    this.filePath = join(dirname(vaultRoot), PENDING_PAIRINGS_FILE);
    this.#keychain = keychain;
  }

  canSave(): boolean {
    try {
      return this.#keychain.isAvailable();
    } catch {
      return false;
    }
  }

  save(rows: readonly KeptPairing[]): void {
    if (!this.canSave())
      throw new Error(
        'This computer has no secure storage for the phone pairing, so the transfer was not kept.',
      );
    const kept = rows.map((row) =>
      Object.fromEntries(
        PAIRING_COLUMNS.map((name) => [
          name,
          row[name] instanceof Uint8Array ? base64(row[name]) : (row[name] ?? null),
        ]),
      ),
    );
    replaceFile(this.filePath, this.#keychain.encrypt(JSON.stringify(kept)));
  }

  exists(): boolean {
    return existsSync(this.filePath);
  }

  /** Null while the keyring is closed. None when the file can't be read: the phone then scans a new code. */
  read(): KeptPairing[] | null {
    if (this.exists() && !this.canSave()) {
      this.#keychain.tryAgain();
      return null;
    }
    try {
      const rows: unknown = JSON.parse(this.#keychain.decrypt(readFileSync(this.filePath)));
      if (!Array.isArray(rows)) return [];
      return rows.map((row) => {
        const values = membersOf(row);
        const { pairing_secret, phone_identity_key } = values;
        return {
          ...(values as KeptPairing),
          pairing_secret: bytesOf(pairing_secret),
          phone_identity_key: phone_identity_key ? bytesOf(phone_identity_key) : null,
        };
      });
    } catch {
      return [];
    }
  }

  discard(): void {
    rmSync(this.filePath, { force: true });
  }
}

const base64 = (bytes: Uint8Array): string => Buffer.from(bytes).toString('base64');
const bytesOf = (text: unknown): Uint8Array => new Uint8Array(Buffer.from(String(text), 'base64'));
