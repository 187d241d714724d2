import { resolve } from 'node:path';
import type { Opener } from '../../opener.ts';

/** What is opened reaches the system as a whole address or a whole path, which no program takes for an option. */
export abstract class SystemOpener implements Opener {
  async openAddress(address: string): Promise<void> {
    await this.open(new URL(address).href);
  }

  async openFile(path: string): Promise<void> {
    await this.open(resolve(path));
  }

  abstract showInFolder(path: string): Promise<void>;

  /** With the program that the person has chosen for it. */
  protected abstract open(target: string): Promise<void>;
}
