import { type AppearanceSettings, readSettingsTheme } from '../../config/app-appearance.ts';
import { keepZoom, openWindow } from '../create-window.ts';
import type { Foundation } from '../foundation.ts';
import { MainWindow } from '../main-window.ts';
import type { WindowZoomController } from '../window-zoom-controller.ts';

export function buildMainWindow(
  services: Foundation & { zoomController: WindowZoomController; settingsService: AppearanceSettings },
) {
  let { firstWindow } = services;
  const create = () => {
    // Each new window opens in the theme that is stored by then.
    const window =
      firstWindow ?? openWindow(services, { initialTheme: readSettingsTheme(services.settingsService) });
    firstWindow = undefined;
    keepZoom(window, services.zoomController);
    return window;
  };
  return { mainWindow: new MainWindow(services.application, create) };
}
