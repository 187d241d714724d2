import type { AppInfo } from '@korvano/shared/bridge/diagnostics.ts';
import { VERSION } from '@korvano/vault-core/version.ts';
import { getReleaseVersionManifest } from '../config/release-version.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

/** What the settings screen tells about this build. */
export const registerDiagnosticsIpc = defineRegistrar(
  ['application'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['diagnostics:get-app-info'],
      area: 'diagnostics-and-static-data',
      operation: 'read',
      sensitivity: 'low-or-audit-metadata',
      vaultState: 'allowed-while-locked',
      fileSystem: 'encrypted-db-or-app-metadata',
      notes: 'Versions and run-time facts of the application; nothing of the vault.',
    },
  ],
  ({ application }) => ({
    'diagnostics:get-app-info': (): AppInfo => ({
      crashReportingActive: false,
      crashReportingConfigured: false,
      appVersion: application.version,
      vaultCoreVersion: VERSION,
      release: getReleaseVersionManifest(application),
      environment: application.isPackaged ? 'production' : 'development',
      crashReportAddress: null,
    }),
  }),
);
