/*
 * Checks that a picture's pixels are counted from its own description, in whichever order its
 * sides stand.
 */
import { expect, test } from 'vitest';
import { makePdfOfLargePictures } from '../testing/make-hostile-documents.ts';
import { largestPicture } from './picture-sizes.ts';

test('a PDF tells how large its pictures are before one is unpacked', async () => {
  expect(largestPicture(await makePdfOfLargePictures(2, 6)) / 1e6).toBeCloseTo(6, 1);
  // Both `/Width` matches give 2000 × 3000, as the first sides after the last `obj` count.
  const swapped =
    '7 0 obj<</Height 3000/Subtype/Image\n/Width 2000/Length 9>>stream\n/Width 90000 /Height 90000';
  expect(largestPicture(Buffer.from(`1 0 obj<</Height 80000>>endobj ${swapped}`))).toBe(6_000_000);
  expect(largestPicture(Buffer.from('no picture'))).toBe(0);
});
