import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { MissingPartError } from '@korvano/shared/bridge/missing-part.ts';

/**
 * The built file of a worker, for `new Worker(path)`: `main/…/NAME-worker.ts` is built under the name `NAME-worker`.
 * Found from wherever this module runs: built, bundled for a measurement, or as a test.
 */
export function workerPath(name: string): string {
  for (
    let folder = dirname(fileURLToPath(import.meta.url));
    folder !== dirname(folder);
    folder = dirname(folder)
  ) {
    const path = join(folder, 'dist/main/workers', `${name}.js`);
    if (existsSync(path)) return path;
  }
  throw new MissingPartError(`No worker is built under the name ${name}.`);
}
