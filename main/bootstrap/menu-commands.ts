import { APPLICATION_MENU_COMMANDS, type MenuCommand } from './application-menu.ts';
import type { MainWindow } from './main-window.ts';
import type { WindowZoomController } from './window-zoom-controller.ts';

const { ZOOM_IN, ZOOM_OUT, ZOOM_RESET } = APPLICATION_MENU_COMMANDS;

/** Zooms the window where it is; every other command brings it to the front and goes to the page. */
export function menuCommandDispatcher({
  mainWindow,
  zoomController,
}: {
  mainWindow: MainWindow;
  zoomController: WindowZoomController;
}): (command: MenuCommand) => void {
  return (command) => {
    const { page } = mainWindow.ensure();
    if (command === ZOOM_RESET) zoomController.reset(page);
    else if (command === ZOOM_IN) zoomController.nudge(page, 1);
    else if (command === ZOOM_OUT) zoomController.nudge(page, -1);
    else {
      mainWindow.reveal();
      mainWindow.sendWhenLoaded('menu:command', command);
    }
  };
}
