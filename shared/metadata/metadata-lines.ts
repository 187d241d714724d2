import { cleanText, textOf } from '../text/text-forms.ts';
import { HELPER_CONTEXT_ROW } from './titles/title-vocabulary.ts';

/** What the document readers write above the texts of different readers. */
const READER_HEADINGS: ReadonlySet<string> = new Set([
  'pdf text layer',
  'visual ocr',
  'native ocr',
  'ocr text',
  'reader comparison',
  'component reader',
  'primary reader',
  'qwen vision ocr',
  'docling output',
  'pdfjs text layer',
]);
const PAGE_HEADING = /^#+\s*page \d+(?: \[[\w-]+\])?$/i;
const LONGEST_READER_HEADING = 60;

/** The column break in front of a cell with its own caption. */
const NEXT_FIELD = /(?<!\s)(?:\s{2,}|\t)(?=[A-Za-z][^:\s]{0,20}(?: [^:\s]{1,20}){0,3} ?:(?:\s|$))/;
const CAPTION_END =
  /\b(?:date|number|no|id|amount|total|address|provider|issuer|policy|account|invoice|certificate|status|type|no\.)\s*[:-]?$/i;
const TRAILING_SEPARATORS = /(?<![\s/|·:–—-])[\s/|·:–—-]+$/;

export function splitLines(text: unknown): string[] {
  const lines = textOf(text).split('\n');
  return lines.map((line, index) =>
    line.endsWith('\r') && index < lines.length - 1 ? line.slice(0, -1) : line,
  );
}

/** "Patient: Anita Rao    Age: 54" as a line for each of its captions. */
export function splitFields(line: string): string[] {
  return line.split(NEXT_FIELD);
}

/** The first lines that the document itself prints, trimmed. Double blanks stay: they part columns. */
export function firstLinesOf(text: string, count: number): string[] {
  const lines: string[] = [];
  for (const line of splitLines(text)) {
    const trimmed = line.trim();
    if (trimmed && !isReaderDiagnosticLine(trimmed)) lines.push(trimmed);
    if (lines.length === count) break;
  }
  return lines;
}

/** Whether the line was written for a model, such as "Keywords: ...", and is not printed on the document. */
export function isMetadataHelperLine(line: string): boolean {
  return HELPER_CONTEXT_ROW.test(line.trimStart());
}

export function stripMetadataHelperLines(text: unknown): string {
  return splitLines(text)
    .filter((line) => !isMetadataHelperLine(line))
    .join('\n');
}

/** Whether the line is a reader's own heading, above a page or above its text of one. */
export function isReaderDiagnosticLine(line: string): boolean {
  const text = line.trim();
  if (text.length > LONGEST_READER_HEADING) return false;
  return PAGE_HEADING.test(text) || READER_HEADINGS.has(cleanText(text.replace(/^#+/, '')).toLowerCase());
}

/** Whether the text ends as captions do, so that it is no value. */
export function looksLikeMetadataLabel(text: string): boolean {
  return CAPTION_END.test(text.trim());
}

/** The line without the separator that a bilingual caption's other half left at its end. */
export function stripOrphanedLabelSeparator(line: string): string {
  return line.replace(TRAILING_SEPARATORS, '').trim();
}
