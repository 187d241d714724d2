/** So many weights are there for each question. Signs that share one are seldom on the same paper. */
const PLACES = 2 ** 24;

/** Where the weight of a sign stands in every table that was learnt. */
export function placeOf(sign: string): number {
  let hash = 0x811c9dc5;
  for (let i = 0; i < sign.length; i += 1) hash = Math.imul(hash ^ sign.charCodeAt(i), 0x01000193);
  hash ^= hash >>> 15;
  return (Math.imul(hash, 0x2c1b3c6d) >>> 8) & (PLACES - 1);
}
