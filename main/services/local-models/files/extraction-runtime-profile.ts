import { basename, join, resolve } from 'node:path';
import { PUBLISHED_FILES, type PublishedFile } from '../../../domain/local-models/published-files.ts';
import { factsOf } from './model-files.ts';

/** How the extraction model runs on a platform. Memory is what ordinary computers lack first. */
export interface ExtractionRuntimeProfile {
  readonly name: string;
  /** In tokens, as everything here. */
  readonly contextSize: number;
  /** The runtime's own when left out; its buffer grows with it by about a megabyte a token. */
  readonly batchSize?: number;
  readonly maxTokens: number;
  readonly temperature: number;
}

const DEFAULT_PROFILE: ExtractionRuntimeProfile = {
  name: 'default-conservative',
  contextSize: 2048,
  maxTokens: 220,
  temperature: 0.05,
};

export const EXTRACTION_RUNTIME_PROFILES: Readonly<
  Partial<Record<NodeJS.Platform, ExtractionRuntimeProfile>>
> = {
  win32: { ...DEFAULT_PROFILE, name: 'windows-conservative' },
  darwin: { name: 'macos-balanced', contextSize: 6144, batchSize: 256, maxTokens: 260, temperature: 0.05 },
  linux: { ...DEFAULT_PROFILE, name: 'linux-conservative', contextSize: 2560, maxTokens: 240 },
};

export const MIN_BATCH_SIZE = 32;
/** The context of the shared model server. */
export const LLAMA_SERVER_CONTEXT_SIZE = 8192;

/** The one file that serves as the extraction model. */
export const REQUIRED_EXTRACTION_MODEL_FILE = 'Qwen_Qwen3.5-0.8B-Q8_0.gguf';
const PUBLISHED: PublishedFile = PUBLISHED_FILES[REQUIRED_EXTRACTION_MODEL_FILE];
/** Not known before the file is published: any size will do then. */
export const REQUIRED_EXTRACTION_MODEL_SIZE = PUBLISHED.expectedSize;
export const REQUIRED_EXTRACTION_MODEL_SHA256 = PUBLISHED.sha256;

export interface ModelFileStatus {
  /** Absolute; empty when no path was given. */
  readonly path: string;
  readonly exists: boolean;
  /** A file with anything in it. */
  readonly usable: boolean;
  /** The very model that is needed, as far as name and size tell. */
  readonly compatible: boolean;
  readonly size: number;
  readonly expectedSize?: number | undefined;
  readonly reason:
    | 'missing'
    | 'not_a_file'
    | 'empty_file'
    | 'unexpected_file_name'
    | 'unexpected_size'
    | null;
}

export function getExtractionRuntimeProfile(platform = process.platform): ExtractionRuntimeProfile {
  return { ...(EXTRACTION_RUNTIME_PROFILES[platform] ?? DEFAULT_PROFILE) };
}

/** The batch size for a context; undefined for the runtime's own. An override that is no size counts as none. */
export function resolveBatchSize(
  { contextSize, batchSize }: Partial<Pick<ExtractionRuntimeProfile, 'contextSize' | 'batchSize'>>,
  override?: string | number,
): number | undefined {
  const ceiling = contextSize || Number.POSITIVE_INFINITY;
  const text = String(override ?? '').trim();
  const number = /^\d+$/.test(text) ? Number(text) : 0;
  const chosen = number >= MIN_BATCH_SIZE && number <= ceiling ? number : batchSize;
  return chosen ? Math.min(chosen, ceiling) : undefined;
}

export function contextOptionsFor({ contextSize, batchSize }: { contextSize: number; batchSize?: number }) {
  return { contextSize, ...(batchSize && { batchSize }) };
}

export function llamaServerBatchSize(override?: string, platform = process.platform): number | undefined {
  const { batchSize } = getExtractionRuntimeProfile(platform);
  return resolveBatchSize(
    { contextSize: LLAMA_SERVER_CONTEXT_SIZE, ...(batchSize && { batchSize }) },
    override,
  );
}

export function isRequiredExtractionModelPath(path: string): boolean {
  return basename(path).trim().toLowerCase() === REQUIRED_EXTRACTION_MODEL_FILE.toLowerCase();
}

/** `checkFileName` is false for a copy under a temporary name. */
export function getRequiredExtractionModelFileStatus(
  path: string | null | undefined,
  {
    checkFileName = true,
    expectedSize = REQUIRED_EXTRACTION_MODEL_SIZE,
  }: { checkFileName?: boolean; expectedSize?: number | undefined } = {},
): ModelFileStatus {
  const missing = { exists: false, usable: false, compatible: false, size: 0, reason: 'missing' } as const;
  if (!path) return { ...missing, path: '' };
  const absolutePath = resolve(path);
  const facts = factsOf(absolutePath);
  if (!facts) return { ...missing, path: absolutePath, expectedSize };
  const { size } = facts;
  const hasName = !checkFileName || isRequiredExtractionModelPath(absolutePath);
  const reason = !facts.isFile()
    ? 'not_a_file'
    : size === 0
      ? 'empty_file'
      : !hasName
        ? 'unexpected_file_name'
        : expectedSize !== undefined && size !== expectedSize
          ? 'unexpected_size'
          : null;
  return {
    path: absolutePath,
    exists: true,
    usable: facts.isFile() && size > 0,
    compatible: reason === null,
    size,
    expectedSize,
    reason,
  };
}

/** The first folder's copy of the file; with `compatibleOnly` no copy that only has its name. */
export function resolveRequiredExtractionModelPath(
  folders: readonly string[],
  { compatibleOnly = false }: { compatibleOnly?: boolean } = {},
): string | undefined {
  return folders
    .filter(Boolean)
    .map((folder) => join(resolve(folder), REQUIRED_EXTRACTION_MODEL_FILE))
    .find((path) => {
      const { compatible, usable } = getRequiredExtractionModelFileStatus(path);
      return compatibleOnly ? compatible : usable;
    });
}
