import type { Services } from '../build-steps.ts';
import { createServices } from '../create-services.ts';
import type { Foundation } from '../foundation.ts';

/** The main process over a data folder, without its window: nobody looks at it, and no keyring is asked. */
export function servicesWithoutWindow(folder: string): Services {
  return createServices({
    application: {
      name: 'Korvano',
      version: '0.0.0',
      platform: process.platform,
      isPackaged: false,
      installFolder: process.cwd(),
      launchArguments: [],
      getUserDataFolder: () => folder,
      makePrivateFolder: () => folder,
      on: () => {},
    },
    secureStorage: { isAvailable: () => false },
    menuBar: { setApplicationMenu: () => {} },
    clipboard: {},
    notifications: {},
    opener: {},
    nativeTheme: {},
    diagnosticLog: { error: () => {}, warn: () => {}, info: () => {} },
    loginItems: { isSupported: () => false },
    launchMode: { isE2E: true },
    firstWindow: undefined,
  } as unknown as Foundation);
}
