/*
 * Holds what each settings section contains before anything is stored, and lets that one object
 * also decide which section names exist. The settings service clones it and lays stored keys over
 * the clone, so a section added here gets its defaults and its accepted name together.
 */
import type { KnownSettings } from '@korvano/shared/bridge/settings.ts';
import { DEFAULT_EMBEDDING_PROFILE_ID } from '../../domain/local-models/embedding-runtime-profile.ts';

/** The sections that the person can change, and what holds until they do. */
export const DEFAULT_SETTINGS: KnownSettings = {
  appearance: { theme: 'system' },
  security: { autoLockMinutes: 15, stepUpGraceMinutes: 5, biometricEnabled: false, privacyBlur: false },
  notifications: {
    expiryAlerts: true,
    processingAlerts: true,
    desktopNotifications: true,
    privacyMode: true,
  },
  model: { mode: 'auto' },
  embedding: { activeProfileId: DEFAULT_EMBEDDING_PROFILE_ID },
  renewal: { defaultWindows: [30, 7, 1] },
  backup: { remindersEnabled: true, reminderDays: 30 },
  telemetry: { analyticsEnabled: false, crashReportingEnabled: false, consentPromptShown: false },
  profile: { fullName: '', email: '', phone: '', memberSince: 2023 },
  organization: { advancedInsightsOpen: false },
  documents: { region: null },
  autofill: { enabled: false },
  mobileSync: { includeCredentials: true },
  search: { recentQueries: [] },
  vaultSearch: { savedViews: [] },
  debug: { showReaderOutput: false, readerComparison: false },
};

export type SettingsSection = keyof KnownSettings;

export function isSettingsSection(name: string): name is SettingsSection {
  // Looks at own keys only: 'appearance' passes, while an inherited name such as 'toString', which
  // `in` would accept, does not.
  return Object.hasOwn(DEFAULT_SETTINGS, name);
}
