import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { MissingPartError } from '@korvano/shared/bridge/missing-part.ts';

/** The folder of the workers that were built with this module; undefined where it was bundled without them. */
declare const KORVANO_WORKERS: string | undefined;

/** After an update or two an application that still runs may find only those of the last build, which mostly do as well. */
const FOLDERS = typeof KORVANO_WORKERS === 'undefined' ? ['workers'] : [KORVANO_WORKERS, 'workers'];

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
    const paths = FOLDERS.map((workers) => join(folder, 'dist/main', workers, `${name}.js`));
    const path = paths.find((each) => existsSync(each));
    if (path) return path;
  }
  throw new MissingPartError(`No worker is built under the name ${name}.`);
}
