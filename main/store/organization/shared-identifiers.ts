import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { isRecord } from '@korvano/shared/json/records.ts';
import {
  aliasesForCanonicalKey,
  resolveCanonicalIdentifier,
} from '@korvano/shared/metadata/canonical-identifier.ts';
import { canonicalizeIdentifier } from '@korvano/shared/metadata/identifier-canonicalizer.ts';
import { listedDocumentsById } from '../documents-by-id.ts';
import { parseJsonObject } from '../json-columns.ts';
import { limitWithin } from '../row-limits.ts';
import { SUBTYPE_EXPRESSION } from './document-subtypes.ts';
import type { OrganizationContext } from './organization-context.ts';

/** The last document of a page. Documents that come or go meanwhile shift nothing behind it. */
export interface SharedIdentifierCursor {
  readonly id: string;
  readonly importedAt: string;
}

export interface SharedIdentifierPage {
  /** Newest import first, their texts left unread. */
  readonly documents: readonly DocumentListRecord[];
  /** How many more follow. */
  readonly remaining: number;
  readonly nextCursor: SharedIdentifierCursor | null;
  /** How many stored identifiers were looked at. */
  readonly fetched: number;
}

/** An identifier that was found in a document's text and is no fact of its own. */
export interface IdentifierHint {
  readonly key: string;
  /** In lower case. */
  readonly compact: string;
}

export interface WithheldDuplicates {
  readonly documentId: string;
  /** As the service that compares duplicates wrote them. */
  readonly pairs: readonly unknown[];
}

/**
 * Which documents may be the same record: those that carry the same identifier, of the same kind and with the same
 * value, however it was printed. An earlier number matches earlier ones only.
 */
export interface SharedIdentifiers {
  /** The live documents that share an identifier with this one: 40 unless told otherwise, at most 200. */
  pageDocumentsSharingIdentifier(
    documentId: string,
    options?: { readonly limit?: number; readonly cursor?: Partial<SharedIdentifierCursor> | null },
  ): SharedIdentifierPage;
  listDocumentsSharingIdentifier(documentId: string, limit?: number): readonly DocumentListRecord[];
  readIdentifierHints(documentId: string): IdentifierHint[];
  /**
   * The pairs that share an identifier and were kept apart, by document, written last first: 200 documents unless told
   * otherwise, at most 1,000.
   */
  listWithheldDuplicateRecords(limit?: number): WithheldDuplicates[];
}

interface FactRow {
  readonly id: string;
  readonly imported_at: string;
  readonly fact_key: string;
  readonly label: string;
  readonly value: string;
  readonly normalized_value: string;
  readonly doc_type: string | null;
  readonly original_name: string;
  readonly provider_name: string | null;
  readonly subtype: string | null;
}

interface HintRow extends IdentifierHint {
  readonly id: string;
  readonly imported_at: string;
}

/** What to look for: a signature is a stored key, a colon and a compact value. */
interface Wanted {
  readonly signatures: ReadonlySet<string>;
  readonly factKeys: readonly string[];
  readonly values: readonly string[];
}

const GENERIC_KEY = 'primary_identifier';
const NOTHING: SharedIdentifierPage = { documents: [], remaining: 0, nextCursor: null, fetched: 0 };

const SELECT_IDENTIFIERS = `
  SELECT d.id, d.imported_at, fact.fact_key, fact.label, fact.value, fact.normalized_value, d.doc_type,
    d.original_name, d.provider_name, ${SUBTYPE_EXPRESSION} AS subtype
  FROM document_facts fact CROSS JOIN documents d ON d.id = fact.document_id`;

export function sharedIdentifiers({ db }: OrganizationContext): SharedIdentifiers {
  db.defineFunction('kv_identifier_compact', (value) => (value === null ? null : compactOf(String(value))));

  const readIdentifierHints = (documentId: string) => {
    const json = db.value<string>(
      `SELECT content_json FROM document_annotations
       WHERE document_id = ? AND annotation_type = 'identifier_hints_v1' ORDER BY updated_at DESC LIMIT 1`,
      documentId,
    );
    const { items } = parseJsonObject(json);
    return Array.isArray(items) ? items.filter(isHint) : [];
  };

  const wantedBy = (documentId: string): Wanted => {
    const facts = db
      .all<FactRow>(
        `${SELECT_IDENTIFIERS}
         WHERE fact.document_id = ? AND fact.category = 'identifier' AND TRIM(fact.normalized_value) <> ''`,
        documentId,
      )
      .map(identifierOf)
      .filter(({ signature }) => signature !== null);
    const hints = readIdentifierHints(documentId);
    const signatures = new Set([
      ...facts.map(({ signature }) => signature ?? ''),
      ...hints.map(({ key, compact }) => `${key}:${compact}`),
    ]);
    return {
      signatures,
      factKeys: [
        ...facts.flatMap(({ factKeys }) => factKeys),
        ...hints.flatMap(({ key }) => aliasesForCanonicalKey(key, { includeGeneric: true })),
      ],
      values: [...signatures].map((signature) => signature.slice(signature.indexOf(':') + 1)),
    };
  };

  /** The documents behind the signatures, with the number of rows that were read for them. */
  const matchesOf = (documentId: string, { signatures, factKeys, values }: Wanted) => {
    const wantedValues = JSON.stringify(values);
    const facts = db.all<FactRow>(
      `${SELECT_IDENTIFIERS}
       WHERE fact.fact_key IN (SELECT value FROM json_each(?)) AND fact.category = 'identifier'
         AND fact.document_id <> ? AND kv_identifier_compact(fact.normalized_value) IN (SELECT value FROM json_each(?))
         AND d.deleted_at IS NULL`,
      JSON.stringify(factKeys),
      documentId,
      wantedValues,
    );
    const hints = db.all<HintRow>(
      `SELECT d.id, d.imported_at, json_extract(hints.content_json, item.fullkey || '.key') AS key,
         json_extract(hints.content_json, item.fullkey || '.compact') AS compact
       FROM document_annotations hints
       CROSS JOIN json_each(CASE WHEN json_valid(hints.content_json) THEN hints.content_json END, '$.items') item
       CROSS JOIN documents d ON d.id = hints.document_id
       WHERE hints.annotation_type = 'identifier_hints_v1' AND hints.document_id <> ?
         AND compact IN (SELECT value FROM json_each(?)) AND d.deleted_at IS NULL`,
      documentId,
      wantedValues,
    );
    const importedAt = new Map<string, string>();
    for (const fact of facts)
      if (signatures.has(identifierOf(fact).signature ?? '')) importedAt.set(fact.id, fact.imported_at);
    for (const hint of hints)
      if (signatures.has(`${hint.key}:${hint.compact}`)) importedAt.set(hint.id, hint.imported_at);
    return {
      matches: Array.from(importedAt, ([id, time]) => ({ id, importedAt: time })).sort(newestFirst),
      fetched: facts.length + hints.length,
    };
  };

  const pageDocumentsSharingIdentifier: SharedIdentifiers['pageDocumentsSharingIdentifier'] = (
    documentId,
    { limit, cursor } = {},
  ) => {
    const id = documentId.trim();
    const wanted = wantedBy(id);
    if (wanted.signatures.size === 0) return NOTHING;
    const { matches, fetched } = matchesOf(id, wanted);
    const last = cursor?.id ? { id: cursor.id, importedAt: cursor.importedAt ?? '' } : null;
    const following = last ? matches.filter((match) => newestFirst(last, match) < 0) : matches;
    const page = following.slice(0, limitWithin(limit || 40, 40, 200));
    const documents = listedDocumentsById(
      db,
      page.map((match) => match.id),
    );
    return {
      documents: page.flatMap((match) => documents.get(match.id) ?? []),
      remaining: following.length - page.length,
      nextCursor: page.at(-1) ?? null,
      fetched,
    };
  };

  return {
    pageDocumentsSharingIdentifier,
    listDocumentsSharingIdentifier: (documentId, limit) =>
      pageDocumentsSharingIdentifier(documentId, { limit: limit ?? 40 }).documents,
    readIdentifierHints,

    listWithheldDuplicateRecords(limit) {
      return db
        .all<{ documentId: string; json: string }>(
          `SELECT withheld.document_id AS documentId, withheld.content_json AS json
           FROM document_annotations withheld JOIN documents d ON d.id = withheld.document_id
           WHERE withheld.annotation_type = 'duplicate_withheld_v1' AND d.deleted_at IS NULL
           ORDER BY withheld.updated_at DESC LIMIT ?`,
          limitWithin(limit || 200, 200, 1000),
        )
        .map(({ documentId, json }) => {
          const { pairs } = parseJsonObject(json);
          return { documentId, pairs: Array.isArray(pairs) ? pairs : [] };
        });
    },
  };
}

const compactOf = (value: string) => canonicalizeIdentifier(value).compactValue.toLowerCase();

function isHint(item: unknown): item is IdentifierHint {
  return isRecord(item) && typeof item['key'] === 'string' && Boolean(item['compact']);
}

/** What an identifier is known by in its own document, and under which keys others may have it. */
function identifierOf(fact: FactRow): { signature: string | null; factKeys: string[] } {
  const { canonicalKey, storageKey, compactValue, role } = resolveCanonicalIdentifier(
    { factKey: fact.fact_key, label: fact.label, value: fact.value || fact.normalized_value },
    {
      docType: fact.doc_type,
      documentTitle: fact.original_name,
      providerName: fact.provider_name,
      documentSubtype: fact.subtype,
    },
  );
  const aliases = aliasesForCanonicalKey(canonicalKey, { includeGeneric: true });
  return {
    signature: compactValue ? `${storageKey}:${compactValue.toLowerCase()}` : null,
    factKeys:
      role === 'previous' ? aliases.map((key) => (key === GENERIC_KEY ? key : `old_${key}`)) : aliases,
  };
}

function newestFirst(a: SharedIdentifierCursor, b: SharedIdentifierCursor): number {
  const order = (left: string, right: string) => (left === right ? 0 : left > right ? -1 : 1);
  return order(a.importedAt, b.importedAt) || order(a.id, b.id);
}
