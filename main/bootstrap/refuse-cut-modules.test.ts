import { copyFileSync, mkdtempSync, rmSync, statSync, truncateSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { refuseCutModules } from './refuse-cut-modules.ts';

const MODULE = 'node_modules/better-sqlite3-multiple-ciphers/build/Release/better_sqlite3.node';

test('a native module that is cut off is refused, where the system would end the process', () => {
  refuseCutModules();
  const folder = mkdtempSync(join(tmpdir(), 'korvano-cut-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const load = createRequire(import.meta.url);
  for (const part of [0, 0.02, 0.5, 0.9]) {
    const path = join(folder, `${part}.node`);
    copyFileSync(MODULE, path);
    truncateSync(path, Math.floor(statSync(path).size * part));
    expect(() => load(path), path).toThrow(expect.objectContaining({ code: 'ERR_DLOPEN_FAILED' }));
  }
  expect(load(join(process.cwd(), MODULE))).toHaveProperty('Database');
});
