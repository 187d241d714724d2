import { MAX_SEQ } from './seq.ts';

/**
 * The tables of the catalogue, the same on the desktop and on phones. Their checks and triggers hold for every writer and
 * come last: whoever writes asks first, and a check that fails ends the whole transaction.
 *
 * Columns ending in `_cipher` hold sealed records, those in `_ms` milliseconds since 1970. Counters are whole numbers up to
 * `MAX_SEQ`. An entity is always named by its id together with one of its lifetimes.
 */

/** What both sides have. Run whole, once, on a database that has no `catalog_schema`, with foreign keys enforced. */
export const COMMON_SQL = `
CREATE TABLE catalog_schema (
  singleton INTEGER PRIMARY KEY CHECK (singleton = 1),
  version INTEGER NOT NULL CHECK (version = 1)
) STRICT;

CREATE TABLE catalog_meta (
  singleton INTEGER PRIMARY KEY CHECK (singleton = 1),
  vault_id TEXT NOT NULL,
  authority_generation TEXT NOT NULL, -- the history generation: minted anew by every reset
  authority_device_id TEXT NOT NULL,
  normalization_version TEXT NOT NULL CHECK (normalization_version = 'kv-name-v1'),
  logical_counter INTEGER NOT NULL CHECK (logical_counter BETWEEN 0 AND ${MAX_SEQ}), -- the highest stamp decided about
  commit_seq INTEGER NOT NULL CHECK (commit_seq BETWEEN 0 AND ${MAX_SEQ}), -- of the last published group
  name_key_id TEXT NOT NULL,
  digest_key_id TEXT NOT NULL,
  accept_intent INTEGER NOT NULL DEFAULT 0 CHECK (accept_intent IN (0, 1)), -- commands of this desktop
  drain_writes INTEGER NOT NULL DEFAULT 0 CHECK (drain_writes IN (0, 1)), -- commands of phones
  publish_reads INTEGER NOT NULL DEFAULT 0 CHECK (publish_reads IN (0, 1)) -- delivery
) STRICT;

CREATE TABLE catalog_identities (
  entity_id TEXT PRIMARY KEY,
  kind TEXT NOT NULL CHECK (kind IN ('folder', 'collection', 'document')),
  current_incarnation TEXT, -- the latest lifetime, whatever became of it
  FOREIGN KEY (entity_id, current_incarnation) REFERENCES catalog_lifetimes (entity_id, incarnation_id)
    DEFERRABLE INITIALLY DEFERRED
) STRICT;

CREATE TABLE catalog_lifetimes (
  entity_id TEXT NOT NULL REFERENCES catalog_identities (entity_id) ON DELETE RESTRICT,
  incarnation_id TEXT NOT NULL,
  lifecycle TEXT NOT NULL CHECK (lifecycle IN ('live', 'deleted', 'trashed', 'purged', 'superseded')),
  revision INTEGER NOT NULL CHECK (revision BETWEEN 0 AND ${MAX_SEQ}),
  PRIMARY KEY (entity_id, incarnation_id)
) STRICT;
CREATE UNIQUE INDEX catalog_one_live_incarnation ON catalog_lifetimes (entity_id) WHERE lifecycle = 'live';

-- What ended stays ended: a restore begins a new lifetime.
CREATE TABLE catalog_barriers (
  entity_id TEXT NOT NULL,
  incarnation_id TEXT NOT NULL,
  deletion_id TEXT NOT NULL UNIQUE,
  generation TEXT NOT NULL,
  commit_seq INTEGER NOT NULL CHECK (commit_seq BETWEEN 0 AND ${MAX_SEQ}),
  origin_device_id TEXT NOT NULL,
  operation_id TEXT NOT NULL,
  PRIMARY KEY (entity_id, incarnation_id),
  FOREIGN KEY (entity_id, incarnation_id) REFERENCES catalog_lifetimes (entity_id, incarnation_id)
    ON DELETE RESTRICT
) STRICT;

CREATE TABLE catalog_folders (
  entity_id TEXT PRIMARY KEY,
  incarnation_id TEXT NOT NULL,
  parent_id TEXT CHECK (parent_id <> entity_id),
  parent_incarnation TEXT CHECK ((parent_incarnation IS NULL) = (parent_id IS NULL)),
  name_key BLOB NOT NULL CHECK (length(name_key) = 32),
  payload_cipher BLOB NOT NULL,
  revision INTEGER NOT NULL CHECK (revision BETWEEN 0 AND ${MAX_SEQ}),
  UNIQUE (entity_id, incarnation_id),
  FOREIGN KEY (entity_id, incarnation_id) REFERENCES catalog_lifetimes (entity_id, incarnation_id)
    DEFERRABLE INITIALLY DEFERRED,
  FOREIGN KEY (parent_id, parent_incarnation) REFERENCES catalog_folders (entity_id, incarnation_id)
    DEFERRABLE INITIALLY DEFERRED
) STRICT;
CREATE UNIQUE INDEX catalog_root_names ON catalog_folders (name_key) WHERE parent_id IS NULL;
CREATE UNIQUE INDEX catalog_sibling_names ON catalog_folders (parent_id, parent_incarnation, name_key)
  WHERE parent_id IS NOT NULL;
CREATE INDEX catalog_folder_parent ON catalog_folders (parent_id, parent_incarnation);

CREATE TABLE catalog_collections (
  entity_id TEXT PRIMARY KEY,
  incarnation_id TEXT NOT NULL,
  collection_kind TEXT NOT NULL CHECK (collection_kind IN ('custom', 'system', 'action')),
  slug TEXT NOT NULL UNIQUE,
  allows_manual INTEGER NOT NULL CHECK (allows_manual IN (0, 1)),
  payload_cipher BLOB NOT NULL,
  revision INTEGER NOT NULL CHECK (revision BETWEEN 0 AND ${MAX_SEQ}),
  UNIQUE (entity_id, incarnation_id),
  FOREIGN KEY (entity_id, incarnation_id) REFERENCES catalog_lifetimes (entity_id, incarnation_id)
    DEFERRABLE INITIALLY DEFERRED
) STRICT;

-- Former slugs of collections, so that old references keep resolving.
CREATE TABLE catalog_collection_aliases (
  alias_key BLOB PRIMARY KEY CHECK (length(alias_key) = 32),
  alias_cipher BLOB NOT NULL,
  entity_id TEXT NOT NULL REFERENCES catalog_identities (entity_id) ON DELETE RESTRICT
) STRICT;

CREATE TABLE catalog_documents (
  entity_id TEXT PRIMARY KEY,
  incarnation_id TEXT NOT NULL,
  folder_id TEXT,
  folder_incarnation TEXT CHECK ((folder_incarnation IS NULL) = (folder_id IS NULL)),
  payload_cipher BLOB NOT NULL,
  revision INTEGER NOT NULL CHECK (revision BETWEEN 0 AND ${MAX_SEQ}),
  UNIQUE (entity_id, incarnation_id),
  FOREIGN KEY (entity_id, incarnation_id) REFERENCES catalog_lifetimes (entity_id, incarnation_id)
    DEFERRABLE INITIALLY DEFERRED,
  FOREIGN KEY (folder_id, folder_incarnation) REFERENCES catalog_folders (entity_id, incarnation_id)
    DEFERRABLE INITIALLY DEFERRED
) STRICT;
CREATE INDEX catalog_document_folder ON catalog_documents (folder_id, folder_incarnation);

-- A document is a member by a person's include, or by an automatic inclusion that nobody spoke about.
CREATE TABLE catalog_memberships (
  document_id TEXT NOT NULL,
  document_incarnation TEXT NOT NULL,
  collection_id TEXT NOT NULL,
  collection_incarnation TEXT NOT NULL,
  manual_choice TEXT NOT NULL CHECK (manual_choice IN ('include', 'exclude', 'inherit')),
  ai_included INTEGER NOT NULL CHECK (ai_included IN (0, 1)),
  revision INTEGER NOT NULL CHECK (revision BETWEEN 0 AND ${MAX_SEQ}),
  PRIMARY KEY (document_id, document_incarnation, collection_id, collection_incarnation),
  FOREIGN KEY (document_id, document_incarnation) REFERENCES catalog_documents (entity_id, incarnation_id)
    DEFERRABLE INITIALLY DEFERRED,
  FOREIGN KEY (collection_id, collection_incarnation) REFERENCES catalog_collections (entity_id, incarnation_id)
    DEFERRABLE INITIALLY DEFERRED
) STRICT;
CREATE INDEX catalog_membership_collection ON catalog_memberships (collection_id, collection_incarnation);

-- The last accepted write of each field: its stamp, and the commit that brought it.
CREATE TABLE catalog_field_clocks (
  entity_id TEXT NOT NULL,
  incarnation_id TEXT NOT NULL,
  field_path TEXT NOT NULL,
  device_seq INTEGER NOT NULL CHECK (device_seq BETWEEN 0 AND ${MAX_SEQ}),
  origin_device_id TEXT NOT NULL,
  revision INTEGER NOT NULL CHECK (revision BETWEEN 0 AND ${MAX_SEQ}),
  PRIMARY KEY (entity_id, incarnation_id, field_path),
  FOREIGN KEY (entity_id, incarnation_id) REFERENCES catalog_lifetimes (entity_id, incarnation_id)
    DEFERRABLE INITIALLY DEFERRED
) STRICT;

CREATE TABLE catalog_conflicts (
  generation TEXT NOT NULL,
  conflict_id TEXT PRIMARY KEY,
  origin_device_id TEXT NOT NULL,
  operation_id TEXT NOT NULL,
  reason TEXT NOT NULL,
  state TEXT NOT NULL CHECK (state IN ('open', 'dismissed', 'rebased')),
  intended_cipher BLOB,
  winner_revision INTEGER NOT NULL CHECK (winner_revision BETWEEN 0 AND ${MAX_SEQ}),
  replacement_device_id TEXT,
  replacement_operation_id TEXT
    CHECK ((replacement_operation_id IS NULL) = (replacement_device_id IS NULL)),
  UNIQUE (generation, origin_device_id, operation_id)
) STRICT;
CREATE INDEX catalog_conflicts_origin ON catalog_conflicts (generation, origin_device_id, state, conflict_id);

-- What a restore needs after a deletion.
CREATE TABLE catalog_recovery (
  deletion_id TEXT PRIMARY KEY REFERENCES catalog_barriers (deletion_id) ON DELETE RESTRICT,
  generation TEXT NOT NULL,
  payload_cipher BLOB,
  deleted_at_ms INTEGER NOT NULL CHECK (deleted_at_ms >= 0),
  expires_at_ms INTEGER NOT NULL CHECK (expires_at_ms >= deleted_at_ms),
  erased INTEGER NOT NULL CHECK (erased IN (0, 1)),
  CHECK ((payload_cipher IS NULL) = (erased = 1))
) STRICT;

CREATE TRIGGER catalog_end_requires_projection_removal BEFORE UPDATE OF lifecycle ON catalog_lifetimes
WHEN NEW.lifecycle <> 'live' AND (
  EXISTS (SELECT 1 FROM catalog_folders WHERE entity_id = OLD.entity_id AND incarnation_id = OLD.incarnation_id)
  OR EXISTS (SELECT 1 FROM catalog_collections WHERE entity_id = OLD.entity_id AND incarnation_id = OLD.incarnation_id)
  OR EXISTS (SELECT 1 FROM catalog_documents WHERE entity_id = OLD.entity_id AND incarnation_id = OLD.incarnation_id)
)
BEGIN SELECT RAISE(ABORT, 'live_projection_exists'); END;

CREATE TRIGGER catalog_no_lifetime_resurrection BEFORE UPDATE OF lifecycle ON catalog_lifetimes
WHEN OLD.lifecycle <> 'live' AND NEW.lifecycle = 'live'
BEGIN SELECT RAISE(ABORT, 'new_incarnation_required'); END;

CREATE TRIGGER catalog_ended_lifetime_terminal BEFORE UPDATE OF lifecycle ON catalog_lifetimes
WHEN (OLD.lifecycle IN ('deleted', 'purged', 'superseded') AND NEW.lifecycle <> OLD.lifecycle)
  OR (OLD.lifecycle = 'trashed' AND NEW.lifecycle NOT IN ('trashed', 'purged', 'superseded'))
BEGIN SELECT RAISE(ABORT, 'invalid_lifecycle_transition'); END;

CREATE TRIGGER catalog_lifetime_identity_immutable BEFORE UPDATE OF entity_id, incarnation_id ON catalog_lifetimes
WHEN NEW.entity_id <> OLD.entity_id OR NEW.incarnation_id <> OLD.incarnation_id
BEGIN SELECT RAISE(ABORT, 'lifetime_identity_immutable'); END;

CREATE TRIGGER catalog_identity_kind_immutable BEFORE UPDATE OF entity_id, kind ON catalog_identities
WHEN NEW.entity_id <> OLD.entity_id OR NEW.kind <> OLD.kind
BEGIN SELECT RAISE(ABORT, 'identity_immutable'); END;

CREATE TRIGGER catalog_current_projection_guard BEFORE UPDATE OF current_incarnation ON catalog_identities
WHEN NEW.current_incarnation IS NOT OLD.current_incarnation AND (
  EXISTS (SELECT 1 FROM catalog_folders WHERE entity_id = OLD.entity_id)
  OR EXISTS (SELECT 1 FROM catalog_collections WHERE entity_id = OLD.entity_id)
  OR EXISTS (SELECT 1 FROM catalog_documents WHERE entity_id = OLD.entity_id)
)
BEGIN SELECT RAISE(ABORT, 'remove_old_projection_first'); END;

CREATE TRIGGER catalog_barrier_requires_ended BEFORE INSERT ON catalog_barriers
WHEN NOT EXISTS (
  SELECT 1 FROM catalog_lifetimes
  WHERE entity_id = NEW.entity_id AND incarnation_id = NEW.incarnation_id
    AND lifecycle IN ('deleted', 'trashed', 'purged')
)
BEGIN SELECT RAISE(ABORT, 'barrier_for_live_or_missing_lifetime'); END;

CREATE TRIGGER catalog_barrier_immutable BEFORE UPDATE ON catalog_barriers
BEGIN SELECT RAISE(ABORT, 'barrier_immutable'); END;

CREATE TRIGGER catalog_barrier_permanent BEFORE DELETE ON catalog_barriers
BEGIN SELECT RAISE(ABORT, 'barrier_permanent'); END;

CREATE TRIGGER catalog_folders_live_insert BEFORE INSERT ON catalog_folders
WHEN NOT EXISTS (
  SELECT 1 FROM catalog_lifetimes AS lifetime JOIN catalog_identities AS identity USING (entity_id)
  WHERE lifetime.entity_id = NEW.entity_id AND lifetime.incarnation_id = NEW.incarnation_id
    AND lifetime.lifecycle = 'live' AND identity.kind = 'folder'
    AND identity.current_incarnation = NEW.incarnation_id
)
BEGIN SELECT RAISE(ABORT, 'invalid_live_projection'); END;

CREATE TRIGGER catalog_folders_live_update BEFORE UPDATE ON catalog_folders
WHEN NOT EXISTS (
  SELECT 1 FROM catalog_lifetimes AS lifetime JOIN catalog_identities AS identity USING (entity_id)
  WHERE lifetime.entity_id = NEW.entity_id AND lifetime.incarnation_id = NEW.incarnation_id
    AND lifetime.lifecycle = 'live' AND identity.kind = 'folder'
    AND identity.current_incarnation = NEW.incarnation_id
)
BEGIN SELECT RAISE(ABORT, 'invalid_live_projection'); END;

CREATE TRIGGER catalog_collections_live_insert BEFORE INSERT ON catalog_collections
WHEN NOT EXISTS (
  SELECT 1 FROM catalog_lifetimes AS lifetime JOIN catalog_identities AS identity USING (entity_id)
  WHERE lifetime.entity_id = NEW.entity_id AND lifetime.incarnation_id = NEW.incarnation_id
    AND lifetime.lifecycle = 'live' AND identity.kind = 'collection'
    AND identity.current_incarnation = NEW.incarnation_id
)
BEGIN SELECT RAISE(ABORT, 'invalid_live_projection'); END;

CREATE TRIGGER catalog_collections_live_update BEFORE UPDATE ON catalog_collections
WHEN NOT EXISTS (
  SELECT 1 FROM catalog_lifetimes AS lifetime JOIN catalog_identities AS identity USING (entity_id)
  WHERE lifetime.entity_id = NEW.entity_id AND lifetime.incarnation_id = NEW.incarnation_id
    AND lifetime.lifecycle = 'live' AND identity.kind = 'collection'
    AND identity.current_incarnation = NEW.incarnation_id
)
BEGIN SELECT RAISE(ABORT, 'invalid_live_projection'); END;

CREATE TRIGGER catalog_documents_live_insert BEFORE INSERT ON catalog_documents
WHEN NOT EXISTS (
  SELECT 1 FROM catalog_lifetimes AS lifetime JOIN catalog_identities AS identity USING (entity_id)
  WHERE lifetime.entity_id = NEW.entity_id AND lifetime.incarnation_id = NEW.incarnation_id
    AND lifetime.lifecycle = 'live' AND identity.kind = 'document'
    AND identity.current_incarnation = NEW.incarnation_id
)
BEGIN SELECT RAISE(ABORT, 'invalid_live_projection'); END;

CREATE TRIGGER catalog_documents_live_update BEFORE UPDATE ON catalog_documents
WHEN NOT EXISTS (
  SELECT 1 FROM catalog_lifetimes AS lifetime JOIN catalog_identities AS identity USING (entity_id)
  WHERE lifetime.entity_id = NEW.entity_id AND lifetime.incarnation_id = NEW.incarnation_id
    AND lifetime.lifecycle = 'live' AND identity.kind = 'document'
    AND identity.current_incarnation = NEW.incarnation_id
)
BEGIN SELECT RAISE(ABORT, 'invalid_live_projection'); END;

CREATE TRIGGER catalog_folder_cycle_insert BEFORE INSERT ON catalog_folders
WHEN NEW.parent_id IS NOT NULL AND NEW.entity_id IN (
  WITH RECURSIVE above (id, incarnation) AS (
    VALUES (NEW.parent_id, NEW.parent_incarnation)
    UNION
    SELECT folder.parent_id, folder.parent_incarnation
    FROM above JOIN catalog_folders AS folder ON folder.entity_id = above.id AND folder.incarnation_id = above.incarnation
    WHERE folder.parent_id IS NOT NULL
  )
  SELECT id FROM above
)
BEGIN SELECT RAISE(ABORT, 'folder_cycle'); END;

CREATE TRIGGER catalog_folder_cycle_update BEFORE UPDATE ON catalog_folders
WHEN NEW.parent_id IS NOT NULL AND NEW.entity_id IN (
  WITH RECURSIVE above (id, incarnation) AS (
    VALUES (NEW.parent_id, NEW.parent_incarnation)
    UNION
    SELECT folder.parent_id, folder.parent_incarnation
    FROM above JOIN catalog_folders AS folder ON folder.entity_id = above.id AND folder.incarnation_id = above.incarnation
    WHERE folder.parent_id IS NOT NULL
  )
  SELECT id FROM above
)
BEGIN SELECT RAISE(ABORT, 'folder_cycle'); END;

INSERT INTO catalog_schema (singleton, version) VALUES (1, 1);
`;

/** What only the desktop has that decides: its history, receipts and deliveries. Run after `COMMON_SQL`. */
export const DESKTOP_SQL = `
CREATE TABLE catalog_receipts (
  generation TEXT NOT NULL,
  origin_device_id TEXT NOT NULL,
  operation_id TEXT NOT NULL,
  digest_key_id TEXT NOT NULL,
  request_digest BLOB NOT NULL CHECK (length(request_digest) = 32),
  outcome TEXT NOT NULL CHECK (outcome IN ('accepted', 'no_change', 'conflict', 'rejected')),
  reason TEXT,
  publication_fence INTEGER NOT NULL CHECK (publication_fence BETWEEN 0 AND ${MAX_SEQ}),
  group_id TEXT,
  conflict_id TEXT,
  details_cipher BLOB,
  PRIMARY KEY (generation, origin_device_id, operation_id),
  FOREIGN KEY (generation, group_id) REFERENCES catalog_event_groups (generation, group_id)
    DEFERRABLE INITIALLY DEFERRED,
  CHECK ((group_id IS NOT NULL) = (outcome = 'accepted'))
) STRICT;
-- Without it each new group would search all receipts for its own.
CREATE INDEX catalog_receipt_group ON catalog_receipts (generation, group_id);

CREATE TABLE catalog_event_groups (
  generation TEXT NOT NULL,
  commit_seq INTEGER NOT NULL CHECK (commit_seq BETWEEN 1 AND ${MAX_SEQ}),
  group_id TEXT NOT NULL,
  origin_device_id TEXT NOT NULL,
  operation_id TEXT NOT NULL,
  event_version INTEGER NOT NULL CHECK (event_version = 1),
  event_count INTEGER NOT NULL CHECK (event_count BETWEEN 1 AND 100000),
  byte_count INTEGER NOT NULL CHECK (byte_count BETWEEN 1 AND 33554432),
  sha256 BLOB NOT NULL CHECK (length(sha256) = 32),
  PRIMARY KEY (generation, commit_seq),
  UNIQUE (generation, group_id),
  UNIQUE (generation, origin_device_id, operation_id),
  FOREIGN KEY (generation, origin_device_id, operation_id)
    REFERENCES catalog_receipts (generation, origin_device_id, operation_id) DEFERRABLE INITIALLY DEFERRED
) STRICT;

CREATE TABLE catalog_events (
  generation TEXT NOT NULL,
  commit_seq INTEGER NOT NULL,
  ordinal INTEGER NOT NULL CHECK (ordinal >= 0),
  event_id TEXT NOT NULL,
  payload_cipher BLOB NOT NULL,
  PRIMARY KEY (generation, commit_seq, ordinal),
  UNIQUE (generation, event_id),
  FOREIGN KEY (generation, commit_seq) REFERENCES catalog_event_groups (generation, commit_seq)
    ON DELETE RESTRICT DEFERRABLE INITIALLY DEFERRED
) STRICT;

CREATE TABLE catalog_delivery_sessions (
  token_hash BLOB PRIMARY KEY CHECK (length(token_hash) = 32), -- the token itself is never stored
  generation TEXT NOT NULL,
  origin_device_id TEXT NOT NULL,
  mode TEXT NOT NULL CHECK (mode IN ('changes', 'snapshot', 'subtree')),
  object_id TEXT,
  from_seq INTEGER NOT NULL CHECK (from_seq >= 0),
  high_water INTEGER NOT NULL CHECK (high_water BETWEEN 0 AND ${MAX_SEQ}),
  served_through INTEGER NOT NULL CHECK (served_through >= 0),
  expires_at_ms INTEGER NOT NULL,
  CHECK (from_seq <= high_water),
  CHECK (served_through BETWEEN from_seq AND high_water)
) STRICT;
CREATE INDEX catalog_delivery_expiry ON catalog_delivery_sessions (expires_at_ms);

CREATE TABLE catalog_delivery_chunks (
  token_hash BLOB NOT NULL REFERENCES catalog_delivery_sessions (token_hash) ON DELETE RESTRICT,
  object_id TEXT NOT NULL,
  chunk_index INTEGER NOT NULL CHECK (chunk_index >= 0),
  payload_cipher BLOB NOT NULL,
  byte_count INTEGER NOT NULL CHECK (byte_count BETWEEN 1 AND 262144),
  sha256 BLOB NOT NULL CHECK (length(sha256) = 32),
  served INTEGER NOT NULL DEFAULT 0 CHECK (served IN (0, 1)),
  PRIMARY KEY (token_hash, object_id, chunk_index)
) STRICT;

CREATE TABLE catalog_peer_acks (
  generation TEXT NOT NULL,
  origin_device_id TEXT NOT NULL,
  committed_through INTEGER NOT NULL CHECK (committed_through BETWEEN 0 AND ${MAX_SEQ}),
  token_hash BLOB NOT NULL CHECK (length(token_hash) = 32),
  PRIMARY KEY (generation, origin_device_id)
) STRICT;

CREATE TABLE catalog_uploads (
  upload_id TEXT PRIMARY KEY,
  generation TEXT NOT NULL,
  origin_device_id TEXT NOT NULL,
  manifest_sha256 BLOB NOT NULL CHECK (length(manifest_sha256) = 32),
  entry_count INTEGER NOT NULL CHECK (entry_count BETWEEN 1 AND 10000),
  total_bytes INTEGER NOT NULL CHECK (total_bytes BETWEEN 1 AND 33554432),
  state TEXT NOT NULL CHECK (state IN ('receiving', 'ready', 'consumed')),
  expires_at_ms INTEGER NOT NULL
) STRICT;

CREATE TABLE catalog_upload_chunks (
  upload_id TEXT NOT NULL REFERENCES catalog_uploads (upload_id) ON DELETE RESTRICT,
  chunk_index INTEGER NOT NULL CHECK (chunk_index >= 0),
  sha256 BLOB NOT NULL CHECK (length(sha256) = 32),
  payload_cipher BLOB NOT NULL,
  PRIMARY KEY (upload_id, chunk_index)
) STRICT;

CREATE TABLE catalog_reset_jobs (
  reset_id TEXT PRIMARY KEY,
  old_generation TEXT NOT NULL,
  new_generation TEXT NOT NULL CHECK (new_generation <> old_generation),
  origin_device_id TEXT NOT NULL,
  operation_id TEXT NOT NULL,
  cause TEXT NOT NULL CHECK (cause IN ('backup_restore', 'authority_replace')),
  state TEXT NOT NULL CHECK (state IN ('fenced', 'canonical_committed', 'files_pending', 'complete')),
  payload_cipher BLOB,
  UNIQUE (old_generation, origin_device_id, operation_id)
) STRICT;

CREATE TABLE catalog_receipt_archive (
  generation TEXT NOT NULL,
  origin_device_id TEXT NOT NULL,
  operation_id TEXT NOT NULL,
  digest_key_id TEXT NOT NULL,
  request_digest BLOB NOT NULL CHECK (length(request_digest) = 32),
  outcome TEXT NOT NULL CHECK (outcome IN ('accepted', 'no_change', 'conflict', 'rejected')),
  reason TEXT,
  publication_fence INTEGER NOT NULL CHECK (publication_fence BETWEEN 0 AND ${MAX_SEQ}),
  group_id TEXT,
  PRIMARY KEY (generation, origin_device_id, operation_id)
) STRICT;

CREATE TRIGGER catalog_ack_no_regression BEFORE UPDATE OF committed_through ON catalog_peer_acks
WHEN NEW.committed_through < OLD.committed_through
BEGIN SELECT RAISE(ABORT, 'ack_regression'); END;
`;

/** What only a phone has: its place in the history, and its own commands until they are decided. Run after `COMMON_SQL`. */
export const MOBILE_SQL = `
CREATE TABLE catalog_replica (
  singleton INTEGER PRIMARY KEY CHECK (singleton = 1),
  generation TEXT NOT NULL,
  device_id TEXT NOT NULL,
  published_cursor INTEGER NOT NULL CHECK (published_cursor BETWEEN 0 AND ${MAX_SEQ}), -- the last commit that is durably applied
  acknowledged_cursor INTEGER NOT NULL CHECK (acknowledged_cursor BETWEEN 0 AND published_cursor),
  next_local_order INTEGER NOT NULL CHECK (next_local_order >= 1),
  delivery_token_cipher BLOB,
  delivery_high_water INTEGER,
  overlay_version INTEGER NOT NULL DEFAULT 0 CHECK (overlay_version >= 0)
) STRICT;

CREATE TABLE catalog_outbox (
  generation TEXT NOT NULL,
  origin_device_id TEXT NOT NULL,
  operation_id TEXT NOT NULL,
  local_order INTEGER NOT NULL UNIQUE CHECK (local_order >= 1),
  command_cipher BLOB NOT NULL,
  command_key_id TEXT NOT NULL,
  command_digest BLOB NOT NULL CHECK (length(command_digest) = 32),
  attempted INTEGER NOT NULL CHECK (attempted IN (0, 1)),
  state TEXT NOT NULL CHECK (state IN (
    'queued', 'in_flight', 'accepted_awaiting_publication', 'published', 'blocked_dependency', 'conflict', 'rejected',
    'quarantined'
  )),
  receipt_cipher BLOB,
  publication_fence INTEGER CHECK (publication_fence BETWEEN 0 AND ${MAX_SEQ}),
  retry_count INTEGER NOT NULL DEFAULT 0 CHECK (retry_count >= 0),
  next_retry_ms INTEGER,
  PRIMARY KEY (generation, origin_device_id, operation_id),
  CHECK (
    state NOT IN ('accepted_awaiting_publication', 'published')
    OR (receipt_cipher IS NOT NULL AND publication_fence IS NOT NULL)
  )
) STRICT;
CREATE INDEX catalog_outbox_drain ON catalog_outbox (generation, state, next_retry_ms, local_order);

CREATE TABLE catalog_dependencies (
  generation TEXT NOT NULL,
  origin_device_id TEXT NOT NULL,
  operation_id TEXT NOT NULL,
  ordinal INTEGER NOT NULL CHECK (ordinal >= 0),
  predecessor_device_id TEXT NOT NULL,
  predecessor_operation_id TEXT NOT NULL,
  required_effect_cipher BLOB NOT NULL,
  PRIMARY KEY (generation, origin_device_id, operation_id, ordinal),
  FOREIGN KEY (generation, origin_device_id, operation_id)
    REFERENCES catalog_outbox (generation, origin_device_id, operation_id) ON DELETE RESTRICT
) STRICT;

CREATE TABLE catalog_rebases (
  old_generation TEXT NOT NULL,
  old_device_id TEXT NOT NULL,
  old_operation_id TEXT NOT NULL,
  new_generation TEXT NOT NULL,
  new_device_id TEXT NOT NULL,
  new_operation_id TEXT NOT NULL,
  PRIMARY KEY (old_generation, old_device_id, old_operation_id),
  FOREIGN KEY (old_generation, old_device_id, old_operation_id)
    REFERENCES catalog_outbox (generation, origin_device_id, operation_id) ON DELETE RESTRICT,
  FOREIGN KEY (new_generation, new_device_id, new_operation_id)
    REFERENCES catalog_outbox (generation, origin_device_id, operation_id) ON DELETE RESTRICT
) STRICT;

CREATE TABLE catalog_staging_objects (
  generation TEXT NOT NULL,
  object_id TEXT NOT NULL,
  object_type TEXT NOT NULL CHECK (object_type IN ('group', 'snapshot')),
  boundary INTEGER NOT NULL CHECK (boundary BETWEEN 0 AND ${MAX_SEQ}),
  total_bytes INTEGER NOT NULL CHECK (total_bytes BETWEEN 1 AND 268435456),
  chunk_count INTEGER NOT NULL CHECK (chunk_count BETWEEN 1 AND 1024),
  sha256 BLOB NOT NULL CHECK (length(sha256) = 32),
  manifest_cipher BLOB NOT NULL,
  state TEXT NOT NULL CHECK (state IN ('receiving', 'validated')),
  PRIMARY KEY (generation, object_id)
) STRICT;

CREATE TABLE catalog_staging_chunks (
  generation TEXT NOT NULL,
  object_id TEXT NOT NULL,
  chunk_index INTEGER NOT NULL CHECK (chunk_index >= 0),
  byte_count INTEGER NOT NULL CHECK (byte_count BETWEEN 1 AND 262144),
  sha256 BLOB NOT NULL CHECK (length(sha256) = 32),
  payload_cipher BLOB NOT NULL,
  PRIMARY KEY (generation, object_id, chunk_index),
  FOREIGN KEY (generation, object_id) REFERENCES catalog_staging_objects (generation, object_id) ON DELETE RESTRICT
) STRICT;

CREATE TABLE catalog_migration_intent (
  legacy_queue TEXT NOT NULL,
  legacy_row_id TEXT NOT NULL,
  payload_cipher BLOB NOT NULL,
  state TEXT NOT NULL CHECK (state IN ('waiting_for_bootstrap', 'needs_review', 'mapped', 'settled')),
  new_generation TEXT,
  new_device_id TEXT,
  new_operation_id TEXT,
  PRIMARY KEY (legacy_queue, legacy_row_id)
) STRICT;

-- What the phone's derived views were made from; a change of the outbox outdates them.
CREATE TABLE catalog_read_model (
  singleton INTEGER PRIMARY KEY CHECK (singleton = 1),
  derivation_version INTEGER NOT NULL CHECK (derivation_version = 1),
  generation TEXT NOT NULL,
  published_cursor INTEGER NOT NULL CHECK (published_cursor >= 0),
  overlay_version INTEGER NOT NULL CHECK (overlay_version >= 0)
) STRICT;

CREATE TABLE catalog_read_model_markers (
  entity_id TEXT PRIMARY KEY,
  kind TEXT NOT NULL CHECK (kind IN ('folder', 'collection', 'document')),
  state TEXT NOT NULL CHECK (state IN ('pending', 'awaiting_publication', 'blocked', 'conflict')),
  conflict_id TEXT CHECK ((conflict_id IS NOT NULL) = (state = 'conflict'))
) STRICT;

-- Sealing the same command anew is allowed.
CREATE TRIGGER catalog_attempted_command_immutable BEFORE UPDATE OF command_cipher, command_digest ON catalog_outbox
WHEN OLD.attempted = 1 AND NEW.command_digest <> OLD.command_digest
BEGIN SELECT RAISE(ABORT, 'attempted_command_immutable'); END;

CREATE TRIGGER catalog_attempt_never_cleared BEFORE UPDATE OF attempted ON catalog_outbox
WHEN OLD.attempted = 1 AND NEW.attempted = 0
BEGIN SELECT RAISE(ABORT, 'attempted_command_immutable'); END;

CREATE TRIGGER catalog_outbox_overlay_insert AFTER INSERT ON catalog_outbox
BEGIN UPDATE catalog_replica SET overlay_version = overlay_version + 1; END;

CREATE TRIGGER catalog_outbox_overlay_update AFTER UPDATE ON catalog_outbox
BEGIN UPDATE catalog_replica SET overlay_version = overlay_version + 1; END;

CREATE TRIGGER catalog_outbox_overlay_delete AFTER DELETE ON catalog_outbox
BEGIN UPDATE catalog_replica SET overlay_version = overlay_version + 1; END;
`;
