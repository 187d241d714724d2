import { randomUUID } from 'node:crypto';
import { mkdir, open, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { MAX_IMPORT_FILE_BYTES } from '../../import/importable-files.ts';
import { removeQuietly } from '../../remove-quietly.ts';
import { writeAt } from '../../write-at.ts';
import { BadRequestError } from '../sync-errors.ts';

export interface StagedUpload {
  readonly pairingId: string;
  /** As the phone names the file. No path is built from it. */
  readonly originalName: string;
  readonly path: string;
}

interface OpenUpload extends StagedUpload {
  /** The stretches of the file that have come. No two of them touch. */
  received: readonly Stretch[];
  /** Settles when everything that came so far is written. */
  written: Promise<unknown>;
}

interface Stretch {
  readonly start: number;
  readonly end: number;
}

const UPLOAD_ID = /^[0-9a-f]{8}(?:-[0-9a-f]{4}){3}-[0-9a-f]{12}$/;

/**
 * Files that phones are sending, each in parts. They lie in one folder, which is emptied whenever the server starts or
 * stops, under names that only this computer chooses.
 */
export class StagedUploads {
  readonly #folder: string;
  readonly #uploads = new Map<string, OpenUpload>();

  constructor(folder: string) {
    this.#folder = folder;
  }

  /** Gives the id under which the phone sends the parts. */
  async begin(pairingId: string, originalName: string): Promise<string> {
    await mkdir(this.#folder, { recursive: true, mode: 0o700 });
    const path = join(this.#folder, randomUUID());
    await (await open(path, 'wx', 0o600)).close();
    const uploadId = randomUUID();
    this.#uploads.set(uploadId, { pairingId, originalName, path, received: [], written: Promise.resolve() });
    return uploadId;
  }

  /** Puts the part in its place. Parts come in any order, and again. */
  async write(pairingId: string, uploadId: string, offset: number, part: Uint8Array): Promise<void> {
    const upload = this.#find(pairingId, uploadId);
    if (offset + part.length > MAX_IMPORT_FILE_BYTES)
      throw new BadRequestError('Upload exceeds maximum size.');
    const writing = upload.written.then(async () => {
      await writePart(upload.path, offset, part);
      upload.received = joined(upload.received, { start: offset, end: offset + part.length });
    });
    upload.written = writing.catch(() => {});
    await writing;
  }

  /** Throws for what can't be an upload's id. */
  assertForm(uploadId: unknown): asserts uploadId is string {
    if (typeof uploadId !== 'string' || !UPLOAD_ID.test(uploadId))
      throw new BadRequestError('Invalid uploadId.');
  }

  /** Throws for an upload that doesn't exist as for another phone's. */
  assertOwn(pairingId: string, uploadId: unknown): asserts uploadId is string {
    this.#find(pairingId, uploadId);
  }

  /**
   * Hands the file to `work`, to which no more parts are added, and removes it afterwards, whatever the outcome. Rejects where
   * a part has not come: the phone sends the file anew.
   */
  async take<Result>(
    pairingId: string,
    uploadId: unknown,
    work: (upload: StagedUpload) => Promise<Result>,
  ): Promise<Result> {
    const upload = this.#find(pairingId, uploadId);
    this.#uploads.delete(String(uploadId));
    try {
      await upload.written;
      if (upload.received.length > 1 || upload.received.some(({ start }) => start > 0))
        throw new Error('A part of the upload is missing.');
      return await work(upload);
    } finally {
      await rm(upload.path, { force: true });
    }
  }

  removeAll(): void {
    this.#uploads.clear();
    removeQuietly(this.#folder, 'mobile-sync');
  }

  #find(pairingId: string, uploadId: unknown): OpenUpload {
    this.assertForm(uploadId);
    const upload = this.#uploads.get(uploadId);
    if (upload?.pairingId !== pairingId) throw new BadRequestError('Unknown uploadId.');
    return upload;
  }
}

function joined(received: readonly Stretch[], part: Stretch): readonly Stretch[] {
  const touches = ({ start, end }: Stretch) => start <= part.end && end >= part.start;
  const whole = received
    .filter(touches)
    .reduce(
      (all, { start, end }) => ({ start: Math.min(all.start, start), end: Math.max(all.end, end) }),
      part,
    );
  return [...received.filter((stretch) => !touches(stretch)), whole];
}

async function writePart(path: string, offset: number, part: Uint8Array): Promise<void> {
  const file = await open(path, 'r+');
  try {
    await writeAt(file, offset, part);
  } finally {
    await file.close();
  }
}
