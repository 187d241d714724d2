import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { isVaultLockedError } from '../../domain/vault-locked-error.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import type {
  DocumentRelationship,
  RelationshipInVault,
} from '../../store/organization/document-relationships.ts';
import type { JudgedPair, KeptVerdicts } from '../../store/organization/kept-verdicts.ts';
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
  relationship: DocumentRelationship & Partial<Pick<RelationshipInVault, 'verdict'>>,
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
    const kept = relationship.verdict ? toChecked(relationship.verdict) : null;
    const known = kept ?? readKept(repository, relationType, pair);
    if (known) return known;
    try {
      const expected = relationType === 'version_of' ? 'version' : 'duplicate';
      return keep(repository, relationType, pair, await judge.confirmInTurns(expected, ...pair));
    } catch (error) {
      if (isVaultLockedError(error)) throw error;
      console.warn('[relationships] a stored relationship could not be judged:', (error as Error)?.message);
      return { confirmed: true, anchor: null };
    }
  }
}

/** The same of two documents that are held to be one, at once: for whoever asks about many that were mostly judged before. */
export function isStillNearCopy(
  store: DocumentStoreService,
  judge: DocumentJudge,
  pair: JudgedPair,
): boolean {
  const repository = store.getOrganizationRepository();
  const kept = readKept(repository, 'duplicate_near', pair);
  return (kept ?? keep(repository, 'duplicate_near', pair, judge.evaluateNearDuplicateEvidence(...pair)))
    .confirmed;
}

type Checked = Pick<Confirmation, 'confirmed' | 'anchor'>;

/** Only what holds is kept: the rest is withdrawn. */
function readKept(verdicts: KeptVerdicts, relationType: string, pair: JudgedPair): Checked | null {
  const kept = verdicts.readVerdict(relationType, pair);
  return kept && toChecked(kept);
}

const toChecked = (kept: JsonRecord): Checked => ({
  confirmed: true,
  anchor: textOf(kept['anchor']) || null,
});

function keep(
  verdicts: KeptVerdicts,
  relationType: string,
  pair: JudgedPair,
  { confirmed, reason, ...judged }: Confirmation,
): Checked {
  const anchor = judged.anchor ?? (relationType === 'version_of' ? null : reason);
  if (confirmed) verdicts.keepVerdict(relationType, pair, { anchor });
  return { confirmed, anchor };
}
