import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { foldCase } from '@korvano/shared/text/fold-case.ts';
import { BUILT_IN_EMBEDDING_SIGNATURE } from '../../domain/local-models/embedding-runtime-profile.ts';
import { listedDocumentsWhere } from '../documents/stored-documents.ts';
import { foldedSql } from '../folded-sql.ts';
import { decodeVector } from '../vector-field.ts';
import { SUBTYPE_EXPRESSION, SURE_SUBTYPE_EXPRESSION } from './document-subtypes.ts';
import type { MembershipSource } from './memberships.ts';
import type { OrganizationContext } from './organization-context.ts';

export interface DocumentEmbedding {
  readonly docId: string;
  readonly model: string;
  readonly vector: readonly number[];
  readonly updatedAt: string;
}

export interface DocumentSubtype {
  readonly id: string;
  readonly subtype: string;
}

/**
 * What the services that keep the vault in order read of its documents: live ones, newest import first unless it says
 * otherwise. Subtypes, types and names compare without regard to letter case.
 */
export interface DocumentReads {
  /** Those that have been read, their texts left out: 100 unless told otherwise, at most 1,000. */
  listDocumentsForOrganization(limit?: number, offset?: number): DocumentListRecord[];
  /** Those of these documents that have been read, their texts left out. */
  listReadDocuments(ids: readonly string[]): DocumentListRecord[];
  /** What came into the collection last, as much as told, whatever became of it. */
  listIdsFiledLast(collectionId: string, limit: number): string[];
  countDocumentsForOrganization(): number;
  /** In no particular order: 2,000 unless told otherwise, at most 20,000. */
  listEmbeddedDocumentIds(limit?: number): string[];
  /** Changes when documents gain or lose vectors, or the vectors' model changes. */
  embeddingPopulationStamp(): string;
  /** Of any document; nothing without a vector that opens. Vectors of the built-in search model count nowhere here. */
  getEmbeddingForDocument(documentId: string): DocumentEmbedding | undefined;
  listDocumentsBySha(sha256: string, exceptId?: string | null): DocumentListRecord[];
  /** Of the same, those that came first, so that every copy finds the same ones. */
  listFirstCopyIds(sha256: string, exceptId: string, limit: number): string[];
  /** 50 unless told otherwise, at most 200. */
  listDocumentsBySubtype(subtype: string, exceptId?: string | null, limit?: number): DocumentListRecord[];
  /** An empty type or name stands for any; both empty find nothing. */
  listDocumentsByDocTypeProvider(
    docType: string,
    providerName: string,
    exceptId?: string | null,
    limit?: number,
  ): DocumentListRecord[];
  /** Of the type, spelt as it is stored. */
  listLatestIdsOfType(docType: string, exceptId: string, limit: number): string[];
  /** Those with a subtype among so many documents: 5,000 unless told otherwise, at most 20,000. */
  listDocumentSubtypes(limit?: number, offset?: number): DocumentSubtype[];
  /**
   * What suggestions for a collection may learn from: the documents that a person filed there, then those that rules
   * did, never earlier suggestions. 50 unless told otherwise, at most 500.
   */
  listMembershipVectorSources(
    collectionId: string,
    limit?: number,
  ): { readonly id: string; readonly source: Exclude<MembershipSource, 'ai'> }[];
  /** The same documents, as far as they have a subtype. */
  listMembershipSubtypes(collectionId: string, limit?: number): DocumentSubtype[];
}

/** Nearly all of them: the index on the status would lead to them in no order. */
const HAVE_BEEN_READ = "d.deleted_at IS NULL AND +d.status IN ('ready', 'needs_review')";
const NEWEST_FIRST = 'ORDER BY d.imported_at DESC, d.id DESC';

/** What the model that comes with the application makes is for searches: how near papers are by it files none of them. */
const FOR_ORGANIZATION = `model <> '${BUILT_IN_EMBEDDING_SIGNATURE}'`;

/** Documents in the trash are few, and an index lists them. */
const LIVE_EMBEDDINGS = `
  FROM document_embeddings
  WHERE ${FOR_ORGANIZATION} AND doc_id NOT IN (SELECT id FROM documents WHERE deleted_at > '')`;

/** Rules file tens of thousands in one collection: their last filings are found by the index, in its own order. */
const FILED_LAST = { user: 'membership.updated_at DESC', rule: 'membership.rowid DESC' } as const;

interface LearnedFrom {
  readonly columns: string;
  readonly condition?: string;
  readonly collectionId: string;
  readonly limit: number;
}

export function documentReads(context: OrganizationContext): DocumentReads {
  const { db, cipher } = context;
  const filedBy = <Row>(
    source: keyof typeof FILED_LAST,
    { columns, condition = '', collectionId, limit }: LearnedFrom,
  ): Row[] =>
    db.all(
      // Its own limit keeps the inner query by itself, so that what the condition asks is worked out once.
      `SELECT * FROM (
         SELECT ${columns} FROM collection_memberships membership
         CROSS JOIN documents d ON d.id = membership.document_id
         WHERE membership.collection_id = ? AND membership.source = '${source}' AND membership.source <> 'ai'
           AND d.deleted_at IS NULL
         ORDER BY ${FILED_LAST[source]} LIMIT -1)
       ${condition} LIMIT ?`,
      collectionId.trim(),
      limit,
    );
  const learnFrom = <Row>(wanted: LearnedFrom): Row[] => {
    const byPeople = filedBy<Row>('user', wanted);
    return [...byPeople, ...filedBy<Row>('rule', { ...wanted, limit: wanted.limit - byPeople.length })];
  };
  return {
    listDocumentsForOrganization: (limit, offset) =>
      listedDocumentsWhere(db, `${HAVE_BEEN_READ} ${NEWEST_FIRST} LIMIT ? OFFSET ?`, [
        limitWithin(limit || 100, 100, 1000),
        limitWithin(offset, 0, Number.MAX_SAFE_INTEGER, 0),
      ]),

    listReadDocuments: (ids) =>
      listedDocumentsWhere(
        db,
        `${HAVE_BEEN_READ} AND d.id IN (SELECT value FROM json_each(?)) ${NEWEST_FIRST}`,
        [JSON.stringify(ids)],
      ),

    listIdsFiledLast: (collectionId, limit) =>
      db.column(
        'SELECT document_id FROM collection_memberships WHERE collection_id = ? ORDER BY rowid DESC LIMIT ?',
        collectionId,
        limit,
      ),

    countDocumentsForOrganization: () =>
      db.value<number>(`SELECT COUNT(*) FROM documents d WHERE ${HAVE_BEEN_READ}`) ?? 0,

    listEmbeddedDocumentIds: (limit) =>
      db
        .all<{ id: string }>(
          `SELECT doc_id AS id ${LIVE_EMBEDDINGS} LIMIT ?`,
          limitWithin(limit || 2000, 2000, 20_000),
        )
        .map(({ id }) => id),

    embeddingPopulationStamp: () =>
      db.value<string>(`SELECT COUNT(*) || ':' || COALESCE(MAX(model), 'none') ${LIVE_EMBEDDINGS}`) ??
      '0:none',

    getEmbeddingForDocument(documentId) {
      const row = db.get<{ model: string; vector_json: string; updated_at: string }>(
        `SELECT model, vector_json, updated_at FROM document_embeddings WHERE doc_id = ? AND ${FOR_ORGANIZATION}`,
        documentId,
      );
      const vector = decodeVector(cipher, 'document_embedding', [documentId], row?.vector_json);
      return row && vector.length > 0
        ? { docId: documentId, model: row.model, vector, updatedAt: row.updated_at }
        : undefined;
    },

    listDocumentsBySha(sha256, exceptId) {
      const digest = sha256.trim();
      if (!digest) return [];
      return listedDocumentsWhere(db, `d.sha256 = ? AND d.deleted_at IS NULL AND d.id <> ? ${NEWEST_FIRST}`, [
        digest,
        exceptId ?? '',
      ]);
    },

    listFirstCopyIds: (sha256, exceptId, limit) =>
      db
        .all<{ id: string }>(
          'SELECT id FROM documents WHERE sha256 = ? AND deleted_at IS NULL AND id <> ? ORDER BY rowid LIMIT ?',
          sha256,
          exceptId,
          limit,
        )
        .map(({ id }) => id),

    listDocumentsBySubtype(subtype, exceptId, limit) {
      const wanted = foldCase(subtype.trim());
      if (!wanted) return [];
      return listedDocumentsWhere(
        db,
        `d.deleted_at IS NULL AND d.id <> ? AND fold_case(${SUBTYPE_EXPRESSION}) = ? ${NEWEST_FIRST} LIMIT ?`,
        [exceptId ?? '', wanted, limitWithin(limit || 50, 50, 200)],
      );
    },

    listDocumentsByDocTypeProvider(docType, providerName, exceptId, limit = 50) {
      const asked = [
        ['d.doc_type', foldCase(docType.trim())],
        ['d.provider_name', foldCase(providerName.trim())],
      ].filter(([, value]) => value);
      if (asked.length === 0) return [];
      return listedDocumentsWhere(
        db,
        `d.deleted_at IS NULL AND d.id <> ?
         ${asked.map(([column = '']) => `AND ${foldedSql(column)} = ?`).join(' ')} ${NEWEST_FIRST} LIMIT ?`,
        [exceptId ?? '', ...asked.map(([, value = '']) => value), limit],
      );
    },

    listLatestIdsOfType: (docType, exceptId, limit) =>
      db
        .all<{ id: string }>(
          `SELECT d.id FROM documents d WHERE d.doc_type = ? AND d.deleted_at IS NULL AND d.id <> ?
           ${NEWEST_FIRST} LIMIT ?`,
          docType,
          exceptId,
          limit,
        )
        .map(({ id }) => id),

    listDocumentSubtypes: (limit, offset) =>
      db.all(
        `SELECT id, subtype FROM (
           SELECT d.id, ${SURE_SUBTYPE_EXPRESSION} AS subtype FROM documents d
           WHERE d.deleted_at IS NULL ${NEWEST_FIRST} LIMIT ? OFFSET ?)
         WHERE subtype IS NOT NULL`,
        limitWithin(limit || 5000, 5000, 20_000),
        limitWithin(offset, 0, Number.MAX_SAFE_INTEGER, 0),
      ),

    listMembershipVectorSources: (collectionId, limit) =>
      learnFrom({
        columns: 'd.id, membership.source',
        collectionId,
        limit: limitWithin(limit || 50, 50, 500),
      }),

    listMembershipSubtypes: (collectionId, limit) =>
      learnFrom({
        columns: `d.id, ${SURE_SUBTYPE_EXPRESSION} AS subtype`,
        condition: 'WHERE subtype IS NOT NULL',
        collectionId,
        limit: limitWithin(limit || 50, 50, 500),
      }),
  };
}
