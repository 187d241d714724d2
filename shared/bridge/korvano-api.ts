import type { AnalyticsApi } from './analytics.ts';
import type { AppApi } from './app.ts';
import type { AppearanceApi } from './appearance.ts';
import type { AuthApi } from './auth.ts';
import type { AutofillApi } from './autofill.ts';
import type { BackupApi } from './backup.ts';
import type { CredentialsApi } from './credentials.ts';
import type { DiagnosticsApi } from './diagnostics.ts';
import type { DocumentOpsApi } from './document-ops.ts';
import type { DocumentsApi } from './documents.ts';
import type { DriveApi } from './drive.ts';
import type { E2eApi } from './e2e.ts';
import type { EmailAlertsApi } from './email-alerts.ts';
import type { FeatureFlagsApi } from './feature-flags.ts';
import type { FeedbackApi } from './feedback.ts';
import type { MaintenanceApi } from './maintenance.ts';
import type { MetadataApi } from './metadata.ts';
import type { MobileSyncApi, PairingApi, SetupApi } from './mobile-sync.ts';
import type { ModelsApi } from './models.ts';
import type { NotificationsApi } from './notifications.ts';
import type { OrganizationApi } from './organization.ts';
import type { DocumentRemindersApi, RemindersApi } from './reminders.ts';
import type { RenewalApi } from './renewal.ts';
import type { SettingsApi } from './settings.ts';
import type { StepUpApi } from './step-up.ts';
import type { VaultApi } from './vault.ts';

/**
 * The page's one global object, `korvano`: its only road to the main process. A request rejects with the main process's
 * message and its `code`, and nothing else; one whose channel this run has not bound with the code `no_handler`.
 */
export interface KorvanoApi extends KorvanoNamespaces {
  readonly env: {
    readonly isDevBuild: boolean;
    /** How the person writes dates and numbers, as a language tag. */
    readonly locale?: string | undefined;
  };
  /** The absolute path of a dropped file; an empty text for anything that has none. Never throws. */
  pathForDroppedFile(file: unknown): string;
  /** The absolute path of a dropped folder; an empty text for anything else. Never throws. */
  pathForDroppedFolder(folder: unknown): string;
}

/** One namespace for each area of the main process. */
export interface KorvanoNamespaces {
  readonly analytics: AnalyticsApi;
  readonly app: AppApi;
  readonly appearance: AppearanceApi;
  readonly auth: AuthApi;
  readonly autofill: AutofillApi;
  readonly credentials: CredentialsApi;
  readonly backup: BackupApi;
  readonly diagnostics: DiagnosticsApi;
  readonly documentOps: DocumentOpsApi;
  readonly documentReminders: DocumentRemindersApi;
  readonly documents: DocumentsApi;
  readonly drive: DriveApi;
  /** Present in automation mode only. */
  readonly e2e?: E2eApi;
  readonly emailAlerts: EmailAlertsApi;
  readonly featureFlags: FeatureFlagsApi;
  readonly feedback: FeedbackApi;
  readonly maintenance: MaintenanceApi;
  readonly metadata: MetadataApi;
  readonly mobileSync: MobileSyncApi;
  readonly models: ModelsApi;
  readonly notifications: NotificationsApi;
  readonly organization: OrganizationApi;
  readonly pairing: PairingApi;
  readonly reminders: RemindersApi;
  readonly renewal: RenewalApi;
  readonly settings: SettingsApi;
  readonly setup: SetupApi;
  readonly stepUp: StepUpApi;
  readonly vault: VaultApi;
}
