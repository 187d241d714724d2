import { cleanBlockText, joinBlocks } from '@korvano/shared/text/block-text.ts';

interface Page {
  readonly pageNumber: number;
  readonly text: string;
}

/** Every reader's text of each page, under headings by which the pages are told apart again later. */
export function combinePdfPageSections({
  textLayerPages = [],
  ocrPages = [],
  qwenPages = [],
  pageCount,
}: {
  readonly textLayerPages?: readonly Page[];
  readonly ocrPages?: readonly Page[];
  readonly qwenPages?: readonly Page[];
  readonly pageCount: number;
}): string {
  const readers = [
    { heading: 'PDF text layer', pages: textLayerPages },
    { heading: 'Native OCR', pages: ocrPages },
    { heading: 'Qwen Vision OCR', pages: qwenPages },
  ];
  const lastPage = readers
    .flatMap((reader) => reader.pages)
    .reduce((last, page) => Math.max(last, page.pageNumber), Math.max(1, pageCount));
  const sections: string[] = [];
  for (let pageNumber = 1; pageNumber <= lastPage; pageNumber++) {
    const texts = readers.flatMap(({ heading, pages }) => {
      const text = cleanBlockText(pages.find((page) => page.pageNumber === pageNumber)?.text);
      return text ? [`### ${heading}\n${text}`] : [];
    });
    if (texts.length > 0) sections.push(`## Page ${pageNumber}`, ...texts);
  }
  return joinBlocks(sections);
}
