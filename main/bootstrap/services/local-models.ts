import type { AppPaths } from '../../config/app-paths.ts';
import { EmbeddingService } from '../../services/local-models/embedding-service.ts';
import { noSearchCompletion } from '../../services/local-models/search-completion.ts';
import type { ModelRuntimeArbiter } from '../../services/model-runtime-arbiter.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';

/** Builds what asks the models on this computer. Nothing is loaded, and all of it works on without a model. */
export function buildLocalModels({
  appPaths: { modelsDir },
  modelRuntimeArbiter,
  settingsService,
}: {
  appPaths: AppPaths;
  modelRuntimeArbiter: ModelRuntimeArbiter;
  settingsService: SettingsService;
}) {
  return {
    embeddingService: new EmbeddingService({ modelsDir, settingsService, modelRuntimeArbiter }),
    /** Null when the shared model server is switched off. */
    completeForSearch: noSearchCompletion as typeof noSearchCompletion | null,
  };
}
