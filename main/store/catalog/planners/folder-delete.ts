import { manifestSha256Hex } from '@korvano/shared/sync/catalog/digest.ts';
import type { Projection } from '@korvano/shared/sync/catalog/events.ts';
import type { CatalogueOperation, Effect, ManifestEntry } from '@korvano/shared/sync/catalog/operations.ts';
import { canonicalize } from '@korvano/vault-core/sync/catalog/canonical-json.ts';
import { movedUpdatedAtSql } from '../../document-touch.ts';
import type { CatalogContext } from '../catalog-context.ts';
import { conflict, rejected } from '../decision.ts';
import { documentRef } from '../documents.ts';
import { clocksOf, type EditStamp, stampOf } from '../field-clocks.ts';
import { deepestFirst, subtreeEntries } from '../folder-subtree.ts';
import { isLiveFolder, liveFolder } from '../folders.ts';
import { endLifetime } from '../lifetimes.ts';
import type { Planner } from '../plan.ts';
import { isoTime, sha256 } from '../values.ts';
import { placeDocument } from './document-place.ts';

/**
 * Deletes the folder with everything beneath it, when that is still what the sender saw. Its documents go to the root: a
 * deletion never loses against a newer edit of them.
 */
export const planFolderDelete: Planner<'folder.delete'> = (context, operation) => {
  const { target, observedSubtree } = operation.command;
  if (!isLiveFolder(context.db, target)) return conflict('stale_incarnation');
  // One that came by upload is turned away before.
  if (!('entries' in observedSubtree)) return rejected('invalid_command');
  const { entries, sha256: observed } = observedSubtree;
  if (manifestSha256Hex(entries, sha256) !== observed) return rejected('invalid_command');
  if (canonicalize(subtreeEntries(context.db, target)) !== canonicalize(entries))
    return conflict('subtree_changed');

  return {
    write: (seq) => {
      const moved = emptyFolders(context, entries, stampOf(operation), seq);
      const ended = deepestFirst(entries, target).map((entry) => endFolder(context, operation, entry, seq));
      return {
        events: [...moved, ...ended.map(({ event }) => event)],
        effects: ended.map(({ effect }) => effect),
      };
    },
  };
};

function emptyFolders(
  context: CatalogContext,
  entries: readonly ManifestEntry[],
  stamp: EditStamp,
  seq: number,
): Projection[] {
  const { db, now } = context;
  const folderIds = JSON.stringify(entries.map(({ folder }) => folder.entityId));
  const documents = db.all<{ id: string; incarnation: string }>(
    `SELECT entity_id AS id, incarnation_id AS incarnation FROM catalog_documents
     WHERE folder_id IN (SELECT value FROM json_each(?)) ORDER BY entity_id`,
    folderIds,
  );
  const events = documents.map(({ id, incarnation }) => {
    const document = documentRef(id, incarnation);
    return placeDocument(context, document, null, { clocks: clocksOf(db, document), stamp, seq });
  });
  db.run(
    `UPDATE documents SET folder_id = NULL, updated_at = ${movedUpdatedAtSql()}
     WHERE folder_id IN (SELECT value FROM json_each(?))`,
    isoTime(now()),
    folderIds,
  );
  return events;
}

function endFolder(
  context: CatalogContext,
  operation: CatalogueOperation<'folder.delete'>,
  { folder, parent }: ManifestEntry,
  seq: number,
): { readonly event: Projection; readonly effect: Effect } {
  const stored = liveFolder(context, folder);
  if (!stored) throw new Error(`The folder ${folder.entityId} is missing from its own subtree.`);
  const { name, extensions } = stored;
  context.db.run('DELETE FROM catalog_folders WHERE entity_id = ?', folder.entityId);
  context.db.run('DELETE FROM vault_folders WHERE id = ?', folder.entityId);
  const recovery = { name, parent, extensions };
  const deletionId = endLifetime(context, operation, folder, 'deleted', seq, recovery);
  return {
    event: { type: 'entity.end', target: folder, deletionId, lifecycle: 'deleted' },
    effect: { type: 'deleted', target: folder, deletionId },
  };
}
