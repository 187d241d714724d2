import { LIST_LIMIT } from '@korvano/shared/expiry/expiry-policy.ts';
import { useRef } from 'react';
import { Button } from '../../components/button.tsx';
import { EmptyState } from '../../components/empty-state.tsx';
import { LinkButton } from '../../components/link-button.tsx';
import { Notice } from '../../components/notice.tsx';
import { Page } from '../../components/page.tsx';
import { StatStrip } from '../../components/stat-strip.tsx';
import { SurfaceSection } from '../../components/surface-section.tsx';
import { useFocusAfterRemoval } from '../../components/use-focus-after-removal.ts';
import { countOf, formatCount } from '../shared/formats.ts';
import { RowsInSight } from '../shared/rows-in-sight.tsx';
import { ArchivedAlertRow, DateQuestionRow, ExpiryAlertRow, ScheduledReminderRow } from './alert-rows.tsx';
import { alertKeyOf } from './alert-words.ts';
import type { AlertsPresenter } from './use-alerts.ts';

const EXPIRED_DOCUMENTS = '/vault/search?expiry=expired&sort=expiry';

/** What ends and when, in the order in which it asks for something to be done. */
export function AlertsView(presenter: AlertsPresenter) {
  return (
    <Page title="Alerts" description="What ends in the next six months. Korvano tells you in time.">
      <AlertsBody {...presenter} />
    </Page>
  );
}

function AlertsBody(presenter: AlertsPresenter) {
  const { state, vm, actions } = presenter;
  const { lists, groups } = vm;
  const list = useRef<HTMLDivElement>(null);
  const keepFocus = useFocusAfterRemoval(list, lists?.upcoming.map(alertKeyOf), '.kvRowOpen');
  if (!lists)
    return state.error ? (
      <EmptyState
        variant="error"
        title="Your alerts cannot be shown"
        message={state.error}
        action={<Button onClick={() => void actions.load()}>Try again</Button>}
      />
    ) : (
      <EmptyState variant="loading" message="Loading your alerts…" />
    );
  const { upcoming, scheduled, archived, snoozed, truncated, endedOnArrival, isWhole } = lists;
  return (
    <>
      {upcoming.length > 0 ? (
        <StatStrip
          label="Alert counts"
          stats={groups.map(({ id, title, items }) => ({
            id,
            label: title,
            value: isWhole ? formatCount(items.length) : '…',
          }))}
        />
      ) : vm.pendingCount > 0 ? (
        <EmptyState
          icon="hourglass_empty"
          title="Your papers are still being read"
          message={`${countOf(vm.pendingCount, 'document')} to go. What ends soon appears here as it is found.`}
        />
      ) : (
        <EmptyState
          icon="event_upcoming"
          title="Nothing ends soon"
          message="Documents and payment cards appear here half a year before they end."
        />
      )}
      {truncated ? (
        <Notice tone="info">
          Only {formatCount(LIST_LIMIT)} are shown. Archive what is done to see the rest.
        </Notice>
      ) : null}
      <div ref={list} className="alertGroups">
        {vm.questions.length > 0 ? (
          <SurfaceSection
            title="Is there something to do by then?"
            description="Korvano found these dates, and is not sure what they ask of you."
            headingLevel={2}
            rows
          >
            <RowsInSight
              items={vm.questions}
              keyOf={alertKeyOf}
              wantedKey={state.focusedKey}
              renderRow={(item) => <DateQuestionRow item={item} keepFocus={keepFocus} {...presenter} />}
            />
          </SurfaceSection>
        ) : null}
        {groups.map(({ id, title, items }) =>
          items.length > 0 ? (
            <SurfaceSection key={id} title={title} headingLevel={2} rows>
              <RowsInSight
                items={items}
                keyOf={alertKeyOf}
                wantedKey={state.focusedKey}
                renderRow={(item) => <ExpiryAlertRow item={item} keepFocus={keepFocus} {...presenter} />}
              />
            </SurfaceSection>
          ) : null,
        )}
      </div>
      {endedOnArrival > 0 ? (
        <p>
          {countOf(endedOnArrival, 'document')} had ended long before {endedOnArrival === 1 ? 'it' : 'they'}{' '}
          came into your vault.{' '}
          <LinkButton variant="link" to={EXPIRED_DOCUMENTS}>
            Show what has expired
          </LinkButton>
        </p>
      ) : null}
      {scheduled.length > 0 ? (
        <SurfaceSection title="Your reminders" headingLevel={2} rows>
          <RowsInSight
            items={scheduled}
            keyOf={({ id }) => id}
            renderRow={(reminder) => <ScheduledReminderRow reminder={reminder} {...presenter} />}
          />
        </SurfaceSection>
      ) : null}
      {snoozed.length > 0 ? (
        <SurfaceSection id="alerts.snoozed" title="Snoozed" headingLevel={2} rows>
          <RowsInSight
            items={snoozed}
            keyOf={alertKeyOf}
            renderRow={(item) => <ArchivedAlertRow item={item} {...presenter} />}
          />
        </SurfaceSection>
      ) : null}
      {archived.length > 0 ? (
        <SurfaceSection
          id="alerts.archived"
          title="Archived"
          headingLevel={2}
          count={archived.length}
          collapsible
          defaultOpen={false}
          rows
        >
          <RowsInSight
            items={archived}
            keyOf={alertKeyOf}
            renderRow={(item) => <ArchivedAlertRow item={item} {...presenter} />}
          />
        </SurfaceSection>
      ) : null}
    </>
  );
}
