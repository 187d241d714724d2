import { mkdtemp, readdir, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { isDiskFull } from '../../domain/disk-refusal.ts';
import { assertImportableSize } from '../import/importable-files.ts';
import type { DriveFileMetadata, GoogleDriveApiClient } from './api-client.ts';
import { isGoogleDocument, localNameOf } from './file-names.ts';

/** By this name in its path a document's source is known. */
const FOLDER = 'korvano-drive-import-';

const NO_ROOM =
  'This file is too large for the memory of this computer. Download it in your browser and import it from there.';

/** A readable copy, for as long as the import needs it. */
export interface LocalCopy {
  readonly fileId: string;
  readonly fileName: string | null;
  readonly path: string;
  readonly sizeBytes: number;
}

/** Lets `work` fetch files into a folder of its own, which is gone afterwards with all that lies in it. */
export async function withImportFolder<Result>(
  privateFolder: string,
  work: (folder: string) => Promise<Result>,
): Promise<Result> {
  const folder = await mkdtemp(join(privateFolder, FOLDER));
  try {
    return await work(folder);
  } finally {
    await remove(folder);
  }
}

/** Fetches one file. A failure leaves nothing of it. */
export async function fetchCopy(
  api: GoogleDriveApiClient,
  fileId: string,
  folder: string,
  signal: AbortSignal,
): Promise<LocalCopy> {
  const file = await api.getFileMetadata(fileId);
  const asPdf = isGoogleDocument(file.mimeType);
  const expected = asPdf ? null : file.size;
  if (expected !== null) assertSize(expected);
  // Files of the same name lie apart, and so keep it.
  const ownFolder = await mkdtemp(join(folder, 'file-'));
  const path = join(ownFolder, localNameOf(file.name, file.mimeType));
  let sizeBytes = 0;
  const onBytes = (received: number) => {
    assertSize(received);
    sizeBytes = received;
  };
  try {
    await api.download(fileId, asPdf, { path, onBytes, signal });
    if (expected !== null && sizeBytes !== expected)
      throw new Error('The download from Google Drive is not complete. Try again.');
  } catch (error) {
    await remove(ownFolder);
    if (!isDiskFull(error)) throw error;
    throw new Error(NO_ROOM, { cause: error });
  }
  return { fileId, fileName: nameOf(file), path, sizeBytes };
}

const nameOf = ({ name }: DriveFileMetadata): string | null => name.trim() || null;

const assertSize = (size: number): void => assertImportableSize({ isFile: () => true, size });

/** Earlier releases kept their copies in the system's temporary folder, where a kill has left them. */
export async function removeLeftOverCopies(): Promise<void> {
  const names = await readdir(tmpdir()).catch(() => []);
  for (const name of names) if (name.startsWith(FOLDER)) await remove(join(tmpdir(), name));
}

/** What can't be removed now goes with the run. */
export const remove = (path: string): Promise<void> =>
  rm(path, { recursive: true, force: true, maxRetries: 3 }).catch(() => {});
