import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';

/** Whether papers can come in from Google Drive, which some builds cannot offer, and the panel for it. */
export function useDriveOffer() {
  const [isDriveOffered, setOffered] = useState(false);
  const [isDriveImportOpen, setOpen] = useState(false);
  useEffect(
    () =>
      void getBridge()
        .drive.getStatus(false)
        .then(
          ({ available }) => setOffered(available),
          () => {},
        ),
    [],
  );
  return {
    state: { isDriveOffered, isDriveImportOpen },
    actions: { openDriveImport: () => setOpen(true), closeDriveImport: () => setOpen(false) },
  };
}
