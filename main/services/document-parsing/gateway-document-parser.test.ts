import { PDFDocument } from '@cantoo/pdf-lib';
import { describe, expect, it } from 'vitest';
import type { DocumentClassification } from './classify-document.ts';
import { GatewayDocumentParser, type GatewayParserOptions } from './gateway-document-parser.ts';
import type { NativeOcrResult, VisionOcrEngine, VisionOcrResult } from './ocr-engines.ts';
import { selectPdfPrimaryText } from './pdf/select-primary-text.ts';
import { makeLines, makePdf, makeScanPdf, scanPicture, textPage } from './testing/make-documents.ts';

const PICTURE: DocumentClassification = {
  extension: '.png',
  route: 'visual_scanned',
  format: 'png',
  reason: 'extension_visual',
  confidence: 0.9,
};
const sentence = (words: number, word = 'residence') => Array<string>(words).fill(word).join(' ');

const native = (rawText: string, more: Partial<NativeOcrResult> = {}) => ({
  recognize: () =>
    Promise.resolve<NativeOcrResult>({
      rawText,
      pageCount: 1,
      confidence: 0.9,
      sourceType: '',
      provider: 'tesseract_ocr',
      pages: [{ pageNumber: 1, text: rawText, confidence: 0.9, fragments: [] }],
      warnings: [],
      ...more,
    }),
});
const vision = (rawText: string, more: Partial<VisionOcrResult> = {}): VisionOcrEngine => ({
  getReadiness: () => ({ ready: true, supported: true, provider: 'qwen3.5_vision_ocr', startupIssue: null }),
  recognize: () =>
    Promise.resolve<VisionOcrResult>({
      rawText,
      pageCount: 1,
      confidence: 0.72,
      sourceType: 'qwen_vision_ocr_image',
      provider: 'qwen3.5_vision_ocr',
      model: 'model.gguf',
      pages: [{ pageNumber: 1, text: rawText }],
      fieldPairs: null,
      truncated: false,
      warnings: [],
      ...more,
    }),
});
const broken = { recognize: () => Promise.reject(new Error('no helper')) };

const readPicture = (options: GatewayParserOptions) =>
  new GatewayDocumentParser({ env: {}, ...options }).parse({
    extension: 'png',
    buffer: new Uint8Array(8),
    classification: PICTURE,
  });

it('of an endless text the first part is kept, and the reading says so', async () => {
  const buffer = new TextEncoder().encode('word '.repeat(2_000_000));
  const { rawText, notes } = await new GatewayDocumentParser({ env: {} }).parse({ extension: 'txt', buffer });
  expect(rawText).toHaveLength(2_000_000);
  expect(notes.at(-1)).toContain('Only the first part of its text was kept.');
});

describe('a picture', () => {
  it.each<[string, GatewayParserOptions, string]>([
    [
      'by the vision model when that saw everything',
      { nativeOcrService: native(sentence(20)), qwenVisionOcrService: vision('seen') },
      'seen',
    ],
    [
      'by the platform when the model saw nothing',
      { nativeOcrService: native('read'), qwenVisionOcrService: vision('') },
      'read',
    ],
    [
      'by the surer one when the model ended early',
      { nativeOcrService: native('read'), qwenVisionOcrService: vision('seen', { truncated: true }) },
      'read',
    ],
    [
      'by the longer one when both are as sure',
      {
        nativeOcrMode: 'full',
        nativeOcrService: native('read', { confidence: 0.74 }),
        qwenVisionOcrService: vision(sentence(20)),
      },
      sentence(20),
    ],
    [
      'by the model alone when the platform is switched off',
      { nativeOcrMode: 'off', nativeOcrService: broken, qwenVisionOcrService: vision('seen') },
      'seen',
    ],
  ])('is read %s', async (_name, options, expected) => {
    expect((await readPicture(options)).rawText).toBe(expected);
  });

  it('keeps every page of a file, whoever has read the first one better', async () => {
    const pages = [1, 2, 3].map((pageNumber) => ({
      pageNumber,
      text: `read ${pageNumber}`,
      confidence: 0.5,
      fragments: [],
    }));
    const nativeOcrService = native('read 1\n\nread 2\n\nread 3', {
      pages,
      pageCount: 3,
      confidence: 0.5,
    });
    const result = await readPicture({ nativeOcrService, qwenVisionOcrService: vision(sentence(20)) });
    expect(result.rawText).toBe(`${sentence(20)}\n\nread 2\n\nread 3`);
    expect(result.ocr?.pages.map(({ pageNumber }) => pageNumber)).toEqual([2, 3]);
    const alone = await readPicture({ nativeOcrService, qwenVisionOcrService: vision('') });
    expect(alone.rawText).toBe('read 1\n\nread 2\n\nread 3');
  });

  it('is kept for review when it shows no text', async () => {
    expect(await readPicture({ nativeOcrService: native('') })).toMatchObject({
      sourceType: 'gateway_image_visual_empty',
      needsReview: true,
      notes: expect.arrayContaining([
        'Reader warning: No readable text was found. The image-only document was retained for review.',
      ]) as string[],
    });
  });

  it('fails when nobody could look at it, and says why', async () => {
    await expect(readPicture({ nativeOcrService: broken })).rejects.toMatchObject({
      code: 'native_ocr_empty',
      details: { nativeOcrError: 'no helper', qwenVisionOcrError: null },
    });
  });

  it('needs review when what was read is mostly noise', async () => {
    const noise = `${sentence(18)} ${sentence(22, '~|~')}`;
    expect(await readPicture({ nativeOcrService: native(noise) })).toMatchObject({
      needsReview: true,
      notes: expect.arrayContaining([
        'Reader warning: OCR text quality is low (45% readable tokens of 40); extraction results need review.',
      ]) as string[],
    });
  });
});

describe('a PDF', () => {
  const parse = (buffer: Uint8Array, options: GatewayParserOptions) =>
    new GatewayDocumentParser({ env: {}, ...options }).parse({ extension: 'pdf', buffer });
  const hiddenText = textPage(makeLines(4, 12));
  const makeSearchableScan = async () => {
    const white = { create: { width: 60, height: 85, channels: 3, background: 'white' } } as const;
    const { default: sharp } = await import('sharp');
    return makeScanPdf([await scanPicture(await sharp(white).png().toBuffer(), {})], [hiddenText]);
  };

  it('keeps the text behind a scan that no OCR could read, and asks for review', async () => {
    const result = await parse(await makeSearchableScan(), { nativeOcrService: broken });
    expect(result.rawText).toContain(hiddenText[3]!.text);
    expect(result.needsReview).toBe(true);
    expect(result.notes).toEqual([
      'Reader source: gateway_pdf_text',
      'Reader confidence: 0.86',
      'Reader warning: Native OCR was unavailable for PDF hybrid extraction: no helper',
      expect.stringContaining('Scanned pages could not be read by OCR.'),
    ]);
  });

  it('tells the pages that nobody could read, and takes no blank one for them', async () => {
    const scan = await scanPicture(await blankPage(), {});
    const document = await PDFDocument.load(await makePdf([hiddenText, [], hiddenText]));
    const [scanned] = await document.copyPages(await PDFDocument.load(await makeScanPdf([scan])), [0]);
    document.insertPage(2, scanned);
    const pdf = await document.save();
    expect(await parse(pdf, { nativeOcrService: broken })).toMatchObject({
      unreadPages: [3],
      unreadReason: 'no helper',
      needsReview: false,
    });
    const pages = [2, 3].map((pageNumber) => ({ pageNumber, text: '', confidence: 0, fragments: [] }));
    expect(await parse(pdf, { nativeOcrService: native('', { pages }) })).toMatchObject({ unreadPages: [] });
  });

  it('fails when it is a scan that nobody read', async () => {
    const scan = await makeScanPdf([await scanPicture(await blankPage(), {})]);
    await expect(parse(scan, { nativeOcrMode: 'off' })).rejects.toMatchObject({
      code: 'native_ocr_pdf_empty',
    });
  });

  it('compares the readers only on pages that both have read', async () => {
    const pdf = await makePdf([hiddenText, textPage(makeLines(5))]);
    const wholeDocument = { ocrFeatureFlags: { pdfPageRouting: false } };
    const text = hiddenText.map((line) => line.text).join(' ');
    const compared = await parse(pdf, { ...wholeDocument, qwenVisionOcrService: vision(text) });
    expect(compared.readerComparison).toMatchObject({
      recommendation: 'accept_gateway',
      metrics: { comparedPageNumbers: [1], normalizedTextSimilarity: 1 },
    });
    const routed = await parse(pdf, { qwenVisionOcrService: vision(text) });
    expect([routed.readerComparison, routed.sourceType]).toEqual([null, 'gateway_pdf_text']);
  });

  it.each([
    ['the model’s, of comparable length', sentence(900), sentence(1000), 'qwen_vision_ocr'],
    ['its own, when the model read only a part', sentence(500), sentence(1000), 'pdfjs_text_layer'],
    [
      'its own, when the model answered with markup',
      '<td>a</td> '.repeat(900),
      sentence(1000),
      'pdfjs_text_layer',
    ],
    ['none', ' ', '', undefined],
  ])('has as its text %s', (_name, seen, own, id) => {
    const candidates = [
      { id: 'qwen_vision_ocr', text: seen },
      { id: 'pdfjs_text_layer', text: own },
    ] as const;
    expect(selectPdfPrimaryText(candidates).id).toBe(id);
  });

  async function blankPage(): Promise<Buffer> {
    const { default: sharp } = await import('sharp');
    const background = { r: 255, g: 255, b: 255 };
    return sharp({ create: { width: 60, height: 85, channels: 3, background } })
      .png()
      .toBuffer();
  }
});

it('shows every reader’s text of each page when that is asked for', async () => {
  const result = await readPicture({
    ocrFeatureFlags: { combinedOcrResults: true, layoutAwareExtraction: true },
    nativeOcrMode: 'full',
    nativeOcrService: native('| Room | 7 |'),
    qwenVisionOcrService: vision('Room 7'),
  });
  expect(result.confidence).toBeCloseTo(0.96);
  expect(result.layout?.pages[0]?.text).toBe('Room 7');
});
