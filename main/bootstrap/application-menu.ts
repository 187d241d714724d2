import type { EditState, MenuBar, MenuItem, TopLevelMenu } from '@korvano/platform/menu.ts';
import { EDIT_STATE_FLAGS } from '@korvano/shared/bridge/app.ts';

export const APPLICATION_MENU_COMMANDS = {
  IMPORT_DOCUMENTS: 'import-documents',
  LOCK_VAULT: 'lock-vault',
  OPEN_HELP: 'open-help',
  ZOOM_IN: 'zoom-in',
  ZOOM_OUT: 'zoom-out',
  ZOOM_RESET: 'zoom-reset',
} as const;
export type MenuCommand = (typeof APPLICATION_MENU_COMMANDS)[keyof typeof APPLICATION_MENU_COMMANDS];

export const EMPTY_EDIT_STATE = normalizeEditState(undefined);

export interface ApplicationMenuController {
  /** Shows the menu; the vault is locked unless said otherwise. */
  install(initiallyUnlocked?: boolean): void;
  setVaultUnlocked(isUnlocked: boolean): void;
  /** Takes what the page says its focused element can do, in any shape. */
  setEditState(value: unknown): void;
}

interface MenuOptions {
  platform?: NodeJS.Platform;
  developerBuild?: boolean;
  productName?: string;
  onCommand?: (command: MenuCommand) => void;
}

const SEPARATOR: MenuItem = { type: 'separator' };

/** Only a flag that is exactly true enables anything. */
export function normalizeEditState(value: unknown): EditState {
  const given = (value ?? {}) as Partial<Record<string, unknown>>;
  const flags = EDIT_STATE_FLAGS.map((flag) => [flag, given[flag] === true]);
  return Object.freeze(Object.fromEntries(flags) as EditState);
}

export function buildApplicationMenuTemplate({
  platform = process.platform,
  developerBuild = false,
  productName = 'Korvano',
  onCommand = () => {},
  isUnlocked,
  editState = EMPTY_EDIT_STATE,
}: MenuOptions & { isUnlocked: boolean; editState?: EditState }): TopLevelMenu[] {
  const isMac = platform === 'darwin';
  const command = (label: string, name: MenuCommand, state: Partial<MenuItem> = {}): MenuItem => ({
    label,
    enabled: true,
    visible: true,
    ...state,
    click: () => onCommand(name),
  });
  const { IMPORT_DOCUMENTS, LOCK_VAULT, OPEN_HELP, ZOOM_IN, ZOOM_OUT, ZOOM_RESET } =
    APPLICATION_MENU_COMMANDS;

  const application: TopLevelMenu = {
    label: productName,
    submenu: [
      { role: 'about' },
      SEPARATOR,
      { role: 'services' },
      SEPARATOR,
      { role: 'hide' },
      { role: 'hideOthers' },
      { role: 'unhide' },
      SEPARATOR,
      { role: 'quit' },
    ],
  };
  const file: TopLevelMenu = {
    label: 'File',
    submenu: [
      command('Import Documents…', IMPORT_DOCUMENTS, { enabled: isUnlocked }),
      SEPARATOR,
      command('Lock Vault', LOCK_VAULT, { enabled: isUnlocked, accelerator: 'CmdOrCtrl+L' }),
      SEPARATOR,
      { role: 'close' },
    ],
  };
  const edit: TopLevelMenu = {
    label: 'Edit',
    submenu: [
      { role: 'undo', enabled: editState.canUndo },
      { role: 'redo', enabled: editState.canRedo },
      SEPARATOR,
      { role: 'cut', enabled: editState.canCut },
      { role: 'copy', enabled: editState.canCopy },
      { role: 'paste', enabled: editState.canPaste },
      { role: 'pasteAndMatchStyle', enabled: editState.canPaste },
      { role: 'delete', enabled: editState.canDelete },
      { role: 'selectAll', enabled: editState.canSelectAll },
      ...(isMac ? [SEPARATOR, { role: 'speech' } as const] : []),
    ],
  };
  const view: TopLevelMenu = {
    label: 'View',
    submenu: [
      command('Actual Size', ZOOM_RESET, { accelerator: 'CmdOrCtrl+0' }),
      command('Zoom In', ZOOM_IN, { accelerator: 'CmdOrCtrl+Plus' }),
      // The equals key zooms in too, while the menu shows a single item.
      command('Zoom In', ZOOM_IN, { accelerator: 'CmdOrCtrl+=', visible: false }),
      command('Zoom Out', ZOOM_OUT, { accelerator: 'CmdOrCtrl+-' }),
      SEPARATOR,
      { role: 'togglefullscreen' },
    ],
  };
  const window: TopLevelMenu = {
    label: 'Window',
    role: 'windowMenu',
    submenu: isMac
      ? [{ role: 'minimize' }, { role: 'zoom' }, SEPARATOR, { role: 'front' }]
      : [{ role: 'minimize' }, { role: 'close' }],
  };
  const help: TopLevelMenu = {
    label: 'Help',
    role: 'help',
    submenu: [command(`${productName} Help`, OPEN_HELP, { enabled: isUnlocked })],
  };
  const developer: TopLevelMenu = {
    label: 'Developer',
    submenu: [{ role: 'reload' }, { role: 'forceReload' }, { role: 'toggleDevTools' }],
  };
  return [
    ...(isMac ? [application] : []),
    file,
    edit,
    view,
    window,
    help,
    ...(developerBuild ? [developer] : []),
  ];
}

/** Keeps the menu in step with the vault's lock and the page's focused element. */
export function createApplicationMenuController({
  menuBar,
  ...options
}: MenuOptions & { menuBar: MenuBar }): ApplicationMenuController {
  let isUnlocked = false;
  let editState = EMPTY_EDIT_STATE;
  const rebuild = (): void =>
    menuBar.setApplicationMenu(buildApplicationMenuTemplate({ ...options, isUnlocked, editState }));

  return Object.freeze({
    install(initiallyUnlocked = false) {
      isUnlocked = initiallyUnlocked;
      rebuild();
    },
    setVaultUnlocked(next: boolean) {
      if (next === isUnlocked) return;
      isUnlocked = next;
      rebuild();
    },
    setEditState(value: unknown) {
      const next = normalizeEditState(value);
      if (EDIT_STATE_FLAGS.every((flag) => next[flag] === editState[flag])) return;
      editState = next;
      rebuild();
    },
  });
}
