import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { countInMemory } from '@korvano/platform/testing/process-memory.ts';
import { buildSync } from 'esbuild';
import { expect, onTestFinished, test } from 'vitest';

/** Has a text in many forms and sizes, lets go of all of them, and says so before and after it overwrites them. */
const PROGRAM = `
  import { overwriteFreedMemory } from './overwrite-freed-memory.ts';
  const secret = ['velvet', 'otter', 'at', 'the', 'ferry'].join('-');
  const use = (index) => {
    const text = JSON.stringify({ secret, rest: 'y'.repeat(index * 50) });
    const bytes = Buffer.from(text);
    new Uint8Array(20_000 + index).set(bytes.subarray(0, 100), 5000);
    return /ferry/.test(JSON.parse(bytes.toString()).secret + index);
  };
  for (let index = 0; index < 200; index += 1) use(index);
  process.stdout.write('freed');
  process.stdin.once('data', async () => {
    await overwriteFreedMemory();
    process.stdout.write('overwritten');
  });
`;

test.runIf(process.platform === 'linux')('what a process has freed is not found in its memory', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-memory-'));
  const program = join(folder, 'program.mjs');
  const stdin = { contents: PROGRAM, resolveDir: import.meta.dirname };
  buildSync({ stdin, outfile: program, bundle: true, platform: 'node', format: 'esm' });
  const child = spawn(process.execPath, [program]);
  onTestFinished(() => {
    child.kill('SIGKILL');
    rmSync(folder, { recursive: true });
  });
  const found = () => countInMemory(child.pid ?? 0, ['velvet-otter-at-the-ferry'])[0];
  await once(child.stdout, 'data');
  expect(found()).toBeGreaterThan(200);
  child.stdin.write('go on');
  await once(child.stdout, 'data');
  // Those in the one shared block that something long-lived lies in too, and the text itself.
  expect(found()).toBeLessThan(25);
});
