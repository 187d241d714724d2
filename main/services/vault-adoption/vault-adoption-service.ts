import { randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, statSync, writeFileSync } from 'node:fs';
import { open } from 'node:fs/promises';
import { join } from 'node:path';
import {
  ADOPTION_PROTOCOL_VERSION,
  type BeginRequest,
  CHUNK_BYTES,
  parseBeginRequest,
  parseChunkRequest,
  REFUSAL,
  STAGING_TTL_MS,
} from '@korvano/shared/adoption/adoption-protocol.ts';
import type { AppPaths } from '../../config/app-paths.ts';
import { runBackupTask } from '../backup/run-backup-task.ts';
import { removeQuietly } from '../remove-quietly.ts';
import { replaceFile } from '../replace-file.ts';
import { writeAt } from '../write-at.ts';
import {
  discardWaitingVault,
  markerPathOf,
  readWaitingVault,
  stagingRootOf,
  type WaitingVault,
} from './staging.ts';

/** Told to whoever holds the phone, in these words. */
export class AdoptionRefusedError extends Error {
  override readonly name = 'AdoptionRefusedError';
  readonly code: string;
  constructor(code: string, message: string) {
    super(message);
    this.code = code;
  }
}

export interface CommittedTransfer {
  readonly ok: true;
  readonly restartRequired: true;
  readonly fileCount: number;
  readonly totalBytes: number;
}

interface Transfer extends BeginRequest {
  readonly id: string;
  readonly deviceId: string;
  readonly folder: string;
  readonly startedAt: number;
  /** The end of the furthest chunk. */
  received: number;
  /** Once it was asked for; whoever asks again gets the same answer. */
  commit?: Promise<CommittedTransfer>;
}

interface AdoptionOptions {
  readonly appPaths: Pick<AppPaths, 'rootDir' | 'authFile'>;
  readonly now?: () => number;
}

const REFUSAL_CODES = new Set<string>(Object.values(REFUSAL));

/**
 * Takes in a vault that a phone sends, piece by piece, and proves all of it. This computer's own vault isn't touched: the next
 * start exchanges them.
 */
export class VaultAdoptionService {
  readonly #root: string;
  readonly #authFile: string;
  readonly #now: () => number;
  readonly #transfers = new Map<string, Transfer>();

  constructor({ appPaths, now = Date.now }: AdoptionOptions) {
    this.#root = appPaths.rootDir;
    this.#authFile = appPaths.authFile;
    this.#now = now;
  }

  get hasVault(): boolean {
    return existsSync(this.#authFile);
  }

  readPendingAdoption(): WaitingVault | null {
    return readWaitingVault(this.#root);
  }

  cancelPendingAdoption(): { ok: true; cancelled: boolean } {
    const waiting = this.readPendingAdoption();
    if (waiting) this.#transfers.delete(waiting.transferId);
    return { ok: true, cancelled: discardWaitingVault(this.#root) };
  }

  beginTransfer(body: Readonly<Record<string, unknown>>, deviceId: string) {
    this.#refuseWhileOneWaits();
    const request = parseBeginRequest(body);
    this.removeUnfinished();
    const id = randomUUID();
    const folder = join(stagingRootOf(this.#root), id);
    mkdirSync(folder, { recursive: true, mode: 0o700 });
    writeFileSync(join(folder, 'bundle.json'), '', { mode: 0o600 });
    this.#transfers.set(id, { ...request, id, deviceId, folder, startedAt: this.#now(), received: 0 });
    return { transferId: id, chunkBytes: CHUNK_BYTES };
  }

  /** Chunks may come in any order, and again. */
  async writeChunk(body: Readonly<Record<string, unknown>>, deviceId: string) {
    const transfer = this.#find(body['transferId'], deviceId);
    if (transfer.commit) throw notOpen();
    const { dataBase64, offset } = parseChunkRequest(body, transfer);
    const bytes = Buffer.from(dataBase64, 'base64');
    if (offset + bytes.length > transfer.totalBytes)
      throw new AdoptionRefusedError(
        REFUSAL.TOO_LARGE,
        'This chunk would write past the end of the declared transfer.',
      );
    const file = await open(join(transfer.folder, 'bundle.json'), 'r+');
    try {
      await writeAt(file, offset, bytes);
    } finally {
      await file.close();
    }
    transfer.received = Math.max(transfer.received, offset + bytes.length);
    return { received: transfer.received, totalBytes: transfer.totalBytes };
  }

  /**
   * Proves what came, and makes it wait for the next start. `beforeItCounts` runs last, and what it throws makes the
   * transfer end without a trace. Asked again, also after it has ended, it gives the first answer.
   */
  commitTransfer(
    transferId: unknown,
    deviceId: string,
    beforeItCounts: () => void,
  ): Promise<{ readonly answer: CommittedTransfer; readonly isFirst: boolean }> {
    const transfer = this.#find(transferId, deviceId);
    const isFirst = transfer.commit === undefined;
    if (isFirst) this.#refuseWhileOneWaits();
    transfer.commit ??= this.#commit(transfer, beforeItCounts).catch((error: unknown) => {
      this.abortTransfer(transfer.id, deviceId);
      throw error;
    });
    return transfer.commit.then((answer) => ({ answer, isFirst }));
  }

  /** Never fails: phones call it to clean up. */
  abortTransfer(transferId: unknown, deviceId: string): { ok: true } {
    const transfer = this.#transfers.get(String(transferId));
    if (transfer?.deviceId === deviceId && this.readPendingAdoption()?.transferId !== transfer.id)
      this.#drop(transfer);
    return { ok: true };
  }

  /** What phones left half-sent a day ago, in this run and in earlier ones. A vault that waits for the next start stays. */
  removeUnfinished(): void {
    const before = this.#now() - STAGING_TTL_MS;
    for (const transfer of this.#transfers.values())
      if (transfer.startedAt < before && !transfer.commit) this.#drop(transfer);
    const root = stagingRootOf(this.#root);
    // The marker names what waits, and may be out of reach for a moment.
    if (!existsSync(root) || existsSync(markerPathOf(this.#root))) return;
    for (const name of readdirSync(root)) {
      const folder = join(root, name);
      if (!this.#transfers.has(name) && statSync(folder).mtimeMs < before) removeQuietly(folder, 'adoption');
    }
  }

  async #commit(transfer: Transfer, beforeItCounts: () => void): Promise<CommittedTransfer> {
    const { folder, totalBytes } = transfer;
    const bundlePath = join(folder, 'bundle.json');
    const { size } = statSync(bundlePath);
    if (size !== totalBytes)
      throw new AdoptionRefusedError(
        REFUSAL.SIZE_MISMATCH,
        `The vault arrived incomplete (${size} of ${totalBytes} bytes). Try sending it again.`,
      );
    const stagedPath = join(folder, 'snapshot');
    const unpacked = await runBackupTask('unpackReceivedVault', { bundlePath, target: stagedPath }).catch(
      inOwnWords,
    );
    // The first of two that were sent at once has won; and a phone may have been cut off meanwhile.
    this.#refuseWhileOneWaits();
    if (!this.#transfers.has(transfer.id)) throw notOpen();
    beforeItCounts();
    const marker: WaitingVault = {
      version: ADOPTION_PROTOCOL_VERSION,
      receivedAt: new Date(this.#now()).toISOString(),
      stagedPath,
      transferId: transfer.id,
      deviceId: transfer.deviceId,
      deviceName: transfer.deviceName,
      documents: transfer.documents,
      items: transfer.items,
      fileCount: unpacked.fileCount,
      totalBytes: unpacked.totalBytes,
      declaredDatabaseCipher: unpacked.databaseCipher,
    };
    replaceFile(markerPathOf(this.#root), JSON.stringify(marker, null, 2));
    removeQuietly(bundlePath, 'adoption');
    return {
      ok: true,
      restartRequired: true,
      fileCount: unpacked.fileCount,
      totalBytes: unpacked.totalBytes,
    };
  }

  #find(transferId: unknown, deviceId: string): Transfer {
    const transfer = typeof transferId === 'string' ? this.#transfers.get(transferId) : undefined;
    if (transfer?.deviceId !== deviceId) throw notOpen();
    return transfer;
  }

  #refuseWhileOneWaits(): void {
    if (this.readPendingAdoption())
      throw new AdoptionRefusedError(
        REFUSAL.ALREADY_PENDING,
        'A vault has already been received and is waiting to be applied. Restart Korvano on the desktop to open it, then try again.',
      );
  }

  #drop(transfer: Transfer): void {
    this.#transfers.delete(transfer.id);
    removeQuietly(transfer.folder, 'adoption');
  }
}

const notOpen = () => new AdoptionRefusedError(REFUSAL.UNKNOWN_TRANSFER, 'That transfer is not open.');

/** The process that unpacked it can only send the code and the words of its refusal. */
function inOwnWords(error: Error & { readonly code?: string }): never {
  if (error.code && REFUSAL_CODES.has(error.code)) throw new AdoptionRefusedError(error.code, error.message);
  throw error;
}
