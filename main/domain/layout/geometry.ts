import { isRecord } from '@korvano/shared/json/records.ts';
import type { LayoutBox, LayoutZone } from '@korvano/shared/metadata/records/normalized-layout.ts';
import { confidenceOf } from '@korvano/shared/text/number-forms.ts';
import { roundTo } from '../ocr/round-to.ts';

export type BoxOrigin = 'top-left' | 'bottom-left';

const DECIMALS = 6;
const HEADER_END = 0.18;
const FOOTER_START = 0.82;
const LEFT_END = 0.34;
const RIGHT_START = 0.66;

const UNKNOWN_ZONE: LayoutZone = { vertical: 'unknown', horizontal: 'unknown', name: 'unknown' };

/** The value as a fraction of the page; 0 when it is no number. */
export const clampUnit = (value: unknown): number => confidenceOf(value);

/** A reader's box cut to the page and measured from its top left corner; null when it is empty. */
export function normalizeBox(box: unknown, origin: BoxOrigin = 'top-left'): LayoutBox | null {
  if (!isRecord(box)) return null;
  const x = clampUnit(box['x']);
  const width = clampUnit(box['width']);
  const height = clampUnit(box['height']);
  if (width === 0 || height === 0) return null;
  const givenY = clampUnit(box['y']);
  const y = origin === 'bottom-left' ? clampUnit(1 - givenY - height) : givenY;
  return roundBox({ x, y, width: Math.min(width, 1 - x), height: Math.min(height, 1 - y) });
}

/** The smallest box around all of them; null without any. */
export function unionBox(boxes: readonly (LayoutBox | null | undefined)[]): LayoutBox | null {
  const [first, ...others] = boxes.filter((box) => box !== null && box !== undefined);
  return first ? unionOf(first, ...others) : null;
}

export function unionOf(first: LayoutBox, ...others: readonly LayoutBox[]): LayoutBox {
  let { x: left, y: top } = first;
  let right = rightOf(first);
  let bottom = first.y + first.height;
  for (const box of others) {
    left = Math.min(left, box.x);
    top = Math.min(top, box.y);
    right = Math.max(right, rightOf(box));
    bottom = Math.max(bottom, box.y + box.height);
  }
  return roundBox({ x: left, y: top, width: Math.max(0, right - left), height: Math.max(0, bottom - top) });
}

/** The share of the smaller box that the other one covers. */
export function overlapRatio(left: LayoutBox | null, right: LayoutBox | null): number {
  if (!left || !right) return 0;
  const width = Math.min(rightOf(left), rightOf(right)) - Math.max(left.x, right.x);
  const height = Math.min(left.y + left.height, right.y + right.height) - Math.max(left.y, right.y);
  const smaller = Math.min(left.width * left.height, right.width * right.height);
  return smaller === 0 ? 0 : (Math.max(0, width) * Math.max(0, height)) / smaller;
}

/** In which ninth of the page the box's centre lies. */
export function zoneForBox(box: LayoutBox | null | undefined): LayoutZone {
  if (!box) return UNKNOWN_ZONE;
  const x = box.x + box.width / 2;
  const y = centreOf(box);
  const vertical = y < HEADER_END ? 'header' : y > FOOTER_START ? 'footer' : 'body';
  const horizontal = x < LEFT_END ? 'left' : x > RIGHT_START ? 'right' : 'center';
  return { vertical, horizontal, name: `${vertical}_${horizontal}` };
}

/** The height at which the box's middle stands. */
export const centreOf = (box: LayoutBox): number => box.y + box.height / 2;

export const rightOf = (box: LayoutBox): number => box.x + box.width;

export function roundBox({ x, y, width, height }: LayoutBox): LayoutBox {
  return {
    x: roundTo(x, DECIMALS),
    y: roundTo(y, DECIMALS),
    width: roundTo(width, DECIMALS),
    height: roundTo(height, DECIMALS),
  };
}
