import { useLayoutEffect, useRef, useState } from 'react';
import { readStored, writeStored } from '../../../api/device-storage.ts';
import { Banner } from '../../../components/banner.tsx';
import { Button } from '../../../components/button.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { BANNER_PRIORITY, TopBannerStack } from '../../../components/top-banner-stack.tsx';
import { useLocalAiSetup } from '../../local-ai/local-ai-setup.tsx';
import type { SearchPresenter } from '../presenters/use-search-page.ts';
import { RepairProgress } from './search-health-panel.tsx';

const DISMISSED_KEY = 'korvano.notice.aiSearchOff';

/** Says when searches can't find everything, and the way to mend that. */
export function SearchHealthBanner(presenter: SearchPresenter) {
  const { state, vm } = presenter;
  const { keywordHealth, semanticHealth, isSemanticUnavailable } = vm.health;
  const message = keywordHealth || semanticHealth;
  const isOnlyOff = isSemanticUnavailable && !keywordHealth;
  // The open panel says the same, and more of it.
  const banner =
    !message || state.openTool === 'health' ? null : isOnlyOff ? (
      <AiSearchOffBanner>{message}</AiSearchOffBanner>
    ) : (
      <RepairBanner {...presenter}>{message}</RepairBanner>
    );
  const isRepairShown = state.isRepairing && state.openTool !== 'health';
  useSteadyPage(`${banner && message} ${isRepairShown}`);
  return (
    <TopBannerStack
      banners={[
        { key: 'search-health', priority: BANNER_PRIORITY.setup, node: banner },
        {
          key: 'search-repair',
          priority: BANNER_PRIORITY.setup,
          node: isRepairShown ? (
            <div className="searchRepairStrip">
              <RepairProgress {...presenter} />
            </div>
          ) : null,
        },
      ]}
    />
  );
}

/**
 * How complete the index is becomes known while somebody reads the results. Further down the page nothing moves when
 * something else is `shown` above it; a page that shows its beginning goes on showing it.
 */
function useSteadyPage(shown: string): void {
  const height = useRef<number>(undefined);
  // Measured whenever something else is shown.
  useLayoutEffect(() => {
    const page = document.querySelector('.kvFrameMain');
    const next = document.querySelector<HTMLElement>('.kvTopBanners')?.offsetHeight ?? 0;
    if (page && page.scrollTop > 0 && height.current !== undefined) page.scrollTop += next - height.current;
    height.current = next;
  }, [shown]);
}

function RepairBanner({ state, actions, children }: SearchPresenter & { children: string }) {
  return (
    <Banner
      tone="warning"
      icon="manage_search"
      label="Search needs repair"
      action={
        <Button variant="secondary" size="sm" disabled={state.isRepairing} onClick={actions.repairSearch}>
          {state.isRepairing ? 'Repairing...' : 'Repair Search'}
        </Button>
      }
    >
      {children}
    </Banner>
  );
}

/** Nothing is broken, so whoever doesn't want it is told once. */
function AiSearchOffBanner({ children }: { children: string }) {
  const { prompt } = useLocalAiSetup();
  const [isDismissed, setDismissed] = useState(() => readStored(DISMISSED_KEY) === true);
  if (isDismissed || !prompt.canBeHad) return null;
  return (
    <Banner
      tone="neutral"
      icon="manage_search"
      label="AI search is off"
      action={
        <Button variant="secondary" size="sm" onClick={prompt.openDialog}>
          Set up Local AI
        </Button>
      }
      dismiss={
        <IconButton
          icon="close"
          size="sm"
          label="Dismiss"
          onClick={() => {
            setDismissed(true);
            writeStored(DISMISSED_KEY, true);
          }}
        />
      }
    >
      {children}
    </Banner>
  );
}
