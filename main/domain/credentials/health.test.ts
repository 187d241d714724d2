/*
 * Checks the health report and what is built on it or beside it: suggestions, the list of expiring
 * cards and the text that describes an item for questions. All of it is measured against one fixed
 * time, so that ages and expiry dates don't depend on the day of the run. Ids are the positions in
 * the list, which lets a result be traced to its item.
 */
import type { CredentialEntry } from '@korvano/shared/bridge/credentials.ts';
import { testEntry } from '@korvano/shared/credentials/test-entry.ts';
import { describe, expect, it } from 'vitest';
import { groupDuplicateLogins } from './duplicate-logins.ts';
import { healthReportOf } from './health.ts';
import { organizationOf } from './organization.ts';
import { aiMetadataEntry, cardExpiries } from './vault-feeds.ts';

/**
 * Months count from zero, so this is noon on 15 June 2026, local time.
 */
const NOW = new Date(2026, 5, 15, 12);
/**
 * Spread into each entry, or an old default date could add `stale` to the expected issues.
 */
const fresh = { updatedAt: NOW.toISOString() };

const entriesOf = (fields: readonly Partial<CredentialEntry>[]) =>
  fields.map((each, index) => testEntry({ id: `${index}`, ...fresh, ...each }));

/**
 * The report leaves out items without issues; the empty list puts them back, so results line up
 * with the input.
 */
const issuesOf = (...fields: Partial<CredentialEntry>[]) => {
  const { items } = healthReportOf(entriesOf(fields), NOW);
  return fields.map((_, index) => items.find(({ id }) => id === `${index}`)?.issues ?? []);
};

/**
 * Has no issue by itself, so whatever a test finds comes from what it changed.
 */
const LOGIN = { username: 'anna', hasPassword: true, passwordScore: 90 };

describe('the health report', () => {
  it('names what is wrong with an item', () => {
    // The pairs lie on both sides of a limit. 366 days are stale and exactly 365 are not. A card
    // that ends on 30 November is 168 days away and listed, one that ends on 31 December is 199
    // days away and not. The card of May is already over and is listed too.
    expect(
      issuesOf(
        { ...LOGIN, passwordScore: 69 },
        {},
        { ...LOGIN, website: 'HTTP://shop.example' },
        { ...LOGIN, updatedAt: new Date(NOW.getTime() - 366 * 86_400_000).toISOString() },
        { ...LOGIN, updatedAt: new Date(NOW.getTime() - 365 * 86_400_000).toISOString() },
        { type: 'ssh_key', hasPrivateKey: true },
        { type: 'card', expiryMonth: '5', expiryYear: '26' },
        { type: 'card', expiryMonth: '12', expiryYear: '2026' },
        { type: 'card', expiryMonth: '11', expiryYear: '2026' },
      ),
    ).toEqual([
      ['weak_password'],
      ['missing_password', 'missing_username'],
      ['insecure_uri'],
      ['stale'],
      [],
      ['unprotected_private_key'],
      ['expiring_card'],
      [],
      ['expiring_card'],
    ]);
  });

  it('compares items that are in use', () => {
    const shared = { ...LOGIN, passwordDigest: 'same' };
    expect(issuesOf(shared, shared, LOGIN)).toEqual([['reused_password'], ['reused_password'], []]);
    // The archived twin leaves before the comparison, so the live one is alone with its password.
    expect(issuesOf(shared, { ...shared, archived: true })).toEqual([[], []]);
    const account = { ...LOGIN, website: 'https://www.my-shop.example/login', username: 'Anna' };
    const again = { ...LOGIN, website: 'MY-SHOP.example' };
    expect(issuesOf(account, again)).toEqual([['duplicate_login'], ['duplicate_login']]);
    expect(groupDuplicateLogins(entriesOf([account, again]))).toMatchObject([{ domain: 'my-shop.example' }]);
    expect(issuesOf({ ...account, username: 'Ольга' }, { ...again, username: 'Иван' })).toEqual([[], []]);
  });
});

it('suggests at most twelve things, the urgent ones first, and leads to the very item', () => {
  // The incomplete item is last, so its place at the top of the suggestions comes from urgency and
  // not from order.
  const entries = entriesOf([...Array(11).fill(LOGIN), { title: 'Shop' }]);
  const health = healthReportOf(entries, NOW);
  const { cards, suggestions } = organizationOf({ entries, health, duplicateGroups: [] });
  expect(suggestions).toHaveLength(12);
  expect(suggestions.slice(0, 3).map(({ type, entryId }) => [type, entryId])).toEqual([
    ['add_username', '11'],
    ['add_password', '11'],
    ['enable_totp', '0'],
  ]);
  // Counts are compared by position, so a card that is added or moved changes this list.
  expect(cards.map(({ count }) => count)).toEqual([12, 1, 0, 0, 0, 12, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0]);
  expect(cards[1]).toMatchObject({ tone: 'warning', filter: 'needs_review' });
});

it('lists cards near their end, overdue ones first', () => {
  const card = (expiryMonth: string, expiryYear: string) => ({
    type: 'card' as const,
    expiryMonth,
    expiryYear,
  });
  // December is too far off, there is no month 13, and the archived card is left out although July
  // is near.
  const entries = entriesOf([
    card('9', '26'),
    card('5', '26'),
    card('12', '26'),
    card('13', '26'),
    { ...card('7', '26'), archived: true },
  ]);
  expect(cardExpiries(entries, NOW).map(({ expiryDate }) => expiryDate)).toEqual([
    '2026-05-31',
    '2026-09-30',
  ]);
  expect(cardExpiries(entries, NOW, 30, 0)).toHaveLength(1);
});

it('tells a question about the vault what is open of an item', () => {
  const entry = testEntry({
    type: 'identity',
    title: 'Anna',
    firstName: 'Anna',
    lastName: 'Berg',
    city: 'Bergen',
    country: 'NO',
    ssn: '010190',
    passportNumber: 'X123',
    hasNotes: true,
  });
  const fed = aiMetadataEntry(entry, ['stale']);
  expect(fed.metadataValue).toBe('identity — Anna — Anna Berg — Bergen, NO — has notes, stale');
  // Searches the whole result, so a number that slipped into another member would fail as well.
  expect(JSON.stringify(fed)).not.toMatch(/010190|X123/);
});
