import { spawn } from 'node:child_process';

const WAIT_AND_START = `
const [pid, program, ...words] = process.argv.slice(1);
const isRunning = () => { try { return process.kill(Number(pid), 0); } catch { return false; } };
const timer = setInterval(() => {
  if (isRunning()) return;
  clearInterval(timer);
  require('node:child_process').spawn(program, words, { detached: true, stdio: 'ignore' }).unref();
}, 50);`;

/** The command's program is a Node, which can also do the waiting. */
export function startAfterExit(command: readonly string[], environment: NodeJS.ProcessEnv): void {
  const [node = process.execPath] = command;
  spawn(node, ['-e', WAIT_AND_START, '--', String(process.pid), ...command], {
    env: environment,
    detached: true,
    stdio: 'ignore',
    windowsHide: true,
  }).unref();
}
