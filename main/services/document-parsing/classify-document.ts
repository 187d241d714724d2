import { DETERMINISTIC_EXTENSIONS, IMAGE_EXTENSIONS, normalizeExtension } from './document-formats.ts';
import { inspectPdf, type PdfInspection } from './pdf/inspect-pdf.ts';
import { isDocumentPasswordError, messageOf } from './reader-errors.ts';

export interface DocumentClassification {
  readonly extension: string;
  /** From the file's own text, or by OCR. */
  readonly route: 'deterministic_text' | 'visual_scanned' | 'unsupported';
  /** The extension without its dot. */
  readonly format: string;
  readonly reason: string;
  readonly confidence: number;
  readonly pdf?: PdfInspection;
  /** Why a PDF could not be looked into. */
  readonly warning?: string;
}

/**
 * How a document is to be read. Fails only with a password error: a PDF that is damaged is left to the reading, which
 * meets the damage again and reports it.
 */
export async function classifyDocument(request: {
  readonly extension: string;
  readonly buffer: Uint8Array;
  readonly documentPassword?: string;
}): Promise<DocumentClassification> {
  const extension = normalizeExtension(request.extension);
  if (extension === '.pdf') return classifyPdf(request.buffer, request.documentPassword ?? '');
  const format = extension.slice(1) || 'unknown';
  if (DETERMINISTIC_EXTENSIONS.has(extension))
    return {
      extension,
      route: 'deterministic_text',
      format,
      reason: 'extension_deterministic',
      confidence: 0.95,
    };
  if (IMAGE_EXTENSIONS.has(extension))
    return { extension, route: 'visual_scanned', format, reason: 'extension_visual', confidence: 0.9 };
  return { extension, route: 'unsupported', format, reason: 'unsupported_extension', confidence: 0 };
}

async function classifyPdf(buffer: Uint8Array, documentPassword: string): Promise<DocumentClassification> {
  const pdfFormat = { extension: '.pdf', format: 'pdf' };
  try {
    const pdf = await inspectPdf(buffer, { samplePageLimit: 2, scannedThreshold: 50, documentPassword });
    const isDigital = pdf.pdfKind === 'digital_text';
    return {
      ...pdfFormat,
      route: isDigital ? 'deterministic_text' : 'visual_scanned',
      reason: `pdf_${pdf.pdfKind}`,
      confidence: isDigital ? 0.9 : 0.75,
      pdf,
    };
  } catch (error) {
    if (isDocumentPasswordError(error)) throw error;
    return {
      ...pdfFormat,
      route: 'deterministic_text',
      reason: 'pdf_inspection_failed_pdfjs_fallback',
      confidence: 0.45,
      warning: messageOf(error, 'PDF inspection failed.'),
    };
  }
}
