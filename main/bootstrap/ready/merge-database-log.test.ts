import { mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { VaultWithPassword } from '../../services/testing/vault-with-password.ts';
import type { Services } from '../build-steps.ts';
import { mergeDatabaseLog } from './merge-database-log.ts';

test('half a second after a lock the file is the whole database, for whoever goes on with it on another computer', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-log-'));
  const vault = new VaultWithPassword(folder);
  await vault.auth.setupMasterPassword('correct horse battery');
  vi.useFakeTimers();
  onTestFinished(() => {
    vi.useRealTimers();
    vault.close();
    rmSync(folder, { recursive: true });
  });
  mergeDatabaseLog({ documentStoreService: vault.store, authService: vault.auth } as Services);
  vault.store.db.execute('CREATE TABLE kept (x)');
  vault.auth.lock();
  vi.advanceTimersByTime(500);
  expect(statSync(`${vault.store.dbPath}-wal`).size).toBe(0);
});
