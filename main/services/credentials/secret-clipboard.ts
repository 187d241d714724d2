import type { Clipboard } from '@korvano/platform/clipboard.ts';

const CLEAR_AFTER_MS = 30_000;
/**
 * Programs that keep the clipboard's last text take an empty one for none and would bring the secret back when its owner
 * ends. A blank is a text to them, once they have had the time to see it.
 */
const BLANK = ' ';
const BLANK_MS = 1_000;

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

  constructor(clipboard: Clipboard) {
    this.#clipboard = clipboard;
  }

  async copy(secret: string): Promise<void> {
    // Before the write: a run that ends meanwhile clears it all the same.
    const copy: Copy = { secret, timer: setTimeout(() => void this.#clear(copy), CLEAR_AFTER_MS) };
    this.#copies.add(copy);
    try {
      await this.#clipboard.writeText(secret);
    } catch {
      this.#forget(copy);
      throw new Error('Clipboard is unavailable.');
    }
  }

  /** Never rejects. */
  async clear(): Promise<void> {
    await Promise.all([...this.#copies].map((copy) => this.#clear(copy)));
  }

  async #clear(copy: Copy): Promise<void> {
    this.#forget(copy);
    try {
      if (!(await this.#replace(copy.secret, BLANK))) return;
      await new Promise((resolve) => setTimeout(resolve, BLANK_MS));
      await this.#replace(BLANK, '');
    } catch {
      // There is nobody to tell, and the next copy replaces it.
    }
  }

  /** Whether the clipboard still held the former text. */
  async #replace(former: string, text: string): Promise<boolean> {
    if ((await this.#clipboard.readText()) !== former) return false;
    await this.#clipboard.writeText(text);
    return true;
  }

  #forget(copy: Copy): void {
    clearTimeout(copy.timer);
    this.#copies.delete(copy);
  }
}
