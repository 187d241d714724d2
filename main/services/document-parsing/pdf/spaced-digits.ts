import { loadPdfLibrary, type PDFPageProxy } from './open-pdf.ts';
import type { TextRun } from './typed-text.ts';

/** A number, a sum or a date of which every sign stands alone: "1 2 3 4". */
const SPACED_DIGITS = /(?<!\S)\d(?: [\d.,/-])+ \d(?!\S)/g;

/** By the width of a digit. A blank that was typed is half as wide as one, or wider. */
const WIDEST_SPACING = 0.4;

interface Glyph {
  readonly unicode: string;
  /** In thousandths of the font's size. */
  readonly width: number;
}

/**
 * The runs with numbers in one piece whose digits are drawn one by one, a little apart: the library takes these gaps for
 * blanks. Digits that are typed with blanks between them, or stand in columns, stay apart.
 */
export async function joinSpacedDigits(page: PDFPageProxy, runs: readonly TextRun[]): Promise<TextRun[]> {
  if (!runs.some(({ str }) => str.search(SPACED_DIGITS) !== -1)) return [...runs];
  const glyphs = await readGlyphs(page);
  const drawn = glyphs.map(({ unicode }) => unicode).join('');
  return runs.map((run) => {
    const spaced = run.str.match(SPACED_DIGITS)?.[0];
    // Only of a run that is all number its width tells how far the digits stand apart.
    if (spaced?.length !== run.str.trim().length) return run;
    const digits = spaced.replaceAll(' ', '');
    const place = drawn.indexOf(digits);
    if (place === -1) return run;
    const widths = glyphs.slice(place, place + digits.length).map(({ width }) => width / 1000);
    const inked = widths.reduce((sum, width) => sum + width, 0);
    const gap = (run.width / run.height - inked) / (digits.length - 1);
    return gap < WIDEST_SPACING * (inked / digits.length) ? { ...run, str: digits } : run;
  });
}

/** Those of one sign each, in the order in which they are drawn; others only keep their neighbours apart. */
async function readGlyphs(page: PDFPageProxy): Promise<Glyph[]> {
  const { OPS } = await loadPdfLibrary();
  const { fnArray, argsArray } = await page.getOperatorList();
  return fnArray.flatMap((operator, index) => {
    if (operator !== OPS.showText) return [];
    const [shown] = argsArray[index] as [readonly (Glyph | number | null)[]];
    return shown
      .filter((glyph) => typeof glyph === 'object' && glyph !== null)
      .map(({ unicode, width }) => ({ unicode: unicode.length === 1 ? unicode : '\0', width }));
  });
}
