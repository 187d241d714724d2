import { createHash, generateKeyPairSync } from 'node:crypto';
import { mkdirSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { HOST_NAME } from '@korvano/main/services/browser-bridge/native-host-registration.ts';
import { findBrowser } from '@korvano/platform/chromium/browser/find-browser.ts';
import { build } from 'esbuild';
import { chromium, type Page } from 'playwright-core';
import { onTestFinished } from 'vitest';
import { makeTemporaryFolder } from './start-application.ts';

const FORM = '<title>Sign in</title><input name="username"><input name="password" type="password">';

/** A page with a login form, under two names of this computer. */
export async function serveForm(): Promise<number> {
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
export async function makeExtension(folder: string): Promise<string> {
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
export async function startBrowser(extension: string, extensionId: string, wrapperPath: string) {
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

export const filledIn = (sheet: Page) =>
  Promise.all(['username', 'password'].map((name) => sheet.locator(`[name=${name}]`).inputValue()));
