import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { awaitRoom } from './await-room.ts';

test('a vault that can only be read is opened for changes once the disk takes them, in the same session', () => {
  const folder = mkdtempSync(join(tmpdir(), 'await-room-'));
  const dbPath = join(folder, 'korvano.db');
  vi.useFakeTimers();
  onTestFinished(() => {
    vi.useRealTimers();
    rmSync(folder, { recursive: true });
  });
  const [authService, documentStoreService] = [{ sessionId: 'first' }, { isReadOnly: false, dbPath }];
  const services = { authService, documentStoreService } as unknown as Parameters<typeof awaitRoom>[0];
  const openAgain = vi.fn();
  awaitRoom(services, openAgain);
  expect(vi.getTimerCount()).toBe(0);

  documentStoreService.isReadOnly = true;
  documentStoreService.dbPath = join(folder, 'unplugged', 'korvano.db');
  awaitRoom(services, openAgain);
  vi.advanceTimersByTime(60_000);
  expect(openAgain).not.toHaveBeenCalled();
  writeFileSync(dbPath, '');
  documentStoreService.dbPath = dbPath;
  vi.advanceTimersByTime(60_000);
  expect(openAgain).toHaveBeenCalledOnce();

  awaitRoom(services, openAgain);
  authService.sessionId = 'locked meanwhile';
  vi.advanceTimersByTime(60_000);
  expect([openAgain.mock.calls.length, vi.getTimerCount()]).toEqual([1, 0]);
});
