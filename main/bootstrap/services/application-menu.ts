import { isDeveloperBuild } from '../../config/dev-build.ts';
import { createApplicationMenuController } from '../application-menu.ts';
import type { Foundation } from '../foundation.ts';
import type { MainWindow } from '../main-window.ts';
import { menuCommandDispatcher } from '../menu-commands.ts';
import type { WindowZoomController } from '../window-zoom-controller.ts';

export function buildApplicationMenu({
  application,
  menuBar,
  mainWindow,
  zoomController,
}: Pick<Foundation, 'application' | 'menuBar'> & {
  mainWindow: MainWindow;
  zoomController: WindowZoomController;
}) {
  return {
    applicationMenu: createApplicationMenuController({
      menuBar,
      platform: application.platform,
      developerBuild: isDeveloperBuild(application),
      productName: application.name,
      onCommand: menuCommandDispatcher({ mainWindow, zoomController }),
    }),
  };
}
