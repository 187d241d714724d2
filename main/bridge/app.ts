import { type AppApi, PAGE_MENU_COMMANDS } from '@korvano/shared/bridge/app.ts';
import { defineNamespace, event, request, send } from './define-namespace.ts';

export const app = defineNamespace<AppApi>()({
  setMenuEditState: send('menu:edit-state', 'state'),
  onMenuCommand: event('menu:command', { only: PAGE_MENU_COMMANDS, waitsForListener: true }),
  onDeepLink: event('app:deep-link', { waitsForListener: true }),
  onCollectTyping: event('app:collect-typing'),
  checkForUpdates: request('app:check-for-updates'),
  downloadUpdate: request('app:download-update'),
  installUpdate: request('app:install-update'),
  openManualDownload: request('app:open-manual-download'),
  getUpdateState: request('app:get-update-state'),
  onUpdateState: event('app:update-state'),
});
