import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../../shared/run-action.ts';
import { describeImportResult } from './describe-import-result.ts';
import { describeDriveFailure } from './drive-words.ts';

const NOTHING_ELSE = { failed: [], notFiled: [], blocked: false };

/** Whether papers can come in from Google Drive, which some builds cannot offer, the panel for it, and the import. */
export function useDriveOffer({
  setError,
  setStatus,
}: Record<'setError' | 'setStatus', (message: string) => void>) {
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
    actions: {
      openDriveImport: () => setOpen(true),
      closeDriveImport: () => setOpen(false),
      /** Nobody has to wait for its end. What doesn't come is told above the documents, with the reason. */
      importFromDrive: (fileIds: readonly string[]) =>
        void runAction({
          fallbackError: 'Could not import from Google Drive.',
          setError: (message) => setError(describeDriveFailure(message, '')),
          action: async () => {
            const { imported, skipped } = await getBridge().drive.importFiles(fileIds);
            setStatus(describeImportResult({ ...NOTHING_ELSE, imported, skipped }));
          },
        }),
    },
  };
}
