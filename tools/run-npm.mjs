// Runs an npm command and ends it at the first file that it can't write, as on a full disk. npm only warns of those: it goes on
// for minutes, and may then say that all went well.
import { spawn } from 'node:child_process';
import { createInterface } from 'node:readline';

/** Other such warnings come where nothing is lost. */
const REFUSED_BY_DISK = /TAR_ENTRY_ERROR (ENOSPC|EDQUOT|EIO|EROFS)/;

const [program, ...options] = process.argv.slice(2);
const npm = spawn(program, options, {
  stdio: ['inherit', 'inherit', 'pipe'],
  shell: process.platform === 'win32',
});
let isCut = false;
createInterface({ input: npm.stderr }).on('line', (line) => {
  if (isCut) return;
  console.error(line);
  isCut = REFUSED_BY_DISK.test(line);
  // It takes no notice of a gentler end.
  if (isCut) npm.kill('SIGKILL');
});
npm.on('error', (error) => console.error(error.message));
npm.on('close', (code) => {
  process.exitCode = isCut ? 1 : (code ?? 1);
});
