import { copyFileSync, mkdtempSync, rmSync, statSync, truncateSync, writeFileSync } from 'node:fs';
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
  // Those of a computer with 32 bits, or with the high byte first, say the same elsewhere.
  for (const kind of [0x0101, 0x0202]) {
    const path = join(folder, `${kind}.node`);
    const header = Buffer.alloc(64, 1);
    header.writeUInt32BE(0x7f454c46);
    header.writeUInt16BE(kind, 4);
    writeFileSync(path, header);
    expect(() => load(path), path).not.toThrow('is cut off');
  }
  expect(load(join(process.cwd(), MODULE))).toHaveProperty('Database');
});
