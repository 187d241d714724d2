import type { GroupSeal } from './digest.ts';
import type {
  CollectionRef,
  DocumentRef,
  EntityRef,
  FolderRef,
  ManualChoice,
  OperationRef,
  Stamp,
} from './operations.ts';

/**
 * The published history: one group for every accepted operation, whose projections tell a replica what is now. All revisions
 * are sequence strings.
 */

export interface EventGroupBody {
  readonly schemaVersion: 1;
  readonly vaultId: string;
  readonly authorityGeneration: string;
  readonly groupId: string;
  readonly commitSeq: string;
  readonly operation: OperationRef;
  readonly requiredEventVersion: 1;
  readonly eventCount: number;
  readonly events: readonly EventRow[];
}

export type EventGroup = EventGroupBody & GroupSeal;

/** The most bytes of a group, without its seal. */
export const MAX_GROUP_BYTES = 33_554_432;

export interface EventRow {
  readonly eventId: string;
  readonly ordinal: number;
  readonly revision: string;
  readonly projection: Projection;
}

/** Which commit last changed a field, and the edit it came from. */
export interface FieldRevision {
  readonly field: string;
  readonly revision: string;
  readonly stamp: Stamp;
}

export interface FolderUpsert {
  readonly type: 'folder.upsert';
  readonly target: FolderRef;
  readonly parent: FolderRef | null;
  readonly name: string;
  readonly fields: readonly FieldRevision[];
  readonly extensions: Readonly<Record<string, unknown>>;
}

export type CollectionKind = 'custom' | 'system' | 'action';

export interface CollectionUpsert {
  readonly type: 'collection.upsert';
  readonly target: CollectionRef;
  readonly collectionKind: CollectionKind;
  readonly slug: string;
  readonly name: string;
  readonly description: string | null;
  readonly pinned: boolean;
  readonly fields: readonly FieldRevision[];
  readonly extensions: Readonly<Record<string, unknown>>;
}

export interface DocumentFolder {
  readonly type: 'document.folder';
  readonly target: DocumentRef;
  readonly folder: FolderRef | null;
  readonly fields: readonly FieldRevision[];
}

export interface DocumentLifecycle {
  readonly type: 'document.lifecycle';
  readonly target: DocumentRef;
  readonly lifecycle: 'live';
  readonly extensions: Readonly<Record<string, never>>;
}

export interface EntityEnd {
  readonly type: 'entity.end';
  readonly target: EntityRef;
  readonly deletionId: string;
  readonly lifecycle: 'deleted' | 'trashed' | 'purged';
}

export interface MembershipUpsert {
  readonly type: 'membership.upsert';
  readonly document: DocumentRef;
  readonly collection: CollectionRef;
  readonly manual: ManualChoice;
  readonly aiIncluded: boolean;
  readonly fields: readonly FieldRevision[];
}

export interface MembershipClose {
  readonly type: 'membership.close';
  readonly document: DocumentRef;
  readonly collection: CollectionRef;
}

export type Projection =
  | FolderUpsert
  | CollectionUpsert
  | DocumentFolder
  | DocumentLifecycle
  | EntityEnd
  | MembershipUpsert
  | MembershipClose;

/** One segment of a field path, as JSON Pointer writes it. */
export function pointer(segment: string): string {
  return segment.replaceAll('~', '~0').replaceAll('/', '~1');
}

/** The fields of one membership among the clocks of its document; `manual` or `ai` follows. */
export function membershipPath({ entityId, incarnationId }: Omit<EntityRef, 'kind'>): string {
  return `membership/${pointer(entityId)}/${pointer(incarnationId)}/`;
}
