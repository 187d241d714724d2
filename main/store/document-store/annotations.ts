import { comparisonSignature } from '@korvano/shared/duplicates/comparison-metadata-fields.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { FACETS_FROM, storeFacetValues } from '../documents/facet-values.ts';
import { KNOWN_FROM, storeKnownColumns } from '../documents/known-columns.ts';
import { packJsonObject, parseJsonObject } from '../json-columns.ts';
import { forgetVerdicts } from '../organization/kept-verdicts.ts';
import type { RelationshipRecompute } from './relationship-recompute.ts';
import type { SearchIndexing } from './search-indexing.ts';
import type { VaultDatabase } from './vault-database.ts';

export interface DocumentAnnotation {
  readonly id: number;
  readonly annotationType: string;
  readonly content: JsonRecord;
  readonly createdAt: string;
  readonly updatedAt: string;
}

/**
 * What the application notes down about a document, as one JSON object of each type. Whatever lists, searches or
 * comparisons with other documents rest on is brought in line by the write itself.
 */
export interface DocumentAnnotations {
  /** Written last comes first. */
  getDocumentAnnotations(documentId: string): DocumentAnnotation[];
  getDocumentAnnotationByType(documentId: string, type: string): DocumentAnnotation | null;
  /** Replaces the content whole. Without `notifyRelationships` the caller works out the relationships itself. */
  upsertDocumentAnnotation(
    documentId: string,
    type: string,
    content?: object,
    options?: { readonly notifyRelationships?: boolean },
  ): void;
  /** Gives the number deleted. */
  deleteDocumentAnnotationByType(documentId: string, type: string): number;
}

interface AnnotationRow {
  readonly id: number;
  readonly annotation_type: string;
  readonly content_json: string;
  readonly created_at: string;
  readonly updated_at: string;
}

/** Of the types on which documents are compared: a text that differs exactly when something compared differs. */
const COMPARED_PARTS: Readonly<Record<string, (content: JsonRecord) => string>> = {
  metadata_core_v1: comparisonSignature,
  trusted_metadata_v1: (content) => JSON.stringify(content['fields'] ?? null),
};

/** Those by which a pair of documents is judged. */
const JUDGED_TYPES: ReadonlySet<string> = new Set([
  ...Object.keys(COMPARED_PARTS),
  'extraction_reliability_v1',
  'duplicate_signature_v1',
]);

/** The long types, stored packed, each with the members that SQL statements read. */
const PACKED_TYPES: Readonly<Record<string, readonly string[]>> = {
  metadata_core_v1: ['documentTitle', 'documentTitleSource', 'documentSubtype', 'primaryIdentifier'],
  metadata_preview_v1: [],
  extraction_reliability_v1: [],
  metadata_extraction_cache_v1: [],
};

export function documentAnnotations(
  store: VaultDatabase & SearchIndexing & RelationshipRecompute,
): DocumentAnnotations {
  const findRow = (documentId: string, type: string) =>
    store.db.get<AnnotationRow>(
      `SELECT * FROM document_annotations WHERE document_id = ? AND annotation_type = ?
       ORDER BY updated_at DESC, id DESC LIMIT 1`,
      documentId,
      type,
    );

  const showChange = (documentId: string) => {
    storeKnownColumns(store.db, documentId);
    store.indexWrittenDocument(documentId);
  };

  return {
    getDocumentAnnotations: (documentId) =>
      store.db
        .all<AnnotationRow>(
          'SELECT * FROM document_annotations WHERE document_id = ? ORDER BY updated_at DESC, id DESC',
          documentId,
        )
        .map(toAnnotation),

    getDocumentAnnotationByType(documentId, type) {
      const named = type.trim();
      const row = named && findRow(documentId, named);
      return row ? toAnnotation(row) : null;
    },

    upsertDocumentAnnotation(documentId, type, content = {}, { notifyRelationships = true } = {}) {
      const named = requiredType(type);
      const json = annotationJson(named, content);
      const now = new Date().toISOString();
      const before = store.db.transaction(() => {
        const stored = findRow(documentId, named);
        if (stored)
          store.db.run(
            'UPDATE document_annotations SET content_json = ?, updated_at = ? WHERE id = ?',
            json,
            now,
            stored.id,
          );
        else
          store.db.run(
            `INSERT INTO document_annotations (document_id, annotation_type, content_json, created_at, updated_at)
             VALUES (?, ?, ?, ?, ?)`,
            documentId,
            named,
            json,
            now,
            now,
          );
        if (JUDGED_TYPES.has(named) && json !== stored?.content_json) forgetVerdicts(store.db, documentId);
        if (KNOWN_FROM.includes(named)) showChange(documentId);
        if (named === FACETS_FROM) storeFacetValues(store.db, documentId);
        return stored?.content_json;
      });
      const comparedPart = notifyRelationships && COMPARED_PARTS[named];
      if (comparedPart && comparedPart(parseJsonObject(before)) !== comparedPart(parseJsonObject(json)))
        store.requestRelationshipRecompute(documentId);
    },

    deleteDocumentAnnotationByType(documentId, type) {
      const named = requiredType(type);
      return store.db.transaction(() => {
        const { changes } = store.db.run(
          'DELETE FROM document_annotations WHERE document_id = ? AND annotation_type = ?',
          documentId,
          named,
        );
        if (changes > 0 && JUDGED_TYPES.has(named)) forgetVerdicts(store.db, documentId);
        if (changes > 0 && KNOWN_FROM.includes(named)) showChange(documentId);
        return changes;
      });
    },
  };
}

function requiredType(type: string): string {
  const named = type.trim();
  if (!named) throw new Error('Annotation type is required.');
  return named;
}

/** What `content_json` holds for that content. */
export function annotationJson(type: string, content: object): string {
  const readableToSql = PACKED_TYPES[type];
  return readableToSql ? packJsonObject(content, readableToSql) : JSON.stringify(content);
}

function toAnnotation(row: AnnotationRow): DocumentAnnotation {
  return {
    id: row.id,
    annotationType: row.annotation_type,
    content: parseJsonObject(row.content_json),
    createdAt: row.created_at,
    updatedAt: row.updated_at,
  };
}
