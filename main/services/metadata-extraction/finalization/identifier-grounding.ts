import { textOf } from '@korvano/shared/text/text-forms.ts';
import type { UnfinishedExtraction } from '../extraction-stages.ts';

/** A shorter value stands by chance in any text. */
const SHORTEST_EVIDENCE = 4;

/** The letters and digits of an identifier, without whatever parts them. */
export function comparableIdentifier(value: unknown): string {
  return textOf(value)
    .replace(/[^a-z0-9]/gi, '')
    .toUpperCase();
}

/** Whether one line of the text holds the identifier, however it is spaced there. */
export function identifierValueIsGrounded(text: string, value: unknown): boolean {
  const wanted = comparableIdentifier(value);
  if (wanted.length < SHORTEST_EVIDENCE) return true;
  return text.split(/\r?\n/).some((line) => comparableIdentifier(line).includes(wanted));
}

/** Takes out an identifier that no line carries. Its caption was read off the document, and stays. */
export function dropUngroundedIdentifier(
  text: string,
  extraction: UnfinishedExtraction,
): UnfinishedExtraction {
  const { primaryIdentifierValue } = extraction;
  if (!primaryIdentifierValue || identifierValueIsGrounded(text, primaryIdentifierValue)) return extraction;
  return {
    ...extraction,
    primaryIdentifierValue: null,
    ungroundedIdentifierRejected: primaryIdentifierValue,
  };
}
