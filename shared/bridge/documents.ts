import type { DocumentDetailApi } from './document-detail-api.ts';

/** What is known of one document, and what the person says of it. */
export interface DocumentsApi extends DocumentDetailApi {}
