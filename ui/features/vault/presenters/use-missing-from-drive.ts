import type { DriveImportState } from '@korvano/shared/bridge/drive.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { useLatest } from '../../shared/use-latest.ts';

export interface DriveImportActions {
  readonly reload: () => unknown;
  /** Where the account is connected. */
  readonly openDriveImport: () => void;
}

/** The import from Google Drive that runs, whoever started it, and the papers that none has brought yet. */
export function useMissingFromDrive({ reload, openDriveImport }: DriveImportActions) {
  const [state, setState] = useState<DriveImportState>({ progress: null, missing: [] });
  const latest = useLatest(reload);
  useEffect(() => {
    void loadState().then(setState, () => {});
    return getBridge().drive.onImportProgress((progress) => {
      if (progress) return setState({ progress, missing: [] });
      void loadState().then(setState, () => {});
      void latest.current();
    });
  }, [latest]);

  const fileIds = state.missing.map(({ fileId }) => fileId);
  return {
    state,
    actions: {
      stop: () => void getBridge().drive.stopImport(),
      importAgain: async () => {
        const { connected } = await getBridge().drive.getStatus(false);
        if (connected) startDriveImport(fileIds);
        else openDriveImport();
      },
      leaveOut: async () => {
        await getBridge().drive.leaveOut(fileIds);
        setState(await loadState());
      },
    },
  };
}

const loadState = () => getBridge().drive.getImportState();

/** Nobody waits for its end: what doesn't come is told above the documents, with the reason. */
export const startDriveImport = (fileIds: readonly string[]): void =>
  void getBridge()
    .drive.importFiles(fileIds)
    .catch(() => {});
