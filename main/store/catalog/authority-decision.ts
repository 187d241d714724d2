import { receiptDigestHex } from '@korvano/shared/sync/catalog/digest.ts';
import type { Projection } from '@korvano/shared/sync/catalog/events.ts';
import { formatSeq } from '@korvano/shared/sync/catalog/seq.ts';
import { type CatalogContext, installedMeta } from './catalog-context.ts';
import type { EditStamp } from './field-clocks.ts';
import { publish } from './publication.ts';

/** What this desktop has changed by itself, in words that no device may send. */
export interface OwnChange {
  readonly command: { readonly type: `authority.${string}` } & Readonly<Record<string, unknown>>;
  readonly events: readonly Projection[];
}

/**
 * Publishes a change that nobody asked for. `change` writes it under the given commit, with a stamp that is later than
 * everything that was ever accepted, or gives nothing when all is as it should be. Says whether there was one.
 */
export function decideHere(
  context: CatalogContext,
  change: (at: { readonly stamp: EditStamp; readonly seq: number }) => OwnChange | null,
): boolean {
  const { db, catalogCrypto, authorityDeviceId, newUuid } = context;
  return db.writingTransaction(() => {
    const meta = installedMeta(db);
    const stamp = { deviceSeq: meta.logicalCounter + 1, originDeviceId: authorityDeviceId };
    const made = change({ stamp, seq: meta.commitSeq + 1 });
    if (!made) return false;
    const operation = {
      schemaVersion: 1,
      capabilityVersion: 1,
      vaultId: meta.vaultId,
      authorityGeneration: meta.generation,
      originDeviceId: authorityDeviceId,
      operationId: newUuid(),
      deviceSeq: formatSeq(stamp.deviceSeq),
      command: made.command,
      dependencies: [],
      expected: [],
      extensions: {},
    };
    const digest = receiptDigestHex(operation, catalogCrypto.receiptHmac);
    publish(
      context,
      meta,
      { ...stamp, operationId: operation.operationId, digest },
      { events: made.events, effects: [] },
    );
    return true;
  });
}
