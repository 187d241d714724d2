import type { KeySafe } from '../keyring-storage.ts';
import type { SystemTools } from '../system-tools.ts';

/** The person may have to unlock the keyring first. */
const ANSWER_TIME = 60_000;
/** Where the person declines to make a wallet, KDE's answer is not understood, and the program would wait for good. */
const NEVER_ENDS = /finalized without ever returning/;

/** The keyring of the person's session. */
export class SecretService implements KeySafe {
  readonly asksInWindow = true;
  readonly #tools: SystemTools;
  readonly #name: string;

  constructor(tools: SystemTools, name: string) {
    this.#tools = tools;
    this.#name = name;
  }

  /** A person who didn't unlock the keyring gets the same silence as one who has no key. The search finds a locked one too. */
  async read(): Promise<Buffer | undefined> {
    const key = Buffer.from((await this.#answer('lookup')).trim(), 'base64');
    if (key.length === 32) return key;
    if ((await this.#answer('search')).trim()) throw new Error('The keyring is locked.');
    return undefined;
  }

  async add(key: Buffer): Promise<void> {
    await this.#ask('store', [`--label=${this.#name} Safe Storage`], key.toString('base64'));
  }

  async remove(): Promise<void> {
    await this.#ask('clear');
  }

  /** The search asks nobody, and lists a locked key without its secret. */
  async isOpen(): Promise<boolean> {
    const found = await this.#answer('search');
    const isLocked = /^label = /m.test(found) && !/^secret = ./m.test(found);
    return found.trim() !== '' && !isLocked;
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
      hopeless: NEVER_ENDS,
    });
  }
}
