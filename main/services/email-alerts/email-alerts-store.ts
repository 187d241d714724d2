import { readFileSync } from 'node:fs';
import type { SecureStorage } from '@korvano/platform/secure-storage.ts';
import { type EmailAlertsState, normalizeState } from '@korvano/shared/email-alerts/email-alerts-state.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { replaceFile } from '../replace-file.ts';

const STORAGE_VERSION = 1;
const NO_KEYCHAIN = 'email alerts state is encrypted but the OS keychain is unavailable';

/**
 * Keeps the state beside the vault, since alerts go out while that is locked. The operating system's keychain encrypts
 * it. Without a keychain what proves the address stays in memory, and the address has to be confirmed again after a
 * restart. A file that cannot be read fails, and is never written over.
 */
export class EmailAlertsStore {
  readonly #stateFile: string;
  readonly #keychain: SecureStorage;
  #state: EmailAlertsState | undefined;
  #isFileEncrypted = false;

  constructor(stateFile: string, keychain: SecureStorage) {
    this.#stateFile = stateFile;
    this.#keychain = keychain;
  }

  canEncrypt(): boolean {
    return this.#keychain.isAvailable();
  }

  load(): EmailAlertsState {
    this.#state ??= this.#readFile();
    return this.#state;
  }

  /** Nothing is written when nothing changes. */
  update(mutate: (state: EmailAlertsState) => EmailAlertsState): EmailAlertsState {
    const current = this.load();
    const next = normalizeState(mutate(current));
    if (JSON.stringify(next) === JSON.stringify(current)) return current;
    // Held before it is written: what was sent is not sent again because the disk is full.
    this.#state = next;
    this.#write(next);
    return next;
  }

  #readFile(): EmailAlertsState {
    const text = readIfPresent(this.#stateFile);
    if (!text.trim()) return normalizeState({});
    const file = membersOf(JSON.parse(text));
    const { encrypted, cipherText, state } = file;
    if (encrypted !== true) return normalizeState(state ?? file);
    if (typeof cipherText !== 'string' || !cipherText) throw new Error('email alerts state has no content');
    if (!this.canEncrypt()) throw new Error(NO_KEYCHAIN);
    const opened = JSON.parse(this.#keychain.decrypt(Buffer.from(cipherText, 'base64')));
    this.#isFileEncrypted = true;
    return normalizeState(opened);
  }

  #write(state: EmailAlertsState): void {
    const isEncrypted = this.canEncrypt();
    // The keychain has gone since the file was read.
    if (!isEncrypted && this.#isFileEncrypted) throw new Error(NO_KEYCHAIN);
    const content = isEncrypted
      ? { cipherText: Buffer.from(this.#keychain.encrypt(JSON.stringify(state))).toString('base64') }
      : { state: { ...state, token: null, pendingClaim: null } };
    const file = {
      version: STORAGE_VERSION,
      encrypted: isEncrypted,
      ...content,
      updatedAt: new Date().toISOString(),
    };
    replaceFile(this.#stateFile, JSON.stringify(file, null, 2));
    this.#isFileEncrypted = isEncrypted;
  }
}

function readIfPresent(path: string): string {
  try {
    return readFileSync(path, 'utf8');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return '';
    throw error;
  }
}
