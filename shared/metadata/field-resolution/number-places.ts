/** One place where a text prints a number, with what stands around it in the same line. */
export interface NumberPlace {
  readonly before: string;
  readonly behind: string;
  /** The number as it stands there, in the pieces that blanks part. */
  readonly parts: readonly string[];
}

const LONGEST_TEXT = 60_000;
const MOST_PLACES = 8;
const REACH = 40;

/**
 * Every place where the number's letters and digits stand in one line, however they are parted.
 *
 * @param wanted The number without anything but its letters and digits.
 */
export function findNumberPlaces(wanted: string, text: string): readonly NumberPlace[] {
  if (wanted === '') return [];
  // Classes of Unicode would take longer to compile than the text takes to be read.
  const characters = Array.from(wanted, (character) => (/[a-z\d]/i.test(character) ? character : '.'));
  const pattern = new RegExp(`(?<![a-z\\d])${characters.join('[^a-z\\d\\n]{0,3}')}(?![a-z\\d])`, 'gi');
  const read = text.slice(0, LONGEST_TEXT);
  const found = Array.from(read.matchAll(pattern)).slice(0, MOST_PLACES);
  return found.map(({ 0: printed, index }) => {
    const end = index + printed.length;
    return {
      before:
        read
          .slice(Math.max(0, index - REACH), index)
          .split('\n')
          .at(-1) ?? '',
      behind: read.slice(end, end + REACH).split('\n', 1)[0] ?? '',
      parts: printed.split(/\s+/).filter((part) => /[\p{L}\p{N}]/u.test(part)),
    };
  });
}
