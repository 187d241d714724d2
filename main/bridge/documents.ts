import { type NamespaceEntries, request } from './define-namespace.ts';
import { documentDetail } from './document-detail.ts';

export const documents: NamespaceEntries = {
  ...documentDetail,
  unlockAndProcess: request('documents:unlock-and-process', 'documentId', 'password'),
};
