import type { Clipboard } from '@korvano/platform/clipboard.ts';

const CLEAR_AFTER_MS = 30_000;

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
      if ((await this.#clipboard.readText()) === copy.secret) await this.#clipboard.writeText('');
    } catch {
      // There is nobody to tell, and the next copy replaces it.
    }
  }

  #forget(copy: Copy): void {
    clearTimeout(copy.timer);
    this.#copies.delete(copy);
  }
}
