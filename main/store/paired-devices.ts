import type { DatabaseHandle, SqlValue } from './db/database-handle.ts';
import { letAllPhonesBeginAnew } from './phone-feed/begin-anew.ts';
import { columnNames } from './schema/columns.ts';
import {
  DEVICE_CLOCK,
  DOCUMENT_SYNC,
  OWN_KEY_SQL,
  OWN_KEY_TABLE,
  PAIRED_DEVICES_SQL,
  SYNC_HORIZON,
  syncCursors,
  USED_NONCES_SQL,
  VAULT_ITEM_SYNC,
} from './schema/tables/sync.ts';

/** All that an exchange with a phone needs of a database that has nothing else yet. */
export function createPhoneTables(db: DatabaseHandle): void {
  db.execute(PAIRED_DEVICES_SQL + DOCUMENT_SYNC + VAULT_ITEM_SYNC);
}

type Row = Readonly<Record<string, SqlValue>>;

/** What a database has that belongs to this computer, and not to the vault. */
export interface KnownPhones {
  /** Every pairing, the revoked ones included: their rows keep a phone that was cut off from coming back. */
  readonly devices: readonly Row[];
  /** Of the requests that were answered already. */
  readonly usedNonces: readonly Row[];
  /** By which the phones know this computer; none where a keyring holds it. */
  readonly ownKey: readonly Row[];
  /** How many edits devices have counted here. */
  readonly editCounts: readonly Row[];
  /** When each phone was last in step, and the latest cursors that any was given. */
  readonly paperSyncs: readonly Row[];
  readonly itemSyncs: readonly Row[];
  readonly horizon: readonly Row[];
}

export const NO_PHONES: KnownPhones = {
  devices: [],
  usedNonces: [],
  ownKey: [],
  editCounts: [],
  paperSyncs: [],
  itemSyncs: [],
  horizon: [],
};

export function readKnownPhones(db: DatabaseHandle): KnownPhones {
  return {
    devices: readPairedDevices(db),
    usedNonces: readRows(db, 'sync_used_nonces'),
    ownKey: readRows(db, OWN_KEY_TABLE),
    editCounts: readRows(db, 'device_clock'),
    paperSyncs: readRows(db, 'sync_state'),
    itemSyncs: readRows(db, 'vault_sync_state'),
    horizon: readRows(db, 'sync_horizon'),
  };
}

export const readPairedDevices = (db: DatabaseHandle): readonly Row[] => readRows(db, 'paired_devices');

function readRows(db: DatabaseHandle, table: string): Row[] {
  try {
    return db.all<Row>(`SELECT * FROM ${table}`);
  } catch {
    return [];
  }
}

/**
 * Puts these phones in the place of all that the database knows, and gives their number. Each begins anew: what it has read was
 * another state of the vault. Whatever else is to be written there comes first: a foreign database may answer it with a phone.
 */
export function writeKnownPhones(db: DatabaseHandle, phones: KnownPhones): number {
  const { devices, usedNonces, ownKey, paperSyncs, itemSyncs, horizon } = phones;
  return db.transaction(() => {
    replaceTable(db, 'sync_used_nonces', USED_NONCES_SQL, usedNonces);
    replaceTable(db, OWN_KEY_TABLE, OWN_KEY_SQL, ownKey);
    db.execute(SYNC_HORIZON);
    for (const { latest_cursor: cursor } of horizon)
      db.run(
        `INSERT INTO sync_horizon (id, latest_cursor) VALUES (1, ?)
         ON CONFLICT (id) DO UPDATE SET latest_cursor = MAX(latest_cursor, excluded.latest_cursor)`,
        cursor ?? '',
      );
    const count = writePairedDevices(db, devices);
    replaceTable(db, 'sync_state', syncCursors('sync_state'), paperSyncs);
    replaceTable(db, 'vault_sync_state', syncCursors('vault_sync_state'), itemSyncs);
    letAllPhonesBeginAnew(db);
    return count;
  });
}

/** No edit is counted twice. */
export function writeEditCounts(db: DatabaseHandle, { editCounts }: Pick<KnownPhones, 'editCounts'>): void {
  db.execute(DEVICE_CLOCK);
  for (const { device_id: id, sequence, updated_at: time } of editCounts)
    db.run(
      `INSERT INTO device_clock (device_id, sequence, updated_at) VALUES (?, ?, ?)
       ON CONFLICT (device_id) DO UPDATE SET sequence = MAX(sequence, excluded.sequence)`,
      id ?? null,
      sequence ?? 0,
      time ?? '',
    );
}

export function writePairedDevices(db: DatabaseHandle, devices: readonly Row[]): number {
  return db.transaction(() => replaceTable(db, 'paired_devices', PAIRED_DEVICES_SQL, devices));
}

/** Puts these phones beside those that the database knows, which stay as they are. */
export function addPairedDevices(db: DatabaseHandle, devices: readonly Row[]): void {
  db.transaction(() => insertRows(db, 'IGNORE', 'paired_devices', devices));
}

/** The table is made anew: whatever a foreign database had hung on it goes too. */
function replaceTable(db: DatabaseHandle, table: string, definition: string, rows: readonly Row[]): number {
  const kind = db.value<string>('SELECT type FROM sqlite_master WHERE name = ?', table);
  db.execute(`DROP ${kind === 'view' ? 'VIEW' : 'TABLE'} IF EXISTS ${table}`);
  db.execute(definition);
  insertRows(db, 'REPLACE', table, rows);
  return rows.length;
}

/** `conflict` says what becomes of a row that is there already. */
function insertRows(
  db: DatabaseHandle,
  conflict: 'IGNORE' | 'REPLACE',
  table: string,
  rows: readonly Row[],
): void {
  const columns = columnNames(db, table);
  const places = columns.map(() => '?').join(', ');
  const insertion = `INSERT OR ${conflict} INTO ${table} (${columns.join(', ')}) VALUES (${places})`;
  for (const row of rows) db.run(insertion, ...columns.map((name) => row[name] ?? null));
}
