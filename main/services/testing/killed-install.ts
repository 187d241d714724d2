import { DatabaseHandle } from '../../store/db/database-handle.ts';
import { DeviceClockService } from '../../store/device-clock.ts';
import { CatalogueService } from '../catalogue/catalogue-service.ts';
import { VaultOnDisk } from './vault-on-disk.ts';

/**
 * A process that tests kill while it gives a vault its catalogue: `FOLDER STEP`. It kills itself just before its STEPth
 * change of the database.
 */
const [folder = '', step] = process.argv.slice(2);
const vault = new VaultOnDisk(folder);
const { store, session, paths } = vault;

let left = Number(step);
for (const method of ['run', 'execute'] as const) {
  const change = DatabaseHandle.prototype[method] as (...values: unknown[]) => unknown;
  DatabaseHandle.prototype[method] = function (this: DatabaseHandle, ...values: unknown[]) {
    if (left-- === 0) process.kill(process.pid, 'SIGKILL');
    return change.apply(this, values);
  } as never;
}

const catalogue = new CatalogueService({
  appPaths: paths,
  authService: session,
  documentStoreService: store,
  deviceClock: new DeviceClockService(store.db, 'this-desktop'),
  installId: 'this-desktop',
  untilFirstScreen: async () => {},
});
catalogue.attachCatalogue(session.getVaultKeyOrThrow());
setInterval(() => {
  if (!store.catalog) return;
  session.lock();
  vault.close();
  process.exit();
}, 20);
