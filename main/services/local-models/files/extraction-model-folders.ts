import { existsSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { developerEnv } from '../../../config/dev-build.ts';
import { bundledModelFolders } from './model-files.ts';

/**
 * The folders that may hold the extraction model, as far as they exist, in the order in which they count. A released build
 * looks into its own folders and into that of the file which the person chose.
 */
export function findExtractionModelFolders(modelsDir: string, storedPath: string | null): string[] {
  const developerModel = developerEnv('KORVANO_LLM_MODEL');
  const folders = [
    modelsDir,
    ...(developerEnv('KORVANO_DEV_MODEL_DISCOVERY') === '1' ? ['models', '.'] : []),
    developerEnv('KORVANO_MODEL_DIR'),
    developerEnv('KORVANO_LLM_MODEL_DIR'),
    developerModel && dirname(developerModel),
    ...bundledModelFolders(),
    storedPath && dirname(storedPath),
  ];
  const paths = folders.flatMap((folder) => (folder ? [resolve(folder)] : []));
  return [...new Set(paths)].filter(existsSync);
}
