import { isRecord, type JsonRecord, listOf } from '../../json/records.ts';
import type { MetadataFieldKey } from '../../metadata-field-registry/field-definitions.ts';
import { metadataFieldRegistry } from '../../metadata-field-registry.ts';
import { cleanText, comparableText, textOf } from '../../text/text-forms.ts';

/** One value that the service read, as the document's core lists it for review. */
export interface ListedField {
  /** As the service sent it. */
  readonly fieldId: unknown;
  /** In lower case with underscores, however it was sent. */
  readonly id: string;
  readonly label: string;
  readonly value: unknown;
  /** The registry's field that it is; without one the model named it itself. */
  readonly key: MetadataFieldKey | undefined;
  readonly record: JsonRecord;
}

/** A number or a text as clean text; anything else, a flag included, says nothing. */
export function valueText(value: unknown): string {
  const isText = typeof value === 'string' || (typeof value === 'number' && Number.isFinite(value));
  return isText ? cleanText(value) : '';
}

/** "Passport No." as "passport_no". */
function snakeId(value: unknown): string {
  return comparableText(valueText(value)).replaceAll(' ', '_');
}

/** The reviewable field that an id such as "issue_date" or "issueDate" names. */
export function registryKeyOf(fieldId: unknown): MetadataFieldKey | undefined {
  const key = textOf(fieldId).replace(/_([a-z0-9])/g, (_, next: string) => next.toUpperCase());
  return metadataFieldRegistry.reviewScalarFieldKeys.find((known) => known === key);
}

export function listedFieldsOf(core: JsonRecord): ListedField[] {
  return listOf(core.cloudExtractedFields)
    .filter(isRecord)
    .map((record) => ({
      fieldId: record.fieldId,
      id: snakeId(record.fieldId),
      label: valueText(record.label),
      value: record.value,
      key: registryKeyOf(record.fieldId),
      record,
    }));
}
