import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { readStoredMetadata } from '../document-detail/detail-record.ts';
import type { AskedPaper } from './told-field.ts';

export const readPaper = (store: DocumentStoreService, document: DocumentRecord): AskedPaper => ({
  ...readStoredMetadata(store, document),
  facts: store.listDocumentFacts(document.id),
});
