import type { Services } from '../build-steps.ts';

/** The Edit menu offers what the page's focused element can do. */
export function followEditState({ channels, mainWindow, applicationMenu }: Services): void {
  channels.on('menu:edit-state', (event, state) => {
    if (mainWindow.owns(event.sender)) applicationMenu.setEditState(state);
  });
}
