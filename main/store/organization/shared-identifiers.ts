import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { parseJsonObject } from '../json-columns.ts';
import { indexedBy } from '../schema/unhurried-indexes.ts';
import { IDENTIFIER_KEY } from './match-keys.ts';
import type { OrganizationContext } from './organization-context.ts';

/** The last document of a page. Documents that come or go meanwhile shift nothing behind it. */
export interface SharedIdentifierCursor {
  readonly id: string;
  readonly importedAt: string;
}

export interface SharedIdentifierPage {
  /** Newest import first. */
  readonly documents: readonly SharedIdentifierCursor[];
  /** How many more follow. */
  readonly remaining: number;
  readonly nextCursor: SharedIdentifierCursor | null;
  /** How many stored keys were looked at. */
  readonly fetched: number;
}

export interface WithheldDuplicates {
  readonly documentId: string;
  /** As the service that compares duplicates wrote them. */
  readonly pairs: readonly unknown[];
}

/**
 * Which documents may be the same record: those that carry the same identifier, of the same kind and with the same
 * value, however it was printed. An earlier number matches earlier ones only. Found by the match keys of both.
 */
export interface SharedIdentifiers {
  /** The live documents that share an identifier with this one: 40 unless told otherwise, at most 200. */
  pageDocumentsSharingIdentifier(
    documentId: string,
    options?: { readonly limit?: number; readonly cursor?: Partial<SharedIdentifierCursor> | null },
  ): SharedIdentifierPage;
  /**
   * The pairs that look alike and were kept apart, by document, those first that a person is asked about and then what was
   * written last: 200 documents unless told
   * otherwise, at most 1,000, behind as many as are to be skipped.
   */
  listWithheldDuplicateRecords(limit?: number, skipped?: number): WithheldDuplicates[];
}

export function sharedIdentifiers({ db }: OrganizationContext): SharedIdentifiers {
  return {
    pageDocumentsSharingIdentifier(documentId, { limit, cursor } = {}) {
      const matches = db.all<SharedIdentifierCursor>(
        `SELECT shared.document_id AS id, MAX(shared.imported_at) AS importedAt
       FROM document_match_keys own JOIN document_match_keys shared ON shared.match_key = own.match_key
       WHERE own.document_id = @id AND own.match_key GLOB @identifiers AND shared.document_id <> @id
         AND shared.document_id NOT IN (SELECT id FROM documents WHERE deleted_at > '')
       GROUP BY shared.document_id ORDER BY importedAt DESC, id DESC`,
        { id: documentId.trim(), identifiers: `${IDENTIFIER_KEY}*` },
      );
      const last = cursor?.id ? { id: cursor.id, importedAt: cursor.importedAt ?? '' } : null;
      const following = last ? matches.filter((match) => newestFirst(last, match) < 0) : matches;
      const page = following.slice(0, limitWithin(limit || 40, 40, 200));
      return {
        documents: page,
        remaining: following.length - page.length,
        nextCursor: page.at(-1) ?? null,
        fetched: matches.length,
      };
    },

    listWithheldDuplicateRecords(limit, skipped = 0) {
      return db
        .all<{ documentId: string; json: string }>(
          `SELECT withheld.document_id AS documentId, withheld.content_json AS json
           FROM document_annotations withheld ${indexedBy(db, 'idx_document_annotations_withheld')}
           CROSS JOIN documents d ON d.id = withheld.document_id
           WHERE withheld.annotation_type = 'duplicate_withheld_v1' AND d.deleted_at IS NULL
           ORDER BY INSTR(withheld.content_json, '"possible_duplicate') > 0 DESC, withheld.updated_at DESC LIMIT ? OFFSET ?`,
          limitWithin(limit || 200, 200, 1000),
          skipped,
        )
        .map(({ documentId, json }) => {
          const { pairs } = parseJsonObject(json);
          return { documentId, pairs: Array.isArray(pairs) ? pairs : [] };
        });
    },
  };
}

function newestFirst(a: SharedIdentifierCursor, b: SharedIdentifierCursor): number {
  const order = (left: string, right: string) => (left === right ? 0 : left > right ? -1 : 1);
  return order(a.importedAt, b.importedAt) || order(a.id, b.id);
}
