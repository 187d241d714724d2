import { existsSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Dialogs } from '@korvano/platform/dialogs.ts';
import { sealBundle } from '@korvano/vault-core/backup/envelope.ts';
import { desktopBackupAdapter } from '@korvano/vault-core/node/backup-adapter.ts';
import { expect, onTestFinished, test } from 'vitest';
import { BackedUpVault } from '../services/testing/backed-up-vault.ts';
import { bundleOfBackup } from '../services/testing/bundle-of-backup.ts';
import { showServiceInitFailureRecovery } from './start-failure-recovery.ts';

/** Answers each dialog as a person does: a button by its text, a path, or nothing to close it. Notes what it read. */
async function recover(
  home: string,
  answers: readonly (string | undefined)[],
  error = new Error('The database is missing.'),
) {
  const left = [...answers];
  const shown: string[] = [];
  const deeds: string[] = [];
  const dialogs: Dialogs = {
    showMessage: async ({ message, detail = '', buttons, cancelButton = 0 }) => {
      shown.push(message, detail);
      const answer = left.shift();
      return answer === undefined ? cancelButton : buttons.indexOf(answer);
    },
    showOpen: async () => [left.shift()].filter((path) => path !== undefined),
    showSave: async () => undefined,
    showError: async (title, text) => void shown.push(`${title}: ${text}`),
  };
  await showServiceInitFailureRecovery({
    application: {
      getUserDataFolder: () => home,
      installFolder: '',
      platform: 'linux',
      quit: () => deeds.push('quit'),
      relaunch: () => deeds.push('relaunch'),
      exit: () => deeds.push('exit'),
    },
    dialogs,
    opener: { showInFolder: async () => void deeds.push('logs') },
    diagnosticLog: { getLogsDir: () => '' },
    error,
  });
  return { shown, deeds };
}

test('a vault that does not start comes back from a folder backup, or makes room for an archive', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'korvano-recovery-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const home = join(folder, 'home');
  const vault = new BackedUpVault(home);
  await vault.add('letter', 'torn');
  const { backupPath } = await vault.backups.createBackup(join(folder, 'drive'));
  const [torn = '', sound] = readdirSync(vault.paths.vaultDir);
  for (const bodies of [vault.paths.vaultDir, join(backupPath, 'vault')]) rmSync(join(bodies, torn));
  vault.close();
  rmSync(vault.paths.dbFile);

  const { shown, deeds } = await recover(home, [
    'Open Diagnostic Logs',
    'Restore from Backup',
    'Folder Backup',
    folder,
    'Restore from Backup',
    'Folder Backup',
    backupPath,
    'Restore Without Damaged Files',
    'Restart Now',
  ]);
  expect(shown).toContain(
    'Could not read that backup: This file is not a Korvano backup. Choose a backup created by Korvano.',
  );
  expect(deeds).toEqual(['logs', 'relaunch', 'exit']);
  const restored = BackedUpVault.start(home);
  expect(restored.store.listDocuments()).toHaveLength(2);
  expect(readdirSync(restored.paths.vaultDir)).toEqual([sound]);
  restored.close();

  const archive = join(folder, 'old.kvbak');
  const bundle = bundleOfBackup(backupPath, vault.databaseKey);
  writeFileSync(archive, gzipSync(JSON.stringify(bundle)));
  rmSync(vault.paths.dbFile);
  const ways = ['Restore from Backup', 'Backup File', archive];
  const unsealed = await recover(home, [...ways, 'Restore It', 'Restart Now']);
  expect([unsealed.deeds, existsSync(vault.paths.dbFile)]).toEqual([['relaunch', 'exit'], true]);

  writeFileSync(archive, JSON.stringify(await sealBundle(bundle, 'ten or more', desktopBackupAdapter)));
  await recover(home, [...ways, 'Set Aside and Restart']);
  expect(readdirSync(home).filter((name) => name.includes('set-aside'))).toHaveLength(1);
  expect((await recover(home, [undefined])).deeds).toEqual(['quit']);
});

test('who cannot start for want of room is told so in words', async () => {
  const full = Object.assign(new Error('ENOSPC: no space left on device, write'), { code: 'ENOSPC' });
  const { shown } = await recover('', ['Quit'], full);
  expect(shown.join()).toMatch(/The disk is full\./);
  expect(shown.join()).not.toContain('ENOSPC');
});
