import { randomUUID } from 'node:crypto';
import type { DatabaseHandle } from './db/database-handle.ts';
import { hasTable } from './db/has-table.ts';

/** The section of `app_settings` that holds the vault's identity. */
export const VAULT_IDENTITY_SECTION = 'vault_identity';

/** The code of an identity that is damaged, lost or contradicted, as opposed to one that cannot be read now. */
export const VAULT_IDENTITY_ERROR = 'VAULT_IDENTITY_ERROR';

const MAX_ID_LENGTH = 200;

/** The first byte of everything that binds a vault id into its seal. */
const CURRENT_SUITE = 3;

/** The suite byte and the nonce of a credential half. */
const BOUND_IV_LENGTH = 13;

const knownIds = new WeakMap<DatabaseHandle, string>();

/**
 * The id that every seal in this database is bound to. It is settled on first use and read once per handle.
 * Throws with `VAULT_IDENTITY_ERROR` rather than guess.
 */
export function vaultIdFor(db: DatabaseHandle | null | undefined): string {
  if (!db) throw new Error('The vault database is not open; its identity is unknown.');
  const known = knownIds.get(db);
  if (known) return known;
  const id = ensureVaultIdentity(db);
  knownIds.set(db, id);
  return id;
}

/**
 * The vault's id, recorded when the database holds none yet. `adopt` is an id that the caller has proven to
 * belong to this vault's key: it brings the identity back after a restore of a backup from before the record.
 */
export function ensureVaultIdentity(db: DatabaseHandle, { adopt }: { adopt?: string | null } = {}): string {
  const recorded = readRecordedId(db);
  const catalogue = readCatalogueId(db);
  if (recorded !== undefined) {
    if (catalogue !== undefined && catalogue !== recorded)
      throw identityError(
        "This vault's identity disagrees with its catalogue; refusing to seal or open anything under either.",
      );
    return recorded;
  }

  const proven = catalogue ?? (isVaultId(adopt) ? adopt : undefined);
  if (proven === undefined && holdsCurrentSuiteData(db))
    throw identityError(
      'This vault holds data sealed under an identity it no longer records; refusing to mint a new one.',
    );
  const id = proven ?? randomUUID();
  db.run(
    'INSERT INTO app_settings (section, payload_json, updated_at) VALUES (?, ?, ?) ON CONFLICT DO NOTHING',
    VAULT_IDENTITY_SECTION,
    JSON.stringify({ vaultId: id }),
    new Date().toISOString(),
  );
  // Of two writers the first one's id stands.
  return readRecordedId(db) ?? id;
}

function readRecordedId(db: DatabaseHandle): string | undefined {
  const payload = db.value<string>(
    'SELECT payload_json FROM app_settings WHERE section = ?',
    VAULT_IDENTITY_SECTION,
  );
  if (payload === undefined) return undefined;
  const id = vaultIdIn(payload);
  if (id === undefined) throw identityError('The vault identity record is damaged; refusing to guess one.');
  return id;
}

function vaultIdIn(payload: string): string | undefined {
  try {
    const id = JSON.parse(payload)?.vaultId;
    return isVaultId(id) ? id : undefined;
  } catch {
    return undefined;
  }
}

function readCatalogueId(db: DatabaseHandle): string | undefined {
  if (!hasTable(db, 'catalog_meta')) return undefined;
  const id = db.value('SELECT vault_id FROM catalog_meta WHERE singleton = 1');
  return isVaultId(id) ? id : undefined;
}

/** Whether anything is sealed under a vault id already: a new one would leave it unreadable. */
function holdsCurrentSuiteData(db: DatabaseHandle): boolean {
  const isBoundIv = (bytes: Buffer) => bytes.length === BOUND_IV_LENGTH && bytes[0] === CURRENT_SUITE;
  const isBoundKey = (bytes: Buffer) => bytes[0] === CURRENT_SUITE;
  return (
    anyValue(db, 'credential_entries', 'iv', isBoundIv) ||
    anyValue(db, 'credential_entries', 'secret_iv', isBoundIv) ||
    anyValue(db, 'documents', 'wrapped_dek', isBoundKey) ||
    anyValue(db, 'document_versions', 'wrapped_dek', isBoundKey)
  );
}

function anyValue(
  db: DatabaseHandle,
  table: string,
  column: string,
  matches: (bytes: Buffer) => boolean,
): boolean {
  if (!hasTable(db, table)) return false;
  const rows = db.iterate<{ value: string }>(
    `SELECT ${column} AS value FROM ${table} WHERE ${column} IS NOT NULL`,
  );
  for (const { value } of rows) if (matches(Buffer.from(value, 'base64'))) return true;
  return false;
}

function isVaultId(value: unknown): value is string {
  return typeof value === 'string' && value.length > 0 && value.length <= MAX_ID_LENGTH;
}

function identityError(message: string): Error {
  return Object.assign(new Error(message), { code: VAULT_IDENTITY_ERROR });
}
