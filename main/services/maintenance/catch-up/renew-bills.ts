import type { DocumentListRecord } from '@korvano/shared/documents/document-record.ts';
import { isByPerson } from '@korvano/shared/metadata/confirmed-fields.ts';
import type { BillOfFile } from '@korvano/shared/metadata/records/extraction-result.ts';
import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
import { ALL_FACTS } from '../../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { lastDaysOf } from '../../../store/documents/known-columns.ts';
import { nextEditStamp } from '../../edit-stamp.ts';
import type { FoundBills } from '../../metadata-extraction/last-days-again.ts';
import { isReadFact } from '../../readings/settled-facts.ts';

interface KnownDay {
  /** The day to pay that was read or said; null where another one is stored now. */
  readonly first: string | null;
  /** Whether a day passed long ago, while nobody was told of it. */
  readonly isOver: (day: string) => boolean;
}

/**
 * The bills of a file that an earlier build took for one letter; none where nothing is new. The day by which it rings, and what was
 * paid, stay among them though no single page tells of it.
 */
export function findNewBills(
  store: DocumentStoreService,
  documentId: string,
  found: readonly BillOfFile[],
  { first, isOver }: KnownDay,
): readonly BillOfFile[] {
  if (found.length === 0) return [];
  const { paymentDueDate: next } = lastDaysOf(store.db, documentId);
  const isInUse = (day: string) => day === next || store.isPaid(documentId, day);
  const bills = found.filter(({ day }) => !isOver(day) || isInUse(day));
  const left = first === null ? [] : [...new Set([first, next ?? first])].filter(isInUse);
  const all = [
    ...bills,
    ...left
      .filter((day) => bills.every((bill) => bill.day !== day))
      .map((day) => ({ day, evidence: '', sum: null, issuer: null, currency: null })),
  ].sort((one, other) => one.day.localeCompare(other.day));
  const stored = store.annotationOf(documentId, 'extraction_reliability_v1')?.bills ?? [];
  return all.length > stored.length ? all : [];
}

/**
 * As a reading stores them. The sum of the next one becomes that of the record, unless somebody knows better than the rules: tells
 * whether it did, and is sure.
 */
export function storeBills(
  store: DocumentStoreService,
  { id, reviewedAt }: DocumentListRecord,
  bills: readonly BillOfFile[],
  { money, quality, facts }: FoundBills,
): boolean {
  store.changeAnnotation(id, 'extraction_reliability_v1', { bills });
  const core = store.annotationOf(id, 'metadata_core_v1') ?? {};
  const isKnown = (core.amount ?? null) !== null;
  const isByRules = core.fieldProvenance?.['amount']?.tier === TIER.HEURISTIC;
  if (isByPerson(core, 'amount') || (isKnown && (reviewedAt || !isByRules))) return false;
  const stamp = { ...nextEditStamp(store), tier: TIER.HEURISTIC, updatedAt: new Date().toISOString() };
  store.changeAnnotation(id, 'metadata_core_v1', {
    ...money,
    fieldQuality: { ...core.fieldQuality, ...quality },
    fieldProvenance: { ...core.fieldProvenance, amount: stamp, currency: stamp, financialDecision: stamp },
  });
  store.changeAnnotation(id, 'extraction_reliability_v1', { financial: money.financialDecision });
  const others = store
    .listDocumentFacts(id, ALL_FACTS)
    .filter((fact) => !isReadFact(fact) || fact.category !== 'financial');
  store.replaceDocumentFacts(id, [...others, ...facts]);
  return quality?.amount?.status === 'accepted';
}
