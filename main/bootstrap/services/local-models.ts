import { join } from 'node:path';
import type { AppPaths } from '../../config/app-paths.ts';
import { developerEnv } from '../../config/dev-build.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import {
  EmbeddingService,
  type EmbeddingServiceOptions,
} from '../../services/local-models/embedding-service.ts';
import { ExtractionModelService } from '../../services/local-models/extraction-model-service.ts';
import { llamaServerBatchSize } from '../../services/local-models/files/extraction-runtime-profile.ts';
import {
  createExtractionCompletion,
  createLeasedCompletion,
} from '../../services/local-models/leased-completion.ts';
import { LibraryCompletionService } from '../../services/local-models/library-completion-service.ts';
import { ModelAssetService } from '../../services/local-models/model-asset-service.ts';
import type { ModelRuntimeArbiter } from '../../services/local-models/model-runtime-arbiter.ts';
import { resolveMultimodalProjectorPath } from '../../services/local-models/server/projector-path.ts';
import {
  isUnifiedMultimodalServerEnabled,
  UnifiedMultimodalLlamaService,
} from '../../services/local-models/unified-multimodal-llama-service.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';
import type { OwnedProcessRegistry } from '../../services/system-state/owned-process-registry.ts';
import type { Foundation } from '../foundation.ts';

/** Builds what keeps the model files and asks the models. Nothing is loaded, and all of it works on without a model. */
export function buildLocalModels(services: {
  application: Pick<Foundation['application'], 'installFolder'>;
  appPaths: AppPaths;
  authService: AuthService;
  modelRuntimeArbiter: ModelRuntimeArbiter;
  ownedProcessRegistry: OwnedProcessRegistry;
  settingsService: SettingsService;
}) {
  const { application, appPaths, modelRuntimeArbiter, ownedProcessRegistry, settingsService } = services;
  const { modelsDir } = appPaths;
  const extractionModelService = new ExtractionModelService(appPaths);
  extractionModelService.initialize();
  const { startupIssue } = extractionModelService.getStatus();
  if (startupIssue) console.warn(`[extraction-model] ${startupIssue}`);

  // Before the search model: it is unloaded first when the memory is needed.
  const unifiedMultimodalService = buildModelServer(services, extractionModelService);
  const model = unifiedMultimodalService && {
    unifiedMultimodalService,
    modelRuntimeArbiter,
    extractionModelService,
  };
  const modelAssetService = new ModelAssetService({
    modelsDir,
    settingsService,
    manifestPaths: [join(application.installFolder, 'model-assets.json'), 'config/model-assets.json'],
    trySearchModel: (modelPath, profileId) =>
      modelRuntimeArbiter.withRuntime('llama', () =>
        assertLoadable({ modelsDir, ownedProcessRegistry, modelPath, profileId }),
      ),
  });
  const libraryCompletionService = new LibraryCompletionService({
    discardIfDamaged: (path) => modelAssetService.discardIfDamaged(path),
    batchSize: developerEnv('KORVANO_LLAMA_BATCH_SIZE'),
    ownedProcessRegistry,
  });
  modelRuntimeArbiter.registerRuntime('llama', () => libraryCompletionService.release(), {
    name: 'metadata-extraction-session',
  });
  const searchModels = {
    modelsDir,
    builtInModelsDir: join(application.installFolder, 'models'),
    settingsService,
    modelRuntimeArbiter,
    ownedProcessRegistry,
  };
  const embeddingService = new EmbeddingService(searchModels);
  const builtInEmbeddingService = new EmbeddingService({ ...searchModels, onlyBuiltIn: true });
  services.authService.onLock(() => {
    for (const service of [embeddingService, builtInEmbeddingService, libraryCompletionService])
      void service.stop();
  });
  return {
    extractionModelService,
    unifiedMultimodalService,
    libraryCompletionService,
    /** Null when the model server is switched off. The same search is always planned alike. */
    completeForSearch: model && createLeasedCompletion(model, { temperature: 0, seed: 17 }),
    completeForExtraction: createExtractionCompletion({
      server: model,
      libraryCompletionService,
      modelRuntimeArbiter,
      extractionModelService,
    }),
    embeddingService,
    builtInEmbeddingService,
    modelAssetService,
  };
}

async function assertLoadable(file: EmbeddingServiceOptions): Promise<void> {
  const trial = new EmbeddingService(file);
  // Where no model runs, the file can't be to blame.
  if (!trial.getReadiness().ready) return;
  try {
    await trial.embed('passport');
  } catch (error) {
    const advice = 'The file may have been copied by half: copy it again. What you had before stays.';
    throw new Error(`This search model can't be loaded. ${advice}`, { cause: error });
  } finally {
    await trial.stop();
  }
}

/** None when it is switched off. */
function buildModelServer(
  {
    appPaths,
    modelRuntimeArbiter,
    ownedProcessRegistry,
  }: {
    appPaths: AppPaths;
    modelRuntimeArbiter: ModelRuntimeArbiter;
    ownedProcessRegistry: OwnedProcessRegistry;
  },
  extractionModelService: ExtractionModelService,
): UnifiedMultimodalLlamaService | null {
  if (!isUnifiedMultimodalServerEnabled()) return null;
  const server = new UnifiedMultimodalLlamaService({
    modelPath: extractionModelService.getConfig().activeModelPath ?? '',
    mmprojPath: resolveMultimodalProjectorPath(
      appPaths.modelsDir,
      developerEnv('KORVANO_QWEN_VISION_OCR_MMPROJ'),
    ),
    binaryPath: process.env['KORVANO_LLAMA_SERVER_BIN'],
    batchSize: llamaServerBatchSize(developerEnv('KORVANO_LLAMA_BATCH_SIZE')),
    ownedProcessRegistry,
  });
  modelRuntimeArbiter.registerRuntime('llama', () => server.releaseResidentModel(), {
    name: 'unified-multimodal-server',
  });
  return server;
}
