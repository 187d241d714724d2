import { hash } from 'node:crypto';
import { figuresIn } from '@korvano/shared/duplicates/text-overlap.ts';
import { isRecord } from '@korvano/shared/json/records.ts';
import { resolveCanonicalIdentifier } from '@korvano/shared/metadata/identifier-metadata/canonical-identifier.ts';
import { foldCase } from '@korvano/shared/text/fold-case.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { parseJsonObject } from '../json-columns.ts';
import { SUBTYPE_EXPRESSION } from './document-subtypes.ts';
import type { OrganizationContext } from './organization-context.ts';

/** An identifier that was found in a document's text and is no fact of its own. */
export interface IdentifierHint {
  readonly key: string;
  /** In lower case. */
  readonly compact: string;
}

export interface ImportedDocument {
  readonly id: string;
  readonly importedAt: string;
}

export interface UncomparedDocument {
  readonly id: string;
  /** Whether it has match keys already. */
  readonly isFindable: boolean;
}

/** What two documents may have in common. */
export type MatchKind = 'subtype' | 'type and issuer';

/**
 * By what documents are found that may be the same record. It is worked out when a document is compared, so that finding
 * those that match takes no longer in a large vault.
 */
export interface MatchKeys {
  /**
   * Brings it in line with what is stored of the document now. The numbers in its text, which is sealed, stay as they were
   * unless the text is given.
   */
  indexMatchKeys(documentId: string, text?: string | null): void;
  /** The live documents whose texts have most numbers in common with this one's: two at least. */
  listTwinIds(documentId: string, limit: number): string[];
  /** The live documents that match in this, newest import first. */
  listMatchingIds(documentId: string, kind: MatchKind, limit: number): string[];
  /** Those whose number this document calls an earlier one, and those that call its number so. */
  listRenewalIds(documentId: string): string[];
  /** Notes that the document was compared with others by these rules. */
  markCompared(documentId: string, rulesVersion: number): void;
  /** Notes that it must be compared once more. */
  forgetComparison(documentId: string): void;
  /**
   * Of the live documents imported before that one, as many as `count` says: those that were not compared by these rules,
   * and the last one, where the next page goes on.
   */
  listUncompared(
    rulesVersion: number,
    last: ImportedDocument | null,
    count: number,
  ): { readonly documents: readonly UncomparedDocument[]; readonly last: ImportedDocument | null };
}

interface DocumentRow {
  readonly imported_at: string;
  readonly doc_type: string | null;
  readonly original_name: string;
  readonly provider_name: string | null;
  readonly subtype: string | null;
}

interface IdentifierRow {
  readonly factKey: string;
  readonly label: string;
  readonly value: string;
  readonly normalizedValue: string;
}

/** How the keys of a document's identifiers begin. Another follows with the kind of number, a colon and its value. */
export const IDENTIFIER_KEY = 'identifier:';
const FIGURE_KEY = 'figure:';
/**
 * Of a text's numbers. All copies keep the same ones, since the digests decide which. Fewer would hide a letter in the file that
 * holds it among others.
 */
const KEPT_FIGURES = 24;
const FIGURE_DIGEST_LENGTH = 12;
const FEWEST_SHARED = 2;
/** A letterhead's number stands on thousands of papers. */
const MOST_WITH_NUMBER = 100;
const PREVIOUS = 'old_';
const AFTER_ALL_TIMES = '~';
const KEYS: Readonly<Record<MatchKind, string>> = { subtype: 'subtype:', 'type and issuer': 'issuer:' };

const LIVE = "match.document_id NOT IN (SELECT id FROM documents WHERE deleted_at > '')";

export function matchKeys({ db }: OrganizationContext): MatchKeys {
  return {
    indexMatchKeys(documentId, text) {
      const document = db.get<DocumentRow>(
        `SELECT d.imported_at, d.doc_type, d.original_name, d.provider_name, ${SUBTYPE_EXPRESSION} AS subtype
         FROM documents d WHERE d.id = ?`,
        documentId,
      );
      if (!document) return;
      const stored = storedKeysOf(db, documentId);
      const figures = text === undefined ? stored.filter(isFigureKey) : figureKeysOf(text);
      const keys = [...keysOf(db, documentId, document), ...figures].sort();
      if (stored.sort().join('\n') === keys.join('\n')) return;
      db.transaction(() => {
        db.run('DELETE FROM document_match_keys WHERE document_id = ?', documentId);
        for (const key of keys)
          db.run(
            'INSERT INTO document_match_keys (match_key, imported_at, document_id) VALUES (?, ?, ?)',
            key,
            document.imported_at,
            documentId,
          );
      });
    },

    listMatchingIds: (documentId, kind, limit) =>
      db
        .all<{ id: string }>(
          `SELECT match.document_id AS id FROM document_match_keys match
           WHERE match.match_key = (SELECT match_key FROM document_match_keys
               WHERE document_id = @documentId AND match_key GLOB @kind)
             AND match.document_id <> @documentId AND ${LIVE}
           ORDER BY match.imported_at DESC, match.document_id DESC LIMIT @limit`,
          { documentId, kind: `${KEYS[kind]}*`, limit },
        )
        .map(({ id }) => id),

    listTwinIds(documentId, limit) {
      const shared = new Map<string, number>();
      for (const key of storedKeysOf(db, documentId).filter(isFigureKey))
        for (const { id } of db.all<{ id: string }>(
          `SELECT match.document_id AS id FROM document_match_keys match
           WHERE match.match_key = ? AND match.document_id <> ? AND ${LIVE}
           ORDER BY match.imported_at DESC LIMIT ?`,
          key,
          documentId,
          MOST_WITH_NUMBER,
        ))
          shared.set(id, (shared.get(id) ?? 0) + 1);
      return [...shared]
        .filter(([, count]) => count >= FEWEST_SHARED)
        .sort(([, one], [, other]) => other - one)
        .slice(0, limit)
        .map(([id]) => id);
    },

    listRenewalIds(documentId) {
      const counterparts = db
        .all<{ match_key: string }>(
          'SELECT match_key FROM document_match_keys WHERE document_id = ? AND match_key GLOB ?',
          documentId,
          `${IDENTIFIER_KEY}*`,
        )
        .map(({ match_key }) => match_key.slice(IDENTIFIER_KEY.length))
        .map((key) => (key.startsWith(PREVIOUS) ? key.slice(PREVIOUS.length) : PREVIOUS + key));
      return db
        .all<{ id: string }>(
          `SELECT DISTINCT match.document_id AS id FROM document_match_keys match
           WHERE match.match_key IN (SELECT ? || value FROM json_each(?)) AND match.document_id <> ? AND ${LIVE}`,
          IDENTIFIER_KEY,
          JSON.stringify(counterparts),
          documentId,
        )
        .map(({ id }) => id);
    },

    markCompared: (documentId, rulesVersion) =>
      void db.run(
        `INSERT OR REPLACE INTO document_comparisons (document_id, rules_version, compared_at)
         SELECT id, ?, ? FROM documents WHERE id = ?`,
        rulesVersion,
        new Date().toISOString(),
        documentId,
      ),

    forgetComparison: (documentId) =>
      void db.run('DELETE FROM document_comparisons WHERE document_id = ?', documentId),

    listUncompared(rulesVersion, last, count) {
      const rows = db.all<ImportedDocument & { version: number | null; isFindable: number }>(
        `SELECT d.id, d.importedAt, compared.rules_version AS version,
           EXISTS (SELECT 1 FROM document_match_keys WHERE document_id = d.id) AS isFindable
         FROM (SELECT id, imported_at AS importedAt FROM documents
           WHERE deleted_at IS NULL AND (imported_at, id) < (?, ?)
           ORDER BY imported_at DESC, id DESC LIMIT ?) d
         LEFT JOIN document_comparisons compared ON compared.document_id = d.id`,
        last?.importedAt ?? AFTER_ALL_TIMES,
        last?.id ?? '',
        count,
      );
      return {
        documents: rows
          .filter(({ version }) => version !== rulesVersion)
          .map(({ id, isFindable }) => ({ id, isFindable: isFindable === 1 })),
        last: rows.at(-1) ?? null,
      };
    },
  };
}

function storedKeysOf(db: DatabaseHandle, documentId: string): string[] {
  return db
    .all<{ match_key: string }>('SELECT match_key FROM document_match_keys WHERE document_id = ?', documentId)
    .map(({ match_key }) => match_key);
}

const isFigureKey = (key: string): boolean => key.startsWith(FIGURE_KEY);

function figureKeysOf(text: string | null): string[] {
  return [...figuresIn(text)]
    .map((figure) => hash('sha256', figure).slice(0, FIGURE_DIGEST_LENGTH))
    .sort()
    .slice(0, KEPT_FIGURES)
    .map((digest) => FIGURE_KEY + digest);
}

/** A document always has a type, and so a key. */
function keysOf(db: DatabaseHandle, documentId: string, document: DocumentRow): ReadonlySet<string> {
  const [type, issuer, subtype] = [document.doc_type, document.provider_name, document.subtype].map((text) =>
    foldCase((text ?? '').trim()),
  );
  return new Set([
    ...identifiersOf(db, documentId, document).map((identifier) => IDENTIFIER_KEY + identifier),
    ...(subtype ? [KEYS.subtype + subtype] : []),
    `${KEYS['type and issuer']}${type}|${issuer}`,
  ]);
}

/** Its identifiers, each with its kind and in one spelling, however it was printed. An earlier number is a kind of its own. */
function identifiersOf(db: DatabaseHandle, documentId: string, document: DocumentRow): string[] {
  const context = {
    docType: document.doc_type,
    documentTitle: document.original_name,
    providerName: document.provider_name,
    documentSubtype: document.subtype,
  };
  // The sign keeps the index on the category out of it, in which half of all facts stand.
  const facts = db.all<IdentifierRow>(
    `SELECT fact_key AS factKey, label, value, normalized_value AS normalizedValue FROM document_facts
     WHERE document_id = ? AND +category = 'identifier' AND TRIM(normalized_value) <> ''`,
    documentId,
  );
  const known = facts.flatMap(({ factKey, label, value, normalizedValue }) => {
    const { storageKey, compactValue } = resolveCanonicalIdentifier(
      { factKey, label, value: value || normalizedValue },
      context,
    );
    return compactValue ? [`${storageKey}:${compactValue.toLowerCase()}`] : [];
  });
  return [...known, ...readIdentifierHints(db, documentId).map(({ key, compact }) => `${key}:${compact}`)];
}

function readIdentifierHints(db: DatabaseHandle, documentId: string): IdentifierHint[] {
  const json = db.value<string>(
    `SELECT content_json FROM document_annotations
     WHERE document_id = ? AND annotation_type = 'identifier_hints_v1' ORDER BY updated_at DESC LIMIT 1`,
    documentId,
  );
  const { items } = parseJsonObject(json);
  return Array.isArray(items) ? items.filter(isHint) : [];
}

function isHint(item: unknown): item is IdentifierHint {
  return isRecord(item) && typeof item['key'] === 'string' && Boolean(item['compact']);
}
