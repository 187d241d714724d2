import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import type { Keyring } from '../../secure-storage.ts';

const CIPHER = 'aes-256-gcm';
const FORMAT = 1;
const IV_LENGTH = 12;
const TAG_LENGTH = 16;
const KEY_LENGTH = 32;

/** Where the computer keeps this person's key. */
export interface KeySafe {
  /** It asks the person in a window like any other, which ours would cover. */
  readonly asksInWindow?: boolean;
  /** Undefined only when it holds none that could ever open: a safe that fails has said nothing about the key, and throws. */
  read(): Promise<Buffer | undefined>;
  /** Never replaces a key that is there and may open. Whether it is kept, `read` tells. */
  add(key: Buffer): Promise<void>;
  remove(): Promise<void>;
  /** Whether `read` gives the key now without asking the person for anything. */
  isOpen(): Promise<boolean>;
}

/** Encrypts under a key that the desktop's keyring keeps. The key is read before the application is ready. */
export class KeyringStorage implements Keyring {
  #safe: KeySafe | undefined;
  #key: Buffer | undefined;
  #isTrying = false;

  constructor(safe: KeySafe | undefined) {
    this.#safe = safe;
  }

  /** Makes another key only when there is none: what the first one sealed would be lost. */
  async open(): Promise<void> {
    const safe = this.#safe;
    if (!safe) return;
    this.#key = await safe.read();
    if (this.#key) return;
    await safe.add(randomBytes(KEY_LENGTH));
    this.#key = await safe.read();
  }

  tryAgain(): void {
    if (this.#key || this.#isTrying) return;
    this.#isTrying = true;
    this.#readIfOpen()
      .catch(() => {
        // Still locked.
      })
      .finally(() => {
        this.#isTrying = false;
      });
  }

  async #readIfOpen(): Promise<void> {
    const safe = this.#safe;
    if (!(await safe?.isOpen())) return;
    const key = await safe?.read();
    // Nobody has let go of the key meanwhile.
    if (safe === this.#safe) this.#key = key;
  }

  exists(): boolean {
    return this.#safe !== undefined;
  }

  isAvailable(): boolean {
    return this.#key !== undefined;
  }

  encrypt(text: string): Uint8Array {
    const iv = randomBytes(IV_LENGTH);
    const cipher = createCipheriv(CIPHER, this.#requireKey(), iv);
    const body = Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]);
    return Buffer.concat([Buffer.from([FORMAT]), iv, cipher.getAuthTag(), body]);
  }

  decrypt(bytes: Uint8Array): string {
    if (bytes[0] !== FORMAT || bytes.length < 1 + IV_LENGTH + TAG_LENGTH)
      throw new Error('These bytes were not encrypted by the keyring.');
    const [iv, tag, body] = [
      bytes.subarray(1, 1 + IV_LENGTH),
      bytes.subarray(1 + IV_LENGTH, 1 + IV_LENGTH + TAG_LENGTH),
      bytes.subarray(1 + IV_LENGTH + TAG_LENGTH),
    ];
    const decipher = createDecipheriv(CIPHER, this.#requireKey(), iv).setAuthTag(tag);
    return Buffer.concat([decipher.update(body), decipher.final()]).toString('utf8');
  }

  async forget(): Promise<void> {
    if (this.#key) await this.#safe?.remove();
    this.#key = undefined;
    this.#safe = undefined;
  }

  #requireKey(): Buffer {
    if (!this.#key) throw new Error('This computer has no keyring that can be used.');
    return this.#key;
  }
}

/** The key as a safe for texts keeps it. */
export function parseKey(text: string): Buffer {
  const key = Buffer.from(text.trim(), 'base64');
  if (key.length !== KEY_LENGTH) throw new Error("The keyring's key is damaged.");
  return key;
}
