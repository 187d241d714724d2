import { cleanText } from '@korvano/shared/text/text-forms.ts';

export type TextMeasure = Pick<CanvasRenderingContext2D, 'measureText'>;

/** The text in lines of that width at most; the last one ends with "..." when not all of it has room. */
export function wrapCanvasText(
  context: TextMeasure,
  text: unknown,
  maxWidth: number,
  maxLines = 4,
): readonly string[] {
  const words = cleanText(text).split(' ').filter(Boolean);
  const fits = (line: string) => context.measureText(line).width <= maxWidth;
  const lines: string[] = [];
  let line = '';
  const endLine = () => {
    if (line) lines.push(line);
    line = '';
    return lines.length < maxLines;
  };
  for (const word of words) {
    const longer = line ? `${line} ${word}` : word;
    if (fits(longer)) {
      line = longer;
      continue;
    }
    if (!endLine()) break;
    for (const character of word) {
      // The first character stands alone in its line however wide it is.
      if (line && !fits(line + character) && !endLine()) break;
      line += character;
    }
    if (lines.length >= maxLines) break;
  }
  if (line && lines.length < maxLines) lines.push(line);
  const last = lines.at(-1);
  if (last !== undefined && words.join(' ').length > lines.join(' ').length)
    lines[lines.length - 1] = `${last.replace(/[\s.]+$/, '')}...`;
  return lines;
}
