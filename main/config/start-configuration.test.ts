import { execFile } from 'node:child_process';
import {
  chmodSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { release, tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { trackingAddress } from '@korvano/shared/renewal/carriers.ts';
import { buildSync } from 'esbuild';
import { afterAll, afterEach, expect, test, vi } from 'vitest';
import { createAppPaths } from './app-paths.ts';
import { isMacAppStoreBuild, isStoreBuild } from './build-target.ts';
import { isDeveloperBuild } from './dev-build.ts';
import { devServerUrl } from './dev-server.ts';
import { resolveE2eMode } from './e2e-mode.ts';
import { isAllowedExternalUrl } from './external-links.ts';
import { loadLocalEnv } from './local-env.ts';
import { renameWithRetry } from './rename-with-retry.ts';
import { resolveUnpacked } from './resolve-unpacked.ts';
import { setRunningApplication } from './running-application.ts';
import { systemVersion } from './system-version.ts';

const folder = mkdtempSync(join(tmpdir(), 'configuration-'));
afterAll(() => rmSync(folder, { recursive: true }));
afterEach(() => vi.unstubAllEnvs());

test('environment files give what the environment does not have, the first definition first', () => {
  const lines = [
    '# note',
    "export A='one two' ",
    'B = "',
    '=skipped',
    'skipped',
    'C=x=y # kept',
    'D=file',
    'E=1',
  ];
  writeFileSync(join(folder, '.env'), lines.join('\r\n'));
  writeFileSync(join(folder, '.env.local'), 'E=2\nF=3');
  const env: NodeJS.ProcessEnv = { D: '' };
  loadLocalEnv(folder, true, env);
  expect(env).toEqual({ D: '' });
  loadLocalEnv(folder, false, env);
  expect(env).toEqual({ A: 'one two', B: '', C: 'x=y # kept', D: '', E: '1', F: '3' });
});

test('only a stamp or a start from the source folder makes a developer build', () => {
  const build = (isPackaged: boolean, korvanoDevBuild: unknown) => {
    const installFolder = mkdtempSync(join(folder, 'install-'));
    writeFileSync(join(installFolder, 'package.json'), JSON.stringify({ korvanoDevBuild }));
    return isDeveloperBuild({ isPackaged, installFolder });
  };
  expect([build(true, true), build(true, 'true'), build(false, undefined)]).toEqual([true, false, true]);
});

test('every thread and process of a released build knows that it is one', async () => {
  const program = join(folder, 'program.mjs');
  const contents = `
    import { isMainThread, Worker } from 'node:worker_threads';
    import { isDeveloperBuild } from './dev-build.ts';
    import { runningApplication } from './running-application.ts';
    console.log(isDeveloperBuild(), runningApplication()?.getUserDataFolder());
    if (isMainThread) new Worker(process.argv[1]);`;
  const stdin = { contents, resolveDir: import.meta.dirname };
  buildSync({ stdin, outfile: program, bundle: true, platform: 'node', format: 'esm' });
  const ask = async () => (await promisify(execFile)(process.execPath, [program])).stdout;
  setRunningApplication({ isPackaged: true, installFolder: folder, getUserDataFolder: () => '/papers' });
  const told = await ask();
  setRunningApplication(undefined);
  expect(told).toBe('false /papers\n'.repeat(2));
  expect(await ask()).toBe('true undefined\n'.repeat(2));
});

test('the environment stands in for a store only in an unpackaged run', () => {
  const env = { KORVANO_BUILD_TARGET: ' MAS ' };
  const run = (isPackaged: boolean) => ({ isPackaged, installFolder: folder });
  expect([isMacAppStoreBuild(run(false), env), isStoreBuild(run(true), env)]).toEqual([true, false]);
  mkdirSync(join(folder, 'dist'));
  writeFileSync(join(folder, 'dist/release-version.json'), JSON.stringify({ buildTarget: 'windowsstore' }));
  expect([isMacAppStoreBuild(run(true), env), isStoreBuild(run(true), env)]).toEqual([false, true]);
});

test('macOS is told by the version that its people know', () => {
  const file =
    '<dict><key>ProductName</key><string>macOS</string>\n<key>ProductVersion</key>\n<string>14.5</string>';
  const unreadable = () => {
    throw new Error('gone');
  };
  expect(systemVersion('darwin', () => file)).toBe('14.5');
  expect([systemVersion('darwin', unreadable), systemVersion('win32')]).toEqual([release(), release()]);
});

test.each([
  [{ isPackaged: false, env: { KORVANO_E2E: '1', KORVANO_USER_DATA_DIR: ' /d ' } }, true, '/d'],
  [{ isPackaged: false, env: { KORVANO_E2E: 'true', KORVANO_USER_DATA_DIR: '  ' } }, false, ''],
  [{ isPackaged: true, env: { KORVANO_E2E: '1', KORVANO_USER_DATA_DIR: '/d' } }, false, ''],
  [{ isPackaged: true, devBuild: true, env: { KORVANO_E2E: '1', KORVANO_USER_DATA_DIR: '/d' } }, false, '/d'],
])('the launch %j is driven by tests: %s', (launch, isE2E, userDataDirOverride) => {
  expect(resolveE2eMode(launch)).toEqual({ isE2E, userDataDirOverride });
});

test('the data layout is made once and a second data folder gets a bridge of its own', () => {
  const linux = { getUserDataFolder: () => join(folder, 'data'), platform: 'linux' } as const;
  const paths = createAppPaths(linux, { devBuild: false });
  writeFileSync(paths.documentsFile, '[1]');
  writeFileSync(paths.reminderChannelCredentialsFile, '{"password":"readable"}');
  const folders = [join(folder, 'data'), paths.rootDir, paths.vaultDir];
  for (const path of folders) chmodSync(path, 0o755);
  vi.stubEnv('KORVANO_USER_DATA_DIR', '/elsewhere');
  expect(createAppPaths(linux, { devBuild: false })).toEqual(paths);
  expect(readFileSync(paths.documentsFile, 'utf8')).toBe('[1]');
  expect(existsSync(paths.reminderChannelCredentialsFile)).toBe(false);
  expect(existsSync(paths.readerTempDir)).toBe(true);
  expect(folders.map((path) => statSync(path).mode & 0o777)).toEqual([0o700, 0o700, 0o700]);

  expect(createAppPaths(linux, { devBuild: true }).browserBridgeSocketPath).toMatch(
    /-bridge-[0-9a-f]{8}\.sock$/,
  );
  const windows = createAppPaths({ ...linux, platform: 'win32' }, { devBuild: false });
  expect(windows.browserBridgeSocketPath).toBe('\\\\.\\pipe\\korvano-browser-bridge');
});

test('a rename waits while another program holds the file, and gives up on any other error', () => {
  const failing = (code: string, times: number) => {
    let attempts = 0;
    const renameSync = () => {
      attempts += 1;
      if (attempts <= times) throw Object.assign(new Error(code), { code });
    };
    return { renameSync, attempts: () => attempts };
  };
  const busy = failing('EBUSY', 2);
  renameWithRetry('a', 'b', busy);
  expect(busy.attempts()).toBe(3);
  const held = failing('EPERM', 9);
  expect(() => renameWithRetry('a', 'b', held)).toThrow('EPERM');
  expect(held.attempts()).toBe(6);
  const missing = failing('ENOENT', 1);
  expect(() => renameWithRetry('a', 'b', missing)).toThrow('ENOENT');
  expect(missing.attempts()).toBe(1);
});

test('a packed path leads to its unpacked copy when there is one', () => {
  const copy = join(folder, 'app.asar.unpacked', 'host.js');
  mkdirSync(join(folder, 'app.asar.unpacked'));
  writeFileSync(copy, '');
  expect(resolveUnpacked(join(folder, 'app.asar', 'host.js'))).toBe(copy);
  expect(resolveUnpacked(join(folder, 'app.asar', 'other.js'))).toBe(join(folder, 'app.asar', 'other.js'));
  expect(resolveUnpacked(undefined)).toBe('');
});

test.each([
  ['mailto:SUPPORT@korvano.app?subject=Help', true],
  ['mailto:support%40korvano.app', true],
  ['mailto:support@korvano.app.example', false],
  ['mailto:support@korvano.app,other@example.com', false],
  ['mailto:%E0%A4%A', false],
  ['https://korvano.app/support/', true],
  ['https://korvano.app:443/terms.html?x=1#anchor', true],
  ['https://korvano.app/support/other', false],
  ['https://korvano.app/supporting', false],
  ['https://korvano.app:8443/support', false],
  ['https://person@korvano.app/support', false],
  ['http://korvano.app/support', false],
  ['https://korvano.app.example/support', false],
  ['https://accounts.google.com/o/oauth2?x=1', true],
  [trackingAddress('USPS Priority Mail', '9400 1000-0000') ?? '', true],
  [trackingAddress('FedEx', '123456') ?? '', true],
  ['https://tools.usps.com/go/other?tLabels=123456', false],
  [trackingAddress('A friend', '123456') ?? '', false],
  [trackingAddress('UPS', 'a letter & more') ?? '', false],
  ['file:///etc/passwd', false],
  ['no address', false],
])('the outside address %s may be opened: %s', (address, isAllowed) => {
  expect(isAllowedExternalUrl(address)).toBe(isAllowed);
});

test.each([
  ['http://localhost:3000/', 'http://localhost:3000'],
  ['http://localhost:5173@other.example', 'http://localhost:5173'],
  ['https://localhost:3000', 'http://localhost:5173'],
  ['http://other.example:3000', 'http://localhost:5173'],
  ['http://127.0.0.1:123456', 'http://localhost:5173'],
])('KORVANO_DEV_SERVER_URL %s gives %s', (given, used) => {
  expect(devServerUrl({ KORVANO_DEV_SERVER_URL: given })).toBe(used);
});
