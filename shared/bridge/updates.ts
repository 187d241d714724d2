/** The `error` of a download that the disk has no room for. */
export const NO_ROOM_FOR_UPDATE = 'There is not enough room for the update. Make some room, and try again.';

/** The newest release needs a newer system than this computer has. */
export interface SystemTooOld {
  readonly version: string;
  readonly minimumSystemVersion: string;
  /** The major version of macOS; null elsewhere. */
  readonly macos: string | null;
}

export interface AutoUpdateState {
  readonly status: 'idle' | 'downloading' | 'ready' | 'error' | 'unavailable';
  readonly version: string | null;
  readonly percent: number;
  readonly transferredBytes: number | null;
  readonly totalBytes: number | null;
  readonly bytesPerSecond: number | null;
  /** Until then the person may put the restart off; milliseconds since 1970. */
  readonly deadline: number | null;
  readonly mandatory: boolean;
  readonly error: string | null;
  readonly errorStep: 'download' | 'install' | null;
  /** It was installed in vain as often as is sensible. */
  readonly installFailed: boolean;
  readonly osTooOld: SystemTooOld | null;
  /** A paired phone syncs no more until this application is newer. */
  readonly syncBlocked: boolean;
}

export type CatalogueRefusal =
  | 'feed_unverified'
  | 'catalogue_unavailable'
  | 'unknown_catalogue_key'
  | 'invalid_catalogue_signature'
  | 'invalid_catalogue_schema'
  | 'invalid_catalogue'
  | 'catalogue_channel_mismatch';

export type NoUpdates = 'store_build' | 'dev_build' | 'unsigned_build' | 'updater_unavailable';

export interface UpdateCheckResult {
  readonly available: boolean;
  readonly reason:
    | 'update_available'
    | 'up_to_date'
    | 'os_unsupported'
    | 'check_failed'
    | CatalogueRefusal
    | NoUpdates;
  readonly updateInfo: { readonly version: string } | null;
  readonly releaseChannel?: string;
  readonly osTooOld?: SystemTooOld;
  /** Why the check failed. */
  readonly message?: string;
  /** A release that was refused. */
  readonly offeredVersion?: string;
}

export interface ManualDownload {
  readonly opened: boolean;
  readonly url?: string;
  readonly reason?: 'store_build';
}
