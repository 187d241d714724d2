import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { weakensSecurity } from '../domain/security-settings.ts';
import { vaultLockedError } from '../domain/vault-locked-error.ts';
import {
  assertBackupDestinationApproved,
  driveOfApproved,
} from '../services/backup/approved-destinations.ts';
import { isSettingsSection } from '../services/settings/default-settings.ts';
import { flushLog } from '../store/db/flush-log.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

const isThemeAlone = (section: string, change: JsonRecord): boolean =>
  section === 'appearance' && Object.keys(change).every((key) => key === 'theme');

/** The settings that the vault keeps. */
export const registerSettingsIpc = defineRegistrar(
  [
    'settingsService',
    'telemetryMirrors',
    'analyticsService',
    'stepUpService',
    'authService',
    'embeddingService',
    'documentStoreService',
  ],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['settings:get-all'],
      area: 'settings',
      operation: 'read',
      sensitivity: 'app-settings',
      vaultState: 'allowed-while-locked',
      fileSystem: 'encrypted-db-and-app-config',
      notes: 'Reads the settings; of those of a locked vault the theme alone.',
    },
    {
      ...ORDINARY_CHANNEL,
      channels: ['settings:update-section'],
      area: 'settings',
      operation: 'write-settings',
      sensitivity: 'app-settings-and-telemetry-consent',
      vaultState: 'allowed-while-locked',
      stepUp: 'critical-when-security-is-weakened',
      inputValidation: 'section-normalization-and-service-level',
      fileSystem: 'write-settings-and-consent-mirror',
      network: 'telemetry-activation-metadata-only',
      notes:
        'Weakening security needs a critical step-up, other settings do not. While locked: the theme alone.',
    },
  ],
  ({
    settingsService,
    telemetryMirrors,
    analyticsService,
    stepUpService,
    authService,
    embeddingService,
    documentStoreService,
  }) => {
    const guardSecurity = (change: JsonRecord): void => {
      if (weakensSecurity(settingsService.getAll().security, change)) stepUpService.assert('critical');
      if (change['biometricEnabled'] && !authService.isBiometricEnrolled())
        throw new Error('Enable biometric unlock from the security setup flow, not directly.');
    };
    const syncTelemetry = (settings = settingsService.getAll()) => {
      telemetryMirrors.sync(settings);
      analyticsService.setAccountId(settingsService.peekTelemetryAccountId());
      return settings.telemetry;
    };
    const followConsent = ({ consentPromptShown }: JsonRecord): void => {
      const { crashReportingEnabled } = syncTelemetry();
      if (consentPromptShown !== true) return;
      analyticsService.track('onboarding_consent_completed', {
        analytics_enabled: true,
        crash_reporting_enabled: crashReportingEnabled,
      });
      analyticsService.track('vault_setup_completed', { unlock_method: 'password' });
    };
    const activeProfileOf = () => settingsService.getAll().embedding.activeProfileId;
    /** What another model made is of no use any more; the new one makes it again. */
    const followSearchModel = (previousEmbeddingProfileId: string) => {
      const activeEmbeddingProfileId = activeProfileOf();
      if (activeEmbeddingProfileId === previousEmbeddingProfileId) return {};
      const modelBefore = embeddingService.getModelSignature();
      embeddingService.refreshModelPath();
      // While neither model is there, the built-in one serves before and after.
      const isSameModel = embeddingService.getModelSignature() === modelBefore;
      const semanticEmbeddingsCleared = isSameModel
        ? { documentEmbeddingsCleared: 0, chunkEmbeddingsCleared: 0 }
        : documentStoreService.clearSemanticEmbeddings();
      return {
        embeddingProfileChanged: true as const,
        previousEmbeddingProfileId,
        activeEmbeddingProfileId,
        semanticEmbeddingsCleared,
      };
    };
    /** Automatic backups write there without asking anybody, and only while the drive is connected that it was chosen on. */
    const guardBackupFolder = (change: JsonRecord): JsonRecord => {
      const { autoBackupDir } = change;
      if (
        typeof autoBackupDir !== 'string' ||
        autoBackupDir === (settingsService.getAll().backup.autoBackupDir ?? '')
      )
        return change;
      assertBackupDestinationApproved(autoBackupDir);
      return { ...change, autoBackupMount: driveOfApproved(autoBackupDir) };
    };
    return {
      'settings:get-all': () => {
        const settings = settingsService.getAll();
        syncTelemetry(settings);
        return authService.isUnlocked() ? settings : settingsService.getWhileLocked();
      },
      'settings:update-section': async (_event, name, payload) => {
        const section = typeof name === 'string' ? name.trim() : '';
        if (!section) throw new Error('Settings section is required.');
        // The same table holds what other services note down, the vault's identity among it.
        if (!isSettingsSection(section)) throw new Error(`There are no settings named "${section}".`);
        let change = membersOf(payload);
        if (!authService.isUnlocked() && !isThemeAlone(section, change)) throw vaultLockedError();
        if (section === 'security') guardSecurity(change);
        const previousProfile = activeProfileOf();
        if (section === 'backup') change = guardBackupFolder(change);
        const saved = settingsService.updateSection(section, change);
        if (section === 'telemetry') followConsent(change);
        const followed = section === 'embedding' && followSearchModel(previousProfile);
        await flushLog(documentStoreService.dbPath);
        return { ...saved, ...followed };
      },
    };
  },
);
