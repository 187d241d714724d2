import { valueDigestHex } from '@korvano/shared/sync/catalog/digest.ts';
import type {
  CatalogueOperation,
  Dependency,
  Effect,
  ExpectedEntry,
  FieldName,
} from '@korvano/shared/sync/catalog/operations.ts';
import { parseSeq } from '@korvano/shared/sync/catalog/seq.ts';
import { canonicalize } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import type { CatalogContext, CatalogMeta } from './catalog-context.ts';
import { liveCollection } from './collections.ts';
import { conflict } from './decision.ts';
import { liveDocument } from './documents.ts';
import { clocksOf, relationPath } from './field-clocks.ts';
import { liveFolder } from './folders.ts';
import { lifetimeOf } from './lifetimes.ts';
import { relationOf } from './memberships.ts';
import { type StoredReceipt, storedReceipt } from './receipts.ts';
import { sha256 } from './values.ts';

/**
 * Refuses the operation when one that it builds on didn't have its effect, or no longer has it. Gives those of the same
 * device that haven't arrived yet.
 */
export function missingDependencies(
  context: CatalogContext,
  meta: CatalogMeta,
  { dependencies, originDeviceId }: CatalogueOperation,
): Dependency[] {
  return dependencies.filter(({ operation, requiredEffect }) => {
    const receipt = storedReceipt(context, meta, operation);
    if (!receipt) return operation.originDeviceId === originDeviceId || conflict('unknown_dependency');
    if (!entryOf(receipt, requiredEffect) || !holds(context, requiredEffect)) conflict('blocked_dependency');
    return false;
  });
}

/** Refuses the operation when something has another revision than its sender saw. */
export function requireExpected(
  context: CatalogContext,
  meta: CatalogMeta,
  expected: readonly ExpectedEntry[],
): void {
  for (const { effect, revision: seen } of expected) {
    const revision =
      typeof seen === 'string' ? seen : revisionGiven(context, meta, effect, seen.fromOperation);
    const current = currentRevision(context, effect);
    if (current === null) conflict('stale_incarnation');
    else if (current !== parseSeq(revision)) conflict('stale_revision', current);
  }
}

function revisionGiven(
  context: CatalogContext,
  meta: CatalogMeta,
  effect: Effect,
  operation: Dependency['operation'],
): string {
  const receipt = storedReceipt(context, meta, operation);
  return (receipt && entryOf(receipt, effect)?.revision) ?? conflict('stale_revision');
}

/** Only an accepted operation has effects. */
function entryOf({ effects }: StoredReceipt, effect: Effect) {
  const wanted = canonicalize(effect);
  return effects.find((entry) => canonicalize(entry.effect) === wanted);
}

/** The revision of what the effect speaks of; null when that has ended, or for a deletion when it has not. */
function currentRevision({ db }: CatalogContext, effect: Effect): number | null {
  const subject = effect.type === 'membership' ? effect.document : effect.target;
  const lifetime = lifetimeOf(db, subject);
  if (!lifetime) return null;
  const isLive = lifetime.lifecycle === 'live';
  if (effect.type === 'deleted') return isLive ? null : lifetime.revision;
  if (!isLive || !lifetime.isCurrent) return null;
  if (effect.type === 'live') return lifetime.revision;
  const path = effect.type === 'field' ? effect.field : relationPath(effect.collection, 'manual');
  return clocksOf(db, subject).get(path)?.revision ?? 0;
}

function holds(context: CatalogContext, effect: Effect): boolean {
  if (effect.type === 'field') {
    const value = fieldValue(context, effect);
    return value !== undefined && valueDigestHex(value, sha256) === effect.valueDigest;
  }
  if (currentRevision(context, effect) === null) return false;
  if (effect.type !== 'membership') return true;
  return relationOf(context.db, effect.document, effect.collection)?.manual === effect.choice;
}

/** What the field holds now. Nothing for an entity that has ended, or that has no such field. */
function fieldValue(context: CatalogContext, { target, field }: Extract<Effect, { type: 'field' }>): unknown {
  const { kind, entityId, incarnationId } = target;
  const readers: Record<typeof kind, () => Partial<Record<FieldName, unknown>> | null> = {
    folder: () => liveFolder(context, { kind: 'folder', entityId, incarnationId }),
    collection: () =>
      liveCollection(context, { kind: 'collection', entityId, incarnationId })?.values ?? null,
    document: () => liveDocument(context.db, { kind: 'document', entityId, incarnationId }),
  };
  return readers[kind]()?.[field];
}
