import type { AppInfo } from '@korvano/shared/bridge/diagnostics.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { VERSION } from '@korvano/vault-core/version.ts';
import { getReleaseVersionManifest } from '../config/release-version.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

/** What the settings screen tells about this build. */
export const registerDiagnosticsIpc = defineRegistrar(
  ['application', 'crashReporting', 'analyticsService'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['diagnostics:get-app-info'],
      area: 'diagnostics-and-static-data',
      operation: 'read',
      sensitivity: 'low-or-audit-metadata',
      vaultState: 'allowed-while-locked',
      fileSystem: 'encrypted-db-or-app-metadata',
      notes:
        'Versions and run-time facts of the application, and where its folder lies; nothing of the vault.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['diagnostics:report-page-error'],
      area: 'diagnostics-and-static-data',
      operation: 'send-crash-report',
      sensitivity: 'name-and-place-of-an-error',
      vaultState: 'allowed-while-locked',
      inputValidation: 'names-and-places-of-our-own-files',
      fileSystem: 'none',
      network: 'maker-crash-reports-with-consent',
      notes: 'Of the stack only the places within the page are kept.',
    },
  ],
  ({ application, crashReporting, analyticsService }) => ({
    'diagnostics:get-app-info': (): AppInfo => ({
      crashReportingActive: crashReporting.isActive(),
      crashReportingConfigured: crashReporting.isConfigured(),
      appVersion: application.version,
      vaultCoreVersion: VERSION,
      release: getReleaseVersionManifest(application),
      dataFolder: application.getUserDataFolder(),
      environment: application.isPackaged ? 'production' : 'development',
      crashReportAddress: crashReporting.address,
      feedbackConfigured: analyticsService.isConfigured(),
    }),
    'diagnostics:report-page-error': (_event, error) => {
      const { name, stack } = membersOf(error);
      crashReporting.capturePageError({ name: textOf(name), stack: textOf(stack) });
    },
  }),
);
