import { decideHere } from './authority-decision.ts';
import type { CatalogContext } from './catalog-context.ts';
import { documentRef } from './documents.ts';
import { startDocument } from './planners/document-lifetimes.ts';

/**
 * Begins a new lifetime for a document that was deleted for good and has come back from a phone under its id. No device may
 * ask for it, since only the vault knows that the document is there again.
 */
export function publishReturnedDocument(context: CatalogContext, documentId: string): void {
  decideHere(context, ({ stamp, seq }) => {
    const document = documentRef(documentId, context.newUuid());
    return {
      command: { type: 'authority.document', document },
      events: startDocument(context, document, stamp, seq),
    };
  });
}
