import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { type MetadataPairField, REVIEWED_FIELDS } from './metadata-pairs.ts';

/** The fields that a person fills in for what the document's summary lists as missing, each once. */
export function findMissingFields(ids: readonly string[]): readonly MetadataPairField[] {
  const keys = new Set(ids.flatMap(inputsOf));
  return [...keys].flatMap((key) => REVIEWED_FIELDS.find(({ fieldKey }) => fieldKey === key) ?? []);
}

function inputsOf(id: string): readonly string[] {
  if (id === 'missing_statementPeriod') return ['statementStartDate', 'statementEndDate'];
  const input = metadataFieldRegistry.missingFieldInputMap[id];
  // Whatever kind of number is missing, a document has one row for it.
  return [input === 'primaryIdentifierValue' ? 'primaryIdentifier' : (input ?? '')];
}
