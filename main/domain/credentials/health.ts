/*
 * Finds what is wrong with the items in use and sums it up. Issues that an item shows by itself
 * come from a table of rules; reuse and duplicates need all items, so their sets are built before
 * the loop that asks them. The time is passed in, which keeps the result the same for the same
 * input.
 */
import type {
  CredentialEntry,
  CredentialHealth,
  CredentialHealthItem,
  HealthIssue,
} from '@korvano/shared/bridge/credentials.ts';
import {
  cardExpirationIso,
  daysUntilIsoDate,
  isWithinListHorizon,
} from '@korvano/shared/expiry/expiry-policy.ts';
import { groupDuplicateLogins } from './duplicate-logins.ts';
import { WEAK_PASSWORD_SCORE } from './password-score.ts';

const STALE_AFTER_MS = 365 * 86_400_000;

/** What an item shows by itself, in the order in which its issues are listed. */
const ISSUE_RULES: readonly (readonly [HealthIssue, (entry: CredentialEntry, now: Date) => boolean])[] = [
  [
    'weak_password',
    (entry) => entry.hasPassword && entry.passwordScore !== null && entry.passwordScore < WEAK_PASSWORD_SCORE,
  ],
  ['missing_password', (entry) => entry.type === 'login' && !entry.hasPassword],
  ['missing_username', (entry) => entry.type === 'login' && !entry.username],
  ['insecure_uri', hasInsecureUri],
  ['stale', (entry, now) => isStale(entry.updatedAt, now)],
  [
    'unprotected_private_key',
    (entry) => entry.type === 'ssh_key' && entry.hasPrivateKey && !entry.hasPassphrase,
  ],
  [
    'expiring_card',
    (entry, now) => entry.type === 'card' && isWithinListHorizon(daysUntilIsoDate(cardExpiryOf(entry), now)),
  ],
];

/** The last day of a payment card, as YYYY-MM-DD. */
export function cardExpiryOf(entry: CredentialEntry): string | null {
  // Half a date gives no last day, so such a card has nothing to count down to.
  if (entry.type !== 'card' || !entry.expiryMonth || !entry.expiryYear) return null;
  return cardExpirationIso(entry.expiryMonth, entry.expiryYear);
}

export function hasInsecureUri(entry: Pick<CredentialEntry, 'uris'>): boolean {
  return entry.uris.some((uri) => /^http:\/\//i.test(uri));
}

/** A time that cannot be read is never stale. */
export function isStale(updatedAt: string, now: Date): boolean {
  // An unreadable time parses to NaN, and every comparison with NaN is false. Exactly 365 days are
  // not stale yet.
  return now.getTime() - Date.parse(updatedAt) > STALE_AFTER_MS;
}

/** What is wrong with the live items. Archived ones are left out. */
export function healthReportOf(live: readonly CredentialEntry[], now: Date): CredentialHealth {
  // This has to come before the comparisons, or an archived copy would mark its live twin as
  // reused or duplicate.
  const entries = live.filter((entry) => !entry.archived);
  const shared = groupDuplicateLogins(entries).flatMap((group) => group.entries);
  const duplicates = new Set(shared.map(({ id }) => id));
  const reused = reusedDigests(entries);
  const items: CredentialHealthItem[] = [];
  for (const entry of entries) {
    const issues: HealthIssue[] = [];
    // The order of the table is the order of the issues; the two that come from comparing follow.
    for (const [issue, applies] of ISSUE_RULES) if (applies(entry, now)) issues.push(issue);
    // The empty text stands for a missing digest and matches nothing, since `reusedDigests` skips
    // empty ones.
    if (entry.hasPassword && reused.has(entry.passwordDigest ?? '')) issues.push('reused_password');
    if (duplicates.has(entry.id)) issues.push('duplicate_login');
    if (issues.length === 0) continue;
    const { id, title, type, username, website, passwordScore } = entry;
    items.push({ id, title, type, username, website, score: passwordScore, issues });
  }
  return {
    generatedAt: now.toISOString(),
    totalEntries: entries.length,
    atRiskEntries: items.length,
    issueCounts: countIssues(items),
    items,
  };
}

function reusedDigests(entries: readonly CredentialEntry[]): ReadonlySet<string> {
  const seen = new Set<string>();
  const reused = new Set<string>();
  for (const { hasPassword, passwordDigest } of entries) {
    if (!hasPassword || !passwordDigest) continue;
    // Asks before it adds, so a first sighting is not yet a reuse: a, b, a gives only a.
    if (seen.has(passwordDigest)) reused.add(passwordDigest);
    seen.add(passwordDigest);
  }
  return reused;
}

function countIssues(items: readonly CredentialHealthItem[]): CredentialHealth['issueCounts'] {
  const counts: Partial<Record<HealthIssue, number>> = {};
  // An item with two issues counts twice here but once in `atRiskEntries`. An issue that nobody
  // has is absent, not zero.
  for (const issue of items.flatMap((item) => item.issues)) counts[issue] = (counts[issue] ?? 0) + 1;
  return counts;
}
