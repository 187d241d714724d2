/*
 * Tests how the bridge's native host is made known to browsers, and the list of extension ids this
 * rests on. Files are real but lie in a temporary folder, and a Map takes the place of the Windows
 * registry, so every platform's registration can be tried on one machine. The ids reach
 * `register()` through the shared `appPaths`, which is why it is called again after the ids
 * change.
 */
import { execFileSync } from 'node:child_process';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { addExtensionId, readExtensionIds, removeExtensionId } from './extension-ids.ts';
import {
  HOST_NAME,
  NativeHostRegistration,
  unixWrapper,
  windowsWrapper,
} from './native-host-registration.ts';

/**
 * The letters a to p twice: 32 letters, all within the range that `addExtensionId` takes.
 */
const CHROMIUM_ID = 'abcdefghijklmnopabcdefghijklmnop';
const FIREFOX_ID = 'filler@korvano.example';

let folder: string;
let appPaths: ConstructorParameters<typeof NativeHostRegistration>[0]['appPaths'];
/** The person's registry, and every call of its tool. */
let registry: Map<string, string>;

// Each test gets its own folder and registry, so no ids or manifests carry over.
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'native-host-'));
  appPaths = {
    rootDir: folder,
    configDir: join(folder, 'config'),
    browserBridgeSocketPath: '/home/ada/.bridge.sock',
    browserBridgeTokenPath: join(folder, 'browser-bridge.token'),
  };
  registry = new Map();
});
afterEach(() => rmSync(folder, { recursive: true }));

const registrationOn = (platform: NodeJS.Platform) =>
  new NativeHostRegistration({
    appPaths,
    platform,
    execPath: process.execPath,
    installFolder: process.cwd(),
    homeFolder: join(folder, 'home'),
    // The value to store is the seventh argument of an `add` call, so `rest[4]` here. Any other
    // verb fails on a missing key, which lets `check()` and `unregister()` meet that case.
    runRegistryTool([verb, key = '', ...rest]) {
      if (verb === 'add') registry.set(key, rest[4] ?? '');
      else if (!registry.has(key)) throw new Error('ERROR: The system was unable to find the key.');
      if (verb === 'delete') registry.delete(key);
    },
  });

const manifestsIn = (path: string): string[] =>
  readdirSync(path, { recursive: true, encoding: 'utf8' }).filter((name) =>
    name.endsWith(`${HOST_NAME}.json`),
  );

test('on macOS each family of browsers has manifests as long as it has an extension', () => {
  const registration = registrationOn('darwin');
  // Without any ids, registering leaves not even the wrapper behind.
  registration.register();
  expect([registration.isRegistered, registration.check().problems]).toEqual([
    false,
    ['no_extension_ids', 'wrapper_missing', 'no_browser_registered'],
  ]);
  addExtensionId(appPaths, CHROMIUM_ID, 'chromium');
  addExtensionId(appPaths, FIREFOX_ID, 'firefox');
  registration.register();
  const support = join(folder, 'home/Library/Application Support');
  const manifests = manifestsIn(support);
  // Three for the Chromium browsers and one for Firefox.
  expect(manifests).toHaveLength(4);
  const read = (name: string) => JSON.parse(readFileSync(join(support, name), 'utf8'));
  const inChrome = manifests.find((name) => name.startsWith('Google/Chrome/')) ?? '';
  const inFirefox = manifests.find((name) => name.startsWith('Mozilla/')) ?? '';
  expect(read(inChrome).allowed_origins).toEqual([`chrome-extension://${CHROMIUM_ID}/`]);
  expect(read(inFirefox)).toEqual({
    name: HOST_NAME,
    description: 'Korvano browser bridge',
    path: registration.wrapperPath,
    type: 'stdio',
    allowed_extensions: [FIREFOX_ID],
  });
  expect(registration.check()).toMatchObject({
    healthy: true,
    browsers: ['Chrome', 'Microsoft Edge', 'Brave-Browser'].map((browser) => ({ browser, registered: true })),
  });

  removeExtensionId(appPaths, CHROMIUM_ID, 'chromium');
  // Registering again also clears away: with the Chromium id gone, those three manifests go and
  // Firefox's stays.
  registration.register();
  expect(manifestsIn(support)).toEqual([inFirefox]);
  expect(registration.unregister()).toMatchObject({ removed: { length: 2 }, failed: [] });
  // A second time there is nothing left to remove, and that is no failure.
  expect(registration.unregister()).toEqual({ removed: [], failed: [] });
});

test('on Windows the keys of three browsers name one manifest', () => {
  addExtensionId(appPaths, FIREFOX_ID, 'firefox');
  const registration = registrationOn('win32');
  registration.register();
  const manifest = join(folder, 'config', `${HOST_NAME}.json`);
  // The only id is Firefox's, yet the manifest is written, with an empty list of origins.
  expect(JSON.parse(readFileSync(manifest, 'utf8')).allowed_origins).toEqual([]);
  expect([...registry.values()]).toEqual([manifest, manifest, manifest]);
  // A Map keeps the order of insertion, so index 1 is the second key that was added.
  expect([...registry.keys()][1]).toBe(`HKCU\\Software\\Microsoft\\Edge\\NativeMessagingHosts\\${HOST_NAME}`);
  expect(registration.check().browsers.map(({ browser }) => browser)).toEqual([
    'Google',
    'Microsoft',
    'BraveSoftware',
  ]);
  expect(registration.unregister().removed).toHaveLength(5);
  expect([registry.size, existsSync(manifest)]).toEqual([0, false]);
});

test('elsewhere the check says that no browser can be told', () => {
  // With an id on the list, the missing platform is the only problem left to report; `problems`
  // must match in full.
  addExtensionId(appPaths, CHROMIUM_ID, 'chromium');
  const registration = registrationOn('linux');
  registration.register();
  expect(registration.check()).toMatchObject({ healthy: false, problems: ['platform_unsupported'] });
});

test('no path is anything but a path to the shell that starts the program', () => {
  // Quotes of both kinds, a variable, backticks and an ampersand: a shell would act on each of
  // them if the wrapper left them unquoted.
  const odd = join(folder, `it's "$HOME" \`id\` & more`);
  mkdirSync(odd);
  const script = join(odd, 'show.cjs');
  // `slice(1)` drops the path of the running program and keeps the script's path and the arguments
  // passed on.
  writeFileSync(script, 'console.log(JSON.stringify([process.env.WHERE, ...process.argv.slice(1)]))');
  const wrapper = join(folder, 'wrapper.sh');
  // Must be executable, as the next line starts the file itself. The argument holds a space to
  // show that it arrives as one.
  writeFileSync(wrapper, unixWrapper({ WHERE: odd }, [process.execPath, script]), { mode: 0o755 });
  const shown = execFileSync(wrapper, ['chrome-extension://a b/'], { encoding: 'utf8' });
  expect(JSON.parse(shown)).toEqual([odd, script, 'chrome-extension://a b/']);
  // A batch file reads a doubled percent sign as a plain one, so `100%` becomes `100%%` and `%x%`
  // becomes `%%x%%`. The ampersands need only the quotes around them.
  expect(windowsWrapper({ WHERE: 'C:\\Jörg, 100% & more' }, ['C:\\a&b\\k.exe', 'C:\\%x%\\h.mjs'])).toBe(
    '@echo off\r\n"%SystemRoot%\\System32\\chcp.com" 65001 >nul\r\n' +
      'set "WHERE=C:\\Jörg, 100%% & more"\r\n"C:\\a&b\\k.exe" "C:\\%%x%%\\h.mjs" %*\r\n',
  );
});

test('only ids of extensions are taken, and what another build keeps in their file stays', () => {
  const file = join(folder, 'config/browser-extension-ids.json');
  // This first read also creates the folder and the file, which the next line needs.
  expect(readExtensionIds(appPaths)).toEqual({ chromium: [], firefox: [] });
  writeFileSync(file, '{"chromium":["", 7],"later":1}');
  // Nothing at all, 31 letters, a letter beyond p, and a space in the name.
  for (const bad of ['', CHROMIUM_ID.slice(1), CHROMIUM_ID.replace('a', 'q'), 'a b@c'])
    expect(() => addExtensionId(appPaths, bad, 'chromium')).toThrow('Invalid extension ID.');
  addExtensionId(appPaths, FIREFOX_ID, 'chromium');
  // Writing keeps the unknown member `later`, while the empty string and the number are gone from
  // the list.
  expect(JSON.parse(readFileSync(file, 'utf8'))).toEqual({ chromium: [FIREFOX_ID], firefox: [], later: 1 });
  expect(removeExtensionId(appPaths, CHROMIUM_ID, 'chromium')).toBe(false);
  // Only a missing file is created on reading. A damaged one counts as empty and keeps its
  // content.
  writeFileSync(file, '{damaged');
  expect(readExtensionIds(appPaths)).toEqual({ chromium: [], firefox: [] });
  expect(readFileSync(file, 'utf8')).toBe('{damaged');
});
