import type { MetadataPair } from './metadata-pairs.ts';

/**
 * The rows of a review once the document has been read while the person edited them: what they changed stays as it is,
 * and whatever else the document says now takes the place of what it said before.
 */
export function rebasePairs(
  pairs: readonly MetadataPair[],
  before: readonly MetadataPair[],
  now: readonly MetadataPair[],
): readonly MetadataPair[] {
  const kept = pairs.flatMap((pair) => {
    const known = now.filter(({ id }) => id === pair.id);
    if (holds(before, pair)) return known;
    return isAwaited(pair, before) && known.length > 0 ? known : [pair];
  });
  return [...kept, ...now.filter(({ id }) => !hasId(before, id) && !hasId(kept, id))];
}

/** Whether the rows say anything else than they did before. */
export function hasChanges(pairs: readonly MetadataPair[], before: readonly MetadataPair[]): boolean {
  return (
    pairs.some((pair) => !holds(before, pair) && !isAwaited(pair, before)) ||
    before.some(({ id }) => !hasId(pairs, id))
  );
}

export const hasId = (pairs: readonly MetadataPair[], id: string): boolean =>
  pairs.some((pair) => pair.id === id);

const holds = (pairs: readonly MetadataPair[], { id, key, value, type, notPresent }: MetadataPair): boolean =>
  pairs.some(
    (one) =>
      one.id === id &&
      one.key === key &&
      one.value === value &&
      one.type === type &&
      one.notPresent === notPresent,
  );

/** A row that was added and still waits for its value. */
const isAwaited = (pair: MetadataPair, before: readonly MetadataPair[]): boolean =>
  !hasId(before, pair.id) &&
  !pair.notPresent &&
  pair.value.trim() === '' &&
  (pair.fieldKey !== null || pair.key.trim() === '');
