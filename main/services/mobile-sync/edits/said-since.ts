import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { isByPerson } from '@korvano/shared/metadata/confirmed-fields.ts';
import { isBlank } from '@korvano/shared/text/text-forms.ts';
import { ALL_FACTS } from '../../../store/document-store/document-facts.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { customMetadataOf, normalizeCustomMetadataRows } from '../../vault/review/custom-metadata.ts';

export interface CompletedEdit {
  readonly values: JsonRecord;
  /** Undefined where the phone says nothing of the person's own details. */
  readonly customMetadata: readonly unknown[] | undefined;
  /** Whether the phone has yet to learn of some of it. */
  readonly isMore: boolean;
}

/**
 * A phone's values and its list of the person's own details, with what was said of the document here after that edit was made. Of
 * two values the edits' stamps decide; but what is empty on the phone was not there yet, and nobody has taken it away.
 */
export function withSaidSince(
  store: DocumentStoreService,
  { id, at, item }: { readonly id: string; readonly at: string; readonly item: JsonRecord },
  sent: JsonRecord,
): CompletedEdit {
  const core = store.annotationOf(id, 'metadata_core_v1') ?? {};
  const isSaidSince = (field: string) =>
    isByPerson(core, field) && (core.fieldProvenance?.[field]?.updatedAt ?? '') > at;
  const kept = Object.entries(sent).filter(([field, value]) => !isBlank(value) || !isSaidSince(field));
  const values = Object.fromEntries(kept);
  const isFilled = kept.length < Object.keys(sent).length;

  const { customMetadata } = item;
  if (!Array.isArray(customMetadata)) return { values, customMetadata: undefined, isMore: isFilled };
  const known = new Set(normalizeCustomMetadataRows(customMetadata).map(({ factKey }) => factKey));
  const later = store
    .listDocumentFacts(id, ALL_FACTS)
    .filter(({ createdAt, factKey }) => createdAt > at && !known.has(factKey));
  const details = customMetadataOf(later);
  return {
    values,
    customMetadata: [...customMetadata, ...details],
    isMore: isFilled || details.length > 0,
  };
}
