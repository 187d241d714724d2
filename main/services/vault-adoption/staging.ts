import { existsSync, readFileSync, rmSync } from 'node:fs';
import { dirname, isAbsolute, join, relative, resolve } from 'node:path';
import { ADOPTION_MARKER, AUTH_RECORD_PATH } from '@korvano/shared/adoption/adoption-protocol.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { removeQuietly } from '../remove-quietly.ts';

/*
 * A vault that a phone sends lies beside this computer's own, whole and proved, until the next start puts it in its place.
 * The marker is what makes it count: it is written last and removed first.
 */

/** What is known of a vault that waits for the next start. It holds no key. */
export interface WaitingVault {
  readonly version: number;
  readonly receivedAt: string;
  readonly stagedPath: string;
  readonly transferId: string;
  /** The pairing through which it came. */
  readonly deviceId: string;
  readonly deviceName: string;
  readonly documents: number;
  readonly items: number;
  readonly fileCount: number;
  readonly totalBytes: number;
  /** The sender's word, by which nothing is decided. */
  readonly declaredDatabaseCipher: string;
}

export const stagingRootOf = (vaultRoot: string): string => `${vaultRoot}-adoption-staging`;
export const markerPathOf = (vaultRoot: string): string => join(dirname(vaultRoot), ADOPTION_MARKER);

/** Null when none waits, and when what the marker names is gone or lies anywhere but in the staging folder. */
export function readWaitingVault(vaultRoot: string): WaitingVault | null {
  try {
    const marker = membersOf(JSON.parse(readFileSync(markerPathOf(vaultRoot), 'utf8')));
    const { stagedPath } = marker;
    if (typeof stagedPath !== 'string' || !isStaged(vaultRoot, stagedPath)) return null;
    return existsSync(join(stagedPath, AUTH_RECORD_PATH)) ? (marker as unknown as WaitingVault) : null;
  } catch {
    return null;
  }
}

/** Removes the marker, and then the vault that it named where that is one of ours. Says whether one had waited. */
export function discardWaitingVault(vaultRoot: string): boolean {
  const waiting = readWaitingVault(vaultRoot);
  // Without it the vault counts no more, even where another program holds the marker: the next start would put it in the
  // place of everything that was done since.
  if (waiting) removeQuietly(join(waiting.stagedPath, AUTH_RECORD_PATH), 'adoption');
  rmSync(markerPathOf(vaultRoot), { force: true });
  if (waiting) removeQuietly(dirname(waiting.stagedPath), 'adoption');
  return waiting !== null;
}

/** Each received vault has a folder of its own there. */
function isStaged(vaultRoot: string, path: string): boolean {
  const way = relative(resolve(stagingRootOf(vaultRoot)), resolve(path));
  return way !== '' && !way.startsWith('..') && !isAbsolute(way) && dirname(way) !== '.';
}
