import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export interface FoundFile {
  readonly path: string;
  readonly bytes: Buffer;
}

/** Every file that lies below the folder. Those of a running application come and go while they are read. */
export function readFolder(folder: string): readonly FoundFile[] {
  const entries = ifPresent(() => readdirSync(folder, { withFileTypes: true })) ?? [];
  return entries.flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return readFolder(path);
    const bytes = entry.isFile() && ifPresent(() => readFileSync(path));
    return bytes ? [{ path, bytes }] : [];
  });
}

function ifPresent<Content>(read: () => Content): Content | undefined {
  try {
    return read();
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return undefined;
    throw error;
  }
}
