import { Icon } from '../../../components/icon.tsx';
import type { OverviewCard } from '../overview/overview-cards.ts';

/** The document at a glance. */
export function SummaryCards({ cards }: { cards: readonly OverviewCard[] }) {
  if (cards.length === 0) return null;
  return (
    <dl className="summaryCards" aria-label="At a glance">
      {cards.map(({ id, label, value, icon, tone, meta }) => (
        <div key={id} data-tone={tone}>
          <dt>
            <Icon name={icon} />
            {label}
          </dt>
          <dd>{value}</dd>
          {meta ? <dd className="summaryCardMeta">{meta}</dd> : null}
        </div>
      ))}
    </dl>
  );
}
