import type { Subscribe } from './korvano-api.ts';

export interface DataChange {
  /** The part of the vault that changed: its documents, or which of them are read and wait for it. */
  readonly kind: 'documents' | 'processing';
}

export interface MobileSyncApi {
  /** Data changed behind the page's back: a document was read, or a phone sent something. */
  readonly onDataChanged: Subscribe<DataChange>;
}
