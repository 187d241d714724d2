import { isBrowserBridgeEnabled } from '../../config/feature-flags.ts';
import type { Services } from '../build-steps.ts';

/**
 * Browser autofill needs the application from login on: then, and only then, it starts with the computer, hidden.
 * Whether the person uses autofill stands in the vault, so a computer that might is left as it is until the first unlock.
 */
export function alignLoginItem(services: Services): void {
  if (!isBrowserBridgeEnabled()) return startAtLogin(services, false);
  if (services.autostart.wasLaunchedHidden()) services.mainWindow.conceal();
}

/** The rest of it, once the settings can be read. The next start then knows the same from its first moment on. */
export function alignLoginItemWithAutofill(services: Services): void {
  if (isBrowserBridgeEnabled()) startAtLogin(services, services.autofillSwitch.isOn());
}

function startAtLogin({ application, autostart }: Services, isWanted: boolean): void {
  if (!application.isPackaged) return;
  try {
    if (isWanted && !autostart.isEnabled()) autostart.enable();
    if (!isWanted && autostart.isEnabled()) autostart.disable();
  } catch (error) {
    console.warn('[autostart] could not sync auto-start:', (error as Error).message);
  }
}
