import { basename } from 'node:path';
import type { ExportResult } from '@korvano/shared/bridge/document-files.ts';
import { extractLayoutLabelValueSignals } from '@korvano/shared/metadata/layout-aware-extraction/label-value-signals.ts';
import type { LabelValueSignal } from '@korvano/shared/metadata/records/label-value-signal.ts';
import type {
  LayoutKeyValuePair,
  NormalizedLayoutModel,
} from '@korvano/shared/metadata/records/normalized-layout.ts';
import { resolveOcrFeatureFlags } from '../../../config/feature-flags.ts';
import { buildNormalizedLayoutModel } from '../../../domain/layout/build-layout-model.ts';
import { liveDocument, type VaultContext } from '../vault-context.ts';
import { validateExportDestination } from './export-destinations.ts';
import { writeExport } from './write-export.ts';

/** Where a document's words stand, and the captioned values found by it, for whoever works on the readers. */
export interface LayoutDebugRecord {
  readonly document: {
    readonly id: string;
    readonly originalName: string;
    readonly pageCount: number | null;
    readonly textSource: string | null;
  };
  readonly readerSources: {
    readonly pdfjsTextLayer: boolean;
    readonly nativeOcr: boolean;
    readonly qwenVisionOcr: boolean;
  };
  readonly layout: NormalizedLayoutModel;
  readonly layoutKeyValueSignals: readonly LabelValueSignal[];
}

export function buildNormalizedLayoutDebugPayload(
  context: VaultContext,
  documentId: string,
): LayoutDebugRecord {
  if (process.env['KORVANO_DEBUG_READER_OUTPUT'] !== '1')
    throw new Error('Reader debug output is not enabled for this build.');
  if (!resolveOcrFeatureFlags().layoutAwareExtraction)
    throw new Error(
      'Layout-aware extraction is disabled. Set KORVANO_LAYOUT_AWARE_EXTRACTION_ENABLED=1 and re-read the document to export layout debug data.',
    );
  const { id, originalName, pageCount, textSource } = liveDocument(context, documentId);
  const outputs = new Map(
    context.documentStoreService
      .listDocumentReaderOutputs(documentId, { includeText: true, includePages: true })
      .map((output) => [output.outputId, output]),
  );
  const readers = [
    outputs.get('pdfjs_text_layer'),
    outputs.get('native_ocr'),
    outputs.get('qwen_vision_ocr'),
  ] as const;
  const [textLayer, native, vision] = readers;
  const layout = buildNormalizedLayoutModel({
    textLayerPages: textLayer?.pages ?? [],
    nativeOcrPages: native?.pages ?? [],
    qwenPages: vision?.pages ?? [],
    pageCount: Math.max(1, pageCount ?? 0, ...readers.map((output) => output?.pageCount ?? 0)),
    nativeProvider: native?.parser || native?.sourceType || null,
  });
  const text = layout.pages
    .map((page) => page.text)
    .filter(Boolean)
    .join('\n\n');
  return {
    document: { id, originalName, pageCount: pageCount || null, textSource: textSource || null },
    readerSources: {
      pdfjsTextLayer: textLayer !== undefined,
      nativeOcr: native !== undefined,
      qwenVisionOcr: vision !== undefined,
    },
    layout,
    layoutKeyValueSignals: extractLayoutLabelValueSignals(text, { layout }),
  };
}

export async function exportNormalizedLayoutDebugJson(
  context: VaultContext,
  documentId: string,
  destination: string,
): Promise<ExportResult> {
  const record = buildNormalizedLayoutDebugPayload(context, documentId);
  const destinationPath = validateExportDestination(destination, { extension: 'json' });
  await writeExport(destinationPath, `${JSON.stringify(record, null, 2)}\n`);
  context.documentStoreService.logAuditEvent('document_normalized_layout_exported', documentId, {
    destinationLabel: basename(destinationPath),
    format: 'json',
  });
  return { ok: true, destinationPath };
}

export async function exportLayoutKeyValueDebugText(
  context: VaultContext,
  documentId: string,
  destination: string,
): Promise<ExportResult> {
  const record = buildNormalizedLayoutDebugPayload(context, documentId);
  const { layoutKeyValueSignals: signals, layout } = record;
  const pairs = signals.length > 0 ? signals : layout.keyValuePairs;
  const text = describePairs(record, pairs);
  const destinationPath = validateExportDestination(destination, { extension: 'txt' });
  await writeExport(destinationPath, text);
  context.documentStoreService.logAuditEvent('document_layout_key_values_exported', documentId, {
    destinationLabel: basename(destinationPath),
    format: 'txt',
    pairCount: pairs.length,
  });
  return { ok: true, destinationPath };
}

type Pair = Pick<LabelValueSignal | LayoutKeyValuePair, 'label' | 'value'> & {
  readonly source?: string | null;
  readonly pageNumber?: number | null;
  readonly evidence?: string | null;
};

function describePairs({ document, layout }: LayoutDebugRecord, pairs: readonly Pair[]): string {
  const lines = [
    `Document: ${document.originalName || document.id}`,
    `Pages: ${layout.pageCount || document.pageCount || '-'}`,
    `Has coordinates: ${layout.hasCoordinates ? 'yes' : 'no'}`,
    `Key-value pairs: ${pairs.length}`,
    '',
    ...pairs.flatMap(({ label, value, source, pageNumber, evidence }, index) => [
      `${index + 1}. ${label}: ${value}`,
      `   source: ${source || 'unknown'}`,
      `   page: ${pageNumber || '-'}`,
      ...(evidence ? [`   evidence: ${evidence}`] : []),
    ]),
  ];
  return `${lines.join('\n')}\n`;
}
