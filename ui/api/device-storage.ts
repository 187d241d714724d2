/**
 * The page's small memory on this computer, for choices about how it looks. It keeps nothing from a vault. What the main
 * process doesn't keep by its key ends with the run; it outlives the page, which ends with each lock.
 * A storage that is absent or refuses access reads as empty.
 */
function storage(): Storage | undefined {
  try {
    return globalThis.localStorage;
  } catch {
    return undefined;
  }
}

/** The value kept under the key, or undefined when there is none or it can't be read. */
export function readStored(key: string): unknown {
  try {
    const text = storage()?.getItem(key);
    return text == null ? undefined : JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Keeps a value that JSON can hold; undefined removes the key. */
export function writeStored(key: string, value: unknown): void {
  try {
    if (value === undefined) storage()?.removeItem(key);
    else storage()?.setItem(key, JSON.stringify(value));
  } catch {
    // A full or refusing storage forgets the choice, which costs the person one click.
  }
}
