/** About 32 MB of canvas. */
const MAX_PREVIEW_CANVAS_PIXELS = 8_000_000;
const MAX_PIXEL_RATIO = 2;

/**
 * How many pixels of the screen a page of that size is drawn with for each of its own: as many as the screen has, as
 * long as the canvas stays small enough. May be below 1.
 */
export function previewCanvasPixelRatio(
  width: number,
  height: number,
  devicePixelRatio: number,
  maxPixels = MAX_PREVIEW_CANVAS_PIXELS,
): number {
  const density = devicePixelRatio > 0 ? Math.min(devicePixelRatio, MAX_PIXEL_RATIO) : 1;
  const fits = (ratio: number) => Math.ceil(width * ratio) * Math.ceil(height * ratio) <= maxPixels;
  if (fits(density)) return density;
  let ratio = Math.sqrt(maxPixels / (width * height));
  // Rounding each side up can still overshoot by a row or a column.
  while (ratio > Number.EPSILON && !fits(ratio)) ratio *= 0.99;
  return ratio;
}
