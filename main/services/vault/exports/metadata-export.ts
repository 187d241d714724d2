import { basename } from 'node:path';
import type { ExportResult } from '@korvano/shared/bridge/document-files.ts';
import { membersOf } from '@korvano/shared/json/records.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { liveDocument, type VaultContext } from '../vault-context.ts';
import { validateExportDestination } from './export-destinations.ts';
import { writeExport } from './write-export.ts';

const FORMATS: readonly string[] = ['png', 'txt', 'csv'];
export const MAX_SMART_METADATA_EXPORT_BYTES = 8 * 1024 * 1024;
export const MAX_SMART_METADATA_EXPORT_BASE64_LENGTH = Math.ceil(MAX_SMART_METADATA_EXPORT_BYTES / 3) * 4 + 8;

/** Writes a summary of the document that the page has drawn or put into words. */
export async function exportSmartDocumentMetadataFile(
  context: VaultContext,
  documentId: string,
  destination: string,
  payload: unknown = {},
): Promise<ExportResult> {
  liveDocument(context, documentId);
  const { format: wanted, contentBase64 } = membersOf(payload);
  const format = textOf(wanted).toLowerCase();
  if (!FORMATS.includes(format)) throw new Error('Unsupported Smart document metadata export format.');
  const content = decode(textOf(contentBase64).replace(/\s+/g, ''));
  const destinationPath = validateExportDestination(destination, { extension: format });
  await writeExport(destinationPath, content);
  context.documentStoreService.logAuditEvent('document_smart_metadata_exported', documentId, {
    destinationLabel: basename(destinationPath),
    format,
  });
  return { ok: true, destinationPath };
}

/** The bytes that the text spells in plain Base64 with its padding, and in no other way. */
function decode(encoded: string): Uint8Array {
  const refuse = (reason: string) => new Error(`Smart document metadata export content is ${reason}.`);
  if (!encoded) throw refuse('empty');
  if (encoded.length > MAX_SMART_METADATA_EXPORT_BASE64_LENGTH) throw refuse('too large');
  const bytes = Buffer.from(encoded, 'base64');
  if (bytes.length === 0) throw refuse('empty');
  if (bytes.length > MAX_SMART_METADATA_EXPORT_BYTES) throw refuse('too large');
  if (bytes.toString('base64') !== encoded) throw refuse('not valid base64');
  return bytes;
}
