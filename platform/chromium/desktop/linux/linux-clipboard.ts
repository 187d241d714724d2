import type { Clipboard } from '../../../clipboard.ts';

/** Through X where that serves, and else through the browser, which some desktops hear only while a window of it is in use. */
export class LinuxClipboard implements Clipboard {
  readonly #x: Clipboard | undefined;
  readonly #browser: Clipboard;
  readonly #isBrowserHeard: boolean;
  #isXUsed: boolean;

  constructor(x: Clipboard | undefined, browser: Clipboard, isBrowserHeard: boolean) {
    this.#x = x;
    this.#browser = browser;
    this.#isBrowserHeard = isBrowserHeard;
    this.#isXUsed = x !== undefined;
  }

  get keepsTexts(): boolean {
    return !this.#isXUsed && !this.#isBrowserHeard;
  }

  writeText(text: string): Promise<void> {
    return this.#use((clipboard) => clipboard.writeText(text));
  }

  readText(): Promise<string> {
    return this.#use((clipboard) => clipboard.readText());
  }

  async #use<Result>(request: (clipboard: Clipboard) => Promise<Result>): Promise<Result> {
    if (this.#x)
      try {
        const result = await request(this.#x);
        this.#isXUsed = true;
        return result;
      } catch (error) {
        console.warn('[shell] the clipboard of X cannot be used:', (error as Error).message);
        this.#isXUsed = false;
      }
    return request(this.#browser);
  }
}
