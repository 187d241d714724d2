import { SECRET_FIELD_KEYS } from '@korvano/shared/credentials/item-fields.ts';
import { RowsInTurn, WorkInTurns } from '../../background/work-in-turns.ts';
import type { CredentialRepository, CredentialRow } from '../../store/credential-repository.ts';
import { isTooNewToEdit } from './display-entry.ts';
import type { ItemCipher } from './item-cipher.ts';

type Need = 'secrets' | 'index';

/**
 * Brings rows of earlier builds into the present form: secrets into the half that only the credential master key opens,
 * and notes into the index by which they are found. A row that does not open, or that a newer build wrote, stays as it is.
 * Rows are looked through in turns that nobody feels, and those that need something are written together.
 * `upToDate` remembers by their seals the rows that need nothing, so that the next call opens only what was written since.
 */
export async function migrateRows(
  getRepository: () => CredentialRepository,
  cipher: ItemCipher,
  key: Uint8Array,
  upToDate: Set<string>,
): Promise<{ migrated: number }> {
  const outdated = await findOutdated(getRepository, cipher, upToDate);
  if (outdated.length === 0) return { migrated: 0 };
  const repository = getRepository();
  const now = new Date().toISOString();
  return cipher.withOpenKey((openKey) =>
    repository.transaction(() => {
      let migrated = 0;
      for (const id of outdated) {
        // As it is now: it may have changed since it was looked at.
        const row = repository.get(id, { includeDeleted: true });
        const need = row && needOf(row, cipher, openKey);
        const item = need && openedOrNull(row, cipher, openKey, key);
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
    }),
  );
}

async function findOutdated(
  getRepository: () => CredentialRepository,
  cipher: ItemCipher,
  upToDate: Set<string>,
): Promise<string[]> {
  const outdated: string[] = [];
  const turns = new WorkInTurns();
  const rows = new RowsInTurn();
  let place: number | undefined = 0;
  const look = (count: number) =>
    cipher.withOpenKey((openKey) => {
      const repository = getRepository();
      const seals = repository.listSealsAfter(place ?? 0, count);
      for (const { id, tag } of seals) {
        const row = upToDate.has(tag) ? null : repository.get(id, { includeDeleted: true });
        if (!row) continue;
        if (needOf(row, cipher, openKey)) outdated.push(id);
        else upToDate.add(row.tag);
      }
      return seals.at(-1)?.place;
    });
  while (place !== undefined) {
    await turns.pauseWhenDue();
    place = rows.read(look);
  }
  return outdated;
}

/** What a row lacks: secrets that lie in its open half, or the index of its notes. */
function needOf(row: CredentialRow, cipher: ItemCipher, openKey: Uint8Array): Need | null {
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
