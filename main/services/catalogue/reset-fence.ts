import { randomUUID } from 'node:crypto';
import { readFileSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { AppPaths } from '../../config/app-paths.ts';
import { replaceFile } from '../replace-file.ts';

export const RESET_FENCE_FILE = 'korvano-catalog-reset-fence.json';

/** Why the history that phones hold no longer tells of this vault. */
export const CAUSES = ['backup_restore', 'authority_replace'] as const;
export type ResetCause = (typeof CAUSES)[number];

export interface ResetFence {
  readonly resetId: string;
  readonly cause: ResetCause;
}

type Root = Pick<AppPaths, 'dataRoot'>;

/** Beside the vault's folder, which a restore replaces. */
export function fencePath({ dataRoot }: Root): string {
  return join(dirname(dataRoot), RESET_FENCE_FILE);
}

function assertResetCause(cause: unknown): asserts cause is ResetCause {
  if (!CAUSES.includes(cause as ResetCause)) throw new Error(`not a history reset cause: ${String(cause)}`);
}

/**
 * Keeps everybody from the catalogue until its history has begun anew, also when the process ends at once. It is on the
 * disk when this returns. Put it up before another database takes the place of this one.
 */
export function writeResetFence(
  paths: Root,
  { cause, authorityDeviceId = null }: { cause: ResetCause; authorityDeviceId?: string | null },
): ResetFence {
  assertResetCause(cause);
  const resetId = randomUUID();
  const createdAt = new Date().toISOString();
  replaceFile(fencePath(paths), JSON.stringify({ resetId, cause, authorityDeviceId, createdAt }));
  return { resetId, cause };
}

/**
 * A fence that cannot be read stands for a restore, and a sound one takes its place: without a reset phones might take up a
 * history that never was.
 */
export function readResetFence(paths: Root): ResetFence | null {
  let text: string;
  try {
    text = readFileSync(fencePath(paths), 'utf8');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return null;
    text = '';
  }
  return fenceIn(text) ?? writeResetFence(paths, { cause: 'backup_restore' });
}

function fenceIn(text: string): ResetFence | null {
  try {
    const { resetId, cause } = JSON.parse(text) as Partial<ResetFence>;
    assertResetCause(cause);
    return typeof resetId === 'string' && resetId ? { resetId, cause } : null;
  } catch {
    return null;
  }
}

export function clearResetFence(paths: Root): void {
  rmSync(fencePath(paths), { force: true });
}
