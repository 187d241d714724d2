/** One line of a machine-readable zone: letters, digits and the filler `<`. A longer run is cut into pieces. */
export const MRZ_LINE_PATTERN = /[A-Z0-9<]{28,44}/g;

/** ICAO Doc 9303: repeated from the first character on. */
export const MRZ_WEIGHTS: readonly number[] = [7, 3, 1];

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
