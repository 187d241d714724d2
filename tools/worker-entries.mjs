import { win32 } from 'node:path';

/**
 * Every `*-worker.ts` among the files is an entry of its own, built to dist/main/workers/NAME.js. Windows lists the files of a
 * folder with backslashes.
 */
export function workerEntries(files) {
  const entries = {};
  for (const file of files.filter((path) => path.endsWith('-worker.ts'))) {
    const name = `workers/${win32.basename(file, '.ts')}`;
    if (entries[name]) throw new Error(`Two workers are built to ${name}.`);
    entries[name] = file.replaceAll('\\', '/');
  }
  return entries;
}
