/*
 * Plays a phone that carries a whole vault, in both directions. One function fetches the
 * computer's vault piece by piece and packs it into a bundle, and the other sends such a bundle
 * back in chunks. In between, the database is rewritten from the computer's form into the one a
 * phone keeps.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { DatabaseHandle } from '@korvano/main/store/db/database-handle.ts';
import { applyDatabaseKey } from '@korvano/main/store/db/database-key.ts';
import { assembleBundle, type BackupBundle } from '@korvano/vault-core/backup/bundle.ts';
import { deriveDbKey } from '@korvano/vault-core/crypto/db-key.ts';
import { unlockWithPassword } from '@korvano/vault-core/kdf/vault-unlock.ts';
import { nodeAdapter as adapter } from '@korvano/vault-core/node/adapter.ts';
import { desktopBackupAdapter } from '@korvano/vault-core/node/backup-adapter.ts';
import type { Phone } from './phone.ts';

/** Copies the computer's vault to the phone, as after a pairing, and gives it as the phone would send it to another one. */
export async function takeVault(phone: Phone, password: string, folder: string): Promise<BackupBundle> {
  const { json: manifest } = await phone.call('GET', '/manifest');
  const auth = (await phone.call('GET', '/auth')).bytes;
  // The password opens the fetched auth file, and the vault key inside is what the database key is
  // derived from.
  const { vaultKey } = await unlockWithPassword(JSON.parse(adapter.bytesToUtf8(auth)), password, adapter);
  const database = join(folder, 'phone.db');
  writeFileSync(database, (await phone.call('GET', '/db')).bytes);
  // Must come before the file is read back below, because the bundle takes the converted database
  // and not the one that was fetched.
  storePlainly(database, deriveDbKey(vaultKey, adapter));
  const files = [
    { relativePath: 'config/auth.json', bytes: auth },
    { relativePath: 'config/korvano.db', bytes: new Uint8Array(readFileSync(database)) },
  ];
  for (const { name } of manifest['vault_files'] as { name: string }[])
    files.push({ relativePath: `vault/${name}`, bytes: (await phone.call('GET', `/vault/${name}`)).bytes });
  return assembleBundle({ files, platform: 'mobile' }, desktopBackupAdapter);
}

/** Sends a whole vault, and resolves with the computer's last answer. */
export async function sendVault(phone: Phone, bundle: unknown): Promise<Record<string, unknown>> {
  const bytes = adapter.utf8ToBytes(JSON.stringify(bundle));
  const begun = (await phone.call('POST', '/adopt/begin', { totalBytes: bytes.length, deviceName: 'Pixel' }))
    .json;
  // A refusal is not thrown but returned as it came, here and for each chunk, so that a test can
  // look at the reason.
  if (!begun['ok']) return begun;
  const { transferId } = begun;
  const chunkBytes = Number(begun['chunkBytes']);
  // The computer sets the size of the chunks. With 10 bytes and chunks of 4, the offsets are 0, 4
  // and 8, and the last chunk carries 2 bytes because subarray stops at the end.
  for (let offset = 0; offset < bytes.length; offset += chunkBytes) {
    const data = adapter.toBase64(bytes.subarray(offset, offset + chunkBytes));
    const { json } = await phone.call('POST', '/adopt/chunk', { transferId, offset, data });
    if (!json['ok']) return json;
  }
  return (await phone.call('POST', '/adopt/commit', { transferId })).json;
}

/** The phone protects its database by other means. */
function storePlainly(path: string, key: Uint8Array): void {
  const db = new DatabaseHandle(path);
  // The key has to be applied before anything else touches the database, since nothing in it can
  // be read without it.
  applyDatabaseKey(db, key, { forPhones: true });
  // Without a write-ahead log, all content lies in the one file that takeVault reads afterwards.
  db.pragma('journal_mode = DELETE');
  db.pragma("rekey = ''");
  db.close();
}
