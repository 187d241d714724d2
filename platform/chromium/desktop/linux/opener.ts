import { dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { SystemOpener } from '../system-opener.ts';
import type { SystemTools } from '../system-tools.ts';

const FAILURES: Readonly<Record<number, string>> = {
  2: 'The file does not exist.',
  3: 'No program that opens it is installed.',
  4: 'The program that opens it failed.',
};

export class DesktopOpener extends SystemOpener {
  readonly #tools: SystemTools;

  constructor(tools: SystemTools) {
    super();
    this.#tools = tools;
  }

  /** The file manager selects the file where it can, else it shows the folder. */
  async showInFolder(path: string): Promise<void> {
    const file = pathToFileURL(resolve(path)).href;
    const call = ['--session', '--dest=org.freedesktop.FileManager1', '--type=method_call', '--print-reply'];
    const shown = await this.#tools
      .run('dbus-send', [
        ...call,
        '/org/freedesktop/FileManager1',
        'org.freedesktop.FileManager1.ShowItems',
        // A comma would end the item.
        `array:string:${file.replaceAll(',', '%2C')}`,
        'string:',
      ])
      .catch(() => undefined);
    if (shown?.exitCode !== 0) await this.open(dirname(resolve(path)));
  }

  protected async open(target: string): Promise<void> {
    const { exitCode, errors } = await this.#tools.run('xdg-open', [target]);
    if (exitCode !== 0) throw new Error(FAILURES[exitCode] ?? (errors.trim() || 'It could not be opened.'));
  }
}
