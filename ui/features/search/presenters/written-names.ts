import {
  FACET_LISTS,
  type FacetIndex,
  isFacetKind,
  slugifyTag,
} from '@korvano/shared/filters/document-facets.ts';
import type { RequestedFilters } from '@korvano/shared/filters/requested-filters.ts';
import { getBridge } from '../../../api/bridge.ts';
import { ALL_FOLDERS } from '../../shared/documents/use-document-folder-picker.ts';

/** Whether there is anything that `withKeys` would look up. */
export const hasNames = ({ folderId, facets }: RequestedFilters = {}): boolean => Boolean(folderId || facets);

/** People write folders, persons and tags by their names; searches know them by their keys. */
export async function withKeys(filters: RequestedFilters = {}): Promise<RequestedFilters> {
  const [folderId, facets] = await Promise.all([folderIdOf(filters.folderId), facetsOf(filters.facets)]);
  return { ...filters, ...(folderId && { folderId }), ...(facets && { facets }) };
}

async function folderIdOf(written: string | undefined): Promise<string | undefined> {
  const wanted = written?.toLowerCase();
  if (!wanted || wanted === 'root') return written;
  const folders = await getBridge().vault.searchFolders('', ALL_FOLDERS);
  const named = folders.find(({ name, pathLabel }) =>
    [name, pathLabel].some((label) => label.toLowerCase() === wanted),
  );
  return named?.id ?? written;
}

async function facetsOf(written: RequestedFilters['facets']): Promise<RequestedFilters['facets']> {
  if (!written) return undefined;
  const index = await getBridge().vault.listDocumentFacets();
  return written.map(({ kind, keys }) => ({ kind, keys: keys.flatMap((key) => keysOf(index, kind, key)) }));
}

/** A part of a name means everybody who has it; one that nobody has stays as it is, and finds nothing. */
function keysOf(index: FacetIndex, kind: string, written: string): readonly string[] {
  const groups = isFacetKind(kind) ? index[FACET_LISTS[kind]] : [];
  const wanted = kind === 'tag' ? slugifyTag(written) : written.toLowerCase();
  const exact = groups.find(({ key }) => key === wanted);
  const meant = exact ? [exact] : groups.filter(({ key }) => key.includes(wanted));
  return meant.length > 0 ? meant.map(({ key }) => key) : [wanted];
}
