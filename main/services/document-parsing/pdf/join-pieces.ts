import type { TextRun } from './typed-text.ts';

/** Of the size of the letters: what stands closer together is one word. A blank is wider, or a run of its own. */
const LETTER_GAP = 0.05;
/** The pieces of a number touch. A number may come close to what stands in the next narrow column. */
const FIGURE_GAP = 0.02;
/** Small capitals are no smaller than this beside the large one that begins their word. */
const SMALL_CAPITALS = 0.65;

/** Each word in one run: some programs draw "JONES" as "JON" and "ES", and "é" as "´" and "e". */
export function joinPieces(runs: readonly TextRun[]): TextRun[] {
  const joined: TextRun[] = [];
  for (const run of runs) {
    let word = run;
    for (let before = joined.at(-1); before; before = joined.at(-1)) {
      const whole = joinTouching(before, word) ?? joinAccent(before, word);
      if (!whole) break;
      joined.pop();
      word = whole;
    }
    joined.push(word);
  }
  return joined;
}

function joinTouching(run: TextRun, next: TextRun): TextRun | undefined {
  const seam = `${run.str.slice(-MOST_LOOKED_AT)}|${next.str.slice(0, 2)}`;
  const place = placeBeside(run, next);
  if (!place || run.dir !== next.dir || /^\||\s\||\|(?:\s|$)/.test(seam) || isNewWord(seam, run, next))
    return undefined;
  const { size, along, across, sizes } = place;
  if (sizes < 0.99 && !(sizes > SMALL_CAPITALS && /\p{Lu}\|\p{Lu}/u.test(seam))) return undefined;
  const widestGap = size * (/[\p{L}\d]\|\d/u.test(seam) ? FIGURE_GAP : LETTER_GAP);
  const touches = (gap: number) => Math.hypot(gap, across) < widestGap;
  // Each piece is in the order in which it is read, whichever of them was drawn first.
  if (run.dir === 'rtl' && touches(along + next.width))
    return { ...next, str: run.str + next.str, width: next.width + run.width };
  if (!touches(along - run.width)) return undefined;
  return {
    ...next,
    str: run.dir === 'rtl' ? next.str + run.str : run.str + next.str,
    transform: run.transform,
    width: along + next.width,
    height: run.height,
  };
}

const MOST_LOOKED_AT = 20;
/** Signs of other fonts may come as a letter: "n|55,800" is "₹55,800", and "120,50|e" is "120,50€". */
const SIGN_BESIDE_NUMBER = /(?<![\p{L}\d])\p{L}\|\d|(?<!\S)[\d.,]*\d\|\p{L}(?!\p{L})/u;
/** "6.1|This" */
const CAPITALISED_WORD = /[\p{Ll}\d]\|\p{Lu}\p{Ll}/u;

/** "7.194,03|61.792,38", "12.08.2026|14.08.2026": no number goes on behind its cents, or behind the year of a day. */
const WHOLE_NUMBER = /(?:\d[.,]\d\d|\d[./]\d\d?[./]\d{4})\|[-\d][\d.,]/;
const SUM = /^-?\d[\d.,]*[.,]\d\d(?!\d)/;

/** Cells of a table may touch, too: then what stands in them has one font. */
const isNewWord = (seam: string, run: TextRun, next: TextRun): boolean =>
  CAPITALISED_WORD.test(seam) ||
  (run.fontName === next.fontName
    ? WHOLE_NUMBER.test(seam) || (/\p{L}\|/u.test(seam) && SUM.test(next.str))
    : SIGN_BESIDE_NUMBER.test(seam));

/** Of the size of the letters: how far a letter begins before the end of the accent that is drawn over it. */
const [LEAST_OVERLAP, MOST_OVERLAP] = [0.15, 1];
/** Accents over capitals are raised. */
const MOST_RAISED = 0.4;
const DOTLESS = new Map([
  ['ı', 'i'],
  ['ȷ', 'j'],
]);
/** Of the others Unicode itself says which accent they stand for. */
const ACCENTS = new Map([
  ['`', '\u0300'],
  ['ˆ', '\u0302'],
  ['ˇ', '\u030C'],
]);

function joinAccent(run: TextRun, next: TextRun): TextRun | undefined {
  const sign = run.str.slice(-1);
  const accent = ACCENTS.get(sign) ?? /^ (\p{M})$/u.exec(sign.normalize('NFKD'))?.[1];
  const [letter = ''] = next.str;
  const place = accent && /\p{L}/u.test(letter) ? placeBeside(run, next) : undefined;
  if (!place) return undefined;
  const { size, along, across } = place;
  const overlap = (run.width - along) / size;
  if (overlap < LEAST_OVERLAP || overlap > MOST_OVERLAP || Math.abs(across) > MOST_RAISED * size)
    return undefined;
  const whole = `${DOTLESS.get(letter) ?? letter}${accent}`.normalize('NFC') + next.str.slice(letter.length);
  if (run.str === sign) return { ...next, str: whole };
  return {
    ...next,
    str: run.str.slice(0, -1) + whole,
    transform: run.transform,
    width: along + next.width,
  };
}

interface Place {
  /** Of the larger letters. */
  readonly size: number;
  /** From the start of one run to that of the next, the way that the line runs, and above the line. */
  readonly along: number;
  readonly across: number;
  /** The smaller letters' share of the larger ones' size. */
  readonly sizes: number;
}

/** Nothing when the next run stands on another line, or runs another way. */
function placeBeside({ transform, hasEOL }: TextRun, next: TextRun): Place | undefined {
  if (hasEOL) return undefined;
  const [a = 0, b = 0, c = 0, d = 0, x = 0, y = 0] = transform as number[];
  const [nextA = 0, nextB = 0, nextC = 0, nextD = 0, nextX = 0, nextY = 0] = next.transform as number[];
  const [length, nextLength] = [Math.hypot(a, b), Math.hypot(nextA, nextB)];
  const [cos, sin] = [a / length, b / length];
  if (!(Math.hypot(nextA / nextLength - cos, nextB / nextLength - sin) < 0.01)) return undefined;
  const [right, up] = [nextX - x, nextY - y];
  const [size, nextSize] = [Math.hypot(c, d), Math.hypot(nextC, nextD)];
  return {
    size: Math.max(size, nextSize),
    along: right * cos + up * sin,
    across: up * cos - right * sin,
    sizes: Math.min(size, nextSize) / Math.max(size, nextSize),
  };
}
