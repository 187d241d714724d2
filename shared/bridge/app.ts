import type { Subscribe } from './subscribe.ts';
import type { AutoUpdateState, ManualDownload, UpdateCheckResult } from './updates.ts';

export const EDIT_STATE_FLAGS = [
  'canUndo',
  'canRedo',
  'canCut',
  'canCopy',
  'canPaste',
  'canDelete',
  'canSelectAll',
] as const;

/** What the focused element of the page can do now. */
export type MenuEditState = Readonly<Record<(typeof EDIT_STATE_FLAGS)[number], boolean>>;

/** The commands of the application menu that the page carries out. */
export const PAGE_MENU_COMMANDS = ['import-documents', 'lock-vault', 'open-help'] as const;
export type PageMenuCommand = (typeof PAGE_MENU_COMMANDS)[number];

/** A screen that a `korvano://` address selects. */
export interface DeepLinkTarget {
  readonly route: 'settings' | 'unlock' | 'vault';
  readonly section: 'autofill' | null;
}

export interface AppApi {
  /** Tells the Edit menu what the focused element can do; gets no reply. */
  setMenuEditState(state: MenuEditState): void;
  readonly onMenuCommand: Subscribe<PageMenuCommand>;
  readonly onDeepLink: Subscribe<DeepLinkTarget>;
  /** Comes before the vault locks by itself and before the end: what is typed and not sent yet goes out now. */
  readonly onCollectTyping: Subscribe<void>;
  /** Looks for a newer release, and starts to download one. */
  checkForUpdates(): Promise<UpdateCheckResult>;
  /** Tries a failed download once more. */
  downloadUpdate(): Promise<void>;
  /** Quits, installs what was downloaded, and starts again. */
  installUpdate(): Promise<void>;
  /** Opens the installer in the browser, for a computer on which updates fail. */
  openManualDownload(): Promise<ManualDownload>;
  getUpdateState(): Promise<AutoUpdateState>;
  readonly onUpdateState: Subscribe<AutoUpdateState>;
}
