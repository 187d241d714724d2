import { join } from 'node:path';
import type { AppPaths } from '../../config/app-paths.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import { DocumentProcessingService } from '../../services/document-processing-service.ts';
import type { ModelRuntimeArbiter } from '../../services/local-models/model-runtime-arbiter.ts';
import type { UnifiedMultimodalLlamaService } from '../../services/local-models/unified-multimodal-llama-service.ts';
import { NativeOcrService } from '../../services/native-ocr/native-ocr-service.ts';
import { purgeOcrTempDirs } from '../../services/native-ocr/ocr-temp-folders.ts';
import { runTool } from '../../services/native-ocr/run-tool.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';
import type { OwnedProcessRegistry } from '../../services/system-state/owned-process-registry.ts';
import { QwenVisionOcrService } from '../../services/vision-ocr/qwen-vision-ocr-service.ts';
import type { Foundation } from '../foundation.ts';

export function buildReading(services: {
  application: Pick<Foundation['application'], 'makePrivateFolder'>;
  appPaths: AppPaths;
  authService: AuthService;
  modelRuntimeArbiter: ModelRuntimeArbiter;
  ownedProcessRegistry: OwnedProcessRegistry;
  settingsService: SettingsService;
  unifiedMultimodalService: UnifiedMultimodalLlamaService | null;
}) {
  const { application, appPaths, authService, settingsService, unifiedMultimodalService: server } = services;
  purgeOcrTempDirs(appPaths.rootDir);
  const nativeOcrService = new NativeOcrService(
    {
      tempDir: application.makePrivateFolder(),
      cacheDir: join(appPaths.rootDir, 'native-ocr-cache'),
    },
    runTool,
    services.ownedProcessRegistry,
  );
  const qwenVisionOcrService = new QwenVisionOcrService({
    modelsDir: appPaths.modelsDir,
    tempDir: application.makePrivateFolder(),
    nativeOcrService,
    modelRuntimeArbiter: services.modelRuntimeArbiter,
    ownedProcessRegistry: services.ownedProcessRegistry,
    visionCompletionProvider: server?.createVisionCompletionProvider(),
    async onUnifiedFallback() {
      server?.recordFallback();
      await server?.releaseResidentModel();
    },
  });
  services.modelRuntimeArbiter.registerRuntime('llama', () => qwenVisionOcrService.releaseResidentModel(), {
    name: 'qwen-vision-ocr-worker',
  });
  authService.onLock(() => {
    qwenVisionOcrService.forget();
    // It remembers the beginning of what it was asked last.
    void server?.releaseResidentModel();
  });
  return {
    nativeOcrService,
    qwenVisionOcrService,
    documentProcessingService: new DocumentProcessingService({
      settingsService,
      nativeOcrService,
      qwenVisionOcrService,
      ownedProcessRegistry: services.ownedProcessRegistry,
    }),
  };
}
