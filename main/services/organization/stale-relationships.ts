import { WorkInTurns } from '../../background/work-in-turns.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { DocumentJudge } from './document-judge.ts';
import { isUserConfirmedRelationship } from './relationship-rules.ts';
import { checkStoredRelationship } from './stored-relationship-check.ts';
import { readVaultRelationships } from './vault-relationships.ts';

/** How many relationships were judged once more, and how many of them no longer held. */
export interface PurgeCounts {
  readonly scanned: number;
  readonly removed: number;
}

/** Judges once more what detection stored as copies and versions, changed last first, and withdraws what no longer holds. */
export async function purgeStaleRelationships(
  store: DocumentStoreService,
  judge: DocumentJudge,
  limit: number,
): Promise<PurgeCounts> {
  const stored = await readVaultRelationships(store, ['duplicate_near', 'version_of'], limit);
  const automatic = stored.filter((row) => !isUserConfirmedRelationship(row));
  const turns = new WorkInTurns();
  let removed = 0;
  for (const row of automatic) {
    await turns.pauseWhenDue();
    if (!(await checkStoredRelationship(store, judge, row)).holds) removed += 1;
  }
  const counts = { scanned: automatic.length, removed };
  if (removed > 0) store.logAuditEvent('stale_duplicate_relationships_purged', null, counts);
  return counts;
}

/** Papers, readings and rules may have changed since a relationship was stored. */
export async function withdrawStaleRelationships(relationships: {
  purgeStaleAutoDuplicates(): Promise<PurgeCounts>;
}): Promise<void> {
  const { scanned, removed } = await relationships.purgeStaleAutoDuplicates();
  if (removed > 0)
    console.info(
      `[duplicate-cleanup] Removed ${removed} stale auto duplicate relationship(s) of ${scanned} re-validated.`,
    );
}
