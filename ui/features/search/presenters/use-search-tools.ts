import type { UnifiedSearchAnswer } from '@korvano/shared/search/unified-search.ts';
import { useState } from 'react';
import { useSearchIndex } from '../../settings/documents/use-search-index.ts';
import { useNotifier } from '../../shared/toasts.ts';
import type { AskedSearch } from './search-address.ts';
import { describeSearchHealth, describeSearchRepairOutcome } from './search-health.ts';
import { useSavedViews } from './use-saved-views.ts';

/** What may stand open above the results. */
export type SearchTool = 'saved' | 'insights' | 'health';

export interface SearchToolsOptions {
  readonly asked: AskedSearch;
  readonly answer: UnifiedSearchAnswer | null;
  /** Whether the person waits for an answer. */
  readonly isPending: boolean;
  readonly searchAgain: () => Promise<unknown>;
}

/** The searches that are kept, what lies behind the results, and whether searches can find everything. */
export function useSearchTools({ asked, answer, isPending, searchAgain }: SearchToolsOptions) {
  const { showSuccess, showError } = useNotifier();
  const [openTool, setOpenTool] = useState<SearchTool | null>(null);
  const { savedViews, savedViewsError, savedAs, ...views } = useSavedViews(asked);
  const index = useSearchIndex({
    aside: isPending ? 'drawing' : 'shown',
    onRepaired: (status, health) => {
      if (status.state === 'failed') return void showError(status.errors[0] ?? 'Could not repair search.');
      showSuccess(describeSearchRepairOutcome(status, health));
      void searchAgain();
    },
  });
  return {
    state: { openTool, isRepairing: index.isRepairing, repair: index.repair },
    vm: { savedViews, savedViewsError, savedAs, health: describeSearchHealth(index.health, answer) },
    actions: {
      ...views,
      /** Opens a tool in the place of another; the open one closes. */
      toggleTool: (tool: SearchTool) => setOpenTool(tool === openTool ? null : tool),
      repairSearch: () => void index.handleRepairSearchInfrastructure(),
      cancelRepair: () => {
        showSuccess('Stopping search repair after the current document.');
        void index.handleCancelSearchRepair();
      },
    },
  };
}
