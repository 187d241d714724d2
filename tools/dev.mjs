// npm run dev: runs the application from its sources. The page follows every change of ui/ at once; the application
// starts anew when the main process has changed.
import { execFile, execFileSync, spawn } from 'node:child_process';
import { watch } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';
import { promisify } from 'node:util';
import { endWithNpm } from './end-with-npm.mjs';
import { prepare } from './prepare.mjs';

const MAIN_PROCESS = ['main', 'packages', 'platform', 'shared', 'ui/preview'];
const BUILD = ['tools/build.mjs', '--main'];
/** An editor that saves several files saves them within this time. */
const SAVING_MS = 150;

prepare();
execFileSync(process.execPath, BUILD, { stdio: 'inherit' });
const { createServer } = await import('vite');
const server = await createServer();
await server.listen();
// Another port when somebody else's page is served at the usual one.
process.env.KORVANO_DEV_SERVER_URL = server.resolvedUrls.local[0];

let application;
let isRestarting = false;
let isBuilding = false;
let hasChanged = false;

const watchers = MAIN_PROCESS.map((folder) =>
  watch(folder, { recursive: true }, (_event, name) => {
    if (!/\.(?:ts|sql|html|css)$/.test(name ?? '') || name.endsWith('.test.ts')) return;
    hasChanged = true;
    void rebuild();
  }),
);
// A terminal sends Ctrl-C to the application too; whatever else ends this command is passed on.
process.on('SIGINT', () => {});
for (const signal of ['SIGTERM', 'SIGHUP']) process.on(signal, () => application.kill(signal));
endWithNpm();
start();

function start() {
  application = spawn(process.execPath, ['dist/main/development.js', ...process.argv.slice(2)], {
    stdio: 'inherit',
  });
  application.once('exit', (code) => {
    if (isRestarting) {
      isRestarting = false;
      start();
      return;
    }
    for (const watcher of watchers) watcher.close();
    void server.close();
    process.exitCode = code ?? 1;
  });
}

/** What does not build leaves the running application alone; the next change tries again. */
async function rebuild() {
  if (isBuilding) return;
  isBuilding = true;
  while (hasChanged) {
    await wait(SAVING_MS);
    hasChanged = false;
    const isBuilt = await promisify(execFile)(process.execPath, BUILD).then(
      () => true,
      ({ stderr }) => console.error(stderr),
    );
    if (!isBuilt || hasChanged || application.exitCode !== null) continue;
    console.log('The main process has changed: the application starts anew.');
    isRestarting = true;
    application.kill('SIGTERM');
  }
  isBuilding = false;
}
