import type { EmailAlertsService } from '../../email-alerts/email-alerts-service.ts';
import type { SmartOrganizationService } from '../../organization/smart-organization-service.ts';
import type { ReminderService } from '../../reminders/reminder-service.ts';
import { decideEach, type EditedVault, logChange, pushedItems } from '../edits/pushed-items.ts';
import { editReminder, takeExpiryAction } from '../edits/reminder-edits.ts';
import type { SyncRoute } from '../server/sync-route.ts';

export interface ReminderRouteParts extends EditedVault {
  readonly emailAlertsService: Pick<EmailAlertsService, 'mergeAddressRecord'>;
  readonly reminderService: Pick<ReminderService, 'settleNoticesOf'>;
  readonly smartOrganizationService: Pick<SmartOrganizationService, 'fileAnew'>;
  readonly documentsChanged: () => void;
}

/** What people do on their phones about reminders and alerts. */
export function reminderRoutes(parts: ReminderRouteParts): SyncRoute[] {
  const { documentStoreService: store, documentsChanged, smartOrganizationService } = parts;
  const { emailAlertsService, reminderService } = parts;
  return [
    {
      method: 'POST',
      path: '/reminders/push',
      async handle(request) {
        const counts = { accepted: 0, skipped: 0, in_past: 0 };
        await decideEach(parts, pushedItems(request), (item) => {
          counts[editReminder(store, item)]++;
        });
        const { accepted, skipped, in_past: pastRefused } = counts;
        if (accepted > 0) documentsChanged();
        const all = { accepted, skipped: skipped + pastRefused };
        logChange(request, { ...all, past: pastRefused });
        request.answer.sealed({ ok: true, ...all, pastRefused });
      },
    },
    {
      method: 'POST',
      path: '/expiry-actions/push',
      async handle(request) {
        const items = pushedItems(request);
        let accepted = 0;
        await decideEach(parts, items, (item) => {
          const id = takeExpiryAction(store, item);
          if (id === null) return;
          accepted++;
          reminderService.settleNoticesOf(id);
          // Collections show what is to be done about a date.
          if (store.getListedDocument(id)) smartOrganizationService.fileAnew(id);
        });
        if (accepted > 0) documentsChanged();
        const counts = { accepted, skipped: items.length - accepted };
        logChange(request, counts);
        request.answer.sealed({ ok: true, ...counts });
      },
    },
    {
      method: 'POST',
      path: '/email-alerts/address',
      handle(request) {
        const record = emailAlertsService.mergeAddressRecord(request.json());
        logChange(request, { address: record.email ? 'set' : 'none' });
        request.answer.sealed({ ok: true, record });
      },
    },
  ];
}
