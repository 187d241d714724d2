import type { DocumentDetailApi } from './document-detail-api.ts';

/** What is known of one document, and what the person says of it. */
export interface DocumentsApi extends DocumentDetailApi {
  /** Has a document with a password of its own read next. Fails, with nothing changed, when the password is wrong. */
  unlockAndProcess(
    documentId: string,
    password: string,
  ): Promise<{ readonly ok: true; readonly documentId: string; readonly status: 'queued' }>;
}
