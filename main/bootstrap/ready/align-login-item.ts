import { isBrowserBridgeEnabled } from '../../config/feature-flags.ts';
import type { Services } from '../build-steps.ts';

/** Browser autofill needs the application from login on: then, and only then, it starts with the computer, hidden. */
export function alignLoginItem(
  services: Services & { settingsService?: { getAll(): { autofill: { enabled: boolean } } } },
): void {
  const { application, autostart, mainWindow } = services;
  const hasBrowserBridge = isBrowserBridgeEnabled();
  if (application.isPackaged) {
    try {
      const isWanted = hasBrowserBridge && services.settingsService?.getAll().autofill.enabled === true;
      if (isWanted && !autostart.isEnabled()) autostart.enable();
      if (!isWanted && autostart.isEnabled()) autostart.disable();
    } catch (error) {
      console.warn('[autostart] could not sync auto-start:', (error as Error).message);
    }
  }
  if (hasBrowserBridge && autostart.wasLaunchedHidden()) mainWindow.conceal();
}
