import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import type { DocumentDetailPresenter } from '../presenters/use-document-detail-page.ts';

/** What the person may want to do about the document. */
export function AttentionList({ vm, actions }: DocumentDetailPresenter) {
  if (vm.attentionCards.length === 0) return null;
  return (
    <SurfaceSection id="document.attention" title="Needs Attention" headingLevel={2} rows>
      {vm.attentionCards.map(({ id, label, value, icon, tone }) => {
        const item = vm.actionItems.find((one) => one.id === id);
        const canReview = id.startsWith('missing_') || item?.action === 'open_metadata_review';
        return (
          <div key={id} className="attentionRow" data-tone={tone}>
            <Icon name={icon} />
            <p>
              <b>{label}</b>
              <span>{value}</span>
            </p>
            {canReview ? (
              <Button
                variant="secondary"
                size="sm"
                onClick={() => actions.handleDetailActionItem({ id, action: 'open_metadata_review' })}
              >
                {item?.ctaLabel ?? 'Add'}
              </Button>
            ) : null}
          </div>
        );
      })}
    </SurfaceSection>
  );
}
