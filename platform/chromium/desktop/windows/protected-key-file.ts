import { randomUUID } from 'node:crypto';
import { linkSync, mkdirSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { dirname } from 'node:path';
import type { ShellOptions } from '../../../shell-options.ts';
import { type KeySafe, parseKey } from '../keyring-storage.ts';
import { type PowerShell, ScriptError } from './powershell.ts';

const script = (operation: 'Protect' | 'Unprotect') => `
  Add-Type -AssemblyName System.Security
  $bytes = [Convert]::FromBase64String($question.bytes)
  [Convert]::ToBase64String([Security.Cryptography.ProtectedData]::${operation}($bytes, $null, 'CurrentUser'))`;

/** With these Windows says that it never opens the bytes. Any other failure may pass. */
const NEVER_OPENS: readonly string[] = [
  // Encrypted on another computer, or for somebody else.
  '8009000b',
  // Damaged.
  '8007000d',
  // Not even base64.
  '80131537',
];

/** A file that Windows has encrypted for this person, whose log-in opens it. */
export class ProtectedKeyFile implements KeySafe {
  readonly #powerShell: PowerShell;
  readonly #path: string;
  readonly #replaceFile: ShellOptions['replaceFile'];
  /** What has been opened last: PowerShell takes most of a second to start. */
  #opened: { readonly sealed: string; readonly key: Buffer } | undefined;

  constructor(powerShell: PowerShell, path: string, replaceFile: ShellOptions['replaceFile']) {
    this.#powerShell = powerShell;
    this.#path = path;
    this.#replaceFile = replaceFile;
  }

  async read(): Promise<Buffer | undefined> {
    const sealed = this.#readFile();
    return sealed === undefined ? undefined : this.#unseal(sealed);
  }

  async add(key: Buffer): Promise<void> {
    const sealed = await this.#powerShell.ask(script('Protect'), { bytes: key.toString('base64') });
    // What a key that doesn't open again has sealed would be lost.
    if (!(await this.#unseal(sealed))?.equals(key)) throw new Error('Windows did not encrypt the key.');
    const former = this.#readFile();
    const isFormerDead = former !== undefined && (await this.#unseal(former)) === undefined;
    const unfinished = `${this.#path}.${randomUUID()}`;
    mkdirSync(dirname(this.#path), { recursive: true });
    try {
      this.#replaceFile(unfinished, sealed);
      // Another run may have done so meanwhile, and put its own key there.
      if (isFormerDead && this.#readFile() === former)
        renameSync(this.#path, `${this.#path}.old-${Date.now()}`);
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
    return this.#readFile() !== undefined;
  }

  async remove(): Promise<void> {
    this.#opened = undefined;
    rmSync(this.#path, { force: true });
  }

  /** Undefined for what never opens. */
  async #unseal(sealed: string): Promise<Buffer | undefined> {
    if (!sealed) return undefined;
    if (this.#opened?.sealed === sealed) return this.#opened.key;
    try {
      const key = parseKey(await this.#powerShell.ask(script('Unprotect'), { bytes: sealed }));
      this.#opened = { sealed, key };
      return key;
    } catch (error) {
      if (error instanceof ScriptError && NEVER_OPENS.includes(error.code)) return undefined;
      throw error;
    }
  }

  #readFile(): string | undefined {
    try {
      return readFileSync(this.#path, 'utf8');
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return undefined;
      throw error;
    }
  }
}
