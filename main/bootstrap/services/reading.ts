import { join } from 'node:path';
import type { AppPaths } from '../../config/app-paths.ts';
import { DocumentProcessingService } from '../../services/document-processing-service.ts';
import { NativeOcrService } from '../../services/native-ocr/native-ocr-service.ts';
import { ocrTempFolders, purgeOcrTempDirs } from '../../services/native-ocr/ocr-temp-folders.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';

export function buildReading({
  appPaths,
  settingsService,
}: {
  appPaths: AppPaths;
  settingsService: SettingsService;
}) {
  purgeOcrTempDirs(appPaths.rootDir);
  const nativeOcrService = new NativeOcrService({
    tempDir: ocrTempFolders(appPaths.rootDir).nativeOcr,
    cacheDir: join(appPaths.rootDir, 'native-ocr-cache'),
  });
  return {
    nativeOcrService,
    documentProcessingService: new DocumentProcessingService({ settingsService, nativeOcrService }),
  };
}
