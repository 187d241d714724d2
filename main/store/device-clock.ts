import type { Stamp } from '@korvano/shared/sync/logical-clock.ts';

/** The count of this desktop's edits, by which devices agree on which of two came later. */
export interface DeviceClock {
  /** Claims the stamp of the next edit. */
  tick(): Stamp;
  /** Takes notice of another device's edit, so that every later one here comes after it. Gives the count. */
  observe(sequence: number): number;
}
