import type { SearchCoverage } from '@korvano/shared/search/unified-search.ts';
import type { AppliedFilter } from '../../domain/search-query-plan/search-plan.ts';
import type { SearchHit } from '../../domain/unified-search/searchable-document.ts';
import { EXECUTABLE_STATUSES, type SearchEngineResult } from './engine-result.ts';
import type { SearchEngine } from './search-engine.ts';

/** What a screen shows of the current search. */
export interface SearchSessionState {
  readonly state: 'idle' | 'searching' | 'results' | 'clarify' | 'unsupported' | 'error';
  readonly mode: 'interpreted' | 'keywords';
  readonly query: string;
  readonly results: readonly SearchHit[];
  readonly filters: readonly AppliedFilter[];
  readonly coverage: Partial<SearchCoverage>;
  /** Whether the person may have the words searched as they stand. */
  readonly canSearchWords: boolean;
  readonly reason: string;
  readonly message: string;
  readonly choices: readonly string[];
}

/** Presents the searches of an engine in the same process: a new one ends the one before, whose late answer is dropped. */
export interface SearchSession {
  /** Rejects only once the session is disposed; resolves with nothing for a search that was overtaken. */
  submit(query: string): Promise<SearchSessionState | undefined>;
  /** Searches for the words of a query that was not understood; false when there is none. */
  searchWords(): Promise<SearchSessionState | undefined> | false;
  getState(): SearchSessionState;
  cancel(): void;
  dispose(): void;
}

const IDLE: SearchSessionState = {
  state: 'idle',
  mode: 'interpreted',
  query: '',
  results: [],
  filters: [],
  coverage: {},
  canSearchWords: false,
  reason: '',
  message: '',
  choices: [],
};
const UNSUPPORTED = 'This request is not supported by document search.';
const FAILED = 'Search is unavailable. Please try again.';
const CLARIFICATIONS: Readonly<Record<string, string>> = {
  no_terms: 'Type a word to look for.',
  ambiguous_relationship: 'Do you mean papers that belong to this person, or papers that they sent?',
  ambiguous_date: 'Which day do you mean? Say it with its month and year.',
  query_extraction_unavailable:
    'This search was not understood. Search for its words, or say it another way.',
};
const CLARIFY = 'Part of this search was not understood. Say it another way, or search for its words.';

export function createSearchSession({
  engine,
  onChange = () => {},
}: {
  readonly engine: Pick<SearchEngine, 'search' | 'searchWords'>;
  readonly onChange?: (state: SearchSessionState) => void;
}): SearchSession {
  if (typeof engine?.search !== 'function' || typeof onChange !== 'function')
    throw new Error('Search engine and callback required');
  let current = IDLE;
  let running: AbortController | null = null;
  let isDisposed = false;

  const publish = (state: SearchSessionState) => {
    current = structuredClone(state);
    onChange(structuredClone(state));
    return structuredClone(state);
  };
  const stop = () => {
    running?.abort();
    running = null;
  };
  const run = async (query: string, mode: SearchSessionState['mode']) => {
    if (isDisposed) throw new Error('Search session disposed');
    stop();
    const own = new AbortController();
    running = own;
    const { signal } = own;
    const begun: SearchSessionState = { ...IDLE, state: 'searching', mode, query };
    publish(begun);
    try {
      const result =
        mode === 'keywords'
          ? await engine.searchWords(query, { signal, confirmed: true })
          : await engine.search(query, { signal });
      return signal.aborted ? undefined : publish({ ...begun, ...shown(result) });
    } catch {
      return signal.aborted ? undefined : publish({ ...begun, state: 'error', message: FAILED });
    }
  };

  return {
    submit: (query) => run(query, 'interpreted'),
    searchWords: () =>
      current.state === 'clarify' && current.canSearchWords ? run(current.query, 'keywords') : false,
    getState: () => structuredClone(current),
    cancel() {
      stop();
      if (!isDisposed) publish(IDLE);
    },
    dispose() {
      stop();
      isDisposed = true;
    },
  };
}

function shown(result: SearchEngineResult): Partial<SearchSessionState> {
  const { status, results, validation, coverage, fallback, reason = '', choices = [] } = result;
  const state = EXECUTABLE_STATUSES.has(status)
    ? 'results'
    : status === 'clarify'
      ? 'clarify'
      : 'unsupported';
  const messages = { results: '', clarify: CLARIFICATIONS[reason] ?? CLARIFY, unsupported: UNSUPPORTED };
  return {
    state,
    results,
    filters: validation && 'appliedFilters' in validation ? validation.appliedFilters : [],
    coverage,
    canSearchWords: state === 'clarify' && fallback?.action === 'search_words',
    reason,
    message: messages[state],
    choices,
  };
}
