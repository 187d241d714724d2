import { normalizeRelativePath } from './relative-path.ts';

let databaseEntry: string | null = null;

/**
 * Tells the backup format, for the whole process, under which path a bundle keeps the database file. Readers
 * then judge the database by its own bytes instead of trusting what a bundle declares.
 */
export function configureBundle(options: { databaseEntry?: string | null }): void {
  const entry = options.databaseEntry ?? null;
  databaseEntry = entry === null ? null : normalizeRelativePath(entry);
}

/** Null until it is configured. */
export function bundleDatabaseEntry(): string | null {
  return databaseEntry;
}
