import type { AppPaths } from '../../config/app-paths.ts';
import { FilePreferenceStore, preferencesFilePath } from '../../config/preferences/preference-store.ts';
import { createPreferencesService } from '../../config/preferences/preferences-service.ts';
import { createWindowZoomController } from '../window-zoom-controller.ts';

export function buildPreferences({ appPaths }: { appPaths: AppPaths }) {
  const store = new FilePreferenceStore(preferencesFilePath(appPaths.configDir));
  const preferencesService = createPreferencesService(store);
  return {
    preferencesService,
    zoomController: createWindowZoomController({ preferences: preferencesService }),
  };
}
