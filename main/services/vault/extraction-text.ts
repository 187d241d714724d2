import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';

/** The text from which a document's metadata was read; empty when there is none. */
export function resolveMetadataExtractionInputText(
  store: Pick<DocumentStoreService, 'getDocumentAnnotationByType'>,
  documentId: string,
  document: Pick<DocumentRecord, 'rawText'>,
): string {
  const core = store.getDocumentAnnotationByType(documentId, 'metadata_core_v1')?.content;
  const focused = [core?.['focus'], membersOf(core?.['extractionTrace'])['focus']].map((focus) =>
    textOf(membersOf(focus)['text']),
  );
  const text = focused.find(Boolean) ?? document.rawText ?? '';
  return text.replace(/\r\n?/g, '\n');
}
