import { SECRET_FIELD_KEYS } from '@korvano/shared/credentials/item-fields.ts';
import type { CredentialRepository, CredentialRow } from '../../store/credential-repository.ts';
import { isTooNewToEdit } from './display-entry.ts';
import type { ItemCipher } from './item-cipher.ts';

/**
 * Brings rows of earlier builds into the present form: secrets into the half that only the credential master key opens,
 * and notes into the index by which they are found. A row that does not open, or that a newer build wrote, stays as it is.
 * `upToDate` remembers by their seals the rows that need nothing, so that the next call opens only what was written since.
 */
export function migrateRows(
  repository: CredentialRepository,
  cipher: ItemCipher,
  key: Uint8Array,
  upToDate: Set<string>,
): { migrated: number } {
  return cipher.withOpenKey((openKey) => {
    const rows = [...repository.listActive(), ...repository.listDeleted()]
      .filter(({ tag }) => !upToDate.has(tag))
      .map((row) => ({ row, need: needOf(row, cipher, openKey) }));
    for (const { row, need } of rows) if (need === null) upToDate.add(row.tag);
    const outdated = rows.filter(({ need }) => need !== null);
    if (outdated.length === 0) return { migrated: 0 };
    const now = new Date().toISOString();
    return repository.transaction(() => {
      let migrated = 0;
      for (const { row, need } of outdated) {
        const item = openedOrNull(row, cipher, openKey, key);
        if (!item || isTooNewToEdit(item)) continue;
        // Phones fetch what is newer than their last visit: only so do they give up their open copy of a secret.
        const isSentAgain = need === 'secrets' && row.deletedAt === null;
        repository.upsert({
          ...cipher.seal(item, row.id, openKey, key),
          id: row.id,
          createdAt: row.createdAt,
          updatedAt: isSentAgain ? now : row.updatedAt,
          deletedAt: row.deletedAt,
          stamp: isSentAgain,
        });
        migrated += 1;
      }
      return { migrated };
    });
  });
}

/** What a row lacks: secrets that lie in its open half, or the index of its notes. */
function needOf(row: CredentialRow, cipher: ItemCipher, openKey: Uint8Array): 'secrets' | 'index' | null {
  if (row.keyVersion === 1) return 'secrets';
  try {
    const open = cipher.openOpenHalf(row, openKey);
    if ([...SECRET_FIELD_KEYS].some((field) => isFilled(open[field]))) return 'secrets';
    const lacksIndex = row.encryptedSecret && open['hasNotes'] && !Array.isArray(open['noteTokenDigests']);
    return lacksIndex ? 'index' : null;
  } catch {
    return null;
  }
}

function openedOrNull(row: CredentialRow, cipher: ItemCipher, openKey: Uint8Array, key: Uint8Array) {
  try {
    return cipher.open(row, openKey, key);
  } catch {
    return null;
  }
}

const isFilled = (value: unknown): boolean => (Array.isArray(value) ? value.length > 0 : Boolean(value));
