/** One line of a machine-readable zone: letters, digits and the filler `<`. A longer run is cut into pieces. */
export const MRZ_LINE_PATTERN = /[A-Z0-9<]{28,44}/g;

/** ICAO Doc 9303: repeated from the first character on. */
export const MRZ_WEIGHTS: readonly number[] = [7, 3, 1];

/** The digit that stands where OCR read a letter, and the letter where it read a digit. */
const DIGITS: Readonly<Record<string, string>> = {
  O: '0',
  Q: '0',
  D: '0',
  I: '1',
  L: '1',
  Z: '2',
  A: '4',
  S: '5',
  G: '6',
  T: '7',
  B: '8',
  E: '8',
};
const LETTERS: Readonly<Record<string, string>> = {
  0: 'O',
  1: 'I',
  2: 'Z',
  4: 'A',
  5: 'S',
  6: 'G',
  7: 'T',
  8: 'B',
};

/** A digit is its own value, `<` is 0, and letters count on from A = 10. */
export function mrzCharValue(character: string): number {
  if (character === '<') return 0;
  const code = character.charCodeAt(0);
  return code >= 48 && code <= 57 ? code - 48 : code - 55;
}

/** The check digit that a zone prints behind the segment. */
export function mrzCheckDigit(segment: string): number {
  let sum = 0;
  for (let index = 0; index < segment.length; index++)
    sum += mrzCharValue(segment.charAt(index)) * (MRZ_WEIGHTS[index % MRZ_WEIGHTS.length] ?? 0);
  return sum % 10;
}

/** Whether the last character is the check digit of those before it. */
export function isMrzChecked(segment: string): boolean {
  return segment.slice(-1) === String(mrzCheckDigit(segment.slice(0, -1)));
}

/** The date of birth, the sex and the expiry date, both dates with their check digits. */
const DATES_LENGTH = 15;

/** Six digits YYMMDD each, or null where the check digit does not hold. */
export interface MrzDates {
  readonly birth: string | null;
  readonly expiry: string | null;
}

/** The dates that every kind of zone holds in a row, when they stand at that place of the line and one is proven. */
export function readMrzDates(line: string, at: number): MrzDates | null {
  const segment = line.slice(at, at + DATES_LENGTH);
  const [birth, expiry] = [segment.slice(0, 7), segment.slice(8)].map(toMrzDigits) as [string, string];
  if (!/^\d{14}$/.test(birth + expiry) || /\d/.test(segment.charAt(7))) return null;
  const [hasBirth, hasExpiry] = [isMrzChecked(birth), isMrzChecked(expiry)];
  if (!hasBirth && !hasExpiry) return null;
  return { birth: hasBirth ? birth.slice(0, 6) : null, expiry: hasExpiry ? expiry.slice(0, 6) : null };
}

/** How many dates of a zone the line proves: 0 to 2. */
export function countMrzDates(line: string): number {
  const counts = Array.from(line, (_, at) => {
    const { birth, expiry } = readMrzDates(line, at) ?? {};
    return (birth ? 1 : 0) + (expiry ? 1 : 0);
  });
  return Math.max(0, ...counts);
}

/** The segment as it reads where the zone holds digits alone. */
export function toMrzDigits(segment: string): string {
  return segment.replace(/[A-Z]/g, (letter) => DIGITS[letter] ?? letter);
}

/** The segment as it reads where the zone holds letters alone. */
export function toMrzLetters(segment: string): string {
  return segment.replace(/\d/g, (digit) => LETTERS[digit] ?? digit);
}

/**
 * A line of recognised text in the zone's characters. The zone has neither blanks nor small letters: OCR puts the ones
 * into a row of fillers, takes fillers for the others, and an S for a dollar sign.
 */
export function toMrzCharacters(line: string): string {
  const capitals = /[A-Z]/.test(line) ? line.replace(/[a-z]/g, '<') : line.toUpperCase();
  return capitals
    .replace(/[«‹]/g, '<')
    .replace(/\$/g, 'S')
    .replace(/[^A-Z0-9<]+/g, '');
}
