import type { AppPaths } from '../../config/app-paths.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import { createStepUpService } from '../../services/auth/step-up-service.ts';
import { SettingsService } from '../../services/settings/settings-service.ts';
import { TelemetryMirrors } from '../../services/settings/telemetry-mirrors.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

export function buildSettings({
  appPaths,
  authService,
  documentStoreService,
}: {
  appPaths: AppPaths;
  authService: AuthService;
  documentStoreService: DocumentStoreService;
}) {
  const settingsService = new SettingsService(documentStoreService);
  return {
    settingsService,
    telemetryMirrors: new TelemetryMirrors({
      appPaths,
      settingsService,
      isDatabaseReady: () => documentStoreService.isDatabaseReady(),
    }),
    stepUpService: createStepUpService({ authService, getSettings: () => settingsService.getAll() }),
  };
}
