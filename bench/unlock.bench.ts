import { KDF_SCHEMES } from '@korvano/vault-core/kdf/schemes.ts';
import { unlockWithPassword, wrapKey } from '@korvano/vault-core/kdf/vault-unlock.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import type { BenchResult } from './bench-result.ts';
import { timed } from './timed.ts';

const ROUNDS = 15;

/** Opening the vault key may cost hardly more than the key derivation that protects it. */
export async function run(): Promise<BenchResult[]> {
  const secret = 'a master password';
  const salt = nodeAdapter.randomBytes(16);
  const derive = () => nodeAdapter.argon2idRaw({ secret, salt, ...KDF_SCHEMES['argon2id-v1'] });
  const record = {
    passwordSalt: nodeAdapter.toBase64(salt),
    wrappedVaultKeyByPassword: wrapKey(nodeAdapter.randomBytes(32), await derive(), nodeAdapter),
  };
  const unlock = () => unlockWithPassword(record, secret, nodeAdapter);

  // In turns, so that a busy moment of the machine meets both; the best round is the undisturbed one.
  let derivation = Number.POSITIVE_INFINITY;
  let opening = Number.POSITIVE_INFINITY;
  for (let round = 0; round < ROUNDS; round += 1) {
    derivation = Math.min(derivation, await timed(derive));
    opening = Math.min(opening, await timed(unlock));
  }
  return [{ name: 'open the vault key / derive its wrapping key', ratio: opening / derivation, limit: 1.05 }];
}
