import { join, resolve } from 'node:path';
import { developerEnv } from '../../../config/dev-build.ts';
import { bundledModelFolders, isRegularFile } from '../files/model-files.ts';

/** The file that turns images into what the extraction model reads. */
export const PROJECTOR_FILE = 'mmproj-Qwen3.5-0.8b-Q8_0.gguf';

const PROJECTOR_NAMES = [
  PROJECTOR_FILE,
  'mmproj-F16.gguf',
  'mmproj-BF16.gguf',
  'mmproj-F32.gguf',
  'mmproj-Qwen_Qwen3.5-0.8B.gguf',
  'Qwen_Qwen3.5-0.8B-mmproj.gguf',
  'mmproj.gguf',
];

/**
 * Where the vision projector is; where it will be put when there is none. An explicit path is taken as it is, and further
 * folders are searched last.
 */
export function resolveMultimodalProjectorPath(
  modelsDir: string,
  explicitPath?: string,
  furtherFolders: readonly string[] = [],
): string {
  if (explicitPath) return resolve(explicitPath);
  const folders = [
    modelsDir,
    developerEnv('KORVANO_MODEL_DIR'),
    developerEnv('KORVANO_LLM_MODEL_DIR'),
    ...bundledModelFolders().slice(0, 1),
    ...furtherFolders,
  ];
  const places = folders.flatMap((folder) =>
    folder ? PROJECTOR_NAMES.map((name) => resolve(folder, name)) : [],
  );
  return places.find(isRegularFile) ?? join(modelsDir, PROJECTOR_FILE);
}
