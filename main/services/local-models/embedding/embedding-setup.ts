import { homedir } from 'node:os';
import { basename, join, resolve } from 'node:path';
import { developerEnv, isDeveloperBuild } from '../../../config/dev-build.ts';
import {
  BUILT_IN_EMBEDDING_PROFILE,
  type EmbeddingRuntimeProfile,
  embeddingSignatureOf,
  getEmbeddingProfileFromSettings,
  getEmbeddingRuntimeProfile,
} from '../../../domain/local-models/embedding-runtime-profile.ts';
import type { SettingsService } from '../../settings/settings-service.ts';
import { bundledModelFolders, isRegularFile, isUsableFile, resolveUserPath } from '../files/model-files.ts';

/** With which model texts are embedded, and how they are prepared for it. */
export interface EmbeddingSetup {
  readonly profile: EmbeddingRuntimeProfile;
  /** Names model and dimension. */
  readonly signature: string;
  /** Where the model's file is, or will be. */
  readonly modelPath: string;
  readonly queryPrefix: string;
  readonly documentPrefix: string;
  readonly pooling: string;
  readonly contextSize: number;
  readonly threads?: number | undefined;
  readonly maxInputChars: number;
}

export interface SetupSources {
  readonly modelsDir?: string | undefined;
  /** Where the model lies that comes with the application. */
  readonly builtInModelsDir?: string | undefined;
  readonly settingsService?: Pick<SettingsService, 'getAll'> | undefined;
  readonly env: NodeJS.ProcessEnv;
}

/** What a caller fixes before the environment, the settings and the profile are asked. */
export interface FixedSetup {
  readonly profileId?: string;
  readonly modelPath?: string;
  readonly queryPrefix?: string;
  readonly documentPrefix?: string;
  readonly pooling?: string;
  readonly contextSize?: number;
}

/** The chosen model; the one that comes with the application while the file of that isn't there. */
export function resolveEmbeddingSetup(sources: SetupSources, fixed: FixedSetup = {}): EmbeddingSetup {
  const chosen = chooseEmbeddingProfile(sources, fixed.profileId);
  const modelPath = locateModel(sources, chosen, fixed.modelPath);
  const builtIn = isUsableFile(modelPath) ? undefined : findBuiltInModel(sources);
  return builtIn
    ? setupFor(BUILT_IN_EMBEDDING_PROFILE, builtIn, sources, fixed)
    : setupFor(chosen, modelPath, sources, fixed);
}

/** The same for the model that comes with the application, whatever the person has chosen; none where it is missing. */
export function resolveBuiltInSetup(sources: SetupSources): EmbeddingSetup | undefined {
  const modelPath = findBuiltInModel(sources);
  return modelPath ? setupFor(BUILT_IN_EMBEDDING_PROFILE, modelPath, sources) : undefined;
}

function setupFor(
  profile: EmbeddingRuntimeProfile,
  modelPath: string,
  { env }: SetupSources,
  fixed: FixedSetup = {},
): EmbeddingSetup {
  return {
    profile,
    signature: embeddingSignatureOf(profile),
    modelPath,
    threads: profile.threads,
    queryPrefix: fixed.queryPrefix ?? (env['KORVANO_EMBED_QUERY_PREFIX'] || profile.queryPrefix),
    documentPrefix: fixed.documentPrefix ?? (env['KORVANO_EMBED_DOCUMENT_PREFIX'] || profile.documentPrefix),
    pooling: fixed.pooling ?? (env['KORVANO_EMBED_POOLING'] || profile.pooling),
    contextSize:
      fixed.contextSize ?? readPositiveWhole(env['KORVANO_EMBED_CONTEXT_SIZE'], profile.contextSize),
    maxInputChars: readPositiveWhole(env['KORVANO_EMBED_MAX_INPUT_CHARS'], profile.maxInputChars),
  };
}

/** Every folder where the model's file is looked for, in order. */
export function collectModelRoots({ modelsDir, env }: SetupSources): string[] {
  const folders = [
    modelsDir,
    ...bundledModelFolders(),
    developerEnv('KORVANO_EMBED_MODEL_DIR', env),
    ...(isDeveloperBuild() ? developerFolders() : []),
  ];
  return [...new Set(folders.map((folder) => folder?.trim() ?? '').filter(Boolean))];
}

/** A copy of the profile's file outside the models folder; none when there is no usable one. */
export function findModelCopy(
  sources: SetupSources,
  fileName: string,
  destination: string,
): string | undefined {
  const chosen = resolveUserPath(developerEnv('KORVANO_BUNDLE_EMBED_MODEL_PATH', sources.env) ?? '');
  const candidates = [
    ...(basename(chosen) === fileName ? [chosen] : []),
    ...collectModelRoots(sources).map((folder) => resolve(folder, fileName)),
  ];
  return candidates.find((path) => path !== destination && isUsableFile(path));
}

export function chooseEmbeddingProfile(
  { env, settingsService }: SetupSources,
  profileId?: string,
): EmbeddingRuntimeProfile {
  const named = profileId || env['KORVANO_EMBED_PROFILE_ID']?.trim() || env['KORVANO_EMBED_PROFILE']?.trim();
  if (named) return getEmbeddingRuntimeProfile(named);
  try {
    return getEmbeddingRuntimeProfile(getEmbeddingProfileFromSettings(settingsService?.getAll()));
  } catch {
    return getEmbeddingRuntimeProfile();
  }
}

function findBuiltInModel({ builtInModelsDir }: SetupSources): string | undefined {
  const path = join(builtInModelsDir ?? '', BUILT_IN_EMBEDDING_PROFILE.fileName);
  return builtInModelsDir && isUsableFile(path) ? path : undefined;
}

function locateModel(
  sources: SetupSources,
  { fileName }: EmbeddingRuntimeProfile,
  fixedPath: string | undefined,
): string {
  const chosen = fixedPath || developerEnv('KORVANO_EMBED_MODEL_PATH', sources.env);
  if (chosen?.trim()) return resolveUserPath(chosen);
  const found = collectModelRoots(sources)
    .map((folder) => join(folder, fileName))
    .find(isRegularFile);
  return found ?? join(sources.modelsDir ?? '', fileName);
}

function developerFolders(): string[] {
  const home = homedir();
  return [
    resolve('models'),
    process.cwd(),
    join(home, 'Downloads'),
    join(home, 'Downloads', 'models'),
    join(home, 'Documents', 'models'),
  ];
}

function readPositiveWhole(text: string | undefined, fallback: number): number {
  const number = Math.floor(Number(text));
  return number > 0 && Number.isFinite(number) ? number : fallback;
}
