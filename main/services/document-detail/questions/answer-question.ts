import type { PassageAnswer } from '@korvano/shared/bridge/document-questions.ts';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { RequestedFilters } from '@korvano/shared/filters/requested-filters.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { getTrustedOverrideInfo } from '@korvano/shared/metadata/trusted-metadata.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { SURE } from '../../../domain/answers/certainty.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import type { SearchRankingService } from '../../keyword-search/search-ranking-service.ts';
import { composeAnswer } from '../../passages/compose-answer.ts';
import type { PassageMetadataEntry } from '../../passages/passage-types.ts';
import type { RagRetrievalService } from '../../passages/rag-retrieval-service.ts';
import { readStoredMetadata } from '../detail-record.ts';
import { textIn } from '../detail-texts.ts';
import { type DirectAnswer, doubtedDetails, resolveDirectMetadataAnswer } from './direct-answer.ts';
import { agreeingWith } from './doubted-details.ts';
import { otherIdentityPaper } from './meant-detail.ts';
import { buildRagMetadataEntries, type MetadataEntry } from './metadata-entries.ts';
import { withPages } from './quoted-pages.ts';

export interface QuestionServices {
  readonly documentStoreService: DocumentStoreService;
  readonly ragRetrievalService: Pick<RagRetrievalService, 'answerQuestion' | 'indexDocumentChunks'>;
  readonly searchRankingService: Pick<SearchRankingService, 'searchDocuments'>;
  /** Tells what stored passwords and the like are, and nothing secret of them. */
  readonly credentialVaultService?: { listMetadataForAi(): readonly PassageMetadataEntry[] };
}

/** What scores as little is cited, and answers nothing. */
const NO_ANSWER = SURE / 2;

/** What was asked, as far as it can be read. */
interface AskedPayload {
  readonly question: string;
  readonly scope: string;
  readonly limit?: number;
  readonly filters: RequestedFilters;
}

/**
 * Answers a question about one document: from what is stored of it where the question names such a detail, else with the
 * sentence of its text that says it, else not at all.
 */
export async function answerQuestion(
  services: QuestionServices,
  documentId: string,
  payload: unknown = {},
): Promise<PassageAnswer> {
  const store = services.documentStoreService;
  const id = documentId.trim();
  if (!id) throw new Error('Document id is required.');
  const document = store.getDocument(id);
  if (!document) throw new Error('Document not found.');
  const { question, scope, limit, filters } = readPayload(payload);
  const isOfVault = scope === 'vault';

  const entries = isOfVault ? [] : metadataEntriesOf(store, document);
  const text = document.rawText ?? '';
  const direct = isOfVault ? null : resolveDirectMetadataAnswer(question, entries, text);
  const isDirect = direct?.abstained === false;
  let answer = direct;
  if (!isDirect) {
    await ensurePassages(services, document);
    const told = await services.ragRetrievalService.answerQuestion(question, {
      ...(limit !== undefined && { limit }),
      filters: isOfVault ? filters : { ...filters, documentId: id },
    });
    const agreed = agreeingWith(doubtedDetails(question, entries, text), told);
    const found = isOfVault ? agreed : ofNamedPaper(question, entries, agreed);
    // A detail that is missing is named in the reason.
    const reason = direct?.reason?.startsWith('missing_') ? direct.reason : found.reason;
    answer = withPages(store, found.abstained ? { ...found, reason } : found);
  }
  if (!answer) throw new Error('Question is required.');
  store.logAuditEvent('document_rag_question_answered', id, {
    scope,
    ...(isDirect && { answerSource: 'metadata_direct' }),
    ...outcomeOf(answer),
  });
  return { documentId: id, scope, ...answer };
}

/** "When does my passport expire?" A visa that has the number of one tells its own end. */
function ofNamedPaper(
  question: string,
  entries: readonly MetadataEntry[],
  found: DirectAnswer,
): DirectAnswer {
  const paper = otherIdentityPaper(question, entries);
  if (!paper || found.abstained || found.citations.some(({ quote }) => paper.test(quote))) return found;
  const citations = found.retrieval.citations.map((one) => ({
    ...one,
    score: Math.min(one.score, NO_ANSWER),
  }));
  return composeAnswer({ ...found.retrieval, topScore: NO_ANSWER, citations });
}

export function readPayload(payload: unknown): AskedPayload {
  const asked = membersOf(payload);
  const question = textIn(asked['question']);
  if (!question) throw new Error('Question is required.');
  const limit = numberOf(asked['limit']);
  return {
    question,
    scope: textIn(asked['scope']).toLowerCase() || 'document',
    ...(limit !== null && { limit }),
    filters: membersOf(asked['filters']),
  };
}

/** The document's stored details as evidence. */
export function metadataEntriesOf(store: DocumentStoreService, document: DocumentRecord): MetadataEntry[] {
  const metadata = readStoredMetadata(store, document);
  return buildRagMetadataEntries({
    ...metadata,
    facts: store.listDocumentFacts(document.id),
    confirmedFields: getTrustedOverrideInfo(metadata.trusted, new Date()).fields,
  });
}

/** For the audit log, which holds neither the question nor the answer. */
export const outcomeOf = ({ abstained, reason, confidence, citations }: DirectAnswer) => ({
  abstained,
  reason,
  confidence,
  citationCount: citations.length,
});

async function ensurePassages(
  { documentStoreService: store, ragRetrievalService }: QuestionServices,
  { id, rawText }: DocumentRecord,
): Promise<void> {
  if (rawText?.trim() && store.getDocumentChunkCount(id) === 0)
    await ragRetrievalService.indexDocumentChunks(id, rawText);
}
