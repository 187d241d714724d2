import { basename } from 'node:path';
import type { ExportResult } from '@korvano/shared/bridge/document-files.ts';
import { resolveMetadataExtractionInputText } from '../extraction-text.ts';
import { liveDocument, type VaultContext } from '../vault-context.ts';
import { validateExportDestination } from './export-destinations.ts';
import { writeExport } from './write-export.ts';

/** Writes the text from which the document's metadata was read. */
export async function exportRawOcrText(
  context: VaultContext,
  documentId: string,
  destination: string,
): Promise<ExportResult> {
  const store = context.documentStoreService;
  const document = liveDocument(context, documentId);
  const text = resolveMetadataExtractionInputText(store, documentId, document);
  if (!text.trim()) throw new Error('No raw OCR text is available for this document yet.');
  const destinationPath = validateExportDestination(destination, { extension: 'txt' });
  await writeExport(destinationPath, text.endsWith('\n') ? text : `${text}\n`);
  store.logAuditEvent('document_raw_ocr_exported', documentId, {
    destinationLabel: basename(destinationPath),
  });
  return { ok: true, destinationPath };
}

/** Writes what one reader made of the document, exactly as it is stored. */
export async function exportReaderOutputText(
  context: VaultContext,
  documentId: string,
  outputId: string,
  destination: string,
): Promise<ExportResult & { readonly outputId: string }> {
  const store = context.documentStoreService;
  liveDocument(context, documentId);
  const output = store.getDocumentReaderOutput(documentId, outputId, { includeText: true });
  if (!output?.rawText?.trim()) throw new Error('No reader output text is available for this document yet.');
  const destinationPath = validateExportDestination(destination, { extension: 'txt' });
  await writeExport(destinationPath, output.rawText);
  store.logAuditEvent('document_reader_output_exported', documentId, {
    outputId: output.outputId,
    label: output.label,
    destinationLabel: basename(destinationPath),
  });
  return { ok: true, outputId: output.outputId, destinationPath };
}
