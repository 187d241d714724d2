import type { Foundation } from './foundation.ts';
import { buildAppPaths } from './services/app-paths.ts';
import { buildApplicationMenu } from './services/application-menu.ts';
import { buildAuth } from './services/auth.ts';
import { buildAutostart } from './services/autostart.ts';
import { buildBackup } from './services/backup.ts';
import { buildBrowserBridge } from './services/browser-bridge.ts';
import { buildCatalogue } from './services/catalogue.ts';
import { buildCredentials } from './services/credentials.ts';
import { buildDocumentDetail } from './services/document-detail.ts';
import { buildDocumentOperations } from './services/document-operations.ts';
import { buildDocumentStore } from './services/document-store.ts';
import { buildEmailAlerts } from './services/email-alerts.ts';
import { buildGoogleDrive } from './services/google-drive.ts';
import { repairInterruptedRestore } from './services/interrupted-restore.ts';
import { buildLocalModels } from './services/local-models.ts';
import { buildMainWindow } from './services/main-window.ts';
import { buildMaintenance } from './services/maintenance.ts';
import { buildMetadata } from './services/metadata.ts';
import { buildNotifications } from './services/notifications.ts';
import { buildOrganization } from './services/organization.ts';
import { buildPhones } from './services/phones.ts';
import { buildPreferences } from './services/preferences.ts';
import { buildProcessing } from './services/processing.ts';
import { buildProcessingHold } from './services/processing-hold.ts';
import { buildReading } from './services/reading.ts';
import { buildRelationships } from './services/relationships.ts';
import { buildReminders } from './services/reminders.ts';
import { buildRenewal } from './services/renewal.ts';
import { buildSearch } from './services/search.ts';
import { buildSettings } from './services/settings.ts';
import { buildSystemState } from './services/system-state.ts';
import { buildTelemetry } from './services/telemetry.ts';
import { buildUpdates } from './services/updates.ts';
import { buildVault } from './services/vault.ts';

/**
 * Every step that builds services, in order. A step gets what is built so far and returns what it adds, under the
 * names that the rest of the main process uses. Nothing may open a file in the data folder before a vault received
 * from a phone has taken its place, and nothing reads the vault's database before the first unlock.
 */
export const BUILD_STEPS = [
  buildAppPaths,
  repairInterruptedRestore,
  buildAuth,
  buildDocumentStore,
  buildCatalogue,
  buildBackup,
  buildSettings,
  buildTelemetry,
  buildCredentials,
  buildNotifications,
  buildEmailAlerts,
  buildReminders,
  buildRenewal,
  buildSystemState,
  buildLocalModels,
  buildReading,
  buildMetadata,
  buildSearch,
  buildRelationships,
  buildOrganization,
  buildProcessing,
  buildVault,
  buildGoogleDrive,
  buildDocumentOperations,
  buildDocumentDetail,
  buildMaintenance,
  buildPreferences,
  buildProcessingHold,
  buildMainWindow,
  buildUpdates,
  buildPhones,
  buildBrowserBridge,
  buildApplicationMenu,
  buildAutostart,
] as const;

export interface VaultUnlock {
  /** Run by whoever unlocked the vault; never rejects. */
  afterUnlock(): Promise<void>;
}

/** The service container: every service of the main process, built once. */
export type Services = Foundation &
  VaultUnlock &
  Merged<Exclude<ReturnType<(typeof BUILD_STEPS)[number]>, void>>;

type Merged<Union> = (Union extends unknown ? (member: Union) => void : never) extends (
  merged: infer All,
) => void
  ? All
  : never;
