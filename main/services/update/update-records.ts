import { readFileSync, rmSync } from 'node:fs';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { replaceFile } from '../replace-file.ts';

/** Since when the installed version has had an update on offer. A newer release does not start the time anew. */
export function readFirstSeenAt(file: string, appVersion: string, now: number): number {
  const seen = read(file);
  const { firstSeenAt } = seen;
  if (seen['appVersion'] === appVersion && typeof firstSeenAt === 'number' && Number.isFinite(firstSeenAt))
    return firstSeenAt;
  write(file, { appVersion, firstSeenAt: now }, 'could not persist grace clock:');
  return now;
}

interface Attempt {
  readonly fromVersion: string;
  readonly toVersion: string;
}

export function recordInstallAttempt(file: string, attempt: Attempt, now: number): void {
  const attempts = failedInstallAttempts(file, attempt) + 1;
  write(file, { ...attempt, attempts, lastAttemptAt: now }, 'could not record the install attempt:');
}

/** How often this update was tried in vain: a success would have changed the installed version. */
export function failedInstallAttempts(file: string, { fromVersion, toVersion }: Attempt): number {
  const last = read(file);
  if (last['fromVersion'] && last['fromVersion'] !== fromVersion) rmSync(file, { force: true });
  const isSame = last['fromVersion'] === fromVersion && last['toVersion'] === toVersion;
  return isSame ? Number(last['attempts']) || 0 : 0;
}

function read(file: string): JsonRecord {
  try {
    return membersOf(JSON.parse(readFileSync(file, 'utf8')));
  } catch {
    return {};
  }
}

function write(file: string, record: JsonRecord, failure: string): void {
  try {
    replaceFile(file, JSON.stringify(record));
  } catch (error) {
    console.warn(`[auto-update] ${failure}`, (error as Error).message);
  }
}
