import { Button } from '../../../components/button.tsx';
import { Notice } from '../../../components/notice.tsx';
import { ProgressBar } from '../../../components/progress-bar.tsx';
import { useLocalAiSetup } from '../../local-ai/local-ai-setup.tsx';
import { countOf, formatCount } from '../../shared/formats.ts';
import type { SearchHealthMessages } from '../presenters/search-health.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';

interface Finding {
  readonly title: string;
  readonly detail: string;
  /** Absent where only a set-up helps. */
  readonly repairLabel?: string;
}

/** What keeps searches from finding everything. */
export function findingsOf(health: SearchHealthMessages): readonly Finding[] {
  return [
    { title: 'Keyword search', detail: health.keywordHealth, repairLabel: 'Repair Search' },
    {
      title: 'AI search',
      detail: health.semanticHealth,
      ...(!health.isSemanticUnavailable && { repairLabel: 'Repair AI Search' }),
    },
  ].filter(({ detail }) => detail !== '');
}

export function SearchHealthPanel(presenter: SearchPresenter) {
  const { state, vm, actions } = presenter;
  const { prompt } = useLocalAiSetup();
  const findings = findingsOf(vm.health);
  return (
    <div className="searchHealth">
      {findings.map(({ title, detail, repairLabel }) => (
        <Notice
          key={title}
          tone="warning"
          title={title}
          detail={detail}
          action={
            repairLabel ? (
              <Button
                variant="secondary"
                size="sm"
                disabled={state.isRepairing || state.isPending}
                onClick={actions.repairSearch}
              >
                {state.isRepairing ? 'Repairing...' : repairLabel}
              </Button>
            ) : prompt.canBeHad ? (
              <Button variant="secondary" size="sm" onClick={prompt.openDialog}>
                Set up Local AI
              </Button>
            ) : undefined
          }
        />
      ))}
      {findings.length === 0 && !state.isRepairing ? (
        <Notice
          tone="success"
          title="Search indexes are healthy"
          detail="Keyword search and AI search are both ready. Nothing needs repairing."
        />
      ) : null}
      {state.isRepairing ? <RepairProgress {...presenter} /> : null}
      {vm.health.degraded ? (
        <Notice tone="warning" title="Search quality is limited" detail={vm.health.degraded} />
      ) : null}
    </div>
  );
}

export function RepairProgress({ state: { repair }, actions }: SearchPresenter) {
  return (
    <div className="searchRepair" role="status">
      {repair?.scanned ? (
        <ProgressBar
          label={`Checked ${formatCount(repair.processed)} of ${countOf(repair.scanned, 'document')}`}
          value={repair.processed}
          max={repair.scanned}
        />
      ) : (
        <ProgressBar label="Checking search indexes" />
      )}
      <Button
        variant="secondary"
        size="sm"
        disabled={repair?.state === 'cancelling'}
        onClick={actions.cancelRepair}
      >
        Cancel
      </Button>
    </div>
  );
}
