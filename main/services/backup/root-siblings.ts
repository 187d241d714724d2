import { existsSync, readdirSync, statSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { authCopyPathFor } from '../auth/auth-record-file.ts';
import { getTimestampToken, randomDigits } from './backup-names.ts';
import { AUTH_RECORD, DATABASE } from './vault-contents.ts';

/*
 * What lies beside the vault's folder while another vault takes its place, and afterwards. All of it is named after that
 * folder and on its drive, so that a rename is one step. The same operation id on a staging and a rollback folder says
 * that both belong to one exchange.
 */
export const SIBLINGS = {
  /** The new vault, until it takes its place. */
  staging: '-restore-staging-',
  /** The old vault, from then on until this computer's own files have moved over. */
  rollback: '-restore-rollback-',
  /** The vault that a restore replaced. */
  snapshot: '-pre-restore-',
  /** The vault that did not start, and made room for a new one. */
  aside: '-set-aside-',
} as const;

/** In a staged vault: the id of the snapshot that is taken of the vault it is to replace. */
export const SNAPSHOT_NOTE = '.korvano-replaces';
/** In a vault that an undo stages: the id of the snapshot that it is a copy of. */
export const UNDO_NOTE = '.korvano-brought-back';
/** In a restored vault whose database has not been opened yet: it names phones that only the backup knew. */
export const FOREIGN_PAIRINGS_MARKER = '.korvano-foreign-pairings';
/** In a restored vault that nobody has opened yet: the backup that it came from. */
export const RESTORED_BACKUP_NOTE = '.korvano-restored-backup';
/** In a restored vault of which nobody has changed anything since: its backup has all of it. */
export const AS_RESTORED_NOTE = '.korvano-as-restored';
/** In the vault's folder: what is in the making, gone with the next start. */
export const WORK_FOLDER = '_backup-work';

export type SiblingKind = keyof typeof SIBLINGS;

export function siblingPath(root: string, kind: SiblingKind, id: string): string {
  return `${root}${SIBLINGS[kind]}${id}`;
}

export const newOperationId = (): string => `${getTimestampToken()}-${randomDigits(6)}`;

/** The ids of all folders of one kind, the latest first. */
export function siblingIds(root: string, kind: SiblingKind): string[] {
  const parent = dirname(root);
  const prefix = `${basename(root)}${SIBLINGS[kind]}`;
  if (!existsSync(parent)) return [];
  return readdirSync(parent, { withFileTypes: true })
    .filter((entry) => entry.isDirectory() && entry.name.startsWith(prefix))
    .map(({ name }) => name.slice(prefix.length))
    .sort()
    .reverse();
}

/** Whether somebody's vault is there, and not just the folders that every start makes. */
export function holdsVault(root: string): boolean {
  const record = join(root, AUTH_RECORD);
  const database = statSync(join(root, DATABASE), { throwIfNoEntry: false });
  return existsSync(record) || existsSync(authCopyPathFor(record)) || (database?.size ?? 0) > 0;
}
