import { rmSync } from 'node:fs';
import { join } from 'node:path';

/** Readable pages lay in these folders while earlier versions recognised them. */
const FOLDERS = ['native-ocr-temp', 'qwen-vision-ocr-temp'];

/** Removes what a crash or a forced end left behind. A file that is still open stays for the next sweep. */
export function purgeOcrTempDirs(rootDir: string): void {
  for (const folder of FOLDERS)
    try {
      rmSync(join(rootDir, folder), { recursive: true, force: true });
    } catch {
      // Left for the next sweep.
    }
}
