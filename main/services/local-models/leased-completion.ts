import type { ModelRuntimeArbiter } from '../model-runtime-arbiter.ts';
import type { CompletionProvider, CompletionRequest } from './completion-types.ts';
import type { ExtractionModelService } from './extraction-model-service.ts';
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
    unifiedMultimodalService: Pick<UnifiedMultimodalLlamaService, 'complete'>;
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
