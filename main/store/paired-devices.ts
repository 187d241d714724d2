import type { DatabaseHandle, SqlValue } from './db/database-handle.ts';
import { reconcileDeclaredColumns } from './schema/reconcile-columns.ts';
import { PAIRED_DEVICES_SQL } from './schema/tables/sync.ts';

type PairedDevice = Readonly<Record<string, SqlValue>>;

/** Every pairing, the revoked ones included: their rows keep a phone that was cut off from coming back. */
export function readPairedDevices(db: DatabaseHandle): PairedDevice[] {
  try {
    return db.all<PairedDevice>('SELECT * FROM paired_devices');
  } catch {
    return [];
  }
}

/** Puts these pairings in the place of all that the database has, and gives their number. */
export function writePairedDevices(db: DatabaseHandle, devices: readonly PairedDevice[]): number {
  db.execute(PAIRED_DEVICES_SQL);
  reconcileDeclaredColumns(db, PAIRED_DEVICES_SQL);
  const known = db.all<{ name: string }>("SELECT name FROM pragma_table_info('paired_devices')");
  const columns = known.map(({ name }) => name);
  return db.transaction(() => {
    db.run('DELETE FROM paired_devices');
    for (const device of devices)
      db.run(
        `INSERT OR REPLACE INTO paired_devices (${columns.join(', ')}) VALUES (${columns.map(() => '?').join(', ')})`,
        ...columns.map((name) => device[name] ?? null),
      );
    return devices.length;
  });
}
