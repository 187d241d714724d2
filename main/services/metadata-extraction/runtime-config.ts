/** Whether and with what a local model can be asked. */
export interface ExtractionRuntimeConfig {
  /** `heuristic` asks no model; every other mode asks one when there is one. */
  readonly mode: 'auto' | 'llm' | 'heuristic';
  readonly forceHeuristic: boolean;
  /** Null unless the file is there. */
  readonly activeModelPath: string | null;
  readonly inProcessRuntimeAvailable: boolean;
  /** Why no model can run, as a sentence for the person. Null when none is wanted. */
  readonly startupIssue: string | null;
  /** How the model answers where it writes values of its own; what it only chooses among is asked for in one way. */
  readonly writing: ModelWriting;
}

/** What the person's own configuration leaves open goes by the question. */
export interface ModelWriting {
  readonly temperature?: number;
  readonly maxTokens?: number;
}

/** Who knows which model is set up for extraction. */
export interface ExtractionModelService {
  getConfig(): {
    readonly mode?: ExtractionRuntimeConfig['mode'] | null;
    readonly forceHeuristic?: boolean;
    readonly activeModelPath?: string | null;
  } & ModelWriting;
  getStatus?(): { readonly startupIssue?: string | null };
}

export interface RuntimeSources {
  readonly modelService?: ExtractionModelService;
  /** A developer's own model file. */
  readonly defaultModelPath?: string;
  readonly forceHeuristic: boolean;
  readonly inProcessRuntimeAvailable: boolean;
  readonly modelFileExists: (path: string) => boolean;
}

export function readRuntimeConfig(sources: RuntimeSources): ExtractionRuntimeConfig {
  const { modelService, defaultModelPath, inProcessRuntimeAvailable, modelFileExists } = sources;
  const config = modelService?.getConfig();
  const path = config?.activeModelPath || defaultModelPath || null;
  const activeModelPath = path && modelFileExists(path) ? path : null;
  const mode = config?.mode || 'auto';
  const forceHeuristic = sources.forceHeuristic || config?.forceHeuristic === true;
  const isModelWanted = !forceHeuristic && mode !== 'heuristic';
  const startupIssue = isModelWanted
    ? modelService?.getStatus?.().startupIssue || findIssue(inProcessRuntimeAvailable, activeModelPath, path)
    : null;
  const { temperature, maxTokens } = config ?? {};
  const writing = {
    ...(temperature !== undefined && { temperature }),
    ...(maxTokens !== undefined && { maxTokens }),
  };
  return { mode, forceHeuristic, activeModelPath, inProcessRuntimeAvailable, startupIssue, writing };
}

/** The same computer, without a model for one document. */
export function withoutModel(config: ExtractionRuntimeConfig): ExtractionRuntimeConfig {
  return { ...config, mode: 'heuristic', forceHeuristic: true, startupIssue: null, activeModelPath: null };
}

export function isModelConfigured({ mode, forceHeuristic }: ExtractionRuntimeConfig): boolean {
  return !forceHeuristic && mode !== 'heuristic';
}

/** Whether there is a model that can be asked. */
export function isModelReady(runtime: ExtractionRuntimeConfig): boolean {
  const { activeModelPath, inProcessRuntimeAvailable, startupIssue } = runtime;
  return isModelConfigured(runtime) && !startupIssue && inProcessRuntimeAvailable && activeModelPath !== null;
}

function findIssue(hasRuntime: boolean, activeModelPath: string | null, path: string | null): string | null {
  if (!hasRuntime)
    return 'The in-process model runtime is unavailable. Install it to enable local LLM extraction.';
  return activeModelPath ? null : `Extraction model missing at ${path || '(not configured)'}.`;
}
