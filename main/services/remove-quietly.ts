import { rmSync } from 'node:fs';
import { basename } from 'node:path';

/** Removes a file or a folder that nobody needs. One that can't go is logged under `area`, and stays for the next attempt. */
export function removeQuietly(path: string, area: string): void {
  try {
    rmSync(path, { recursive: true, force: true });
  } catch (error) {
    console.warn(`[${area}] ${basename(path)} stays for now:`, (error as Error).message);
  }
}
