import { THEME_SOURCES, type ThemeSource } from '@korvano/shared/bridge/appearance.ts';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { getBridge } from '../api/bridge.ts';
import { readStored, writeStored } from '../api/device-storage.ts';

export interface Theme {
  /** What the person chose; until that is known the page follows its window. */
  theme: ThemeSource;
  /** What the page shows now. */
  colorScheme: 'light' | 'dark';
  /** Shows a theme in the page and in the window's frame; a value that is no theme counts as `light`. */
  applyTheme: (theme: unknown) => void;
}

/** The vault keeps the choice; this copy serves the screens before it is open. */
const THEME_KEY = 'korvano.theme';

const ThemeContext = createContext<Theme | null>(null);

export function useTheme(): Theme {
  const theme = useContext(ThemeContext);
  if (!theme) throw new Error('useTheme needs a ThemeProvider above it.');
  return theme;
}

const windowPrefersDark = () => matchMedia('(prefers-color-scheme: dark)');

export function ThemeProvider({ children }: { children: ReactNode }) {
  const [theme, setTheme] = useState<ThemeSource>(() => themeOf(readStored(THEME_KEY)) ?? 'system');
  const [isWindowDark, setWindowDark] = useState(() => windowPrefersDark().matches);
  const colorScheme = theme === 'dark' || (theme === 'system' && isWindowDark) ? 'dark' : 'light';

  useEffect(() => {
    const preference = windowPrefersDark();
    const follow = () => setWindowDark(preference.matches);
    preference.addEventListener('change', follow);
    return () => preference.removeEventListener('change', follow);
  }, []);

  useEffect(() => {
    document.documentElement.dataset['colorScheme'] = colorScheme;
  }, [colorScheme]);

  const applyTheme = useCallback((value: unknown) => {
    const next = themeOf(value) ?? 'light';
    setTheme(next);
    writeStored(THEME_KEY, next);
    showInFrame(next);
  }, []);

  // The window opened before it could know the choice.
  useEffect(() => {
    const kept = themeOf(readStored(THEME_KEY));
    if (kept) showInFrame(kept);
  }, []);

  const value = useMemo(
    () => ({ theme, colorScheme, applyTheme }) as const,
    [theme, colorScheme, applyTheme],
  );
  return <ThemeContext value={value}>{children}</ThemeContext>;
}

/** The page's theme holds whatever becomes of the frame's. */
function showInFrame(theme: ThemeSource): void {
  getBridge()
    .appearance.setNativeTheme(theme)
    .catch(() => {});
}

const themeOf = (value: unknown) => THEME_SOURCES.find((source) => source === value);

/** Shows the theme that the vault keeps, from the moment it is open. */
export function useStoredTheme(isUnlocked: boolean): void {
  const { applyTheme } = useTheme();
  useEffect(() => {
    if (!isUnlocked) return;
    getBridge()
      .settings.getAll()
      .then(
        ({ appearance }) => applyTheme(appearance.theme),
        () => {},
      );
  }, [isUnlocked, applyTheme]);
}
