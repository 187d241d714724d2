import type { Subscribe } from './subscribe.ts';

/** The models on this computer: their files, and how they are used. All of it works on a locked vault. */
export interface ModelsApi {
  /** Everything that the others tell, in one answer. */
  getStatus(): Promise<ModelStatus>;
  /** The copies of the model for details that were found. */
  list(): Promise<readonly ExtractionModelListEntry[]>;
  getConfig(): Promise<ExtractionModelConfig>;
  /** Answers with what was stored: values out of range are brought into it. */
  updateConfig(updates: Partial<ExtractionModelConfig>): Promise<ExtractionModelConfig>;
  /** Lets the person choose a model file; null when they do not. */
  pickModelFile(): Promise<string | null>;
  getAssetStatus(): Promise<ModelAssetStatus>;
  /** Downloads what is missing, one file after another, and stops at the first that fails. */
  downloadAssets(): Promise<ModelDownloadResult>;
  /** The same for all files at once. Both reject while a download runs. */
  downloadAssetsParallel(): Promise<ModelDownloadResult>;
  /** `cancelled` is false when nothing was being downloaded. */
  cancelAssetDownload(): Promise<{ readonly cancelled: boolean }>;
  /** Lets the person choose files or folders and takes the model files among them; null when they choose nothing. */
  importAssetPack(): Promise<ModelImportResult | null>;
  /** How a download goes on; only the window that asked for it is told. */
  readonly onAssetsProgress: Subscribe<ModelAssetsProgress>;
}

export interface ExtractionModelConfig {
  /** `auto` uses the model when it can, `llm` insists on it, `heuristic` uses none. */
  readonly mode: 'auto' | 'llm' | 'heuristic';
  readonly activeModelPath: string | null;
  readonly temperature: number;
  readonly maxTokens: number;
  /** Uses none, whatever the mode. */
  readonly forceHeuristic: boolean;
  readonly updatedAt: string | null;
}

export interface ExtractionModelListEntry {
  readonly path: string;
  readonly fileName: string;
  readonly directory: string;
  readonly isActive: boolean;
  readonly isRequired: true;
  readonly compatible: boolean;
  readonly installedSize: number;
  readonly expectedSize: number | null;
  /** Why it is not compatible. */
  readonly issue: string | null;
}

export interface ExtractionModelStatus {
  readonly config: ExtractionModelConfig;
  readonly models: readonly ExtractionModelListEntry[];
  readonly activeModelExists: boolean;
  readonly activeModelFileStatus: object;
  readonly inProcessRuntimeAvailable: boolean;
  readonly modeDescription: 'heuristic-only' | 'llm-required' | 'auto-llm-with-fallback';
  readonly requiredModelFile: string;
  readonly runtimeProfile: object;
  /** What the person has to do before the model can be used; null when nothing. */
  readonly startupIssue: string | null;
  readonly canRunLlmExtraction: boolean;
  readonly guardedPipelineEnabled: boolean;
}

export interface ModelStatus extends ExtractionModelStatus {
  readonly embeddingStatus: {
    readonly ready: boolean;
    readonly startupIssue: string | null;
    /** The model that comes with the application serves, because the chosen one isn't there. */
    readonly isBuiltIn?: boolean;
  };
  readonly embeddingProfiles: readonly { readonly id: string; readonly label: string }[];
  readonly modelAssets: ModelAssetStatus;
  /** There is a program by which the model sees pictures and takes in whole questions. Not every build has one. */
  readonly hasModelServer: boolean;
  /** Of both models, what has to be done. */
  readonly startupIssues: readonly string[];
}

/** One model file that is needed, or could be. */
export interface ModelAsset {
  readonly id: string;
  readonly label: string;
  readonly fileName: string;
  readonly destinationPath: string;
  /** There is a file of that name with something in it. */
  readonly installed: boolean;
  /** It is also as long as it should be. */
  readonly ready: boolean;
  readonly needsSetup: boolean;
  readonly installedSize: number;
  /** Null when nobody knows. */
  readonly expectedSize: number | null;
  readonly checksumConfigured: boolean;
  /** It can be downloaded; otherwise only imported. */
  readonly downloadConfigured: boolean;
  readonly manifestConfigured: boolean;
  readonly active: boolean;
  readonly required: boolean;
  readonly profileId: string | null;
  readonly pooling: string | null;
  readonly outputDimension: number | null;
  readonly storedDimension: number | null;
}

/** A model for the search by meaning, among which the person can choose. */
export interface EmbeddingProfileAsset
  extends Pick<
    ModelAsset,
    | 'fileName'
    | 'installed'
    | 'ready'
    | 'installedSize'
    | 'expectedSize'
    | 'checksumConfigured'
    | 'downloadConfigured'
    | 'active'
    | 'pooling'
    | 'outputDimension'
    | 'storedDimension'
  > {
  readonly id: string;
  readonly assetId: string;
  readonly label: string;
  readonly description: string;
  readonly provider: string;
  readonly role: 'primary' | 'secondary';
}

export interface ModelAssetStatus {
  /** Every file that is needed is in place. */
  readonly ready: boolean;
  /** Every one of them can be downloaded. */
  readonly downloadConfigured: boolean;
  readonly manifestPath: string | null;
  readonly modelsDir: string;
  readonly assets: readonly ModelAsset[];
  readonly embeddingProfiles: readonly EmbeddingProfileAsset[];
  readonly activeEmbeddingProfileId: string;
  readonly missingCount: number;
  /** One sentence for the person. */
  readonly summary: string;
}

export interface ModelFileRow {
  readonly id: string;
  readonly label: string;
  readonly fileName: string;
}

export interface PlacedModelFile extends ModelFileRow {
  readonly destinationPath: string;
}

export interface FailedModelFile extends ModelFileRow {
  readonly message: string;
  /** The disk is full, or would be. The message says so. */
  readonly lacksRoom?: boolean;
}

export interface ModelImportResult {
  /** Nothing failed, and nothing that is needed was missing among what was chosen. */
  readonly ok: boolean;
  readonly imported: readonly PlacedModelFile[];
  readonly missing: readonly ModelFileRow[];
  readonly failed: readonly FailedModelFile[];
  readonly status: ModelAssetStatus;
}

export interface ModelDownloadResult {
  readonly ok: boolean;
  readonly cancelled?: boolean;
  readonly downloaded: readonly PlacedModelFile[];
  /** Ids of the files that were in place already, when all were. */
  readonly skipped?: readonly string[];
  readonly failed?: readonly FailedModelFile[];
  readonly status: ModelAssetStatus;
}

/** How one file goes on. */
export type ModelAssetProgress = ModelFileRow &
  (
    | (ByteCounts & { readonly state: 'downloading'; readonly resumed: boolean })
    | (ByteCounts & { readonly state: 'ready' })
    | { readonly state: 'retrying'; readonly attempt: number; readonly message: string }
  );

export interface ByteCounts {
  readonly downloadedBytes: number;
  readonly totalBytes: number;
  /** Null when the size is not known. */
  readonly percent: number | null;
}

/** How all files go on together. */
export interface ParallelProgress {
  readonly type: 'parallel';
  readonly state: 'downloading';
  readonly overallPercent: number | null;
  readonly totalBytes: number;
  readonly downloadedBytes: number;
  readonly assets: readonly ParallelAssetProgress[];
}

export interface ParallelAssetProgress extends ByteCounts {
  readonly id: string;
  readonly label: string;
  readonly state: 'starting' | 'downloading' | 'retrying' | 'ready';
}

/** The last word on a download. */
export interface FinishedDownload {
  readonly type?: 'parallel';
  readonly state: 'cancelled' | 'complete' | 'failed';
  readonly status: ModelAssetStatus;
}

export type ModelAssetsProgress = ModelAssetProgress | ParallelProgress | FinishedDownload;
