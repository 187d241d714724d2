import { randomUUID } from 'node:crypto';

/** The first two of a UUID's five groups. */
const BEGINNING = 13;
const ofThisRun = randomUUID().slice(0, BEGINNING);

/**
 * A random UUID (version 4) for rows that are written many at a time. Those of one run begin alike: they lie side by side in
 * every index, so that the rows of a thousand papers change a few pages of the database in place of a thousand. What is left
 * to chance, 74 bits, names more rows than there will ever be.
 */
export const neighbouringId = (): string => ofThisRun + randomUUID().slice(BEGINNING);
