import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import { OWNER_FACT } from '@korvano/shared/metadata/records/document-fact.ts';
import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
import { ALL_FACTS } from '../../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { nextEditStamp } from '../../edit-stamp.ts';
import type { FoundOwner } from '../../metadata-extraction/last-days-again.ts';

/**
 * Whether the rules of today name somebody else, or the same person in other words, where nobody but the rules of an earlier
 * build has said whose paper it is. What a person has looked at, or is asked about, stays.
 */
export function isOwnerOutdated(
  { reviewedAt }: DocumentListRecord,
  core: MetadataCore,
  { value, decision }: FoundOwner,
): boolean {
  const isByRules = core.fieldProvenance?.['ownerName']?.tier === TIER.HEURISTIC;
  const isOpen = !reviewedAt && isByRules && core.fieldQuality?.ownerName?.status === 'accepted';
  return isOpen && value !== null && value !== core.ownerName && decision.status === 'accepted';
}

/** As a reading stores it: in the core, in the decision about the owner and among the facts. */
export function storeOwner(
  store: DocumentStoreService,
  documentId: string,
  { value, decision, quality, facts }: FoundOwner,
): void {
  const core = store.annotationOf(documentId, 'metadata_core_v1');
  const stamp = { ...nextEditStamp(store), tier: TIER.HEURISTIC, updatedAt: new Date().toISOString() };
  store.changeAnnotation(documentId, 'metadata_core_v1', {
    ownerName: value,
    ownerDecision: decision,
    fieldQuality: { ...core?.fieldQuality, ownerName: quality },
    fieldProvenance: { ...core?.fieldProvenance, ownerName: stamp, ownerDecision: stamp },
  });
  if (store.annotationOf(documentId, 'extraction_reliability_v1')?.owner)
    store.changeAnnotation(documentId, 'extraction_reliability_v1', { owner: decision });
  const others = store
    .listDocumentFacts(documentId, ALL_FACTS)
    .filter(({ factKey }) => factKey !== OWNER_FACT);
  store.replaceDocumentFacts(documentId, [...others, ...facts]);
}
