export type ThemeSource = 'light' | 'dark' | 'system';

/** The theme of the window's frame, of dialogs and of the page's `prefers-color-scheme`. */
export interface NativeTheme {
  getSource(): ThemeSource;
  setSource(source: ThemeSource): void;
}
