const GAP = /(\S+)(?: {2,}|\t+ *)(\S+)/g;
const WORD_AND_NEXT = /(\S+) (?=(\S+))/g;

/**
 * A text whose reader wrote one space between columns, with the gaps that a second reader saw between the same words.
 * Without them "Patient: Ada Holm  Room: 12" names an Ada Holm Room.
 */
export function withColumnsOf(text: string, secondReading: string): string {
  if (text.search(GAP) !== -1) return text;
  const apart = new Set(Array.from(secondReading.matchAll(GAP), ([, left, right]) => `${left} ${right}`));
  if (apart.size === 0) return text;
  return text.replace(WORD_AND_NEXT, (pair, left: string, right: string) =>
    apart.has(`${left} ${right}`) ? `${left}  ` : pair,
  );
}
