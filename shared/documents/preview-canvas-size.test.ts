import { expect, test } from 'vitest';
import { previewCanvasPixelRatio } from './preview-canvas-size.ts';

test.each([
  ['a fitted page has the density of the screen', 848, 1200, 1.5, 1.5],
  ['no screen is finer than two pixels', 848, 1200, 3, 2],
  ['a density that nobody knows counts as one', 848, 1200, Number.NaN, 1],
  ['a large page is drawn as fine as its canvas may be', 1696, 2400, 2, 1.38791],
  ['a huge one coarser than it is', 20_000, 20_000, 1, 0.14],
])('%s', (_case, width, height, density, expected) => {
  const ratio = previewCanvasPixelRatio(width, height, density);
  expect(ratio).toBeCloseTo(expected, 2);
  expect(Math.ceil(width * ratio) * Math.ceil(height * ratio)).toBeLessThanOrEqual(8_000_000);
});
