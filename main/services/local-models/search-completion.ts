import type { ModelRuntimeArbiter } from '../model-runtime-arbiter.ts';
import type { CompletionProvider } from './completion-types.ts';
import type { ExtractionModelService } from './extraction-model-service.ts';
import { throwIfCancelled, type UnifiedMultimodalLlamaService } from './unified-multimodal-llama-service.ts';

/**
 * Answers the prompts of the desktop search, each under its own lease, always the same way for the same prompt. Rejects
 * where no model can answer, and when the request's signal has fired.
 */
export function createSearchCompletion({
  unifiedMultimodalService,
  modelRuntimeArbiter,
  extractionModelService,
}: {
  unifiedMultimodalService: Pick<UnifiedMultimodalLlamaService, 'complete'>;
  modelRuntimeArbiter: ModelRuntimeArbiter;
  extractionModelService: Pick<ExtractionModelService, 'getConfig'>;
}): CompletionProvider {
  return (request) =>
    modelRuntimeArbiter.withRuntime('llama', () => {
      throwIfCancelled(request.signal);
      const { activeModelPath: modelPath } = extractionModelService.getConfig();
      return unifiedMultimodalService.complete({ ...request, modelPath, temperature: 0, seed: 17 });
    });
}
