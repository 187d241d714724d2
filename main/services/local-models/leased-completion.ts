import { membersOf } from '@korvano/shared/json/records.ts';
import { logExtractionDebug } from '../extraction-debug-log.ts';
import type { CompletionProvider, CompletionRequest } from './completion-types.ts';
import type { ExtractionModelService } from './extraction-model-service.ts';
import { getExtractionRuntimeProfile } from './files/extraction-runtime-profile.ts';
import type { LibraryCompletionService } from './library-completion-service.ts';
import { isTooLongError, type ModelError } from './model-error.ts';
import type { ModelRuntimeArbiter } from './model-runtime-arbiter.ts';
import { throwIfCancelled, type UnifiedMultimodalLlamaService } from './unified-multimodal-llama-service.ts';

/**
 * Answers prompts with the extraction model, each under its own lease. Rejects where no model can answer, and as soon as
 * the request's signal fires, whether it waits for the lease, for the model to load or for the answer.
 */
export function createLeasedCompletion(
  {
    unifiedMultimodalService,
    modelRuntimeArbiter,
    extractionModelService,
  }: {
    unifiedMultimodalService: Pick<UnifiedMultimodalLlamaService, 'complete' | 'recordFallback'>;
    modelRuntimeArbiter: ModelRuntimeArbiter;
    extractionModelService: Pick<ExtractionModelService, 'getConfig'>;
  },
  /** What holds for every prompt, whatever the request says. */
  fixed: Pick<CompletionRequest, 'temperature' | 'seed'> = {},
): CompletionProvider {
  return (request) =>
    modelRuntimeArbiter.withRuntime(
      'llama',
      () => {
        throwIfCancelled(request.signal);
        const { activeModelPath: modelPath } = extractionModelService.getConfig();
        return unifiedMultimodalService.complete({ ...request, modelPath, ...fixed });
      },
      request.signal,
    );
}

/**
 * The same for the extraction, which goes its own way when the model server fails or is switched off: it asks the
 * library directly. What was cancelled is not asked again.
 */
export function createExtractionCompletion({
  server,
  libraryCompletionService,
  modelRuntimeArbiter,
  extractionModelService,
}: {
  /** None when it is switched off. */
  server: Parameters<typeof createLeasedCompletion>[0] | null;
  libraryCompletionService: Pick<LibraryCompletionService, 'complete'>;
  modelRuntimeArbiter: ModelRuntimeArbiter;
  extractionModelService: Pick<ExtractionModelService, 'getConfig'>;
}): CompletionProvider {
  const askServer = server && createLeasedCompletion(server);
  const answer: CompletionProvider = async (request) => {
    try {
      if (askServer) return await askServer(request);
    } catch (error) {
      if (request.signal?.aborted || (error as Error)?.name === 'AbortError') throw error;
      // Asked directly, the library has less room.
      if (isTooLongError(error)) throw error;
      server?.unifiedMultimodalService.recordFallback();
      logExtractionDebug('unified-multimodal-fallback', () => ({
        reason: (error as ModelError).code || (error as Error).name || 'completion_provider_failed',
      }));
    }
    return modelRuntimeArbiter.withRuntime(
      'llama',
      () => {
        throwIfCancelled(request.signal);
        const { activeModelPath: modelPath } = extractionModelService.getConfig();
        if (!modelPath) throw new Error('Extraction model missing at (not configured).');
        return libraryCompletionService.complete({ ...request, modelPath });
      },
      request.signal,
    );
  };
  return async (request) => {
    logExtractionDebug('prompt', () => describePrompt(request));
    const raw = await answer(request);
    logExtractionDebug('model-answer', () => ({ chars: raw.length, raw }));
    return raw;
  };
}

function describePrompt({ systemPrompt, prompt, maxTokens, responseSchema }: CompletionRequest): object {
  const whole = [systemPrompt, prompt].filter(Boolean).join('\n');
  return {
    contextSize: getExtractionRuntimeProfile().contextSize,
    maxTokens: maxTokens ?? null,
    grammarFields: responseSchema ? Object.keys(membersOf(responseSchema['properties'])) : null,
    promptChars: whole.length,
    prompt: whole,
  };
}
