import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { getBridge } from '../api/bridge.ts';
import type { ThemeSource } from '../api/korvano.ts';

export interface Theme {
  /** What the person chose; `light` until their settings could be read. */
  theme: ThemeSource;
  /** What the page shows now. */
  colorScheme: 'light' | 'dark';
  /** Shows a theme in the page and in the window's frame. Storing the choice is the caller's part. */
  applyTheme(theme: unknown): void;
  /** Reads the stored theme again: the settings open with the vault. */
  reloadTheme(): Promise<void>;
}

const ThemeContext = createContext<Theme | null>(null);

export function useTheme(): Theme {
  const theme = useContext(ThemeContext);
  if (!theme) throw new Error('useTheme needs a ThemeProvider above it.');
  return theme;
}

function normalizeTheme(value: unknown): ThemeSource {
  return value === 'dark' || value === 'system' ? value : 'light';
}

const darkSystem = () => matchMedia('(prefers-color-scheme: dark)');

export function ThemeProvider({ children }: { children: ReactNode }) {
  const [theme, setTheme] = useState<ThemeSource>('light');
  const [isSystemDark, setSystemDark] = useState(() => darkSystem().matches);
  const colorScheme = theme === 'dark' || (theme === 'system' && isSystemDark) ? 'dark' : 'light';

  useEffect(() => {
    const system = darkSystem();
    const follow = () => setSystemDark(system.matches);
    system.addEventListener('change', follow);
    return () => system.removeEventListener('change', follow);
  }, []);

  useEffect(() => {
    document.documentElement.dataset['colorScheme'] = colorScheme;
  }, [colorScheme]);

  const applyTheme = useCallback((value: unknown) => {
    const next = normalizeTheme(value);
    setTheme(next);
    // The page's theme holds whatever becomes of the frame's.
    void callBridge((bridge) => bridge.appearance.setNativeTheme(next));
  }, []);

  const reloadTheme = useCallback(() => readTheme().then(applyTheme), [applyTheme]);

  useEffect(() => {
    void readTheme().then(applyTheme);
  }, [applyTheme]);

  const value = useMemo(
    () => ({ theme, colorScheme, applyTheme, reloadTheme }) as const,
    [theme, colorScheme, applyTheme, reloadTheme],
  );
  return <ThemeContext value={value}>{children}</ThemeContext>;
}

async function readTheme(): Promise<unknown> {
  const settings = await callBridge((bridge) => bridge.settings.getAll());
  return (settings?.['appearance'] as { theme?: unknown } | undefined)?.theme;
}

async function callBridge<Answer>(
  call: (bridge: ReturnType<typeof getBridge>) => Promise<Answer>,
): Promise<Answer | undefined> {
  try {
    return await call(getBridge());
  } catch {
    return undefined;
  }
}
