import { execFileSync } from 'node:child_process';
import { createHash, generateKeyPairSync } from 'node:crypto';
import { chmodSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { HOST_NAME } from '@korvano/main/services/browser-bridge/native-host-registration.ts';
import { ScriptedExtension } from '@korvano/main/services/testing/scripted-extension.ts';
import { findBrowser } from '@korvano/platform/chromium/browser/find-browser.ts';
import { build } from 'esbuild';
import { chromium, type Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';
import { makeTemporaryFolder, startApplication } from './start-application.ts';
import { createVault, lockedHeading, MASTER_PASSWORD, provePresence, tryPassword } from './vault-steps.ts';

const FORM = '<title>Sign in</title><input name="username"><input name="password" type="password">';

/** A page with a login form, under two names of this computer. */
async function serveForm(): Promise<number> {
  const server = createServer((_request, response) => {
    response.setHeader('Content-Type', 'text/html').end(FORM);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  onTestFinished(() => {
    server.closeAllConnections();
    server.close();
  });
  return (server.address() as AddressInfo).port;
}

/** Builds the test extension and gives its id, which follows from its key. */
async function makeExtension(folder: string): Promise<string> {
  const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const key = publicKey.export({ type: 'spki', format: 'der' });
  await build({
    entryPoints: ['tests/fixtures/browser-extension/background.ts'],
    outfile: join(folder, 'background.js'),
    bundle: true,
    format: 'esm',
  });
  const manifest = {
    manifest_version: 3,
    name: 'Korvano test extension',
    version: '1.0',
    key: key.toString('base64'),
    permissions: ['nativeMessaging', 'scripting', 'tabs'],
    host_permissions: ['http://*/*'],
    background: { service_worker: 'background.js', type: 'module' },
  };
  writeFileSync(join(folder, 'manifest.json'), JSON.stringify(manifest));
  const digits = createHash('sha256').update(key).digest('hex').slice(0, 32);
  return digits.replace(/./g, (digit) => String.fromCharCode(97 + Number.parseInt(digit, 16)));
}

/** A browser of the person with the extension in it, which finds the application as it was registered. */
async function startBrowser(extension: string, extensionId: string, wrapperPath: string) {
  const profile = makeTemporaryFolder();
  mkdirSync(join(profile, 'NativeMessagingHosts'));
  writeFileSync(
    join(profile, 'NativeMessagingHosts', `${HOST_NAME}.json`),
    JSON.stringify({
      name: HOST_NAME,
      description: 'Korvano browser bridge',
      path: wrapperPath,
      type: 'stdio',
      allowed_origins: [`chrome-extension://${extensionId}/`],
    }),
  );
  const browser = await chromium.launchPersistentContext(profile, {
    executablePath: findBrowser(process.env),
    headless: false,
    ignoreDefaultArgs: ['--disable-extensions'],
    args: [
      '--headless=new',
      '--no-sandbox',
      '--disable-features=DisableLoadExtensionCommandLineSwitch',
      `--disable-extensions-except=${extension}`,
      `--load-extension=${extension}`,
    ],
  });
  onTestFinished(() => browser.close());
  const worker = browser.serviceWorkers()[0] ?? (await browser.waitForEvent('serviceworker'));
  const fill = () => worker.evaluate((host) => globalThis.fillLogin(host), HOST_NAME);
  return { sheet: await browser.newPage(), fill };
}

const filledIn = (sheet: Page) =>
  Promise.all(['username', 'password'].map((name) => sheet.locator(`[name=${name}]`).inputValue()));

test('a real browser fills in the login of its site, with the vault open and with it locked', async () => {
  const port = await serveForm();
  const extension = makeTemporaryFolder();
  const extensionId = await makeExtension(extension);
  const dialogs = join(makeTemporaryFolder(), 'dialogs');
  writeFileSync(dialogs, '1\n1\n');
  const home = makeTemporaryFolder();
  const application = await startApplication({
    env: {
      KORVANO_ENABLE_BROWSER_BRIDGE: '1',
      KORVANO_E2E_DIALOGS: dialogs,
      // Where its socket lies.
      HOME: home,
    },
  });
  const { page } = application;
  await createVault(page);
  await provePresence(page);
  await page.evaluate(
    (website) =>
      korvano.credentials.create({ title: 'Harbour', website, username: 'ada', password: 'velvet-otter' }),
    `http://localhost:${port}`,
  );
  await page.evaluate(() => {
    location.hash = '#/settings?section=autofill';
  });
  await page.getByText('Fill logins into web pages').waitFor();
  await page.getByRole('switch', { name: 'Fill logins into web pages' }).press('Space');
  await page.getByLabel('Extension ID').fill(extensionId);
  await page.getByRole('button', { name: 'Allow' }).click();
  await page.getByText(extensionId).waitFor();
  const { registration } = await page.evaluate(() => korvano.autofill.getState());
  await page.evaluate(() => korvano.e2e?.expireStepUp());

  const { sheet, fill } = await startBrowser(extension, extensionId, registration.wrapperPath);
  await sheet.goto(`http://localhost:${port}`);
  const whileOpen = fill();
  const question = page.getByRole('dialog');
  await question.getByText(`fill Password for http://localhost:${port}`).waitFor();
  await question.getByLabel('Master password', { exact: true }).fill(MASTER_PASSWORD);
  await question.getByRole('button', { name: 'Confirm' }).click();
  expect(await whileOpen).toBe('filled');
  expect(await filledIn(sheet)).toEqual(['ada', 'velvet-otter']);

  await sheet.goto(`http://127.0.0.1:${port}`);
  expect(await fill()).toMatchObject({ groups: [{ group: 'login', candidates: [], noSiteMatch: true }] });

  await page.evaluate(() => korvano.auth.lock('user'));
  await lockedHeading(page).waitFor();
  await sheet.goto(`http://localhost:${port}`);
  const whileLocked = fill();
  await tryPassword(page, MASTER_PASSWORD);
  // Nobody is asked a second time.
  expect(await whileLocked).toBe('filled');
  expect(await filledIn(sheet)).toEqual(['ada', 'velvet-otter']);

  // Another extension of this browser, in a hurry.
  await provePresence(page);
  const origin = `chrome-extension://${extensionId}/`;
  const identity = await ScriptedExtension.newIdentity();
  const connect = () => new ScriptedExtension(registration.wrapperPath, origin, identity);
  const hasty = connect();
  expect(await hasty.shakeHands()).toMatchObject({ paired: true, locked: false });
  const fields = ['password'];
  const fillFrom = async (extension: ScriptedExtension) => {
    const page = { origin: `http://localhost:${port}`, fields: [{ canonical: 'password' }] };
    const offer = await extension.ask({ type: 'detect-fields', ...page });
    const [{ candidates }] = offer['groups'] as [{ candidates: [{ id: string }] }];
    return extension.ask({ type: 'reveal-selection', id: candidates[0].id, fields });
  };
  const answers: unknown[] = [];
  for (let count = 1; count <= 21; count += 1) answers.push(await fillFrom(hasty));
  expect(answers.at(0)).toMatchObject({ values: { password: 'velvet-otter' } });
  expect(answers.at(-1)).toEqual({ type: 'reveal-selection', error: 'rate_limited' });

  if (process.platform === 'linux' && process.getuid?.() === 0)
    expect(askAsStranger(home, application.dataFolder)).toBe('');

  // The new run can't yet read in the vault that the person wants this.
  const { page: nextPage } = await application.restart();
  const early = connect();
  expect(await early.shakeHands()).toMatchObject({ paired: true, locked: true });
  const beforeFirstUnlock = fillFrom(early);
  await tryPassword(nextPage, MASTER_PASSWORD);
  expect(await beforeFirstUnlock).toMatchObject({ values: { password: 'velvet-otter' } });
});

/** What a program of another user hears that has found out the token and may reach the socket. */
function askAsStranger(home: string, dataFolder: string): string {
  const { token, endpoint } = JSON.parse(
    readFileSync(join(dataFolder, 'korvano/browser-bridge.token'), 'utf8'),
  );
  for (const path of [home, endpoint]) chmodSync(path, 0o777);
  const talk = `
    $SIG{PIPE} = 'IGNORE';
    my $socket = IO::Socket::UNIX->new(Peer => $ARGV[0]) or die 'The socket is out of reach.';
    print $socket "$ARGV[1]\\n"; $socket->flush;
    print <$socket>;`;
  const frame = JSON.stringify({ type: 'auth', token });
  return execFileSync('/usr/bin/perl', ['-MIO::Socket::UNIX', '-e', talk, endpoint, frame], {
    uid: 65_534,
    encoding: 'utf8',
  });
}
