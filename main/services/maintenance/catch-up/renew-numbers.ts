import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import {
  canonicalizeAndMergeDocumentFacts,
  type MergeableFact,
} from '@korvano/shared/metadata/canonical-document-facts.ts';
import { SOURCE } from '@korvano/shared/metadata/extraction-provenance.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import { TIER, tierForSource } from '@korvano/shared/sync/metadata-tier.ts';
import { ALL_FACTS } from '../../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { touchSearchedDocument } from '../../../store/document-touch.ts';
import { nextEditStamp } from '../../edit-stamp.ts';
import type { FoundNumbers } from '../../metadata-extraction/last-days-again.ts';
import { isSameText } from '../../readings/settled-decisions.ts';
import { isReadFact } from '../../readings/settled-facts.ts';

/**
 * Whether the rules of today read other numbers than those of an earlier build did, or know the number that a model or the
 * cloud took for the paper's own as one that was replaced. What a person has said or looked at stays.
 */
export function areNumbersOutdated(
  store: DocumentStoreService,
  { id, reviewedAt }: DocumentListRecord,
  core: MetadataCore,
  { facts }: FoundNumbers,
): boolean {
  if (reviewedAt || tierOf(core) === TIER.USER) return false;
  const signaturesOf = (numbers: readonly MergeableFact[]) =>
    canonicalizeAndMergeDocumentFacts(numbers, store.buildIdentifierContext(id))
      .map(({ factKey, normalizedValue }) => `${factKey} ${normalizedValue}`)
      .sort()
      .join('\n');
  if (isByRules(core))
    return signaturesOf(facts) !== signaturesOf(store.listDocumentFactValues(id, ALL_FACTS).filter(isNumber));
  const shown = core.primaryIdentifier?.value;
  return canonicalizeAndMergeDocumentFacts(facts).some(
    ({ identifierRole, value }) => identifierRole === 'previous' && isSameText(value, shown),
  );
}

/** As a reading stores them: in the core, in the decision about the numbers and among the facts. */
export function storeNumbers(
  store: DocumentStoreService,
  documentId: string,
  { own, decision, quality, facts }: FoundNumbers,
): void {
  const core = store.annotationOf(documentId, 'metadata_core_v1') ?? {};
  const stamp = { ...nextEditStamp(store), tier: tierOf(core), updatedAt: new Date().toISOString() };
  store.changeAnnotation(documentId, 'metadata_core_v1', {
    primaryIdentifier: own,
    fieldQuality: { ...core.fieldQuality, primaryIdentifier: quality },
    fieldProvenance: { ...core.fieldProvenance, primaryIdentifier: stamp },
  });
  if (store.annotationOf(documentId, 'extraction_reliability_v1')?.identifiers)
    store.changeAnnotation(documentId, 'extraction_reliability_v1', { identifiers: decision });
  const isReplaced = (fact: MergeableFact) =>
    isNumber(fact) && (isByRules(core) || facts.some(({ value }) => isSameText(value, fact.value)));
  const others = store
    .listDocumentFacts(documentId, ALL_FACTS)
    .filter((fact) => !isReadFact(fact) || !isReplaced(fact));
  store.replaceDocumentFacts(documentId, [...others, ...facts]);
  // No column of the row changes, by which phones would learn of it.
  touchSearchedDocument(store.db, documentId);
}

const isNumber = ({ category }: MergeableFact): boolean => category === 'identifier';

/** A core from before fields had a standing has one as a whole. */
const tierOf = ({ fieldProvenance, source }: MetadataCore): number =>
  fieldProvenance?.['primaryIdentifier']?.tier ?? tierForSource(source);

const isByRules = (core: MetadataCore): boolean =>
  tierOf(core) === TIER.HEURISTIC && core.extractionSource !== SOURCE.CLOUD_AI;
