import { buildFacetIndex, type FacetIndex } from '@korvano/shared/filters/document-facets.ts';
import { gatherInTurns } from '../../background/work-in-turns.ts';
import type { VaultDatabase } from './vault-database.ts';

export interface DocumentFacets {
  /** The people, types, categories, providers and tags of the vault, for its filter menus. Empty while it is closed. */
  listDocumentFacets(): FacetIndex;
  /** The same for the window, which the main process serves meanwhile. */
  loadDocumentFacets(): Promise<FacetIndex>;
  /** The live documents of one group, or of any of several whose keys are joined by commas. */
  listDocumentIdsForFacet(kind: string, keys: string): string[];
}

export function documentFacets(store: VaultDatabase): DocumentFacets {
  const listDocumentFacets = () =>
    store.isOpen ? store.repositories.facets.listFacetGroups() : buildFacetIndex([]);
  return {
    listDocumentFacets,

    async loadDocumentFacets() {
      if (store.isOpen) await gatherInTurns(store.repositories.facets.readAhead());
      return listDocumentFacets();
    },

    listDocumentIdsForFacet(kind, keys) {
      const { facets } = store.repositories;
      const pieces = keys.split(',');
      const documentIds = new Set<string>();
      for (let start = 0; start < pieces.length; ) {
        // A name may hold commas itself ("Acme Co., Ltd."): the longest run of pieces that is a key is one.
        let end = pieces.length;
        let found: readonly string[] = [];
        while (end > start) {
          found = facets.listDocumentIdsForFacet(kind, pieces.slice(start, end).join(',').trim());
          if (found.length > 0) break;
          end--;
        }
        for (const id of found) documentIds.add(id);
        start = Math.max(end, start + 1);
      }
      return [...documentIds];
    },
  };
}
