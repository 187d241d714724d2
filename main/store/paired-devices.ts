import type { DatabaseHandle, SqlValue } from './db/database-handle.ts';
import { columnNames } from './schema/columns.ts';
import { DOCUMENT_SYNC, PAIRED_DEVICES_SQL, VAULT_ITEM_SYNC } from './schema/tables/sync.ts';

/** All that an exchange with a phone needs of a database that has nothing else yet. */
export function createPhoneTables(db: DatabaseHandle): void {
  db.execute(PAIRED_DEVICES_SQL + DOCUMENT_SYNC + VAULT_ITEM_SYNC);
}

type PairedDevice = Readonly<Record<string, SqlValue>>;

/** Every pairing, the revoked ones included: their rows keep a phone that was cut off from coming back. */
export function readPairedDevices(db: DatabaseHandle): PairedDevice[] {
  try {
    return db.all<PairedDevice>('SELECT * FROM paired_devices');
  } catch {
    return [];
  }
}

/**
 * Puts these pairings in the place of all that the database has, and gives their number. The table is made anew: whatever a
 * foreign database had hung on it goes too.
 */
export function writePairedDevices(db: DatabaseHandle, devices: readonly PairedDevice[]): number {
  return db.transaction(() => {
    const kind = db.value<string>("SELECT type FROM sqlite_master WHERE name = 'paired_devices'");
    db.execute(`DROP ${kind === 'view' ? 'VIEW' : 'TABLE'} IF EXISTS paired_devices`);
    db.execute(PAIRED_DEVICES_SQL);
    const columns = columnNames(db, 'paired_devices');
    for (const device of devices)
      db.run(
        `INSERT OR REPLACE INTO paired_devices (${columns.join(', ')}) VALUES (${columns.map(() => '?').join(', ')})`,
        ...columns.map((name) => device[name] ?? null),
      );
    return devices.length;
  });
}
