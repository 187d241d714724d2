import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { getBridge } from '../../api/bridge.ts';

/** A document that is waiting to be read, or being read. */
export interface QueueEntry {
  readonly id: string;
  readonly originalName: string;
  readonly status: string;
  readonly processingJobStatus: string | null;
}

export interface QueueStats {
  readonly pending: number;
  readonly failed: number;
}

export interface UpcomingRenewal {
  readonly id: string;
  readonly originalName: string;
  readonly expiryDate: string | null;
}

/** What the screens ask of the areas around the library. Builds that lack an area lack its namespace. */
export interface LibraryAreas {
  readonly vault?: {
    listDocuments(): Promise<readonly DocumentListRecord[]>;
    listProcessingQueue(limit: number): Promise<readonly QueueEntry[]>;
    getQueueStats(): Promise<QueueStats>;
  };
  readonly reminders?: {
    listUpcoming(windowDays: number, limit: number): Promise<readonly UpcomingRenewal[]>;
    ack(documentId: string): Promise<unknown>;
    snooze(documentId: string, days: number): Promise<unknown>;
  };
  readonly mobileSync?: {
    onDataChanged(listener: (change: { readonly kind?: string }) => void): () => void;
  };
}

export function libraryAreas(): LibraryAreas {
  return getBridge() as LibraryAreas;
}
