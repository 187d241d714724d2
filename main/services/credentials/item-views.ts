import type {
  CredentialEntry,
  CredentialHealth,
  CredentialOrganization,
  CredentialSearchOptions,
  CredentialSearchResult,
  DuplicateLoginGroup,
} from '@korvano/shared/bridge/credentials.ts';
import { type SearchedItem, searchEntries } from '@korvano/shared/credentials/search/search-entries.ts';
import { ownSearchFields, type SearchField } from '@korvano/shared/credentials/search/search-fields.ts';
import { issuesById, searchedItems } from '@korvano/shared/credentials/search/searched-items.ts';
import { LIST_LIMIT } from '@korvano/shared/expiry/expiry-policy.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import { accountKeyOf, groupDuplicateLogins } from '../../domain/credentials/duplicate-logins.ts';
import { healthReportOf } from '../../domain/credentials/health.ts';
import { organizationOf } from '../../domain/credentials/organization.ts';
import type { CardExpiryReminder, CredentialAiMetadataEntry } from '../../domain/credentials/vault-feeds.ts';
import { aiMetadataEntry, cardExpiries } from '../../domain/credentials/vault-feeds.ts';
import { toSummary } from './display-entry.ts';
import type { OpenedRow, OpenItems } from './open-items.ts';

/** What is searched and reported of all items. */
export interface ItemViews {
  /** The best matches first; without words in the query every item that the filters admit, the latest change first. */
  searchEntries(options?: CredentialSearchOptions): CredentialSearchResult[];
  getHealthReport(): CredentialHealth;
  getCredentialOrganization(): CredentialOrganization;
  /** Cards that end within so many days, and those that have ended, the earliest first. None while the vault is locked. */
  listUpcomingCardExpirations(windowDays?: number, limit?: number): CardExpiryReminder[];
  /** The items changed last, but for archived ones, for questions about the whole vault. */
  listMetadataForAi(limit?: number): CredentialAiMetadataEntry[];
}

/** What is worked out of all items at once, for as long as none of them changes. */
interface Findings {
  readonly rows: readonly OpenedRow[];
  readonly at: number;
  readonly entries: readonly CredentialEntry[];
  readonly health: CredentialHealth;
  readonly searched: () => readonly SearchedItem<CredentialEntry>[];
}

/** Ages and expiry dates are counted in days. */
const GOOD_FOR_MS = 60 * 60_000;

interface PreparedViews extends ItemViews {
  /** What the first search and the first report would have to work out, in turns. */
  readonly prepare: () => Promise<void>;
  readonly forget: () => void;
}

/** Search and reports, over the open half of every live item. */
export function itemViews(openItems: OpenItems, now: () => Date): PreparedViews {
  let findings: Findings | null = null;
  /** An item that changes is another entry. */
  const ownFields = new WeakMap<CredentialEntry, readonly SearchField[]>();
  const ownFieldsOf = (entry: CredentialEntry): readonly SearchField[] => {
    const fields = ownFields.get(entry) ?? ownSearchFields(entry);
    ownFields.set(entry, fields);
    return fields;
  };

  const find = (): Findings => {
    const rows = openItems.rows();
    const at = now();
    const age = at.getTime() - (findings?.at ?? 0);
    if (findings?.rows === rows && age >= 0 && age < GOOD_FOR_MS) return findings;
    const entries = entriesOf(rows);
    const health = healthReportOf(entries, at);
    let searched: readonly SearchedItem<CredentialEntry>[] | null = null;
    findings = {
      rows,
      at: at.getTime(),
      entries,
      health,
      searched: () => {
        searched ??= searchedItems(entries, health, ownFieldsOf);
        return searched;
      },
    };
    return findings;
  };

  return {
    async prepare() {
      const turns = new WorkInTurns();
      const rows = openItems.rows();
      for (const { entry } of rows) {
        if (entry) {
          accountKeyOf(entry);
          ownFieldsOf(entry);
        }
        if (!turns.isDue) continue;
        await turns.pause();
        // A lock, or a change: what is left is cut when somebody searches.
        if (!openItems.hasKept(rows)) return;
      }
      await turns.pause();
      if (!openItems.hasKept(rows)) return;
      const { searched } = find();
      await turns.pause();
      if (openItems.hasKept(rows)) searched();
    },

    forget: () => {
      findings = null;
    },

    searchEntries: (options) =>
      searchEntries(find().searched(), options).map(({ entry, ...match }) => ({
        ...toSummary(entry),
        ...match,
      })),

    getHealthReport: () => find().health,

    getCredentialOrganization() {
      const { entries, health } = find();
      const active = entries.filter((entry) => !entry.archived);
      return organizationOf({ entries, health, duplicateGroups: duplicateGroupsOf(active) });
    },

    // Asked for every few minutes, while the other findings take long to work out of thousands of items.
    listUpcomingCardExpirations: (windowDays, limit) =>
      cardExpiries(entriesOf(openItems.rows()), now(), windowDays, limit),

    listMetadataForAi(limit = LIST_LIMIT) {
      const { rows, health } = find();
      const issuesOf = issuesById(health);
      return rows
        .slice(0, limit)
        .flatMap(({ entry }) => entry ?? [])
        .filter((entry) => !entry.archived)
        .map((entry) => aiMetadataEntry(entry, issuesOf.get(entry.id) ?? []));
    },
  };
}

const entriesOf = (rows: readonly OpenedRow[]): CredentialEntry[] => rows.flatMap(({ entry }) => entry ?? []);

function duplicateGroupsOf(entries: readonly CredentialEntry[]): DuplicateLoginGroup[] {
  return groupDuplicateLogins(entries).map((group) => ({
    id: `duplicate:${Buffer.from(group.key).toString('base64url')}`,
    domain: group.domain,
    username: group.username,
    count: group.entries.length,
    entries: group.entries.map(toSummary),
  }));
}
