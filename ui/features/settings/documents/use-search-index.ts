import type { SearchRepairStatus } from '@korvano/shared/bridge/maintenance-jobs.ts';
import type { SearchHealth } from '@korvano/shared/search/search-health.ts';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { MODELS_READY_EVENT } from '../../local-ai/use-local-ai-setup-prompt.ts';
import { runAction } from '../../shared/run-action.ts';
import { useNotifier } from '../../shared/toasts.ts';
import { useLatest } from '../../shared/use-latest.ts';
import { describeSearchIndexHealth, type LoadState } from './search-index-health.ts';

const POLL_MS = 400;
/** What is missing is made up for by itself meanwhile. */
const GAPS_POLL_MS = 10_000;

/** Where a page is about something else, what was learned so recently will do. */
const FRESH_MS = 60_000;
/** In which that page is drawn, and has the processor to itself. */
const PAGE_FIRST_MS = 600;

/** What was known last, so that a page that shows it doesn't move once it is known again. */
let lastHealth: SearchHealth | null = null;
let lastHealthAt = Number.NEGATIVE_INFINITY;

/** With the lock nothing of the vault stays behind, and another one may be opened next. */
export function forgetSearchHealth(): void {
  lastHealth = null;
  lastHealthAt = Number.NEGATIVE_INFINITY;
}

export interface SearchIndexOptions {
  /**
   * Looking through the index of a large vault is work, and holds up the searches that follow. A page that is about
   * something else does without until it is `shown`, and then for as long as the last look is fresh.
   */
  readonly aside?: 'drawing' | 'shown';
  /** Called when a repair has ended under the eyes of the person, with what is known of the index since. */
  readonly onRepaired?: (status: SearchRepairStatus, health: SearchHealth | null) => void;
}

/** How complete the search index is, and its repair, which goes on while the person is elsewhere. */
export function useSearchIndex({ aside, onRepaired }: SearchIndexOptions = {}) {
  const { showError } = useNotifier();
  const [health, setHealth] = useState(lastHealth);
  const [loadState, setLoadState] = useState<LoadState>('loading');
  const [repair, setRepair] = useState<SearchRepairStatus | null>(null);
  const isShown = useRef(true);
  const latestOnRepaired = useLatest(onRepaired);

  const loadHealth = useCallback(
    () =>
      getBridge()
        .vault.getSearchHealth()
        .then(
          (loaded) => {
            lastHealth = loaded;
            lastHealthAt = performance.now();
            setHealth(loaded);
            setLoadState('ready');
            return loaded;
          },
          () => {
            setLoadState('error');
            return null;
          },
        ),
    [],
  );

  const follow = useCallback(
    async (started: SearchRepairStatus) => {
      let status = started;
      while (isShown.current && isRunning(status)) {
        setRepair(status);
        await new Promise((done) => setTimeout(done, POLL_MS));
        status = await getBridge().maintenance.getSearchRepairStatus(status.jobId);
      }
      setRepair(status);
      const loaded = await loadHealth();
      if (isShown.current && !isRunning(status)) latestOnRepaired.current?.(status, loaded);
    },
    [loadHealth, latestOnRepaired],
  );

  useEffect(() => {
    isShown.current = true;
    // One may have been started before the person came here.
    getBridge()
      .maintenance.getSearchRepairStatus()
      .then((status) => (isRunning(status) ? follow(status) : undefined))
      .catch(() => {});
    return () => {
      isShown.current = false;
    };
  }, [follow]);

  useEffect(() => {
    if (!aside) return void loadHealth();
    if (aside === 'drawing' || performance.now() - lastHealthAt < FRESH_MS) return;
    const timer = setTimeout(() => void loadHealth(), PAGE_FIRST_MS);
    return () => clearTimeout(timer);
  }, [aside, loadHealth]);

  useEffect(() => {
    const loadAgain = () => void loadHealth();
    window.addEventListener(MODELS_READY_EVENT, loadAgain);
    return () => window.removeEventListener(MODELS_READY_EVENT, loadAgain);
  }, [loadHealth]);

  useEffect(() => {
    if (health === null || !health.semanticAvailable || health.ok) return;
    const timer = setTimeout(() => void loadHealth(), GAPS_POLL_MS);
    return () => clearTimeout(timer);
  }, [health, loadHealth]);

  return {
    health,
    verdict: describeSearchIndexHealth(health, loadState),
    repair,
    isRepairing: isRunning(repair),
    handleRepairSearchInfrastructure: () =>
      runAction({
        action: async () => follow(await getBridge().maintenance.startSearchRepair()),
        fallbackError: 'Could not repair the search index.',
        onError: (_failure, message) => showError(message),
      }),
    handleCancelSearchRepair: () =>
      runAction({
        action: async () => {
          if (repair) setRepair((await getBridge().maintenance.cancelSearchRepair(repair.jobId)).status);
        },
        fallbackError: 'Could not stop the repair.',
        onError: (_failure, message) => showError(message),
      }),
  };
}

export type SearchIndex = ReturnType<typeof useSearchIndex>;

const isRunning = (status: SearchRepairStatus | null): boolean =>
  status?.state === 'running' || status?.state === 'cancelling';
