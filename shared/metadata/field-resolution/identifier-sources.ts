import { cleanText } from '../../text/text-forms.ts';
import type { IdentifierItem } from '../records/identifier-records.ts';

const EXPLICIT_SOURCE =
  /\b(?:identifier_(?:signal|label_value|repaired_label_value|table_pair|label_next_line)|local_ai_entity_role|layout_(?:inline|label_value|geometry|word|table)\w*_identifier)\b/i;

const OTHER_LABELED_SOURCE =
  /\b(?:identifier_repaired_text_signal|layout_(?:context|document_shape)\w*_identifier)\b/;

/** Whether the number was read with the caption that names it. */
export function isExplicitIdentifierSource(source: string): boolean {
  return EXPLICIT_SOURCE.test(source);
}

/** The same, or with other words that say what it is. */
export function isLabeledIdentifierSource(source: string): boolean {
  return isExplicitIdentifierSource(source) || OTHER_LABELED_SOURCE.test(source);
}

/**
 * Whether only words somewhere near the number, or a reader's guess at its caption, say what it is, and neither a check
 * digit nor a second reader confirms it.
 */
export function isGuessedIdentifier(item: IdentifierItem): boolean {
  const isGuess = /^(?:unlabeled_identifier|layout_context_identifier|ocr_field_pair_candidate)/.test(
    item.source,
  );
  return isGuess && !item.checksumValid && !item.crossReaderConfirmed;
}

export function isUnlabeledIdentifierSource(source: string | null | undefined): boolean {
  return cleanText(source).toLowerCase().startsWith('unlabeled_identifier');
}
