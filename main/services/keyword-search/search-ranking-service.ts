import { membersOf } from '@korvano/shared/json/records.ts';
import { DOC_TYPES } from '@korvano/shared/metadata/document-type/document-types.ts';
import type { SearchHealth } from '@korvano/shared/search/search-health.ts';
import type { SearchRequest } from '@korvano/shared/search/search-request.ts';
import type { KeywordResultPage } from '@korvano/shared/search/search-results.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { withoutScopeFilter } from '../../domain/keyword-search/document-filter.ts';
import {
  askedTypes,
  collectionKeyOf,
  type SearchFilters,
} from '../../domain/keyword-search/search-document-filters.ts';
import type { PassageFilters } from '../../store/chunk-search.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { TaskThread } from '../../workers/task-thread.ts';
import type { AuthService } from '../auth/auth-service.ts';
import type { MeaningLane } from '../meaning/found-by-meaning.ts';
import { type MeaningSearch, NOT_CONFIGURED } from '../meaning/meaning-search.ts';
import type { PassageEvidence } from '../passages/find-evidence.ts';
import type { TextEmbedder } from '../passages/text-embedder.ts';
import type { WordSearchAnswer, WordSearchRequest } from '../search-query-plan/word-search.ts';
import { vaultThread } from '../vault-thread.ts';
import type { ChosenDocuments } from './chosen-documents.ts';
import type { PreparedSearch } from './prepared-search.ts';
import { searchHealthOf } from './search-health.ts';
import type { SearchTasks } from './search-messages.ts';

/** A search of the main process's own services, which may know already what the filters stand for. */
export interface KeywordSearchRequest extends Omit<SearchRequest, 'filters' | 'includePageInfo'> {
  readonly filters?: SearchFilters;
  /** Only these documents are found; all of them unless given. */
  readonly allowedIds?: readonly string[];
}

export interface NamingRequest extends WordSearchRequest {
  readonly filters: SearchFilters;
  readonly signal?: AbortSignal;
}

export interface SearchRankingServices {
  readonly authService: Pick<AuthService, 'getVaultKeyOrThrow' | 'onLock'>;
  readonly documentStoreService: Pick<
    DocumentStoreService,
    | 'dbPath'
    | 'listDocumentIdsForFacet'
    | 'listDocumentIdsInCollection'
    | 'listFolderSubtreeIds'
    | 'onDatabaseClosing'
  >;
  /** Tells how complete the vectors are. */
  readonly embeddingService?: TextEmbedder;
  /** Without it words alone find. */
  readonly meaningSearch?: Pick<MeaningSearch, 'findDocuments' | 'findPassages'>;
  /** Told when the index of words turns out to be damaged, so that it is made anew; searches are answered all the same. */
  readonly onIndexDamage?: () => void;
}

const TYPES: ReadonlySet<string> = new Set(DOC_TYPES.map((type) => type.toLowerCase()));
const DEFAULT_LIMIT = 50;
const MOST_RESULTS = 5000;
/** A statement may stand in any of these passages. */
const NEAR_PASSAGES = 32;
const COUNTING_IDLE_MS = 5_000;

/**
 * The keyword search. Its pure rules are functions of `main/domain/keyword-search`, for whoever applies them to documents
 * of their own, as the worker of the planned search does.
 */
export class SearchRankingService {
  readonly #services: SearchRankingServices;
  readonly #thread: TaskThread<SearchTasks>;
  readonly #countingThread: TaskThread<SearchTasks>;

  constructor(services: SearchRankingServices) {
    this.#services = services;
    // It waits as long as the vault is open: a new one has to read first what every search looks at.
    this.#thread = vaultThread('keyword-search-worker', null, services);
    // Counting takes seconds in a large vault, and a person who has searched soon searches again.
    this.#countingThread = vaultThread('keyword-search-worker', COUNTING_IDLE_MS, services);
  }

  /** For whoever is about to search: the thread starts, and reads what has changed. Never rejects. */
  async prepare(): Promise<void> {
    await this.#thread.run('prepare', null).catch(() => {});
  }

  /** Searches in a thread of its own. Fails only when the vault is locked or its database cannot be read. */
  async searchDocuments(request: KeywordSearchRequest, signal?: AbortSignal): Promise<KeywordResultPage> {
    this.#services.authService.getVaultKeyOrThrow();
    const limit = Math.floor(numberOf(request.limit) ?? 0);
    const search: PreparedSearch = {
      query: textOf(request.query).trim(),
      limit: limit > 0 ? Math.min(MOST_RESULTS, limit) : DEFAULT_LIMIT,
      offset: Math.max(0, Math.floor(numberOf(request.offset) ?? 0)),
      sort: textOf(request.sort).trim().toLowerCase() || 'relevance',
      filters: this.resolveFilters(request.filters ?? {}),
      allowedIds: request.allowedIds,
      now: new Date(),
    };
    const { filters, allowedIds, now } = search;
    const chosen = { filters: withoutScopeFilter(filters), allowedIds, now };
    const lane = await this.#services.meaningSearch?.findDocuments(search.query, chosen);
    const page = await this.#thread.run('documents', { ...search, ...lane }, signal);
    if (page.diagnostics.lexicalMode === 'fallback') this.#services.onIndexDamage?.();
    return page;
  }

  /** The same search for whoever shows the documents themselves; the filters are looked up, and the scope is theirs. */
  async nameDocuments({
    query,
    allowedIds,
    isInTrash,
    isByMeaning,
    filters,
    signal,
  }: NamingRequest): Promise<WordSearchAnswer> {
    const chosen = { filters: withoutScopeFilter(filters), now: new Date() };
    const near =
      isByMeaning && !isInTrash
        ? await this.#services.meaningSearch?.findDocuments(query, {
            ...chosen,
            allowedIds: allowedIds?.split('\n'),
          })
        : undefined;
    const answer = await this.#thread.run(
      'names',
      { ...chosen, query, allowedIds, isInTrash, meaning: near?.meaning },
      signal,
    );
    return { ...answer, semantic: near && coverageOf(near) };
  }

  /** The statements of passages that say most of what a question asks, best first. */
  async findEvidence(
    question: string,
    { limit, filters = {} }: { readonly limit: number; readonly filters?: PassageFilters },
  ): Promise<readonly PassageEvidence[]> {
    this.#services.authService.getVaultKeyOrThrow();
    const { documentId, documentIds, ...others } = filters;
    const chosen: ChosenDocuments = {
      allowedIds: documentId ? [documentId] : documentIds?.length ? documentIds : undefined,
      filters: this.resolveFilters(others),
      now: new Date(),
    };
    const near = await this.#services.meaningSearch?.findPassages(question, chosen, NEAR_PASSAGES);
    return this.#thread.run('evidence', {
      ...chosen,
      question,
      limit,
      near,
      isOfDocument: Boolean(documentId),
    });
  }

  /** Holds up no search. */
  async getSearchHealth(): Promise<SearchHealth> {
    const { authService, embeddingService } = this.#services;
    authService.getVaultKeyOrThrow();
    const stats = await this.#countingThread.run('stats', embeddingService?.getModelSignature() ?? '');
    return searchHealthOf(stats, embeddingService?.getReadiness());
  }

  /** The filters with the ids that their collection, folder and facet stand for. */
  resolveFilters(asked: SearchFilters): SearchFilters {
    const filters = this.#withKinds(asked);
    const { documentStoreService: store } = this.#services;
    const collection = collectionKeyOf(filters);
    const folder = textOf(filters.folderId).trim();
    const facetIds = this.#documentIdsOfFacets(filters);
    return {
      ...filters,
      ...(collection && { collectionDocumentIds: new Set(store.listDocumentIdsInCollection(collection)) }),
      ...(folder &&
        folder !== 'all' &&
        folder !== 'root' && { folderSubtreeIds: new Set(store.listFolderSubtreeIds(folder)) }),
      ...(facetIds && { facetDocumentIds: facetIds, facetDocumentIdSet: new Set(facetIds) }),
    };
  }

  /** "Passport" is no type, but the kind of a paper within one, and asked for in the same way. */
  #withKinds(filters: SearchFilters): SearchFilters {
    const types = askedTypes(filters);
    const kinds = types.map((type) => type.replaceAll('_', ' '));
    const { documentStoreService: store } = this.#services;
    const isKind = (kind: string) =>
      !TYPES.has(kind) && store.listDocumentIdsForFacet('category', kind).length > 0;
    if (kinds.length === 0 || !kinds.every(isKind)) return filters;
    const { docType: _, docTypeFilter: __, ...others } = filters;
    return { ...others, facets: [...(filters.facets ?? []), { kind: 'category', keys: kinds }] };
  }

  /** The documents that fit every facet asked for; null when none is. */
  #documentIdsOfFacets({ facetKind, facetKey, facets }: SearchFilters): string[] | null {
    const { documentStoreService: store } = this.#services;
    const asked = [{ kind: facetKind, keys: [facetKey] }, ...(Array.isArray(facets) ? facets : [])];
    const lists = asked.flatMap((facet) => {
      const { kind, keys } = membersOf(facet);
      const wanted = (Array.isArray(keys) ? keys : []).map((key) => textOf(key).trim()).filter(Boolean);
      if (!textOf(kind).trim() || wanted.length === 0 || wanted[0]?.toLowerCase() === 'all') return [];
      return [new Set(wanted.flatMap((key) => store.listDocumentIdsForFacet(textOf(kind).trim(), key)))];
    });
    const [first, ...others] = lists;
    return first ? [...first].filter((id) => others.every((ids) => ids.has(id))) : null;
  }
}

function coverageOf({ meaning, meaningDiagnostics }: MeaningLane): WordSearchAnswer['semantic'] {
  if (meaning) return meaning.documents.length > 0 ? 'available' : 'index_empty';
  if (!meaningDiagnostics.semanticUnavailable) return 'not_needed';
  return meaningDiagnostics.semanticError === NOT_CONFIGURED ? 'not_configured' : 'unavailable';
}
