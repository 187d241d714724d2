import type { DriveConnection, DriveFile } from '@korvano/shared/bridge/drive.ts';
import { useEffect, useState } from 'react';
import { getBridge } from '../../../api/bridge.ts';
import { runAction } from '../../shared/run-action.ts';
import { describeDriveFailure } from './drive-words.ts';

type Activity = '' | 'connect' | 'disconnect' | 'choose';

/** From the connection in the browser to the choice of files. */
export function useDriveImport() {
  const [connection, setConnection] = useState<DriveConnection | null>(null);
  const [connectionChecked, setChecked] = useState(false);
  const [activity, setActivity] = useState<Activity>('');
  const [error, setError] = useState('');
  const [files, setFiles] = useState<readonly DriveFile[]>([]);
  const [selectedIds, setSelectedIds] = useState<ReadonlySet<string>>(new Set());
  const previews = usePreviews(files);

  const checkConnection = async () => {
    setConnection(await getBridge().drive.getStatus());
  };
  useEffect(() => {
    void getBridge()
      .drive.getStatus()
      .then(setConnection, () => {})
      .then(() => setChecked(true));
    // Nobody waits for the choice any more.
    return cancelChoice;
  }, []);

  const run = (what: Activity, fallbackError: string, action: () => Promise<unknown>) =>
    runAction({
      action,
      fallbackError,
      before: () => {
        setActivity(what);
        setError('');
      },
      after: () => setActivity(''),
      onError: (failure) => {
        setError(describeDriveFailure(failure, fallbackError));
        // The connection may have ended with it.
        void checkConnection().catch(() => {});
      },
    });

  const chosenIds = files.map(({ id }) => id).filter((id) => selectedIds.has(id));
  return {
    state: {
      connection,
      connectionChecked,
      activity,
      error,
      files,
      selectedIds,
      previews,
    },
    vm: { chosenIds },
    actions: {
      connect: () =>
        run('connect', 'Could not connect Google Drive.', async () =>
          setConnection(await getBridge().drive.connect()),
        ),
      disconnect: () =>
        run('disconnect', 'Could not disconnect Google Drive.', async () => {
          await getBridge().drive.disconnect();
          setFiles([]);
          await checkConnection();
        }),
      choose: () =>
        run('choose', 'Could not open Google Drive.', async () => {
          const choice = await getBridge().drive.chooseFilesWithPicker();
          if (choice.files.length === 0) return;
          setFiles(choice.files);
          setSelectedIds(new Set(choice.files.map(({ id }) => id)));
        }),
      cancelChoice,
      toggleSelected: (fileId: string) =>
        setSelectedIds((known) => {
          const next = new Set(known);
          if (!next.delete(fileId)) next.add(fileId);
          return next;
        }),
    },
  };
}

/** A locked vault has ended the choice by itself. */
const cancelChoice = () =>
  void getBridge()
    .drive.cancelPickerSelection()
    .catch(() => {});

/** The pictures that Drive has of the files, as they come. */
function usePreviews(files: readonly DriveFile[]): ReadonlyMap<string, string> {
  const [previews, setPreviews] = useState<ReadonlyMap<string, string>>(new Map());
  useEffect(() => {
    let isShown = true;
    const load = async () => {
      for (const { id } of files) {
        if (!isShown) return;
        const preview = await getBridge()
          .drive.getFilePreview(id)
          .catch(() => null);
        const url = preview?.thumbnailDataUrl;
        if (url && isShown) setPreviews((known) => new Map(known).set(id, url));
      }
    };
    void load();
    return () => {
      isShown = false;
    };
  }, [files]);
  return previews;
}
