import { textOf } from './text-forms.ts';

/** The text with its lines kept: no blanks at their ends, at most one empty line in a row, none around the whole. */
export function cleanBlockText(value: unknown): string {
  return textOf(value)
    .replaceAll('\r\n', '\n')
    .replace(/(?<![ \t])[ \t]+\n/g, '\n')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
}

/** The texts that are not empty, with one empty line between them. */
export function joinBlocks(texts: Iterable<string>): string {
  return cleanBlockText([...texts].filter(Boolean).join('\n\n'));
}
