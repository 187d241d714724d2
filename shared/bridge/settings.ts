import type { DesktopSavedView } from '../filters/saved-views.ts';
import type { ThemeSource } from './appearance.ts';

/** A section as it is stored also tells when it was last written, and keeps keys that other builds have added. */
interface Stored {
  readonly updatedAt?: string;
}

/** The sections that the person can change. */
export interface KnownSettings {
  readonly appearance: Stored & { readonly theme: ThemeSource };
  readonly security: Stored & SecuritySettings;
  readonly notifications: Stored & {
    readonly expiryAlerts: boolean;
    readonly processingAlerts: boolean;
    readonly desktopNotifications: boolean;
    /** The system's notifications say nothing of their subject. */
    readonly privacyMode: boolean;
  };
  readonly model: Stored & { readonly mode: string };
  readonly embedding: Stored & { readonly activeProfileId: string };
  readonly renewal: Stored & { readonly defaultWindows: readonly number[] };
  readonly backup: Stored & {
    readonly remindersEnabled: boolean;
    readonly reminderDays: number;
    /** Automatic backups run only while this is true. */
    readonly autoBackupEnabled?: boolean;
    /** The folder that they go to. */
    readonly autoBackupDir?: string;
    /** Where the drive or network share of that folder has to be connected; null on the computer's own. */
    readonly autoBackupMount?: string | null;
    /** 7 unless the person chose otherwise. */
    readonly autoBackupIntervalDays?: number;
  };
  readonly telemetry: Stored & {
    readonly analyticsEnabled: boolean;
    readonly crashReportingEnabled: boolean;
    /** The question is put once, whatever the answer. */
    readonly consentPromptShown: boolean;
    readonly accountId?: string;
  };
  readonly profile: Stored & {
    /** Empty as long as the person has not told it. */
    readonly fullName: string;
    readonly email: string;
    readonly phone: string;
    readonly memberSince: number;
  };
  readonly organization: Stored & { readonly advancedInsightsOpen: boolean };
  /** Two capital letters for a country; null as long as the person has not told it. */
  readonly documents: Stored & { readonly region: string | null };
  readonly autofill: Stored & { readonly enabled: boolean };
  readonly mobileSync: Stored & { readonly includeCredentials: boolean };
  /** What was last searched for, newest first. */
  readonly search: Stored & { readonly recentQueries: readonly string[] };
  /** Searches that the person keeps under a name. */
  readonly vaultSearch: Stored & {
    readonly savedViews: readonly DesktopSavedView[];
    /** Answers that they keep. */
    readonly savedAnswers?: unknown;
  };
  readonly debug: Stored & { readonly showReaderOutput: boolean; readonly readerComparison: boolean };
}

export interface SecuritySettings {
  /** Minutes of idle time before the vault locks; 0 is never. */
  readonly autoLockMinutes: number;
  /** How long one proof of identity serves for opening documents. */
  readonly stepUpGraceMinutes: number;
  readonly biometricEnabled: boolean;
  readonly privacyBlur: boolean;
}

/** What other services and builds keep beside them comes along as it is stored. */
export interface AppSettings extends KnownSettings {
  readonly [section: string]: unknown;
}

export interface SettingsApi {
  /** Every section over its defaults; the defaults alone before the first unlock. */
  getAll(): Promise<AppSettings>;
  /**
   * Changes the given keys of one section and leaves its others as they are. A change that weakens the vault's
   * protection needs a fresh proof with the master password.
   */
  updateSection(
    section: string,
    payload: Readonly<Record<string, unknown>>,
  ): Promise<SavedSection & Partial<ChangedSearchModel>>;
}

export interface SavedSection {
  readonly section: string;
  readonly payload: Readonly<Record<string, unknown>>;
  readonly updatedAt: string;
}

/** Another model searches by meaning from now on, and what the former one had made was deleted. */
export interface ChangedSearchModel {
  readonly embeddingProfileChanged: true;
  readonly previousEmbeddingProfileId: string;
  readonly activeEmbeddingProfileId: string;
  readonly semanticEmbeddingsCleared: {
    readonly documentEmbeddingsCleared: number;
    readonly chunkEmbeddingsCleared: number;
  };
}
