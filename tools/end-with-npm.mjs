const INTERVAL_MS = 500;

/**
 * Ends this command when npm is ended. npm tells only the shell that it started this with, which dies and passes nothing on;
 * and a shell's word against that, `exec`, is unknown on Windows.
 */
export function endWithNpm() {
  if (!process.env.npm_lifecycle_event) return;
  const shell = process.ppid;
  setInterval(() => {
    if (process.ppid !== shell) process.kill(process.pid, 'SIGTERM');
  }, INTERVAL_MS).unref();
}
