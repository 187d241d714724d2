import { join, resolve } from 'node:path';
import {
  type EmbeddingRuntimeProfile,
  isBuiltInProfile,
  listEmbeddingRuntimeProfiles,
} from '../../domain/local-models/embedding-runtime-profile.ts';
import { vaultLockedError } from '../../domain/vault-locked-error.ts';
import type { OwnedProcessRegistry } from '../system-state/owned-process-registry.ts';
import {
  chooseEmbeddingProfile,
  type EmbeddingSetup,
  type FixedSetup,
  findModelCopy,
  resolveBuiltInSetup,
  resolveEmbeddingSetup,
  type SetupSources,
} from './embedding/embedding-setup.ts';
import { LoadedModel } from './embedding/loaded-model.ts';
import { QueryCache } from './embedding/query-cache.ts';
import { SeparateLlamaBackend } from './embedding/separate-runtime.ts';
import { STALLED, TimedRequests } from './embedding/timed-requests.ts';
import type {
  EmbeddingDiagnostics,
  EmbeddingReadiness,
  EmbeddingResult,
  EmbedOptions,
  ModelHydrationResult,
} from './embedding-types.ts';
import { hydrateFrom, isUsableFile } from './files/model-files.ts';
import { isLlamaLibraryPresent, type LlamaBackend } from './llama-library.ts';
import { ModelError } from './model-error.ts';
import { ModelRuntimeArbiter } from './model-runtime-arbiter.ts';
import { SerialQueue } from './serial-queue.ts';

export interface EmbeddingServiceOptions extends Partial<SetupSources>, FixedSetup {
  /** Whoever else loads models shares it. */
  readonly modelRuntimeArbiter?: ModelRuntimeArbiter;
  readonly ownedProcessRegistry?: OwnedProcessRegistry;
  /** How long one call of the model may take. */
  readonly requestTimeoutMs?: number;
  /** Stands in for the runtime of this build. */
  readonly llamaBackendFactory?: () => Promise<LlamaBackend>;
  readonly queryCacheMaxEntries?: number;
  readonly queryCacheTtlMs?: number;
  /** Asks the model that comes with the application, whatever the person has chosen. */
  readonly onlyBuiltIn?: boolean;
}

const RUNTIME_UNAVAILABLE =
  'The local AI runtime (node-llama-cpp) is unavailable in this build, so search by meaning stays off.';
const SETUP_INCOMPLETE =
  'Local AI search setup is incomplete. Open Settings > Documents to download or import the search model.';

/** What one may succeed in with a model that has been loaded anew. */
const WORTH_ANOTHER_TRY = new Set(['embedding_request_failed', 'embedding_empty_vector']);
const DEFERRED = Symbol('deferred');
/** The model that comes with the application is back in memory within a second, and leaves it when nobody asks for so long. */
const BUILT_IN_IDLE_MS = 60_000;

/** Turns texts into vectors on this computer, one at a time, in the order in which they came. */
export class EmbeddingService {
  readonly #sources: SetupSources;
  readonly #arbiter: ModelRuntimeArbiter;
  readonly #hasRuntime: boolean;
  readonly #model: LoadedModel;
  readonly #requests: TimedRequests;
  readonly #queries: QueryCache;
  readonly #lane = new SerialQueue();
  readonly #resolveSetup: (fixed?: FixedSetup) => EmbeddingSetup;
  #setup: EmbeddingSetup;
  #idle: NodeJS.Timeout | undefined;
  /** Ends with `stop`, for every text that was given by then. */
  #session = new AbortController();
  /** The model that was last known to be there. */
  #availableModel: string | undefined;
  readonly #availabilityListeners: (() => void)[] = [];

  constructor(options: EmbeddingServiceOptions = {}) {
    const { modelsDir, builtInModelsDir, settingsService, env = process.env, llamaBackendFactory } = options;
    const createBackend =
      llamaBackendFactory ?? (async () => new SeparateLlamaBackend(options.ownedProcessRegistry));
    const sources = { modelsDir, builtInModelsDir, settingsService, env };
    this.#sources = sources;
    this.#resolveSetup = (fixed) =>
      (options.onlyBuiltIn && resolveBuiltInSetup(sources)) || resolveEmbeddingSetup(sources, fixed);
    this.#setup = this.#resolveSetup(options);
    this.#hasRuntime = llamaBackendFactory !== undefined || isLlamaLibraryPresent();
    this.#model = new LoadedModel(createBackend);
    this.#requests = new TimedRequests(
      options.requestTimeoutMs ?? readTimeout(env['KORVANO_EMBED_REQUEST_TIMEOUT_MS']),
    );
    this.#queries = new QueryCache({
      maxEntries: Math.max(10, options.queryCacheMaxEntries ?? 100),
      lifetimeMs: Math.max(1_000, options.queryCacheTtlMs ?? 300_000),
    });
    this.#availableModel = this.#findAvailableModel();
    this.#arbiter = options.modelRuntimeArbiter ?? new ModelRuntimeArbiter();
    this.#arbiter.registerRuntime('llama', () => this.releaseEmbeddingContext(), {
      name: 'embedding-context',
    });
  }

  /**
   * The text's vector; null for a text without a word. Rejects with the code `embedding_model_missing`,
   * `embedding_runtime_unavailable`, `embedding_timeout`, `embedding_request_failed` or `embedding_empty_vector`, and
   * passes on what the caller's own callbacks throw; with `vault_locked` when `stop` ended it. Ask `getReadiness` first
   * where the work can be left out.
   */
  async embed(text: string, options: EmbedOptions = {}): Promise<EmbeddingResult | null> {
    if (!text.trim()) return null;
    const { signal } = this.#session;
    while (true) {
      await options.beforeNativeInference?.({ phase: 'before_queue' });
      try {
        const result = await this.#lane.run(() => this.#embedInTurn(text, { ...options, signal }));
        if (result !== DEFERRED) return result;
      } catch (error) {
        signal.throwIfAborted();
        throw error;
      }
    }
  }

  /** Whether texts can be embedded now, and if not, why. Loads nothing and never throws. */
  getReadiness(): EmbeddingReadiness {
    const { profile, modelPath, signature, pooling } = this.#setup;
    const issue = this.#requests.isStalled ? STALLED : this.#findMissingPart()?.message;
    if (issue) return { ready: false, startupIssue: issue };
    return {
      ready: true,
      startupIssue: null,
      modelPath,
      requiredModelFile: profile.fileName,
      activeProfile: { ...profile },
      activeProfileId: profile.id,
      isBuiltIn: isBuiltInProfile(profile),
      modelSignature: signature,
      pooling,
      outputDimension: profile.outputDimension,
      storedDimension: profile.storedDimension,
    };
  }

  getDiagnostics(): EmbeddingDiagnostics {
    return this.#requests.getDiagnostics();
  }

  /** The part of a long text that stands for the whole: its beginning and its end. */
  prepareDocumentSummaryInput(text: string): string {
    const { maxInputChars: limit } = this.#setup;
    const whole = text.trim();
    if (whole.length <= limit) return whole;
    const headLength = Math.max(400, Math.floor(limit * 0.65));
    const tailLength = Math.max(0, limit - headLength - 24);
    const head = whole.slice(0, headLength).trim();
    return tailLength === 0 ? head : `${head}\n...\n${whole.slice(-tailLength).trim()}`;
  }

  /** Names model and dimension; whoever stores a vector stores this beside it. */
  getModelSignature(): string {
    return this.#setup.signature;
  }

  /** How passages are cut for the model, among others. */
  getActiveProfile(): EmbeddingRuntimeProfile {
    return { ...this.#setup.profile };
  }

  listProfiles(): EmbeddingRuntimeProfile[] {
    return listEmbeddingRuntimeProfiles();
  }

  getStoredDimension(): number {
    return this.#setup.profile.storedDimension;
  }

  getOutputDimension(): number {
    return this.#setup.profile.outputDimension;
  }

  /** Looks again which model the person chose and where its file is, and gives the path. */
  refreshModelPath(): string {
    const before = this.#setup;
    this.#setup = this.#resolveSetup();
    const { signature, modelPath, pooling } = this.#setup;
    if (signature !== before.signature || modelPath !== before.modelPath || pooling !== before.pooling) {
      this.#queries.clear();
      void this.releaseEmbeddingContext();
    }
    this.#tellAvailability();
    return modelPath;
  }

  /** Told when a model can be asked that could not before: what was stored until then has no vector of it. */
  onModelAvailable(listener: () => void): void {
    this.#availabilityListeners.push(listener);
  }

  /** Puts the model's file into the models folder when there is a copy elsewhere on this computer. Never rejects. */
  async ensureDefaultModelHydrated(): Promise<ModelHydrationResult> {
    const { fileName } = chooseEmbeddingProfile(this.#sources);
    const destination = resolve(join(this.#sources.modelsDir ?? '', fileName));
    const result = await this.#hydrate(fileName, destination);
    this.refreshModelPath();
    return result;
  }

  /** Gives the model's memory back; the next text loads it again. */
  releaseEmbeddingContext(): Promise<void> {
    return this.#model.release();
  }

  /** For a lock and the quit: ends the model at once, and with it all that it was asked or was to be asked. */
  stop(): Promise<void> {
    this.#session.abort(vaultLockedError());
    this.#session = new AbortController();
    this.#queries.clear();
    return this.#model.stop();
  }

  #restLater({ profile }: EmbeddingSetup): void {
    clearTimeout(this.#idle);
    if (isBuiltInProfile(profile))
      this.#idle = setTimeout(() => void this.releaseEmbeddingContext(), BUILT_IN_IDLE_MS).unref();
  }

  #findAvailableModel(): string | undefined {
    return this.#findMissingPart() ? undefined : this.#setup.signature;
  }

  #tellAvailability(): void {
    const before = this.#availableModel;
    this.#availableModel = this.#findAvailableModel();
    if (this.#availableModel && this.#availableModel !== before)
      for (const listener of this.#availabilityListeners) listener();
  }

  async #hydrate(fileName: string, destination: string): Promise<ModelHydrationResult> {
    if (isUsableFile(destination))
      return { copied: false, destinationPath: destination, sourcePath: destination };
    const source = findModelCopy(this.#sources, fileName, destination);
    if (!source) return { copied: false, destinationPath: destination, sourcePath: null };
    return hydrateFrom(source, destination, (copy) => {
      if (!isUsableFile(copy)) throw new Error('Copied model file is empty or unreadable.');
    });
  }

  #findMissingPart(): ModelError | undefined {
    if (!this.#hasRuntime) return new ModelError('embedding_runtime_unavailable', RUNTIME_UNAVAILABLE);
    if (!isUsableFile(this.#setup.modelPath))
      return new ModelError('embedding_model_missing', SETUP_INCOMPLETE);
    return undefined;
  }

  async #embedInTurn(text: string, options: TurnOptions): Promise<EmbeddingResult | typeof DEFERRED> {
    const setup = this.#setup;
    const isQuery = options.task === 'query';
    const input = prepareInput(text, isQuery ? setup.queryPrefix : setup.documentPrefix, setup.maxInputChars);
    const cacheKey = `${setup.signature}:${input}`;
    const known = isQuery ? this.#queries.get(cacheKey) : undefined;
    if (known) return { model: setup.signature, vector: known, cacheHit: true };

    const vector = await this.#tryTwice((attempt) => this.#embedUnderLease(input, setup, attempt, options));
    if (vector === DEFERRED) return DEFERRED;
    // The person has chosen another model meanwhile, and nothing would be compared with this vector.
    if (this.#setup.signature !== setup.signature) return this.#embedInTurn(text, options);
    if (isQuery) this.#queries.set(cacheKey, vector);
    return { model: setup.signature, vector, cacheHit: false };
  }

  async #tryTwice<Result>(work: (attempt: number) => Promise<Result>): Promise<Result> {
    try {
      return await work(0);
    } catch (error) {
      if (!(error instanceof ModelError) || !WORTH_ANOTHER_TRY.has(error.code)) throw error;
      await this.releaseEmbeddingContext();
      return work(1);
    }
  }

  #embedUnderLease(
    input: string,
    setup: EmbeddingSetup,
    attempt: number,
    { beforeNativeInference, shouldDeferNativeInference, signal }: TurnOptions,
  ): Promise<readonly number[] | typeof DEFERRED> {
    this.#restLater(setup);
    return this.#arbiter.withRuntime('llama', async () => {
      signal.throwIfAborted();
      // Without a wait to go back to, the text would only circle.
      if (beforeNativeInference && shouldDeferNativeInference?.({ attempt })) return DEFERRED;
      return (await this.#requestVector(input, setup)).slice(0, setup.profile.storedDimension);
    });
  }

  async #requestVector(input: string, setup: EmbeddingSetup): Promise<readonly number[]> {
    this.#requests.assertNotStalled();
    const missing = this.#findMissingPart();
    if (missing) throw missing;
    const embedText = await this.#model.load(setup);
    const { signature: modelSignature, profile } = setup;
    let vector: readonly number[];
    try {
      vector = await this.#requests.run({ inputChars: input.length, modelSignature }, () => embedText(input));
    } catch (error) {
      if (error instanceof ModelError) throw error;
      throw requestFailed((error as Error)?.message, profile, error);
    }
    if (vector.length === 0)
      throw new ModelError('embedding_empty_vector', 'Embedding response vector was empty.', {
        details: { profileId: profile.id, maxInputChars: setup.maxInputChars },
      });
    // Leaving one out would shift the others, and the vector would mean something else.
    if (!vector.every(Number.isFinite))
      throw requestFailed('the vector has components that are no numbers', profile);
    return vector;
  }
}

/** The signal tells that the text is not to reach a model any more. */
type TurnOptions = EmbedOptions & { readonly signal: AbortSignal };

function requestFailed(reason: string, { id }: EmbeddingRuntimeProfile, cause?: unknown): ModelError {
  return new ModelError('embedding_request_failed', `Embedding computation failed: ${reason}`, {
    details: { profileId: id },
    cause,
  });
}

function prepareInput(text: string, prefix: string, maxChars: number): string {
  const input = `${prefix}${text.trim()}`;
  return input.length > maxChars ? input.slice(0, maxChars).trim() : input;
}

function readTimeout(text: string | undefined): number {
  const number = text ? Number(text) : Number.NaN;
  return Number.isFinite(number) ? Math.max(1_000, number) : 90_000;
}
