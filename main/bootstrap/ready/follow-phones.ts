import { isMobileCompanionEnabled } from '../../config/feature-flags.ts';
import type { Services } from '../build-steps.ts';

/** The page hears of what phones do, and the network of which phones there are. */
export function followPhones({ mainWindow, mobileSyncService, phoneLink }: Services): void {
  if (!isMobileCompanionEnabled()) return;
  mobileSyncService.setDataChangedListener((change) => {
    mainWindow.send('mobile-sync:data-changed', change);
    if (change.kind !== 'devices') return;
    try {
      phoneLink.advertise();
    } catch (error) {
      console.warn('[mobile-sync] mDNS refresh after device change failed:', (error as Error).message);
    }
  });
}
