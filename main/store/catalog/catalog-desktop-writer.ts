/*
 * Turns changes made on this desktop into catalogue operations and throws a
 * `CatalogFolderWriteError` unless the write service accepts them or finds nothing to change. A
 * method first resolves the ids it was given to refs with their current incarnation, then calls
 * `submit`, which reads the meta, takes a stamp from the device clock, builds the operation and
 * checks the answer. An unknown id or a name that isn't allowed is thus refused before the clock
 * ticks. Filings for the AI reconcile go another way, to one `PendingFilings` that lives until
 * `close`.
 */
import { manifestSha256Hex, toHex } from '@korvano/shared/sync/catalog/digest.ts';
import { type NameProblem, produceDisplayName } from '@korvano/shared/sync/catalog/kv-name-v1.ts';
import {
  type CatalogueOperation,
  type CollectionRef,
  type Command,
  DOCUMENT_COMMANDS,
  type DocumentRef,
  type Effect,
  type EntityKind,
  type EntityRef,
  type ExpectedEntry,
  type FolderRef,
  LIMITS,
  type Stamp,
  type StampedField,
} from '@korvano/shared/sync/catalog/operations.ts';
import type {
  ConflictReason,
  FailureCode,
  RejectionReason,
  RetryResult,
} from '@korvano/shared/sync/catalog/receipts.ts';
import { formatSeq } from '@korvano/shared/sync/catalog/seq.ts';
import { canonicalBytes } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import type { CatalogWriter } from '../catalog-writer.ts';
import type { DatabaseHandle } from '../db/database-handle.ts';
import type { DeviceClock } from '../device-clock.ts';
import { neighbouringId } from '../neighbouring-id.ts';
import { type CatalogMeta, installedMeta, readCatalogMeta } from './catalog-context.ts';
import type { CatalogWriteService, DocumentCommand, SubmitResult } from './catalog-write-service.ts';
import { excludedCollections } from './filings.ts';
import { subtreeEntries } from './folder-subtree.ts';
import { deletionIdOf, isKnownDocument, type Lifetime, lifetimeOf } from './lifetimes.ts';
import { relationOf } from './memberships.ts';
import { PendingFilings } from './pending-filings.ts';
import { sha256 } from './values.ts';

/**
 * Codes of receipts, of failed submissions and of refused names, with two that arise here:
 * `not_found`, also used for a document that can't be restored because it isn't in the trash, and
 * `not_authority` from `nextStamp`.
 */
type RefusalReason =
  | ConflictReason
  | RejectionReason
  | FailureCode
  | RetryResult['outcome']
  | NameProblem
  | 'not_found'
  | 'not_authority';

/** A change that the catalogue refused. The message is for the person. */
export class CatalogFolderWriteError extends Error {
  override readonly name = 'CatalogFolderWriteError';
  readonly reason: RefusalReason;

  constructor(message: string, reason: RefusalReason) {
    super(message);
    this.reason = reason;
  }
}

const CHANGED_ELSEWHERE = 'That folder changed on another device. Refresh and try again.';

/**
 * Looked up for the reasons of receipts, in `requireAccepted`. Errors thrown elsewhere bring their
 * own text, as `deleteFolder` does with `limit_exceeded`, which speaks of depth here.
 */
const MESSAGES: Partial<Record<RefusalReason, string>> = {
  sibling_name_collision: 'A folder with this name already exists here.',
  folder_cycle: 'A folder cannot be moved into one of its subfolders.',
  stale_incarnation: CHANGED_ELSEWHERE,
  stale_field: 'That folder was changed more recently on another device.',
  stale_revision: CHANGED_ELSEWHERE,
  limit_exceeded: 'Folders cannot be nested that deeply.',
  identity_exists: 'That folder already exists.',
  subtree_changed: CHANGED_ELSEWHERE,
  recovery_unavailable: 'This item can no longer be restored.',
  permission_denied: 'That collection cannot be changed.',
  source_not_active: 'The document is not in that collection.',
};

export interface CatalogDesktopWriterOptions {
  readonly db: DatabaseHandle;
  readonly writeService: CatalogWriteService;
  readonly deviceClock: DeviceClock;
  /**
   * Source of operation ids, of incarnations and of the ids of new folders and collections.
   */
  readonly newUuid?: () => string;
}

/** The writer of an unlocked vault. It goes on publishing filings until it is closed, which a lock has to do. */
export interface CatalogDesktopWriter extends CatalogWriter {
  close(): void;
}

/** How this desktop's own changes become operations, which the catalogue decides as it decides those of phones. */
export function createCatalogDesktopWriter(options: CatalogDesktopWriterOptions): CatalogDesktopWriter {
  const { db, writeService, deviceClock, newUuid = neighbouringId } = options;
  const filings = new PendingFilings(db, writeService);

  // The kind is part of the lookup, so a document's id given as a folder finds nothing. No row and
  // a null incarnation come to the same in `refOf`.
  const incarnationOf = (kind: EntityKind, entityId: string) =>
    db.value<string | null>(
      'SELECT current_incarnation FROM catalog_identities WHERE entity_id = ? AND kind = ?',
      entityId,
      kind,
    );
  // A ref names one lifetime of an entity and not just its id, so a command applies to the
  // lifetime that is current now. For an unknown `folder` the message is 'Folder not found.'
  const refOf = <Kind extends EntityKind>(kind: Kind, entityId: string): EntityRef<Kind> => {
    const incarnationId = incarnationOf(kind, entityId);
    if (incarnationId) return { kind, entityId, incarnationId };
    const name = kind.charAt(0).toUpperCase() + kind.slice(1);
    throw new CatalogFolderWriteError(`${name} not found.`, 'not_found');
  };
  // The incarnation is new in each case, the id only if none is given: a registered or restored
  // document keeps its own id and starts a lifetime under it.
  const newRef = <Kind extends EntityKind>(kind: Kind, entityId: string = newUuid()): EntityRef<Kind> => ({
    kind,
    entityId,
    incarnationId: newUuid(),
  });
  // Null stands for the top level. An id that isn't known throws, rather than placing the item at
  // the top.
  const folderOrRoot = (folderId: string | null): FolderRef | null =>
    folderId ? refOf('folder', folderId) : null;

  /** The stamp of an edit made now, which is later than everything that the catalogue has accepted. */
  const nextStamp = ({ logicalCounter, authorityDeviceId }: CatalogMeta): Stamp => {
    // Has to come before the tick: a clock that lags behind the catalogue's counter is brought up
    // to it first, and the sequence that follows is then higher.
    deviceClock.observe(logicalCounter);
    const { sequence, deviceId } = deviceClock.tick();
    // The stamp names this device as the origin, so a desktop that isn't the vault's authority
    // stops here, before there is an operation.
    if (deviceId !== authorityDeviceId)
      throw new CatalogFolderWriteError(
        'This desktop is not the catalogue authority for this vault.',
        'not_authority',
      );
    return { deviceSeq: formatSeq(sequence), originDeviceId: deviceId };
  };

  /** Throws unless the catalogue has accepted the command. */
  const submit = (
    commandFor: (stamped: <Value>(value: Value) => StampedField<Value>) => Command,
    expected: readonly ExpectedEntry[] = [],
    mutationSha256: string | null = null,
  ): void => {
    // Read anew for each command, since a reset changes the generation that the operation has to
    // name.
    const meta = installedMeta(db);
    const stamp = nextStamp(meta);
    // One stamp serves the operation and its fields: a folder created at sequence 12 has 12 on its
    // name, on its parent and on the operation itself.
    const command = commandFor((value) => ({ stamp, value }));
    const operation: CatalogueOperation = {
      schemaVersion: 1,
      capabilityVersion: 1,
      vaultId: meta.vaultId,
      authorityGeneration: meta.generation,
      ...stamp,
      operationId: newUuid(),
      command,
      dependencies: [],
      expected,
      extensions: {},
    };
    const actor = stamp.originDeviceId;
    // Document commands have their own entrance, which takes the command's type as route and the
    // mutation's digest. The digest is null except for `document.register`.
    requireAccepted(
      isDocumentCommand(command.type)
        ? writeService.submitDocument(operation, { actor, route: command.type, mutationSha256 })
        : writeService.submit(operation, { actor }),
    );
  };

  // Works for a trashed document too, whose identity still has a current incarnation.
  // `purgeDocument` takes an absent `deletionId` as the sign that the document is live.
  const documentLifetime = (documentId: string) => {
    const target = refOf('document', documentId);
    const lifetime = lifetimeOf(db, target);
    if (!lifetime) throw new CatalogFolderWriteError('Document not found.', 'not_found');
    return { target, lifetime, deletionId: deletionIdOf(db, target) };
  };

  const relation = (documentId: string, collectionId: string) =>
    relationOf(db, refOf('document', documentId), refOf('collection', collectionId));

  return {
    // False where there is no meta row. During a first install it is `finishInstall` that sets the
    // flag, in its last transaction.
    active: () => readCatalogMeta(db)?.acceptIntent === 1,
    close: () => filings.close(),

    knowsDocument: (documentId) => isKnownDocument(db, documentId),

    registerDocument(documentId, payload) {
      // Canonical bytes don't depend on the order of the payload's keys, so equal payloads give
      // equal digests. The command and the route carry the same one.
      const mutationSha256 = toHex(sha256(canonicalBytes({ ...payload })));
      const target = newRef('document', documentId);
      submit(() => ({ type: 'document.register', target, mutationSha256 }), [], mutationSha256);
    },

    documentReturned: (documentId) => writeService.publishReturnedDocument(documentId),

    fileDocument(documentId, folderId) {
      const target = refOf('document', documentId);
      const folder = folderOrRoot(folderId);
      submit((stamped) => ({ type: 'document.file', target, folder: stamped(folder) }));
    },

    trashDocument(documentId) {
      const { target, lifetime } = documentLifetime(documentId);
      // The entry says what was seen, this lifetime live at this revision, so that the catalogue
      // can tell whether the document changed in between.
      submit(() => ({ type: 'document.trash', target }), [expecting({ type: 'live', target }, lifetime)]);
    },

    restoreDocument(documentId) {
      const { target: previous, lifetime, deletionId } = documentLifetime(documentId);
      // Refuses a live document as well as a purged one, since neither has a deletion that could
      // be taken back.
      if (lifetime.lifecycle !== 'trashed' || !deletionId)
        throw new CatalogFolderWriteError('Document is not in trash.', 'not_found');
      // The old incarnation stays behind as `previous`; the document goes on with the same id
      // under a new one.
      const target = newRef('document', documentId);
      submit(
        () => ({ type: 'document.restore', previous, deletionId, target }),
        [expecting({ type: 'deleted', target: previous, deletionId }, lifetime)],
      );
    },

    // Throws for a document that the catalogue doesn't know, rather than saying false.
    isPurged: (documentId) => documentLifetime(documentId).lifetime.lifecycle === 'purged',

    purgeDocument(documentId) {
      const { target, lifetime, deletionId } = documentLifetime(documentId);
      // A purge may start from the trash or from a live document, and the expected entry has to
      // name the state it starts from.
      const seen: Effect = deletionId ? { type: 'deleted', target, deletionId } : { type: 'live', target };
      submit(() => ({ type: 'document.purge', target }), [expecting(seen, lifetime)]);
    },

    createFolder({ name, parentFolderId }) {
      const target = newRef('folder');
      const produced = producedName(name);
      const parent = folderOrRoot(parentFolderId);
      submit((stamped) => ({
        type: 'folder.create',
        target,
        name: stamped(produced),
        parent: stamped(parent),
      }));
      // Reached only when `submit` didn't throw, so the caller never holds the id of a refused
      // folder.
      return target.entityId;
    },

    renameFolder(folderId, name) {
      const target = refOf('folder', folderId);
      const produced = producedName(name);
      // Rename and move are the same command with one field each. A rename says nothing of the
      // parent and gives it no new stamp.
      submit((stamped) => ({ type: 'folder.patch', target, changes: { name: stamped(produced) } }));
    },

    moveFolder(folderId, parentFolderId) {
      const target = refOf('folder', folderId);
      const parent = folderOrRoot(parentFolderId);
      submit((stamped) => ({ type: 'folder.patch', target, changes: { parent: stamped(parent) } }));
    },

    deleteFolder(folderId) {
      const target = refOf('folder', folderId);
      const entries = subtreeEntries(db, target);
      const count = entries.length;
      // The entries travel inside the operation, hence the bound: exactly the limit still passes,
      // one more doesn't.
      if (count > LIMITS.inlineManifestEntries)
        throw new CatalogFolderWriteError(
          'This folder has too many subfolders to delete at once.',
          'limit_exceeded',
        );
      // Count, entries and digest describe the subtree as this desktop sees it, so that the
      // catalogue can notice a different one and answer `subtree_changed`.
      const observedSubtree = { count, entries, sha256: manifestSha256Hex(entries, sha256) };
      submit(() => ({ type: 'folder.delete', target, observedSubtree }));
      return count;
    },

    // An unknown collection gives undefined, so this question and the next are both answered with
    // false.
    isCustomCollection: (collectionId) => collectionColumn(db, collectionId, 'collection_kind') === 'custom',
    takesChoices: (collectionId) => collectionColumn(db, collectionId, 'allows_manual') === 1,

    createCollection({ name, description, pinned }) {
      const target = newRef('collection');
      const produced = producedName(name);
      submit((stamped) => ({
        type: 'collection.create',
        target,
        name: stamped(produced),
        description: stamped(description),
        pinned: stamped(pinned),
      }));
      return target.entityId;
    },

    patchCollection(collectionId, field, value) {
      const target = refOf('collection', collectionId);
      // Only a name goes through the name rules; any other field is sent as given.
      const changed = field === 'name' ? producedName(String(value)) : value;
      submit((stamped) => ({ type: 'collection.patch', target, changes: { [field]: stamped(changed) } }));
    },

    deleteCollection(collectionId) {
      const target = refOf('collection', collectionId);
      submit(() => ({ type: 'collection.delete', target }));
    },

    builtInCollectionsChanged: () => writeService.publishBuiltInCollections(),

    setMembership(documentId, collectionId, choice) {
      const document: DocumentRef = refOf('document', documentId);
      const collection: CollectionRef = refOf('collection', collectionId);
      submit((stamped) => ({ type: 'membership.set', document, collection, choice: stamped(choice) }));
    },

    // Where the AI has filed the document, `inherit` would leave it in the collection, so taking
    // it out needs `exclude`. Otherwise it is enough to drop the manual choice.
    removalChoice: (documentId, collectionId) =>
      relation(documentId, collectionId)?.aiIncluded ? 'exclude' : 'inherit',

    excludedCollections: (documentId) => excludedCollections(db, documentId),
    scheduleAiReconcile: (documentId) => filings.add(documentId),
  };
}

/**
 * Widened to strings because `includes` on a list of literals takes only those literals.
 */
function isDocumentCommand(type: string): type is DocumentCommand {
  return (DOCUMENT_COMMANDS as readonly string[]).includes(type);
}

function expecting(effect: Effect, { revision }: Lifetime): ExpectedEntry {
  return { effect, revision: formatSeq(revision) };
}

/**
 * What is sent is the produced value and not the typed text. The error's `reason` keeps the exact
 * problem.
 */
function producedName(typed: string): string {
  const name = produceDisplayName(typed);
  if (!name.ok) throw new CatalogFolderWriteError('Folder name is not allowed.', name.reason);
  return name.value;
}

/**
 * The two answers without a receipt have to be ruled out before `receipt` is read. `no_change`
 * counts as success, so a command that alters nothing isn't an error.
 */
function requireAccepted(result: SubmitResult): void {
  if ('failure' in result) throw undecided(result.failure.code);
  if ('missing' in result) throw undecided(result.outcome);
  const { outcome, reason } = result.receipt;
  if (outcome === 'accepted' || outcome === 'no_change') return;
  // The general sentence serves both a receipt without a reason and a reason without a message of
  // its own.
  const message = (reason && MESSAGES[reason]) ?? 'That folder change could not be saved.';
  throw new CatalogFolderWriteError(message, reason ?? 'invalid_command');
}

/**
 * For answers in which the catalogue decided nothing, so the message doesn't blame the change
 * itself.
 */
function undecided(reason: RefusalReason): CatalogFolderWriteError {
  return new CatalogFolderWriteError('Folders cannot be changed right now.', reason);
}

function collectionColumn(
  db: DatabaseHandle,
  collectionId: string,
  column: 'collection_kind' | 'allows_manual',
): string | number | undefined {
  // A column name can't be bound as a parameter and goes into the text, so its type admits just
  // the two names.
  return db.value(`SELECT ${column} FROM catalog_collections WHERE entity_id = ?`, collectionId);
}
