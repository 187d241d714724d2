import { mkdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { replaceFile } from '../../services/replace-file.ts';
import type { StoredPreferences } from './registry.ts';

const PREFERENCES_FILE_NAME = 'preferences.json';

/** Keeps one map from key to value. Neither operation throws. */
export interface PreferenceStore {
  /** Empty when nothing usable is stored. */
  read(): StoredPreferences;
  /** Replaces the whole map; answers whether it is now safely stored. */
  write(values: StoredPreferences): boolean;
}

export const preferencesFilePath = (configDir: string): string => join(configDir, PREFERENCES_FILE_NAME);

export class FilePreferenceStore implements PreferenceStore {
  readonly #path: string;

  constructor(path: string) {
    this.#path = path;
  }

  read(): StoredPreferences {
    try {
      const stored: unknown = JSON.parse(readFileSync(this.#path, 'utf8'));
      return typeof stored === 'object' && stored !== null && !Array.isArray(stored)
        ? (stored as StoredPreferences)
        : {};
    } catch {
      return {};
    }
  }

  write(values: StoredPreferences): boolean {
    try {
      mkdirSync(dirname(this.#path), { recursive: true });
      replaceFile(this.#path, `${JSON.stringify(values, null, 2)}\n`);
      return true;
    } catch {
      return false;
    }
  }
}

export class MemoryPreferenceStore implements PreferenceStore {
  #values: StoredPreferences;

  constructor(initial: StoredPreferences = {}) {
    this.#values = { ...initial };
  }

  read(): StoredPreferences {
    return { ...this.#values };
  }

  write(values: StoredPreferences): boolean {
    this.#values = { ...values };
    return true;
  }
}
