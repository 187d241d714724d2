import { numberOf } from '../../text/number-forms.ts';
import { textOf } from '../../text/text-forms.ts';
import type { Point } from '../page-frame.ts';
import type { ToolOptions } from '../tool-file.ts';

// Where a stamp goes on the page as it is shown, and how its options are read. An option that cannot be read falls back.

/** From the edges of the page, in points. */
const INSET = 28;

export interface Size {
  readonly width: number;
  readonly height: number;
}

/** The bottom left corner of a box at a named place, such as "top-right". */
export function anchor(position: unknown, page: Size, box: Size, inset: number): Point {
  const [vertical, horizontal] = (textOf(position) || 'bottom-center').split('-');
  const x =
    horizontal === 'left'
      ? inset
      : horizontal === 'right'
        ? page.width - inset - box.width
        : (page.width - box.width) / 2;
  return [x, vertical === 'top' ? page.height - inset - box.height : inset];
}

/** The same for the place that the options name, which may be so far from the top and the left. */
export function textBox({ position, left, top }: ToolOptions, page: Size, box: Size): Point {
  if (position !== 'custom') return anchor(position, page, box, INSET);
  const x = (page.width * percent(left, 50)) / 100 - box.width / 2;
  const y = page.height * (1 - percent(top, 90) / 100) - box.height / 2;
  return [
    Math.max(0, Math.min(x, page.width - box.width)),
    // A box larger than the page begins at its top.
    box.height > page.height ? page.height - box.height : Math.max(0, Math.min(y, page.height - box.height)),
  ];
}

/** A number held between limits; the fallback for an empty option. */
export function sizeOption<Fallback>(
  value: unknown,
  fallback: Fallback,
  [least, most]: readonly [number, number],
): number | Fallback {
  const size = numberOf(value);
  return size === null ? fallback : Math.min(most, Math.max(least, size));
}

export const percent = (value: unknown, fallback: number): number => sizeOption(value, fallback, [0, 100]);
