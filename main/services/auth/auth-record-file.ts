import { existsSync, readFileSync } from 'node:fs';
import { replaceFile } from '../replace-file.ts';
import { AUTH_RECORD_VERSION, type AuthRecord } from './auth-record.ts';

/**
 * The authentication record on the disk. Its wrapped keys exist nowhere else, so it is only ever replaced whole, and
 * it is read afresh each time: a restore may have put another one in its place.
 */
export class AuthRecordFile {
  readonly #path: string;

  constructor(path: string) {
    this.#path = path;
  }

  exists(): boolean {
    return existsSync(this.#path);
  }

  /** Throws a sentence for the person when there is none or a newer build wrote it. */
  read(): AuthRecord {
    if (!this.exists()) throw new Error('Master password is not configured yet.');
    const record = JSON.parse(readFileSync(this.#path, 'utf8')) as AuthRecord;
    if (Number(record.version) > AUTH_RECORD_VERSION)
      throw new Error('This vault was written by a newer version of Korvano. Update the app to unlock it.');
    return record;
  }

  /** What the question finds in the record, or the fallback when the record cannot be read. Never throws. */
  ask<Answer>(question: (record: AuthRecord) => Answer, fallback: Answer): Answer {
    try {
      return question(this.read());
    } catch {
      return fallback;
    }
  }

  write(record: AuthRecord): void {
    replaceFile(this.#path, JSON.stringify(record, null, 2));
  }

  /**
   * Changes fields of the record; undefined removes one. `base` is the record that the change was worked out from:
   * when its keys have been replaced since, nothing is written and it throws.
   */
  change(base: AuthRecord, changes: Partial<AuthRecord>): void {
    const current = this.read();
    if (keysOf(current) !== keysOf(base))
      throw new Error("This vault's keys were replaced meanwhile. Nothing was changed; try again.");
    this.write({ ...current, ...changes });
  }
}

/** Everything but the vault's id, which an unlock may write at any time. */
const keysOf = (record: AuthRecord): string => JSON.stringify({ ...record, vaultIdentity: undefined });
