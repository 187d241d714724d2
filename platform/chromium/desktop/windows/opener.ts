import { resolve } from 'node:path';
import { SystemOpener } from '../system-opener.ts';
import type { PowerShell } from './powershell.ts';

/** No shell reads the target: Windows itself looks for the program that opens it. */
const OPEN = '$null = [Diagnostics.Process]::Start($question.target)';

/** A path that exists has no quotation marks, which alone could end the argument. */
const SHOW_IN_FOLDER = `
  if (-not (Test-Path -LiteralPath $question.path)) { throw 'The file does not exist.' }
  $explorer = Join-Path $env:SystemRoot 'explorer.exe'
  $null = [Diagnostics.Process]::Start($explorer, ('/select,{0}{1}{0}' -f [char]34, $question.path))`;

export class WindowsOpener extends SystemOpener {
  readonly #powerShell: PowerShell;

  constructor(powerShell: PowerShell) {
    super();
    this.#powerShell = powerShell;
  }

  async showInFolder(path: string): Promise<void> {
    await this.#powerShell.ask(SHOW_IN_FOLDER, { path: resolve(path) });
  }

  protected async open(target: string): Promise<void> {
    await this.#powerShell.ask(OPEN, { target });
  }
}
