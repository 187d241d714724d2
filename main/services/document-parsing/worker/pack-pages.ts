import type { ReaderResult } from '@korvano/shared/metadata/records/reader-result.ts';
import type { ReaderPage } from '@korvano/shared/metadata/records/reader-sources.ts';
import { packJsonList } from '../../../store/json-columns.ts';

/**
 * The result for whoever stores it: where each word of a long PDF stands fills megabytes, which only the stored pages have
 * a use for. They come packed, so that the main thread neither takes them apart nor writes them out.
 */
export function packPages(result: ReaderResult): ReaderResult {
  const known = new Map<readonly ReaderPage[], string>();
  const pack = (pages: readonly ReaderPage[]) => {
    const packed = known.get(pages) ?? packJsonList(pages);
    known.set(pages, packed);
    return packed;
  };
  const { textLayer, readerOutputs } = result;
  return {
    ...result,
    textLayer: textLayer && {
      ...textLayer,
      pages: textLayer.pages.map((page) => ({ ...page, items: [] })),
    },
    readerOutputs: readerOutputs.map((output) =>
      output.pages.length > 0 ? { ...output, pages: [], packedPages: pack(output.pages) } : output,
    ),
  };
}
