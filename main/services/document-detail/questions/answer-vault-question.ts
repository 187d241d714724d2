import type { PassageAnswer } from '@korvano/shared/bridge/document-questions.ts';
import { type AskedField, askedFieldOf } from '../../../domain/answers/asked-field.ts';
import type { PassageFilters } from '../../../store/chunk-search.ts';
import type { ComposedAnswer } from '../../passages/compose-answer.ts';
import { answerFromDocument, outcomeOf, readPayload } from './answer-question.ts';
import type { QuestionServices } from './question-services.ts';
import { withPages } from './quoted-pages.ts';

const NOT_IN_VAULT = 'I could not find enough supporting evidence in your vault to answer that.';
/** More papers of one name would make a list and no answer. */
const MOST_DOCUMENTS = 3;
/** Papers that match so much less were not meant. */
const NEARLY_AS_GOOD = 0.8;

/** Answers from the whole vault, or from as much of it as the filters let through. */
export async function answerVaultQuestion(
  services: QuestionServices,
  payload: unknown = {},
): Promise<PassageAnswer> {
  const { question, limit, filters } = readPayload(payload);
  const passageFilters: PassageFilters = filters;
  const { folderId, documentId, documentIds = [] } = passageFilters;
  const isNarrowed = Boolean(folderId || documentId || documentIds.length > 0);
  const credentials = isNarrowed ? [] : (services.credentialVaultService?.listMetadataForAi() ?? []);

  const answer =
    (await answerFromDetails(services, question, passageFilters)) ??
    (await services.ragRetrievalService.answerQuestion(question, {
      ...(limit !== undefined && { limit }),
      filters: passageFilters,
      metadataEntries: credentials,
    }));
  services.documentStoreService.logAuditEvent('vault_rag_question_answered', 'vault', outcomeOf(answer));
  return {
    scope: 'vault',
    ...withPages(services.documentStoreService, answer),
    ...(answer.abstained && { answer: NOT_IN_VAULT }),
  };
}

/** "When does my passport expire?" names a paper and a detail of it. Null when it names no paper, or one that lacks it. */
async function answerFromDetails(
  services: QuestionServices,
  question: string,
  filters: PassageFilters,
): Promise<ComposedAnswer | null> {
  const asked = askedFieldOf(question);
  if (!asked) return null;
  const { documentStoreService: store } = services;
  const meant = await documentsMeant(services, asked, filters);
  if (meant.length === 0 || meant.length > MOST_DOCUMENTS) return null;
  const answers = meant.flatMap(({ id, title }) => {
    const document = store.getDocument(id);
    if (!document) return [];
    const answer = answerFromDocument(store, document, question);
    return answer ? [{ answer, name: title || document.originalName }] : [];
  });
  const [first] = answers;
  if (!first) return null;
  if (answers.length === 1) return first.answer;
  const claims = answers.map(({ answer, name }, index) => ({
    id: `claim-${index + 1}`,
    text: `${name}: ${answer.answer}`,
    citationIds: answer.citations.map(({ citationId }) => citationId),
  }));
  const citations = answers.flatMap(({ answer }) => answer.citations);
  return {
    ...first.answer,
    answer: claims.map(({ text }, index) => `${index + 1}. ${text}`).join(' '),
    citations,
    claims,
    retrieval: { ...first.answer.retrieval, citations },
  };
}

/** The documents that the question names, among those it is asked of. */
async function documentsMeant(
  { searchRankingService }: QuestionServices,
  { names }: AskedField,
  { documentId, documentIds, ...filters }: PassageFilters,
): Promise<readonly { readonly id: string; readonly title?: string | null | undefined }[]> {
  const chosen = documentId ? [documentId] : Array.isArray(documentIds) ? documentIds : [];
  // "When does it expire?" means what it is asked of.
  if (names.length === 0) return chosen.map((id) => ({ id }));
  const { results, diagnostics } = await searchRankingService.searchDocuments({
    query: names.map(({ word }) => word).join(' '),
    limit: MOST_DOCUMENTS + 1,
    filters,
    ...(chosen.length > 0 && { allowedIds: chosen }),
  });
  if (diagnostics.queryMode === 'any') return [];
  const [best] = results;
  return results
    .filter(
      ({ searchScore, matchTier }) =>
        matchTier === 'best' && searchScore >= NEARLY_AS_GOOD * (best?.searchScore ?? 0),
    )
    .map(({ id, documentTitle }) => ({ id, title: documentTitle }));
}
