import { type CatalogContext, installedMeta } from './catalog-context.ts';

export interface ResetRequest {
  readonly cause: 'backup_restore' | 'authority_replace';
  /** Of the fence that asked for it. The same one resets a generation once. */
  readonly resetId: string;
}

export interface ResetResult {
  readonly oldGeneration: string;
  /** Null when this fence had done it already. */
  readonly newGeneration: string | null;
  readonly reminted: number;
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

/** Closes the history that was published and begins an empty one, from which phones start with a snapshot. */
export function beginGeneration({ db, authorityDeviceId, newUuid }: CatalogContext): string {
  db.run(
    `INSERT OR IGNORE INTO catalog_receipt_archive (generation, origin_device_id, operation_id, digest_key_id,
       request_digest, outcome, reason, publication_fence, group_id)
     SELECT generation, origin_device_id, operation_id, digest_key_id, request_digest, outcome, reason,
       publication_fence, NULL FROM catalog_receipts`,
  );
  for (const table of HISTORY_TABLES) db.run(`DELETE FROM ${table}`);
  const generation = newUuid();
  db.run(
    'UPDATE catalog_meta SET authority_generation = ?, authority_device_id = ?, commit_seq = 0',
    generation,
    authorityDeviceId,
  );
  return generation;
}

/**
 * Begins a new history in which everything that lives has a new lifetime, so that nothing that a phone learnt before can
 * be mistaken for it. All of it or nothing. Values, choices and the order of edits stay.
 */
export function resetCatalogHistory(context: CatalogContext, { cause, resetId }: ResetRequest): ResetResult {
  const { db, authorityDeviceId, newUuid } = context;
  return db.transaction(() => {
    const { generation: oldGeneration } = installedMeta(db);
    const isDone = db.get(
      `SELECT 1 FROM catalog_reset_jobs WHERE old_generation = ? AND origin_device_id = ? AND operation_id = ?`,
      oldGeneration,
      authorityDeviceId,
      resetId,
    );
    if (isDone) return { oldGeneration, newGeneration: null, reminted: 0 };

    const newGeneration = beginGeneration(context);
    db.run(
      `INSERT INTO catalog_reset_jobs (reset_id, old_generation, new_generation, origin_device_id, operation_id,
         cause, state) VALUES (?, ?, ?, ?, ?, ?, 'complete')`,
      newUuid(),
      oldGeneration,
      newGeneration,
      authorityDeviceId,
      resetId,
      cause,
    );
    const reminted = remintLifetimes(context, newGeneration, resetId);
    return { oldGeneration, newGeneration, reminted };
  });
}

const PROJECTIONS = [
  { table: 'catalog_folders', recordType: 'folder', reference: 'parent' },
  { table: 'catalog_collections', recordType: 'collection', reference: null },
  { table: 'catalog_documents', recordType: 'document', reference: 'folder' },
] as const;

/** Whole tables at a time, since a vault has tens of thousands of documents. Gives the number of entities. */
function remintLifetimes(context: CatalogContext, generation: string, resetId: string): number {
  const { db, authorityDeviceId, newUuid } = context;
  db.execute(`
    CREATE TEMP TABLE reminted (entity_id TEXT PRIMARY KEY, former TEXT UNIQUE, incarnation TEXT, lifecycle TEXT);
    CREATE TEMP TABLE kept_memberships AS SELECT * FROM catalog_memberships;`);
  const living = db.all<{ id: string; former: string; lifecycle: string }>(
    `SELECT entity_id AS id, current_incarnation AS former, lifecycle
     FROM catalog_identities identity JOIN catalog_lifetimes lifetime USING (entity_id)
     WHERE lifetime.incarnation_id = identity.current_incarnation AND lifecycle IN ('live', 'trashed')`,
  );
  for (const { id, former, lifecycle } of living)
    db.run('INSERT INTO temp.reminted VALUES (?, ?, ?, ?)', id, former, newUuid(), lifecycle);

  db.run('DELETE FROM catalog_memberships');
  const writers = PROJECTIONS.map((projection) => takeOut(context, projection));
  db.run(
    `UPDATE catalog_lifetimes SET lifecycle = 'superseded'
     WHERE (entity_id, incarnation_id) IN (SELECT entity_id, former FROM temp.reminted)`,
  );
  db.run('INSERT INTO catalog_lifetimes SELECT entity_id, incarnation, lifecycle, 0 FROM temp.reminted');
  db.run(
    `UPDATE catalog_identities SET current_incarnation = reminted.incarnation
     FROM temp.reminted WHERE reminted.entity_id = catalog_identities.entity_id`,
  );
  for (const writeAgain of writers) writeAgain();
  db.run(
    `INSERT INTO catalog_memberships
     SELECT document_id, document.incarnation, collection_id, collection.incarnation, manual_choice, ai_included, 0
     FROM temp.kept_memberships
     LEFT JOIN temp.reminted document ON document.entity_id = document_id
     LEFT JOIN temp.reminted collection ON collection.entity_id = collection_id`,
  );
  moveClocks(context);
  for (const { id, former, lifecycle } of living)
    if (lifecycle === 'trashed')
      moveRecovery(context, { id, former, generation, resetId, authorityDeviceId });
  db.execute('DROP TABLE temp.reminted; DROP TABLE temp.kept_memberships;');
  return living.length;
}

/** Removes the rows of what lives, and gives the way to write them again for the new lifetimes. */
function takeOut(
  { db, catalogCrypto }: CatalogContext,
  { table, recordType, reference }: (typeof PROJECTIONS)[number],
): () => void {
  type Row = Record<string, string | number | Uint8Array | null> & {
    entity_id: string;
    incarnation_id: string;
  };
  const rows = db.all<Row>(
    `SELECT stored.*, own.incarnation ${reference ? ', above.incarnation AS reference_incarnation' : ''}
     FROM ${table} stored JOIN temp.reminted own USING (entity_id)
     ${reference ? `LEFT JOIN temp.reminted above ON above.entity_id = stored.${reference}_id` : ''}`,
  );
  db.run(`DELETE FROM ${table}`);
  return () => {
    for (const { incarnation, reference_incarnation: referenceIncarnation, ...row } of rows) {
      const { entity_id: id, incarnation_id: former } = row;
      // That of a document never says anything, and there are many.
      const payload =
        recordType === 'document'
          ? { extensions: {} }
          : catalogCrypto.open(recordType, [id, former], null, row['payload_cipher'] as Uint8Array);
      const moved = {
        ...row,
        incarnation_id: String(incarnation),
        ...(reference && { [`${reference}_incarnation`]: referenceIncarnation ?? null }),
        payload_cipher: catalogCrypto.seal(recordType, [id, String(incarnation)], null, payload),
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

/**
 * The clocks keep their stamps; those of values that nobody has edited yet say what a missing one says. One of a filing ends in the collection's lifetime and the half that it is about; where the
 * collection is gone it has nothing to tell any more.
 */
function moveClocks({ db }: CatalogContext): void {
  const half = `IIF(field_path LIKE '%/ai', '/ai', '/manual')`;
  const start = `LENGTH(field_path) - LENGTH(${half}) - 36`;
  db.run(
    `INSERT INTO catalog_field_clocks
     SELECT clock.entity_id, own.incarnation,
       IIF(collection.incarnation IS NULL, field_path, SUBSTR(field_path, 1, ${start}) || collection.incarnation || ${half}),
       device_seq, origin_device_id, 0
     FROM catalog_field_clocks clock JOIN temp.reminted own ON own.entity_id = clock.entity_id
     LEFT JOIN temp.reminted collection
       ON field_path LIKE 'membership/%' AND collection.former = SUBSTR(field_path, ${start} + 1, 36)
     WHERE clock.incarnation_id = own.former AND device_seq > 0
       AND (field_path NOT LIKE 'membership/%' OR collection.incarnation IS NOT NULL)`,
  );
  db.run(
    'DELETE FROM catalog_field_clocks WHERE (entity_id, incarnation_id) IN (SELECT entity_id, former FROM temp.reminted)',
  );
}

interface TrashedEntity {
  readonly id: string;
  readonly former: string;
  readonly generation: string;
  readonly resetId: string;
  readonly authorityDeviceId: string;
}

/** What is in the trash gets a new deletion, and takes along what it is restored from. */
function moveRecovery(context: CatalogContext, trashed: TrashedEntity): void {
  const { db, catalogCrypto, newUuid, now } = context;
  const { id, former, generation, resetId, authorityDeviceId } = trashed;
  const deletionId = newUuid();
  db.run(
    `INSERT INTO catalog_barriers
     SELECT entity_id, incarnation, ?, ?, 0, ?, ? FROM temp.reminted WHERE entity_id = ?`,
    deletionId,
    generation,
    authorityDeviceId,
    resetId,
    id,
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
