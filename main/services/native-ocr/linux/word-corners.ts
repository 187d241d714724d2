import type { LayoutBox } from '@korvano/shared/metadata/records/normalized-layout.ts';
import type { WordCorners } from '@korvano/shared/metadata/records/reader-result.ts';
import { roundTo } from '../../../domain/ocr/round-to.ts';
import type { Picture } from './grey-picture.ts';
import { type Direction, findDirection } from './turn-upright.ts';
import type { WordLine } from './word-lines.ts';

type Point = readonly [number, number];

/** The corners of a box, by how its word runs: where it begins above, where it ends above, where it begins below. */
const CORNERS: Readonly<
  Record<Direction, (left: number, top: number, right: number, bottom: number) => WordCorners>
> = {
  'to the right': (left, top, right, bottom) => [
    [left, top],
    [right, top],
    [left, bottom],
  ],
  'to the left': (left, top, right, bottom) => [
    [right, bottom],
    [left, bottom],
    [right, top],
  ],
  downwards: (left, top, right, bottom) => [
    [right, top],
    [right, bottom],
    [left, top],
  ],
  upwards: (left, top, right, bottom) => [
    [left, bottom],
    [left, top],
    [right, bottom],
  ],
};

/** Where each word stands on the given picture, though it was read on one that had been straightened or turned. */
export function cornersOf(lines: readonly WordLine[], seen: Picture, given: Picture): WordCorners[] {
  const boxes = lines.map(({ words }) => words.map(({ box }) => box));
  const corners = CORNERS[findDirection(boxes)];
  const angle = (((seen.turned ?? 0) - (given.turned ?? 0)) * Math.PI) / 180;
  const toGiven = ([across, down]: Point): Point => {
    // A turned picture is larger, and has the same middle.
    const [x, y] = [(across - 0.5) * seen.width, (down - 0.5) * seen.height];
    return [
      roundTo((x * Math.cos(angle) + y * Math.sin(angle)) / given.width + 0.5, 5),
      roundTo((y * Math.cos(angle) - x * Math.sin(angle)) / given.height + 0.5, 5),
    ];
  };
  return boxes.flat().map(({ x, y, width, height }: LayoutBox) => {
    const [topLeft, topRight, bottomLeft] = corners(x, y, x + width, y + height);
    return [toGiven(topLeft), toGiven(topRight), toGiven(bottomLeft)];
  });
}
