import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { PRIVATE_FOLDER_VARIABLE } from '@korvano/platform/application.ts';
import { expect, test } from 'vitest';
import { openParentMemory } from './parent-process.ts';
import { workerPath } from './worker-path.ts';

test('a worker that is busy ends with the application that was killed, and takes its readable papers along', async () => {
  const guard = JSON.stringify(workerPath('process-guard-worker'));
  const worker = `new (require('node:worker_threads').Worker)(${guard}, { workerData: { memoryBytes: Infinity, parent: process.ppid } })
    .once('message', () => { console.log('busy'); for (;;); });`;
  const folder = mkdtempSync(join(tmpdir(), 'korvano-private-'));
  writeFileSync(join(folder, 'scan.pdf'), 'a paper');
  const application = spawn(
    process.execPath,
    [
      '-e',
      `const stdio = ['ignore', 'inherit', 'ignore'];
     require('node:child_process').spawn(process.execPath, ['-e', ${JSON.stringify(worker)}], { stdio });`,
    ],
    { env: { ...process.env, [PRIVATE_FOLDER_VARIABLE]: folder } },
  );
  const [said] = await once(application.stdout, 'data');
  expect(String(said)).toBe('busy\n');
  application.kill('SIGKILL');
  // The worker holds the other end of its output.
  application.stdout.resume();
  await once(application, 'close');
  expect(existsSync(folder)).toBe(false);
});

test('where no memory is shared, nobody looks at the handle that would have it', () => {
  const closed = 4_000;
  expect(openParentMemory('win32', closed)).toBeUndefined();
  expect(() => openParentMemory('linux', closed)).toThrow('EBADF');
});
