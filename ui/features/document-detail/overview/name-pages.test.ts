import { expect, test } from 'vitest';
import { namePages } from './name-pages.ts';

test.each([
  [[3], 'Page 3'],
  [[2, 3], 'Pages 2 and 3'],
  [[2, 5, 6, 7, 12], 'Pages 2, 5 to 7, and 12'],
])('%j is told as %s', (pages, told) => {
  expect(namePages(pages)).toBe(told);
});
