import { type AppearanceSettings, readSettingsTheme } from '../../config/app-appearance.ts';
import { createMainWindow } from '../create-window.ts';
import type { Foundation } from '../foundation.ts';
import { MainWindow } from '../main-window.ts';
import type { WindowZoomController } from '../window-zoom-controller.ts';

export function buildMainWindow(
  services: Foundation & { zoomController: WindowZoomController; settingsService: AppearanceSettings },
) {
  // Each new window opens in the theme that is stored by then.
  const create = () =>
    createMainWindow(services, { initialTheme: readSettingsTheme(services.settingsService) });
  return { mainWindow: new MainWindow(services.application, create) };
}
