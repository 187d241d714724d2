import type { MetadataFocus } from '@korvano/shared/metadata/records/metadata-focus.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import type { FocusLimits } from '../extraction-options.ts';

export const DEFAULT_METADATA_FOCUS: FocusLimits = { maxPages: 3, maxLines: 220, maxChars: 20_000 };
const LEAST_FOCUS: FocusLimits = { maxPages: 1, maxLines: 40, maxChars: 4_000 };

const LARGEST_PAGE_NUMBER = 9_999;
/** "Page 3", "Page | 3", "p. 3 of 10". */
const PAGE_MARKS: readonly RegExp[] = [
  /\bpage(?:\s*[|:/-])?\s*(\d{1,4})\b/i,
  /\bp\.?\s*(\d{1,4})\s*(?:of|\/)\s*\d{1,4}\b/i,
];
const PAGE_OF_TOTAL = /page\s*\d{1,4}\s*(?:of|\/)\s*(\d{1,4})\b/gi;
const LONG_FORM =
  /terms and conditions|coverage details|benefits schedule|endorsement|annexure|appendix|policy schedule/i;

/** The given limits, none below its floor; the defaults where none is given. */
export function resolveFocusLimits(
  requested: Partial<FocusLimits> | undefined,
  defaults: FocusLimits = DEFAULT_METADATA_FOCUS,
): FocusLimits {
  const limit = (key: keyof FocusLimits) => {
    const value = numberOf(requested?.[key]);
    return value === null ? defaults[key] : Math.max(LEAST_FOCUS[key], value);
  };
  return { maxPages: limit('maxPages'), maxLines: limit('maxLines'), maxChars: limit('maxChars') };
}

/** The page that a line says it stands on. */
export function detectPageNumber(line: string): number | null {
  for (const mark of PAGE_MARKS) {
    const page = Number(mark.exec(line)?.[1] ?? 0);
    if (page > 0 && page <= LARGEST_PAGE_NUMBER) return page;
  }
  return null;
}

/** The most pages that a text says it has. */
export function estimateDocumentPageCount(text: string): number | null {
  const totals = Array.from(text.matchAll(PAGE_OF_TOTAL), ([, total]) => Number(total));
  return totals.reduce((most, total) => Math.max(most, total), 0) || null;
}

/** Wider limits for long documents, whose schedules and annexes hold their values. */
export function resolveAdaptiveFocusLimits(text: string, base: FocusLimits): FocusLimits {
  const pageCount = estimateDocumentPageCount(text) ?? 0;
  const wanted = pageCount >= 6 ? Math.min(8, pageCount) : pagesForLength(text);
  const maxPages = Math.max(base.maxPages, wanted);
  return {
    maxPages,
    maxLines: Math.min(720, Math.max(base.maxLines, 90 * maxPages)),
    maxChars: Math.min(75_000, Math.max(base.maxChars, 9_000 * maxPages)),
  };
}

/** The leading lines of a text, up to the limits of pages, lines and characters. */
export function selectMetadataFocusText(text: string, limits: FocusLimits): MetadataFocus {
  if (!text.trim()) return { text: '', pageCountConsidered: 0, lineCount: 0 };
  const { maxPages, maxLines, maxChars } = resolveAdaptiveFocusLimits(text, limits);
  const taken: string[] = [];
  let characters = 0;
  let hasMarks = false;
  let currentPage = 1;
  let highestPage = 1;
  for (const line of text.split(/\r?\n/)) {
    const page = detectPageNumber(line);
    if (page !== null) {
      hasMarks = true;
      currentPage = page;
      highestPage = Math.max(highestPage, page);
    }
    if (hasMarks && currentPage > maxPages) break;
    taken.push(line);
    characters += line.length + 1;
    if (taken.length >= maxLines || characters >= maxChars) break;
  }
  return {
    text: taken.join('\n').trim() || text.slice(0, maxChars),
    pageCountConsidered: hasMarks ? Math.min(highestPage, maxPages) : 1,
    lineCount: taken.length,
    maxPages,
  };
}

function pagesForLength(text: string): number {
  if (text.length > 60_000 || LONG_FORM.test(text)) return 6;
  return text.length > 35_000 ? 4 : 0;
}
