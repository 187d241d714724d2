import { existsSync, readFileSync, rmSync } from 'node:fs';
import { unwrapKey, wrapKey } from '@korvano/vault-core/kdf/vault-unlock.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import { replaceFile } from '../replace-file.ts';

const LABEL = 'korvano:vault-key-by-credential-key:v1';

/**
 * The vault key, sealed for whoever has the credential master key: one biometric sheet can so open a locked vault and
 * its stored secrets. It exists only beside an enrolment that opens both.
 */
export class VaultKeyLink {
  readonly #path: string;

  constructor(path: string) {
    this.#path = path;
  }

  exists(): boolean {
    return existsSync(this.#path);
  }

  /** Never throws: without the link the person is asked twice. */
  keep(vaultKey: Uint8Array, credentialKey: Uint8Array): void {
    try {
      withWrappingKey(credentialKey, (wrappingKey) =>
        replaceFile(this.#path, JSON.stringify(wrapKey(vaultKey, wrappingKey, nodeAdapter))),
      );
    } catch (error) {
      console.warn('[auth-service] a fill will ask twice:', (error as Error).message);
    }
  }

  /** The vault key, which the caller zeroes. Throws when the link does not open. */
  open(credentialKey: Uint8Array): Uint8Array {
    const wrapped = JSON.parse(readFileSync(this.#path, 'utf8'));
    return withWrappingKey(credentialKey, (wrappingKey) => unwrapKey(wrapped, wrappingKey, nodeAdapter));
  }

  remove(): void {
    rmSync(this.#path, { force: true });
  }
}

function withWrappingKey<Result>(credentialKey: Uint8Array, work: (key: Uint8Array) => Result): Result {
  const key = nodeAdapter.hkdfSha256({ key: credentialKey, salt: LABEL, info: LABEL, length: 32 });
  try {
    return work(key);
  } finally {
    key.fill(0);
  }
}
