import { expect, test } from 'vitest';
import { paper, writeForWeb } from '../../../../tests/documents/judge-pdf.ts';
import { breaksOff } from './breaks-off.ts';

const whole = writeForWeb(paper('linked-pages').bytes);
const half = whole.subarray(0, whole.length / 2);
const END = Buffer.from('startxref\n12\n%%EOF\n');
const printed = Buffer.from(paper('linked-pages').bytes);
const filledIn = Buffer.from('12 0 obj\n<</V(Anna Berg)>>\nendobj\nxref\n0 1\ntrailer\n<</Prev 12>>\n');

test.each([
  ['made for the web', whole, false],
  ['made for the web, with room behind it', Buffer.concat([whole, Buffer.alloc(5000)]), false],
  ['broken off', half, true],
  ['broken off in a file of full length', Buffer.concat([half, Buffer.alloc(half.length)]), true],
  ['written anew by a program that kept the old facts', Buffer.concat([half, END]), false],
  ['without its last sign', whole.subarray(0, -3), false],
  ['without its last line', whole.subarray(0, whole.lastIndexOf('startxref')), false],
  ['not made for the web', printed.subarray(0, 9000), false],
  ['filled in', Buffer.concat([printed, filledIn, END]), false],
  ['filled in, and broken off behind that', Buffer.concat([printed, filledIn]), true],
  ['filled in, and broken off in that', Buffer.concat([printed, filledIn.subarray(0, 20)]), true],
  ['made for the web, filled in and broken off', Buffer.concat([whole, filledIn]), true],
])('a PDF that is %s', (_state, pdf, isBroken) => {
  expect(breaksOff(pdf)).toBe(isBroken);
});
