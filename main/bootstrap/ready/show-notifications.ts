import type { Services } from '../build-steps.ts';
import { resolveAppIconPath } from '../create-window.ts';

/** Brings notifications to the desktop, and from there to the screens that they lead to. */
export function showNotifications({
  analyticsService,
  application,
  authService,
  mainWindow,
  notifications,
  notificationService,
}: Services): void {
  const iconPath = resolveAppIconPath(application);
  notificationService.setDesktopBridge({
    notifications,
    ...(iconPath && { iconPath }),
    // It names papers; after an unlock the page asks by itself.
    onChanged(summary) {
      if (authService.isUnlocked()) mainWindow.send('notifications:changed', summary);
    },
    onActivate({ id, route, type }) {
      analyticsService.track('notification_opened', { kind: type });
      mainWindow.ensure();
      mainWindow.reveal();
      mainWindow.sendWhenLoaded('notifications:route', { id, route: route ?? '/alerts' });
    },
  });
}
