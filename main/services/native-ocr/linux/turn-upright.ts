import type { LayoutBox } from '@korvano/shared/metadata/records/normalized-layout.ts';
import type { NativeOcrFragment } from '@korvano/shared/metadata/records/reader-result.ts';

/** Where a box of the picture lies once the page is turned so that its lines run from left to right. */
type Turn = (box: LayoutBox) => LayoutBox;

const UPRIGHT: Turn = (box) => box;
const UPSIDE_DOWN: Turn = ({ x, y, width, height }) => ({
  x: 1 - x - width,
  y: 1 - y - height,
  width,
  height,
});
const READS_DOWNWARDS: Turn = ({ x, y, width, height }) => ({
  x: y,
  y: 1 - x - width,
  width: height,
  height: width,
});
const READS_UPWARDS: Turn = ({ x, y, width, height }) => ({
  x: 1 - y - height,
  y: x,
  width: height,
  height: width,
});

/** Lines of words in reading order. Their boxes follow the picture, which may lie on its side or upside down. */
export function turnUpright(lines: readonly (readonly NativeOcrFragment[])[]): NativeOcrFragment[] {
  const turn = findTurn(lines);
  return lines.flat().map((word) => ({ ...word, boundingBox: turn(word.boundingBox) }));
}

function findTurn(lines: readonly (readonly NativeOcrFragment[])[]): Turn {
  let [right, down] = [0, 0];
  for (const words of lines) {
    const [first, last] = [words.at(0)?.boundingBox, words.at(-1)?.boundingBox];
    if (!first || !last) continue;
    right += last.x + last.width / 2 - first.x - first.width / 2;
    down += last.y + last.height / 2 - first.y - first.height / 2;
  }
  if (Math.abs(right) >= Math.abs(down)) return right >= 0 ? UPRIGHT : UPSIDE_DOWN;
  return down > 0 ? READS_DOWNWARDS : READS_UPWARDS;
}
