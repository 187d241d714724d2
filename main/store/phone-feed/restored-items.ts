import type { DatabaseHandle } from '../db/database-handle.ts';
import type { DeviceClock } from '../device-clock.ts';
import { addMissingColumns, columnNames } from '../schema/columns.ts';
import { migrateCredentialSecretSchema } from '../schema/repairs.ts';
import { KEEP_SECRET_STAMP, NOTE_RESTORED_SECRETS } from '../secret-stamp.ts';

/** Whatever changes an item seals it anew, stamps it, or moves it into the Trash or out of it. */
const STATE = ['secret_iv', 'iv', 'updated_at', 'deleted_at', 'device_seq', 'origin_device_id'];

/** Of each item, by its id, what tells whether it is the same in another state of the vault. */
export type ItemStates = ReadonlyMap<string, string>;

export function readItemStates(db: DatabaseHandle): ItemStates {
  const existing = columnNames(db, 'credential_entries');
  if (existing.length === 0) return new Map();
  const columns = STATE.map((name) => (existing.includes(name) ? name : 'NULL')).join(', ');
  const rows = db.all<{ id: string; state: string }>(
    `SELECT id, json_array(${columns}) AS state FROM credential_entries`,
  );
  return new Map(rows.map(({ id, state }) => [id, state]));
}

/**
 * Phones keep the version of an item that was stamped last. What a restore has changed or brought back is therefore stamped
 * anew, with its secrets where they are others now; the time of its last change stays.
 */
export function stampRestoredItems(
  db: DatabaseHandle,
  replaced: ItemStates,
  clock: Pick<DeviceClock, 'observe' | 'tick'>,
): void {
  const changed = [...readItemStates(db)].filter(([id, state]) => replaced.get(id) !== state);
  if (changed.length === 0) return;
  addStampColumns(db);
  for (const [id, state] of changed) {
    // The backup of another computer may have counted further than this one.
    clock.observe(db.value<number>('SELECT device_seq FROM credential_entries WHERE id = ?', id) ?? 0);
    const { sequence, deviceId } = clock.tick();
    const hasOtherSecrets = secretIvOf(state) !== secretIvOf(replaced.get(id));
    db.run(
      `UPDATE credential_entries SET device_seq = ?, origin_device_id = ?, ${KEEP_SECRET_STAMP} WHERE id = ?`,
      sequence,
      deviceId,
      id,
    );
    if (hasOtherSecrets) db.run(`UPDATE credential_entries SET ${NOTE_RESTORED_SECRETS} WHERE id = ?`, id);
  }
}

/** More than are made between two backups. */
const EDITS_SINCE = 10_000;

/**
 * For a vault that came to a computer whose phones have not known it: whichever comes may have later secrets, and has counted on since
 * the backup. A new password that is set here is later than all of that.
 */
export function noteRestoredSecrets(db: DatabaseHandle): void {
  if (columnNames(db, 'device_clock').length > 0)
    db.run('UPDATE device_clock SET sequence = sequence + ?', EDITS_SINCE);
  if (columnNames(db, 'credential_entries').length === 0) return;
  addStampColumns(db);
  db.run(`UPDATE credential_entries SET ${NOTE_RESTORED_SECRETS}`);
}

/** A backup of an early build has none. */
function addStampColumns(db: DatabaseHandle): void {
  addMissingColumns(db, 'credential_entries', {
    device_seq: 'INTEGER NOT NULL DEFAULT 0',
    origin_device_id: 'TEXT',
  });
  migrateCredentialSecretSchema(db);
}

const secretIvOf = (state = '[]'): unknown => JSON.parse(state)[0];
