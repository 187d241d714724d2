import { PAPER_KINDS } from '@korvano/shared/document-schema/kinds/paper-families.ts';
import { DOC_TYPES } from '@korvano/shared/metadata/document-type/document-types.ts';
import type { MetadataFieldKey } from '@korvano/shared/metadata-field-registry/field-definitions.ts';

const CHOICES: Partial<Record<MetadataFieldKey, readonly string[]>> = {
  docType: DOC_TYPES,
  documentSubtype: [...new Set(PAPER_KINDS.map(({ label }) => label))].toSorted((one, other) =>
    one.localeCompare(other),
  ),
};

/** What a field may hold, where that is known, with what it holds now; nothing for a field that is typed. */
export function choicesFor(fieldKey: MetadataFieldKey | null, value: string): readonly string[] | undefined {
  const choices = fieldKey ? CHOICES[fieldKey] : undefined;
  return choices && !choices.includes(value) ? [value, ...choices] : choices;
}
