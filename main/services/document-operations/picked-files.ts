import { randomBytes } from 'node:crypto';
import { lstatSync } from 'node:fs';
import { basename } from 'node:path';
import type { PickedFile } from '@korvano/shared/bridge/document-ops.ts';
import { MOST_FILES, tooManyFiles } from '@korvano/shared/document-ops/limits.ts';
import { opsError } from '@korvano/shared/document-ops/tool-file.ts';

/** Files that the person chose. The page gets a token for each, and no other file can be asked for. */
export class PickedFiles {
  readonly #paths = new Map<string, string>();

  /** What is no plain file is left out. Throws, and takes none, for more files than a tool does. */
  register(paths: readonly string[]): PickedFile[] {
    if (paths.length > MOST_FILES) throw tooManyFiles();
    return paths.flatMap((path) => {
      const facts = factsOf(path);
      if (!facts?.isFile()) return [];
      const token = randomBytes(16).toString('hex');
      this.#paths.set(token, path);
      return [{ token, name: basename(path), sizeBytes: Number(facts.size) }];
    });
  }

  pathOf(token: string): string {
    const path = this.#paths.get(token);
    if (path === undefined)
      throw opsError('missing_input', 'That file is no longer available. Add it again.');
    return path;
  }

  /** The tokens of the file at that path, however the path is written. */
  tokensOf(path: string): string[] {
    const file = factsOf(path);
    if (!file) return [];
    return [...this.#paths].flatMap(([token, other]) => {
      const { dev, ino } = factsOf(other) ?? {};
      return dev === file.dev && ino === file.ino ? [token] : [];
    });
  }

  forget(): void {
    this.#paths.clear();
  }
}

function factsOf(path: string) {
  try {
    // As a plain number a file's id would be cut, and fit others.
    return lstatSync(path, { bigint: true });
  } catch {
    return undefined;
  }
}
