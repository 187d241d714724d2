import { expect, test } from 'vitest';
import { shortenFileName } from './file-names.ts';

test.each([
  ['Lease.pdf', 'Lease.pdf'],
  [`${'保'.repeat(83)}.pdf`, `${'保'.repeat(75)}.pdf`],
  // A flag is two characters of four bytes each for the computer and one for the person.
  [`${'a'.repeat(223)}🇩🇪🇩🇪.pdf`, `${'a'.repeat(223)}.pdf`],
  ['x'.repeat(300), 'x'.repeat(230)],
])('%s', (name, shortened) => {
  expect(shortenFileName(name)).toBe(shortened);
});
