const HEAD_LINES = 6;
const LOWER_HEAD_LINES = 14;
const LONGEST_HEADING_WORDS = 10;
/** Many papers print the number of their holder's passport or licence. */
const CITED_PAPER =
  /\bnumber of passport\b|\b(?:passport|visa|licen[cs]e|aadhaar|pan|identity card|policy|member) ?(?:no\b|number|id\b|#)|\bcontract(?: no| number| id|:)?(?= [\dx.]{4,})/gi;

/** What stands in a document's head without being a sentence or the row of an amount. Takes its lines without blank ones. */
export function headingsOf(lines: readonly string[]): string[] {
  const cells = (from: number, to: number) =>
    lines
      .slice(from, to)
      .filter((line) => !/\d[.,]\d{2}\b/.test(line))
      .flatMap((line) => line.split(/\s{2,}/))
      .filter(
        (cell) => !/^\p{Ll}|(?: \S+){3}[.!?]$/u.test(cell) && cell.split(' ').length <= LONGEST_HEADING_WORDS,
      );
  // Further down a single word is more often a value, a line with a caption tells of something else, and a passport is
  // what somebody showed.
  const lower = cells(HEAD_LINES, LOWER_HEAD_LINES).filter(
    (cell) => /^\S+(?: \S+){1,5}$/.test(cell) && !/[:,]|passport|\bno\b/i.test(cell),
  );
  return [...cells(0, HEAD_LINES), ...lower].map((cell) => cell.replace(CITED_PAPER, ' '));
}
