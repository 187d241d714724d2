import { ChildProcess } from 'node:child_process';
import fs from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { BackedUpVault } from './backed-up-vault.ts';

/**
 * A process that tests kill while it restores a vault: `FOLDER BACKUP STEP`, or `undo` for the backup. It kills itself just
 * before its STEPth change of a file, or when it has handed work to another process.
 */
const [folder = '', backup = '', step] = process.argv.slice(2);
let left = Number(step);

type Method = (...values: unknown[]) => unknown;

function countCalls(owner: object, name: string, when: 'before' | 'after'): void {
  const methods = owner as Record<string, Method>;
  const method = methods[name] as Method;
  const countStep = () => {
    if (left-- === 0) process.kill(process.pid, 'SIGKILL');
  };
  methods[name] = function (this: unknown, ...values: unknown[]) {
    if (when === 'before') countStep();
    const result = method.apply(this, values);
    if (when === 'after') countStep();
    return result;
  };
}

const vault = new BackedUpVault(folder);
vault.close();
for (const name of ['renameSync', 'rmSync', 'mkdirSync', 'copyFileSync', 'rmdirSync'])
  countCalls(fs, name, 'before');
syncBuiltinESMExports();
countCalls(ChildProcess.prototype, 'emit', 'after');
if (backup === 'undo') await vault.backups.restoreFromSafetySnapshot();
else await vault.backups.restoreBackup(backup);
process.exit();
