import type { DatabaseHandle } from '../db/database-handle.ts';
import { type CatalogContext, installedMeta } from './catalog-context.ts';

export interface ResetRequest {
  readonly cause: 'backup_restore' | 'authority_replace';
  /** Of the fence that asked for it. The same one resets a generation once. */
  readonly resetId: string;
}

/** Of a generation, what no later one can use. Receipts are archived before. */
const HISTORY_TABLES = [
  'catalog_delivery_chunks',
  'catalog_delivery_sessions',
  'catalog_peer_acks',
  'catalog_upload_chunks',
  'catalog_uploads',
  'catalog_events',
  'catalog_event_groups',
  'catalog_receipts',
  'catalog_conflicts',
];

/** What the others hang from, and most of what there is to remove. A chunk is as large as hundreds of events. */
const BULK_TABLES = [
  { table: 'catalog_delivery_chunks', most: 8 },
  { table: 'catalog_upload_chunks', most: 8 },
  { table: 'catalog_events', most: Number.POSITIVE_INFINITY },
];

const ARCHIVE_RECEIPTS = `
  INSERT OR IGNORE INTO catalog_receipt_archive (generation, origin_device_id, operation_id, digest_key_id,
    request_digest, outcome, reason, publication_fence, group_id)
  SELECT generation, origin_device_id, operation_id, digest_key_id, request_digest, outcome, reason,
    publication_fence, NULL FROM catalog_receipts`;

/** How many rows a new generation has to remove, as `removeHistory` counts them. */
export function countHistory(db: DatabaseHandle): number {
  const count = (table: string) => db.value<number>(`SELECT COUNT(*) FROM ${table}`) ?? 0;
  return count('catalog_receipts') + BULK_TABLES.reduce((sum, { table }) => sum + count(table), 0);
}

/**
 * Removes some of a history that nobody may use any more, and says whether more may be left: to remove that of a large
 * vault at once takes a second. What made it useless has to outlast the process, so that a new generation surely follows.
 */
export function removeHistory(db: DatabaseHandle, limit: number): boolean {
  return db.transactionInPassing(() => {
    for (const { table, most } of BULK_TABLES) {
      const some = `SELECT rowid FROM ${table} LIMIT ?`;
      const { changes } = db.run(`DELETE FROM ${table} WHERE rowid IN (${some})`, Math.min(limit, most));
      if (changes > 0) return true;
    }
    // A receipt and its group name each other.
    const last = db.value<number>(
      'SELECT rowid FROM catalog_receipts ORDER BY rowid LIMIT 1 OFFSET ?',
      limit,
    );
    if (last === undefined) return false;
    db.run(`${ARCHIVE_RECEIPTS} WHERE rowid < ?`, last);
    db.run(
      `DELETE FROM catalog_event_groups WHERE (generation, group_id) IN (
         SELECT generation, group_id FROM catalog_receipts WHERE rowid < ?)`,
      last,
    );
    db.run('DELETE FROM catalog_receipts WHERE rowid < ?', last);
    return true;
  });
}

/** Closes the history that was published and begins an empty one, from which phones start with a snapshot. */
export function beginGeneration({ db, authorityDeviceId, newUuid }: CatalogContext): string {
  db.run(ARCHIVE_RECEIPTS);
  for (const table of HISTORY_TABLES) db.run(`DELETE FROM ${table}`);
  const generation = newUuid();
  db.run(
    'UPDATE catalog_meta SET authority_generation = ?, authority_device_id = ?, commit_seq = 0',
    generation,
    authorityDeviceId,
  );
  return generation;
}

/*
 * A reset begins a new history in which everything that lives has a new lifetime, so that nothing that a phone learnt before
 * can be mistaken for it. Values, choices and the order of edits stay. A vault has tens of thousands of documents, so it
 * goes in steps: the documents are taken out, folders and collections get their new lifetimes, and the documents come back
 * in theirs. What is under way is kept in these tables, and a process that ends in between goes on with the next unlock.
 */
const WORK_SQL = `
CREATE TABLE catalog_reset_documents (
  entity_id TEXT PRIMARY KEY,
  former TEXT NOT NULL,
  lifecycle TEXT NOT NULL,
  folder_id TEXT
) STRICT;
CREATE TABLE catalog_reset_filings (
  document_id TEXT NOT NULL,
  collection_id TEXT NOT NULL,
  manual_choice TEXT NOT NULL,
  ai_included INTEGER NOT NULL,
  PRIMARY KEY (document_id, collection_id)
) STRICT;`;

/** Of folders and collections. It is there once they have their new lifetimes. */
const TREE_SQL = `
CREATE TABLE catalog_reset_tree (
  entity_id TEXT PRIMARY KEY,
  former TEXT NOT NULL UNIQUE,
  incarnation TEXT NOT NULL
) STRICT;`;

interface ResetJob {
  readonly resetId: string;
  readonly generation: string;
}

/** The reset that has begun and isn't complete. */
function jobUnderWay(db: DatabaseHandle): ResetJob | undefined {
  return db.get(
    `SELECT operation_id AS resetId, new_generation AS generation FROM catalog_reset_jobs WHERE state = 'fenced'`,
  );
}

/** Whether the catalogue has to be reset before anybody may use it. */
export function isResetDue(db: DatabaseHandle, request: ResetRequest | null): boolean {
  if (jobUnderWay(db)) return true;
  return (
    request !== null &&
    !db.get(
      `SELECT 1 FROM catalog_reset_jobs JOIN catalog_meta ON authority_generation = new_generation
       WHERE operation_id = ?`,
      request.resetId,
    )
  );
}

/**
 * One step of the reset that is due, with so many documents. One that was under way is completed first, whoever asked for
 * it. Nobody may use the catalogue before none is due any more.
 */
export function continueReset(context: CatalogContext, request: ResetRequest | null, limit: number): void {
  const { db } = context;
  const job = jobUnderWay(db);
  if (!job) {
    if (request && !removeHistory(db, limit)) db.transaction(() => beginReset(context, request));
    return;
  }
  const wasLeft = db.transactionInPassing(() =>
    hasNewTree(db)
      ? remintDocuments(context, job, limit)
      : takeOutDocuments(db, limit) || remintTree(context),
  );
  if (!wasLeft) db.transaction(() => completeReset(db));
}

function hasNewTree(db: DatabaseHandle): boolean {
  return db.get("SELECT 1 FROM sqlite_master WHERE name = 'catalog_reset_tree'") !== undefined;
}

/** How many entities have a lifetime that a reset begins anew. */
export function countLiving(db: DatabaseHandle): number {
  const live = db.value<number>("SELECT COUNT(*) FROM catalog_lifetimes WHERE lifecycle = 'live'") ?? 0;
  return live + (db.value<number>(`SELECT COUNT(*) ${TRASHED}`) ?? 0);
}

/**
 * A paper that was taken back keeps the lifetime that ended in the trash, beside its latest one. Each has a barrier, of which
 * there are few: looking through all lifetimes takes long.
 */
const TRASHED = `FROM catalog_barriers CROSS JOIN catalog_lifetimes USING (entity_id, incarnation_id)
  CROSS JOIN catalog_identities USING (entity_id)
  WHERE lifecycle = 'trashed' AND incarnation_id = current_incarnation`;

function beginReset(context: CatalogContext, { cause, resetId }: ResetRequest): void {
  const { db, authorityDeviceId, newUuid } = context;
  const { generation: oldGeneration } = installedMeta(db);
  const newGeneration = beginGeneration(context);
  db.run(
    `INSERT INTO catalog_reset_jobs (reset_id, old_generation, new_generation, origin_device_id, operation_id,
       cause, state) VALUES (?, ?, ?, ?, ?, ?, 'fenced')`,
    newUuid(),
    oldGeneration,
    newGeneration,
    authorityDeviceId,
    resetId,
    cause,
  );
  db.execute(WORK_SQL);
}

function completeReset(db: DatabaseHandle): void {
  db.execute(
    'DROP TABLE catalog_reset_documents; DROP TABLE catalog_reset_filings; DROP TABLE catalog_reset_tree;',
  );
  db.run("UPDATE catalog_reset_jobs SET state = 'complete' WHERE state = 'fenced'");
}

const AMONG = 'IN (SELECT value FROM json_each(?))';

/** Says whether there were any. */
function takeOutDocuments(db: DatabaseHandle, limit: number): boolean {
  const ids = db.column<string>('SELECT entity_id FROM catalog_documents LIMIT ?', limit);
  const among = JSON.stringify(ids);
  db.run(
    `INSERT INTO catalog_reset_filings
     SELECT document_id, collection_id, manual_choice, ai_included FROM catalog_memberships WHERE document_id ${AMONG}`,
    among,
  );
  db.run(
    // A reset that an earlier build began holds papers as trashed that were taken back.
    `INSERT OR REPLACE INTO catalog_reset_documents
     SELECT entity_id, incarnation_id, 'live', folder_id FROM catalog_documents WHERE entity_id ${AMONG}`,
    among,
  );
  db.run(`DELETE FROM catalog_memberships WHERE document_id ${AMONG}`, among);
  db.run(`DELETE FROM catalog_documents WHERE entity_id ${AMONG}`, among);
  return ids.length > 0;
}

const TREE = [
  { table: 'catalog_folders', recordType: 'folder' },
  { table: 'catalog_collections', recordType: 'collection' },
] as const;

function remintTree(context: CatalogContext): true {
  const { db, newUuid } = context;
  // What is in the trash has no row to take out.
  db.run("DELETE FROM catalog_reset_documents WHERE lifecycle = 'trashed'");
  db.run(
    `INSERT INTO catalog_reset_documents
     SELECT entity_id, incarnation_id, lifecycle, NULL ${TRASHED}`,
  );
  db.execute(TREE_SQL);
  const living = TREE.flatMap(({ table }) =>
    db.all<{ id: string; former: string }>(`SELECT entity_id AS id, incarnation_id AS former FROM ${table}`),
  );
  for (const { id, former } of living)
    db.run('INSERT INTO catalog_reset_tree VALUES (?, ?, ?)', id, former, newUuid());
  const writers = TREE.map((projection) => takeOut(context, projection));
  for (const { id, former } of living) {
    const incarnation = db.value<string>(
      'SELECT incarnation FROM catalog_reset_tree WHERE entity_id = ?',
      id,
    );
    remint(db, { id, former, incarnation: String(incarnation), lifecycle: 'live' });
  }
  for (const writeAgain of writers) writeAgain();
  return true;
}

/** Removes the rows of one table, and gives the way to write them again for the new lifetimes. */
function takeOut(
  { db, catalogCrypto }: CatalogContext,
  { table, recordType }: (typeof TREE)[number],
): () => void {
  type Row = Record<string, string | number | Uint8Array | null> & {
    entity_id: string;
    incarnation_id: string;
  };
  const rows = db.all<Row>(`SELECT * FROM ${table}`);
  db.run(`DELETE FROM ${table}`);
  const nextOf = (id: string | number | Uint8Array | null | undefined) =>
    db.value<string>('SELECT incarnation FROM catalog_reset_tree WHERE entity_id = ?', id ?? null) ?? null;
  return () => {
    for (const row of rows) {
      const { entity_id: id, incarnation_id: former } = row;
      const incarnation = String(nextOf(id));
      const payload = catalogCrypto.open(recordType, [id, former], null, row['payload_cipher'] as Uint8Array);
      const moved = {
        ...row,
        incarnation_id: incarnation,
        ...('parent_id' in row && { parent_incarnation: nextOf(row['parent_id']) }),
        payload_cipher: catalogCrypto.seal(recordType, [id, incarnation], null, payload),
        revision: 0,
      };
      const columns = Object.keys(moved);
      db.run(
        `INSERT INTO ${table} (${columns.join(', ')}) VALUES (${columns.map((name) => `@${name}`).join(', ')})`,
        moved,
      );
    }
  };
}

interface Reminted {
  readonly id: string;
  readonly former: string;
  readonly incarnation: string;
  readonly lifecycle: 'live' | 'trashed';
}

/** Ends one lifetime and begins the next, of an entity whose own row is taken out. */
function remint(db: DatabaseHandle, reminted: Reminted): void {
  const { id, incarnation, lifecycle } = reminted;
  // Also those that a paper spent before it was taken back from the trash.
  db.run(
    "UPDATE catalog_lifetimes SET lifecycle = 'superseded' WHERE entity_id = ? AND lifecycle IN ('live', 'trashed')",
    id,
  );
  db.run('INSERT INTO catalog_lifetimes VALUES (?, ?, ?, 0)', id, incarnation, lifecycle);
  db.run('UPDATE catalog_identities SET current_incarnation = ? WHERE entity_id = ?', incarnation, id);
  moveClocks(db, reminted);
}

/** Says whether there were any. */
function remintDocuments(context: CatalogContext, job: ResetJob, limit: number): boolean {
  const { db, catalogCrypto, newUuid } = context;
  const waiting = db.all<Omit<Reminted, 'incarnation'> & { folderId: string | null }>(
    `SELECT entity_id AS id, former, lifecycle, folder_id AS folderId FROM catalog_reset_documents LIMIT ?`,
    limit,
  );
  for (const { folderId, ...document } of waiting) {
    const { id, lifecycle } = document;
    const incarnation = newUuid();
    const reminted = { ...document, incarnation };
    remint(db, reminted);
    if (lifecycle === 'trashed') moveRecovery(context, job, reminted);
    else
      db.run(
        `INSERT INTO catalog_documents
         SELECT ?, ?, folder.entity_id, folder.incarnation_id, ?, 0
         FROM (SELECT 1) LEFT JOIN catalog_folders folder ON folder.entity_id = ?`,
        id,
        incarnation,
        // It never says anything else of a document.
        catalogCrypto.seal('document', [id, incarnation], null, { extensions: {} }),
        folderId,
      );
  }
  const among = JSON.stringify(waiting.map(({ id }) => id));
  db.run(
    `INSERT INTO catalog_memberships
     SELECT document_id, document.incarnation_id, collection_id, collection.incarnation_id, manual_choice, ai_included, 0
     FROM catalog_reset_filings JOIN catalog_documents document ON document.entity_id = document_id
     JOIN catalog_collections collection ON collection.entity_id = collection_id WHERE document_id ${AMONG}`,
    among,
  );
  db.run(`DELETE FROM catalog_reset_documents WHERE entity_id ${AMONG}`, among);
  return waiting.length > 0;
}

/**
 * The clocks keep their stamps, also those of values that nobody has edited yet: phones are told of each field by its clock.
 * One of a filing ends in the collection's lifetime and the half that it is about; where the collection is gone it has nothing
 * to tell any more.
 */
function moveClocks(db: DatabaseHandle, { id, former, incarnation }: Reminted): void {
  const half = `IIF(field_path LIKE '%/ai', '/ai', '/manual')`;
  const start = `LENGTH(field_path) - LENGTH(${half}) - 36`;
  db.run(
    `INSERT INTO catalog_field_clocks
     SELECT clock.entity_id, ?,
       IIF(collection.incarnation IS NULL, field_path, SUBSTR(field_path, 1, ${start}) || collection.incarnation || ${half}),
       device_seq, origin_device_id, 0
     FROM catalog_field_clocks clock
     LEFT JOIN catalog_reset_tree collection
       ON field_path LIKE 'membership/%' AND collection.former = SUBSTR(field_path, ${start} + 1, 36)
     WHERE clock.entity_id = ? AND clock.incarnation_id = ?
       AND (field_path NOT LIKE 'membership/%' OR collection.incarnation IS NOT NULL)`,
    incarnation,
    id,
    former,
  );
  db.run('DELETE FROM catalog_field_clocks WHERE entity_id = ? AND incarnation_id = ?', id, former);
}

/** What is in the trash gets a new deletion, and takes along what it is restored from. */
function moveRecovery(
  { db, catalogCrypto, newUuid, now, authorityDeviceId }: CatalogContext,
  { generation, resetId }: ResetJob,
  { id, former, incarnation }: Reminted,
): void {
  const deletionId = newUuid();
  db.run(
    'INSERT INTO catalog_barriers VALUES (?, ?, ?, ?, 0, ?, ?)',
    id,
    incarnation,
    deletionId,
    generation,
    authorityDeviceId,
    resetId,
  );
  const kept = db.get<{
    deletion_id: string;
    generation: string;
    payload_cipher: Uint8Array | null;
    deleted_at_ms: number;
    expires_at_ms: number;
  }>(
    `SELECT catalog_recovery.* FROM catalog_recovery JOIN catalog_barriers USING (deletion_id)
     WHERE entity_id = ? AND incarnation_id = ?`,
    id,
    former,
  );
  if (!kept) return;
  if (kept.payload_cipher && kept.expires_at_ms > now()) {
    const payload = catalogCrypto.open('recovery', [kept.deletion_id], kept.generation, kept.payload_cipher);
    db.run(
      'INSERT INTO catalog_recovery VALUES (?, ?, ?, ?, ?, 0)',
      deletionId,
      generation,
      catalogCrypto.seal('recovery', [deletionId], generation, payload),
      kept.deleted_at_ms,
      kept.expires_at_ms,
    );
  }
  db.run(
    'UPDATE catalog_recovery SET erased = 1, payload_cipher = NULL WHERE deletion_id = ?',
    kept.deletion_id,
  );
}
