import type { NativeTheme, ThemeSource } from '@korvano/platform/native-theme.ts';
import { THEME_SOURCES } from '@korvano/shared/bridge/appearance.ts';

export const NATIVE_THEME_SOURCES: readonly ThemeSource[] = THEME_SOURCES;
export const LIGHT_WINDOW_BACKGROUND = '#e9e9e9';
export const DARK_WINDOW_BACKGROUND = '#111111';

/** The part of the stored settings that the window's frame follows. */
export interface AppearanceSettings {
  getAll(): { appearance: { theme: unknown } };
}

export function normalizeThemeSource(value: unknown): ThemeSource | undefined {
  if (typeof value !== 'string') return undefined;
  const theme = value.trim().toLowerCase();
  return NATIVE_THEME_SOURCES.find((source) => source === theme);
}

/** What lies behind the page before its first paint and while it is resized. */
export function windowBackgroundColorForTheme(value: unknown): string {
  return normalizeThemeSource(value) === 'light' ? LIGHT_WINDOW_BACKGROUND : DARK_WINDOW_BACKGROUND;
}

/** Returns the theme now in force; a value that is no theme changes nothing and gives nothing. */
export function applyNativeThemeSource(nativeTheme: NativeTheme, value: unknown): ThemeSource | undefined {
  const theme = normalizeThemeSource(value);
  if (theme) nativeTheme.setSource(theme);
  return theme;
}

/** Settings that cannot be read give nothing: they never keep a window from opening. */
export function readSettingsTheme(settingsService: AppearanceSettings): ThemeSource | undefined {
  try {
    return normalizeThemeSource(settingsService.getAll().appearance.theme);
  } catch {
    return undefined;
  }
}
