import { existsSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { DatabaseHandle } from '../../store/db/database-handle.ts';
import { writePairedDevices } from '../../store/paired-devices.ts';
import { noteRestoredSecrets } from '../../store/phone-feed/restored-items.ts';
import { FOREIGN_PAIRINGS_MARKER } from './root-siblings.ts';

/** For a restored vault whose database could not be opened before its password was typed. */
export function removeForeignPairings(db: DatabaseHandle, root: string): void {
  const marker = join(root, FOREIGN_PAIRINGS_MARKER);
  if (!existsSync(marker)) return;
  writePairedDevices(db, []);
  noteRestoredSecrets(db);
  rmSync(marker);
}
