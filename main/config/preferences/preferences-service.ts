import type { PreferenceStore } from './preference-store.ts';
import {
  getPreferenceDefinition,
  resolveAllPreferences,
  resolvePreference,
  type StoredPreferences,
} from './registry.ts';

export interface PreferenceChange {
  readonly key: string;
  readonly value: unknown;
}

/** `value` is what is now in force, not what the caller passed; `persisted` tells whether it survives this run. */
export type SetResult = { applied: false } | { applied: true; value: unknown; persisted: boolean };

/** The small settings of this installation: readable before any unlock, never synchronised. */
export class PreferencesService {
  readonly #store: PreferenceStore;
  readonly #listeners = new Set<(change: PreferenceChange) => void>();
  readonly #unsaved = new Set<string>();
  #stored: StoredPreferences | undefined;

  constructor(store: PreferenceStore) {
    this.#store = store;
  }

  /** What is stored, undeclared keys included. A key is present once it has been set, whatever its value. */
  snapshot(): StoredPreferences {
    this.#stored ??= this.#store.read();
    return this.#stored;
  }

  get(key: string): unknown {
    return resolvePreference(this.snapshot(), key);
  }

  getAll(): Record<string, unknown> {
    return resolveAllPreferences(this.snapshot());
  }

  /** Stores and announces one value; repeating a value that is safely stored does neither. */
  set(key: string, raw: unknown): SetResult {
    const definition = getPreferenceDefinition(key);
    if (!definition) return { applied: false };
    const value = definition.normalize(raw, definition.defaultValue);
    const stored = this.snapshot();
    if (Object.hasOwn(stored, key) && this.get(key) === value && !this.#unsaved.has(key))
      return { applied: true, value, persisted: true };

    this.#stored = { ...stored, [key]: value };
    const persisted = this.#store.write(this.#stored);
    if (persisted) this.#unsaved.delete(key);
    else this.#unsaved.add(key);
    this.notify(key, value);
    return { applied: true, value, persisted };
  }

  /** Returns the function that removes the listener. */
  subscribe(listener: (change: PreferenceChange) => void): () => void {
    if (typeof listener !== 'function') return () => {};
    // A wrapper of its own, so that one function subscribed twice is removed one at a time.
    const own = (change: PreferenceChange): void => listener(change);
    this.#listeners.add(own);
    return () => void this.#listeners.delete(own);
  }

  notify(key: string, value: unknown): void {
    for (const listener of this.#listeners) {
      try {
        listener({ key, value });
      } catch {
        // A listener's failure concerns neither the others nor the change itself.
      }
    }
  }
}

export const createPreferencesService = (store: PreferenceStore): PreferencesService =>
  new PreferencesService(store);
