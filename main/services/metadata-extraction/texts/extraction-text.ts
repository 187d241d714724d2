import { isRecord } from '@korvano/shared/json/records.ts';
import { isReaderDiagnosticLine } from '@korvano/shared/metadata/metadata-lines.ts';
import type { ReaderPage, ReaderSources } from '@korvano/shared/metadata/records/reader-sources.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { textForRules } from './latin-text.ts';

/** The text without the headings that readers put over their parts, and without long gaps. */
export function sanitizeExtractionText(value: unknown): string {
  return textOf(value)
    .split(/\r?\n/)
    .map((line) => line.trim())
    .filter((line) => !isReaderDiagnosticLine(line))
    .join('\n')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
}

/** Every page's text as the rules read it. Where things stand on a page is left as it is. */
export function stripReaderSources(sources: Partial<ReaderSources> | null | undefined) {
  return {
    ...sources,
    pdfjsPages: pagesOf(sources?.pdfjsPages),
    ocrPages: pagesOf(sources?.ocrPages),
    qwenPages: pagesOf(sources?.qwenPages),
  };
}

function pagesOf(pages: readonly ReaderPage[] | undefined): readonly ReaderPage[] {
  if (!Array.isArray(pages)) return [];
  return (pages as readonly ReaderPage[]).map((page) =>
    isRecord(page) && typeof page.text === 'string' ? { ...page, text: textForRules(page.text) } : page,
  );
}
