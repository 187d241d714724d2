interface Wording {
  readonly title: string;
  readonly body: string;
}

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
  [/^(?:processing|import)_failed$/, 'Open Korvano to review the failed local processing step.'],
  [/^backup/, 'Open Korvano to review your backup status.'],
  [/^/, 'Open Korvano to review the local alert.'],
];

/** What the desktop may show to anybody: nothing of the vault but the kind of the notification. */
export function privateWording(type: string): Wording {
  const first = (rules: Rules): string => rules.find(([form]) => form.test(type))?.[1] ?? '';
  return { title: first(TITLES), body: first(BODIES) };
}
