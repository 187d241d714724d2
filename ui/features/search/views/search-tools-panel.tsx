import { useRef } from 'react';
import { Badge } from '../../../components/badge.tsx';
import { Button } from '../../../components/button.tsx';
import { DisclosurePopup } from '../../../components/disclosure-popup.tsx';
import { IconButton } from '../../../components/icon-button.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { closePopups, useDetailsPopup } from '../../shared/popups.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';
import type { SearchTool } from '../presenters/use-search-tools.ts';
import { ResultInsights } from './result-insights.tsx';
import { SavedSearches } from './saved-searches.tsx';
import { findingsOf, SearchHealthPanel } from './search-health-panel.tsx';

const TOOLS = {
  saved: {
    title: 'Saved searches',
    icon: 'bookmark',
    description: 'Searches that you come back to, with their filters.',
    Body: SavedSearches,
  },
  insights: {
    title: 'Result insights',
    icon: 'analytics',
    description: 'What all results have in common, not only those in sight.',
    Body: ResultInsights,
  },
  health: {
    title: 'Search health',
    icon: 'health_and_safety',
    description: 'Whether searches can find everything in your vault.',
    Body: SearchHealthPanel,
  },
} as const;

/** Opens the tools that are needed now and then. */
export function SearchUtilitiesMenu({ actions }: Pick<SearchPresenter, 'actions'>) {
  const popup = useRef<HTMLDetailsElement>(null);
  const popupProps = useDetailsPopup(popup, 'search-result-utilities');
  return (
    <DisclosurePopup label="More search result options" ref={popup} {...popupProps}>
      {Object.entries(TOOLS).map(([tool, { title, icon }]) => (
        <Button
          key={tool}
          variant="ghost"
          leadingIcon={icon}
          onClick={() => {
            closePopups();
            actions.toggleTool(tool as SearchTool);
          }}
        >
          {title}
        </Button>
      ))}
    </DisclosurePopup>
  );
}

/** The tool that is open, above the results. */
export function SearchToolsPanel(presenter: SearchPresenter) {
  const { state, vm, actions } = presenter;
  const { openTool } = state;
  if (!openTool) return null;
  const { title, icon: _icon, description, Body } = TOOLS[openTool];
  return (
    <SurfaceSection
      id={`vault.search-tools.${openTool}`}
      title={title}
      headingLevel={2}
      description={description}
      padded={openTool !== 'saved'}
      count={openTool === 'saved' && vm.savedViews.length > 0 ? vm.savedViews.length : undefined}
      titleBadge={openTool === 'health' ? <HealthBadge vm={vm} /> : null}
      actions={
        <IconButton
          icon="close"
          size="sm"
          label={`Close ${title}`}
          onClick={() => actions.toggleTool(openTool)}
        />
      }
    >
      <Body {...presenter} />
    </SurfaceSection>
  );
}

function HealthBadge({ vm }: Pick<SearchPresenter, 'vm'>) {
  const count = findingsOf(vm.health).length;
  return count > 0 ? <Badge tone="warning">{count} to fix</Badge> : <Badge tone="success">Healthy</Badge>;
}
