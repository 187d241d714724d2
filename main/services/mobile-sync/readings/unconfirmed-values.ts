import { type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import { isByPerson } from '@korvano/shared/metadata/confirmed-fields.ts';
import type { Stamp } from '@korvano/shared/sync/logical-clock.ts';
import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
import { wireNumber } from '@korvano/shared/sync/wire-values.ts';
import { isBlank } from '@korvano/shared/text/text-forms.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { lastDaysOf } from '../../../store/documents/known-columns.ts';
import { storeDayToPay } from '../../readings/day-to-pay.ts';
import {
  currencyOfSums,
  storedFormOf,
  withKnownDates,
  withTypedCurrency,
} from '../../readings/given-values.ts';
import { readKnownMetadata } from '../../readings/known-metadata.ts';
import { settleReadingDecisions } from '../../readings/settled-decisions.ts';

const CORE = 'metadata_core_v1';
const RELIABILITY = 'extraction_reliability_v1';

/**
 * Puts a phone's values into the one record of the document, in the place of what was read there: the next better reading
 * may replace them. A person's word stays, and so does what the phone has no value for.
 */
export function storeUnconfirmedValues(
  store: DocumentStoreService,
  documentId: string,
  given: JsonRecord,
  { stamp, at }: { readonly stamp: Stamp; readonly at: string },
): void {
  const contentOf = (type: string) => store.getDocumentAnnotationByType(documentId, type)?.content;
  const core = contentOf(CORE) ?? {};
  const document = store.getListedDocument(documentId);
  const known = document ? readKnownMetadata(store, document).values : {};
  const values = withTypedCurrency(given, known);
  const currency = currencyOfSums(values, known);
  const taken = Object.entries(withKnownDates(values, known))
    .filter(([key, value]) => !isBlank(value) && !isByPerson(core, key))
    .flatMap(([key, value]) => {
      const stored = storedFormOf(key, value, { currency, known });
      // Nobody can tell which sum it is.
      if (key === 'amount' && stored === undefined) return [];
      return [[key, stored ?? value] as const];
    });
  if (taken.length === 0) return;
  const earlier = membersOf(core['fieldProvenance']);
  const provenance = taken.map(([key]) => {
    const tier = wireNumber(membersOf(earlier[key])['tier']) || TIER.HEURISTIC;
    return [key, { tier, ...stamp, updatedAt: at }];
  });
  const changed: JsonRecord = {
    ...lastDaysOf(store.db, documentId),
    ...core,
    ...Object.fromEntries(taken),
    fieldProvenance: { ...earlier, ...Object.fromEntries(provenance) },
  };
  store.upsertDocumentAnnotation(documentId, CORE, changed);
  if (changed['paymentDueDate'] !== core['paymentDueDate']) storeDayToPay(store, documentId);
  const reliability = contentOf(RELIABILITY);
  if (!reliability) return;
  const isSettled = (field: string) => taken.some(([key]) => key === field);
  const former = (field: string) => core[field];
  store.upsertDocumentAnnotation(
    documentId,
    RELIABILITY,
    settleReadingDecisions(reliability, { isSettled, former }, changed),
  );
}
