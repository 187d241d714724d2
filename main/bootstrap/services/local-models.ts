import { EmbeddingService } from '../../services/local-models/embedding-service.ts';
import { noSearchCompletion } from '../../services/local-models/search-completion.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';

/** Builds what asks the models on this computer. Nothing is loaded, and all of it works on without a model. */
export function buildLocalModels({ settingsService }: { settingsService: SettingsService }) {
  return {
    embeddingService: new EmbeddingService({ settingsService }),
    /** Null when the shared model server is switched off. */
    completeForSearch: noSearchCompletion as typeof noSearchCompletion | null,
  };
}
