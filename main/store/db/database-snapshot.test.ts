import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';
import { openTestStore } from '../testing/test-store.ts';
import { DATABASE_KEY } from '../testing/test-vault.ts';
import { DatabaseHandle } from './database-handle.ts';
import { applyDatabaseKey } from './database-key.ts';
import { createSqliteSnapshot } from './database-snapshot.ts';
import { usingDatabase } from './using-database.ts';

test('a phone gets folders however they were moved', () => {
  const { store } = openTestStore();
  const inner = store.createFolder({ name: 'Inner' });
  const outer = store.createFolder({ name: 'Outer' });
  store.moveFolder(inner.id, outer.id);
  const path = createSqliteSnapshot(store.dbPath, join(dirname(store.dbPath), 'phone.db'), {
    encryptionKey: DATABASE_KEY,
    mobileSnapshot: true,
  });
  const parents = usingDatabase(new DatabaseHandle(path, { readonly: true }), (copy) => {
    applyDatabaseKey(copy, DATABASE_KEY, { forPhones: true });
    return copy.column('SELECT parent_folder_id FROM vault_folders ORDER BY name');
  });
  expect(parents).toEqual([outer.id, null]);
});
