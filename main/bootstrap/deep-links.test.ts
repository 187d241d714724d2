import { expect, test, vi } from 'vitest';
import { DeepLinkRouter, deepLinkFromArgv, parseDeepLink } from './deep-links.ts';
import type { MainWindow } from './main-window.ts';

const AUTOFILL = { route: 'settings', section: 'autofill' };
const VAULT = { route: 'vault', section: null } as const;

test.each([
  ['korvano://settings/autofill', AUTOFILL],
  ['KORVANO://Settings/Autofill', AUTOFILL],
  ['korvano://settings//autofill/', AUTOFILL],
  ['korvano://settings/autofill?x=1#top', AUTOFILL],
  ['korvano://vault/', VAULT],
  ['korvano://settings:99/autofill', null],
  ['korvano://unlock-vault', null],
  ['korvano://export', null],
  ['https://vault', null],
  ['', null],
  [7, null],
])('the address %j selects %j', (address, target) => {
  expect(parseDeepLink(address)).toEqual(target);
});

test('the first argument of our scheme decides', () => {
  expect(deepLinkFromArgv(['--flag', 'C:\\file', 'korvano://vault', 'korvano://settings'])).toEqual(VAULT);
  expect(deepLinkFromArgv(['korvano://export', 'korvano://vault'])).toBeNull();
  expect(deepLinkFromArgv(['KORVANO://vault'])).toBeNull();
});

test('of the links that come before the window only the latest is kept', () => {
  const send = vi.fn();
  const mainWindow = { ensure() {}, reveal() {}, send } as unknown as MainWindow;
  const router = new DeepLinkRouter();
  router.route({ route: 'unlock', section: null });
  router.route(VAULT);
  router.route(null);
  router.open(mainWindow);
  router.route({ route: 'settings', section: null });
  expect(send.mock.calls).toEqual([
    ['app:deep-link', VAULT],
    ['app:deep-link', { route: 'settings', section: null }],
  ]);
});
