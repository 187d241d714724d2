import type { VisionSettings } from '../vision-ocr-options.ts';

type PageBudget = Pick<VisionSettings, 'maxPages' | 'pdfFirstPages' | 'pdfLastPages'>;

/** Of more pages than are read of one document, the first and the last ones. */
export function selectPages(pageNumbers: readonly number[], budget: PageBudget): number[] {
  const { maxPages, pdfFirstPages, pdfLastPages } = budget;
  const pages = [...new Set(pageNumbers)].sort((a, b) => a - b);
  if (pages.length <= maxPages) return pages;
  const first = Math.min(pdfFirstPages, maxPages);
  const last = Math.min(pdfLastPages, maxPages - first);
  return pages.filter((_, index) => index < first || index >= pages.length - last);
}

/** The pages as a warning names them. */
export function formatPageList(pageNumbers: readonly number[]): string {
  const pages = pageNumbers.filter((page) => page > 0).sort((a, b) => a - b);
  if (pages.length === 0) return 'none';
  return (pages.length > 8 ? [...pages.slice(0, 4), '...', ...pages.slice(-3)] : pages).join(', ');
}
