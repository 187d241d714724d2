import type { PassageAnswer } from '@korvano/shared/bridge/document-questions.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { getTrustedOverrideInfo } from '@korvano/shared/metadata/trusted-metadata.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { readStoredMetadata } from '../detail-record.ts';
import { textIn } from '../detail-texts.ts';
import { resolveDirectMetadataAnswer } from './direct-answer.ts';
import { buildRagMetadataEntries } from './metadata-entries.ts';

/** Answers a question about one document from what is stored of it, and notes down that it did. */
export function answerQuestion(
  store: DocumentStoreService,
  documentId: string,
  payload: unknown = {},
): PassageAnswer {
  const id = documentId.trim();
  if (!id) throw new Error('Document id is required.');
  const document = store.getDocument(id);
  if (!document) throw new Error('Document not found.');
  const asked = membersOf(payload);
  const question = textIn(asked['question']);
  if (!question) throw new Error('Question is required.');
  const scope = textIn(asked['scope']).toLowerCase() || 'document';

  const metadata = readStoredMetadata(store, document);
  const entries = buildRagMetadataEntries({
    ...metadata,
    facts: store.listDocumentFacts(id),
    confirmedFields: getTrustedOverrideInfo(metadata.trusted, new Date()).fields,
  });
  const answer = resolveDirectMetadataAnswer(question, entries);
  const { abstained, reason, confidence, citations } = answer;
  store.logAuditEvent('document_rag_question_answered', id, {
    scope,
    answerSource: 'metadata_direct',
    abstained,
    reason,
    confidence,
    citationCount: citations.length,
  });
  return { documentId: id, scope, ...answer };
}
