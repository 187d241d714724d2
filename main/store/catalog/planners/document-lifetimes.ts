import type { Projection } from '@korvano/shared/sync/catalog/events.ts';
import type { DocumentRef } from '@korvano/shared/sync/catalog/operations.ts';
import type { DatabaseHandle } from '../../db/database-handle.ts';
import type { CatalogContext } from '../catalog-context.ts';
import { conflict, rejected } from '../decision.ts';
import { liveDocument } from '../documents.ts';
import { type EditStamp, NO_CLOCKS, stampOf } from '../field-clocks.ts';
import { keptFilings, refileDocument, relatedCollections } from '../filings.ts';
import {
  deletionIdOf,
  endLifetime,
  isKnownEntity,
  lifetimeOf,
  requireEnded,
  startLifetime,
} from '../lifetimes.ts';
import type { Planner } from '../plan.ts';
import { publishPlace } from './document-place.ts';

/**
 * The lives of documents as the catalogue knows them. The rest of a document, its row and its file, is written by whoever
 * submits the command, in the same transaction.
 */

export const planDocumentRegister: Planner<'document.register'> = (
  context,
  operation,
  { mutationSha256 },
) => {
  const { target, mutationSha256: claimed } = operation.command;
  if (mutationSha256 === null || mutationSha256 !== claimed) return rejected('invalid_command');
  if (isKnownEntity(context.db, target.entityId)) return conflict('identity_exists');
  return {
    write: (seq) => ({
      events: startDocument(context, target, stampOf(operation), seq),
      effects: [{ type: 'live', target }],
    }),
  };
};

export const planDocumentTrash: Planner<'document.trash'> = (context, operation) => {
  const { db } = context;
  const { target } = operation.command;
  if (!liveDocument(db, target)) return conflict('stale_incarnation');
  return {
    write: (seq) => {
      const kept = keptFilings(db, target);
      const events = removeDocument(db, target);
      const deletionId = endLifetime(context, operation, target, 'trashed', seq, kept);
      return {
        events: [...events, { type: 'entity.end', target, deletionId, lifecycle: 'trashed' }],
        effects: [{ type: 'deleted', target, deletionId }],
      };
    },
  };
};

/** The document returns to the root, and to the collections that it was in. It can, for as long as it is in the trash. */
export const planDocumentRestore: Planner<'document.restore'> = (context, operation) => {
  const { target, deletionId } = operation.command;
  requireEnded(context.db, operation.command, 'trashed');
  const stamp = stampOf(operation);
  return {
    write: (seq) => ({
      events: [
        ...startDocument(context, target, stamp, seq),
        ...refileDocument(context, target, deletionId, { clocks: NO_CLOCKS, stamp, seq }),
      ],
      effects: [{ type: 'live', target }],
    }),
  };
};

/** Nothing of the document can be brought back afterwards. */
export const planDocumentPurge: Planner<'document.purge'> = (context, operation) => {
  const { db } = context;
  const { target } = operation.command;
  const lifetime = lifetimeOf(db, target);
  if (!lifetime?.isCurrent || lifetime.kind !== 'document') return conflict('stale_incarnation');
  if (lifetime.lifecycle === 'purged') return null;
  if (lifetime.lifecycle !== 'live' && lifetime.lifecycle !== 'trashed') return conflict('stale_incarnation');

  return {
    write: (seq) => {
      const isLive = lifetime.lifecycle === 'live';
      const events = isLive ? removeDocument(db, target) : [];
      const deletionId = isLive
        ? endLifetime(context, operation, target, 'purged', seq, null)
        : purgeTrashed(db, target, seq);
      db.run(
        `UPDATE catalog_recovery SET erased = 1, payload_cipher = NULL
         WHERE deletion_id IN (SELECT deletion_id FROM catalog_barriers WHERE entity_id = ?)`,
        target.entityId,
      );
      return {
        events: [...events, { type: 'entity.end', target, deletionId, lifecycle: 'purged' }],
        effects: [{ type: 'deleted', target, deletionId }],
      };
    },
  };
};

export function startDocument(
  context: CatalogContext,
  target: DocumentRef,
  stamp: EditStamp,
  seq: number,
): Projection[] {
  const { db, catalogCrypto } = context;
  const { entityId, incarnationId } = target;
  startLifetime(db, target, seq);
  db.run(
    'INSERT INTO catalog_documents (entity_id, incarnation_id, payload_cipher, revision) VALUES (?, ?, ?, ?)',
    entityId,
    incarnationId,
    catalogCrypto.seal('document', [entityId, incarnationId], null, { extensions: {} }),
    seq,
  );
  return [
    { type: 'document.lifecycle', target, lifecycle: 'live', extensions: {} },
    publishPlace(context, target, null, { clocks: NO_CLOCKS, stamp, seq }),
  ];
}

/** Closes the document's relations too. What the screens read of its filing stays for a restore. */
function removeDocument(db: DatabaseHandle, document: DocumentRef): Projection[] {
  const collections = relatedCollections(db, document);
  db.run(
    'DELETE FROM catalog_memberships WHERE document_id = ? AND document_incarnation = ?',
    document.entityId,
    document.incarnationId,
  );
  db.run('DELETE FROM catalog_documents WHERE entity_id = ?', document.entityId);
  return collections.map((collection) => ({ type: 'membership.close', document, collection }));
}

/** The barrier stays that was set when the document went into the trash. */
function purgeTrashed(db: DatabaseHandle, document: DocumentRef, seq: number): string {
  const deletionId = deletionIdOf(db, document);
  if (!deletionId) throw new Error(`The document ${document.entityId} was trashed without a barrier.`);
  db.run(
    "UPDATE catalog_lifetimes SET lifecycle = 'purged', revision = ? WHERE entity_id = ? AND incarnation_id = ?",
    seq,
    document.entityId,
    document.incarnationId,
  );
  return deletionId;
}
