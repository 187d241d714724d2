/**
 * Every change to the catalogue travels as one operation, from a phone or from the desktop itself. These are its shapes as
 * they stand on the wire; `admission.ts` tells whether something received has them.
 */

export type EntityKind = 'folder' | 'collection' | 'document';

/** One lifetime of an entity. A restore begins another one. */
export interface EntityRef<Kind extends EntityKind = EntityKind> {
  readonly kind: Kind;
  readonly entityId: string;
  readonly incarnationId: string;
}

export type FolderRef = EntityRef<'folder'>;
export type CollectionRef = EntityRef<'collection'>;
export type DocumentRef = EntityRef<'document'>;

export interface OperationRef {
  readonly originDeviceId: string;
  readonly operationId: string;
}

/** Where an edit stands among those of all devices. */
export interface Stamp {
  /** A sequence string. */
  readonly deviceSeq: string;
  readonly originDeviceId: string;
}

export interface StampedField<Value> {
  readonly stamp: Stamp;
  readonly value: Value;
}

export type ManualChoice = 'include' | 'exclude' | 'inherit';

export const FIELD_NAMES = ['name', 'parent', 'description', 'pinned', 'folder'] as const;
export type FieldName = (typeof FIELD_NAMES)[number];

export type Effect =
  | { readonly type: 'live'; readonly target: EntityRef }
  | { readonly type: 'deleted'; readonly target: EntityRef; readonly deletionId: string }
  | {
      readonly type: 'field';
      readonly target: EntityRef;
      readonly field: FieldName;
      readonly valueDigest: string;
    }
  | {
      readonly type: 'membership';
      readonly document: DocumentRef;
      readonly collection: CollectionRef;
      readonly choice: ManualChoice;
    };

/** An earlier operation must have had this effect. */
export interface Dependency {
  readonly operation: OperationRef;
  readonly requiredEffect: Effect;
}

/** The revision at which the sender saw something: itself, or the one that an earlier operation gave it. */
export interface ExpectedEntry {
  readonly effect: Effect;
  readonly revision: string | { readonly fromOperation: OperationRef };
}

export interface ManifestEntry {
  readonly folder: FolderRef;
  readonly parent: FolderRef | null;
}

/** A folder with everything under it, as the sender saw it. */
export type SubtreeManifest =
  | { readonly count: number; readonly sha256: string; readonly entries: readonly ManifestEntry[] }
  | { readonly count: number; readonly sha256: string; readonly uploadId: string };

export interface RestoreItem {
  readonly deletionId: string;
  readonly parent: FolderRef | null;
  readonly previous: FolderRef;
  readonly target: FolderRef;
}

export interface FolderFields {
  readonly name: StampedField<string>;
  readonly parent: StampedField<FolderRef | null>;
}

export interface CollectionFields {
  readonly name: StampedField<string>;
  readonly description: StampedField<string | null>;
  readonly pinned: StampedField<boolean>;
}

/** What each command carries besides its type. */
interface CommandMembers {
  'folder.create': { readonly target: FolderRef } & FolderFields;
  'folder.patch': { readonly target: FolderRef; readonly changes: Partial<FolderFields> };
  'folder.delete': { readonly target: FolderRef; readonly observedSubtree: SubtreeManifest };
  'folder.restore': { readonly items: readonly RestoreItem[] };
  'collection.create': { readonly target: CollectionRef } & CollectionFields;
  'collection.patch': { readonly target: CollectionRef; readonly changes: Partial<CollectionFields> };
  'collection.delete': { readonly target: CollectionRef };
  'collection.restore': Restoration<CollectionRef>;
  'document.file': { readonly target: DocumentRef; readonly folder: StampedField<FolderRef | null> };
  'membership.set': {
    readonly document: DocumentRef;
    readonly collection: CollectionRef;
    readonly choice: StampedField<ManualChoice>;
  };
  'membership.transfer': {
    readonly document: DocumentRef;
    readonly source: CollectionRef;
    readonly destination: CollectionRef;
    readonly stamp: Stamp;
  };
  'document.trash': { readonly target: DocumentRef };
  'document.purge': { readonly target: DocumentRef };
  'document.restore': Restoration<DocumentRef>;
  'document.register': { readonly target: DocumentRef; readonly mutationSha256: string };
}

interface Restoration<Ref> {
  readonly deletionId: string;
  readonly previous: Ref;
  readonly target: Ref;
}

export type CommandType = keyof CommandMembers;

export type Command<Type extends CommandType = CommandType> = {
  [Name in Type]: { readonly type: Name } & CommandMembers[Name];
}[Type];

export interface CatalogueOperation<Type extends CommandType = CommandType> {
  readonly schemaVersion: 1;
  readonly capabilityVersion: 1;
  readonly vaultId: string;
  readonly authorityGeneration: string;
  readonly originDeviceId: string;
  readonly operationId: string;
  readonly deviceSeq: string;
  readonly command: Command<Type>;
  readonly dependencies: readonly Dependency[];
  readonly expected: readonly ExpectedEntry[];
  readonly extensions: Readonly<Record<string, unknown>>;
}

export interface OperationBatch {
  readonly schemaVersion: 1;
  readonly vaultId: string;
  readonly authorityGeneration: string;
  readonly operations: readonly CatalogueOperation[];
}

export const OPERATION_KEYS = [
  'authorityGeneration',
  'capabilityVersion',
  'command',
  'dependencies',
  'deviceSeq',
  'expected',
  'extensions',
  'operationId',
  'originDeviceId',
  'schemaVersion',
  'vaultId',
] as const satisfies readonly (keyof CatalogueOperation)[];

export const BATCH_KEYS = [
  'authorityGeneration',
  'operations',
  'schemaVersion',
  'vaultId',
] as const satisfies readonly (keyof OperationBatch)[];

export const CATALOGUE_COMMANDS = [
  'folder.create',
  'folder.patch',
  'folder.delete',
  'folder.restore',
  'collection.create',
  'collection.patch',
  'collection.delete',
  'collection.restore',
  'document.file',
  'membership.set',
  'membership.transfer',
] as const satisfies readonly CommandType[];

/** What changes the life of a document, beside its row. */
export const DOCUMENT_COMMANDS = [
  'document.trash',
  'document.restore',
  'document.purge',
  'document.register',
] as const satisfies readonly CommandType[];

/** Commands about a document carry no extensions, and so nothing that a person wrote. */
export const DOCUMENT_SUBJECT = [
  'document.file',
  'membership.set',
  'membership.transfer',
  ...DOCUMENT_COMMANDS,
] as const;

export const LIMITS = Object.freeze({
  commandsPerBatch: 32,
  dependenciesPerCommand: 64,
  expectedPerCommand: 512,
  requestBytes: 1_048_576,
  operationBytes: 65_536,
  extensionBytes: 8_192,
  nameBytes: 255,
  descriptionBytes: 4_096,
  inlineManifestEntries: 128,
  subtreeNodes: 10_000,
  restoreItems: 256,
  idBytes: 128,
});
