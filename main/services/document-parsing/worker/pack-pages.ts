import type { ReaderResult } from '@korvano/shared/metadata/records/reader-result.ts';
import type { ReaderPage } from '@korvano/shared/metadata/records/reader-sources.ts';
import { packJsonListAside } from '../../../store/json-columns.ts';

/**
 * Makes a result one for whoever stores it: where each word of a long PDF stands fills megabytes, which only the stored
 * pages have a use for. They come packed, so that the main thread neither takes them apart nor writes them out.
 */
export class PagePacker {
  readonly #packed = new Map<readonly ReaderPage[], Promise<string>>();

  /** Packs pages that stay as they are, beside the rest of the reading. */
  begin = (pages: readonly ReaderPage[]): Promise<string> => {
    const packed = this.#packed.get(pages) ?? packJsonListAside(pages);
    this.#packed.set(pages, packed);
    return packed;
  };

  async finish(result: ReaderResult): Promise<ReaderResult> {
    const { textLayer, readerOutputs } = result;
    return {
      ...result,
      textLayer: textLayer && {
        ...textLayer,
        pages: textLayer.pages.map((page) => ({ ...page, items: [] })),
      },
      readerOutputs: await Promise.all(
        readerOutputs.map(async (output) =>
          output.pages.length > 0
            ? { ...output, pages: [], packedPages: await this.begin(output.pages) }
            : output,
        ),
      ),
    };
  }
}
