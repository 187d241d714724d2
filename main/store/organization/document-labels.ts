import { randomUUID } from 'node:crypto';
import type { LabelView } from '@korvano/shared/bridge/collections.ts';
import type { ListedDocument } from '@korvano/shared/bridge/relationships.ts';
import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { isCategory } from '@korvano/shared/organization/category-keywords.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { touchDocument } from '../document-touch.ts';
import { parseJsonObject } from '../json-columns.ts';
import {
  normalizedWord,
  type OrganizationContext,
  parseRelatedDocument,
  relatedDocumentSql,
} from './organization-context.ts';

export type DocumentLabel = LabelView;

export interface SuggestedLabel extends DocumentLabel {
  readonly document: ListedDocument;
}

export interface DocumentLabelInput {
  readonly id?: string;
  readonly documentId: string;
  readonly labelKey: string;
  readonly labelName: string;
  /** `rule` unless given. */
  readonly source?: string;
  /** `suggested` unless given. */
  readonly status?: string;
  readonly confidence?: number | null;
  readonly reasonJson?: JsonRecord;
}

/** Names the label by its id or its key, and what to change; what is absent stays. */
export interface DocumentLabelChange {
  readonly labelId?: string;
  readonly labelKey?: string;
  /** `accept` and `reject` make the label the person's own; `suggest` opens the question again. */
  readonly action?: string;
  readonly labelName?: string;
  readonly confidence?: number | null;
  readonly reasonJson?: JsonRecord;
}

/**
 * Named statements about one document: the categories that the classifier proposes, with a person's verdict on them,
 * the collections that a person declined, and reviews of collections that are not finished. What a person decided
 * outlives every later pass of the classifier. Every change sends the document to the phones again.
 */
export interface DocumentLabels {
  /** Puts the label in place of the document's one with the same key and source. */
  upsertDocumentLabel(input: DocumentLabelInput): DocumentLabel;
  /** Throws when the document has no such label. */
  updateDocumentLabel(documentId: string, change: DocumentLabelChange): DocumentLabel;
  /** Deletes what the classifier said; a person's labels stay. */
  clearAutoDocumentLabels(documentId: string): void;
  /** A person's latest verdict on the document's category; other labels of theirs are none. */
  getLatestUserLabelDecision(documentId: string): DocumentLabel | undefined;
  /** Newest first. */
  listDocumentLabels(documentId: string): DocumentLabel[];
  /** What waits for a verdict, of live documents, newest first: 100 unless told otherwise, at most 500. */
  listSuggestedLabels(limit?: number): SuggestedLabel[];
  /** The same of these documents, however many there are. */
  listSuggestedLabelsOf(documentIds: readonly string[]): DocumentLabel[];
  /** Notes that a person declined the collection, for good. */
  rejectCollectionSuggestion(documentId: string, collectionId: string, reason?: JsonRecord): DocumentLabel;
  /** In lower case. */
  listRejectedCollectionIds(documentId: string): string[];
  /** For a person who files the document there after all: part of their filing, which sends it to the phones. */
  forgetRejectedCollection(documentId: string, collectionId: string): void;
  /** The unfinished reviews of these documents, at most one for each. */
  listCollectionReviewDrafts(documentIds: readonly string[]): DocumentLabel[];
  clearCollectionReviewDraft(documentId: string): void;
}

/** Labels about collections, which are no verdict on the document's category. */
export const COLLECTION_KEY_PREFIX = 'collection:';
export const COLLECTION_REVIEW_DRAFT_KEY = `${COLLECTION_KEY_PREFIX}review-draft`;

const STATUS_AFTER: ReadonlyMap<string, string> = new Map([
  ['accept', 'accepted'],
  ['reject', 'rejected'],
  ['suggest', 'suggested'],
]);

interface LabelRow {
  readonly id: string;
  readonly document_id: string;
  readonly label_key: string;
  readonly label_name: string;
  readonly source: string;
  readonly confidence: number | null;
  readonly status: string;
  readonly reason_json: string | null;
  readonly created_at: string;
  readonly updated_at: string;
}

const NEWEST_FIRST = 'ORDER BY updated_at DESC, rowid DESC';

export function documentLabels({ db }: OrganizationContext): DocumentLabels {
  const labelsWhere = (condition: string, ...values: readonly string[]) =>
    db
      .all<LabelRow>(`SELECT * FROM document_labels WHERE ${condition} ${NEWEST_FIRST}`, ...values)
      .map(toLabel);

  const findLabel = (documentId: string, { labelId, labelKey }: DocumentLabelChange) => {
    const id = labelId?.trim();
    const [label] = id
      ? labelsWhere('document_id = ? AND id = ?', documentId, id)
      : labelsWhere('document_id = ? AND label_key = ?', documentId, normalizedWord(labelKey));
    if (!label) throw new Error('Label not found.');
    return label;
  };

  const clear = (documentId: string, condition: string) =>
    db.transaction(() => {
      db.run(`DELETE FROM document_labels WHERE document_id = ? AND ${condition}`, documentId);
      touchDocument(db, documentId);
    });

  const upsertDocumentLabel = (input: DocumentLabelInput): DocumentLabel => {
    const now = new Date().toISOString();
    const label: DocumentLabel = {
      id: input.id?.trim() || randomUUID(),
      documentId: input.documentId.trim(),
      labelKey: normalizedWord(input.labelKey),
      labelName: input.labelName.trim(),
      source: normalizedWord(input.source) || 'rule',
      confidence: numberOf(input.confidence),
      status: normalizedWord(input.status) || 'suggested',
      reason: input.reasonJson ?? {},
      createdAt: now,
      updatedAt: now,
    };
    if (!label.documentId || !label.labelKey || !label.labelName)
      throw new Error('Document id, label key, and label name are required.');
    db.transaction(() => {
      db.run(
        'DELETE FROM document_labels WHERE document_id = ? AND label_key = ? AND source = ?',
        label.documentId,
        label.labelKey,
        label.source,
      );
      const { reason, ...values } = label;
      db.run(
        `INSERT INTO document_labels (id, document_id, label_key, label_name, source, confidence, status, reason_json,
           created_at, updated_at)
         VALUES (@id, @documentId, @labelKey, @labelName, @source, @confidence, @status, @reasonJson, @createdAt,
           @updatedAt)`,
        { ...values, reasonJson: JSON.stringify(reason) },
      );
      touchDocument(db, label.documentId);
    });
    return label;
  };

  return {
    upsertDocumentLabel,

    updateDocumentLabel(documentId, change) {
      const document = documentId.trim();
      if (!document) throw new Error('Document id is required.');
      const stored = findLabel(document, change);
      const action = normalizedWord(change.action);
      const label: DocumentLabel = {
        ...stored,
        labelName: change.labelName?.trim() || stored.labelName,
        source: action === 'accept' || action === 'reject' ? 'user' : stored.source,
        status: STATUS_AFTER.get(action) ?? stored.status,
        confidence: change.confidence === undefined ? stored.confidence : numberOf(change.confidence),
        reason: change.reasonJson ?? stored.reason,
        updatedAt: new Date().toISOString(),
      };
      db.transaction(() => {
        db.run(
          `UPDATE document_labels SET label_name = ?, source = ?, status = ?, confidence = ?, reason_json = ?,
             updated_at = ? WHERE id = ?`,
          label.labelName,
          label.source,
          label.status,
          label.confidence,
          JSON.stringify(label.reason),
          label.updatedAt,
          label.id,
        );
        touchDocument(db, document);
      });
      return label;
    },

    clearAutoDocumentLabels: (documentId) => clear(documentId.trim(), "source IN ('ai', 'rule')"),

    getLatestUserLabelDecision(documentId) {
      return latestCategoryDecision(labelsWhere('document_id = ?', documentId.trim()));
    },

    listDocumentLabels: (documentId) => labelsWhere('document_id = ?', documentId.trim()),

    listSuggestedLabels(limit) {
      return db
        .all<LabelRow & { document: string }>(
          `SELECT label.*, ${relatedDocumentSql('d')} AS document
           FROM document_labels label JOIN documents d ON d.id = label.document_id
           WHERE label.status = 'suggested' AND d.deleted_at IS NULL
           ORDER BY label.updated_at DESC, label.rowid DESC LIMIT ?`,
          limitWithin(limit || 100, 100, 500),
        )
        .map((row) => ({ ...toLabel(row), document: parseRelatedDocument(row.document) }));
    },

    listSuggestedLabelsOf: (documentIds) =>
      labelsWhere(
        "status = 'suggested' AND document_id IN (SELECT value FROM json_each(?))",
        JSON.stringify(documentIds),
      ),

    rejectCollectionSuggestion(documentId, collectionId, reason = {}) {
      const collection = collectionId.trim();
      if (!documentId.trim() || !collection)
        throw new Error('Document id and collection id are required to reject a suggestion.');
      return upsertDocumentLabel({
        documentId,
        labelKey: COLLECTION_KEY_PREFIX + collection,
        labelName: textOf(reason['collectionName']).trim() || 'Collection',
        source: 'user',
        status: 'rejected',
        reasonJson: { reason: 'declined_by_user', ...reason },
      });
    },

    listRejectedCollectionIds: (documentId) =>
      rejectedCollectionIds(labelsWhere('document_id = ?', documentId.trim())),

    forgetRejectedCollection(documentId, collectionId) {
      db.run(
        "DELETE FROM document_labels WHERE document_id = ? AND label_key = ? AND source = 'user'",
        documentId.trim(),
        normalizedWord(COLLECTION_KEY_PREFIX + collectionId.trim()),
      );
    },

    listCollectionReviewDrafts: (documentIds) =>
      labelsWhere(
        `label_key = ? AND source = 'user' AND status = 'draft'
           AND document_id IN (SELECT value FROM json_each(?))`,
        COLLECTION_REVIEW_DRAFT_KEY,
        JSON.stringify(documentIds),
      ),

    clearCollectionReviewDraft: (documentId) =>
      clear(documentId.trim(), `label_key = '${COLLECTION_REVIEW_DRAFT_KEY}' AND source = 'user'`),
  };
}

type StatedLabel = Pick<DocumentLabel, 'source' | 'status' | 'labelKey'>;

/** A person's last verdict on the category, among a document's labels as they are listed. */
export function latestCategoryDecision<Label extends StatedLabel>(
  labels: readonly Label[],
): Label | undefined {
  return labels.find(
    ({ source, status, labelKey }) =>
      source === 'user' && (status === 'accepted' || status === 'rejected') && isCategory(labelKey),
  );
}

/** In lower case. */
export function rejectedCollectionIds(labels: readonly StatedLabel[]): string[] {
  return labels
    .filter(({ status, labelKey }) => status === 'rejected' && labelKey.startsWith(COLLECTION_KEY_PREFIX))
    .map(({ labelKey }) => labelKey.slice(COLLECTION_KEY_PREFIX.length));
}

function toLabel(row: LabelRow): DocumentLabel {
  return {
    id: row.id,
    documentId: row.document_id,
    labelKey: row.label_key,
    labelName: row.label_name,
    source: row.source,
    confidence: numberOf(row.confidence),
    status: row.status,
    reason: parseJsonObject(row.reason_json),
    createdAt: row.created_at,
    updatedAt: row.updated_at,
  };
}
