import { basename, join } from 'node:path';
import { developerEnv } from '../../config/dev-build.ts';
import {
  REQUIRED_EXTRACTION_MODEL_FILE,
  resolveRequiredExtractionModelPath,
} from '../local-models/files/extraction-runtime-profile.ts';
import { bundledModelFolders, isRegularFile } from '../local-models/files/model-files.ts';
import { findLlamaBinary, hasLlamaRuntime, serverOverrides } from '../local-models/server/llama-binaries.ts';
import { resolveMultimodalProjectorPath } from '../local-models/server/projector-path.ts';
import type { VisionOcrOptions, VisionSettings } from './vision-ocr-options.ts';

/** The model's own repository holds no file for this runtime; the other one does. */
const UPSTREAM_QWEN_VISION_REPO = 'qwen/qwen3.5-0.8b';
const DEFAULT_QWEN_VISION_GGUF_REPO = 'unsloth/Qwen3.5-0.8B-GGUF:Q8_0';

/** What can read pages now, and why nothing can. */
export interface ModelSources {
  /** The command-line program; empty when there is none. */
  readonly binaryPath: string;
  /** The shared server can be asked. */
  readonly hasServer: boolean;
  /** Where the file is, or should be. */
  readonly modelPath: string;
  /** Empty when there is none. */
  readonly mmprojPath: string;
  /** The command-line program gets the model from there; empty when the files are used. */
  readonly hfRepo: string;
  /** The one that stands for the repository which was asked for, when that has no file for this runtime. */
  readonly mappedHfRepo: string | null;
  readonly startupIssue: string | null;
}

const NO_RUNTIME =
  'No Qwen vision runtime is available: this build ships no llama.cpp binary, and a packaged app will not run one from your PATH. Scanned documents cannot be read until one is bundled.';
const NO_MODEL = `Qwen vision OCR model is missing. Expected ${REQUIRED_EXTRACTION_MODEL_FILE} or set KORVANO_QWEN_VISION_OCR_MODEL.`;
const NO_PROJECTOR =
  'Qwen vision OCR requires a multimodal projector. Set KORVANO_QWEN_VISION_OCR_MMPROJ or KORVANO_QWEN_VISION_OCR_HF_REPO.';

export function findModelSources(settings: VisionSettings, options: VisionOcrOptions): ModelSources {
  const { modelsDir, cwd } = settings;
  const isDiscovering = developerEnv('KORVANO_DEV_MODEL_DISCOVERY') === '1';
  const modelPath =
    settings.modelPath || findModel(modelsDir, isDiscovering ? [join(cwd, 'models'), cwd] : []);
  const projector = resolveMultimodalProjectorPath(
    modelsDir,
    settings.mmprojPath,
    isDiscovering ? [join(cwd, 'models')] : [],
  );
  const mmprojPath = isRegularFile(projector) ? projector : '';
  const binaryPath = findLlamaBinary('llama-mtmd-cli', settings.binaryPaths);
  const hasServer =
    settings.unifiedMultimodalEnabled &&
    options.visionCompletionProvider !== undefined &&
    (options.unifiedRuntimeBinaryCheck?.() ?? hasLlamaRuntime('llama-server', serverOverrides()));
  const hasModel = isRegularFile(modelPath);
  const mappedHfRepo = isUpstream(settings.hfRepo) ? DEFAULT_QWEN_VISION_GGUF_REPO : null;
  // A file on this computer counts before the model's own repository, and one that somebody chose before the file.
  const hfRepo = mappedHfRepo && hasModel ? '' : (mappedHfRepo ?? settings.hfRepo);
  const hasProjector = mmprojPath !== '' || settings.mmprojUrl !== '';
  const issues = [
    !hasServer && !binaryPath && NO_RUNTIME,
    !hfRepo && !hasModel && NO_MODEL,
    !hfRepo && !hasProjector && NO_PROJECTOR,
  ];
  return {
    binaryPath,
    hasServer,
    modelPath,
    mmprojPath,
    hfRepo,
    mappedHfRepo,
    startupIssue: issues.find((issue) => issue !== false) ?? null,
  };
}

/** The model's name, as it is kept with what it read. */
export const modelNameOf = ({ hfRepo, modelPath }: ModelSources): string => hfRepo || basename(modelPath);

function findModel(modelsDir: string, furtherFolders: readonly string[]): string {
  const folders = [
    modelsDir,
    developerEnv('KORVANO_MODEL_DIR'),
    developerEnv('KORVANO_LLM_MODEL_DIR'),
    bundledModelFolders()[0],
    ...furtherFolders,
  ];
  return (
    resolveRequiredExtractionModelPath(folders.filter((folder) => folder !== undefined)) ??
    `${modelsDir}/${REQUIRED_EXTRACTION_MODEL_FILE}`
  );
}

const isUpstream = (repository: string): boolean =>
  repository.replace(/:.*$/, '').toLowerCase() === UPSTREAM_QWEN_VISION_REPO;
