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
      return [{ token, name: basename(path), sizeBytes: facts.size }];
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
    const file = placeOf(path);
    return [...this.#paths].flatMap(([token, other]) => (file && placeOf(other) === file ? [token] : []));
  }

  forget(): void {
    this.#paths.clear();
  }
}

/** What no two files of the computer share. */
function placeOf(path: string): string | undefined {
  const facts = lstatSync(path, { bigint: true, throwIfNoEntry: false });
  return facts && `${facts.dev} ${facts.ino}`;
}

function factsOf(path: string) {
  try {
    return lstatSync(path);
  } catch {
    return undefined;
  }
}
