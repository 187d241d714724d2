import { mkdtempSync, readdirSync, readlinkSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { FlushedCopies } from './copy-files.ts';

const OPEN_FILES = '/proc/self/fd';

const openFiles = () =>
  readdirSync(OPEN_FILES).map((file) => {
    try {
      return readlinkSync(join(OPEN_FILES, file));
    } catch {
      return '';
    }
  });

test.runIf(process.platform === 'linux')(
  'a copy that is taken back is closed first, or Windows would give its name to no other',
  async () => {
    const folder = mkdtempSync(join(tmpdir(), 'korvano-copies-'));
    onTestFinished(() => rmSync(folder, { recursive: true }));
    const copies = new FlushedCopies();
    await copies.writeFile(join(folder, 'paper'), Buffer.from('damaged'));
    expect(openFiles().join()).toContain(folder);
    await copies.discard(join(folder, 'paper'));
    expect([readdirSync(folder), openFiles().join().includes(folder)]).toEqual([[], false]);
  },
);
