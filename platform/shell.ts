import type { Application } from './application.ts';
import type { ChannelRegistry } from './channels.ts';
import type { Clipboard } from './clipboard.ts';
import type { Dialogs } from './dialogs.ts';
import type { LoginItems } from './login-item.ts';
import type { MemoryView, MemoryViewOptions } from './memory-view.ts';
import type { MenuBar } from './menu.ts';
import type { NativeTheme } from './native-theme.ts';
import type { SystemNotifications } from './notifications.ts';
import type { Opener } from './opener.ts';
import type { PowerMonitor } from './power-monitor.ts';
import type { Keyring } from './secure-storage.ts';
import type { ShareSheet } from './share-sheet.ts';
import type { ApplicationWindow, WindowFactory } from './window.ts';

/** Everything the application asks of the computer's desktop, one small interface for each ability. */
export interface Shell {
  readonly application: Application;
  readonly windows: WindowFactory;
  readonly channels: ChannelRegistry;
  readonly dialogs: Dialogs;
  readonly menuBar: MenuBar;
  readonly nativeTheme: NativeTheme;
  readonly powerMonitor: PowerMonitor;
  readonly secureStorage: Keyring;
  readonly notifications: SystemNotifications;
  readonly clipboard: Clipboard;
  readonly loginItems: LoginItems;
  readonly opener: Opener;
  /** Absent where the computer has none. */
  readonly shareSheet?: ShareSheet;
  openMemoryView(window: ApplicationWindow, options: MemoryViewOptions): MemoryView;
}
