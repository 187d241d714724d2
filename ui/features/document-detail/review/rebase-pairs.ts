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
    if (before.includes(pair)) return known;
    const isAwaited = !hasId(before, pair.id) && !pair.notPresent && pair.value.trim() === '';
    return isAwaited && known.length > 0 ? known : [pair];
  });
  return [...kept, ...now.filter(({ id }) => !hasId(before, id) && !hasId(kept, id))];
}

export const hasId = (pairs: readonly MetadataPair[], id: string): boolean =>
  pairs.some((pair) => pair.id === id);
