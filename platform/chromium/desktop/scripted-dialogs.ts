import { appendFileSync, existsSync, readFileSync, writeFileSync } from 'node:fs';
import type { Dialogs, FileDialogOptions, MessageOptions, OpenDialogOptions } from '../../dialogs.ts';

/**
 * Automation: dialogs answered by a test in place of the person. The file holds one answer a line, as JSON: a list of
 * paths, or the index of a button. Each dialog takes the first and is itself noted in the file `PATH.asked`. Without an
 * answer left the dialog is drawn, so that a test can also work it by hand.
 */
export class ScriptedDialogs implements Dialogs {
  readonly #path: string;
  readonly #others: Dialogs;

  constructor(path: string, others: Dialogs) {
    this.#path = path;
    this.#others = others;
  }

  async showOpen(options: OpenDialogOptions): Promise<string[]> {
    const answer = this.#take('open', options);
    return answer === undefined ? this.#others.showOpen(options) : (answer as string[]);
  }

  async showSave(options: FileDialogOptions): Promise<string | undefined> {
    const answer = this.#take('save', options);
    return answer === undefined ? this.#others.showSave(options) : (answer as string[])[0];
  }

  async showMessage(options: MessageOptions): Promise<number> {
    const answer = this.#take('message', options);
    return answer === undefined ? this.#others.showMessage(options) : (answer as number);
  }

  async showError(title: string, text: string): Promise<void> {
    if (this.#take('error', { title, text }) === undefined) await this.#others.showError(title, text);
  }

  #take(kind: string, options: object): unknown {
    appendFileSync(`${this.#path}.asked`, `${JSON.stringify({ kind, ...options })}\n`);
    const [first, ...rest] = existsSync(this.#path)
      ? readFileSync(this.#path, 'utf8').split('\n').filter(Boolean)
      : [];
    if (first === undefined) return undefined;
    writeFileSync(this.#path, rest.map((line) => `${line}\n`).join(''));
    return JSON.parse(first);
  }
}
