import { mkdirSync, realpathSync, statSync } from 'node:fs';
import { basename, dirname, join, resolve, sep } from 'node:path';

/**
 * Gives the folder for a backup by its whole path, and makes it unless it must be there already. Throws a sentence for the
 * person when it is no folder, or lies inside the vault or another folder that goes when all data is deleted: a backup there
 * would be lost with it.
 */
export function prepareDestination(
  destinationDir: unknown,
  { dataRoot, wipedPaths }: { readonly dataRoot: string; readonly wipedPaths: readonly string[] },
  mustExist = false,
): string {
  if (typeof destinationDir !== 'string' || !destinationDir)
    throw new Error('Destination directory is required.');
  const destination = resolve(destinationDir);
  if (mustExist && !statSync(destination).isDirectory())
    throw new Error('Backup destination is not a folder.');
  const isInside = (folder: string) =>
    `${realPathOf(destination)}${sep}`.startsWith(`${realPathOf(folder)}${sep}`);
  if (isInside(dataRoot))
    throw new Error(
      'This folder belongs to the vault itself, and the backup would be lost with it. Choose a folder outside it, best on another drive.',
    );
  if (wipedPaths.some(isInside))
    throw new Error(
      'This folder belongs to Korvano and goes when you delete all data, and the backup with it. Choose another folder, best on another drive.',
    );
  // Windows refuses to make the folder of a whole drive, which is there.
  if (!statSync(destination, { throwIfNoEntry: false })?.isDirectory())
    mkdirSync(destination, { recursive: true });
  return destination;
}

/** Of a folder that may not exist yet, where it will be. Only the system itself knows one by its other names and letter cases. */
function realPathOf(path: string): string {
  try {
    return realpathSync.native(path);
  } catch {
    const parent = dirname(path);
    return parent === path ? path : join(realPathOf(parent), basename(path));
  }
}
