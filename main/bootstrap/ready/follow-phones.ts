import { isMobileCompanionEnabled } from '../../config/feature-flags.ts';
import { vaultReceivedNotice } from '../../notifications/adoption-notices.ts';
import { setRefusalLog } from '../../services/mobile-sync/tell-refusal.ts';
import type { Services } from '../build-steps.ts';

/** The page hears of what phones do, and the network of which phones there are. */
export function followPhones({
  backupService,
  diagnosticLog,
  mainWindow,
  mobileSyncService,
  notificationService,
  phoneLink,
  vaultAdoptionService,
}: Services): void {
  if (!isMobileCompanionEnabled()) return;
  setRefusalLog((line) => diagnosticLog.info(line));
  mobileSyncService.setDataChangedListener((change) => {
    if (change.kind === 'documents' || change.kind === 'credentials') backupService.noteChange();
    mainWindow.send('mobile-sync:data-changed', change);
    if (change.kind === 'pairing-progress' && change.stage === 'received' && change.replaced) {
      const waiting = vaultAdoptionService.readPendingAdoption();
      if (waiting) notificationService.notify(vaultReceivedNotice(waiting), { respectSettings: false });
    }
    if (change.kind !== 'devices') return;
    try {
      phoneLink.advertise();
    } catch (error) {
      console.warn('[mobile-sync] mDNS refresh after device change failed:', (error as Error).message);
    }
  });
}
