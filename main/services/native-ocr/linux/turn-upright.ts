import type { LayoutBox } from '@korvano/shared/metadata/records/normalized-layout.ts';
import type { NativeOcrFragment } from '@korvano/shared/metadata/records/reader-result.ts';

/** How the lines of a picture run. */
export type Direction = 'to the right' | 'to the left' | 'downwards' | 'upwards';

/** Where a box of the picture lies once the page is turned so that its lines run to the right. */
const TURNS: Readonly<Record<Direction, (box: LayoutBox) => LayoutBox>> = {
  'to the right': (box) => box,
  'to the left': ({ x, y, width, height }) => ({ x: 1 - x - width, y: 1 - y - height, width, height }),
  downwards: ({ x, y, width, height }) => ({ x: y, y: 1 - x - width, width: height, height: width }),
  upwards: ({ x, y, width, height }) => ({ x: 1 - y - height, y: x, width: height, height: width }),
};

/** Lines of words in reading order. Their boxes follow the picture, which may lie on its side or upside down. */
export function turnUpright(lines: readonly (readonly NativeOcrFragment[])[]): NativeOcrFragment[] {
  const turn = TURNS[findDirection(lines.map((words) => words.map(({ boundingBox }) => boundingBox)))];
  return lines.flat().map((word) => ({ ...word, boundingBox: turn(word.boundingBox) }));
}

export function findDirection(lines: readonly (readonly LayoutBox[])[]): Direction {
  let [right, down] = [0, 0];
  for (const words of lines) {
    const [first, last] = [words.at(0), words.at(-1)];
    if (!first || !last) continue;
    right += last.x + last.width / 2 - first.x - first.width / 2;
    down += last.y + last.height / 2 - first.y - first.height / 2;
  }
  if (Math.abs(right) >= Math.abs(down)) return right >= 0 ? 'to the right' : 'to the left';
  return down > 0 ? 'downwards' : 'upwards';
}
