import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { developerEnv } from '../../config/dev-build.ts';
import { type NativeOcrMode, resolveNativeOcrMode } from '../../domain/ocr/native-ocr-mode.ts';
import type { CompletionProvider } from '../local-models/completion-types.ts';
import type { ModelRuntimeArbiter } from '../local-models/model-runtime-arbiter.ts';
import { isUnifiedMultimodalServerEnabled } from '../local-models/unified-multimodal-llama-service.ts';
import type { NativeOcrService } from '../native-ocr/native-ocr-service.ts';
import type { OwnedProcessRegistry } from '../system-state/owned-process-registry.ts';
import { DEFAULT_PROMPT } from './prompts.ts';

export interface VisionOcrOptions extends Partial<VisionSwitches>, Partial<VisionNumbers> {
  readonly cwd?: string;
  /** Searched first for the model and its projector. */
  readonly modelsDir?: string;
  /** Pictures of pages lie there for the length of one reading. */
  readonly tempDir?: string;
  readonly nativeOcrService?: Pick<NativeOcrService, 'recognize' | 'renderPdfPages' | 'readsWantedPages'>;
  readonly modelRuntimeArbiter?: Pick<ModelRuntimeArbiter, 'withRuntime'>;
  readonly ownedProcessRegistry?: OwnedProcessRegistry;
  /** Asks the shared model server. */
  readonly visionCompletionProvider?: CompletionProvider | undefined;
  /** Waited for after the shared server failed. */
  readonly onUnifiedFallback?: (error: unknown) => unknown;
  /** In place of looking for the server's program. */
  readonly unifiedRuntimeBinaryCheck?: () => boolean;
  readonly nativeOcrMode?: string;
  /** The command-line program. Developer builds only. */
  readonly binaryPath?: string;
  readonly modelPath?: string;
  readonly mmprojPath?: string;
  /** Where the command-line program gets the model itself, when no file is named. */
  readonly hfRepo?: string;
  readonly mmprojUrl?: string;
  readonly prompt?: string;
  readonly env?: NodeJS.ProcessEnv;
}

interface Switch {
  readonly variable?: string;
  readonly byDefault: boolean;
}

interface Range {
  readonly variable?: string;
  readonly byDefault: number;
  readonly least: number;
  readonly most: number;
  /** Otherwise whole. */
  readonly isFraction?: boolean;
}

const PREFIX = 'KORVANO_QWEN_VISION_OCR_';

const SWITCHES = {
  enabled: { variable: `${PREFIX}ENABLED`, byDefault: true },
  /** The command-line program stays loaded between pages. */
  workerEnabled: { variable: `${PREFIX}WORKER_ENABLED`, byDefault: true },
  /** What it fails at is asked without it. */
  workerFallbackEnabled: { byDefault: true },
  /** So is what it answers suspiciously. */
  workerOutputFallbackEnabled: { variable: `${PREFIX}WORKER_OUTPUT_FALLBACK`, byDefault: true },
  /** Further attempts after a poor first answer. */
  structuredFallback: { variable: `${PREFIX}STRUCTURED_FALLBACK`, byDefault: true },
  /** Cards and dense pages are read in parts when the whole was read poorly. */
  denseRegionOcrEnabled: { variable: `${PREFIX}DENSE_REGION_OCR`, byDefault: true },
  imageUpscaleEnabled: { variable: `${PREFIX}IMAGE_UPSCALE`, byDefault: true },
  /** All pages in one question. */
  batchPages: { byDefault: false },
} satisfies Record<string, Switch>;

const NUMBERS = {
  timeoutMs: { variable: `${PREFIX}TIMEOUT_MS`, byDefault: 180_000, least: 10_000, most: 900_000 },
  maxTokens: { variable: `${PREFIX}MAX_TOKENS`, byDefault: 768, least: 64, most: 4096 },
  structuredMaxTokens: {
    variable: `${PREFIX}STRUCTURED_MAX_TOKENS`,
    byDefault: 2400,
    least: 256,
    most: 8192,
  },
  fieldPairMaxTokens: { variable: 'KORVANO_OCR_PAIR_MAX_TOKENS', byDefault: 600, least: 128, most: 2048 },
  maxPages: { variable: `${PREFIX}MAX_PAGES`, byDefault: 8, least: 1, most: 200 },
  pdfFirstPages: { variable: `${PREFIX}FIRST_PAGES`, byDefault: 3, least: 1, most: 50 },
  pdfLastPages: { variable: `${PREFIX}LAST_PAGES`, byDefault: 2, least: 0, most: 50 },
  contextSize: { variable: `${PREFIX}CONTEXT_SIZE`, byDefault: 8192, least: 2048, most: 262_144 },
  imageMinTokens: { variable: `${PREFIX}IMAGE_MIN_TOKENS`, byDefault: 1024, least: 128, most: 4096 },
  minImageLongEdge: { variable: `${PREFIX}MIN_IMAGE_LONG_EDGE`, byDefault: 1600, least: 256, most: 8192 },
  maxImageLongEdge: { variable: `${PREFIX}MAX_IMAGE_LONG_EDGE`, byDefault: 2048, least: 512, most: 8192 },
  cardImageMinTokens: { variable: `${PREFIX}CARD_IMAGE_MIN_TOKENS`, byDefault: 768, least: 128, most: 4096 },
  cardMaxTokens: { variable: `${PREFIX}CARD_MAX_TOKENS`, byDefault: 512, least: 64, most: 4096 },
  densePageImageMinTokens: {
    variable: `${PREFIX}DENSE_IMAGE_MIN_TOKENS`,
    byDefault: 1280,
    least: 128,
    most: 4096,
  },
  densePageMaxTokens: { variable: `${PREFIX}DENSE_MAX_TOKENS`, byDefault: 1536, least: 128, most: 8192 },
  repeatPenalty: {
    variable: `${PREFIX}REPEAT_PENALTY`,
    byDefault: 1.1,
    least: 1,
    most: 2,
    isFraction: true,
  },
  repeatLastN: { variable: `${PREFIX}REPEAT_LAST_N`, byDefault: 256, least: 0, most: 2048 },
  /** So many equal lines or words in a row mark a reading that got stuck. */
  maxRepeatRun: { variable: `${PREFIX}MAX_REPEAT_RUN`, byDefault: 8, least: 3, most: 200 },
  /**
   * Pictures that one run of the command-line program reads. Its newest versions may take the picture before for the next
   * one, and would read the text of another document: those that are known not to may be given more.
   */
  workerRecycleRequests: { variable: `${PREFIX}WORKER_RECYCLE_REQUESTS`, byDefault: 1, least: 1, most: 100 },
  /** 0 keeps the program until it is released. */
  workerIdleReleaseMs: {
    variable: `${PREFIX}WORKER_IDLE_RELEASE_MS`,
    byDefault: 360_000,
    least: 0,
    most: 3_600_000,
  },
  /** How long a shared server that failed is not asked. */
  unifiedFailureCooldownMs: { byDefault: 600_000, least: 1000, most: 600_000 },
} satisfies Record<string, Range>;

export type VisionNumbers = { readonly [Name in keyof typeof NUMBERS]: number };
export type VisionSwitches = { readonly [Name in keyof typeof SWITCHES]: boolean } & {
  readonly unifiedMultimodalEnabled: boolean;
  readonly fieldPairExtractionEnabled: boolean;
};

export interface VisionSettings extends VisionSwitches, VisionNumbers {
  readonly cwd: string;
  readonly modelsDir: string;
  readonly tempDir: string;
  readonly nativeOcrMode: NativeOcrMode;
  /** Named programs, to be looked for before all others. */
  readonly binaryPaths: readonly (string | undefined)[];
  readonly modelPath: string;
  readonly mmprojPath: string;
  readonly hfRepo: string;
  readonly mmprojUrl: string;
  readonly prompt: string;
}

/** An option counts before its variable, and that before the default. Paths and prompts of the environment are for developers. */
export function resolveVisionSettings(options: VisionOcrOptions): VisionSettings {
  const env = options.env ?? process.env;
  const cwd = options.cwd ?? process.cwd();
  const named = (option: string | undefined, name: string) =>
    (option || developerEnv(PREFIX + name, env) || '').trim();
  const modelPath = named(options.modelPath, 'MODEL');
  const mmprojPath = named(options.mmprojPath, 'MMPROJ');
  return {
    ...(mapValues(SWITCHES, (one: Switch, name) =>
      readSwitch(options[name] ?? (one.variable && env[one.variable]), one.byDefault),
    ) as { [Name in keyof typeof SWITCHES]: boolean }),
    ...(mapValues(NUMBERS, (range: Range, name) => readNumber(options[name], range, env)) as VisionNumbers),
    unifiedMultimodalEnabled: options.unifiedMultimodalEnabled ?? isUnifiedMultimodalServerEnabled(env),
    fieldPairExtractionEnabled:
      options.fieldPairExtractionEnabled ?? env['KORVANO_OCR_PAIR_EXTRACTION']?.trim() !== '0',
    nativeOcrMode: resolveNativeOcrMode(options.nativeOcrMode ?? env['KORVANO_NATIVE_OCR_MODE']),
    cwd,
    modelsDir: options.modelsDir ?? join(cwd, 'models'),
    tempDir: options.tempDir ?? join(tmpdir(), 'korvano-qwen-vision-ocr'),
    binaryPaths: [options.binaryPath, env[`${PREFIX}BIN`]],
    modelPath: modelPath && resolve(modelPath),
    mmprojPath: mmprojPath && resolve(mmprojPath),
    hfRepo: named(options.hfRepo, 'HF_REPO'),
    mmprojUrl: named(options.mmprojUrl, 'MMPROJ_URL'),
    prompt: named(options.prompt, 'PROMPT') || DEFAULT_PROMPT,
  };
}

function mapValues<Name extends string, Value, Result>(
  record: Readonly<Record<Name, Value>>,
  map: (value: Value, name: Name) => Result,
): Record<Name, Result> {
  const entries = Object.entries(record) as [Name, Value][];
  return Object.fromEntries(entries.map(([name, value]) => [name, map(value, name)])) as Record<Name, Result>;
}

function readSwitch(value: string | boolean | undefined, byDefault: boolean): boolean {
  if (value === undefined || value === '') return byDefault;
  return !['0', 'false', 'off', 'no'].includes(String(value).trim().toLowerCase());
}

function readNumber(option: number | undefined, range: Range, env: NodeJS.ProcessEnv): number {
  const { variable, byDefault, least, most, isFraction } = range;
  const text = variable && env[variable]?.trim();
  const number = option ?? (text ? Number(text) : byDefault);
  if (!Number.isFinite(number)) return byDefault;
  return Math.min(most, Math.max(least, isFraction ? number : Math.trunc(number)));
}
