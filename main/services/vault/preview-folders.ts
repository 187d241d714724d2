import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** Where earlier installations left readable copies. Nothing writes there any more. */
const PREVIEW_FOLDERS = ['korvano-preview', 'korvano-thumbnail-source'];

/** Removes them. A file that a viewer still holds open stays until the next time. */
export function purgePreviewDirectory(): void {
  for (const name of PREVIEW_FOLDERS)
    try {
      rmSync(join(tmpdir(), name), { recursive: true, force: true });
    } catch {
      // Tried again at the next lock, start and quit.
    }
}
