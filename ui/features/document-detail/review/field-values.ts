import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';

/** What is known of a field, in one text; empty when nothing is. */
export function readFieldValue(detail: DocumentDetail, key: MetadataFieldKey): string {
  const value = detail.resolvedMetadata.values[key];
  // A document that nobody could tell the type of has one all the same.
  return (value || (key === 'docType' && detail.docType) || '').trim();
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
