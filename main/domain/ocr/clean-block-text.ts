import { textOf } from '@korvano/shared/text/text-forms.ts';

/** The text with its lines kept: no blanks at their ends, at most one empty line in a row, none around the whole. */
export function cleanBlockText(value: unknown): string {
  return textOf(value)
    .replaceAll('\r\n', '\n')
    .split('\n')
    .map(withoutBlanksAtEnd)
    .join('\n')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
}

function withoutBlanksAtEnd(line: string): string {
  let end = line.length;
  while (end > 0 && (line[end - 1] === ' ' || line[end - 1] === '\t')) end--;
  return line.slice(0, end);
}

/** The texts that are not empty, with one empty line between them. */
export function joinBlocks(texts: Iterable<string>): string {
  return cleanBlockText([...texts].filter(Boolean).join('\n\n'));
}
