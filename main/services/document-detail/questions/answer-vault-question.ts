import type { PassageAnswer } from '@korvano/shared/bridge/document-questions.ts';
import type { PassageFilters } from '../../../store/chunk-repository.ts';
import { metadataEntriesOf, outcomeOf, type QuestionServices, readPayload } from './answer-question.ts';
import { findAskedDetail } from './asked-detail.ts';
import { type DirectAnswer, resolveDirectMetadataAnswer } from './direct-answer.ts';
import { wordsBesideDetail } from './own-words.ts';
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
    (isNarrowed && (documentId || documentIds.length > 0)
      ? null
      : await answerFromDetails(services, question, filters)) ??
    (await services.ragRetrievalService.answerQuestion(question, {
      ...(limit !== undefined && { limit }),
      filters: passageFilters,
      metadataEntries: credentials,
    }));
  services.documentStoreService.logAuditEvent('vault_rag_question_answered', 'vault', outcomeOf(answer));
  return {
    scope: 'vault',
    ...(answer.abstained
      ? { ...answer, answer: NOT_IN_VAULT }
      : withPages(services.documentStoreService, answer)),
  };
}

/** "When does my passport expire?" names a paper and a detail of it. Null when it names no paper, or one that lacks it. */
async function answerFromDetails(
  { documentStoreService: store, searchRankingService }: QuestionServices,
  question: string,
  filters: PassageFilters,
): Promise<DirectAnswer | null> {
  const names = wordsBesideDetail(question);
  if (names.length === 0 || !findAskedDetail(question)) return null;
  const { results, diagnostics } = await searchRankingService.searchDocuments({
    query: names.map(({ word }) => word).join(' '),
    limit: MOST_DOCUMENTS + 1,
    filters,
  });
  if (diagnostics.queryMode === 'any') return null;
  const [best] = results;
  const meant = results.filter(
    ({ searchScore, matchTier }) =>
      matchTier === 'best' && searchScore >= NEARLY_AS_GOOD * (best?.searchScore ?? 0),
  );
  if (meant.length === 0 || meant.length > MOST_DOCUMENTS) return null;
  const answers = meant.flatMap(({ id, documentTitle, originalName }) => {
    const document = store.getDocument(id);
    const answer = document && resolveDirectMetadataAnswer(question, metadataEntriesOf(store, document));
    return answer && !answer.abstained ? [{ answer, name: documentTitle || originalName }] : [];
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
