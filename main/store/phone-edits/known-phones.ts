import type { DatabaseHandle } from '../db/database-handle.ts';
import { RESTORED } from '../secret-stamp.ts';

/**
 * Beside secrets that came with a backup, an item remembers which phones have edited it since, and at which count. One that has no later
 * secrets than are known here is a known phone: it may read everything again that is changed here later than its edit.
 */

export function noteKnownPhone(db: DatabaseHandle, id: string, pairingId: string, count: number): void {
  db.run(
    `UPDATE credential_entries SET known_phones = json_patch(COALESCE(known_phones, '{}'), json_object(?, ?)) WHERE id = ?`,
    pairingId,
    count,
    id,
  );
}

/** What the item tells now of its secrets comes from this phone, and may be of later ones. */
export function noteDoubtedPhone(db: DatabaseHandle, id: string, pairingId: string, count: number): void {
  db.run(
    'UPDATE credential_entries SET doubted_phone = json_object(?, ?) WHERE id = ?',
    pairingId,
    count,
    id,
  );
}

/** What it has told was of secrets from before. */
export function admitDoubtedPhone(db: DatabaseHandle, id: string): void {
  db.run(
    `UPDATE credential_entries SET doubted_phone = NULL,
       known_phones = json_patch(COALESCE(known_phones, '{}'), COALESCE(doubted_phone, '{}')) WHERE id = ?`,
    id,
  );
}

/** The count of its last edit, 0 for a phone that isn't known. */
export const countOfKnownPhone = (db: DatabaseHandle, id: string, pairingId: string): number =>
  db.value<number>(
    `SELECT phone.value FROM credential_entries item, json_each(COALESCE(known_phones, '{}')) phone
     WHERE item.id = ? AND secret_updated_at = '${RESTORED}' AND phone.key = ?`,
    id,
    pairingId,
  ) ?? 0;
