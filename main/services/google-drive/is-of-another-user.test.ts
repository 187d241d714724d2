import { expect, test } from 'vitest';
import { isHidden, isStrange } from './is-of-another-user.ts';

const ports = { localPort: 8080, remotePort: 51_234 };

test.each([
  ['their own program', 1000, false],
  ['the administrator', 0, false],
  ['somebody else', 1001, true],
])('Linux tells of %s by the end of the connection that is theirs', (_who, user, isOther) => {
  const line = (from: string, to: string, uid: number) =>
    `   1: 0100007F:${from} 0100007F:${to} 01 00000000:00000000 00:00000000 00000000  ${uid}        0 41234 1 0 20 4 30 10 -1`;
  const table = [line('1F90', 'C822', 1000), line('C822', '1F90', user), line('C823', '1F90', 1001)];
  expect(isStrange(table.join('\n'), ports, 1000)).toBe(isOther);
});

test('macOS lists no program of somebody else, and who can not be told is let in', () => {
  const server = 'p812\nf23\nn127.0.0.1:8080\nf25\nn127.0.0.1:8080->127.0.0.1:51234\n';
  expect(isHidden(server, ports)).toBe(true);
  expect(isHidden(`${server}p640\nf31\nn127.0.0.1:51234->127.0.0.1:8080\n`, ports)).toBe(false);
  expect(isHidden('', ports)).toBe(false);
});
