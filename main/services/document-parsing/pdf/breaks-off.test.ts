import { expect, test } from 'vitest';
import { paper, writeForWeb } from '../../../../tests/documents/judge-pdf.ts';
import { breaksOff } from './breaks-off.ts';

const whole = writeForWeb(paper('linked-pages').bytes);
const half = whole.subarray(0, whole.length / 2);
const END = Buffer.from('startxref\n12\n%%EOF\n');

test.each([
  ['whole', whole, false],
  ['with room behind it', Buffer.concat([whole, Buffer.alloc(5000)]), false],
  ['broken off', half, true],
  ['broken off in a file of full length', Buffer.concat([half, Buffer.alloc(half.length)]), true],
  ['written anew by a program that kept the old facts', Buffer.concat([half, END]), false],
  ['not made for the web', Buffer.from(paper('linked-pages').bytes).subarray(0, 9000), false],
])('a PDF of the web that is %s', (_state, pdf, isBroken) => {
  expect(breaksOff(pdf)).toBe(isBroken);
});
