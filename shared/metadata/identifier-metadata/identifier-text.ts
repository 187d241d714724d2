import { textOf } from '../../text/text-forms.ts';

/** The text without white space around it; inner white space stays. */
export function cleanText(value: unknown): string {
  return textOf(value).trim();
}

/** Letters and digits only, in the case in which they were read. */
export function compactIdentifierValue(value: unknown): string {
  return textOf(value).replace(/[^a-z0-9]/gi, '');
}

/** The cells of a line whose columns stand apart by wide gaps, tabs or bars. */
export function splitCandidateCells(line: string): string[] {
  return line
    .split(/\s{2,}|[\t|]/)
    .map((cell) => cell.trim())
    .filter(Boolean);
}

/** Finds a phrase also where OCR spread its letters apart, but not where its words run together. */
export function buildFlexiblePhraseRegex(phrase: string): RegExp {
  const words = phrase.trim().split(/\s+/);
  const spread = words.map((word) => Array.from(word, escapeCharacter).join(String.raw`\s*`));
  return new RegExp(String.raw`\b${spread.join(String.raw`\s+`)}\b`, 'i');
}

function escapeCharacter(character: string): string {
  return character.replace(/[\\^$.*+?()[\]{}|/-]/, String.raw`\$&`);
}
