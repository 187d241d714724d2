import type { Side } from '@korvano/shared/duplicates/field-agreement.ts';
import type { RelationType } from '@korvano/shared/duplicates/relation-types.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { DocumentRelationship } from '../../store/organization/document-relationships.ts';
import type { OrganizationRepository } from '../../store/organization-repository.ts';

/** What a person's decision leaves as the reason of a relationship. */
export const USER_DECISION_REASONS = Object.freeze({
  resolved: 'user_resolved_duplicate',
  markedLatest: 'user_marked_latest',
});

/** Two documents and what joins them, as it is stored. */
export interface Relation {
  readonly sourceDocumentId: string;
  readonly targetDocumentId: string;
  readonly relationType: RelationType;
}

type Relationships = Pick<OrganizationRepository, 'listRelationshipsBetween' | 'removeRelationships'>;
type StoredRelation = Pick<DocumentRelationship, 'relationType' | 'reason'>;

const USER_REASONS: readonly string[] = Object.values(USER_DECISION_REASONS);
const STRONGER_THAN_SIMILAR: readonly RelationType[] = ['duplicate_exact', 'duplicate_near', 'version_of'];

/** Whether a person decided it: nothing but their next decision may change it. */
export function isUserConfirmedRelationship({ reason }: Pick<StoredRelation, 'reason'>): boolean {
  return USER_REASONS.includes(textOf(reason['reason']));
}

export function hasUserDecision(repository: Relationships, oneId: string, otherId: string): boolean {
  return repository.listRelationshipsBetween(oneId, otherId).some(isUserConfirmedRelationship);
}

/** Whether the two are known as copies or versions, whoever said so. */
export function hasStrongerRelationship(repository: Relationships, oneId: string, otherId: string): boolean {
  return repository
    .listRelationshipsBetween(oneId, otherId)
    .some(({ relationType }) => STRONGER_THAN_SIMILAR.includes(relationType));
}

/** Withdraws what was found by comparison, of the given types, and tells how much that was. */
export function removeAutomaticRelationships(
  repository: Relationships,
  oneId: string,
  otherId: string,
  types: readonly RelationType[],
): number {
  const withdrawn = repository
    .listRelationshipsBetween(oneId, otherId)
    .filter((row) => types.includes(row.relationType) && !isUserConfirmedRelationship(row));
  if (withdrawn.length > 0) repository.removeRelationships(withdrawn.map(({ id }) => id));
  return withdrawn.length;
}

/** One row for a pair, whichever of the two is looked at: only a version has a direction. */
export function symmetricRelation(
  oneId: string,
  otherId: string,
  relationType: Exclude<RelationType, 'version_of'>,
): Relation {
  const [sourceDocumentId, targetDocumentId] = [oneId, otherId].sort() as [string, string];
  return { sourceDocumentId, targetDocumentId, relationType };
}

/** From the older document to the newer; in the order of their ids where that can't be told. */
export function versionRelation(
  leftId: string,
  rightId: string,
  newer: Side | null,
): Relation & { readonly directionKnown: boolean } {
  const [sourceDocumentId, targetDocumentId] = (
    newer === 'left' ? [rightId, leftId] : newer === 'right' ? [leftId, rightId] : [leftId, rightId].sort()
  ) as [string, string];
  return { sourceDocumentId, targetDocumentId, relationType: 'version_of', directionKnown: newer !== null };
}
