import { readFileSync } from 'node:fs';
import inspector from 'node:inspector';
import { setTimeout as wait } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { forbidMemoryDumps, refuseDebuggers } from './guard-memory.ts';

test('neither a crash nor a signal gives away what the process holds', async () => {
  forbidMemoryDumps();
  expect(readFileSync('/proc/self/limits', 'utf8')).toMatch(/^Max core file size +1 +1 /m);
  refuseDebuggers();
  process.kill(process.pid, 'SIGUSR1');
  await wait(500);
  expect(inspector.url()).toBeUndefined();
});
