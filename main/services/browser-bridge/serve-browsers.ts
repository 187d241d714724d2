import { isBrowserBridgeEnabled } from '../../config/feature-flags.ts';
import type { AutofillSwitch } from './autofill-switch.ts';
import type { BrowserBridgeService } from './browser-bridge-service.ts';
import type { NativeHostRegistration } from './native-host-registration.ts';

interface BrowserServices {
  readonly autofillSwitch: AutofillSwitch;
  readonly browserBridgeService: BrowserBridgeService;
  readonly nativeHostRegistration: NativeHostRegistration;
}

/** Listens for the browser extension, also while the vault is locked: a fill then asks to open it. */
export function serveBrowsers(services: BrowserServices): void {
  if (!isBrowserBridgeEnabled()) return;
  const { autofillSwitch, browserBridgeService, nativeHostRegistration } = services;
  browserBridgeService
    .start()
    .catch((error: Error) => console.warn('[browser-bridge] not started:', error.message));
  try {
    // The application may have moved. What the person had taken off the browsers stays off.
    if (nativeHostRegistration.isRegistered || autofillSwitch.isOn()) nativeHostRegistration.register();
  } catch (error) {
    console.warn('[native-host-registration] failed:', (error as Error).message);
  }
}

/**
 * Ends the service for the time in which the vault's folder is replaced: its token and the program that browsers start lie
 * there. Returns what brings both back.
 */
export function pauseServingBrowsers(services: BrowserServices): () => void {
  const { browserBridgeService, nativeHostRegistration } = services;
  if (!browserBridgeService.isServing) return () => {};
  const wasRegistered = nativeHostRegistration.isRegistered;
  browserBridgeService.stop();
  return () => {
    try {
      if (wasRegistered) nativeHostRegistration.register();
    } catch (error) {
      console.warn('[native-host-registration] failed:', (error as Error).message);
    }
    serveBrowsers(services);
  };
}
