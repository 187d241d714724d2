import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { isUnclearDate } from '../../readings/given-values.ts';
import { REVIEW_FIELD_KEYS } from './review.ts';

/**
 * Of a date that may be several days nobody is reminded, and no confirmation tells which it is: a reviewed document that has
 * one goes on asking for it, and for nothing else.
 */
export function askForUnclearDates(store: DocumentStoreService, id: string, core: MetadataCore): void {
  const detailsToCheck = REVIEW_FIELD_KEYS.filter((field) => isUnclearDate(field, core[field])).map(
    (field) => ({ field, label: metadataFieldRegistry.getField(field)?.label ?? field }),
  );
  if (detailsToCheck.length === 0) return;
  store.updateDocumentStatus(id, 'needs_review', { reviewRequired: true });
  const policy = store.annotationOf(id, 'extraction_reliability_v1')?.policy;
  store.changeAnnotation(id, 'extraction_reliability_v1', {
    policy: { ...policy, reviewRequired: true, detailsToCheck },
  });
}
