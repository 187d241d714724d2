import { readStored, writeStored } from '../../api/device-storage.ts';

/**
 * A new recovery key is made or shown, and the person has not said yet that they have it. Kept for the next page, also that
 * of the next start: a lock or a quit takes the key off the screen for good.
 */
const KEY = 'korvano.recoveryKeyPending';

export const isKeyUnconfirmed = (): boolean => readStored(KEY) === true;
export const setKeyUnconfirmed = (isUnconfirmed: boolean): void =>
  writeStored(KEY, isUnconfirmed || undefined);
