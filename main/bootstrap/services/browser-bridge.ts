import { loadPeerCredentials } from '@korvano/platform/peer-credentials.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import type { PreferencesService } from '../../config/preferences/preferences-service.ts';
import type { AuthService } from '../../services/auth/auth-service.ts';
import { PresencePrompt } from '../../services/auth/presence-prompt.ts';
import type { StepUpService } from '../../services/auth/step-up-service.ts';
import { AutofillSwitch } from '../../services/browser-bridge/autofill-switch.ts';
import { BrowserBridgeService } from '../../services/browser-bridge/browser-bridge-service.ts';
import { readExtensionIds } from '../../services/browser-bridge/extension-ids.ts';
import { NativeHostRegistration, originOf } from '../../services/browser-bridge/native-host-registration.ts';
import { pauseServingBrowsers } from '../../services/browser-bridge/serve-browsers.ts';
import type { CredentialVaultService } from '../../services/credentials/credential-vault-service.ts';
import type { SettingsService } from '../../services/settings/settings-service.ts';
import type { AnalyticsService } from '../../services/telemetry/analytics-service.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { Foundation } from '../foundation.ts';
import type { MainWindow } from '../main-window.ts';

/** Starts nothing: whether this run serves browsers at all is decided later. */
export function buildBrowserBridge(
  services: Pick<Foundation, 'application' | 'dialogs'> & {
    analyticsService: AnalyticsService;
    appPaths: AppPaths;
    authService: AuthService;
    credentialVaultService: CredentialVaultService;
    documentStoreService: DocumentStoreService;
    mainWindow: MainWindow;
    preferencesService: PreferencesService;
    settingsService: SettingsService;
    stepUpService: StepUpService;
  },
) {
  const { application, appPaths } = services;
  const { platform, installFolder } = application;
  const autofillSwitch = new AutofillSwitch(services);
  const presencePrompt = new PresencePrompt(services);
  const built = {
    autofillSwitch,
    presencePrompt,
    nativeHostRegistration: new NativeHostRegistration({
      appPaths,
      platform,
      installFolder,
      execPath: application.executablePath,
    }),
    browserBridgeService: new BrowserBridgeService({
      analyticsService: services.analyticsService,
      authService: services.authService,
      credentialVaultService: services.credentialVaultService,
      documentStoreService: services.documentStoreService,
      stepUpService: services.stepUpService,
      mainWindow: services.mainWindow,
      dialogs: { showMessage: (options) => services.dialogs.showMessage(options) },
      presencePrompt,
      platform,
      socketPath: appPaths.browserBridgeSocketPath,
      tokenPath: appPaths.browserBridgeTokenPath,
      pairingPath: appPaths.browserBridgePairingPath,
      peerCredentials: loadPeerCredentials(installFolder),
      isAutofillEnabled: () => autofillSwitch.isOn(),
      allowedOrigins() {
        const { chromium, firefox } = readExtensionIds(appPaths);
        return [...chromium, ...firefox].map(originOf);
      },
    }),
  };
  return { ...built, pauseServingBrowsers: () => pauseServingBrowsers(built) };
}
