import { membersOf } from '@korvano/shared/json/records.ts';
import type { ReaderSourcesInput } from '@korvano/shared/metadata/pipeline-contracts.ts';
import type { ReaderPage } from '@korvano/shared/metadata/records/reader-sources.ts';
import { parseJsonList } from '../../store/json-columns.ts';
import {
  composeFieldPairs,
  composeMarkupFieldPairs,
  pairLayoutOf,
  TABLE_HEADER_COLUMN_SOURCES,
} from '../document-parsing/field-pairs.ts';

/** A paper's text, and the pages of each reader as they are stored; null for one that did not read it. */
export interface PackedPages {
  readonly rawText: string;
  readonly textLayer: string | null;
  readonly ocr: string | null;
  readonly qwenVisionOcr: string | null;
}

type StoredPage = ReaderPage & { readonly [words in 'fragments' | 'platformWords']?: readonly object[] };

/**
 * The texts of the pages with their captioned values, and of a photograph or a scan the words. Where all of them stand fills
 * megabytes, so that this belongs in a thread.
 */
export function openPages({ rawText, ...packed }: PackedPages): ReaderSourcesInput {
  const textLayer = open(packed.textLayer);
  const isOwnText = textLayer.some(({ text }) => text?.trim());
  const pagesOf = (pages: readonly StoredPage[]) => ({
    pages: pages.map((page) => (isOwnText ? textsOf(page) : { ...textsOf(page), ...wordsOf(page) })),
  });
  const layout = pairLayoutOf(textLayer);
  const isPaged = Object.values(packed).some((pages) => pages !== null);
  return {
    textLayer: pagesOf(textLayer),
    ocr: pagesOf(open(packed.ocr)),
    qwenVisionOcr: pagesOf(open(packed.qwenVisionOcr)),
    fieldPairs: isPaged
      ? composeFieldPairs({
          layout,
          primaryText: rawText,
          visionPairs: null,
          ...(layout && { excludeSignalSources: TABLE_HEADER_COLUMN_SOURCES }),
        })
      : composeMarkupFieldPairs(rawText),
  };
}

const open = (packed: string | null): readonly StoredPage[] =>
  parseJsonList(packed).map((page) => membersOf(page) as StoredPage);

const textsOf = ({ pageNumber, text, source, provider }: StoredPage) => ({
  pageNumber,
  text,
  source,
  provider,
});

function wordsOf({ fragments, platformWords }: StoredPage): Partial<StoredPage> {
  const surenessOf = (words: readonly object[]) =>
    words.map(membersOf).map(({ text, confidence }) => ({ text, confidence }));
  return {
    ...(fragments && { fragments: surenessOf(fragments) }),
    ...(platformWords && { platformWords: surenessOf(platformWords) }),
  };
}
