import type { DriveImportState, MissingDriveFile } from '@korvano/shared/bridge/drive.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../../shared/run-action.ts';
import { describeDriveFailure } from './drive-words.ts';

/** The import from Google Drive that runs, whoever started it, and the papers that none has brought yet. */
export function useMissingFromDrive(importFromDrive: (fileIds: readonly string[]) => void) {
  const [{ progress, missing }, setImport] = useState<DriveImportState>({ progress: null, missing: [] });
  /** What the person has to do before they come. */
  const [hint, setHint] = useState('');
  useEffect(() => {
    const load = () => void loadState().then(setImport, () => {});
    load();
    return getBridge().drive.onImportProgress((news) =>
      news ? setImport({ progress: news, missing: [] }) : load(),
    );
  }, []);

  return {
    state: { progress, missing, hint },
    actions: {
      stop: () => void getBridge().drive.stopImport(),
      importAgain: () =>
        runAction({
          fallbackError: 'Could not connect Google Drive.',
          setError: (message) => setHint(describeDriveFailure(message, '')),
          action: async () => {
            const { drive } = getBridge();
            if (!(await drive.getStatus(false)).connected) {
              setHint('Allow the connection in your browser.');
              await drive.connect();
              setHint('');
            }
            // What failed before may hold up the others.
            importFromDrive(missing.map(({ fileId }) => fileId).toReversed());
          },
        }),
      /** Tells whether others are missing still. */
      leaveOut: (files: readonly MissingDriveFile[]) =>
        runAction({
          fallbackError: 'Could not leave them out.',
          setError: setHint,
          action: async () => {
            await getBridge().drive.leaveOut(files.map(({ fileId }) => fileId));
            const state = await loadState();
            setImport(state);
            return state.missing.length > 0;
          },
        }),
    },
  };
}

const loadState = () => getBridge().drive.getImportState();
