import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import type { Keyring } from '../../secure-storage.ts';
import type { SystemTools } from './system-tools.ts';

const CIPHER = 'aes-256-gcm';
const FORMAT = 1;
const IV_LENGTH = 12;
const TAG_LENGTH = 16;
/** The person may have to unlock the keyring first. */
const ANSWER_TIME = 60_000;

/** Encrypts under a key that the desktop's keyring keeps. The key is read once, before the application is ready. */
export class KeyringStorage implements Keyring {
  readonly #tools: SystemTools;
  readonly #name: string;
  #key: Buffer | undefined;

  constructor(tools: SystemTools, name: string) {
    this.#tools = tools;
    this.#name = name;
  }

  async open(): Promise<void> {
    if (!this.#tools.find('secret-tool')) return;
    this.#key = (await this.#readKey()) ?? (await this.#makeFirstKey());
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
    if (this.#key) await this.#ask('clear');
    this.#key = undefined;
  }

  #requireKey(): Buffer {
    if (!this.#key) throw new Error('This computer has no keyring that can be used.');
    return this.#key;
  }

  /** A keyring that fails has said nothing about the key: making another would lose what the first one sealed. */
  async #readKey(): Promise<Buffer | undefined> {
    const output = await this.#answer('lookup');
    const key = Buffer.from(output.trim(), 'base64');
    return key.length === 32 ? key : undefined;
  }

  /** A person who didn't unlock the keyring gets the same silence as one who has no key. The search finds a locked one too. */
  async #makeFirstKey(): Promise<Buffer | undefined> {
    if ((await this.#answer('search')).trim()) throw new Error('The keyring is locked.');
    await this.#ask('store', [`--label=${this.#name} Safe Storage`], randomBytes(32).toString('base64'));
    return this.#readKey();
  }

  /** What the keyring has found; nothing when there is nothing. */
  async #answer(command: 'lookup' | 'search'): Promise<string> {
    const { exitCode, output, errors } = await this.#ask(command);
    if (exitCode < 0) throw new Error('The keyring did not answer.');
    if (exitCode !== 0 && errors.trim()) throw new Error(errors.trim());
    return output;
  }

  #ask(command: string, options: readonly string[] = [], input = '') {
    const attributes = ['application', this.#name.toLowerCase(), 'purpose', 'safe-storage'];
    return this.#tools.run('secret-tool', [command, ...options, ...attributes], {
      input,
      timeout: ANSWER_TIME,
    });
  }
}
