import type { Finding } from '@korvano/shared/metadata/notes.ts';
import {
  projectReaderSources,
  type ReaderSourcesInput,
} from '@korvano/shared/metadata/pipeline-contracts.ts';
import type { ReaderSources } from '@korvano/shared/metadata/records/reader-sources.ts';
import type { DocumentStoreService } from '../../store/document-store-service.ts';
import { UNSURE_CHARACTERS } from '../metadata-extraction/guardrails/sure-characters.ts';
import type { PackedPages } from './open-pages.ts';

export interface StoredSourcesServices {
  readonly documentStoreService: Pick<DocumentStoreService, 'listDocumentReaderOutputs'>;
  readonly metadataExtractionService: { openPages(pages: PackedPages): Promise<ReaderSourcesInput> };
}

/** Whether a reading was unsure of the characters of the value that it judged so. */
export const isMisread = (quality: Finding | null | undefined): boolean =>
  quality?.reason === UNSURE_CHARACTERS;

/** What the pages tell only nearly. */
export type ReadingBesides = Pick<ReaderSourcesInput, 'fieldPairs' | 'nativeOcrTextAllowed'>;

/**
 * What the readers made of a paper: its pages, and how sure they were of each word. Whoever makes out details from a stored
 * text takes this with it, so that it doubts what the first reading doubts. Null where it isn't stored, or belongs to
 * another text than the paper has now.
 */
export async function openStoredSources(
  { documentStoreService: store, metadataExtractionService: extractor }: StoredSourcesServices,
  { id, rawText }: { readonly id: string; readonly rawText: string | null },
  besides: ReadingBesides = {},
): Promise<ReaderSources | null> {
  const outputs = store.listDocumentReaderOutputs(id, { includePackedPages: true });
  const packedOf = (reader: string) => outputs.find((output) => output.id === reader)?.packedPages ?? null;
  const primary = outputs.find((output) => output.id === 'primary_reader');
  if (!primary || primary.textLength !== rawText?.length) return null;
  const packed = {
    rawText,
    textLayer: packedOf('pdfjs_text_layer'),
    ocr: packedOf('native_ocr'),
    qwenVisionOcr: packedOf('qwen_vision_ocr'),
  };
  return projectReaderSources({
    // Beside a model's text the platform's only bears it out.
    nativeOcrTextAllowed: packed.qwenVisionOcr === null,
    ...(await extractor.openPages(packed)),
    ...besides,
  });
}
