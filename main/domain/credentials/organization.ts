import type {
  CredentialEntry,
  CredentialHealth,
  CredentialOrganization,
  CredentialSummary,
  DuplicateLoginGroup,
  HealthIssue,
  OrganizationCard,
  OrganizationSuggestion,
} from '@korvano/shared/bridge/credentials.ts';

const MAX_GROUP_SUGGESTIONS = 5;
const MAX_SUGGESTIONS = 12;
const PRIORITIES = ['high', 'medium', 'low'] as const;

interface Overview {
  readonly entries: readonly CredentialEntry[];
  readonly health: CredentialHealth;
  readonly duplicateGroups: readonly DuplicateLoginGroup[];
}

type CardTone = OrganizationCard['tone'] | 'by_count';

/** Every way to look at the items, with the number of items that it shows. */
const CARDS: readonly {
  readonly id: string;
  readonly label: string;
  readonly detail: string;
  readonly tone: CardTone;
  readonly filter?: string;
  readonly count: (overview: Overview) => number;
}[] = [
  {
    id: 'all',
    label: 'All Active',
    detail: 'Every active credential in this local vault.',
    tone: 'secure',
    count: ({ entries }) => countOf(entries, () => true),
  },
  {
    id: 'needs_review',
    label: 'Needs Review',
    detail: 'Weak, reused, stale, missing or insecure entries, expiring cards, and duplicate logins.',
    tone: 'by_count',
    count: ({ health }) => health.atRiskEntries,
  },
  {
    id: 'duplicate_login',
    label: 'Duplicate Logins',
    detail: 'Same domain and username appear in more than one active login.',
    tone: 'by_count',
    count: ({ duplicateGroups }) => duplicateGroups.length,
  },
  {
    id: 'favorites',
    label: 'Favorites',
    detail: 'Pinned credentials for frequent access.',
    tone: 'neutral',
    filter: 'favorite',
    count: ({ entries }) => countOf(entries, (entry) => entry.favorite),
  },
  {
    id: 'with_totp',
    label: 'With Authenticator',
    detail: 'Logins that have their one-time codes here.',
    tone: 'secure',
    filter: 'has_totp',
    count: ({ entries }) => countOf(entries, (entry) => entry.hasTotp),
  },
  ofType('login', 'Logins', 'Website and app login credentials.'),
  ofType('pin', 'PINs', 'PIN-only records.'),
  ofType('card', 'Cards', 'Payment cards stored in the credential vault.'),
  ofType('identity', 'Identities', 'Reusable identity and contact records.'),
  ofType('secure_note', 'Secure Notes', 'Private notes stored with credential encryption.'),
  ofType('ssh_key', 'SSH Keys', 'SSH key pairs stored in the credential vault.'),
  ofIssue('unprotected_private_key', 'Unprotected SSH Keys', 'Private keys stored without a passphrase.'),
  ofIssue('weak_password', 'Weak Passwords', 'Passwords with low local strength scores.'),
  ofIssue('reused_password', 'Reused Passwords', 'Multiple entries use the same password value.'),
  ofIssue('insecure_uri', 'Insecure Websites', 'Entries with HTTP websites or URIs.'),
  ofIssue('stale', 'Stale Entries', 'Credentials not updated in more than a year.'),
];

type ItemSuggestion = Pick<OrganizationSuggestion, 'detail' | 'priority' | 'filter'> & {
  readonly type: string;
  readonly title: (entry: CredentialEntry) => string;
  readonly applies: (entry: CredentialEntry, issues: readonly HealthIssue[]) => boolean;
};

/** What one item can be helped by, in the order in which it is offered. */
const ITEM_SUGGESTIONS: readonly ItemSuggestion[] = [
  {
    type: 'add_username',
    title: (entry) => `Add username to ${entry.title}`,
    detail: 'This login is harder to find and verify without a username.',
    priority: 'high',
    filter: 'missing_username',
    applies: (_entry, issues) => issues.includes('missing_username'),
  },
  {
    type: 'add_password',
    title: (entry) => `Add password to ${entry.title}`,
    detail: 'This login entry is missing its core secret.',
    priority: 'high',
    filter: 'missing_password',
    applies: (_entry, issues) => issues.includes('missing_password'),
  },
  {
    type: 'fix_insecure_uri',
    title: (entry) => `Fix insecure URL for ${entry.title}`,
    detail: 'At least one website or URI still uses HTTP.',
    priority: 'high',
    filter: 'insecure_uri',
    applies: (_entry, issues) => issues.includes('insecure_uri'),
  },
  {
    type: 'enable_totp',
    title: (entry) => `Enable authenticator for ${entry.title}`,
    detail: 'This login has a password, but no one-time codes to go with it.',
    priority: 'medium',
    filter: 'has_totp',
    applies: (entry) => entry.type === 'login' && entry.hasPassword && !entry.hasTotp,
  },
  {
    type: 'archive_stale',
    title: (entry) => `Review or archive ${entry.title}`,
    detail: 'This credential has not been updated in more than a year.',
    priority: 'medium',
    filter: 'stale',
    applies: (_entry, issues) => issues.includes('stale'),
  },
];

/** How the vault's items stand, and what would put them in better order. */
export function organizationOf(overview: Overview): CredentialOrganization {
  const { entries, health, duplicateGroups } = overview;
  const active = entries.filter((entry) => !entry.archived);
  return {
    generatedAt: health.generatedAt,
    totalEntries: active.length,
    archivedEntries: entries.length - active.length,
    issueCounts: health.issueCounts,
    cards: CARDS.map(({ id, label, detail, tone, filter = id, count: countIn }) => {
      const count = countIn(overview);
      return { id, label, count, detail, tone: toneOf(tone, count), filter };
    }),
    duplicateGroups,
    suggestions: suggestionsFor(active, health, duplicateGroups),
  };
}

function suggestionsFor(
  active: readonly CredentialEntry[],
  health: CredentialHealth,
  groups: readonly DuplicateLoginGroup[],
): OrganizationSuggestion[] {
  const issuesOf = new Map(health.items.map(({ id, issues }) => [id, issues]));
  const forGroups = groups.slice(0, MAX_GROUP_SUGGESTIONS).map(
    (group): OrganizationSuggestion => ({
      id: `duplicate_login:${group.id}`,
      type: 'duplicate_login',
      title: `Review duplicate logins for ${group.domain}`,
      detail: `${group.count} active entries use ${group.username} on the same domain.`,
      priority: 'high',
      filter: 'duplicate_login',
      actionLabel: 'View duplicates',
      entryIds: group.entries.map(({ id }: CredentialSummary) => id),
    }),
  );
  const found = new Map(
    PRIORITIES.map((priority) => [priority, forGroups.filter((each) => each.priority === priority)]),
  );
  for (const entry of active)
    for (const { type, title, detail, priority, filter, applies } of ITEM_SUGGESTIONS) {
      const alike = found.get(priority);
      // Thousands of items may be helped alike.
      if (!alike || alike.length >= MAX_SUGGESTIONS || !applies(entry, issuesOf.get(entry.id) ?? []))
        continue;
      alike.push({
        id: `${type}:${entry.id}`,
        type,
        title: title(entry),
        detail,
        priority,
        filter,
        actionLabel: 'Review entry',
        entryId: entry.id,
      });
    }
  return [...found.values()].flat().slice(0, MAX_SUGGESTIONS);
}

const countOf = (entries: readonly CredentialEntry[], isMeant: (entry: CredentialEntry) => boolean): number =>
  entries.filter((entry) => !entry.archived && isMeant(entry)).length;

function ofType(type: string, label: string, detail: string): (typeof CARDS)[number] {
  return {
    id: type,
    label,
    detail,
    tone: 'neutral',
    count: ({ entries }) => countOf(entries, (entry) => entry.type === type),
  };
}

function ofIssue(issue: HealthIssue, label: string, detail: string): (typeof CARDS)[number] {
  return {
    id: issue,
    label,
    detail,
    tone: 'by_count',
    count: ({ health }) => health.issueCounts[issue] ?? 0,
  };
}

function toneOf(tone: CardTone, count: number): OrganizationCard['tone'] {
  return tone === 'by_count' ? (count > 0 ? 'warning' : 'secure') : tone;
}
