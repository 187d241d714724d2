import { endWithParent } from '../../workers/parent-process.ts';
import { quickCheck } from './database-key.ts';
import { openReadOnlyDatabase } from './open-database.ts';

// A process of its own, started for each check by `findDamage`.

endWithParent();

process.once('message', ({ path, key }: { readonly path: string; readonly key: string }) => {
  const db = openReadOnlyDatabase(path, Buffer.from(key, 'base64'));
  const result = quickCheck(db);
  db.close();
  process.send?.(result, () => process.exit());
});
