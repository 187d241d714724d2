import { randomBytes } from 'node:crypto';
import { normaliseRecoveryKey } from '@korvano/vault-core/kdf/vault-unlock.ts';

const RECOVERY_KEY_BYTES = 12;

/** Six groups of four upper-case hexadecimal digits: the form that keys and fingerprints are made from. */
export function generateRecoveryKey(): string {
  const recoveryKey = normaliseRecoveryKey(randomBytes(RECOVERY_KEY_BYTES).toString('hex'));
  if (!recoveryKey) throw new Error('Could not generate a recovery key.');
  return recoveryKey;
}
