/*
 * Turns a preview's additional identifiers, and after them its identifier facts, into editable
 * rows. Numbers are compared in a reduced form without spaces, and the first one met gives the row
 * its label and value.
 */
import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { comparableAnyScript, textOf } from '@korvano/shared/text/text-forms.ts';
import { buildCustomPair, type MetadataPair } from './metadata-pairs.ts';

/** The further numbers that were read of a document and that its page shows, as rows. */
export function buildNumberPairs({
  metadataPreview,
  primaryIdentifierValue,
}: Pick<DocumentDetail, 'metadataPreview' | 'primaryIdentifierValue'>): readonly MetadataPair[] {
  const facts = metadataPreview?.facts.filter(
    ({ category, source }) => category === 'identifier' && source !== 'manual_review',
  );
  // Starts with the primary number, which has a row of its own, so a fact that repeats it is
  // dropped.
  const shown = new Set([digitsAndLetters(primaryIdentifierValue)]);
  return [...(metadataPreview?.additionalIdentifiers ?? []), ...(facts ?? [])].flatMap((number) => {
    const [label, value] = [displayLabelOf(number), number.value.trim()];
    const name = digitsAndLetters(value);
    if (!label || !name || shown.has(name)) return [];
    shown.add(name);
    // `originalKey` and `readValue` keep what was read, so a later edit of `key` or `value` can be
    // told from it.
    return [
      { ...buildCustomPair(`number_${name}`), key: label, originalKey: label, value, readValue: value },
    ];
  });
}

const displayLabelOf = ({ displayLabel, label }: { displayLabel?: unknown; label?: unknown }): string =>
  textOf(displayLabel || label).trim();

const digitsAndLetters = (number: unknown): string => comparableAnyScript(number).replaceAll(' ', '');
