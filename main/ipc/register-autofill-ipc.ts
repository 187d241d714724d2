import type { AutofillState, ExtensionBrowser } from '@korvano/shared/bridge/autofill.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { isBrowserBridgeEnabled } from '../config/feature-flags.ts';
import {
  addExtensionId,
  hasExtensionIds,
  readExtensionIds,
  removeExtensionId,
} from '../services/browser-bridge/extension-ids.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

/** Filling logins into web pages: its switch, the extensions that may ask for them, and what the browsers know. */
export const registerAutofillIpc = defineRegistrar(
  [
    'appPaths',
    'application',
    'authService',
    'autofillSwitch',
    'autostart',
    'browserBridgeService',
    'nativeHostRegistration',
  ],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['autofill:get-state'],
      area: 'autofill',
      operation: 'read',
      sensitivity: 'browser-extension-pairing-and-registration-state',
      fileSystem: 'read-native-host-config',
      externalSurface: 'browser-native-messaging-registration',
      runtimeGate: 'browser-autofill-feature',
      notes: 'Tells the switch, the paired extensions and whether the browsers find the application.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['autofill:set-enabled', 'autofill:repair'],
      area: 'autofill',
      operation: 'native-host-registration',
      sensitivity: 'browser-extension-vault-bridge-availability',
      stepUp: 'none-currently',
      inputValidation: 'boolean-normalization-and-service-level',
      fileSystem: 'write-native-host-manifest-and-settings',
      network: 'analytics-metadata-only',
      externalSurface: 'browser-native-messaging-registration-and-autostart',
      runtimeGate: 'browser-autofill-feature',
      notes: 'Turns the native-host bridge and its login item on or off, or repairs them.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['autofill:add-extension-id', 'autofill:remove-extension-id'],
      area: 'autofill',
      operation: 'manage-extension-allowlist',
      sensitivity: 'browser-extension-allowlist',
      stepUp: 'none-currently',
      inputValidation: 'extension-id-format-allowlist',
      fileSystem: 'write-native-host-config-and-manifest',
      externalSurface: 'browser-native-messaging-registration',
      runtimeGate: 'browser-autofill-feature',
      notes: 'An allowed extension still needs the approval of the person before it learns anything.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['autofill:unpair'],
      area: 'autofill',
      operation: 'remove-pairing',
      sensitivity: 'browser-extension-pairing-state',
      stepUp: 'none-currently',
      inputValidation: 'fingerprint-string-normalization',
      fileSystem: 'write-pairing-store',
      externalSurface: 'browser-native-messaging-registration',
      runtimeGate: 'browser-autofill-feature',
      notes: 'Takes an approval back.',
    },
  ],
  ({
    appPaths,
    application,
    authService,
    autofillSwitch,
    autostart,
    browserBridgeService,
    nativeHostRegistration: registration,
  }) => {
    if (!isBrowserBridgeEnabled()) return false;
    const { pairingStore } = browserBridgeService;

    const readState = (): AutofillState => ({
      enabled: autofillSwitch.isOn(),
      registration: registration.check(),
      pairings: pairingStore.list(),
      biometric: authService.getBiometricStatus(),
      extensionIds: readExtensionIds(appPaths),
    });

    /** The state that comes back shows what has become of it. */
    const attempt = (failure: string, work: () => void): void => {
      try {
        work();
      } catch (error) {
        console.warn(`[autofill] ${failure}:`, (error as Error).message);
      }
    };
    const unregister = (): void => {
      const { failed } = registration.unregister();
      if (failed.length > 0) console.warn('[autofill] could not fully unregister:', failed);
    };

    return {
      'autofill:get-state': readState,
      'autofill:set-enabled': (_event, value) => {
        const isOn = Boolean(value);
        autofillSwitch.set(isOn);
        attempt('could not sync auto-start', () => {
          // What runs from its source folder is nobody's to start at login.
          if (!application.isPackaged || !autostart.isSupported()) return;
          if (isOn) autostart.enable();
          else autostart.disable();
        });
        if (isOn) attempt('registration failed', () => registration.register());
        else unregister();
        return readState();
      },
      'autofill:repair': () => {
        attempt('repair failed', () => registration.register());
        return registration.check();
      },
      'autofill:unpair': (_event, fingerprint) => {
        const result = pairingStore.remove(textOf(fingerprint));
        browserBridgeService.disconnect();
        return { ...result, pairings: pairingStore.list() };
      },
      'autofill:add-extension-id': (_event, id, browser) => {
        addExtensionId(appPaths, textOf(id).trim(), browserNamed(browser));
        attempt('registration after add-extension-id failed', () => registration.register());
        return readState();
      },
      'autofill:remove-extension-id': (_event, id, browser) => {
        const removed = removeExtensionId(appPaths, textOf(id).trim(), browserNamed(browser));
        browserBridgeService.disconnect();
        if (hasExtensionIds(readExtensionIds(appPaths)))
          attempt('re-registration after remove-extension-id failed', () => registration.register());
        else unregister();
        return { removed, ...readState() };
      },
    };
  },
);

const browserNamed = (value: unknown): ExtensionBrowser =>
  textOf(value).toLowerCase() === 'firefox' ? 'firefox' : 'chromium';
