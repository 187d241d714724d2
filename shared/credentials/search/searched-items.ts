/*
 * Prepares a list of items for searching: issues are first indexed by item id, then each item gets
 * its issues, its own fields and the tag field last. One tag map serves the whole call.
 */
import type { CredentialHealth, HealthIssue } from '../../bridge/credentials.ts';
import type { SearchedItem } from './search-entries.ts';
import { ownSearchFields, type SearchableEntry, type SearchField, tagField } from './search-fields.ts';

/** Joins the items with what is known of each. Archived ones have no issues and are nobody's duplicates. */
export function searchedItems<Entry extends SearchableEntry>(
  entries: readonly Entry[],
  health: CredentialHealth,
  fieldsOf: (entry: Entry) => readonly SearchField[] = ownSearchFields,
): SearchedItem<Entry>[] {
  const issuesOf = issuesById(health);
  const knownTags = new Map<string, SearchField>();
  return entries.map((entry) => {
    // An item that the health report does not mention gets an empty list, hence no duplicate flag.
    const issues = issuesOf.get(entry.id) ?? [];
    return {
      entry,
      issues,
      isDuplicateLogin: issues.includes('duplicate_login'),
      fields: [...fieldsOf(entry), tagField(entry, issues, knownTags)],
    };
  });
}

export const issuesById = (health: CredentialHealth): ReadonlyMap<string, readonly HealthIssue[]> =>
  new Map(health.items.map(({ id, issues }) => [id, issues]));
