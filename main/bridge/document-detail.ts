import type { DocumentDetailApi } from '@korvano/shared/bridge/document-detail-api.ts';
import { defineNamespace, request } from './define-namespace.ts';

/** The part of `documents` that serves the page of one document. */
export const documentDetail = defineNamespace<DocumentDetailApi>()({
  getDetail: request('documents:get-detail', 'id'),
  saveUserNote: request('documents:save-user-note', 'documentId', ['noteText', '']),
  resetTrustedMetadata: request('documents:reset-trusted-metadata', 'documentId'),
  keepDraft: request('documents:keep-draft', 'draft'),
  dropDraft: request('documents:drop-draft', 'id'),
  findDraft: request('documents:find-draft'),
  readDraft: request('documents:read-draft', 'id'),
  answerQuestion: request('documents:answer-question', 'documentId', ['payload', {}]),
  answerVaultQuestion: request('documents:answer-vault-question', ['payload', {}]),
});
