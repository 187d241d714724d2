import type { DocumentsApi } from '@korvano/shared/bridge/documents.ts';
import { defineNamespace, type NamespaceEntries, request } from './define-namespace.ts';
import { documentDetail } from './document-detail.ts';

export const documentAccess = defineNamespace<Pick<DocumentsApi, 'unlockAndProcess'>>()({
  unlockAndProcess: request('documents:unlock-and-process', 'documentId', 'password'),
});

export const documents: NamespaceEntries = { ...documentDetail, ...documentAccess };
