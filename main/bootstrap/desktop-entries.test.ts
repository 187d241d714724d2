import type { LoginItemSettings, LoginItems } from '@korvano/platform/login-item.ts';
import type { TopLevelMenu } from '@korvano/platform/menu.ts';
import { expect, test, vi } from 'vitest';
import { buildApplicationMenuTemplate, createApplicationMenuController } from './application-menu.ts';
import { createAutostart } from './autostart.ts';

const outline = (menus: readonly TopLevelMenu[]) =>
  Object.fromEntries(
    menus.map(({ label, submenu }) => [
      label,
      submenu.map((item) => ('type' in item ? '-' : 'role' in item ? item.role : item.label)).join(' '),
    ]),
  );
const disabled = (menus: readonly TopLevelMenu[]) =>
  menus.flatMap(({ submenu }) =>
    submenu.flatMap((item) => ('label' in item && !item.enabled ? [item.label] : [])),
  );

test('each desktop has its own menus, and only developers have theirs', () => {
  expect(
    outline(buildApplicationMenuTemplate({ platform: 'win32', isUnlocked: true, developerBuild: true })),
  ).toEqual({
    File: 'Import Documents… - Lock Vault - close',
    Edit: 'undo redo - cut copy paste pasteAndMatchStyle delete selectAll',
    View: 'Actual Size Zoom In Zoom In Zoom Out - togglefullscreen',
    Window: 'minimize close',
    Help: 'Korvano Help',
    Developer: 'reload forceReload toggleDevTools',
  });
  const mac = outline(buildApplicationMenuTemplate({ platform: 'darwin', isUnlocked: true }));
  expect(Object.keys(mac)).toEqual(['Korvano', 'File', 'Edit', 'View', 'Window', 'Help']);
  expect([mac['Window'], mac['Edit']?.endsWith('- speech')]).toEqual(['minimize zoom - front', true]);
});

test('the menu is rebuilt when the lock or the edit state changes, and then only', () => {
  const setApplicationMenu = vi.fn<(menus: readonly TopLevelMenu[]) => void>();
  const menu = createApplicationMenuController({ menuBar: { setApplicationMenu } });
  menu.install();
  expect(disabled(setApplicationMenu.mock.lastCall?.[0] ?? [])).toEqual([
    'Import Documents…',
    'Lock Vault',
    'Korvano Help',
  ]);
  menu.setVaultUnlocked(false);
  menu.setEditState({ canCopy: 'true', canPaste: 1, other: true });
  menu.setEditState(null);
  expect(setApplicationMenu).toHaveBeenCalledTimes(1);

  menu.setVaultUnlocked(true);
  menu.setEditState({ canPaste: true });
  expect(setApplicationMenu).toHaveBeenCalledTimes(3);
  const [menus = []] = setApplicationMenu.mock.lastCall ?? [];
  expect(disabled(menus)).toEqual([]);
  const editable = menus.flatMap(({ submenu }) =>
    submenu.flatMap((item) => ('role' in item && item.enabled ? [item.role] : [])),
  );
  expect(editable).toEqual(['paste', 'pasteAndMatchStyle']);
});

const NEVER: LoginItemSettings = { openAtLogin: false, wasOpenedAtLogin: false, wasOpenedAsHidden: false };

function loginItems(knowsServices: boolean, service: Partial<LoginItemSettings> = {}) {
  const set = vi.fn<LoginItems['set']>();
  return {
    isSupported: () => true,
    get(serviceType?: string) {
      if (serviceType && !knowsServices) throw new Error('unknown service type');
      return serviceType ? { ...NEVER, ...service } : NEVER;
    },
    set,
  };
}

test('macOS 13 registers the application itself, which the person may still have to allow', () => {
  const items = loginItems(true, { status: 'requires-approval' });
  const autostart = createAutostart({
    application: { platform: 'darwin', launchArguments: [] },
    loginItems: items,
  });
  const approval = { status: 'requires-approval', requiresApproval: true };
  expect(autostart.enable()).toEqual({ enabled: true, via: 'sm-app-service', ...approval });
  expect(items.set).toHaveBeenCalledWith({ openAtLogin: true, serviceType: 'mainAppService' });
  expect([autostart.isEnabled(), autostart.approvalState(), autostart.wasLaunchedHidden()]).toEqual([
    true,
    approval,
    false,
  ]);
});

test('everywhere else the login item starts the application with a switch', () => {
  const start = (platform: NodeJS.Platform, launchArguments: string[], items = loginItems(false)) => ({
    items,
    autostart: createAutostart({ application: { platform, launchArguments }, loginItems: items }),
  });
  const { items, autostart } = start('win32', ['--hidden']);
  expect(autostart.enable()).toEqual({ enabled: true, via: 'registry-run' });
  expect(items.set).toHaveBeenCalledWith({ openAtLogin: true, openAsHidden: true, arguments: ['--hidden'] });
  expect([autostart.wasLaunchedHidden(), autostart.approvalState()]).toEqual([true, {}]);
  expect(start('darwin', []).autostart.enable().via).toBe('launch-agent');
});
