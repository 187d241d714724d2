import { expandOrdinalAliases } from '../domain/search-aliases.ts';
import type { SearchIndexPayload } from '../domain/search-index-payload.ts';
import type { DatabaseHandle } from './db/database-handle.ts';
import { FIELD_MARKER } from './field-cipher.ts';

/** Raise it when entries are built in another way: every document is then indexed again. */
export const SEARCH_INDEX_VERSION = 'documents-fts-v3';

const SHORTEST_COMPACT_FORM = 6;
const LONGEST_COMPACT_FORM = 48;

/** The full-text entries of documents, one for each, and which state of its document each was made from. */
export class SearchIndexRepository {
  readonly #db: DatabaseHandle;

  constructor(db: DatabaseHandle) {
    this.#db = db;
  }

  /** Replaces the document's entry. Only that of a live document counts as up to date afterwards. */
  updateSearchIndex(documentId: string, payload: SearchIndexPayload): void {
    this.#db.transaction(() => {
      this.#db.run('DELETE FROM documents_fts WHERE doc_id = ?', documentId);
      this.#db.run(
        `INSERT INTO documents_fts (doc_id, title, file_name, provider, doc_type, facts, identifiers, dates, body)
         VALUES (@id, @title, @fileName, @provider, @docType, @facts, @identifiers, @dates, @body)`,
        {
          id: documentId,
          title: withSearchAliases(payload.title),
          fileName: withSearchAliases(payload.fileName),
          provider: payload.provider.trim(),
          docType: withSearchAliases(payload.docType),
          facts: withSearchAliases(payload.facts),
          identifiers: payload.identifiers.trim(),
          dates: payload.dates.trim(),
          body: payload.body.trim(),
        },
      );
      this.#db.run(
        `INSERT OR REPLACE INTO search_index_state (doc_id, index_version, source_updated_at, indexed_at)
         SELECT id, ?, updated_at, ? FROM documents WHERE id = ? AND deleted_at IS NULL`,
        SEARCH_INDEX_VERSION,
        new Date().toISOString(),
        documentId,
      );
    });
  }

  /** The live documents that changed after they were indexed, or never were; the longest unchanged come first. */
  listStaleDocumentIds(limit = 5000): string[] {
    return this.#db
      .all<{ id: string }>(
        `SELECT d.id FROM documents d LEFT JOIN search_index_state state ON state.doc_id = d.id
         WHERE d.deleted_at IS NULL AND (state.index_version IS NOT ? OR state.source_updated_at IS NOT d.updated_at)
         ORDER BY d.updated_at LIMIT ?`,
        SEARCH_INDEX_VERSION,
        limit,
      )
      .map(({ id }) => id);
  }

  /** The documents that older builds indexed by their sealed texts. */
  listEncryptedPayloadDocumentIds(limit = 5000): string[] {
    return this.#db
      .all<{ id: string }>(
        // The marker's one word spares the search through every text.
        "SELECT doc_id AS id FROM documents_fts WHERE documents_fts MATCH 'body : kve' AND INSTR(body, ?) > 0 LIMIT ?",
        FIELD_MARKER,
        limit,
      )
      .map(({ id }) => id);
  }

  getIndexedDocumentCount(): number {
    return (
      this.#db.value<number>(
        `SELECT COUNT(*) FROM documents_fts_content entry JOIN documents d ON d.id = entry.c0
         WHERE d.deleted_at IS NULL`,
      ) ?? 0
    );
  }
}

/** The text with what people type for parts of it: names without their blanks, and ordinals in other forms. */
function withSearchAliases(value: string): string {
  const text = value.trim();
  const compactForms = text.split(/\r?\n/).flatMap((line) => {
    const compact = line
      .trim()
      .replace(/\.[a-z0-9]{2,5}$/i, '')
      .replace(/[^\p{L}\p{N}]+/gu, '')
      .toLowerCase();
    const isAlias = compact.length >= SHORTEST_COMPACT_FORM && compact.length <= LONGEST_COMPACT_FORM;
    return isAlias && compact !== text.toLowerCase() ? [compact] : [];
  });
  const forms = [...new Set([text, ...compactForms])].join('\n');
  return [forms, expandOrdinalAliases(forms).join(' ')].filter(Boolean).join('\n');
}
