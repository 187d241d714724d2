import { readdir, realpath, stat } from 'node:fs/promises';
import { basename, join, resolve } from 'node:path';

/**
 * The first file of each wanted name, among the chosen files and in the chosen folders, however deep. The last chosen
 * comes first, as do the last entries of a folder.
 */
export async function findFiles(
  chosen: readonly string[],
  names: ReadonlySet<string>,
): Promise<ReadonlyMap<string, string>> {
  const found = new Map<string, string>();
  const folders = new Set<string>();
  const waiting = chosen.filter(Boolean).map((path) => resolve(path));
  for (let path = waiting.pop(); path !== undefined; path = waiting.pop()) {
    const facts = await stat(path).catch(() => undefined);
    if (facts?.isFile() && names.has(basename(path)) && !found.has(basename(path)))
      found.set(basename(path), path);
    if (!facts?.isDirectory()) continue;
    // A link may lead back to a folder that the way came through.
    const folder = await realpath(path);
    if (folders.has(folder)) continue;
    folders.add(folder);
    for (const name of await readdir(path)) waiting.push(join(path, name));
  }
  return found;
}
