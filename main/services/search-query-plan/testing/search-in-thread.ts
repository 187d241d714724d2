import type { UnifiedSearchPage } from '@korvano/shared/search/unified-search.ts';
import { onTestFinished } from 'vitest';
import { deriveDbKeyFromVaultKey } from '../../../store/db/database-key.ts';
import { openTestStore } from '../../../store/testing/test-store.ts';
import { createSearchTasks } from '../../keyword-search/search-tasks.ts';
import type { FoundByMeaning } from '../../meaning/found-by-meaning.ts';
import type { PreparedSearch, SearchWorkerResult } from '../desktop-search-messages.ts';
import { type AskMain, runDesktopSearch } from '../run-desktop-search.ts';
import { type Paper, storePaper } from './searched-vault.ts';

const KEY = 7;

/** Whole searches over a vault with these papers, carried out here and not in a thread of their own, without a model. */
export function searchPapers(
  papers: readonly Paper[],
  {
    now = new Date('2027-02-10T12:00:00Z'),
    timezone = 'UTC',
    meaning,
  }: {
    readonly now?: Date;
    readonly timezone?: string;
    /** What a model would find near each search. */
    readonly meaning?: FoundByMeaning;
  } = {},
) {
  const { store } = openTestStore(deriveDbKeyFromVaultKey(new Uint8Array(32).fill(KEY)));
  onTestFinished(() => store.close());
  for (const paper of papers) storePaper(store, paper);
  const tasks = createSearchTasks(store.db);
  const search = (query: string, more: Partial<PreparedSearch> = {}): Promise<SearchWorkerResult> => {
    const request: PreparedSearch = {
      query,
      limit: 50,
      offset: 0,
      sort: 'relevance',
      searchWords: false,
      filters: {},
      ...more,
    };
    const ask = (async (call: string, asked: never) => {
      if (call !== 'searchWords') throw new Error('No model is there');
      return tasks.names({ ...(asked as object), filters: request.filters, now, meaning } as never);
    }) as AskMain;
    return runDesktopSearch(
      {
        request,
        database: { path: store.dbPath, vaultKey: new Uint8Array(32).fill(KEY) },
        canComplete: false,
        now: now.toISOString(),
        timezone,
      },
      ask,
    );
  };
  return { store, search };
}

/** What was found, and after a bar what only may fit, each by its id. */
export function foundBy(answer: SearchWorkerResult): string {
  const idsOf = (isMeant: (one: UnifiedSearchPage['results'][number]) => boolean) =>
    (answer.results as UnifiedSearchPage['results'])
      .filter(isMeant)
      .map(({ id }) => id)
      .join(' ');
  const fitting = idsOf(({ isPossible }) => !isPossible);
  const possible = idsOf(({ isPossible }) => isPossible);
  return possible ? `${fitting} | ${possible}`.trim() : fitting;
}
