import type { Notification } from '@korvano/shared/notifications/notification.ts';

interface Wording {
  readonly title: string;
  readonly body: string;
}

/** Of several notifications that are shown as one. */
const NAMED = 3;

type Rules = readonly (readonly [RegExp, string])[];

const TITLES: Rules = [
  [/^expiry/, 'Korvano expiry reminder'],
  [/^document_reminder$/, 'Korvano reminder'],
  [/processing|metadata|index|import/, 'Korvano processing update'],
  [/^/, 'Korvano notification'],
];

const BODIES: Rules = [
  [/^expiry/, 'Open Korvano to review the expiring document.'],
  [/^document_reminder$/, 'Open Korvano to review your reminder.'],
  [/^import_queued$/, 'Korvano will process the import locally.'],
  [/^processing_ready$/, 'A document is ready to review in your vault.'],
  [/^metadata_review_needed$/, 'A document needs metadata review before it is fully trusted.'],
  [
    /^(?:processing_failed|import_(?:failed|cut_short))$/,
    'Open Korvano to review the failed local processing step.',
  ],
  [/^backup/, 'Open Korvano to review your backup status.'],
  [/^/, 'Open Korvano to review the local alert.'],
];

/** What the desktop may show to anybody: nothing of the vault but the kind of the notification. */
function privateWording(type: string): Wording {
  const first = (rules: Rules): string => rules.find(([form]) => form.test(type))?.[1] ?? '';
  return { title: first(TITLES), body: first(BODIES) };
}

/** What a notification of the desktop says: of several what they are, and how many more there are. */
export function desktopWording(notifications: readonly Notification[], isPrivate: boolean): Wording {
  const [first, ...others] = notifications;
  if (first && others.length === 0)
    return isPrivate
      ? privateWording(first.type)
      : { title: first.title, body: first.body || 'Open Korvano to review.' };
  const title = `${notifications.length} new reminders`;
  if (isPrivate) return { title: 'Korvano reminders', body: `Open Korvano to review ${title}.` };
  const named = notifications.slice(0, NAMED).map((notification) => notification.title);
  const more = notifications.length - named.length;
  return { title, body: [...named, ...(more > 0 ? [`and ${more} more`] : [])].join('\n') };
}
