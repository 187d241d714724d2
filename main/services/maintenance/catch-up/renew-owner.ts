import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { OWNER_FACT } from '@korvano/shared/metadata/records/document-fact.ts';
import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
import { ALL_FACTS } from '../../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { nextEditStamp } from '../../edit-stamp.ts';
import type { FoundOwner } from '../../metadata-extraction/last-days-again.ts';

const CORE = 'metadata_core_v1';
const RELIABILITY = 'extraction_reliability_v1';

/**
 * Whether the rules of today name somebody else, or the same person in other words, where nobody but the rules of an earlier
 * build has said whose paper it is. What a person has looked at, or is asked about, stays.
 */
export function isOwnerOutdated(
  { reviewedAt }: DocumentListRecord,
  core: JsonRecord,
  { value, decision }: FoundOwner,
): boolean {
  const { tier } = membersOf(membersOf(core['fieldProvenance'])['ownerName']);
  const { status } = membersOf(membersOf(core['fieldQuality'])['ownerName']);
  const isOpen = !reviewedAt && tier === TIER.HEURISTIC && status === 'accepted';
  return isOpen && value !== null && value !== core['ownerName'] && decision.status === 'accepted';
}

/** As a reading stores it: in the core, in the decision about the owner and among the facts. */
export function storeOwner(
  store: DocumentStoreService,
  documentId: string,
  { value, decision, quality, facts }: FoundOwner,
): void {
  const contentOf = (type: string) => membersOf(store.getDocumentAnnotationByType(documentId, type)?.content);
  const core = contentOf(CORE);
  const stamp = { ...nextEditStamp(store), tier: TIER.HEURISTIC, updatedAt: new Date().toISOString() };
  store.upsertDocumentAnnotation(documentId, CORE, {
    ...core,
    ownerName: value,
    ownerDecision: decision,
    fieldQuality: { ...membersOf(core['fieldQuality']), ownerName: quality },
    fieldProvenance: { ...membersOf(core['fieldProvenance']), ownerName: stamp, ownerDecision: stamp },
  });
  const reliability = contentOf(RELIABILITY);
  if (reliability['owner'])
    store.upsertDocumentAnnotation(documentId, RELIABILITY, { ...reliability, owner: decision });
  const others = store
    .listDocumentFacts(documentId, ALL_FACTS)
    .filter(({ factKey }) => factKey !== OWNER_FACT);
  store.replaceDocumentFacts(documentId, [...others, ...facts]);
}
