export const THEME_SOURCES = ['light', 'dark', 'system'] as const;
export type ThemeSource = (typeof THEME_SOURCES)[number];

export interface AppearanceApi {
  /** Puts the window's frame into the page's theme; a value that is no theme changes nothing. */
  setNativeTheme(theme: ThemeSource): Promise<{ applied: boolean; themeSource: ThemeSource }>;
}
