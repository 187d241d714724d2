import type { ReleaseManifest } from '../updates-kit/release-version.ts';

export interface AppInfo {
  readonly appVersion: string;
  readonly vaultCoreVersion: string;
  readonly release: ReleaseManifest;
  /** Where everything lies that the application keeps. */
  readonly dataFolder: string;
  readonly environment: 'production' | 'development';
  readonly crashReportingActive: boolean;
  readonly crashReportingConfigured: boolean;
  /** Where crash reports go; null when this build sends none. */
  readonly crashReportAddress: string | null;
  /** Whether a word to the maker can be sent from this build. */
  readonly feedbackConfigured: boolean;
}

export interface DiagnosticsApi {
  getAppInfo(): Promise<AppInfo>;
  /** An error of the page that nobody caught, without its message. */
  reportPageError(error: { readonly name: string; readonly stack: string }): Promise<void>;
}
