import { execFile } from 'node:child_process';
import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';

/** What a camera reads from a picture of a code. */
export async function readPicture(file: string): Promise<string> {
  const { stdout } = await promisify(execFile)('zbarimg', ['--raw', '--quiet', file]);
  return stdout.trim();
}

/** Scans the code that the page shows. */
export async function scanCode(picture: Uint8Array, folder: string): Promise<string> {
  const file = join(folder, 'pairing-code.png');
  await writeFile(file, picture);
  return readPicture(file);
}
