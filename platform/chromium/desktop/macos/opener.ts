import { resolve } from 'node:path';
import { SystemOpener } from '../system-opener.ts';
import type { SystemTools } from '../system-tools.ts';

export class MacOpener extends SystemOpener {
  readonly #tools: SystemTools;

  constructor(tools: SystemTools) {
    super();
    this.#tools = tools;
  }

  showInFolder(path: string): Promise<void> {
    return this.open('-R', resolve(path));
  }

  protected async open(...args: string[]): Promise<void> {
    const { exitCode, errors } = await this.#tools.run('open', args);
    if (exitCode !== 0) throw new Error(errors.trim() || 'It could not be opened.');
  }
}
