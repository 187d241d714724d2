import type { Registrar } from './define-registrar.ts';
import { registerAnalyticsIpc } from './register-analytics-ipc.ts';
import { registerAppearanceIpc } from './register-appearance-ipc.ts';
import { registerAuthIpc } from './register-auth-ipc.ts';
import { registerAutofillIpc } from './register-autofill-ipc.ts';
import { registerBackupIpc } from './register-backup-ipc.ts';
import { registerCollectionsIpc } from './register-collections-ipc.ts';
import { registerCredentialsE2eIpc } from './register-credentials-e2e-ipc.ts';
import { registerCredentialsIpc } from './register-credentials-ipc.ts';
import { registerDiagnosticsIpc } from './register-diagnostics-ipc.ts';
import { registerDocumentDetailIpc } from './register-document-detail-ipc.ts';
import { registerDocumentFilesIpc } from './register-document-files-ipc.ts';
import { registerDocumentOperationsIpc } from './register-document-operations-ipc.ts';
import { registerDocumentViewsIpc } from './register-document-views-ipc.ts';
import { registerE2eIpc } from './register-e2e-ipc.ts';
import { registerEmailAlertsIpc } from './register-email-alerts-ipc.ts';
import { registerFeatureFlagsIpc } from './register-feature-flags-ipc.ts';
import { registerFeedbackIpc } from './register-feedback-ipc.ts';
import { registerGoogleDriveIpc } from './register-google-drive-ipc.ts';
import { registerIntakeIpc } from './register-intake-ipc.ts';
import { registerLibraryIpc } from './register-library-ipc.ts';
import { registerMaintenanceIpc } from './register-maintenance-ipc.ts';
import { registerMetadataIpc } from './register-metadata-ipc.ts';
import { registerMobileSyncIpc } from './register-mobile-sync-ipc.ts';
import { registerModelsIpc } from './register-models-ipc.ts';
import { registerNotificationsIpc } from './register-notifications-ipc.ts';
import { registerOrganizationIpc } from './register-organization-ipc.ts';
import { registerRemindersIpc } from './register-reminders-ipc.ts';
import { registerRenewalIpc } from './register-renewal-ipc.ts';
import { registerSettingsIpc } from './register-settings-ipc.ts';
import { registerStepUpIpc } from './register-step-up-ipc.ts';
import { registerUpdateIpc } from './register-update-ipc.ts';
import { registerVaultSearchIpc } from './register-vault-search-ipc.ts';

/** Every area's registrar, in the order in which they run: step-up and authentication before all others. */
export const REGISTRARS: Readonly<Record<string, Registrar>> = {
  registerStepUpIpc,
  registerAuthIpc,
  registerDiagnosticsIpc,
  registerFeedbackIpc,
  registerAnalyticsIpc,
  registerUpdateIpc,
  registerFeatureFlagsIpc,
  registerAppearanceIpc,
  registerSettingsIpc,
  registerLibraryIpc,
  registerVaultSearchIpc,
  registerIntakeIpc,
  registerGoogleDriveIpc,
  registerDocumentFilesIpc,
  registerDocumentViewsIpc,
  registerDocumentOperationsIpc,
  registerDocumentDetailIpc,
  registerMetadataIpc,
  registerOrganizationIpc,
  registerCollectionsIpc,
  registerCredentialsIpc,
  registerAutofillIpc,
  registerNotificationsIpc,
  registerRemindersIpc,
  registerEmailAlertsIpc,
  registerRenewalIpc,
  registerBackupIpc,
  registerMaintenanceIpc,
  registerMobileSyncIpc,
  registerModelsIpc,
  registerE2eIpc,
  registerCredentialsE2eIpc,
};
