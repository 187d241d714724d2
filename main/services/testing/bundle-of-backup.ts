import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { assembleBundle, type BackupBundle } from '@korvano/vault-core/backup/bundle.ts';
import { desktopBackupAdapter } from '@korvano/vault-core/node/backup-adapter.ts';

/** What an archive of a folder backup would hold. Without the database's key it is one that a phone has made. */
export function bundleOfBackup(backup: string, databaseKey: Uint8Array | null): BackupBundle {
  const names = readdirSync(backup, { recursive: true, encoding: 'utf8' });
  const paths = names.filter((name) => /^(?:config|vault|versions)\/./.test(name));
  return assembleBundle(
    {
      files: paths.map((relativePath) => ({ relativePath, bytes: readFileSync(join(backup, relativePath)) })),
      dbKeyHex: databaseKey && Buffer.from(databaseKey).toString('hex'),
      databaseCipher: databaseKey ? 'sqlcipher' : 'none',
      platform: databaseKey ? 'desktop' : 'mobile',
    },
    desktopBackupAdapter,
  );
}
