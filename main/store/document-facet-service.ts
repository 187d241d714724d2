import {
  type FacetIndex,
  type FacetMembership,
  type FacetValues,
  facetIndexOf,
  facetValuesOf,
  groupByFacet,
  isFacetKind,
} from '@korvano/shared/filters/document-facets.ts';
import type { DatabaseHandle } from './db/database-handle.ts';
import { parseJsonObject } from './json-columns.ts';

interface FacetedRow {
  readonly id: string;
  readonly doc_type: string | null;
  readonly provider_name: string | null;
  readonly preview_id: number | null;
  readonly preview_updated_at: string | null;
}

interface KnownValues {
  /** Differs when anything differs from which the values were derived. */
  readonly source: string;
  readonly values: FacetValues;
}

const PREVIEW_TYPE = 'metadata_preview_v1';

/** What changes whenever a group may have changed. Every part is read from an index. */
const SIGNATURE = `
  SELECT (SELECT COUNT(*) FROM documents WHERE deleted_at IS NULL)
    || '|' || COALESCE((SELECT MAX(updated_at) FROM documents), '')
    || '|' || COALESCE((SELECT MAX(updated_at) FROM document_annotations WHERE annotation_type = '${PREVIEW_TYPE}'), '')
    || '|' || COALESCE((SELECT MAX(updated_at) FROM document_labels), '')`;

/**
 * Whose the vault's documents are, what kinds, issuers and tags there are, and which documents belong to each. Previews
 * are parsed only when they have changed, and only what came of them is kept.
 */
export class DocumentFacetService {
  readonly #db: DatabaseHandle;
  #signature = '';
  #membership: FacetMembership = groupByFacet([]);
  #index: FacetIndex = facetIndexOf(this.#membership);
  #known: ReadonlyMap<string, KnownValues> = new Map();

  constructor(db: DatabaseHandle) {
    this.#db = db;
  }

  listFacetGroups(): FacetIndex {
    this.#refresh();
    return this.#index;
  }

  /** The live documents of one group. None for a group or a kind that there is not. */
  listDocumentIdsForFacet(kind: string, key: string): readonly string[] {
    if (!key || !isFacetKind(kind)) return [];
    this.#refresh();
    return this.#membership[kind].get(key.toLowerCase())?.documentIds ?? [];
  }

  /** Derives everything afresh at the next call: for changes that leave no later time behind. */
  invalidate(): void {
    this.#signature = '';
    this.#known = new Map();
  }

  #refresh(): void {
    const signature = this.#db.value<string>(SIGNATURE) ?? '';
    if (signature === this.#signature) return;
    const tags = this.#readTags();
    const known = new Map<string, KnownValues>();
    const documents = this.#readDocuments().map((row) => {
      const { id, ...source } = row;
      const current = this.#valuesOf(row, JSON.stringify(source));
      known.set(id, current);
      return [id, { ...current.values, tag: tags.get(id) ?? [] }] as const;
    });
    this.#membership = groupByFacet(documents);
    this.#index = facetIndexOf(this.#membership);
    this.#known = known;
    this.#signature = signature;
  }

  #valuesOf(row: FacetedRow, source: string): KnownValues {
    const known = this.#known.get(row.id);
    if (known?.source === source) return known;
    const preview =
      row.preview_id &&
      this.#db.value<string>('SELECT content_json FROM document_annotations WHERE id = ?', row.preview_id);
    const values = facetValuesOf({
      id: row.id,
      docType: row.doc_type,
      providerName: row.provider_name,
      metadataPreview: parseJsonObject(preview || null),
    });
    return { source, values };
  }

  #readDocuments(): FacetedRow[] {
    return this.#db.all(
      `SELECT d.id, d.doc_type, d.provider_name, preview.id AS preview_id, preview.updated_at AS preview_updated_at
       FROM documents d LEFT JOIN document_annotations preview ON preview.id = (
         SELECT id FROM document_annotations WHERE document_id = d.id AND annotation_type = '${PREVIEW_TYPE}'
         ORDER BY updated_at DESC, id DESC LIMIT 1)
       WHERE d.deleted_at IS NULL`,
    );
  }

  #readTags(): Map<string, string[]> {
    const tags = new Map<string, string[]>();
    const rows = this.#db.all<{ id: string; name: string }>(
      "SELECT document_id AS id, label_name AS name FROM document_labels WHERE status IN ('accepted', 'active')",
    );
    for (const { id, name } of rows) {
      const named = tags.get(id);
      if (named) named.push(name);
      else tags.set(id, [name]);
    }
    return tags;
  }
}
