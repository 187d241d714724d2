import type { ThemeSource } from './appearance.ts';

/** A section as it is stored also tells when it was last written, and keeps keys that other builds have added. */
interface Stored {
  readonly updatedAt?: string;
}

export interface AppSettings {
  readonly appearance: Stored & { readonly theme: ThemeSource };
  readonly security: Stored & {
    /** Minutes of idle time before the vault locks; 0 is never. */
    readonly autoLockMinutes: number;
    readonly stepUpGraceMinutes: number;
    readonly biometricEnabled: boolean;
    readonly privacyBlur: boolean;
  };
  readonly telemetry: Stored & {
    readonly analyticsEnabled: boolean;
    readonly crashReportingEnabled: boolean;
    readonly consentPromptShown: boolean;
  };
  readonly profile: Stored & {
    /** Empty as long as the person has not told it. */
    readonly fullName: string;
    readonly email: string;
    readonly phone: string;
    readonly memberSince: number;
  };
  readonly [section: string]: unknown;
}

export interface SettingsApi {
  /** Every section over its defaults; the defaults alone before the first unlock. */
  getAll(): Promise<AppSettings>;
  /** Changes the given keys of one section and leaves its others as they are. */
  updateSection(
    section: string,
    payload: Readonly<Record<string, unknown>>,
  ): Promise<{
    section: string;
    payload: Readonly<Record<string, unknown>>;
    updatedAt: string;
  }>;
}
