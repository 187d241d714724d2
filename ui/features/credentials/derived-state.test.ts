/*
 * Checks the pure functions that turn credential data into what the list screen shows: visible
 * entries, health score, summary cards, search filters and section layout. Small builders supply
 * partial records, and `derive` fills in neutral inputs so that a case names just what it varies.
 * Nothing is rendered or mocked, and no state passes between cases.
 */
import type {
  CredentialHealthItem,
  CredentialListItem,
  CredentialSummary,
  HealthIssue,
} from '@korvano/shared/bridge/credentials.ts';
import { describe, expect, it } from 'vitest';
import { type DerivedStateInputs, deriveCredentialState } from './presenters/derived-state.ts';
import { filtersForCredentialSearch } from './presenters/search-filters.ts';
import { arrangeInColumns, moveBefore, orderSections } from './presenters/section-order.ts';

/**
 * The title repeats the id, so an expected order by title can be read straight from the ids.
 * `fields` is spread last and overrides the defaults.
 */
const entry = (id: string, fields: Partial<CredentialSummary> = {}) =>
  ({ id, title: id, type: 'login', favorite: false, archived: false, ...fields }) as CredentialSummary;

const issue = (id: string, ...issues: HealthIssue[]) =>
  ({ id, type: 'login', issues }) as unknown as CredentialHealthItem;

/**
 * `inputs` is spread last, so passing a `healthReport` there would replace the one built from
 * `items`.
 */
const derive = (
  entries: readonly CredentialListItem[],
  inputs: Partial<DerivedStateInputs> = {},
  items: readonly CredentialHealthItem[] = [],
) =>
  deriveCredentialState({
    entries,
    deletedEntries: [],
    searchResults: [],
    searchActive: false,
    activeView: 'all',
    typeScope: '',
    healthReport: {
      generatedAt: '',
      totalEntries: 0,
      atRiskEntries: items.length,
      issueCounts: {},
      items,
    },
    credentialOrganization: null,
    ...inputs,
  });

const idsOf = ({ visibleEntries }: ReturnType<typeof derive>) => visibleEntries.map(({ id }) => id);

describe('the list', () => {
  const unreadable = {
    id: 'broken',
    unreadable: true,
    type: null,
    title: '',
    favorite: false,
    archived: false,
  } as never;
  // `b` precedes `a` so that sorting is visible, and `old` is both favorite and archived to show
  // that archiving takes it out of the favorites view.
  const entries = [
    entry('b'),
    entry('a'),
    entry('z', { favorite: true }),
    entry('old', { favorite: true, archived: true }),
    entry('card', { type: 'card' }),
    unreadable,
  ];

  it('has favorites first and hides nothing that does not open', () => {
    expect(idsOf(derive(entries))).toEqual(['z', 'broken', 'a', 'b', 'card']);
    expect(idsOf(derive(entries, { activeView: 'favorites' }))).toEqual(['z']);
    expect(idsOf(derive(entries, { activeView: 'archived' }))).toEqual(['old']);
    expect(idsOf(derive(entries, { activeView: 'security' }, [issue('b', 'stale')]))).toEqual(['b']);
    expect(idsOf(derive(entries, { typeScope: 'card' }))).toEqual(['card']);
  });

  it('keeps the order of a search, which the Trash does not know', () => {
    // The results run against alphabetical order, so sorting them again would fail the case.
    const search = {
      searchActive: true,
      searchResults: [entry('b'), entry('a')] as never,
      deletedEntries: [entry('gone')],
    };
    expect(idsOf(derive(entries, search))).toEqual(['b', 'a']);
    expect(idsOf(derive(entries, { ...search, activeView: 'trash' }))).toEqual(['gone']);
  });

  it.each([
    [0, 0, 100],
    [3, 1, 67],
    [3, 2, 33],
    [3, 3, 0],
  ])('of %s items with %s at risk scores %s', (count, atRisk, score) => {
    const all = Array.from({ length: count }, (_, index) => entry(`${index}`));
    // Two issues per item show that the score counts items, not issues: 2 of 3 at risk gives 33
    // despite four issues. An empty vault scores 100.
    const items = all.slice(0, atRisk).map(({ id }) => issue(id, 'stale', 'weak_password'));
    expect(derive(all, {}, items).vaultHealthScore).toBe(score);
  });
});

it('shows the counts of one type alone', () => {
  // The sole entry is a login, yet other scopes still get their cards, so the set follows the
  // scope and not the entries present.
  const idsFor = (typeScope: string) =>
    derive([entry('a')], { typeScope }).organization.cards.map(({ id }) => id);
  expect(idsFor('ssh_key')).toEqual(['all', 'needs_review', 'favorites', 'unprotected_private_key', 'stale']);
  expect(idsFor('card')).toEqual(['all', 'needs_review', 'favorites', 'stale']);
  expect(idsFor('login')).toHaveLength(11);
});

// The third row shows an explicit type winning over a type given as filter.
it.each([
  ['all', '', '', { archived: false }],
  ['security', 'weak_password', '', { archived: false, issue: 'weak_password' }],
  ['all', 'login', 'card', { archived: false, type: 'card' }],
  ['favorites', '', '', { favorite: true, archived: false }],
  ['archived', 'has_totp', '', { archived: true, hasTotp: true }],
  ['all', 'needs_review', '', { archived: false, issue: 'any' }],
] as const)(
  'in the view %s with the filter "%s" and the type "%s" it searches for %o',
  (view, filter, type, asked) => {
    expect(filtersForCredentialSearch(view, filter, type)).toEqual(asked);
  },
);

it('keeps the sections in the order that they were dragged into', () => {
  // Taking `a` out shifts `c` left, so the insertion point must allow for the removal.
  expect(moveBefore(['a', 'b', 'c', 'd'], 'a', 'c')).toEqual(['b', 'a', 'c', 'd']);
  expect(moveBefore(['a', 'b', 'c', 'd'], 'd', 'b')).toEqual(['a', 'd', 'b', 'c']);
  // Saved values that match no section (`gone`, 4) are dropped, and unsaved sections follow in
  // their given order.
  expect(orderSections(['login', 'pin', 'card'], ['pin', 'gone', 4])).toEqual(['pin', 'login', 'card']);
  // The first section's 8 stands against 2 + 3 + 1 = 6, so columns balance by size, not by number
  // of sections.
  const sections = [8, 2, 3, 1].map((size, index) => ({ type: `${index}`, size }));
  expect(arrangeInColumns(sections, 2).map((column) => column.map(({ type }) => type))).toEqual([
    ['0'],
    ['1', '2', '3'],
  ]);
});
