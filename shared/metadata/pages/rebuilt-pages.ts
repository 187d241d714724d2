/*
 * Merges what several readers delivered into one list of pages, where a page has a preferred text
 * and a comparison text. The page lists are normalized first, and gaps in them are filled from the
 * page and section headings of the raw text. The texts found under one page number then go to
 * rebuildPage, which picks the reader that stands for the page. If neither the lists nor the
 * headings give a page number, the whole raw text becomes page 1. Pages come out in ascending
 * order, without those whose preferred text is empty.
 */
import { cleanBlockText, joinBlocks } from '../../text/block-text.ts';
import { textOf } from '../../text/text-forms.ts';
import type { ReaderPage, ReaderSources } from '../records/reader-sources.ts';
import { withColumnsOf } from './kept-columns.ts';

export type PageSource = 'pdfjs' | 'native_ocr' | 'qwen_vision_ocr' | 'raw_text';

/** One page as its readers read it. */
export interface RebuiltPage {
  readonly pageNumber: number;
  /** The text that stands for the page. */
  readonly preferredText: string;
  /** Another reader's text of it. */
  readonly comparisonText: string;
  /**
   * The reader that the choice fell on. The preferred text of a vision page may hold the native
   * text as well, since both are joined before the choice.
   */
  readonly preferredSource: PageSource;
  /** Every reader whose text reached the page. */
  readonly sources: readonly PageSource[];
}

export type PageReaderSources = Partial<
  Pick<ReaderSources, 'pdfjsPages' | 'ocrPages' | 'qwenPages' | 'nativeOcrTextAllowed'>
>;

interface NormalizedPage {
  readonly pageNumber: number;
  readonly text: string;
  readonly isVision: boolean;
}

/** The texts of one page by reader; empty ones where a reader has none. */
interface PageTexts {
  readonly pdf: string;
  readonly native: string;
  readonly vision: string;
}

/** From so many characters on, a reader's text can stand for its page. */
const GOOD_PDF_TEXT = 80;
/**
 * Measured on the vision text alone, before any native text is joined to it.
 */
const GOOD_VISION_TEXT = 20;

/**
 * Must fill the whole line, in any letter case: "## page 3" opens a page, "## Page 3 of 5" does
 * not.
 */
const PAGE_HEADING = /^## Page\s+(\d+)\s*$/i;
const SECTION_HEADING = /^###\s+(.*)$/;

/** Puts the pages of a document together from what its readers delivered, in order. */
export function buildReaderPages(rawText: unknown, readerSources?: PageReaderSources | null): RebuiltPage[] {
  const ocrPages = normalizePages(readerSources?.ocrPages);
  const pdf = normalizePages(readerSources?.pdfjsPages);
  const native = ocrPages.filter(({ isVision }) => !isVision);
  // The dedicated vision pages stand in front because the lookup below takes the first page with a
  // given number.
  const vision = [
    ...normalizePages(readerSources?.qwenPages),
    ...ocrPages.filter(({ isVision }) => isVision),
  ];
  const combined = parseCombinedReaderPages(textOf(rawText));
  const numbers = new Set([
    ...[...pdf, ...native, ...vision].map(({ pageNumber }) => pageNumber),
    ...combined.keys(),
  ]);
  if (numbers.size === 0) return [wholeTextPage(rawText)];

  // Only an explicit false forbids the native text; a missing or null flag allows it.
  const isNativeAllowed = readerSources?.nativeOcrTextAllowed !== false;
  // Compared as numbers, since the default sort compares text and would put page 10 before page 2.
  return [...numbers]
    .sort((left, right) => left - right)
    .map((pageNumber) => {
      const parts = combined.get(pageNumber);
      // Empty texts were dropped in normalizePages, so undefined here means that the reader has
      // nothing for this page, and ?? moves on to the raw text's section.
      const textIn = (pages: readonly NormalizedPage[]) =>
        pages.find((page) => page.pageNumber === pageNumber)?.text;
      // The fallback works reader by reader: a page can take its pdf text from the list and its
      // vision text from the raw text.
      const texts = {
        pdf: textIn(pdf) ?? parts?.pdf ?? '',
        native: textIn(native) ?? parts?.native ?? '',
        vision: textIn(vision) ?? parts?.vision ?? '',
      };
      return rebuildPage(pageNumber, texts, isNativeAllowed);
    })
    .filter(({ preferredText }) => preferredText !== '');
}

function rebuildPage(pageNumber: number, texts: PageTexts, isNativeAllowed: boolean): RebuiltPage {
  const { pdf, native } = texts;
  const vision = withColumnsOf(texts.vision, native);
  // A page that the vision reader returned nothing for is read by the other in any case.
  const isNativeUsed = native !== '' && (isNativeAllowed || vision === '');
  const ocr = joinBlocks([isNativeUsed ? native : '', vision]);
  const sources: PageSource[] = [];
  if (pdf) sources.push('pdfjs');
  if (isNativeUsed) sources.push('native_ocr');
  if (vision) sources.push('qwen_vision_ocr');
  const page = (preferredSource: PageSource, preferredText: string, comparisonText: string): RebuiltPage => ({
    pageNumber,
    preferredText,
    comparisonText,
    preferredSource,
    sources,
  });
  // The order of these tests is the ranking. Vision text of 25 characters beats a pdf text of 500.
  // With 10 characters of vision, a pdf text of 80 wins, but one of 79 loses to the OCR text.
  if (vision.length >= GOOD_VISION_TEXT) return page('qwen_vision_ocr', ocr, pdf);
  if (pdf.length >= GOOD_PDF_TEXT) return page('pdfjs', pdf, ocr);
  // Below both limits any OCR text goes before the short pdf text. Without OCR text the pdf text
  // fills both sides, and if that is empty too, the caller drops the page.
  return ocr ? page('native_ocr', ocr, pdf) : page('pdfjs', pdf, pdf);
}

function wholeTextPage(rawText: unknown): RebuiltPage {
  return {
    pageNumber: 1,
    preferredText: cleanBlockText(rawText),
    comparisonText: '',
    preferredSource: 'raw_text',
    sources: ['raw_text'],
  };
}

function normalizePages(pages: readonly ReaderPage[] | null | undefined): NormalizedPage[] {
  if (!Array.isArray(pages)) return [];
  // A number that is missing, zero or unreadable is replaced by the position in the list.
  // Positions are counted before empty pages are filtered out, so the third entry becomes page 3
  // even if the second has no text. Negative numbers are dropped.
  return (pages as readonly ReaderPage[])
    .map(({ pageNumber, text, source, provider }, index) => ({
      pageNumber: Number(pageNumber ?? 0) || index + 1,
      text: cleanBlockText(text),
      isVision: /qwen/i.test(textOf(source || provider)),
    }))
    .filter(({ pageNumber, text }) => pageNumber > 0 && text !== '');
}

/** The pages of a text in which each page's readers stand under headings of their own. */
function parseCombinedReaderPages(rawText: string): ReadonlyMap<number, PageTexts> {
  // Page number to section title to the lines of that section.
  const pages = new Map<number, Map<string, string[]>>();
  let sections: Map<string, string[]> | undefined;
  let section: string[] | undefined;
  for (const line of rawText.split('\n')) {
    const pageNumber = PAGE_HEADING.exec(line)?.[1];
    const title = SECTION_HEADING.exec(line)?.[1];
    if (pageNumber !== undefined) {
      // A new page closes the open section. If a page number comes twice, the later heading
      // replaces what was gathered under the first.
      sections = new Map();
      section = undefined;
      pages.set(Number(pageNumber), sections);
    } else if (title !== undefined && sections) {
      section = [];
      sections.set(title.trim().toLowerCase(), section);
    } else {
      // Lines outside a section, such as those between a page heading and its first section
      // heading, are left out.
      section?.push(line);
    }
  }
  return new Map(
    [...pages].map(([pageNumber, found]) => {
      // Titles were stored trimmed and in lower case, so the names asked for here must be in lower
      // case too.
      const textOfSection = (title: string) => cleanBlockText(found.get(title)?.join('\n'));
      return [
        pageNumber,
        {
          pdf: textOfSection('pdf text layer'),
          native: joinBlocks([textOfSection('visual ocr'), textOfSection('native ocr')]),
          vision: textOfSection('qwen vision ocr'),
        },
      ];
    }),
  );
}
