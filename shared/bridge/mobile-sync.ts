import type { Subscribe } from './korvano-api.ts';

export interface DataChange {
  /** What changed: `documents` when their lists are out of date. */
  readonly kind: string;
}

export interface MobileSyncApi {
  /** Data changed behind the page's back: a document was read, or a phone sent something. */
  readonly onDataChanged: Subscribe<DataChange>;
}
