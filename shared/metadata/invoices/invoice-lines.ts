import { splitLines } from '../metadata-lines.ts';

const MAX_LINES = 400;
const LONGEST_LINE = 300;

export function linesOfInvoice(text: string): string[] {
  return splitLines(text)
    .slice(0, MAX_LINES)
    .map((line) => line.slice(0, LONGEST_LINE).trim())
    .filter(Boolean);
}
