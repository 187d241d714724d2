import { comparableText } from '../../text/text-forms.ts';
import { buildFlexiblePhraseRegex } from './identifier-text.ts';

/** A phrase that is found also where OCR spread its letters apart. */
export interface FlexiblePhrase {
  readonly text: string;
  /** In the form in which captions are compared. */
  readonly normalized: string;
  readonly squeezed: string;
  readonly regex: RegExp;
}

export function flexiblePhrase(text: string): FlexiblePhrase {
  return {
    text,
    normalized: comparableText(text),
    squeezed: squeeze(text),
    regex: buildFlexiblePhraseRegex(text),
  };
}

/** A text without white space, in lower case. */
export function squeeze(text: string): string {
  return text.replace(/\s+/g, '').toLowerCase();
}

/**
 * The first place of the phrase in a text. Hand over the squeezed text when many phrases are searched in it: where
 * a phrase does not even stand there, the expression need not run.
 */
export function findPhrase(
  { squeezed, regex }: FlexiblePhrase,
  text: string,
  squeezedText = squeeze(text),
): RegExpExecArray | null {
  return squeezedText.includes(squeezed) ? regex.exec(text) : null;
}
