import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Keyring } from '@korvano/platform/secure-storage.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { createIdentityKey } from '@korvano/vault-core/pairing/session.ts';
import type { AppPaths } from '../../../config/app-paths.ts';
import type { KeyPair, OwnKey } from '../../../store/pairings/own-key.ts';
import { replaceFile } from '../../replace-file.ts';

export const SYNC_IDENTITY_FILE = 'sync-identity.bin';

export type IdentityKey = KeyPair;

export interface SyncIdentityStore {
  readonly filePath: string;
  /**
   * Null while the keyring is closed, and for a key that can't be read. A computer without a keyring keeps the key in the open
   * vault's database.
   */
  load(inVault: Pick<OwnKey, 'find' | 'keep'> | null): IdentityKey | null;
}

/**
 * The key by which phones know this computer for good. It lies outside the vault, so that neither a backup nor a phone's copy
 * of the database carries it; and neither has what the database keeps of it where there is no keyring.
 */
export function createSyncIdentityStore(
  appPaths: Pick<AppPaths, 'rootDir'>,
  keychain: Keyring,
  makeKey: () => IdentityKey = () => createIdentityKey(nodeAdapter),
): SyncIdentityStore {
  const filePath = join(dirname(appPaths.rootDir), SYNC_IDENTITY_FILE);
  return {
    filePath,
    load(inVault) {
      try {
        const known = inVault?.find();
        const isKeptBeside = existsSync(filePath);
        if (!keychain.isAvailable()) {
          if (known) return known;
          if (inVault && !isKeptBeside && !keychain.exists()) {
            const key = makeKey();
            inVault.keep(key);
            return key;
          }
          keychain.tryAgain();
          return null;
        }
        if (isKeptBeside) return known ?? parseKey(keychain.decrypt(readFileSync(filePath)));
        // Phones know the key from before there was a keyring, which keeps it also when another vault takes this one's place.
        const key = known ?? makeKey();
        mkdirSync(dirname(filePath), { recursive: true });
        replaceFile(filePath, keychain.encrypt(keyText(key)));
        return key;
      } catch (error) {
        // Never replaced: phones that know the old key would refuse a new one.
        console.warn('[mobile-sync] no identity key:', (error as Error).name);
        return null;
      }
    },
  };
}

const base64 = (bytes: Uint8Array): string => Buffer.from(bytes).toString('base64');

function keyText({ privateKey, publicKey }: IdentityKey): string {
  return JSON.stringify({ v: 1, privateKey: base64(privateKey), publicKey: base64(publicKey) });
}

function parseKey(text: string): IdentityKey | null {
  const record = JSON.parse(text);
  const privateKey = nodeAdapter.fromBase64(record.privateKey);
  const publicKey = nodeAdapter.fromBase64(record.publicKey);
  const isWhole = record.v === 1 && privateKey.length === 32 && publicKey.length === 32;
  return isWhole ? { privateKey, publicKey } : null;
}
