import { PANEL_BARS } from '@korvano/shared/duplicates/duplicate-edges.ts';
import { isPossibleDuplicate } from '@korvano/shared/duplicates/withheld-duplicate-reasons.ts';
import type { RelationshipOperations } from './relationship-operations.ts';
import type { SmartOrganizationService } from './smart-organization-service.ts';

/** As many as the page lists at once. */
const LISTED = 50;
const LISTED_PROPOSALS = 1000;

/** What the page of decisions would list as open. */
export async function countWaitingDecisions({
  documentRelationshipService: relationships,
  smartOrganizationService: organization,
}: {
  readonly documentRelationshipService: RelationshipOperations;
  readonly smartOrganizationService: Pick<SmartOrganizationService, 'listCollectionSuggestions'>;
}): Promise<number> {
  const groups = await relationships.listSemanticClusters({ ...PANEL_BARS, maxClusters: LISTED });
  const pairs = await relationships.listWithheldDuplicatePairs({ limit: LISTED });
  const proposals = await organization.listCollectionSuggestions(LISTED_PROPOSALS);
  return (
    groups.filter(({ latestDocumentId }) => latestDocumentId === null).length +
    pairs.filter(({ reason, isSettled }) => isPossibleDuplicate(reason) && !isSettled).length +
    proposals.length
  );
}
