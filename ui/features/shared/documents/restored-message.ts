import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';

/** What a person reads of a document that came back from the Trash. */
export const restoredMessage = (
  { deletedFromFolderId, folderId }: Pick<DocumentRecord, 'deletedFromFolderId' | 'folderId'>,
  usually: string,
): string =>
  deletedFromFolderId && !folderId
    ? 'Document restored to Vault Home because its previous folder is unavailable.'
    : usually;
