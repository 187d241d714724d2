import type {
  CredentialHealth,
  CredentialHealthItem,
  CredentialListItem,
  CredentialOrganization,
  CredentialSearchResult,
  CredentialSummary,
  HealthIssue,
  OrganizationCard,
} from '@korvano/shared/bridge/credentials.ts';
import { useMemo } from 'react';
import { isReadable } from '../item-type-display.ts';

export type CredentialView = 'all' | 'favorites' | 'archived' | 'security' | 'trash';

export interface DerivedStateInputs {
  readonly entries: readonly CredentialListItem[];
  readonly deletedEntries: readonly CredentialSummary[];
  readonly searchResults: readonly (CredentialSummary | CredentialSearchResult)[];
  readonly searchActive: boolean;
  readonly activeView: CredentialView;
  /** An item type, or empty for every one. */
  readonly typeScope: string;
  readonly healthReport: CredentialHealth | null;
  readonly credentialOrganization: CredentialOrganization | null;
}

export interface HealthSummary {
  readonly totalEntries: number;
  readonly atRiskEntries: number;
  readonly weakPasswords: number;
  readonly reusedPasswords: number;
  readonly insecureUris: number;
  readonly staleEntries: number;
  readonly unprotectedKeys: number;
  readonly favorites: number;
  readonly archived: number;
  readonly withTotp: number;
}

/** What the screen shows of what is loaded. */
export function useCredentialDerivedState(inputs: DerivedStateInputs) {
  const {
    entries,
    deletedEntries,
    searchResults,
    searchActive,
    activeView,
    typeScope,
    healthReport,
    credentialOrganization,
  } = inputs;
  return useMemo(
    () =>
      deriveCredentialState({
        entries,
        deletedEntries,
        searchResults,
        searchActive,
        activeView,
        typeScope,
        healthReport,
        credentialOrganization,
      }),
    [
      entries,
      deletedEntries,
      searchResults,
      searchActive,
      activeView,
      typeScope,
      healthReport,
      credentialOrganization,
    ],
  );
}

export function deriveCredentialState(inputs: DerivedStateInputs) {
  const { entries, typeScope, healthReport } = inputs;
  const isInScope = (entry: { readonly type: string | null }) => typeScope === '' || entry.type === typeScope;
  const scopedEntries = entries.filter(isInScope);
  const scopedActiveEntries = scopedEntries.filter((entry) => !entry.archived);
  const scopedHealthItems = (healthReport?.items ?? []).filter(isInScope);
  const healthSummary = summarizeCredentialHealth(
    scopedActiveEntries,
    scopedHealthItems,
    scopedEntries.length - scopedActiveEntries.length,
  );
  return {
    visibleEntries: visibleCredentialEntries(inputs),
    scopedActiveEntries,
    scopedHealthItems,
    healthSummary,
    typeCounts: countTypes(entries),
    vaultHealthScore: vaultHealthScore(entries, healthReport),
    organization: buildScopedOrganization(inputs, scopedHealthItems, healthSummary),
  };
}

function visibleCredentialEntries({
  entries,
  deletedEntries,
  searchResults,
  searchActive,
  activeView,
  typeScope,
  healthReport,
}: DerivedStateInputs): readonly (CredentialListItem | CredentialSearchResult)[] {
  const isSearch = searchActive && activeView !== 'trash';
  const source = isSearch ? searchResults : activeView === 'trash' ? deletedEntries : entries;
  const atRisk = new Set(healthReport?.items.map(({ id }) => id));
  const isInView = (entry: CredentialListItem): boolean => {
    if (activeView === 'trash') return true;
    if (activeView === 'archived') return entry.archived;
    if (activeView === 'security') return atRisk.has(entry.id);
    return !entry.archived && (activeView !== 'favorites' || entry.favorite);
  };
  const shown = source.filter((entry) => (typeScope === '' || entry.type === typeScope) && isInView(entry));
  if (isSearch) return shown;
  const { compare } = new Intl.Collator(undefined, { numeric: true });
  return shown.sort((a, b) => Number(b.favorite) - Number(a.favorite) || compare(a.title, b.title));
}

export function summarizeCredentialHealth(
  activeEntries: readonly CredentialListItem[],
  healthItems: readonly CredentialHealthItem[],
  archived: number,
): HealthSummary {
  const withIssue = (issue: HealthIssue) => countIssue(healthItems, issue);
  return {
    totalEntries: activeEntries.length,
    atRiskEntries: healthItems.length,
    weakPasswords: withIssue('weak_password'),
    reusedPasswords: withIssue('reused_password'),
    insecureUris: withIssue('insecure_uri'),
    staleEntries: withIssue('stale'),
    unprotectedKeys: withIssue('unprotected_private_key'),
    favorites: activeEntries.filter(({ favorite }) => favorite).length,
    archived,
    withTotp: activeEntries.filter((entry) => isReadable(entry) && entry.hasTotp).length,
  };
}

/** What does not open counts as well, under a name of its own. */
function countTypes(entries: readonly CredentialListItem[]): Readonly<Record<string, number>> {
  const counts: Record<string, number> = {};
  for (const { type, archived } of entries)
    if (!archived) counts[type ?? 'unreadable'] = (counts[type ?? 'unreadable'] ?? 0) + 1;
  return counts;
}

/** 100 without any item at risk, and 0 when all are. */
function vaultHealthScore(
  entries: readonly CredentialListItem[],
  healthReport: CredentialHealth | null,
): number {
  const active = entries.filter(({ archived }) => !archived).length;
  if (active === 0) return 100;
  const atRisk = Math.round(((healthReport?.items.length ?? 0) / active) * 100);
  return Math.min(100, Math.max(0, 100 - atRisk));
}

type ScopedOrganization = Pick<CredentialOrganization, 'cards' | 'suggestions' | 'duplicateGroups'>;

/** What the cards of one item type count. */
interface Scope {
  readonly summary: HealthSummary;
  readonly duplicateLogins: number;
  readonly withIssue: (issue: HealthIssue) => number;
}

interface ScopedCard {
  readonly id: string;
  readonly label: string;
  readonly detail: string;
  readonly count: (scope: Scope) => number;
  /** Warns of what it counts unless that says something else. */
  readonly tone?: OrganizationCard['tone'];
  readonly filter?: string;
  /** Absent from the pages of other item types. */
  readonly onlyFor?: string;
}

/** In the order in which they stand on the page of one item type. */
const SCOPED_CARDS: readonly ScopedCard[] = [
  {
    id: 'all',
    label: 'All Active',
    detail: 'Every active entry in this tab.',
    count: ({ summary }) => summary.totalEntries,
    tone: 'secure',
  },
  {
    id: 'needs_review',
    label: 'Needs Review',
    detail: 'Entries with at least one open security issue.',
    count: ({ summary }) => summary.atRiskEntries,
  },
  {
    id: 'favorites',
    label: 'Favorites',
    detail: 'Pinned entries for frequent access.',
    count: ({ summary }) => summary.favorites,
    tone: 'neutral',
    filter: 'favorite',
  },
  {
    id: 'duplicate_login',
    label: 'Duplicate Logins',
    detail: 'Same domain and username in more than one login.',
    count: ({ duplicateLogins }) => duplicateLogins,
    onlyFor: 'login',
  },
  {
    id: 'with_totp',
    label: 'With Authenticator',
    detail: 'Logins that have their one-time codes here.',
    count: ({ summary }) => summary.withTotp,
    tone: 'secure',
    filter: 'has_totp',
    onlyFor: 'login',
  },
  ofIssue('weak_password', 'Weak Passwords', 'Passwords with low local strength scores.', 'login'),
  ofIssue('reused_password', 'Reused Passwords', 'Multiple entries use the same password value.', 'login'),
  ofIssue('insecure_uri', 'Insecure Websites', 'Logins with HTTP websites or URIs.', 'login'),
  ofIssue('missing_username', 'Missing Username', 'Logins without a username or account ID.', 'login'),
  ofIssue('missing_password', 'Missing Password', 'Logins without their core secret.', 'login'),
  ofIssue(
    'unprotected_private_key',
    'Unprotected Keys',
    'Private keys stored without a passphrase.',
    'ssh_key',
  ),
  ofIssue('stale', 'Stale Entries', 'Not updated in more than a year.'),
];

function ofIssue(issue: HealthIssue, label: string, detail: string, onlyFor?: string): ScopedCard {
  return {
    id: issue,
    label,
    detail,
    count: ({ withIssue }) => withIssue(issue),
    ...(onlyFor && { onlyFor }),
  };
}

function buildScopedOrganization(
  { entries, typeScope, credentialOrganization }: DerivedStateInputs,
  healthItems: readonly CredentialHealthItem[],
  summary: HealthSummary,
): ScopedOrganization {
  const { cards = [], suggestions = [], duplicateGroups = [] } = credentialOrganization ?? {};
  if (typeScope === '') return { cards, suggestions, duplicateGroups };
  const typeOf = new Map(entries.map(({ id, type }) => [id, type]));
  const isLogin = typeScope === 'login';
  const scope: Scope = {
    summary,
    duplicateLogins: duplicateGroups.length,
    withIssue: (issue) => countIssue(healthItems, issue),
  };
  return {
    cards: SCOPED_CARDS.filter(({ onlyFor = typeScope }) => onlyFor === typeScope).map((card) =>
      toCard(card, scope),
    ),
    suggestions: suggestions.filter(({ type, entryId }) =>
      type === 'duplicate_login' ? isLogin : entryId !== undefined && typeOf.get(entryId) === typeScope,
    ),
    duplicateGroups: isLogin ? duplicateGroups : [],
  };
}

function toCard({ id, label, detail, count, tone, filter = id }: ScopedCard, scope: Scope): OrganizationCard {
  const counted = count(scope);
  return { id, label, count: counted, detail, tone: tone ?? (counted > 0 ? 'warning' : 'secure'), filter };
}

const countIssue = (items: readonly CredentialHealthItem[], issue: HealthIssue): number =>
  items.filter(({ issues }) => issues.includes(issue)).length;
