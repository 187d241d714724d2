import { Button } from '../../../components/button.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { ISSUE_CODES, issueChipOf } from '../issue-labels.ts';
import type { CredentialPieces } from '../presenters/use-credential-vault.ts';

interface HealthRingProps extends Pick<CredentialPieces, 'vm' | 'actions'> {
  readonly onTypeFilterChange: (typeId: string) => void;
}

const CIRCUMFERENCE = 282.7;

/** How well the stored items are kept, and what there is to mend. */
export function SecurityHealthRing({ vm, actions, onTypeFilterChange }: HealthRingProps) {
  const score = Number.isFinite(vm.vaultHealthScore) ? vm.vaultHealthScore : 100;
  const tone = score >= 85 ? 'good' : score >= 60 ? 'warn' : 'bad';
  const atRisk = vm.healthReport?.atRiskEntries ?? 0;
  const counts = vm.aggregateIssueCounts;
  const chips = ISSUE_CODES.filter((issue) => (counts[issue] ?? 0) > 0);
  return (
    <SurfaceSection eyebrow="Vault Items" title="Security Health" headingLevel={2} padded>
      <div className="credentialHealth" data-tone={tone}>
        <span className="credentialRing">
          <svg viewBox="0 0 100 100" aria-hidden="true">
            <circle cx="50" cy="50" r="45" />
            <circle
              cx="50"
              cy="50"
              r="45"
              strokeDasharray={`${(Math.min(100, Math.max(0, score)) / 100) * CIRCUMFERENCE} ${CIRCUMFERENCE}`}
            />
          </svg>
          <b aria-hidden="true">{score}</b>
          <span className="kvVisuallyHidden">Security health score {score} out of 100</span>
        </span>
        {atRisk === 0 ? (
          <p>No issues</p>
        ) : (
          <Button
            variant="link"
            onClick={() => {
              onTypeFilterChange('');
              actions.handleSetActiveView('security');
            }}
          >
            {atRisk === 1 ? '1 item needs attention' : `${atRisk} items need attention`}
          </Button>
        )}
      </div>
      {chips.length > 0 ? (
        <div className="credentialChips">
          {chips.map((issue) => (
            <Button
              key={issue}
              variant="ghost"
              size="sm"
              onClick={() => {
                // The items of all types were counted.
                onTypeFilterChange('');
                actions.handleCredentialFilterChange(issue);
              }}
            >
              {issueChipOf(issue, counts[issue] ?? 0)}
            </Button>
          ))}
        </div>
      ) : null}
    </SurfaceSection>
  );
}
