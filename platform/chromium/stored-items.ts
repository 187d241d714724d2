import { mkdirSync, readFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { ShellOptions } from '../shell-options.ts';

/**
 * The few keys of the page's local storage that outlive a run, in a file of the person's own. The browser itself
 * forgets them with everything else.
 */
export class StoredItems {
  readonly #path: string;
  readonly #permittedKeys: ReadonlySet<string>;
  readonly #replaceFile: ShellOptions['replaceFile'];
  #items: Record<string, string>;

  constructor(path: string, permittedKeys: readonly string[], replaceFile: ShellOptions['replaceFile']) {
    this.#path = path;
    this.#replaceFile = replaceFile;
    this.#permittedKeys = new Set(permittedKeys);
    this.#items = Object.fromEntries(
      Object.entries(readItems(path)).filter(
        ([key, value]) => this.#permittedKeys.has(key) && typeof value === 'string',
      ),
    );
  }

  all(): Record<string, string> {
    return { ...this.#items };
  }

  set(key: string, value: string): void {
    if (!this.#permittedKeys.has(key) || this.#items[key] === value) return;
    this.#write({ ...this.#items, [key]: value });
  }

  remove(key: string): void {
    if (!(key in this.#items)) return;
    const { [key]: _removed, ...others } = this.#items;
    this.#write(others);
  }

  clear(): void {
    if (Object.keys(this.#items).length > 0) this.#write({});
  }

  #write(items: Record<string, string>): void {
    this.#items = items;
    try {
      mkdirSync(dirname(this.#path), { recursive: true, mode: 0o700 });
      this.#replaceFile(this.#path, JSON.stringify(items));
    } catch (error) {
      console.warn("[shell] the page's settings could not be kept:", error);
    }
  }
}

function readItems(path: string): Record<string, string> {
  try {
    return JSON.parse(readFileSync(path, 'utf8')) ?? {};
  } catch {
    return {};
  }
}
