/*
 * Starts the application with a Chromium that gets its own policies, laid over the system's policy
 * folder in a private mount namespace. The first test orders different proxy settings and counts
 * the calls to a local server; the second forbids debugging or developer tools and expects a note
 * on the screen and exit code 1. Both are skipped where such a mount is not possible, and the
 * second also where no dialog can be drawn.
 */
import { spawnSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { type AddressInfo, createServer } from 'node:net';
import { join } from 'node:path';
import { killProcesses, processesBelow } from '@korvano/platform/testing/process-memory.ts';
import { canDrawDialogs, openDisplay } from '@korvano/platform/testing/unseen-display.ts';
import { expect, onTestFinished, test } from 'vitest';
import { launch } from './launch.ts';
import { makeTemporaryFolder, startApplication } from './start-application.ts';

/** Where Debian's browser looks for what whoever runs the computer has ordered. */
const BROWSER = '/usr/lib/chromium/chromium';
const ORDERS = '/etc/chromium';

/** Orders for one browser alone: it sees a folder that no other program does. */
const ALONE = ['--map-root-user', '--mount'];
/**
 * Tries the mount in a namespace that ends with the command, so nothing stays behind. If unshare
 * is missing or refused, or the folder does not exist, the status is not 0.
 */
const canGiveOrders = (): boolean =>
  spawnSync('unshare', [...ALONE, 'mount', '-t', 'tmpfs', 'none', ORDERS]).status === 0;

/**
 * Writes a script that takes the browser's place. The first word after the inner script becomes
 * its $0, here the orders file, and the browser with its arguments becomes "$@". The steps are
 * joined by &&, so the browser does not start without its orders.
 */
function makeManagedBrowser(policies: object): string {
  const folder = makeTemporaryFolder();
  const program = join(folder, 'browser');
  writeFileSync(join(folder, 'orders.json'), JSON.stringify(policies));
  writeFileSync(
    program,
    `#!/bin/sh
exec unshare ${ALONE.join(' ')} sh -c '
  mount -t tmpfs none ${ORDERS} && mkdir -p ${ORDERS}/policies/managed && cp "$0" ${ORDERS}/policies/managed && exec "$@"
' '${folder}/orders.json' ${BROWSER} --no-sandbox "$@"
`,
    { mode: 0o700 },
  );
  return program;
}

test.runIf(canGiveOrders()).each([
  ['a proxy', (place: string) => ({ ProxyMode: 'fixed_servers', ProxyServer: place })],
  ['no proxy', () => ({ ProxyMode: 'direct' })],
  [
    'a file that names proxies',
    (place: string) => ({ ProxyMode: 'pac_script', ProxyPacUrl: `http://${place}/` }),
  ],
])('the window stays offline where %s is ordered for every browser', async (_order, order) => {
  // Counts bare TCP connections, so even a call that breaks off before any request would show.
  let calls = 0;
  const outside = createServer((socket) => {
    calls += 1;
    socket.destroy();
  });
  onTestFinished(() => void outside.close());
  await new Promise<void>((resolve) => outside.listen(0, '127.0.0.1', resolve));
  const place = `127.0.0.1:${(outside.address() as AddressInfo).port}`;

  const { page } = await startApplication({ env: { KORVANO_BROWSER: makeManagedBrowser(order(place)) } });
  await page.evaluate(
    async (addresses) => {
      // One frame after the other is waited for, since a count of zero says something only after
      // both addresses have been tried.
      for (const src of addresses) {
        const frame = Object.assign(document.createElement('iframe'), { src });
        document.body.append(frame);
        await new Promise((resolve) => frame.addEventListener('load', resolve));
      }
    },
    [`https://${place}/`, 'https://stranger.example/'],
  );

  expect(calls).toBe(0);
});

test
  .runIf(canGiveOrders() && canDrawDialogs())
  .each([{ RemoteDebuggingAllowed: false }, { DeveloperToolsAvailability: 2 }])(
  'where %o forbids its window, the application says so in one that needs no leave, and ends with it',
  async (policies) => {
    const { name: display, close } = await openDisplay();
    onTestFinished(close);
    const folder = makeTemporaryFolder();
    const { ended } = launch('main', {
      env: {
        DISPLAY: display,
        KORVANO_BROWSER: makeManagedBrowser(policies),
        XDG_CONFIG_HOME: folder,
        XDG_DATA_HOME: folder,
        XDG_RUNTIME_DIR: folder,
      },
    });
    // The same word is looked for in both cases, even where the other policy was ordered. The
    // temporary folder in the command line keeps notes of other runs out.
    const findNote = () =>
      processesBelow(process.pid).filter(
        ({ command }) => command.includes(folder) && command.includes('RemoteDebuggingAllowed'),
      );
    await expect.poll(() => findNote().length).toBeGreaterThan(0);

    killProcesses(findNote());
    expect(await ended).toBe(1);
  },
);
