import { resolve } from 'node:path';
import type { Opener } from '../../../opener.ts';
import type { SystemTools } from '../system-tools.ts';

export class MacOpener implements Opener {
  readonly #tools: SystemTools;

  constructor(tools: SystemTools) {
    this.#tools = tools;
  }

  openAddress(address: string): Promise<void> {
    return this.#open(new URL(address).href);
  }

  openFile(path: string): Promise<void> {
    return this.#open(resolve(path));
  }

  showInFolder(path: string): Promise<void> {
    return this.#open('-R', resolve(path));
  }

  async #open(...args: string[]): Promise<void> {
    const { exitCode, errors } = await this.#tools.run('open', args);
    if (exitCode !== 0) throw new Error(errors.trim() || 'It could not be opened.');
  }
}
