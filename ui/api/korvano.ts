/** Removes the subscription that returned it. */
export type Unsubscribe = () => void;

export type ThemeSource = 'light' | 'dark' | 'system';
export type MenuCommand = 'import-documents' | 'lock-vault' | 'open-help';

export interface MenuEditState {
  canUndo: boolean;
  canRedo: boolean;
  canCut: boolean;
  canCopy: boolean;
  canPaste: boolean;
  canDelete: boolean;
  canSelectAll: boolean;
}

export interface DeepLink {
  route: 'settings' | 'unlock' | 'vault';
  section: string | null;
}

/**
 * The one object through which the page reaches the main process: a namespace for each area. Its types grow with
 * the screens that use them. A request fails with the main process's own sentence.
 */
export interface Korvano {
  env: { isDevBuild: boolean };
  /** The path of a dropped file; empty for anything that has none. */
  pathForDroppedFile(file: File): string;
  app: {
    setMenuEditState(state: MenuEditState): void;
    onMenuCommand(callback: (command: MenuCommand) => void): Unsubscribe;
    onDeepLink(callback: (link: DeepLink) => void): Unsubscribe;
  };
  notifications: {
    onRoute(callback: (target: { id: string; route: string }) => void): Unsubscribe;
  };
  appearance: {
    setNativeTheme(theme: ThemeSource): Promise<{ applied: boolean; themeSource?: ThemeSource }>;
  };
  settings: {
    getAll(): Promise<Record<string, unknown>>;
    updateSection(section: string, payload: Record<string, unknown>): Promise<unknown>;
  };
  analytics: {
    track(eventName: string, properties?: Record<string, unknown>): Promise<{ ok: boolean }>;
  };
  /** Present only in an automated run. */
  e2e?: Record<string, (...input: unknown[]) => Promise<unknown>>;
}

declare global {
  var korvano: Korvano | undefined;
}
