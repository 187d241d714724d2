/** A statement of a text, with its place in it. */
export interface Sentence {
  readonly text: string;
  readonly start: number;
  readonly end: number;
}

/** A full stop after these ends no sentence: "Rs. 500", "Dr. Marsh", "No. 12". */
const ABBREVIATION =
  /(?:^|[\s(])(?:rs|re|no|nr|mr|mrs|ms|dr|prof|st|sr|jr|inc|ltd|co|corp|dept|approx|max|min|art|sec|tel|fig|vs|etc|e\.g|i\.e|p|pp|vol|ext|jan|feb|mar|apr|jun|jul|aug|sep|sept|oct|nov|dec|\p{L})\.$/iu;
const LONGEST = 400;
/** Nothing ends with these: the next line says the rest. */
const OPEN_END = /\b(?:a|an|the|on|at|of|to|by|from|for|in|and|or|with)\s*$/;
/** The end of a sentence that didn't fit: "the laws of New" and "York." */
const LAST_WORD = /^\s*[\p{L}\p{N}]+\.\s*$/u;
/** Lines of a table stand for themselves. */
const COLUMNS = /\S {3,}\S/;

/**
 * Cuts a text into its statements: sentences of paragraphs whose lines were wrapped, and the lines of forms and tables. A
 * sentence ends only at a mark with white space or the end behind it, so never within 1250.75.
 */
export function sentencesOf(text: string): Sentence[] {
  const sentences: Sentence[] = [];
  for (const { start, end } of paragraphsOf(text)) {
    let from = start;
    for (const mark of text.slice(start, end).matchAll(/[.!?](?=\s|$)/g)) {
      const to = start + mark.index + 1;
      if (mark[0] === '.' && ABBREVIATION.test(text.slice(Math.max(from, to - 12), to))) continue;
      add(from, to);
      from = to;
    }
    add(from, end);
  }
  return sentences;

  function add(start: number, end: number): void {
    const raw = text.slice(start, end);
    const statement = raw.replace(/\s+/g, ' ').trim();
    if (!statement) return;
    const begin = start + (raw.length - raw.trimStart().length);
    sentences.push({ text: statement.slice(0, LONGEST), start: begin, end });
  }
}

/** Lines that go on: the line before does not end a statement, and this one begins in small letters, behind a comma or with the last word. */
function paragraphsOf(text: string): { readonly start: number; readonly end: number }[] {
  const paragraphs: { start: number; end: number }[] = [];
  let start = 0;
  let before = '';
  for (const line of text.split('\n')) {
    const end = start + line.length;
    const last = paragraphs.at(-1);
    const goesOn =
      OPEN_END.test(before) ||
      (before.trim().length > 30 &&
        !/[.!?:;]\s*$/.test(before) &&
        (/^\s?[\p{Ll}(]/u.test(line) || /,\s*$/.test(before) || LAST_WORD.test(line)) &&
        !COLUMNS.test(before) &&
        !COLUMNS.test(line));
    if (last && goesOn) last.end = end;
    else if (line.trim()) paragraphs.push({ start, end });
    before = line;
    start = end + 1;
  }
  return paragraphs;
}
