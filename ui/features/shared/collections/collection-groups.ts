import type { CollectionView } from '@korvano/shared/bridge/collections.ts';
import { NEVER_SUGGESTED_SLUGS } from '@korvano/shared/organization/built-in-collections.ts';

export interface GroupedCollections {
  /** What asks for something to be done, and what was added lately. */
  readonly action: readonly CollectionView[];
  /** The categories. */
  readonly system: readonly CollectionView[];
  /** The person's own. */
  readonly custom: readonly CollectionView[];
}

export const NO_COLLECTIONS: GroupedCollections = { action: [], system: [], custom: [] };

export function groupCollections(collections: readonly CollectionView[]): GroupedCollections {
  const ofKind = (kind: CollectionView['kind']) => collections.filter((one) => one.kind === kind);
  return { action: ofKind('action'), system: ofKind('system'), custom: ofKind('custom') };
}

export interface CollectionGroup {
  readonly id: string;
  readonly label: string;
  readonly collections: readonly Pick<CollectionView, 'id' | 'name'>[];
}

/** Where a person can file a document. Who has no place and what is due is not for them to say. */
export function filingGroups({ system, custom }: GroupedCollections): readonly CollectionGroup[] {
  return [
    { id: 'custom', label: 'Yours', collections: custom },
    {
      id: 'system',
      label: 'Category',
      collections: system.filter(({ slug }) => !NEVER_SUGGESTED_SLUGS.includes(slug)),
    },
  ];
}
