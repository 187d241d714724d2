import { expect, test } from 'vitest';
import { lastingPath } from './unix.ts';

test('who is to start Node later is told the link that outlives its version, where there is one', () => {
  const program = '/opt/homebrew/Cellar/node@24/24.1.0_1/bin/node';
  const link = '/opt/homebrew/opt/node@24/bin/node';
  expect(lastingPath(program, (path) => path === link)).toBe(link);
  expect(lastingPath(program, (path) => path === program)).toBe(program);
  expect(lastingPath('/usr/local/bin/node', () => true)).toBe('/usr/local/bin/node');
});
