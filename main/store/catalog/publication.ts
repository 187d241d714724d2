import { sealGroup } from '@korvano/shared/sync/catalog/digest.ts';
import { type EventGroupBody, type EventRow, MAX_GROUP_BYTES } from '@korvano/shared/sync/catalog/events.ts';
import type { Notice, TerminalReceipt } from '@korvano/shared/sync/catalog/receipts.ts';
import { formatSeq } from '@korvano/shared/sync/catalog/seq.ts';
import type { CatalogContext, CatalogMeta } from './catalog-context.ts';
import { rejected } from './decision.ts';
import type { Written } from './plan.ts';
import { type Request, recordReceipt } from './receipts.ts';
import { sha256 } from './values.ts';

/**
 * Publishes what an accepted operation has changed, as the next group of the history, with its receipt. Groups are never
 * changed afterwards. Runs in the transaction that made the changes; `meta` is how it found the catalogue.
 */
export function publish(
  context: CatalogContext,
  meta: CatalogMeta,
  request: Request,
  { events: projections, effects }: Written,
  notices: readonly Notice[] = [],
): TerminalReceipt {
  const { db, newUuid } = context;
  const seq = meta.commitSeq + 1;
  const revision = formatSeq(seq);
  const { originDeviceId, operationId } = request;
  const groupId = newUuid();
  const events: EventRow[] = projections.map((projection, ordinal) => ({
    eventId: newUuid(),
    ordinal,
    revision,
    projection,
  }));
  const body: EventGroupBody = {
    schemaVersion: 1,
    vaultId: meta.vaultId,
    authorityGeneration: meta.generation,
    groupId,
    commitSeq: revision,
    operation: { originDeviceId, operationId },
    requiredEventVersion: 1,
    eventCount: events.length,
    events,
  };
  const group = sealGroup(body, sha256);
  if (group.byteCount > MAX_GROUP_BYTES) return rejected('limit_exceeded');

  // Before its receipt: the database finds the group of a receipt by an index, and the receipt of a group by none.
  db.run(
    `INSERT INTO catalog_event_groups (generation, commit_seq, group_id, origin_device_id, operation_id, event_version,
       event_count, byte_count, sha256)
     VALUES (?, ?, ?, ?, ?, 1, ?, ?, ?)`,
    meta.generation,
    seq,
    groupId,
    originDeviceId,
    operationId,
    events.length,
    group.byteCount,
    Buffer.from(group.sha256, 'hex'),
  );
  const receipt = recordReceipt(context, meta, request, {
    outcome: 'accepted',
    reason: null,
    publicationFence: seq,
    groupId,
    conflictId: null,
    effects: effects.map((effect) => ({ effect, revision })),
    notices,
  });
  for (const event of events) storeEvent(context, meta.generation, revision, event);
  db.run(
    'UPDATE catalog_meta SET commit_seq = ?, logical_counter = MAX(logical_counter, ?)',
    seq,
    request.deviceSeq,
  );
  return receipt;
}

function storeEvent(
  { db, catalogCrypto }: CatalogContext,
  generation: string,
  revision: string,
  event: EventRow,
): void {
  db.run(
    `INSERT INTO catalog_events (generation, commit_seq, ordinal, event_id, payload_cipher)
     VALUES (?, CAST(? AS INTEGER), ?, ?, ?)`,
    generation,
    revision,
    event.ordinal,
    event.eventId,
    catalogCrypto.seal('event', [revision, String(event.ordinal)], generation, event),
  );
}
