import fs from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { Worker } from 'node:worker_threads';
import { DatabaseHandle } from '../../store/db/database-handle.ts';
import { VaultOnDisk } from './vault-on-disk.ts';

/**
 * A process that tests kill while it changes a vault: `FOLDER TASK STEP FILE`. It kills itself just before its STEPth
 * change of a file or a row, or while a thread is writing a body.
 */
const [folder = '', task, step, file = ''] = process.argv.slice(2);

let left = Number(step);
function countStep(): void {
  if (left-- === 0) process.kill(process.pid, 'SIGKILL');
}

type Method = (...values: unknown[]) => unknown;

function countCalls(owner: object, name: string, when: 'before' | 'after'): void {
  const methods = owner as Record<string, Method>;
  const method = methods[name] as Method;
  methods[name] = function (this: unknown, ...values: unknown[]) {
    if (when === 'before') countStep();
    const result = method.apply(this, values);
    if (when === 'after') countStep();
    return result;
  };
}

const vault = new VaultOnDisk(folder);
const [live, trashed] = [vault.store.listDocuments()[0], vault.store.listAllTrash()[0]];

for (const name of ['renameSync', 'linkSync', 'rmSync', 'unlinkSync', 'mkdirSync'])
  countCalls(fs, name, 'before');
syncBuiltinESMExports();
countCalls(DatabaseHandle.prototype, 'run', 'before');
countCalls(DatabaseHandle.prototype, 'transaction', 'after');
countCalls(Worker.prototype, 'postMessage', 'after');

if (task === 'import') await vault.service.importService.importFiles([file]);
if (task === 'replace') await vault.service.replaceDocument(live?.id ?? '', file);
if (task === 'purge') vault.service.purgeDocument(trashed?.id ?? '');
process.exit();
