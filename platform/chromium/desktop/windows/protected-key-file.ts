import { randomUUID } from 'node:crypto';
import { existsSync, linkSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { dirname } from 'node:path';
import type { ShellOptions } from '../../../shell-options.ts';
import { type KeySafe, parseKey } from '../keyring-storage.ts';
import type { PowerShell } from './powershell.ts';

const script = (operation: 'Protect' | 'Unprotect') => `
  Add-Type -AssemblyName System.Security
  $bytes = [Convert]::FromBase64String($question.bytes)
  [Convert]::ToBase64String([Security.Cryptography.ProtectedData]::${operation}($bytes, $null, 'CurrentUser'))`;

/** A file that Windows has encrypted for this person, whose log-in opens it. */
export class ProtectedKeyFile implements KeySafe {
  readonly #powerShell: PowerShell;
  readonly #path: string;
  readonly #replaceFile: ShellOptions['replaceFile'];

  constructor(powerShell: PowerShell, path: string, replaceFile: ShellOptions['replaceFile']) {
    this.#powerShell = powerShell;
    this.#path = path;
    this.#replaceFile = replaceFile;
  }

  async read(): Promise<Buffer | undefined> {
    if (!existsSync(this.#path)) return undefined;
    return parseKey(
      await this.#powerShell.ask(script('Unprotect'), { bytes: readFileSync(this.#path, 'utf8') }),
    );
  }

  async add(key: Buffer): Promise<void> {
    const sealed = await this.#powerShell.ask(script('Protect'), { bytes: key.toString('base64') });
    const unfinished = `${this.#path}.${randomUUID()}`;
    mkdirSync(dirname(this.#path), { recursive: true });
    try {
      this.#replaceFile(unfinished, sealed);
      // Refused when another run has been faster: its key stays.
      linkSync(unfinished, this.#path);
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
    } finally {
      rmSync(unfinished, { force: true });
    }
  }

  /** Whoever is logged in is never asked. */
  async isOpen(): Promise<boolean> {
    return existsSync(this.#path);
  }

  async remove(): Promise<void> {
    rmSync(this.#path, { force: true });
  }
}
