import type { CredentialEntry, HealthIssue } from '@korvano/shared/bridge/credentials.ts';
import { fullNameOf } from '@korvano/shared/credentials/search/search-fields.ts';
import { typeLabel } from '@korvano/shared/credentials/search-text.ts';
import { cleanText } from '@korvano/shared/credentials/stored-values.ts';
import {
  daysUntilIsoDate,
  isWithinListHorizon,
  LIST_LIMIT,
  LOOKAHEAD_DAYS,
} from '@korvano/shared/expiry/expiry-policy.ts';
import type { CardAlert } from '@korvano/shared/reminders/reminder-item.ts';
import { hostnameOf } from '@korvano/shared/vault-field-rules/hostname.ts';
import { siteOf } from './duplicate-logins.ts';
import { cardExpiryOf } from './health.ts';

/** What other parts of the application know of items. Each field is named here: no secret follows by itself. */

/** A payment card near its end. Its dates are the last day of its last month; the title is "Payment card" without one. */
export type CardExpiryReminder = Omit<CardAlert, 'daysUntilExpiry' | 'reminderSnoozeUntil'>;

/** What a question about the whole vault may know of an item, in the shape of a document's passage. */
export interface CredentialAiMetadataEntry {
  /** `credential:` and the item's id. */
  readonly chunkId: string;
  readonly documentId: string;
  readonly document: { readonly originalName: string; readonly docType: 'credential' };
  readonly chunkIndex: -1;
  /** `credential_` and the item's type. */
  readonly fieldKey: string;
  readonly metadataLabel: string;
  readonly metadataValue: string;
  readonly aliases: readonly string[];
  readonly confidence: number;
  readonly text: string;
  readonly sectionLabel: 'Metadata';
}

/** Cards that end within so many days and those that have ended, the earliest first. */
export function cardExpiries(
  entries: readonly CredentialEntry[],
  now: Date,
  windowDays: number = LOOKAHEAD_DAYS,
  limit: number = LIST_LIMIT,
): CardExpiryReminder[] {
  const window = Number.isFinite(windowDays) ? windowDays : LOOKAHEAD_DAYS;
  const most = Number.isFinite(limit) ? limit : LIST_LIMIT;
  return entries
    .flatMap((entry): CardExpiryReminder[] => {
      const expiryDate = entry.archived ? null : cardExpiryOf(entry);
      if (!expiryDate) return [];
      const days = daysUntilIsoDate(expiryDate, now);
      if (days === null || days > window || !isWithinListHorizon(days)) return [];
      return [
        {
          id: entry.id,
          kind: 'credential',
          credentialType: 'card',
          originalName: entry.title || 'Payment card',
          cardholderName: entry.cardholderName,
          brand: entry.brand,
          docType: 'Payment Card',
          expiryDate,
          alertDate: expiryDate,
          dateKind: 'expiry',
        },
      ];
    })
    .sort((a, b) => (a.expiryDate < b.expiryDate ? -1 : a.expiryDate > b.expiryDate ? 1 : 0))
    .slice(0, Math.max(1, Math.floor(most)));
}

export function aiMetadataEntry(
  entry: CredentialEntry,
  issues: readonly HealthIssue[],
): CredentialAiMetadataEntry {
  const isSshKey = entry.type === 'ssh_key';
  const host = cleanText(isSshKey ? entry.sshHost : hostnameOf(siteOf(entry)) || entry.website, 300);
  const user = cleanText(isSshKey ? entry.sshUsername : entry.username, 300);
  const summary = [
    typeLabel(entry.type),
    entry.title,
    host,
    user && `username ${user}`,
    ...detailsOf(entry),
    flagsOf(entry, issues).join(', '),
  ]
    .filter(Boolean)
    .join(' — ');
  const id = `credential:${entry.id}`;
  return {
    chunkId: id,
    documentId: id,
    document: { originalName: entry.title, docType: 'credential' },
    chunkIndex: -1,
    fieldKey: `credential_${entry.type}`,
    metadataLabel: entry.title,
    metadataValue: summary,
    aliases: [typeLabel(entry.type), host, user].filter(Boolean),
    confidence: 0.75,
    text: summary,
    sectionLabel: 'Metadata',
  };
}

function detailsOf(entry: CredentialEntry): string[] {
  if (entry.type === 'identity')
    return [
      fullNameOf(entry),
      cleanText(entry.organization, 160),
      [entry.city, entry.state, entry.country].filter(Boolean).join(', '),
    ];
  if (entry.type === 'ssh_key')
    return [cleanText(entry.keyType, 20), cleanText(entry.fingerprint, 200), cleanText(entry.comment, 300)];
  return [];
}

function flagsOf(entry: CredentialEntry, issues: readonly HealthIssue[]): string[] {
  return [
    entry.favorite ? 'favorite' : '',
    entry.hasTotp ? 'has authenticator (TOTP)' : '',
    entry.hasNotes ? 'has notes' : '',
    entry.hasCustomFields ? 'has custom fields' : '',
    ...issues.map((issue) => issue.replaceAll('_', ' ')),
  ].filter(Boolean);
}
