import { mkdirSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { isMounted, mountOf } from './drive-of-folder.ts';

// Something of its own is shown at /dev on each of these systems.
test.skipIf(process.platform === 'win32')('finds where a drive begins, and what is no drive', () => {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-drive-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  mkdirSync(join(folder, 'left behind'));
  symlinkSync('/dev', join(folder, 'link'));
  expect(mountOf(join(folder, 'link'))).toBe('/dev');
  expect(isMounted('/dev')).toBe(true);
  expect(isMounted(join(folder, 'left behind'))).toBe(false);
  expect(isMounted(join(folder, 'gone'))).toBe(false);
  expect(mountOf('/')).toBeNull();
});
