/** What the focused element of the page can do now. */
export interface EditState {
  readonly canUndo: boolean;
  readonly canRedo: boolean;
  readonly canCut: boolean;
  readonly canCopy: boolean;
  readonly canPaste: boolean;
  readonly canDelete: boolean;
  readonly canSelectAll: boolean;
}

/** The standard items whose label, shortcut and behaviour the platform supplies. */
export type MenuRole =
  | 'about'
  | 'services'
  | 'hide'
  | 'hideOthers'
  | 'unhide'
  | 'quit'
  | 'close'
  | 'undo'
  | 'redo'
  | 'cut'
  | 'copy'
  | 'paste'
  | 'pasteAndMatchStyle'
  | 'delete'
  | 'selectAll'
  | 'speech'
  | 'togglefullscreen'
  | 'minimize'
  | 'zoom'
  | 'front'
  | 'reload'
  | 'forceReload'
  | 'toggleDevTools';

export type MenuItem =
  | { readonly type: 'separator' }
  | { readonly role: MenuRole; readonly enabled?: boolean }
  | {
      readonly label: string;
      readonly accelerator?: string;
      readonly enabled: boolean;
      readonly visible: boolean;
      readonly click: () => void;
    };

export interface TopLevelMenu {
  readonly label: string;
  readonly role?: 'windowMenu' | 'help';
  readonly submenu: readonly MenuItem[];
}

export interface MenuBar {
  /** Replaces the whole application menu. */
  setApplicationMenu(template: readonly TopLevelMenu[]): void;
}
