import { joinBlocks } from '../../text/block-text.ts';
import { type PageScore, scorePageText } from './page-salience.ts';
import {
  buildReaderPages,
  type PageReaderSources,
  type PageSource,
  type RebuiltPage,
} from './rebuilt-pages.ts';

export interface PageSelectionOptions {
  readonly firstPages?: number;
  readonly lastPages?: number;
  readonly salientPages?: number;
}

export interface PageSampleOptions extends PageSelectionOptions {
  /** About how many characters the sample may have. */
  readonly charBudget?: number;
}

/** The pages of a document that are read for its metadata. */
export interface MetadataPageSample {
  /** Each page under a heading with its number and its reader. */
  readonly text: string;
  /** The same pages as another reader read them. */
  readonly comparisonText: string;
  /** All pages in full, where the sample leaves something out. */
  readonly wholeText: string | null;
  /** Every page with text, sampled or not. */
  readonly pageCount: number;
  readonly selectedPageNumbers: readonly number[];
  readonly selectedPages: readonly SampledPageSummary[];
  readonly strategy: 'all_pages' | 'first_last_salient';
  readonly charBudget: number;
  /** How many characters of each page were taken. */
  readonly pageBudget: number;
  /** Some page was read by several readers, or by the vision reader. */
  readonly readerAware: boolean;
  readonly layoutOcrPreferred: boolean;
}

export interface SampledPageSummary extends PageScore {
  readonly pageNumber: number;
  readonly source: PageSource;
  readonly sources: readonly PageSource[];
  /** Of the whole page. */
  readonly characterCount: number;
}

export type ScoredPage = RebuiltPage & PageScore;

/** A document of no more pages is read whole. */
const SHORT_DOCUMENT_PAGES = 5;
const FIRST_PAGES = 3;
const LAST_PAGES = 2;
const SALIENT_PAGES = 3;
const CHAR_BUDGET = 15_000;
const LEAST_CHAR_BUDGET = 4_000;
const LEAST_PAGE_BUDGET = 600;

/** Samples a document's pages into one text of bounded length, however long the document is. */
export function sampleMetadataPages(
  rawText: unknown,
  readerSources?: PageReaderSources | null,
  options: PageSampleOptions = {},
): MetadataPageSample {
  const pages = buildReaderPages(rawText, readerSources);
  const selectedPageNumbers = selectPageNumbers(pages, options);
  const selected = pages.filter(({ pageNumber }) => selectedPageNumbers.includes(pageNumber)).map(scorePage);

  const charBudget = Math.max(LEAST_CHAR_BUDGET, options.charBudget || CHAR_BUDGET);
  const headingBudget = selected.reduce(
    (sum, page) => sum + headingOf(page, page.preferredSource).length + 2,
    0,
  );
  const pageBudget = Math.max(
    LEAST_PAGE_BUDGET,
    Math.floor((charBudget - headingBudget) / Math.max(1, selected.length)),
  );
  const sectionOf = (page: ScoredPage, tag: string, text: string) =>
    `${headingOf(page, tag)}\n${text.slice(0, pageBudget)}`;

  const isCut =
    selected.length < pages.length || selected.some(({ preferredText }) => preferredText.length > pageBudget);

  return {
    text: joinBlocks(selected.map((page) => sectionOf(page, page.preferredSource, page.preferredText))),
    comparisonText: joinBlocks(
      selected
        .filter(({ comparisonText }) => comparisonText !== '')
        .map((page) => sectionOf(page, 'comparison', page.comparisonText)),
    ),
    wholeText: isCut ? joinBlocks(pages.map(({ preferredText }) => preferredText)) : null,
    pageCount: pages.length,
    selectedPageNumbers,
    selectedPages: selected.map(
      ({ pageNumber, preferredSource, sources, score, reasons, preferredText }) => ({
        pageNumber,
        source: preferredSource,
        sources,
        score,
        reasons,
        characterCount: preferredText.length,
      }),
    ),
    strategy: pages.length <= SHORT_DOCUMENT_PAGES ? 'all_pages' : 'first_last_salient',
    charBudget,
    pageBudget,
    readerAware: pages.some(
      ({ sources, preferredSource }) => sources.length > 1 || isVision(preferredSource),
    ),
    layoutOcrPreferred: selected.some(({ preferredSource }) => isVision(preferredSource)),
  };
}

/** The first and last pages, and those between them that tell most. */
export function selectPageNumbers(
  pages: readonly RebuiltPage[],
  options: PageSelectionOptions = {},
): number[] {
  const numbers = pages.map(({ pageNumber }) => pageNumber);
  if ((numbers.at(-1) ?? 0) <= SHORT_DOCUMENT_PAGES) return numbers;
  const selected = new Set([
    ...numbers.slice(0, Math.max(1, options.firstPages || FIRST_PAGES)),
    ...numbers.slice(-Math.max(1, options.lastPages || LAST_PAGES)),
  ]);
  const salient = pages
    .filter(({ pageNumber }) => !selected.has(pageNumber))
    .map(scorePage)
    .sort((left, right) => right.score - left.score || left.pageNumber - right.pageNumber)
    .slice(0, Math.max(0, options.salientPages || SALIENT_PAGES));
  for (const { pageNumber } of salient) selected.add(pageNumber);
  return [...selected].sort((left, right) => left - right);
}

export function scorePage(page: RebuiltPage): ScoredPage {
  return { ...page, ...scorePageText(page.pageNumber, page.preferredText) };
}

function headingOf({ pageNumber }: RebuiltPage, tag: string): string {
  return `## Page ${pageNumber} [${tag}]`;
}

function isVision(source: PageSource): boolean {
  return source === 'qwen_vision_ocr';
}
