/** In the page's own points. */
export interface Box {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

export interface PaintedPicture {
  /** Its name among the page's resources. */
  readonly name: string;
  readonly box: Box;
  /** Only what lies within all of them is seen. */
  readonly clips: readonly Box[];
}

interface Drawing {
  /** Where the unit square lies, which a picture fills. */
  readonly square: Box;
  readonly textMode: string | undefined;
}

const TEXTS = /\((?:\\[^]|[^\\()])*\)|<[\da-f\s]*>/gi;
const OPERATOR = /^(?:[a-z]+[\d*]?|['"])$/i;
const SHOWS_TEXT: ReadonlySet<string> = new Set(['Tj', 'TJ', "'", '"']);
const UNSEEN = '3';
/** They say how text and lines look, or where text stands, or mark a part: nothing of that can be seen by itself. */
const HARMLESS: ReadonlySet<string> = new Set(
  'BT ET Tf Td TD Tm T* Tc Tw Tz TL Ts w J j M d i ri g G rg RG k K cs CS sc SC scn SCN BMC EMC'.split(' '),
);

/**
 * The picture that is all there is to see on a page, by the page's own instructions. Scanners also write the text that they
 * recognised, unseen or under the picture, which has to fill the page then. Null when anything else is drawn or may change how the picture looks.
 */
export function findOnlyPicture(instructions: string): PaintedPicture | null {
  let drawing: Drawing = { square: { x: 0, y: 0, width: 1, height: 1 }, textMode: undefined };
  const saved: Drawing[] = [];
  const clips: Box[] = [];
  let painted: Omit<PaintedPicture, 'clips'> | null = null;
  let outline: Box | null = null;
  let operands: string[] = [];
  const words = instructions.replace(TEXTS, ' ');
  // A remark may hold anything.
  if (words.includes('%')) return null;
  for (const word of words.split(/[\s[\]]+/)) {
    if (!OPERATOR.test(word)) {
      operands.push(word);
      continue;
    }
    const [first = ''] = operands;
    if (word === 'q') saved.push(drawing);
    else if (word === 'Q') drawing = saved.pop() ?? drawing;
    else if (word === 'Tr') drawing = { ...drawing, textMode: first };
    else if (word === 'cm') {
      const [width = 0, b, c, height = 0, x = 0, y = 0] = operands.map(Number);
      // Turned or mirrored.
      if (b !== 0 || c !== 0 || !(width > 0 && height > 0)) return null;
      drawing = { ...drawing, square: within(drawing.square, { x, y, width, height }) };
    } else if (word === 're' && !outline) {
      const [x = 0, y = 0, width = 0, height = 0] = operands.map(Number);
      outline = within(drawing.square, { x, y, width, height });
    } else if (word === 'W' || word === 'W*') {
      if (!outline) return null;
      clips.push(outline);
    } else if (word === 'n') outline = null;
    else if (word === 'Do' && !painted) painted = { name: first.slice(1), box: drawing.square };
    else if (SHOWS_TEXT.has(word) ? painted && drawing.textMode !== UNSEEN : !HARMLESS.has(word)) return null;
    operands = [];
  }
  return painted && { ...painted, clips };
}

const within = (square: Box, { x, y, width, height }: Box): Box => ({
  x: square.x + x * square.width,
  y: square.y + y * square.height,
  width: width * square.width,
  height: height * square.height,
});
