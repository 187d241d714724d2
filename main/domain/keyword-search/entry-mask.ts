/** Tells which entries of the index are among the given: with tens of thousands a set takes many times as long. */
export function entryMask(...lists: readonly (readonly number[])[]): (entry: number) => boolean {
  let last = 0;
  for (const entries of lists) for (const entry of entries) if (entry > last) last = entry;
  const mask = new Uint8Array(last + 1);
  for (const entries of lists) for (const entry of entries) mask[entry] = 1;
  return (entry) => mask[entry] === 1;
}
