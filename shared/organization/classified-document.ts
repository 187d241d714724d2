import type { DocumentRecord } from '../documents/document-record.ts';
import type { MetadataCore } from '../metadata/notes.ts';

/** What the rules read of a document; what is absent counts as empty. */
export type ClassifiedDocument = Partial<
  Pick<
    DocumentRecord,
    | 'docType'
    | 'providerName'
    | 'originalName'
    | 'rawText'
    | 'issueDate'
    | 'expiryDate'
    | 'renewalDate'
    | 'extractionConfidence'
    | 'status'
    | 'reviewRequired'
    | 'importedAt'
  >
> & {
  readonly documentSubtype?: string | null;
  /** At least those members that `paper-reading.ts` reads. */
  readonly metadataCore?: MetadataCore | null;
};
