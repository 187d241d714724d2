import { movedUpdatedAtSql } from '../../document-touch.ts';
import { conflict } from '../decision.ts';
import { liveDocument } from '../documents.ts';
import { clocksOf, requireWinningStamp, stampOf } from '../field-clocks.ts';
import { isLiveFolder, isSamePlace } from '../folders.ts';
import type { Planner } from '../plan.ts';
import { fieldEffect, isoTime } from '../values.ts';
import { placeDocument } from './document-place.ts';

export const planDocumentFile: Planner<'document.file'> = (context, operation) => {
  const { db } = context;
  const { target } = operation.command;
  const folder = operation.command.folder.value;
  const stored = liveDocument(db, target);
  if (!stored || (folder && !isLiveFolder(db, folder))) return conflict('stale_incarnation');
  const clocks = clocksOf(db, target);
  const stamp = stampOf(operation);
  requireWinningStamp(clocks, ['folder'], stamp);
  if (isSamePlace(folder, stored.folder)) return null;

  return {
    write: (seq) => {
      const event = placeDocument(context, target, folder, { clocks, stamp, seq });
      db.run(
        `UPDATE documents SET folder_id = ?, updated_at = ${movedUpdatedAtSql()} WHERE id = ?`,
        folder?.entityId ?? null,
        isoTime(context.now()),
        target.entityId,
      );
      return { events: [event], effects: [fieldEffect(target, 'folder', folder)] };
    },
  };
};
