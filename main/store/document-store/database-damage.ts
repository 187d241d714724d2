import { DAMAGE_SECTION, hasDamagedCopy } from '../db/damage/rebuild-database.ts';
import type { LostPart } from '../db/damage/save-the-rest.ts';
import type { VaultDatabase } from './vault-database.ts';

export interface DatabaseDamage {
  /** What could not be saved when the database was built anew after damage, until the person has been told. */
  listDamage(): LostPart[];
  forgetDamage(): void;
  /** Whether a damaged database is kept beside this one. */
  hasDamagedCopy(): boolean;
}

export function databaseDamage(store: VaultDatabase): DatabaseDamage {
  return {
    listDamage() {
      const stored = store.db.value<string>(
        'SELECT payload_json FROM app_settings WHERE section = ?',
        DAMAGE_SECTION,
      );
      return JSON.parse(stored ?? '[]') as LostPart[];
    },
    forgetDamage: () => void store.db.run('DELETE FROM app_settings WHERE section = ?', DAMAGE_SECTION),
    hasDamagedCopy: () => hasDamagedCopy(store.dbPath),
  };
}
