import { MAX_OBSERVED_JUMP } from '@korvano/shared/sync/logical-clock.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { touchDocument } from '../../../store/document-touch.ts';
import { forgetEditCount, listEditedAfter } from '../../../store/phone-edits/edited-documents.ts';
import { withoutFarStamps } from '../readings/incoming-core.ts';

/**
 * Earlier builds took papers from phones with whatever count they came with. One that no device reaches would stand against
 * every later edit of its paper, so such a paper counts as never edited.
 */
export function mendFarStamps(store: DocumentStoreService): void {
  const { db, deviceClock: clock } = store;
  const far = listEditedAfter(db, MAX_OBSERVED_JUMP).filter(({ sequence }) => clock?.isTooFarAhead(sequence));
  if (far.length === 0) return;
  db.transaction(() => {
    for (const { id } of far) {
      forgetEditCount(db, id);
      const core = store.annotationOf(id, 'metadata_core_v1');
      const sound = core && withoutFarStamps(core, clock);
      if (sound !== core) store.upsertDocumentAnnotation(id, 'metadata_core_v1', sound);
      touchDocument(db, id);
    }
  });
  console.info(`[mobile-sync] counts that no device reaches were taken from ${far.length} document(s)`);
}
