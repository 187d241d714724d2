import type { DriveImportState } from '@korvano/shared/bridge/drive.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';

/**
 * The import from Google Drive that runs, whoever started it, and the papers that none has brought yet. An account that is not
 * connected any more is connected by `openDriveImport`.
 */
export function useMissingFromDrive(openDriveImport: () => void) {
  const [state, setState] = useState<DriveImportState>({ progress: null, missing: [] });
  useEffect(() => {
    const load = () => void loadState().then(setState, () => {});
    load();
    return getBridge().drive.onImportProgress((progress) =>
      progress ? setState({ progress, missing: [] }) : load(),
    );
  }, []);

  const fileIds = state.missing.map(({ fileId }) => fileId);
  return {
    state,
    actions: {
      stop: () => void getBridge().drive.stopImport(),
      importAgain: async () => {
        const { connected } = await getBridge().drive.getStatus(false);
        // What failed before may hold up the others.
        if (connected) startDriveImport(fileIds.toReversed());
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
