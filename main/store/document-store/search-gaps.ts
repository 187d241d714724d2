import { SEARCH_INDEX_VERSION } from '../search/search-entries.ts';
import type { VaultDatabase } from './vault-database.ts';

/** A live document that lacks something that searches or answers rest on. */
export interface SearchGap {
  readonly id: string;
  readonly name: string;
  /** Its entry is missing or older than the document. */
  readonly lacksEntry: boolean;
  readonly lacksPassages: boolean;
  /** It or one of its passages has no vector of the model. */
  readonly lacksVectors: boolean;
}

export interface SearchGaps {
  /**
   * Those among the next so many documents after an id, so that a large vault is looked through in steps. Without a model
   * no vector is missed. `next` is null after the last document.
   */
  findSearchGapsAfter(
    id: string,
    count: number,
    model?: string,
  ): { readonly gaps: readonly SearchGap[]; readonly next: string | null };
  /** The live documents whose entries were made longest ago. */
  listOldestEntries(limit: number): { readonly id: string; readonly name: string }[];
}

type GapRow = Record<'lacksEntry' | 'lacksPassages' | 'lacksVectors', number> &
  Pick<SearchGap, 'id' | 'name'>;

const FIND_GAPS = `
  WITH listed AS MATERIALIZED (
    SELECT d.id, d.original_name AS name, d.updated_at, octet_length(d.raw_text) > 0 AS has_text
    FROM documents d WHERE d.id > @id AND d.deleted_at IS NULL ORDER BY d.id LIMIT @count)
  SELECT listed.id, name, state.index_version IS NOT '${SEARCH_INDEX_VERSION}'
      OR state.source_updated_at IS NOT listed.updated_at AS lacksEntry,
    has_text AND NOT EXISTS (SELECT 1 FROM document_chunks WHERE document_id = listed.id) AS lacksPassages,
    has_text AND @model <> '' AND (
      EXISTS (SELECT 1 FROM document_chunks WHERE document_id = listed.id AND embedding_model IS NOT @model)
      OR (NOT EXISTS (SELECT 1 FROM document_embeddings WHERE doc_id = listed.id AND model = @model)
        -- A text of which the model can read no passage gets no vector either.
        AND (NOT EXISTS (SELECT 1 FROM document_chunks WHERE document_id = listed.id)
          OR EXISTS (SELECT 1 FROM document_chunks
            WHERE document_id = listed.id AND embedding_vector_json IS NOT NULL)))
    ) AS lacksVectors
  FROM listed LEFT JOIN search_index_state state ON state.doc_id = listed.id ORDER BY listed.id`;

export function searchGaps(store: VaultDatabase): SearchGaps {
  return {
    findSearchGapsAfter(id, count, model = '') {
      const rows = store.db.all<GapRow>(FIND_GAPS, { id, count, model });
      return {
        gaps: rows
          .map((row) => ({
            id: row.id,
            name: row.name,
            lacksEntry: Boolean(row.lacksEntry),
            lacksPassages: Boolean(row.lacksPassages),
            lacksVectors: Boolean(row.lacksVectors),
          }))
          .filter((gap) => gap.lacksEntry || gap.lacksPassages || gap.lacksVectors),
        next: rows.length === count ? (rows.at(-1)?.id ?? null) : null,
      };
    },

    listOldestEntries: (limit) =>
      store.db.all(
        `SELECT d.id, d.original_name AS name FROM search_index_state state JOIN documents d ON d.id = state.doc_id
         WHERE d.deleted_at IS NULL ORDER BY state.indexed_at LIMIT ?`,
        limit,
      ),
  };
}
