import type { CollectionKind } from '@korvano/shared/sync/catalog/events.ts';
import type { CollectionRef } from '@korvano/shared/sync/catalog/operations.ts';
import type { CatalogContext } from './catalog-context.ts';
import type { Extensions } from './values.ts';

/** What a person can change of a collection, and what belongs to it whoever changes it. */
export interface CollectionValues {
  readonly name: string;
  readonly description: string | null;
  readonly pinned: boolean;
  readonly extensions: Extensions;
}

export interface LiveCollection {
  readonly kind: CollectionKind;
  readonly slug: string;
  /** Whether people decide what is in it. */
  readonly allowsManual: boolean;
  readonly values: CollectionValues;
}

export function collectionRef(entityId: string, incarnationId: string): CollectionRef {
  return { kind: 'collection', entityId, incarnationId };
}

export function liveCollection(
  { db, catalogCrypto }: CatalogContext,
  { entityId, incarnationId }: CollectionRef,
): LiveCollection | null {
  const row = db.get<{ kind: CollectionKind; slug: string; allowsManual: number; payload: Uint8Array }>(
    `SELECT collection_kind AS kind, slug, allows_manual AS allowsManual, payload_cipher AS payload
     FROM catalog_collections WHERE entity_id = ? AND incarnation_id = ?`,
    entityId,
    incarnationId,
  );
  if (!row) return null;
  const payload = catalogCrypto.open('collection', [entityId, incarnationId], null, row.payload);
  return {
    kind: row.kind,
    slug: row.slug,
    allowsManual: row.allowsManual === 1,
    values: collectionValues(payload as Partial<CollectionValues> & { name: string }),
  };
}

/** The values of a stored payload, which may leave out what is empty. */
export function collectionValues({
  name,
  description = null,
  pinned = false,
  extensions = {},
}: Partial<CollectionValues> & { readonly name: string }): CollectionValues {
  return { name, description, pinned, extensions };
}
