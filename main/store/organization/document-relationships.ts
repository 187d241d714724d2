import { randomUUID } from 'node:crypto';
import type { ListedDocument } from '@korvano/shared/bridge/relationships.ts';
import type { RelationType } from '@korvano/shared/duplicates/relation-types.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { parseJsonObject } from '../json-columns.ts';
import { standingVerdictSql } from './kept-verdicts.ts';
import {
  normalizedWord,
  type OrganizationContext,
  parseRelatedDocument,
  relatedDocumentSql,
  wordListOf,
} from './organization-context.ts';

export interface RequestedRelationship {
  readonly sourceDocumentId: string;
  readonly targetDocumentId: string;
  readonly relationType: RelationType;
  readonly score: number | null;
  readonly reason: JsonRecord;
}

export interface DocumentRelationship extends RequestedRelationship {
  readonly id: string;
  readonly createdAt: string;
  readonly updatedAt: string;
}

export interface RelationshipOfDocument extends DocumentRelationship {
  /** The other end. */
  readonly relatedDocument: ListedDocument;
}

/** Joins two live documents that nobody chose to keep apart. */
export interface RelationshipInVault extends DocumentRelationship {
  /** The digest of both files when they are the same. */
  readonly sharedFile: string | null;
  /** What was kept of its last judgement, as long as that counts. */
  readonly verdict: JsonRecord | null;
}

export interface ListedRelationship extends RelationshipInVault {
  readonly sourceDocument: ListedDocument;
  readonly targetDocument: ListedDocument;
}

export interface RelationshipInput {
  readonly id?: string;
  readonly sourceDocumentId: string;
  readonly targetDocumentId: string;
  readonly relationType: string;
  readonly score?: number | null;
  readonly reasonJson?: JsonRecord;
}

export interface DuplicateDecision {
  /** The smaller of the two ids. */
  readonly sourceDocumentId: string;
  readonly targetDocumentId: string;
  readonly decision: string;
  readonly updatedAt: string;
}

/**
 * Directed links between two documents, one for each direction and type, and what people decided about pairs of
 * duplicates. A link runs one way: the other way is a link of its own.
 */
export interface DocumentRelationships {
  /** Writes the link or its new score and reason. Nothing for a document and itself. */
  upsertDocumentRelationship(input: RelationshipInput): RequestedRelationship | undefined;
  /** Deletes the link that runs from the target to the source, and gives the number deleted. */
  removeReverseRelationship(sourceId: string, targetId: string, relationType: string): number;
  /** Deletes the links between the two in both directions, of every type unless one is given. */
  removeDocumentRelationshipsBetween(sourceId: string, targetId: string, relationType?: string | null): void;
  /**
   * Deletes the near-duplicate links between the two that were found by comparing them, and gives their number; what
   * a person confirmed stays. Other reasons than the usual ones can be given.
   */
  removeAutomaticNearDuplicateRelationshipBetween(
    sourceId: string,
    targetId: string,
    automaticReasons?: readonly string[],
  ): number;
  /** Deletes the links with these ids. */
  removeRelationships(ids: readonly string[]): void;
  /** All that joins the two, in both directions, newest first. */
  listRelationshipsBetween(oneId: string, otherId: string): DocumentRelationship[];
  /** What still joins the document to copies of its file, though one of the two has another file by now. */
  listOutdatedCopies(documentId: string): DocumentRelationship[];
  /** Newest first; the other end is live. */
  listDocumentRelationships(documentId: string, limit?: number): RelationshipOfDocument[];
  /**
   * The links between live documents, without the pairs that a person chose to keep apart. A portion of them: as many links
   * as `count` says are looked at, written last first, going on behind the `last` one of the portion before.
   */
  pageDocumentRelationships(options: {
    readonly relationTypes?: readonly string[];
    readonly last: number | null;
    readonly count: number;
  }): { readonly relationships: readonly RelationshipInVault[]; readonly last: number | null };
  /** Those of the links that still join live documents and aren't kept apart, with the documents, in no particular order. */
  listStandingRelationships(ids: readonly string[]): ListedRelationship[];
  /** Whether a person chose to keep both. */
  isPairKept(oneId: string, otherId: string): boolean;
  /** A later decision about the pair, given in either order, replaces the earlier one. */
  recordDuplicateDecision(sourceId: string, targetId: string, decision: string): DuplicateDecision;
  /** As if the person had never decided about the document and these others. */
  forgetDuplicateDecisions(documentId: string, otherIds: readonly string[]): void;
}

/** A link without a reason was found by comparison too. */
const AUTOMATIC_REASONS = [
  '',
  'embedding_similarity',
  'embedding_similarity_metadata_confirmed',
  'duplicate_signature_similarity',
  'duplicate_signature_similarity_metadata_confirmed',
];

interface RelationshipRow {
  readonly id: string;
  readonly source_document_id: string;
  readonly target_document_id: string;
  readonly relation_type: RelationType;
  readonly score: number | null;
  readonly reason_json: string | null;
  readonly created_at: string;
  readonly updated_at: string;
}

const BETWEEN = `((source_document_id = @source AND target_document_id = @target)
  OR (source_document_id = @target AND target_document_id = @source))`;

interface VaultRow extends RelationshipRow {
  readonly shared_file: string | null;
  readonly verdict_json: string | null;
}

const VAULT_COLUMNS = `relationship.*, verdict.verdict_json,
  CASE WHEN source.sha256 = target.sha256 AND source.sha256 <> '' THEN source.sha256 END AS shared_file`;

const IN_VAULT = `FROM document_relationships relationship
  CROSS JOIN documents source ON source.id = relationship.source_document_id
  CROSS JOIN documents target ON target.id = relationship.target_document_id
  LEFT JOIN judged_pairs verdict
    ON ${standingVerdictSql('verdict', 'relationship.relation_type', 'source', 'target')}
  WHERE source.deleted_at IS NULL AND target.deleted_at IS NULL
    AND NOT EXISTS (
      SELECT 1 FROM duplicate_decisions decided WHERE decided.decision = 'keep_both' AND (
        (decided.source_document_id = source.id AND decided.target_document_id = target.id)
        OR (decided.source_document_id = target.id AND decided.target_document_id = source.id)))`;

export function documentRelationships({ db }: OrganizationContext): DocumentRelationships {
  return {
    upsertDocumentRelationship(input) {
      const sourceDocumentId = input.sourceDocumentId.trim();
      const targetDocumentId = input.targetDocumentId.trim();
      const relationType = normalizedWord(input.relationType) as RelationType;
      if (!sourceDocumentId || !targetDocumentId || !relationType)
        throw new Error('Relationship source, target, and type are required.');
      if (sourceDocumentId === targetDocumentId) return undefined;
      const score = numberOf(input.score);
      const reason = input.reasonJson ?? {};
      const now = new Date().toISOString();
      db.run(
        `INSERT INTO document_relationships (id, source_document_id, target_document_id, relation_type, score,
           reason_json, created_at, updated_at)
         VALUES (?, ?, ?, ?, ?, ?, ?, ?)
         ON CONFLICT (source_document_id, target_document_id, relation_type) DO UPDATE SET
           score = excluded.score, reason_json = excluded.reason_json, updated_at = excluded.updated_at`,
        input.id?.trim() || randomUUID(),
        sourceDocumentId,
        targetDocumentId,
        relationType,
        score,
        JSON.stringify(reason),
        now,
        now,
      );
      return { sourceDocumentId, targetDocumentId, relationType, score, reason };
    },

    removeReverseRelationship(sourceId, targetId, relationType) {
      const pair = pairOf(sourceId, targetId);
      return pair
        ? db.run(
            `DELETE FROM document_relationships
             WHERE source_document_id = @target AND target_document_id = @source AND relation_type = @type`,
            { ...pair, type: normalizedWord(relationType) },
          ).changes
        : 0;
    },

    removeDocumentRelationshipsBetween(sourceId, targetId, relationType) {
      const pair = pairOf(sourceId, targetId);
      if (pair)
        db.run(
          `DELETE FROM document_relationships WHERE ${BETWEEN} AND (@type = '' OR relation_type = @type)`,
          { ...pair, type: normalizedWord(relationType) },
        );
    },

    removeAutomaticNearDuplicateRelationshipBetween(sourceId, targetId, automaticReasons = []) {
      const pair = pairOf(sourceId, targetId);
      if (!pair) return 0;
      const reasons = automaticReasons.length > 0 ? automaticReasons : AUTOMATIC_REASONS;
      return db.transaction(() => {
        const automatic = db
          .all<RelationshipRow>(
            `SELECT * FROM document_relationships WHERE relation_type = 'duplicate_near' AND ${BETWEEN}`,
            pair,
          )
          .filter((row) => reasons.includes(textOf(parseJsonObject(row.reason_json)['reason'])));
        for (const { id } of automatic) db.run('DELETE FROM document_relationships WHERE id = ?', id);
        return automatic.length;
      });
    },

    removeRelationships(ids) {
      db.run(
        'DELETE FROM document_relationships WHERE id IN (SELECT value FROM json_each(?))',
        JSON.stringify(ids),
      );
    },

    listRelationshipsBetween(oneId, otherId) {
      const pair = pairOf(oneId, otherId);
      return pair
        ? db
            .all<RelationshipRow>(
              `SELECT * FROM document_relationships WHERE ${BETWEEN} ORDER BY updated_at DESC, rowid DESC`,
              pair,
            )
            .map(toRelationship)
        : [];
    },

    listOutdatedCopies: (documentId) =>
      db
        .all<RelationshipRow>(
          `SELECT relationship.* FROM document_relationships relationship
           CROSS JOIN documents source ON source.id = relationship.source_document_id
           CROSS JOIN documents target ON target.id = relationship.target_document_id
           WHERE (relationship.source_document_id = @documentId OR relationship.target_document_id = @documentId)
             AND relationship.relation_type = 'duplicate_exact' AND source.sha256 <> target.sha256
             AND source.deleted_at IS NULL AND target.deleted_at IS NULL`,
          { documentId },
        )
        .map(toRelationship),

    listDocumentRelationships(documentId, limit = 100) {
      return db
        .all<RelationshipRow & { related: string }>(
          `SELECT relationship.*, ${relatedDocumentSql('other')} AS related
           FROM document_relationships relationship
           JOIN documents other ON other.id = CASE relationship.source_document_id
             WHEN @documentId THEN relationship.target_document_id ELSE relationship.source_document_id END
           WHERE (relationship.source_document_id = @documentId OR relationship.target_document_id = @documentId)
             AND other.deleted_at IS NULL
           ORDER BY relationship.updated_at DESC, relationship.rowid DESC LIMIT @limit`,
          { documentId: documentId.trim(), limit },
        )
        .map((row) => ({ ...toRelationship(row), relatedDocument: parseRelatedDocument(row.related) }));
    },

    pageDocumentRelationships({ relationTypes, last, count }) {
      const range = { last: last ?? Number.MAX_SAFE_INTEGER, count };
      const end = db.value<number | null>(
        `SELECT MIN(place) FROM (SELECT rowid AS place FROM document_relationships WHERE rowid < @last
           ORDER BY rowid DESC LIMIT @count)`,
        range,
      );
      const relationships = db.all<VaultRow>(
        `SELECT ${VAULT_COLUMNS} ${IN_VAULT} AND relationship.rowid >= @end AND relationship.rowid < @last
           AND (@types IS NULL OR relationship.relation_type IN (SELECT value FROM json_each(@types)))
         ORDER BY relationship.rowid DESC`,
        { last: range.last, end: end ?? range.last, types: wordListOf(relationTypes) },
      );
      return { last: end ?? null, relationships: relationships.map(toRelationshipInVault) };
    },

    listStandingRelationships: (ids) =>
      db
        .all<VaultRow & { source: string; target: string }>(
          `SELECT ${VAULT_COLUMNS}, ${relatedDocumentSql('source')} AS source, ${relatedDocumentSql('target')} AS target
           ${IN_VAULT} AND relationship.id IN (SELECT value FROM json_each(?))`,
          JSON.stringify(ids),
        )
        .map((row) => ({
          ...toRelationshipInVault(row),
          sourceDocument: parseRelatedDocument(row.source),
          targetDocument: parseRelatedDocument(row.target),
        })),

    isPairKept(oneId, otherId) {
      const kept = db.get(
        `SELECT 1 FROM duplicate_decisions
         WHERE source_document_id = ? AND target_document_id = ? AND decision = 'keep_both'`,
        ...[oneId, otherId].sort(),
      );
      return kept !== undefined;
    },

    recordDuplicateDecision(sourceId, targetId, decision) {
      const pair = pairOf(sourceId, targetId);
      const decided = normalizedWord(decision);
      if (!pair || !decided) throw new Error('Duplicate decision requires two documents and an action.');
      const [sourceDocumentId = '', targetDocumentId = ''] = [pair.source, pair.target].sort();
      const updatedAt = new Date().toISOString();
      db.run(
        `INSERT INTO duplicate_decisions (id, source_document_id, target_document_id, decision, created_at, updated_at)
         VALUES (?, ?, ?, ?, ?, ?)
         ON CONFLICT (source_document_id, target_document_id) DO UPDATE SET
           decision = excluded.decision, updated_at = excluded.updated_at`,
        randomUUID(),
        sourceDocumentId,
        targetDocumentId,
        decided,
        updatedAt,
        updatedAt,
      );
      return { sourceDocumentId, targetDocumentId, decision: decided, updatedAt };
    },

    forgetDuplicateDecisions(documentId, otherIds) {
      db.run(
        `DELETE FROM duplicate_decisions WHERE (source_document_id, target_document_id) IN
           (SELECT MIN(@documentId, value), MAX(@documentId, value) FROM json_each(@others))`,
        { documentId, others: JSON.stringify(otherIds) },
      );
    },
  };
}

/** Two different documents, or nothing. */
function pairOf(sourceId: string, targetId: string): { source: string; target: string } | null {
  const [source, target] = [sourceId.trim(), targetId.trim()];
  return source && target && source !== target ? { source, target } : null;
}

function toRelationshipInVault(row: VaultRow): RelationshipInVault {
  return {
    ...toRelationship(row),
    sharedFile: row.shared_file,
    verdict: row.verdict_json === null ? null : parseJsonObject(row.verdict_json),
  };
}

function toRelationship(row: RelationshipRow): DocumentRelationship {
  return {
    id: row.id,
    sourceDocumentId: row.source_document_id,
    targetDocumentId: row.target_document_id,
    relationType: row.relation_type,
    score: numberOf(row.score),
    reason: parseJsonObject(row.reason_json),
    createdAt: row.created_at,
    updatedAt: row.updated_at,
  };
}
