/** People, folders, collections, labels and relationships: how the vault is kept in order. */

export const FAMILY = `
CREATE TABLE IF NOT EXISTS family_people (
  id TEXT PRIMARY KEY,
  display_name TEXT NOT NULL,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL
);

CREATE TABLE IF NOT EXISTS family_document_roles (
  document_id TEXT NOT NULL REFERENCES documents(id) ON DELETE CASCADE,
  role TEXT NOT NULL,
  person_id TEXT NOT NULL REFERENCES family_people(id) ON DELETE CASCADE,
  confirmed_name TEXT NOT NULL,
  name_key TEXT NOT NULL,
  confirmed_at TEXT NOT NULL,
  PRIMARY KEY (document_id, role)
);
CREATE INDEX IF NOT EXISTS idx_family_document_roles_person ON family_document_roles(person_id);
CREATE INDEX IF NOT EXISTS idx_family_document_roles_name ON family_document_roles(name_key);

CREATE TABLE IF NOT EXISTS family_relationships (
  id TEXT PRIMARY KEY,
  subject_id TEXT NOT NULL REFERENCES family_people(id) ON DELETE CASCADE,
  object_id TEXT NOT NULL REFERENCES family_people(id) ON DELETE CASCADE,
  relation TEXT NOT NULL,
  source_document_id TEXT NOT NULL REFERENCES documents(id) ON DELETE CASCADE,
  confirmed_at TEXT NOT NULL,
  revoked_at TEXT,
  CHECK (subject_id <> object_id)
);
CREATE INDEX IF NOT EXISTS idx_family_relationships_subject ON family_relationships(subject_id, revoked_at);
CREATE INDEX IF NOT EXISTS idx_family_relationships_object ON family_relationships(object_id, revoked_at);
`;

/** The pair is stored in sorted order, so that one pair has one row whichever way it was decided. */
export const DUPLICATE_DECISIONS = `
CREATE TABLE IF NOT EXISTS duplicate_decisions (
  id TEXT PRIMARY KEY,
  source_document_id TEXT NOT NULL,
  target_document_id TEXT NOT NULL,
  decision TEXT NOT NULL,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  UNIQUE(source_document_id, target_document_id),
  FOREIGN KEY (source_document_id) REFERENCES documents(id) ON DELETE CASCADE,
  FOREIGN KEY (target_document_id) REFERENCES documents(id) ON DELETE CASCADE
);
`;

/** Which papers have the whole text of a bill in them: the mail that quotes it, the next one that encloses it. */
export const HELD_BILLS = `
CREATE TABLE IF NOT EXISTS held_bills (
  holder_id TEXT NOT NULL REFERENCES documents(id) ON DELETE CASCADE,
  part_id TEXT NOT NULL REFERENCES documents(id) ON DELETE CASCADE,
  PRIMARY KEY (holder_id, part_id)
) WITHOUT ROWID;
CREATE INDEX IF NOT EXISTS idx_held_bills_part ON held_bills(part_id);
`;

export const VAULT_FOLDERS = `
CREATE TABLE IF NOT EXISTS vault_folders (
  id TEXT PRIMARY KEY,
  parent_folder_id TEXT, -- NULL for a folder at the top
  name TEXT NOT NULL,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  FOREIGN KEY (parent_folder_id) REFERENCES vault_folders(id) ON DELETE CASCADE
);
CREATE INDEX IF NOT EXISTS idx_vault_folders_parent ON vault_folders(parent_folder_id);
`;

/** Neither read nor written any more; dropping them would rewrite every vault for nothing. */
export const RETIRED_SHARING = `
CREATE TABLE IF NOT EXISTS family_members (
  id TEXT PRIMARY KEY,
  name TEXT NOT NULL,
  relation TEXT,
  security_key TEXT,
  access_level TEXT NOT NULL DEFAULT 'limited',
  last_active_at TEXT,
  status TEXT NOT NULL DEFAULT 'active',
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL
);

CREATE TABLE IF NOT EXISTS family_permissions (
  id TEXT PRIMARY KEY,
  member_id TEXT NOT NULL,
  scope_key TEXT NOT NULL,
  level TEXT NOT NULL,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  FOREIGN KEY (member_id) REFERENCES family_members(id) ON DELETE CASCADE
);

CREATE TABLE IF NOT EXISTS shared_collections (
  id TEXT PRIMARY KEY,
  name TEXT NOT NULL,
  description TEXT,
  member_ids_json TEXT NOT NULL,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL
);
`;

/**
 * By what documents are found that may be the same record, and which have been compared with them. Worked out from what
 * else is stored: a document without a row here is worked out again.
 */
export const DOCUMENT_COMPARISONS = `
CREATE TABLE IF NOT EXISTS document_match_keys (
  match_key TEXT NOT NULL,
  imported_at TEXT NOT NULL, -- the document's own, by which matches are listed
  document_id TEXT NOT NULL,
  PRIMARY KEY (match_key, imported_at, document_id),
  FOREIGN KEY (document_id) REFERENCES documents(id) ON DELETE CASCADE
);
CREATE INDEX IF NOT EXISTS idx_document_match_keys_document ON document_match_keys(document_id);

CREATE TABLE IF NOT EXISTS document_comparisons (
  document_id TEXT PRIMARY KEY,
  rules_version INTEGER NOT NULL,
  compared_at TEXT NOT NULL,
  FOREIGN KEY (document_id) REFERENCES documents(id) ON DELETE CASCADE
);

CREATE TABLE IF NOT EXISTS judged_pairs (
  left_id TEXT NOT NULL,
  right_id TEXT NOT NULL,
  question TEXT NOT NULL,
  rules_version INTEGER NOT NULL,
  left_row TEXT NOT NULL, -- what the documents' rows said when they were judged
  right_row TEXT NOT NULL,
  verdict_json TEXT NOT NULL,
  PRIMARY KEY (left_id, right_id, question),
  FOREIGN KEY (left_id) REFERENCES documents(id) ON DELETE CASCADE,
  FOREIGN KEY (right_id) REFERENCES documents(id) ON DELETE CASCADE
) WITHOUT ROWID;
CREATE INDEX IF NOT EXISTS idx_judged_pairs_right ON judged_pairs(right_id);
`;

/** A document has at most one membership per collection; its labels are kept single by their writer. */
export const COLLECTIONS = `
CREATE TABLE IF NOT EXISTS smart_collections (
  id TEXT PRIMARY KEY,
  slug TEXT NOT NULL UNIQUE,
  name TEXT NOT NULL,
  kind TEXT NOT NULL,
  description TEXT,
  rule_json TEXT,
  pinned INTEGER NOT NULL DEFAULT 0,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL
);

CREATE TABLE IF NOT EXISTS document_labels (
  id TEXT PRIMARY KEY,
  document_id TEXT NOT NULL,
  label_key TEXT NOT NULL,
  label_name TEXT NOT NULL,
  source TEXT NOT NULL,
  confidence REAL,
  status TEXT NOT NULL,
  reason_json TEXT,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  FOREIGN KEY (document_id) REFERENCES documents(id) ON DELETE CASCADE
);
CREATE INDEX IF NOT EXISTS idx_document_labels_doc ON document_labels(document_id);
CREATE INDEX IF NOT EXISTS idx_document_labels_updated_at ON document_labels(updated_at);

CREATE TABLE IF NOT EXISTS collection_memberships (
  id TEXT PRIMARY KEY,
  collection_id TEXT NOT NULL,
  document_id TEXT NOT NULL,
  source TEXT NOT NULL,
  confidence REAL,
  reason_json TEXT,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  UNIQUE(collection_id, document_id),
  FOREIGN KEY (collection_id) REFERENCES smart_collections(id) ON DELETE CASCADE,
  FOREIGN KEY (document_id) REFERENCES documents(id) ON DELETE CASCADE
);

CREATE TABLE IF NOT EXISTS document_relationships (
  id TEXT PRIMARY KEY,
  source_document_id TEXT NOT NULL,
  target_document_id TEXT NOT NULL,
  relation_type TEXT NOT NULL,
  score REAL,
  reason_json TEXT,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  UNIQUE(source_document_id, target_document_id, relation_type),
  FOREIGN KEY (source_document_id) REFERENCES documents(id) ON DELETE CASCADE,
  FOREIGN KEY (target_document_id) REFERENCES documents(id) ON DELETE CASCADE
);
CREATE INDEX IF NOT EXISTS idx_document_relationships_target ON document_relationships(target_document_id);

CREATE TABLE IF NOT EXISTS organization_events (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  document_id TEXT, -- declares no reference: events outlive their document
  event_type TEXT NOT NULL,
  payload_json TEXT,
  created_at TEXT NOT NULL
);
`;
