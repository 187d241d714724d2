import { compareUtf8 } from '@korvano/shared/sync/catalog/admission.ts';
import { type FieldRevision, membershipPath } from '@korvano/shared/sync/catalog/events.ts';
import type {
  CatalogueOperation,
  CollectionRef,
  EntityRef,
} from '@korvano/shared/sync/catalog/operations.ts';
import { formatSeq, parseSeq } from '@korvano/shared/sync/catalog/seq.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { CatalogContext } from './catalog-context.ts';
import { conflict } from './decision.ts';

/** Which of two edits came later, on whatever devices. */
export interface EditStamp {
  readonly deviceSeq: number;
  readonly originDeviceId: string;
}

/** The last accepted edit of a field, and the commit that brought it. */
export interface FieldClock extends EditStamp {
  readonly revision: number;
}

/** By field path. */
export type FieldClocks = ReadonlyMap<string, FieldClock>;

export const FOLDER_FIELDS = ['name', 'parent'] as const;
export const COLLECTION_FIELDS = ['name', 'description', 'pinned'] as const;
export const MEMBERSHIP_FIELDS = ['manual', 'ai'] as const;

export function stampOf(operation: Pick<CatalogueOperation, 'deviceSeq' | 'originDeviceId'>): EditStamp {
  return { deviceSeq: parseSeq(operation.deviceSeq), originDeviceId: operation.originDeviceId };
}

/** Above 0 when the first is the newer one. */
export function compareStamps(one: EditStamp, other: EditStamp): number {
  return one.deviceSeq - other.deviceSeq || compareUtf8(one.originDeviceId, other.originDeviceId);
}

export type MembershipField = (typeof MEMBERSHIP_FIELDS)[number];

/** Where a document keeps the clock of one side of its relation to a collection. */
export function relationPath(collection: CollectionRef, field: MembershipField): string {
  return membershipPath(collection) + field;
}

export function clocksOf(db: DatabaseHandle, { entityId, incarnationId }: EntityRef): FieldClocks {
  const rows = db.all<FieldClock & { path: string }>(
    `SELECT field_path AS path, device_seq AS deviceSeq, origin_device_id AS originDeviceId, revision
     FROM catalog_field_clocks WHERE entity_id = ? AND incarnation_id = ?`,
    entityId,
    incarnationId,
  );
  return new Map(rows.map(({ path, ...clock }) => [path, clock]));
}

/** A command that changes several fields wins them all or is refused. */
export function requireWinningStamp(clocks: FieldClocks, paths: readonly string[], stamp: EditStamp): void {
  for (const path of paths) {
    const clock = clocks.get(path);
    if (clock && compareStamps(stamp, clock) <= 0) conflict('stale_field', clock.revision);
  }
}

export function setClock(
  db: DatabaseHandle,
  { entityId, incarnationId }: EntityRef,
  path: string,
  stamp: EditStamp,
  seq: number,
): void {
  db.run(
    `INSERT OR REPLACE INTO catalog_field_clocks
       (entity_id, incarnation_id, field_path, device_seq, origin_device_id, revision)
     VALUES (?, ?, ?, ?, ?, ?)`,
    entityId,
    incarnationId,
    path,
    stamp.deviceSeq,
    stamp.originDeviceId,
    seq,
  );
}

/** What an event tells of an entity's fields: all of them, those that it doesn't change by the clocks before it. */
export function fieldRevisions<Field extends string>(
  { authorityDeviceId }: Pick<CatalogContext, 'authorityDeviceId'>,
  fields: readonly Field[],
  changed: readonly Field[],
  { clocks, stamp, seq, pathOf = (field) => field }: FieldChange<Field>,
): FieldRevision[] {
  const never: FieldClock = { deviceSeq: 0, originDeviceId: authorityDeviceId, revision: 0 };
  return fields.map((field) => {
    const { revision, deviceSeq, originDeviceId } = changed.includes(field)
      ? { ...stamp, revision: seq }
      : (clocks.get(pathOf(field)) ?? never);
    return {
      field,
      revision: formatSeq(revision),
      stamp: { deviceSeq: formatSeq(deviceSeq), originDeviceId },
    };
  });
}

export interface FieldChange<Field extends string> {
  /** As they were before the change. */
  readonly clocks: FieldClocks;
  readonly stamp: EditStamp;
  readonly seq: number;
  /** Where the clocks stand, unless under the field's own name. */
  readonly pathOf?: (field: Field) => string;
}

export const NO_CLOCKS: FieldClocks = new Map();
