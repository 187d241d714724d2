import { isRecord } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';
import { assertNonEmptyString } from './ipc-validation.ts';

const DOCUMENT_DETAILS = {
  ...ORDINARY_CHANNEL,
  area: 'document-detail',
  sensitivity: 'document-content-and-metadata',
  vaultState: 'requires-unlocked-vault',
} as const;

/** The page of one document. */
export const registerDocumentDetailIpc = defineRegistrar(
  ['documentDetailService', 'documentDrafts', 'vaultService'],
  [
    {
      ...DOCUMENT_DETAILS,
      channels: ['documents:get-detail'],
      operation: 'read',
      notes: 'Counts as an opening of the document.',
    },
    {
      ...DOCUMENT_DETAILS,
      channels: ['documents:save-user-note', 'documents:reset-trusted-metadata'],
      operation: 'write',
      notes: 'What the person noted and confirmed of one document.',
    },
    {
      ...DOCUMENT_DETAILS,
      channels: ['documents:keep-draft', 'documents:read-draft'],
      operation: 'hold-in-memory',
      notes: 'The unsaved edit, sealed under the vault key; no file ever holds it.',
    },
    {
      ...DOCUMENT_DETAILS,
      channels: ['documents:answer-question', 'documents:answer-vault-question'],
      operation: 'read',
      notes:
        'Answers from stored details and texts on this computer; the audit log holds neither question nor answer.',
    },
    {
      ...DOCUMENT_DETAILS,
      channels: ['documents:unlock-and-process'],
      operation: 'unlock-password-protected-document',
      sensitivity: 'document-password-and-content',
      stepUp: 'document-password-proof',
      inputValidation: 'document-reader-password-validation',
      fileSystem: 'read-encrypted-vault-and-write-encrypted-vault',
      runtimeGate: 'password-protected-document',
      notes: 'The password serves to read the document and is neither logged nor stored.',
    },
  ],
  ({ documentDetailService, documentDrafts, vaultService }) => ({
    'documents:get-detail': (_event, id) => documentDetailService.getDetail(textOf(id)),
    'documents:save-user-note': (_event, id, noteText) =>
      documentDetailService.saveUserNote(textOf(id), textOf(noteText)),
    'documents:reset-trusted-metadata': (_event, id) =>
      documentDetailService.resetTrustedMetadata(textOf(id)),
    'documents:keep-draft': (_event, draft) => {
      if (!isRecord(draft)) return documentDrafts.drop();
      const documentId = assertNonEmptyString(draft['documentId'], 'documentId');
      documentDrafts.keep({ documentId, content: draft['content'] });
    },
    'documents:read-draft': () => documentDrafts.read(),
    'documents:answer-question': (_event, id, payload) =>
      documentDetailService.answerQuestion(textOf(id), payload),
    'documents:answer-vault-question': (_event, payload) =>
      documentDetailService.answerVaultQuestion(payload),
    'documents:unlock-and-process': (_event, id, password) =>
      vaultService.unlockAndProcessDocument(textOf(id), textOf(password)),
  }),
);
