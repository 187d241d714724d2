import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

/**
 * Reads documents as they are now, but not again those two that were asked for last and have not changed: a long text takes
 * as long as a turn may.
 */
export function readRepeatedly(
  store: Pick<DocumentStoreService, 'getDocument' | 'getListedDocument'>,
): (id: string) => DocumentRecord | null {
  let latest: readonly DocumentRecord[] = [];
  return (id) => {
    const updatedAt = store.getListedDocument(id)?.updatedAt;
    const known = latest.find((document) => document.id === id && document.updatedAt === updatedAt);
    const document = known ?? store.getDocument(id);
    latest = [...latest.filter((other) => other.id !== id), ...(document ? [document] : [])].slice(-2);
    return document;
  };
}
