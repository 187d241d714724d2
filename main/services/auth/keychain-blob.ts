import { existsSync, readFileSync, rmSync } from 'node:fs';
import type { SecureStorage } from '@korvano/platform/secure-storage.ts';
import { replaceFile } from '../replace-file.ts';

/**
 * Keys under the system's keychain alone, in front of which stands only the application's own biometric prompt. For
 * Macs where the hardware slots cannot be used, as under an unsigned build.
 */
export class KeychainBlob {
  readonly #path: string;
  readonly #secureStorage: SecureStorage;
  readonly #platform: NodeJS.Platform;

  constructor(path: string, secureStorage: SecureStorage, platform: NodeJS.Platform) {
    this.#path = path;
    this.#secureStorage = secureStorage;
    this.#platform = platform;
  }

  /** Asks no keychain. On Windows any program of the person could open it, so there it is deleted on sight. */
  exists(): boolean {
    if (!existsSync(this.#path)) return false;
    if (this.#platform !== 'win32') return true;
    this.removeQuietly();
    return false;
  }

  isUsable(): boolean {
    return this.#platform === 'darwin' && this.#secureStorage.isAvailable();
  }

  /** Keys as bytes, by name. */
  write(keys: Readonly<Record<string, Uint8Array>>): void {
    const texts = Object.entries(keys).map(([name, key]) => [name, Buffer.from(key).toString('base64')]);
    const blob = this.#secureStorage.encrypt(JSON.stringify({ version: 1, ...Object.fromEntries(texts) }));
    replaceFile(this.#path, blob);
  }

  /** Throws when the blob does not open or lacks the first of the keys. */
  read<Name extends string>(required: Name, ...others: Name[]): Partial<Record<Name, Uint8Array>> {
    const stored = JSON.parse(this.#secureStorage.decrypt(readFileSync(this.#path))) as Record<
      string,
      unknown
    >;
    const keys: Partial<Record<Name, Uint8Array>> = {};
    for (const name of [required, ...others]) {
      const text = stored[name];
      if (typeof text === 'string' && text) keys[name] = new Uint8Array(Buffer.from(text, 'base64'));
    }
    if (!keys[required]) throw new Error(`The stored ${required} is missing.`);
    return keys;
  }

  remove(): void {
    rmSync(this.#path, { force: true });
  }

  removeQuietly(): void {
    try {
      this.remove();
    } catch {
      // The next attempt deletes it.
    }
  }
}
