import type { DatabaseHandle } from '../db/database-handle.ts';

/**
 * Indexes that a vault of an earlier build gets when the application quits: to make one, a whole large table is read, and the
 * first unlock after an update would wait for that. Until then whoever reads by them goes without.
 */
const UNHURRIED_INDEXES = `
-- The pairs that were kept apart, in the order in which a person is asked about them.
CREATE INDEX IF NOT EXISTS idx_document_annotations_withheld
  ON document_annotations(INSTR(content_json, '"possible_duplicate') > 0 DESC, updated_at DESC, document_id)
  WHERE annotation_type = 'duplicate_withheld_v1';

-- Few papers name somebody in such a role.
CREATE INDEX IF NOT EXISTS idx_search_records_guardians ON search_records(json_extract(record_json, '$.fields.guardian'))
  WHERE json_extract(record_json, '$.fields.guardian') IS NOT NULL;
CREATE INDEX IF NOT EXISTS idx_search_records_beneficiaries
  ON search_records(json_extract(record_json, '$.fields.beneficiary'))
  WHERE json_extract(record_json, '$.fields.beneficiary') IS NOT NULL;
`;

export function makeUnhurriedIndexes(db: DatabaseHandle): void {
  db.execute(UNHURRIED_INDEXES);
}

/** For a new vault, which has them from its beginning. */
export function indexEmptyTables(db: DatabaseHandle): void {
  if (!db.value('SELECT 1 FROM document_annotations')) makeUnhurriedIndexes(db);
}

/** How a query asks for one of them by its name, where it is there. */
export function indexedBy(db: DatabaseHandle, index: string): string {
  return db.value("SELECT 1 FROM sqlite_schema WHERE type = 'index' AND name = ?", index)
    ? `INDEXED BY ${index}`
    : '';
}
