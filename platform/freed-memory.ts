import { createRequire } from 'node:module';
import { join } from 'node:path';

/** Below the folder in which the application is installed. */
const MODULE = 'dist/main/native/freed_memory.node';

/**
 * Gives back to the computer what this process has freed, which the system's allocator would keep for its next use. Resolves once
 * that is done; without the native module, nothing happens.
 */
export async function releaseFreedMemory(installFolder: string): Promise<void> {
  const load = createRequire(import.meta.url);
  try {
    await (load(join(installFolder, MODULE)) as { release(): Promise<void> }).release();
  } catch {
    // It was not built, or not for this system.
  }
}
