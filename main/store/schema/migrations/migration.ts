import type { DatabaseHandle } from '../../db/database-handle.ts';

/** One rung of the ladder. A number, once released, is never used for anything else. */
export interface Migration {
  readonly targetVersion: number;
  /** Written to `schema_migrations` once the migration has run. */
  readonly name: string;
  /** Looks before it changes: after a failure further up, it runs again. */
  readonly up: (db: DatabaseHandle) => void;
  /** The migration opens its own transactions where it needs them. */
  readonly useTransaction?: false;
}
