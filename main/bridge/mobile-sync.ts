import type { MobileSyncApi } from '@korvano/shared/bridge/mobile-sync.ts';
import { defineNamespace, event } from './define-namespace.ts';

export const mobileSync = defineNamespace<MobileSyncApi>()({
  onDataChanged: event('mobile-sync:data-changed'),
});
