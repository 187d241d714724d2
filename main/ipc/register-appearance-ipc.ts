import { applyNativeThemeSource, windowBackgroundColorForTheme } from '../config/app-appearance.ts';
import { ORDINARY_CHANNEL } from './channel-contract.ts';
import { defineRegistrar } from './define-registrar.ts';

/** The page's theme reaches the window's frame. Never fails, so that a theme switch in the page never does. */
export const registerAppearanceIpc = defineRegistrar(
  ['nativeTheme', 'mainWindow'],
  [
    {
      ...ORDINARY_CHANNEL,
      channels: ['appearance:set-native-theme'],
      area: 'appearance',
      operation: 'set-native-window-chrome-theme',
      sensitivity: 'none',
      vaultState: 'allowed-while-locked',
      inputValidation: 'strict-allowlist-light-dark-system',
      fileSystem: 'none',
      notes:
        "Keeps the window's frame and background in step with the page's theme. " +
        'Anything but light, dark or system is dropped.',
    },
  ],
  ({ nativeTheme, mainWindow }) => ({
    'appearance:set-native-theme': (_event, theme) => {
      const themeSource = applyNativeThemeSource(nativeTheme, theme);
      if (!themeSource) return { applied: false, themeSource: nativeTheme.getSource() };
      mainWindow.current()?.setBackgroundColor(windowBackgroundColorForTheme(themeSource));
      return { applied: true, themeSource };
    },
  }),
);
