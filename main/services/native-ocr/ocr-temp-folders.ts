import { rmSync } from 'node:fs';
import { join } from 'node:path';

/** Decrypted pages lie in these folders for the length of one call. */
export const ocrTempFolders = (rootDir: string) => ({
  nativeOcr: join(rootDir, 'native-ocr-temp'),
  visionOcr: join(rootDir, 'qwen-vision-ocr-temp'),
});

/** Removes what a crash or a forced end left behind. A file that is still open stays for the next sweep. */
export function purgeOcrTempDirs(rootDir: string): void {
  const folders = Object.values(ocrTempFolders(rootDir));
  for (const folder of folders)
    try {
      rmSync(folder, { recursive: true, force: true });
    } catch {
      // Left for the next sweep.
    }
}
