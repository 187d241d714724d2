import type { Stamp } from '@korvano/shared/sync/logical-clock.ts';
import type { DatabaseHandle } from './db/database-handle.ts';

/**
 * Items and their secrets are changed apart: a star here, a new password on a phone that is away. So the secrets have a stamp and a
 * time of their own. These are NULL where they are those of the item.
 */
const SECRET_COLUMNS = {
  secret_updated_at: 'iif(secret_seq IS NULL, updated_at, secret_updated_at)',
  secret_device: 'iif(secret_seq IS NULL, origin_device_id, secret_device)',
  secret_seq: 'COALESCE(secret_seq, device_seq)',
};
const COLUMNS = Object.entries(SECRET_COLUMNS);

/** What a query reads them from. */
export const SECRET_STAMP = COLUMNS.map(([name, value]) => `${value} AS ${name}`).join(', ');

/** Belongs into every UPDATE of an item that leaves its secrets as they are, before or with its new stamp. */
export const KEEP_SECRET_STAMP = COLUMNS.map(([name, value]) => `${name} = ${value}`).join(', ');

/** The time of secrets that came with a backup: phones may have later ones, of which this state of the vault has never heard. */
export const RESTORED = '1970-01-01T00:00:00.000Z';

/** Gives them that time, and for as long as they have it the stamp that the item has now: what phones have made of it is later. */
export const NOTE_RESTORED_SECRETS = `
  secret_seq = iif(secret_updated_at IS '${RESTORED}', secret_seq, device_seq),
  secret_device = iif(secret_updated_at IS '${RESTORED}', secret_device, origin_device_id),
  secret_updated_at = '${RESTORED}', known_phones = NULL, doubted_phone = NULL`;

/** The same with the stamp that they had before an UPDATE. */
export const KEEP_RESTORED_SECRETS = `secret_seq = ?, secret_device = ?, secret_updated_at = '${RESTORED}'`;

/** After every device's id. */
export const LAST_ID = '~';

/**
 * Of a change to an item with such secrets. It is later than the version that came with the backup, and than the changes before it,
 * but earlier than whatever a phone has made of that version: the phone would lose its secrets to a few stars that are set here.
 */
export const stampOfRestored = ({ sequence }: Stamp, changedAt: string): Stamp => ({
  sequence,
  deviceId: `${LAST_ID}${changedAt}`,
});

export const isStampOfRestored = ({ deviceId }: Stamp): boolean => deviceId.startsWith(LAST_ID);

/** The same for an upsert, which does the one or the other, and remembers by its iv what is replaced. */
export const keepSecretStampUnless = (isReplaced: string): string =>
  [
    ...COLUMNS.map(([name, value]) => `${name} = iif(${isReplaced}, excluded.${name}, ${value})`),
    `former_secret_ivs = iif(${isReplaced}, ${withFormerSecret('secret_iv')}, former_secret_ivs)`,
  ].join(', ');

/** The ivs of the secrets that the item no longer has, with one more. */
export const withFormerSecret = (iv: string): string =>
  `COALESCE(former_secret_ivs, '') || COALESCE(${iv} || ' ', '')`;

/**
 * The count that the item is stamped with once it is sealed: the one given, or that of the next edit. It travels with the item, and tells
 * a computer that has only an older backup which versions hold the same secrets.
 */
export const countOfNextVersion = (db: DatabaseHandle, id: string, count?: number): number =>
  db.value<number>(
    `SELECT COALESCE((SELECT secret_seq FROM credential_entries WHERE id = ? AND secret_updated_at = '${RESTORED}'),
       ?, (SELECT MAX(sequence) + 1 FROM device_clock), 1)`,
    id,
    count ?? null,
  ) ?? 1;
