/** One word of a name: capitalised, or a particle in lower case. */
export const NAME_TOKEN_PATTERN =
  /^(?:\p{Lu}[\p{L}\p{M}'’-]*\.?|van|von|der|den|del?|della|da|di|dos|das|bin|binti|ibn|al|el|le|la|du|(?:st|jr|sr)\.?|ii|iii|iv)$/u;

/** A word of letters as names have it, whatever its case; two letters long at least. */
export const NAME_WORD = "[A-Za-z][A-Za-zÀ-ɏ.'’-]+";

/** Words that names write small, and the legal form of British companies. */
const CONNECTOR = /^(?:of|and|the|for|de|du|del|da|di|la|le|et|y|von|van|on|in|at|plc|e[GV])$/;

/** Whether every word of the line begins with a capital or only connects others. Figures and signs do not count. */
export function isTitleCaseLine(line: string): boolean {
  return line
    .split(/\s+/)
    .every(
      (word) => !/^\p{L}/u.test(word) || /^\p{Lu}/u.test(word) || CONNECTOR.test(word.replace(/\P{L}/gu, '')),
    );
}
