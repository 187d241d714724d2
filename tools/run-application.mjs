import { spawn } from 'node:child_process';

/** Starts a built entry of the main process with this command's own arguments, and ends as it ends. */
export function runApplication(entry, onExit = () => {}) {
  const application = spawn(process.execPath, [entry, ...process.argv.slice(2)], { stdio: 'inherit' });
  // A terminal sends Ctrl-C to the application too; whatever else ends this command is passed on.
  process.on('SIGINT', () => {});
  for (const signal of ['SIGTERM', 'SIGHUP']) process.on(signal, () => application.kill(signal));
  application.on('exit', (code) => {
    onExit();
    process.exitCode = code ?? 1;
  });
}
