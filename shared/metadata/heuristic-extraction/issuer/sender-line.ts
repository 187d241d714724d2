import { holdsBodyWord } from '../../../names/name-kind.ts';

const HEAD_LINES = 10;
/** "Nordbank, Hafenstr. 7-9, 10117 Berlin": above the address in a letter's window, in one small line. */
const SENDER =
  /^([^,·•|\d:]{4,60}?)\s*[,·•|]\s*[^,·•|]{3,40}\d[^,·•|]{0,8}[,·•|]\s*(?:[A-Z]{1,2}-)?\d{4,5} \p{Lu}/u;

/** Who sent a letter, by the line that German and Swiss letters print above the addressee. */
export function readSenderLine(lines: readonly string[]): string | null {
  for (const line of lines.slice(0, HEAD_LINES)) {
    const name = SENDER.exec(line.trim())?.[1];
    if (name && holdsBodyWord(name)) return name;
  }
  return null;
}
