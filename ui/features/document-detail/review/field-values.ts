import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { toUnambiguousIsoDate } from '@korvano/shared/metadata/date-metadata/date-normalization.ts';
import { coerceDate } from '@korvano/shared/metadata/value-coercion.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';

/** What is known of a field, in one text; empty when nothing is. */
export function readFieldValue(detail: DocumentDetail, key: MetadataFieldKey): string {
  const value = detail.resolvedMetadata.values[key];
  // A document that nobody could tell the type of has one all the same.
  return (value || (key === 'docType' && detail.docType) || '').trim();
}

/** A date that stands as it is written on the paper, and of which nobody can tell which day it is. */
export function isUnclearDate(
  { resolvedMetadata }: Pick<DocumentDetail, 'resolvedMetadata'>,
  key: MetadataFieldKey,
): boolean {
  const value = resolvedMetadata.values[key];
  return (
    Boolean(value) &&
    metadataFieldRegistry.getField(key)?.type === 'date' &&
    (coerceDate(value) ?? toUnambiguousIsoDate(value)) === null
  );
}

/** Once it is paid, nothing is due any more. */
export const dueLabelOf = ({ isPaid }: Pick<DocumentDetail, 'isPaid'>): string =>
  isPaid ? 'Due Date' : 'Payment Due';

export interface PrimaryIdentifier {
  readonly label: string;
  readonly value: string;
}

/** What a number is called on screen whose own name nobody knows; phones read the stored one. */
export const PLAIN_NUMBER_LABEL = 'Document Number';
const STORED_NUMBER_LABEL = 'Primary Identifier';

export const plainNumberLabel = (label: string): string =>
  label === STORED_NUMBER_LABEL ? PLAIN_NUMBER_LABEL : label;
export const storedNumberLabel = (label: string): string =>
  label === PLAIN_NUMBER_LABEL ? STORED_NUMBER_LABEL : label;

/** The number by which the document itself is known; empty texts without one. */
export function readPrimaryIdentifier({
  primaryIdentifierLabel,
  primaryIdentifierValue,
}: DocumentDetail): PrimaryIdentifier {
  return {
    label: plainNumberLabel(primaryIdentifierLabel?.trim() ?? ''),
    value: primaryIdentifierValue?.trim() ?? '',
  };
}
