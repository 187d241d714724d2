import { type AppearanceSettings, readSettingsTheme } from '../../config/app-appearance.ts';
import { createMainWindow } from '../create-window.ts';
import type { Foundation } from '../foundation.ts';
import { MainWindow } from '../main-window.ts';
import type { WindowZoomController } from '../window-zoom-controller.ts';

export function buildMainWindow(
  services: Foundation & { zoomController: WindowZoomController; settingsService?: AppearanceSettings },
) {
  const create = () => {
    const settings = 'settingsService' in services ? services.settingsService : undefined;
    return createMainWindow(services, { initialTheme: readSettingsTheme(settings) });
  };
  return { mainWindow: new MainWindow(services.application, create) };
}
