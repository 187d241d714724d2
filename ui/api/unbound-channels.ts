import type { CredentialSearchOptions, CredentialSearchResult } from '@korvano/shared/bridge/credentials.ts';
import type { LibraryDocument, LibraryPageOptions } from '@korvano/shared/bridge/library.ts';
import { searchEntries } from '@korvano/shared/credentials/search/search-entries.ts';
import { searchedItems } from '@korvano/shared/credentials/search/searched-items.ts';
import { type DocumentPage, pageBounds, pageOf } from '@korvano/shared/documents/document-page.ts';
import { getBridge } from './bridge.ts';

/**
 * Requests that go on without their channel, for a main process that hasn't bound it: the page works the answer out
 * itself, by the same rules. Any other failure stays one.
 */

/** Without the channel it knows the order of the imports and that of names, and no filter but `facetDocumentIds`. */
export function listDocumentsPage(options: LibraryPageOptions = {}): Promise<DocumentPage<LibraryDocument>> {
  const { vault } = getBridge();
  return orWithout(
    'vault:list-documents-page',
    () => vault.listDocumentsPage(options),
    async (failure) => {
      const { facetDocumentIds: ids, ...others } = options.filters ?? {};
      // Documents that nobody asked for are worse than none.
      if (Object.keys(others).length > 0) throw failure;
      const documents = (await vault.listDocuments())
        .filter(({ id }) => !Array.isArray(ids) || ids.includes(id))
        .toSorted(
          options.sort === 'name'
            ? (a, b) => b.originalName.localeCompare(a.originalName)
            : (a, b) => Date.parse(b.importedAt) - Date.parse(a.importedAt),
        );
      if (options.direction === 'asc') documents.reverse();
      const bounds = pageBounds(options);
      return pageOf(documents.slice(bounds.offset, bounds.offset + bounds.limit), documents.length, bounds);
    },
  );
}

export function searchCredentials(
  options: CredentialSearchOptions,
): Promise<readonly CredentialSearchResult[]> {
  const { credentials } = getBridge();
  return orWithout(
    'credentials:search',
    () => credentials.search(options),
    async () => {
      const [items, health] = await Promise.all([credentials.list(), credentials.getHealth()]);
      const readable = items.flatMap((item) => (item.unreadable ? [] : item));
      return searchEntries(searchedItems(readable, health), options).map(({ entry, ...match }) => ({
        ...entry,
        ...match,
      }));
    },
  );
}

async function orWithout<Answer>(
  channel: string,
  ask: () => Promise<Answer>,
  workOut: (failure: unknown) => Promise<Answer>,
): Promise<Answer> {
  try {
    return await ask();
  } catch (failure) {
    const isUnbound =
      failure instanceof Error && failure.message.includes(`No handler registered for '${channel}'`);
    if (!isUnbound) throw failure;
    return workOut(failure);
  }
}
