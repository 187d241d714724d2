import { existsSync, readFileSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { SecureStorage } from '@korvano/platform/secure-storage.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import type { SqlValue } from '../../store/db/database-handle.ts';
import { replaceFile } from '../replace-file.ts';

export const PENDING_PAIRINGS_FILE = 'adoption-pairings.bin';

/** A row of the pairings as it goes over into the received vault. The phone's identity key is pinned anew. */
const PAIRING_COLUMNS = [
  'id',
  'name',
  'pairing_secret',
  'fingerprint',
  'paired_at',
  'activated_at',
  'last_seen_at',
  'revoked_at',
  'device_name',
  'device_platform',
  'install_id',
  'ended_at',
  'last_handshake_at',
  'last_handshake_protocol',
  'last_handshake_outcome',
] as const;

export type KeptPairing = Readonly<Record<string, SqlValue>>;

/**
 * The pairings that outlive the exchange of vaults: of the phone that sent the new one, and of phones that were cut off and
 * must not come back with it. A pairing's secret opens the vault to whoever has it, so this file exists sealed or not at all.
 */
export class PendingPairingStore {
  readonly filePath: string;
  readonly #keychain: SecureStorage;

  constructor(vaultRoot: string, keychain: SecureStorage) {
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
          name === 'pairing_secret' ? base64(row[name]) : (row[name] ?? null),
        ]),
      ),
    );
    replaceFile(this.filePath, this.#keychain.encrypt(JSON.stringify(kept)));
  }

  exists(): boolean {
    return existsSync(this.filePath);
  }

  /** None when the file can't be read: the phone then scans a new code. */
  read(): KeptPairing[] {
    try {
      const rows: unknown = JSON.parse(this.#keychain.decrypt(readFileSync(this.filePath)));
      if (!Array.isArray(rows)) return [];
      return rows.map((row) => {
        const values = membersOf(row);
        const secret = Buffer.from(String(values['pairing_secret']), 'base64');
        return { ...(values as KeptPairing), pairing_secret: new Uint8Array(secret) };
      });
    } catch {
      return [];
    }
  }

  discard(): void {
    rmSync(this.filePath, { force: true });
  }
}

const base64 = (value: SqlValue | undefined): string =>
  value instanceof Uint8Array ? Buffer.from(value).toString('base64') : '';
