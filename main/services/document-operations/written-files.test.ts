import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { writeOutputs } from './written-files.ts';

test('of several files none is left when the disk has no room for all, and what was there stays', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-written-'));
  writeFileSync(join(folder, 'part-1.pdf'), 'of the person');
  const full = {
    name: 'part-2.pdf',
    get bytes(): Uint8Array {
      throw Object.assign(new Error('ENOSPC: no space left on device, write'), { code: 'ENOSPC' });
    },
  };
  await expect(
    writeOutputs([{ name: 'part-1.pdf', bytes: Buffer.from('%PDF') }, full], folder),
  ).rejects.toThrow('none of the 2 files was saved');
  expect(readdirSync(folder)).toEqual(['part-1.pdf']);
  rmSync(folder, { recursive: true });
});
