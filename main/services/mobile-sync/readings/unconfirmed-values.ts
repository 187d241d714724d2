import { type JsonRecord, memberOf } from '@korvano/shared/json/records.ts';
import { isByPerson } from '@korvano/shared/metadata/confirmed-fields.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import type { Stamp } from '@korvano/shared/sync/logical-clock.ts';
import { TIER } from '@korvano/shared/sync/metadata-tier.ts';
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
  const core = store.annotationOf(documentId, 'metadata_core_v1') ?? {};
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
  const provenance = taken.map(([key]) => {
    const tier = memberOf(core.fieldProvenance, key)?.tier || TIER.HEURISTIC;
    return [key, { tier, ...stamp, updatedAt: at }];
  });
  const changed: MetadataCore = {
    ...lastDaysOf(store.db, documentId),
    ...core,
    ...Object.fromEntries(taken),
    fieldProvenance: { ...core.fieldProvenance, ...Object.fromEntries(provenance) },
  };
  store.upsertDocumentAnnotation(documentId, 'metadata_core_v1', changed);
  if (changed.paymentDueDate !== core.paymentDueDate) storeDayToPay(store, documentId);
  const reliability = store.annotationOf(documentId, 'extraction_reliability_v1');
  if (!reliability) return;
  const isSettled = (field: MetadataFieldKey) => taken.some(([key]) => key === field);
  const former = (field: MetadataFieldKey) => core[field];
  store.upsertDocumentAnnotation(
    documentId,
    'extraction_reliability_v1',
    settleReadingDecisions(reliability, { isSettled, former }, changed),
  );
}
