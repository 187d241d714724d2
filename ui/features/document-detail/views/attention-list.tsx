import { Button } from '../../../components/button.tsx';
import { Icon } from '../../../components/icon.tsx';
import { LinkButton } from '../../../components/link-button.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { renewalRoute } from '../../workspace/navigation.ts';
import type { DocumentDetailPresenter } from '../presenters/use-document-detail-page.ts';

/** What the person may want to do about the document. */
export function AttentionList({ state, vm, actions }: DocumentDetailPresenter) {
  if (vm.attentionCards.length === 0) return null;
  const isMissingField = ({ id }: { id: string }) => id.startsWith('missing_');
  const missingFields = vm.attentionCards.filter(isMissingField);
  return (
    <SurfaceSection id="document.attention" title="Needs Attention" headingLevel={2} rows>
      {vm.attentionCards
        .filter((card) => !isMissingField(card))
        .map(({ id, label, value, icon, tone }) => {
          const item = vm.actionItems.find((one) => one.id === id);
          return (
            // With another text it is another matter, such as the next part of a bill.
            <div key={`${id} ${value}`} data-removable={id} className="attentionRow" data-tone={tone}>
              <Icon name={icon} />
              <div>
                <b>{label}</b>
                <p>{value}</p>
              </div>
              {item?.action === 'open_metadata_review' ? (
                <Button variant="secondary" size="sm" onClick={() => actions.handleDetailActionItem(id)}>
                  {item.ctaLabel}
                </Button>
              ) : null}
              {item?.action === 'mark_paid' ? (
                <Button
                  variant="secondary"
                  size="sm"
                  disabled={state.pendingAction !== ''}
                  onClick={() => void actions.handleMarkPaid()}
                >
                  {item.ctaLabel}
                </Button>
              ) : null}
              {item?.action === 'start_renewal' ? (
                <LinkButton variant="secondary" size="sm" to={renewalRoute(vm.detail.id)}>
                  {item.ctaLabel}
                </LinkButton>
              ) : null}
            </div>
          );
        })}
      {missingFields.length > 0 ? (
        <ul className="attentionMissing" aria-label="Missing details">
          {missingFields.map(({ id, label, meta }) => (
            <li key={id} title={meta}>
              <Button
                variant="ghost"
                size="sm"
                leadingIcon="add"
                aria-label={`Add ${label}`}
                onClick={() => actions.handleDetailActionItem(id)}
              >
                {label}
              </Button>
            </li>
          ))}
        </ul>
      ) : null}
    </SurfaceSection>
  );
}
