import type { VisionOcrPage } from '@korvano/shared/metadata/records/reader-result.ts';
import { VISION_PROVIDER } from '../../../domain/layout/vision-lines.ts';
import type { OnPageProgress } from '../../document-parsing/ocr-engines.ts';
import { isStoppedReading, messageOf } from '../../document-parsing/reader-errors.ts';
import type { PagePictures } from '../pictures/page-pictures.ts';
import { unlessStopped } from '../recognition.ts';
import type { ImageReader } from '../runs/read-images.ts';
import { type NativeOcrAnchor, nativeAnchorTextForPage } from '../texts/anchor.ts';
import { platformWordsOf } from './native-anchor.ts';
import type { PageImage } from './prepare-pages.ts';
import { readBatch } from './read-batch.ts';
import { readPage } from './read-page.ts';

/** How sure a reading with text, and one without, is taken to be. */
export const confidenceOfText = (text: string): number => (text === '' ? 0.2 : 0.72);

/** The pages as the model reads them, one after another. Before each the caller is told, and may hold or end the reading. */
export async function readPages(
  reader: ImageReader,
  pictures: PagePictures,
  pages: readonly PageImage[],
  anchor: NativeOcrAnchor | null,
  { onPageProgress, warnings }: { onPageProgress?: OnPageProgress | undefined; warnings: string[] },
): Promise<VisionOcrPage[]> {
  const { settings, recognition } = reader;
  const toPage = ({ pageNumber }: PageImage, text: string): VisionOcrPage => ({
    pageNumber,
    text,
    confidence: confidenceOfText(text),
    source: 'qwen_vision_ocr',
    provider: VISION_PROVIDER,
    platformWords: platformWordsOf(anchor, pageNumber),
  });
  const tell = async (page: number) => {
    try {
      await unlessStopped(Promise.resolve(onPageProgress?.(page, pages.length)), recognition.signal);
    } catch (error) {
      if (isStoppedReading(error)) throw error;
    }
  };

  if (settings.batchPages && pages.length > 1) {
    await tell(1);
    try {
      const texts = await readBatch(reader, pages);
      return pages.map((page, index) => toPage(page, texts[index] ?? ''));
    } catch (error) {
      recognition.throwIfStopped();
      const reason = messageOf(error, 'Unknown batch failure.');
      warnings.push(`Qwen vision OCR batch mode failed; retried page-by-page. ${reason}`);
    }
  }
  const read: VisionOcrPage[] = [];
  for (const [index, page] of pages.entries()) {
    await tell(index + 1);
    const anchorText = nativeAnchorTextForPage(anchor, page.pageNumber, pages.length);
    read.push(toPage(page, await readPage(reader, pictures, page, anchorText)));
  }
  return read;
}
