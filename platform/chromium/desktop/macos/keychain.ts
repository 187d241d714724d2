import { type KeySafe, parseKey } from '../keyring-storage.ts';
import type { SystemTools } from '../system-tools.ts';

/** The person may have to unlock the keychain first. */
const ANSWER_TIME = 60_000;

/** What `security` ends with when the keychain answered that it has no such item. */
const NOT_FOUND = 44;

/** Every look at a locked keychain asks the person for its password. */
const LOOK_EVERY_MS = 600_000;

/** The person's login keychain. */
export class Keychain implements KeySafe {
  readonly #tools: SystemTools;
  readonly #item: readonly string[];
  /** The start of the application looks. */
  #lookedAt = Date.now();

  constructor(tools: SystemTools, name: string) {
    this.#tools = tools;
    this.#item = ['-a', name, '-s', `${name}-safe-storage`];
  }

  async read(): Promise<Buffer | undefined> {
    const { exitCode, output, errors } = await this.#run(['find-generic-password', ...this.#item, '-w']);
    if (exitCode === NOT_FOUND) return undefined;
    if (exitCode !== 0) throw new Error(errors.trim() || 'The keychain did not answer.');
    return parseKey(output);
  }

  /** The key goes in by the standard input, since every program may read the command line of another. */
  async add(key: Buffer): Promise<void> {
    const command = ['add-generic-password', ...this.#item, '-w', key.toString('base64')];
    await this.#run(['-i'], `${command.join(' ')}\n`);
  }

  async remove(): Promise<void> {
    await this.#run(['delete-generic-password', ...this.#item]);
  }

  /** Nothing tells it without a look, so this says only that one is due. */
  async isOpen(): Promise<boolean> {
    const isDue = Date.now() - this.#lookedAt >= LOOK_EVERY_MS;
    if (isDue) this.#lookedAt = Date.now();
    return isDue;
  }

  #run(args: readonly string[], input = '') {
    return this.#tools.run('security', args, { input, timeout: ANSWER_TIME });
  }
}
