import { counted } from '../text/counted.ts';
import type { TextLayerReport, ToolReport } from './tool-file.ts';

const MEGABYTE = 2 ** 20;
/** From this share of the written words on, the ones left out are worth a sentence. */
const MANY_SKIPPED = 1 / 4;

export const UNSEEN_TEXT_STAYS =
  'Words that a page hides, in white, under a box or beyond its edge, are still there: whoever gets the file can copy them.';

export interface WordedResult {
  readonly outputs: readonly { readonly sizeBytes: number }[];
  readonly inputBytes: number;
  readonly report?: ToolReport | undefined;
}

/** A file's size as people read it; nothing for none. */
export function formatBytes(size: number | null | undefined): string {
  if (size === null || size === undefined) return '';
  return size >= MEGABYTE
    ? `${(Math.round((size / MEGABYTE) * 10) / 10).toFixed(1)} MB`
    : `${Math.max(1, Math.round(size / 1024))} KB`;
}

/** Whether there is nothing to save. */
export const isUnchanged = (report: ToolReport | undefined): boolean => Boolean(report?.unchanged);

/** One sentence that tells what a tool did. */
export function resultDetail({ outputs, inputBytes, report = {} }: WordedResult): string {
  const before = formatBytes(inputBytes);
  if (report.unchanged) return unchangedDetail(report, before);
  const after = formatBytes(outputs.reduce((sum, { sizeBytes }) => sum + sizeBytes, 0));
  const size = outputs.length === 1 ? `${before} → ${after}` : `${outputs.length} files, ${after} in total`;
  if (report.upscaled)
    return `${size}. The photo was smaller than the size asked for, so it was enlarged and may look soft — a larger original will be sharper.`;
  if (report.searchable) return searchableDetail(report.searchable);
  const keepsUnseenText = stepsOf(report).some((step) => step.keepsUnseenText);
  return [`${size}.`, keepsUnseenText && UNSEEN_TEXT_STAYS, picturesDetail(report)].filter(Boolean).join(' ');
}

/** What became of the text where pages became pictures; empty where none did. */
export function picturesDetail(report: ToolReport): string {
  const pictures = stepsOf(report).findLast(({ rasterized }) => rasterized);
  if (!pictures) return '';
  return pictures.textKept
    ? 'The pages were saved as images to get this small; the text was read back in, so it can still be searched and copied.'
    : 'To get this small the pages were saved as images, so text in this copy cannot be selected.';
}

const stepsOf = (report: ToolReport): readonly ToolReport[] => [report, ...(report.steps ?? [])];

function unchangedDetail(report: ToolReport, size: string): string {
  if (report.nothingWritten)
    return 'Text was found, but it is in a script this tool cannot add yet, so the file was left as it was.';
  if (report.targetBytes) return `Already under the limit at ${size} — nothing needed to change.`;
  if (report.pagesWithoutText)
    return report.alreadySearchable
      ? `No text could be read on ${counted(report.pagesWithoutText, 'page')}. The others already have text that can be searched.`
      : 'No text could be read in this file, so it was left as it was.';
  if (report.alreadySearchable)
    return 'Every page already has text that can be searched — nothing needed to change.';
  return `Already as small as it gets at ${size}.`;
}

function searchableDetail({ words, pages, skippedWords, skippedPages }: TextLayerReport): string {
  const sentences = [
    `${counted(words, 'word')} on ${counted(pages, 'page')} can now be searched and copied.`,
  ];
  if (skippedWords > words * MANY_SKIPPED)
    sentences.push('Some text is in a script this tool cannot add yet, so it was left out.');
  if (skippedPages === 1) sentences.push('1 page is at an angle that was left as it was.');
  else if (skippedPages > 0)
    sentences.push(`${skippedPages} pages are at angles that were left as they were.`);
  return sentences.join(' ');
}
