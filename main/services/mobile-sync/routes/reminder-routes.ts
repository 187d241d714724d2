import type { JsonRecord } from '@korvano/shared/json/records.ts';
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
        const edit = (item: JsonRecord) => {
          const outcome = editReminder(store, item);
          counts[outcome]++;
          return outcome === 'accepted';
        };
        await decideEach(parts, pushedItems(request), edit, documentsChanged);
        const { accepted, skipped, in_past: pastRefused } = counts;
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
        const take = (item: JsonRecord) => {
          const id = takeExpiryAction(store, item);
          if (id === null) return false;
          reminderService.settleNoticesOf(id);
          // Collections show what is to be done about a date.
          if (store.getListedDocument(id)) smartOrganizationService.fileAnew(id);
          return true;
        };
        const accepted = await decideEach(parts, items, take, documentsChanged);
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
