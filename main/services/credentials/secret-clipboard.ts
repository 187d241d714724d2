import type { Clipboard } from '@korvano/platform/clipboard.ts';

const CLEAR_AFTER_MS = 30_000;
/**
 * Programs that keep the clipboard's last text take an empty one for none and would bring the secret back when its owner
 * ends. A blank is a text to them, once they have had the time to see it.
 */
const BLANK = ' ';
const BLANK_MS = 1_000;
const RETURN_MS = 300;

interface Copy {
  readonly secret: string;
  readonly timer: NodeJS.Timeout;
}

/**
 * Puts secrets on the clipboard and takes them off again: after half a minute, at a lock and at the end of the run, each
 * only when the clipboard still holds that very text.
 */
export class SecretClipboard {
  readonly #clipboard: Clipboard;
  readonly #copies = new Set<Copy>();
  readonly #clearings = new Set<Promise<void>>();

  constructor(clipboard: Clipboard) {
    this.#clipboard = clipboard;
  }

  async copy(secret: string): Promise<void> {
    // Before the write: a run that ends meanwhile clears it all the same.
    const copy: Copy = { secret, timer: setTimeout(() => this.#clear(copy), CLEAR_AFTER_MS) };
    this.#copies.add(copy);
    try {
      await this.#clipboard.writeText(secret);
    } catch {
      this.#forget(copy);
      throw new Error('Clipboard is unavailable.');
    }
  }

  /** Resolves when nothing of them is left, also where a lock began with it a moment ago. Never rejects. */
  async clear(): Promise<void> {
    for (const copy of this.#copies) this.#clear(copy);
    await Promise.all(this.#clearings);
  }

  #clear(copy: Copy): void {
    this.#forget(copy);
    const clearing = this.#takeOff(copy).finally(() => this.#clearings.delete(clearing));
    this.#clearings.add(clearing);
  }

  async #takeOff(copy: Copy): Promise<void> {
    try {
      if (!(await this.#replace(copy.secret, BLANK))) return;
      await wait(BLANK_MS);
      await this.#replace(BLANK, '');
    } catch {
      // There is nobody to tell, and the next copy replaces it.
    }
  }

  /** Whether the clipboard still held the former text. */
  async #replace(former: string, text: string): Promise<boolean> {
    try {
      if ((await this.#clipboard.readText()) !== former) return false;
      await this.#clipboard.writeText(text);
    } catch {
      // Whoever lent the clipboard ends with the last window, and what it held may still be kept by others. Asked once
      // more, it comes again.
      await wait(RETURN_MS);
      if (![former, ''].includes(await this.#clipboard.readText())) return false;
      await this.#clipboard.writeText(text);
    }
    return true;
  }

  #forget(copy: Copy): void {
    clearTimeout(copy.timer);
    this.#copies.delete(copy);
  }
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
