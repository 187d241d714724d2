import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { MAX_OBSERVED_JUMP } from '@korvano/shared/sync/logical-clock.ts';
import { afterFirstScreen } from '../../../background/after-first-screen.ts';
import { RowsInTurn, WorkInTurns } from '../../../background/work-in-turns.ts';
import type { DeviceClock } from '../../../store/device-clock.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { highestEditCount, readCores } from '../../../store/phone-edits/edit-counts.ts';
import { replaceFile } from '../../replace-file.ts';

/** In a vault whose edits this computer has taken notice of. One that takes its place comes without. */
const NOTE = '.korvano-edits-counted';

/**
 * Edits from elsewhere came with the vault: from a phone, or from the computer whose backup it was. What is changed here from
 * now on is later than all of them.
 */
export function takeInEditCounts(store: DocumentStoreService, root: string): void {
  const note = join(root, NOTE);
  const { deviceClock: clock } = store;
  if (!clock || existsSync(note)) return;
  observeRising(clock, (limit) => highestEditCount(store.db, limit));
  afterFirstScreen('taking notice of earlier edits', async () => {
    const { db } = store;
    const counts = await countsOfDetails(store);
    if (store.db !== db) return;
    const highest = (limit: number) =>
      counts.reduce(
        (most, count) => (count <= limit ? Math.max(most, count) : most),
        highestEditCount(db, limit),
      );
    observeRising(clock, highest);
    replaceFile(note, '');
  });
}

/** As if each had been observed, the lowest first: a damaged one that is far from all others does not count. */
function observeRising(clock: DeviceClock, highestUpTo: (limit: number) => number): void {
  let count = clock.observe(0);
  let next = count;
  do {
    count = next;
    next = clock.observe(highestUpTo(count + MAX_OBSERVED_JUMP));
  } while (next > count);
}

/** Each detail of a paper has a stamp of its own. */
async function countsOfDetails({ db }: DocumentStoreService): Promise<readonly number[]> {
  const counts = new Set<number>();
  const [turns, rows] = [new WorkInTurns(), new RowsInTurn()];
  for (let after = 0; ; ) {
    const part = rows.read((count) => readCores(db, after, count));
    if (!part) return [...counts];
    for (const { fieldProvenance } of part.cores)
      for (const record of Object.values(fieldProvenance ?? {})) counts.add(record?.sequence || 0);
    after = part.last;
    await turns.pauseWhenDue();
  }
}
