import type { BiometricStatus } from './auth.ts';

export type ExtensionBrowser = 'chromium' | 'firefox';
export type ExtensionIds = Readonly<Record<ExtensionBrowser, readonly string[]>>;

/** In the order in which they are found. */
export type RegistrationProblem =
  | 'no_extension_ids'
  | 'host_script_missing'
  | 'host_script_in_asar'
  | 'wrapper_missing'
  | 'wrapper_not_executable'
  | 'platform_unsupported'
  | 'no_browser_registered';

/** Whether the browsers of this computer know how to reach the application. */
export interface BridgeRegistration {
  readonly healthy: boolean;
  readonly problems: readonly RegistrationProblem[];
  readonly browsers: readonly { readonly browser: string; readonly registered: boolean }[];
  readonly hostScriptPath: string;
  readonly wrapperPath: string;
}

/** A browser extension that the person has approved. */
export interface ExtensionPairing {
  /** Of the extension's key, in hexadecimal. */
  readonly fingerprint: string;
  readonly label: string;
  /** ISO-8601 UTC. */
  readonly pairedAt: string;
}

export interface AutofillState {
  readonly enabled: boolean;
  readonly registration: BridgeRegistration;
  readonly pairings: readonly ExtensionPairing[];
  readonly biometric: BiometricStatus;
  /** The extensions that may ask to be approved. */
  readonly extensionIds: ExtensionIds;
}

/** Filling logins into web pages. Every request has the code `no_handler` where this build leaves that out. */
export interface AutofillApi {
  getState(): Promise<AutofillState>;
  setEnabled(enabled: boolean): Promise<AutofillState>;
  /** Tells the browsers anew. */
  repair(): Promise<BridgeRegistration>;
  /** The extension has to be approved again when it next connects. */
  unpair(fingerprint: string): Promise<{ removed: boolean; pairings: readonly ExtensionPairing[] }>;
  /** Rejects with a sentence for the person when it is no extension's id. */
  addExtensionId(id: string, browser?: ExtensionBrowser): Promise<AutofillState>;
  removeExtensionId(id: string, browser?: ExtensionBrowser): Promise<AutofillState & { removed: boolean }>;
}
