import { textOf } from '@korvano/shared/text/text-forms.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type { DocumentRelationship } from '../../store/organization/document-relationships.ts';
import type { Confirmation, DocumentJudge } from './document-judge.ts';
import { isUserConfirmedRelationship, removeAutomaticRelationships } from './relationship-rules.ts';

/** Whether a stored relationship still holds, and what its documents share. */
export type CheckedRelationship =
  { readonly holds: true; readonly anchor: string } | { readonly holds: false };

/** What a relationship that names nothing more joins its documents by. */
const NO_ANCHOR = 'content';

/**
 * Judges once more what detection stored, and withdraws it when it no longer holds: somebody may delete a document
 * because of it. A person's decision always holds; so does what could not be judged.
 */
export async function checkStoredRelationship(
  store: DocumentStoreService,
  judge: DocumentJudge,
  relationship: DocumentRelationship,
): Promise<CheckedRelationship> {
  const { sourceDocumentId, targetDocumentId, relationType } = relationship;
  if (relationType === 'similar' || isUserConfirmedRelationship(relationship))
    return { holds: true, anchor: NO_ANCHOR };
  const confirmation = await confirm();
  if (confirmation.confirmed) return { holds: true, anchor: confirmation.anchor ?? NO_ANCHOR };
  removeAutomaticRelationships(store.getOrganizationRepository(), sourceDocumentId, targetDocumentId, [
    relationType,
  ]);
  return { holds: false };

  async function confirm(): Promise<Pick<Confirmation, 'confirmed' | 'anchor'>> {
    if (relationType === 'duplicate_exact') {
      const [source, target] = [sourceDocumentId, targetDocumentId].map((id) => store.getListedDocument(id));
      return { confirmed: Boolean(source) && source?.sha256 === target?.sha256, anchor: null };
    }
    const repository = store.getOrganizationRepository();
    const pair = [sourceDocumentId, targetDocumentId] as const;
    const kept = repository.readVerdict(relationType, pair);
    if (kept) return { confirmed: true, anchor: textOf(kept['anchor']) || null };
    try {
      const expected = relationType === 'version_of' ? 'version' : 'duplicate';
      const { confirmed, reason, ...judged } = await judge.confirmInTurns(expected, ...pair);
      const anchor = judged.anchor ?? (expected === 'duplicate' ? reason : null);
      if (confirmed) repository.keepVerdict(relationType, pair, { anchor });
      return { confirmed, anchor };
    } catch (error) {
      if (isVaultLockedError(error)) throw error;
      console.warn('[relationships] a stored relationship could not be judged:', (error as Error)?.message);
      return { confirmed: true, anchor: null };
    }
  }
}
