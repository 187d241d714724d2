import { join } from 'node:path';
import type { AppPaths } from '../../config/app-paths.ts';
import { DocumentProcessingService } from '../../services/document-processing-service.ts';
import { NativeOcrService } from '../../services/native-ocr/native-ocr-service.ts';
import { purgeOcrTempDirs } from '../../services/native-ocr/ocr-temp-folders.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';
import type { Foundation } from '../foundation.ts';

export function buildReading({
  application,
  appPaths,
  settingsService,
}: {
  application: Pick<Foundation['application'], 'makePrivateFolder'>;
  appPaths: AppPaths;
  settingsService: SettingsService;
}) {
  purgeOcrTempDirs(appPaths.rootDir);
  const nativeOcrService = new NativeOcrService({
    tempDir: application.makePrivateFolder(),
    cacheDir: join(appPaths.rootDir, 'native-ocr-cache'),
  });
  return {
    nativeOcrService,
    documentProcessingService: new DocumentProcessingService({ settingsService, nativeOcrService }),
  };
}
