import type { RelationType } from '@korvano/shared/duplicates/relation-types.ts';
import { RowsInTurn, WorkInTurns } from '../../background/work-in-turns.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { RelationshipInVault } from '../../store/organization/document-relationships.ts';

/** For each one that is wanted. */
const LOOKED_AT = 4;

/**
 * What joins live documents in the whole vault, changed last first; the pairs that a person keeps apart are left out. Read in
 * turns: after the start of the computer each document has to come from the disk. Of very many those are looked at that were
 * written last.
 */
export async function readVaultRelationships(
  store: Pick<DocumentStoreService, 'getOrganizationRepository'>,
  relationTypes: readonly RelationType[],
  limit: number,
): Promise<RelationshipInVault[]> {
  const turns = new WorkInTurns();
  const rows = new RowsInTurn();
  const found: RelationshipInVault[] = [];
  let last: number | null = null;
  do {
    await turns.pauseWhenDue();
    const page = rows.read((count) =>
      store.getOrganizationRepository().pageDocumentRelationships({ relationTypes, last, count }),
    );
    found.push(...page.relationships);
    last = page.last;
  } while (last !== null && found.length < LOOKED_AT * limit);
  return found.sort(changedLastFirst).slice(0, limit);
}

function changedLastFirst(one: RelationshipInVault, other: RelationshipInVault): number {
  if (one.updatedAt === other.updatedAt) return 0;
  return one.updatedAt > other.updatedAt ? -1 : 1;
}
