import { isRecord, membersOf } from '@korvano/shared/json/records.ts';
import { SYNC_PROTOCOL_VERSION as protocolVersion } from '@korvano/shared/protocol-versions.ts';
import type { KeywordResultDocument } from '@korvano/shared/search/search-results.ts';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { isSearchCitedAnswersEnabled } from '../../../config/feature-flags.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import type { DocumentDetailService } from '../../document-detail/document-detail-service.ts';
import type { SearchRankingService } from '../../keyword-search/search-ranking-service.ts';
import type { SyncRoute } from '../server/sync-route.ts';
import { BadRequestError } from '../sync-errors.ts';

export interface SearchRouteParts {
  readonly documentStoreService: Pick<DocumentStoreService, 'listAuditLog'>;
  readonly searchRankingService: Pick<SearchRankingService, 'searchDocuments' | 'getSearchHealth'>;
  readonly documentDetailService: Pick<DocumentDetailService, 'answerVaultQuestion'>;
  readonly areAnswersOn?: () => boolean;
}

const MAX_QUERY_LENGTH = 500;
const [DEFAULT_LIMIT, MAX_LIMIT] = [30, 100];
const MAX_SNIPPET_LENGTH = 420;
const MAX_REASONS = 5;
const ANSWER_PASSAGES = 8;
const AUDIT_ROWS = 100;

/** Phones search with this computer's engine. They get what a result shows here, and never a document's text. */
export function searchRoutes({
  documentStoreService: store,
  searchRankingService,
  documentDetailService,
  areAnswersOn = isSearchCitedAnswersEnabled,
}: SearchRouteParts): SyncRoute[] {
  return [
    {
      method: 'POST',
      path: '/search/query',
      withStalePassword: true,
      async handle(request) {
        const asked = request.json();
        const query = textOf(asked['query']).trim().slice(0, MAX_QUERY_LENGTH);
        if (!query) throw new BadRequestError('query is required.');
        const limit = Math.min(Math.max(numberOf(asked['limit']) || DEFAULT_LIMIT, 1), MAX_LIMIT);
        const found = await searchRankingService.searchDocuments({
          query,
          limit,
          filters: membersOf(asked['filters']),
        });
        const asksForAnswer = asked['askAi'] === true;
        const isAnswered = asksForAnswer && areAnswersOn();
        const answer = isAnswered
          ? await documentDetailService.answerVaultQuestion({ question: query, limit: ANSWER_PASSAGES })
          : null;
        request.answer.sealed({
          protocolVersion,
          ok: true,
          ...(asksForAnswer && !isAnswered && { aiAnswersOff: true }),
          results: found.results.map(toHit),
          total: found.total,
          diagnostics: found.diagnostics,
          health: await searchRankingService.getSearchHealth(),
          repairResult: lastRepair(store),
          answer,
        });
      },
    },
  ];
}

function toHit({
  id,
  documentTitle,
  originalName,
  searchSnippet,
  matchReasons,
  searchScore,
}: KeywordResultDocument) {
  return {
    id,
    title: documentTitle || originalName || 'Document',
    snippet: cutText(searchSnippet, MAX_SNIPPET_LENGTH),
    reasons: matchReasons.slice(0, MAX_REASONS),
    score: searchScore,
  };
}

function lastRepair(store: SearchRouteParts['documentStoreService']) {
  const event = store
    .listAuditLog(AUDIT_ROWS)
    .find(({ eventType }) => eventType === 'search_infrastructure_repaired');
  if (!event) return null;
  const status = isRecord(event.payload) ? event.payload : {};
  const count = (name: string) => numberOf(status[name]) ?? 0;
  return {
    completedAt: event.createdAt,
    state: textOf(status['state']) || 'completed',
    scanned: count('scanned'),
    repairedDocuments: count('repairedDocuments'),
    failed: count('failed'),
    partial: Boolean(status['partial']),
  };
}
