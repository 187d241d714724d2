import type { EntityRef, OperationRef } from '@korvano/shared/sync/catalog/operations.ts';
import type { CanonicalValue } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import { type CatalogContext, installedMeta } from './catalog-context.ts';
import { conflict } from './decision.ts';

/** How long a deleted folder or collection can be brought back. */
export const RECOVERY_MS = 30 * 24 * 60 * 60 * 1000;

export type Lifecycle = 'live' | 'deleted' | 'trashed' | 'purged' | 'superseded';

export interface Lifetime {
  readonly lifecycle: Lifecycle;
  readonly revision: number;
  /** Whether it is the entity's latest one. */
  readonly isCurrent: 0 | 1;
  readonly kind: EntityRef['kind'];
}

/** What is known of that lifetime, if there ever was one. */
export function lifetimeOf(db: DatabaseHandle, { entityId, incarnationId }: EntityRef): Lifetime | undefined {
  return db.get<Lifetime>(
    `SELECT lifetime.lifecycle, lifetime.revision, identity.kind,
       identity.current_incarnation IS lifetime.incarnation_id AS isCurrent
     FROM catalog_lifetimes lifetime JOIN catalog_identities identity USING (entity_id)
     WHERE lifetime.entity_id = ? AND lifetime.incarnation_id = ?`,
    entityId,
    incarnationId,
  );
}

/** Whether the id was ever used, by whatever kind of entity: none is used again. */
export function isKnownEntity(db: DatabaseHandle, entityId: string): boolean {
  return db.get('SELECT 1 FROM catalog_identities WHERE entity_id = ?', entityId) !== undefined;
}

/** Whether there ever was a document of that id. */
export function isKnownDocument(db: DatabaseHandle, documentId: string): boolean {
  return (
    db.get("SELECT 1 FROM catalog_identities WHERE entity_id = ? AND kind = 'document'", documentId) !==
    undefined
  );
}

/** The entity's row of its own table, which must be gone before, is written after this. */
export function startLifetime(db: DatabaseHandle, target: EntityRef, seq: number): void {
  const { kind, entityId, incarnationId } = target;
  db.run(
    'INSERT INTO catalog_identities (entity_id, kind) VALUES (?, ?) ON CONFLICT (entity_id) DO NOTHING',
    entityId,
    kind,
  );
  db.run(
    "INSERT INTO catalog_lifetimes (entity_id, incarnation_id, lifecycle, revision) VALUES (?, ?, 'live', ?)",
    entityId,
    incarnationId,
    seq,
  );
  db.run(
    'UPDATE catalog_identities SET current_incarnation = ? WHERE entity_id = ?',
    incarnationId,
    entityId,
  );
}

/**
 * Ends the lifetime of an entity whose row in its own table is gone already. With a recovery payload it can be brought
 * back. Gives the id of this deletion.
 */
export function endLifetime(
  context: CatalogContext,
  cause: OperationRef,
  target: EntityRef,
  lifecycle: 'deleted' | 'trashed' | 'purged',
  seq: number,
  recovery: object | null,
): string {
  const { db, catalogCrypto, newUuid, now } = context;
  const { entityId, incarnationId } = target;
  const { generation } = installedMeta(db);
  const deletionId = newUuid();
  db.run(
    'UPDATE catalog_lifetimes SET lifecycle = ?, revision = ? WHERE entity_id = ? AND incarnation_id = ?',
    lifecycle,
    seq,
    entityId,
    incarnationId,
  );
  db.run(
    `INSERT INTO catalog_barriers
       (entity_id, incarnation_id, deletion_id, generation, commit_seq, origin_device_id, operation_id)
     VALUES (?, ?, ?, ?, ?, ?, ?)`,
    entityId,
    incarnationId,
    deletionId,
    generation,
    seq,
    cause.originDeviceId,
    cause.operationId,
  );
  if (recovery !== null) {
    const deletedAt = now();
    db.run(
      `INSERT INTO catalog_recovery
         (deletion_id, generation, payload_cipher, deleted_at_ms, expires_at_ms, erased)
       VALUES (?, ?, ?, ?, ?, 0)`,
      deletionId,
      generation,
      catalogCrypto.seal('recovery', [deletionId], generation, recovery),
      deletedAt,
      deletedAt + RECOVERY_MS,
    );
  }
  return deletionId;
}

export interface Restore {
  readonly previous: EntityRef;
  readonly deletionId: string;
  readonly target: EntityRef;
}

/** Refuses a restore unless that deletion is the latest thing that happened to the entity. */
export function requireEnded(
  db: DatabaseHandle,
  { previous, deletionId, target }: Restore,
  endedAs: 'deleted' | 'trashed',
): void {
  const lifetime = lifetimeOf(db, previous);
  if (!lifetime?.isCurrent || lifetime.kind !== previous.kind) return conflict('stale_incarnation');
  if (lifetime.lifecycle !== endedAs) return conflict('stale_incarnation', lifetime.revision);
  if (lifetimeOf(db, target)) return conflict('identity_exists');
  if (deletionIdOf(db, previous) !== deletionId) return conflict('recovery_unavailable');
}

interface RecoveryRow {
  readonly generation: string;
  readonly payload: Uint8Array | null;
  readonly expiresAt: number;
}

/** What was kept of an ended lifetime, unless it was erased. It serves folders and collections until it expires. */
export function recoveryPayload(
  { db, catalogCrypto }: CatalogContext,
  deletionId: string,
): { readonly payload: CanonicalValue; readonly expiresAt: number } | null {
  const row = db.get<RecoveryRow>(
    `SELECT generation, payload_cipher AS payload, expires_at_ms AS expiresAt
     FROM catalog_recovery WHERE deletion_id = ?`,
    deletionId,
  );
  if (!row?.payload) return null;
  const payload = catalogCrypto.open('recovery', [deletionId], row.generation, row.payload);
  return { payload, expiresAt: row.expiresAt };
}

/** What a restore of a folder or collection starts from. Refuses it once its time is over. */
export function requireRecoverable<Payload>(context: CatalogContext, restore: Restore): Payload {
  requireEnded(context.db, restore, 'deleted');
  const recovery = recoveryPayload(context, restore.deletionId);
  if (!recovery || recovery.expiresAt <= context.now()) return conflict('recovery_unavailable');
  return recovery.payload as Payload;
}

/** The id of the deletion that ended this lifetime. */
export function deletionIdOf(db: DatabaseHandle, { entityId, incarnationId }: EntityRef): string | undefined {
  return db.value<string>(
    'SELECT deletion_id FROM catalog_barriers WHERE entity_id = ? AND incarnation_id = ?',
    entityId,
    incarnationId,
  );
}
