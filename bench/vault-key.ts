import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { createAppPaths } from '@korvano/main/config/app-paths.ts';
import { unlockWithPassword } from '@korvano/vault-core/kdf/vault-unlock.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { MASTER_PASSWORD } from './vaults/read-papers.ts';

/** Where the database of a vault that was made for measurements lies, and the key that opens it. */
export async function openVaultKey(
  folder: string,
): Promise<{ readonly path: string; readonly vaultKey: Uint8Array }> {
  const { authFile, dbFile } = createAppPaths(
    { platform: process.platform, getUserDataFolder: () => resolve(folder) },
    { devBuild: false },
  );
  const record = JSON.parse(readFileSync(authFile, 'utf8'));
  const { vaultKey } = await unlockWithPassword(record, MASTER_PASSWORD, nodeAdapter);
  return { path: dbFile, vaultKey };
}
