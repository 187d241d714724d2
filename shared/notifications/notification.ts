import type { JsonRecord } from '../json/records.ts';

/** One entry of the notification centre. Times are ISO-8601 UTC with milliseconds. */
export interface Notification {
  readonly id: string;
  readonly type: string;
  readonly severity: string;
  readonly title: string;
  /** Empty for none. */
  readonly body: string;
  /** The screen that it leads to. */
  readonly route: string | null;
  readonly documentId: string | null;
  readonly dedupeKey: string | null;
  readonly payload: JsonRecord;
  readonly readAt: string | null;
  readonly dismissedAt: string | null;
  /** How far the system's own notification got; `pending` at first. */
  readonly deliveryStatus: string;
  readonly deliveredAt: string | null;
  readonly createdAt: string;
  readonly updatedAt: string;
}

/** A document was read, as it should be: many of these say nothing that must be seen. */
export const DOCUMENT_READY = 'processing_ready';

/** An import ended before all of its files came in, and the page that asked for it was gone. */
export const IMPORT_CUT_SHORT = 'import_cut_short';

/** The same of a download: only some of its documents were saved. */
export const DOWNLOAD_CUT_SHORT = 'download_cut_short';

/** How many of the newest the notification centre shows. Each unread one that isn't `DOCUMENT_READY` stands there too. */
export const CENTRE_LENGTH = 100;

export interface NotificationListOptions {
  /** 30 unless given, at most 200. */
  readonly limit?: number;
  readonly includeDismissed?: boolean;
  readonly unreadOnly?: boolean;
  /** As the notification centre shows them; then no other option counts. */
  readonly forCentre?: boolean;
  /** Only these, of which the first ten count. */
  readonly types?: readonly string[];
}

export interface NotificationSummary {
  /** Dismissed ones included. */
  readonly total: number;
  /** Of those that the notification centre shows. */
  readonly unread: number;
  /** Not dismissed, read or not, and of severity `warning`, `danger` or `critical`. */
  readonly priority: number;
  /** The newest one that is not dismissed. */
  readonly latest: Notification | null;
}
