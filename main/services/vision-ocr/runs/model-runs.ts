import { isRecord } from '@korvano/shared/json/records.ts';
import { codeOf, createReaderError } from '../../document-parsing/reader-errors.ts';
import type { CompletionMeta } from '../../local-models/completion-types.ts';
import type { ModelSources } from '../model-sources.ts';
import { describeProfiles } from '../pictures/ocr-profile.ts';
import { type Recognition, unlessStopped } from '../recognition.ts';
import type { ModelAnswer } from '../texts/clean-answer.ts';
import type { VisionOcrOptions, VisionSettings } from '../vision-ocr-options.ts';
import {
  buildLlamaArgs,
  buildLlamaBaseArgs,
  type GenerationLimits,
  startModelProgram,
} from './command-line.ts';
import { QwenMtmdCliWorker } from './mtmd-cli-worker.ts';
import { readAnswerOf } from './run-once.ts';
import { copyForWorker, WorkerAnswers } from './worker-answers.ts';

export interface RunOptions extends GenerationLimits {
  /** The form of the answer, as text. */
  readonly jsonSchema?: string;
  /** Whether the program that stays loaded may answer, which has limits of its own. */
  readonly allowWorker?: boolean;
}

/** The server understood and said no; the next request may be another matter. */
const REFUSALS = new Set([
  'unified_multimodal_refused',
  'unified_multimodal_image_too_large',
  'unified_multimodal_model_mismatch',
  'vision_projector_missing',
]);

/** On a computer that is too slow for the model, another way to ask it only takes as long again. */
const TIMEOUTS = new Set([
  'qwen_vision_ocr_timeout',
  'qwen_vision_ocr_worker_timeout',
  'qwen_vision_ocr_worker_start_timeout',
]);
/** How the shared server tells that it gave a request up. */
const GIVEN_UP = 'local_ai_request_cancelled';

/**
 * Asks the vision model about pictures: the shared server, else the command-line program that stays loaded, else one that
 * is started for this question alone.
 */
export class ModelRuns {
  readonly #settings: VisionSettings;
  readonly #options: VisionOcrOptions;
  readonly #findSources: () => ModelSources;
  readonly #answers = new WorkerAnswers();
  #worker: QwenMtmdCliWorker | undefined;
  /** Until then the server is not asked. */
  #serverRestsUntil = 0;
  /** Until then nobody is: the last answer did not come in time. */
  #allRestUntil = 0;

  constructor(settings: VisionSettings, options: VisionOcrOptions, findSources: () => ModelSources) {
    this.#settings = settings;
    this.#options = options;
    this.#findSources = findSources;
  }

  get worker(): Pick<QwenMtmdCliWorker, 'isReady' | 'stats'> | undefined {
    return this.#worker;
  }

  /** Whether nothing can be asked for a while, since what could has failed. Documents are then read without the model. */
  get areResting(): boolean {
    const isServerAlone = this.#findSources().binaryPath === '';
    return Date.now() < Math.max(this.#allRestUntil, isServerAlone ? this.#serverRestsUntil : 0);
  }

  /** What the model says, as it says it. Fails when no runtime answers, and at once when the recognition is stopped. */
  async ask(
    recognition: Recognition,
    imagePaths: readonly string[],
    prompt: string,
    options: RunOptions = {},
  ): Promise<ModelAnswer> {
    recognition.throwIfStopped();
    if (this.areResting)
      throw createReaderError('qwen_vision_ocr_unavailable', 'The vision model did not answer in time.');
    try {
      return await this.#askAny(recognition, imagePaths, prompt, options);
    } catch (error) {
      if (TIMEOUTS.has(codeOf(error) ?? ''))
        this.#allRestUntil = Date.now() + this.#settings.unifiedFailureCooldownMs;
      throw error;
    }
  }

  async #askAny(
    recognition: Recognition,
    imagePaths: readonly string[],
    prompt: string,
    options: RunOptions,
  ): Promise<ModelAnswer> {
    const answer = await this.#askServer(recognition, imagePaths, prompt, options);
    if (answer !== undefined) return { text: answer, hasLog: false };
    const [imagePath] = imagePaths;
    const usesWorker =
      this.#settings.workerEnabled &&
      options.allowWorker !== false &&
      options.jsonSchema === undefined &&
      imagePaths.length === 1;
    return usesWorker && imagePath
      ? this.#askWorker(recognition, imagePath, prompt)
      : this.#askOnce(recognition, imagePaths, prompt, options);
  }

  /** Ends the loaded program when it has answered. The next question starts another. */
  async releaseWorker(): Promise<void> {
    const worker = this.#worker;
    await worker?.dispose();
    if (this.#worker === worker) this.#worker = undefined;
  }

  /** Ends it at once, and forgets what it has read. */
  forget(): void {
    this.#worker?.kill();
    this.#worker = undefined;
    this.#answers.forget();
  }

  /** Nothing when the server cannot be asked or gives no answer. */
  async #askServer(
    recognition: Recognition,
    imagePaths: readonly string[],
    prompt: string,
    { maxTokens = this.#settings.maxTokens, jsonSchema }: RunOptions,
  ): Promise<string | undefined> {
    const { visionCompletionProvider: ask, onUnifiedFallback } = this.#options;
    const { hasServer, modelPath } = this.#findSources();
    if (!hasServer || !ask) return undefined;
    const { trace, truncatedReads, signal } = recognition;
    const restsFor = this.#serverRestsUntil - Date.now();
    if (restsFor > 0) {
      trace.push({ stage: 'unified_multimodal_circuit_open', retryAfterMs: restsFor });
      return undefined;
    }
    const { repeatPenalty, repeatLastN, unifiedFailureCooldownMs } = this.#settings;
    const schema: unknown = jsonSchema && JSON.parse(jsonSchema);
    let meta: CompletionMeta | undefined;
    try {
      const text = await ask({
        imagePaths,
        prompt,
        modelPath,
        temperature: 0,
        repeatPenalty,
        repeatLastN,
        maxTokens,
        ...(isRecord(schema) && { responseSchema: schema }),
        signal,
        onCompletionMeta: (facts) => {
          meta = facts;
        },
      });
      const imageCount = imagePaths.length;
      const truncated = meta?.finishReason === 'length';
      if (truncated)
        truncatedReads.push({
          imageCount,
          maxTokens: meta?.maxTokens ?? maxTokens,
          completionTokens: meta?.completionTokens ?? null,
          chars: text.length,
        });
      trace.push({
        stage: 'unified_multimodal_server',
        imageCount,
        chars: text.length,
        finishReason: meta?.finishReason ?? null,
        truncated,
      });
      this.#serverRestsUntil = 0;
      return text;
    } catch (error) {
      recognition.throwIfStopped();
      const reason = codeOf(error) ?? ((error as Error)?.name || 'unified_request_failed');
      trace.push({ stage: 'unified_multimodal_fallback', reason });
      if (REFUSALS.has(reason)) return undefined;
      this.#serverRestsUntil = Date.now() + unifiedFailureCooldownMs;
      await unlessStopped(Promise.resolve(onUnifiedFallback?.(error)), signal);
      if (reason === GIVEN_UP)
        throw createReaderError('qwen_vision_ocr_timeout', 'The vision model did not answer in time.');
      return undefined;
    }
  }

  async #askWorker(recognition: Recognition, imagePath: string, prompt: string): Promise<ModelAnswer> {
    const { workerFallbackEnabled, workerOutputFallbackEnabled } = this.#settings;
    const askOtherwise = () => this.#askOnce(recognition, [imagePath], prompt, {});
    let answer: ModelAnswer;
    try {
      const picture = await copyForWorker(imagePath);
      const reading = this.#startedWorker().runImageOcr(picture, prompt, recognition.signal);
      answer = { text: await unlessStopped(reading, recognition.signal), hasLog: true };
    } catch (error) {
      recognition.throwIfStopped();
      if (!workerFallbackEnabled || TIMEOUTS.has(codeOf(error) ?? '')) throw error;
      return askOtherwise();
    }
    const isTrusted = this.#answers.findFault(answer, prompt) === undefined;
    const other =
      isTrusted || !workerFallbackEnabled || !workerOutputFallbackEnabled
        ? undefined
        : await recognition.attempt<ModelAnswer | undefined>(askOtherwise, undefined);
    if (isTrusted || other) this.#answers.remember(other ?? answer, prompt);
    return other ?? answer;
  }

  #startedWorker(): QwenMtmdCliWorker {
    const { timeoutMs, workerRecycleRequests, workerIdleReleaseMs } = this.#settings;
    this.#worker ??= new QwenMtmdCliWorker({
      start: () => {
        const sources = this.#findSources();
        const limits = { maxTokens: describeProfiles(this.#settings).dense_page.maxTokens };
        return this.#start(sources, buildLlamaBaseArgs(sources, this.#settings, limits));
      },
      timeoutMs,
      maxRequestsPerWorker: workerRecycleRequests,
      idleReleaseMs: workerIdleReleaseMs,
    });
    return this.#worker;
  }

  async #askOnce(
    { signal }: Recognition,
    imagePaths: readonly string[],
    prompt: string,
    { jsonSchema, ...limits }: RunOptions,
  ): Promise<ModelAnswer> {
    const sources = this.#findSources();
    const baseArgs = buildLlamaBaseArgs(sources, this.#settings, limits);
    const program = this.#start(sources, buildLlamaArgs(baseArgs, imagePaths, prompt, jsonSchema));
    const { timeoutMs } = this.#settings;
    return { text: await readAnswerOf(program, { timeoutMs, signal }), hasLog: true };
  }

  #start({ binaryPath }: ModelSources, args: readonly string[]) {
    if (!binaryPath)
      throw createReaderError('qwen_vision_ocr_spawn_failed', 'No program is left that could read the page.');
    return startModelProgram(binaryPath, args, {
      cwd: this.#settings.cwd,
      registry: this.#options.ownedProcessRegistry,
    });
  }
}
