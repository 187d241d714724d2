import { deciderAbout } from '../catalog-writer.ts';
import { touchDocument } from '../document-touch.ts';
import type { OrganizationContext } from './organization-context.ts';

type Column = string | number | null;

interface MembershipRow extends Readonly<Record<string, Column>> {
  readonly collection_id: string;
  readonly source: string;
}

interface LabelRow extends Readonly<Record<string, Column>> {
  readonly id: string;
}

/** Everything that is stored of where a document lies, and of what the classifier and people said about that. */
export interface FilingState {
  readonly memberships: ReadonlyMap<string, MembershipRow>;
  readonly labels: ReadonlyMap<string, LabelRow>;
  /** The collections that a person took the document out of, as far as the catalogue has been told. */
  readonly excluded: readonly string[];
}

/** How a decision about a document's filing is taken back. */
export interface FilingStates {
  readFilingState(documentId: string): FilingState;
  /**
   * Puts back what differed in `before`, wherever `after` still holds: what has been decided since then stays. A
   * collection that is gone takes its filings with it.
   */
  restoreFilingState(
    documentId: string,
    states: { readonly before: FilingState; readonly after: FilingState },
  ): void;
}

const MEMBERSHIP_COLUMNS = [
  'id',
  'collection_id',
  'document_id',
  'source',
  'confidence',
  'reason_json',
  'created_at',
  'updated_at',
];
const LABEL_COLUMNS = [
  'id',
  'document_id',
  'label_key',
  'label_name',
  'source',
  'confidence',
  'status',
  'reason_json',
  'created_at',
  'updated_at',
];

const insertSql = (table: string, columns: readonly string[], condition = 'TRUE') =>
  `INSERT INTO ${table} (${columns.join(', ')})
   SELECT ${columns.map((column) => `@${column}`).join(', ')} WHERE ${condition}`;
const INSERT_MEMBERSHIP = insertSql(
  'collection_memberships',
  MEMBERSHIP_COLUMNS,
  'EXISTS (SELECT 1 FROM smart_collections WHERE id = @collection_id)',
);
const INSERT_LABEL = insertSql('document_labels', LABEL_COLUMNS);

export function filingStates({ db, catalog }: OrganizationContext): FilingStates {
  const readFilingState = (documentId: string): FilingState => ({
    memberships: new Map(
      db
        .all<MembershipRow>(
          `SELECT ${MEMBERSHIP_COLUMNS.join(', ')} FROM collection_memberships WHERE document_id = ?`,
          documentId,
        )
        .map((row) => [row.collection_id, row]),
    ),
    labels: new Map(
      db
        .all<LabelRow>(
          `SELECT ${LABEL_COLUMNS.join(', ')} FROM document_labels WHERE document_id = ?`,
          documentId,
        )
        .map((row) => [row.id, row]),
    ),
    excluded: catalog()?.excludedCollections(documentId) ?? [],
  });

  const restoreMembership = (documentId: string, collectionId: string, state: FilingState) => {
    const before = state.memberships.get(collectionId);
    const writer = deciderAbout(documentId, catalog());
    if (writer?.takesChoices(collectionId)) {
      const other = state.excluded.includes(collectionId) ? 'exclude' : 'inherit';
      writer.setMembership(documentId, collectionId, before?.source === 'user' ? 'include' : other);
    }
    db.run(
      'DELETE FROM collection_memberships WHERE document_id = ? AND collection_id = ?',
      documentId,
      collectionId,
    );
    if (before) db.run(INSERT_MEMBERSHIP, before);
  };

  return {
    readFilingState,

    restoreFilingState(documentId, { before, after }) {
      db.transaction(() => {
        const now = readFilingState(documentId);
        for (const collectionId of changedKeys(before.memberships, after.memberships, now.memberships))
          restoreMembership(documentId, collectionId, before);
        for (const labelId of changedKeys(before.labels, after.labels, now.labels)) {
          db.run('DELETE FROM document_labels WHERE id = ?', labelId);
          const label = before.labels.get(labelId);
          if (label) db.run(INSERT_LABEL, label);
        }
        touchDocument(db, documentId);
        catalog()?.scheduleAiReconcile(documentId);
      });
    },
  };
}

/** Of the rows that changed from `before` to `after`, those that are still as they were then. */
function changedKeys<Row>(
  before: ReadonlyMap<string, Row>,
  after: ReadonlyMap<string, Row>,
  now: ReadonlyMap<string, Row>,
): readonly string[] {
  const isSame = (one: Row | undefined, other: Row | undefined) =>
    JSON.stringify(one) === JSON.stringify(other);
  return [...new Set([...before.keys(), ...after.keys()])].filter(
    (key) => !isSame(before.get(key), after.get(key)) && isSame(now.get(key), after.get(key)),
  );
}
