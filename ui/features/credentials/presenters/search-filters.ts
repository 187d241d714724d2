import type {
  CredentialHealth,
  CredentialListItem,
  CredentialSearchFilters,
  CredentialSummary,
} from '@korvano/shared/bridge/credentials.ts';
import { filterBy } from '@korvano/shared/credentials/search/search-entries.ts';
import { issuesById } from '@korvano/shared/credentials/search/searched-items.ts';
import { ISSUE_CODES } from '../issue-labels.ts';
import { isReadable } from '../item-type-display.ts';
import type { CredentialView } from './derived-state.ts';

/** What each filter of the screen asks the search for, besides types and issues, which go by their own names. */
const FILTERS: Readonly<Record<string, CredentialSearchFilters>> = {
  favorite: { favorite: true },
  has_password: { hasPassword: true },
  has_pin: { hasPin: true },
  has_totp: { hasTotp: true },
  has_notes: { hasNotes: true },
  has_custom_fields: { hasCustomFields: true },
  duplicate_login: { duplicateLogin: true },
  needs_review: { issue: 'any' },
};

const TYPE_FILTERS: ReadonlySet<string> = new Set([
  'login',
  'pin',
  'card',
  'identity',
  'secure_note',
  'ssh_key',
]);

const VIEWS: Readonly<Record<CredentialView, CredentialSearchFilters>> = {
  all: { archived: false },
  favorites: { favorite: true, archived: false },
  archived: { archived: true },
  security: { archived: false, issue: 'any' },
  trash: { archived: false },
};

/** The view first, then the chosen filter, then the type that the page is limited to: the last word stands. */
export function filtersForCredentialSearch(
  view: CredentialView,
  credentialFilter: string,
  typeScope: string,
): CredentialSearchFilters {
  return {
    ...VIEWS[view],
    ...filterOf(credentialFilter),
    ...(typeScope ? { type: typeScope } : {}),
  };
}

/** Those of the loaded items that the filters ask for, in their order. */
export function filterItems(
  entries: readonly CredentialListItem[],
  health: CredentialHealth | null,
  filters: CredentialSearchFilters,
): readonly CredentialSummary[] {
  const isWanted = filterBy({ ...filters });
  const issuesOf = health ? issuesById(health) : new Map();
  return entries.filter(isReadable).filter((entry) => {
    const issues = issuesOf.get(entry.id) ?? [];
    return isWanted({ entry, issues, isDuplicateLogin: issues.includes('duplicate_login') });
  });
}

/** Whether the filter lists items for what is wrong with them. */
export const isIssueFilter = (id: string): boolean =>
  id === 'needs_review' || (ISSUE_CODES as readonly string[]).includes(id);

function filterOf(id: string): CredentialSearchFilters {
  if (Object.hasOwn(FILTERS, id)) return FILTERS[id] ?? {};
  if (TYPE_FILTERS.has(id)) return { type: id };
  return (ISSUE_CODES as readonly string[]).includes(id) ? { issue: id } : {};
}
