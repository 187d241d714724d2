import { expect, test } from 'vitest';
import { joinPieces } from './join-pieces.ts';
import type { TextRun } from './typed-text.ts';

interface Piece extends Partial<Pick<TextRun, 'dir' | 'fontName' | 'hasEOL'>> {
  readonly size?: number;
  /** Of the size, above the line. */
  readonly raised?: number;
}

const LETTER = 0.5;

/** Pieces one after another, each with how far it stands from the end of the one before, in the size of its letters. */
function draw(...pieces: readonly (readonly [str: string, gap: number, piece?: Piece])[]): TextRun[] {
  let end = 0;
  return pieces.map(([str, gap, { size = 10, raised = 0, ...piece } = {}]) => {
    const x = end + gap * size;
    const width = str.length * LETTER * size;
    end = x + width;
    const transform = [size, 0, 0, size, x, 500 + raised * size];
    return { str, dir: 'ltr', fontName: 'plain', hasEOL: false, width, height: size, transform, ...piece };
  });
}

const BOLD = { fontName: 'bold' };
const RTL = { dir: 'rtl' };
/** Such a word's later piece stands to the left of the one before, over both their widths. */
const BEFORE_TWO = -4 * LETTER;

test.each<[string, TextRun[], string[]]>([
  ['a name', draw(['JON', 0], ['ES', 0]), ['JONES']],
  ['a number', draw(['19', 0], ['22', 0, BOLD], ['1-09-11', 0]), ['19221-09-11']],
  ['a chassis number', draw(['KNDJ23A', 0], ['O', 0, BOLD], ['3M9948997', 0]), ['KNDJ23AO3M9948997']],
  ['a name in small capitals', draw(['J', 0], ['ONES', 0, { size: 8 }]), ['JONES']],
  ['a sum with raised cents', draw(['500', 0], ['99', 0, { size: 6, raised: 0.5 }]), ['500', '99']],
  ['a sum with its sign', draw(['$', 0], ['351.00', 0, BOLD], ['/year', 0]), ['$351.00/year']],
  ['a sign that came as a letter', draw(['n', 0, BOLD], ['55,800', 0]), ['n', '55,800']],
  ['such a sign behind the sum', draw(['120,50', 0], ['e', 0, BOLD]), ['120,50', 'e']],
  ['a numbered sentence', draw(['6.1', 0, BOLD], ['This', 0]), ['6.1', 'This']],
  ['words with a blank of its own', draw(['Anna', 0], [' ', 0], ['Berg', 0]), ['Anna', ' ', 'Berg']],
  ['words a little apart', draw(['due', 0], ['now', 0.1]), ['due', 'now']],
  ['numbers in narrow columns', draw(['12', 0], ['500', 0.04]), ['12', '500']],
  ['a name and a number in narrow columns', draw(['Berg', 0], ['4711', 0.04]), ['Berg', '4711']],
  [
    'a name and sums in touching cells',
    draw(['Berg', 0], ['7.194,03', 0], ['1.792,38', 0], ['-9,50', 0]),
    ['Berg', '7.194,03', '1.792,38', '-9,50'],
  ],
  ['dates in touching cells', draw(['12.08.2026', 0], ['14.08.2026', 0]), ['12.08.2026', '14.08.2026']],
  ['a day with its slash a little apart', draw(['01', 0], ['/31/2009', 0.04]), ['01/31/2009']],
  ['a sum that is bold in its middle', draw(['84.', 0], ['03', 0, BOLD], ['4,13', 0]), ['84.034,13']],
  ['the end of a line', draw(['Wegmülle', 0, { hasEOL: true }], ['r', 0]), ['Wegmülle', 'r']],
  ['Hebrew, drawn from the left', draw(['לם', 0, RTL], ['עו', 0, { ...RTL, ...BOLD }]), ['עולם']],
  ['Hebrew, drawn from the right', draw(['עו', 0, RTL], ['לם', BEFORE_TWO, RTL]), ['עולם']],
  ['accents over the next letter', draw(['T´', 0], ['el´', -0.47], ['ephone', -0.47]), ['Téléphone']],
  [
    'a raised accent over a capital',
    draw(['l’', 0], ['´', 0, { raised: 0.25 }], ['Ecole', -0.5]),
    ['l’École'],
  ],
  ['an accent over a letter without its dot', draw(['na¨', 0], ['ıve', -0.39]), ['naïve']],
  ['a letter of two code units', draw(['ˆ', 0], ['𝐴b', -0.5]), ['𝐴\u0302b']],
])('%s', (_what, runs, words) => {
  expect(joinPieces(runs).map(({ str }) => str)).toEqual(words);
});

test('a joined word covers its pieces, on a line that runs up the page too', () => {
  const [name] = joinPieces(draw(['J', 0], ['ONES', 0, { size: 8 }]));
  expect(name).toMatchObject({ width: 21, height: 10, transform: [10, 0, 0, 10, 0, 500] });
  const upwards = draw(['19', 0], ['22', 0]).map((run, index) => ({
    ...run,
    transform: [0, 10, -10, 0, 50, 100 + index * run.width],
  }));
  expect(joinPieces(upwards)).toMatchObject([
    { str: '1922', width: 20, transform: [0, 10, -10, 0, 50, 100] },
  ]);
});
