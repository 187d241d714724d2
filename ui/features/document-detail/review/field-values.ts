import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';

/** The resolver tidies these for comparing; people read them as they are stored. */
const AS_STORED: ReadonlySet<string> = new Set(['docType', 'amount', 'currency']);

/**
 * What is known of a field, in one text; empty when nothing is. Where the resolver speaks for a field its word holds,
 * also when it found nothing: a value that lies in one of the older places has been refused.
 */
export function readFieldValue(detail: DocumentDetail, key: MetadataFieldKey): string {
  const { governedKeys, values } = detail.resolvedMetadata;
  if (!AS_STORED.has(key) && governedKeys.includes(key)) return (values[key] ?? '').trim();
  const places = [
    membersOf(detail)[key],
    detail.metadataCore[key],
    key === 'primaryLocation' ? membersOf(detail.locationDecision?.['selected'])['value'] : '',
  ];
  return (
    places
      .map(textOf)
      .find((text) => text.trim())
      ?.trim() ?? ''
  );
}

export interface PrimaryIdentifier {
  readonly label: string;
  readonly value: string;
}

/** The number by which the document itself is known; empty texts without one. */
export function readPrimaryIdentifier({
  primaryIdentifierLabel,
  primaryIdentifierValue,
}: DocumentDetail): PrimaryIdentifier {
  return { label: primaryIdentifierLabel?.trim() ?? '', value: primaryIdentifierValue?.trim() ?? '' };
}
