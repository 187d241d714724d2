import { randomBytes } from 'node:crypto';
import { lstatSync } from 'node:fs';
import { basename } from 'node:path';
import type { PickedFile } from '@korvano/shared/bridge/document-ops.ts';
import { opsError } from '@korvano/shared/document-ops/tool-file.ts';

/** The most files of one pick or drop, and the most inputs of one run. */
export const MAX_INPUTS = 100;

/** Files that the person chose. The page gets a token for each, and no other file can be asked for. */
export class PickedFiles {
  readonly #paths = new Map<string, string>();

  /** What is no plain file is left out. */
  register(paths: readonly string[]): PickedFile[] {
    return paths.slice(0, MAX_INPUTS).flatMap((path) => {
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

  forget(): void {
    this.#paths.clear();
  }
}

function factsOf(path: string) {
  try {
    return lstatSync(path);
  } catch {
    return undefined;
  }
}
