import { extname } from 'node:path';
import type { ExportResult } from '@korvano/shared/bridge/document-files.ts';
import { DOCUMENT_PREVIEW_TYPES } from '@korvano/shared/documents/preview-types.ts';
import { loadPlaintextForProcessing } from '../document-bytes.ts';
import { safePlaintextExtension } from '../extensions.ts';
import { liveDocument, type VaultContext } from '../vault-context.ts';
import { validateExportDestination } from './export-destinations.ts';
import { sanitizeFileNamePart } from './export-names.ts';
import { writeOriginal } from './write-export.ts';

export interface OriginalExportInfo {
  /** With its dot. */
  readonly extension: string;
  /** The name to suggest. */
  readonly fileName: string;
}

/** How a readable copy is named. `requireNoPreview`: it is meant for another application, for want of a preview here. */
export function getOriginalExportInfo(
  context: VaultContext,
  documentId: string,
  { requireNoPreview = false }: { readonly requireNoPreview?: boolean } = {},
): OriginalExportInfo {
  context.authService.getVaultKeyOrThrow();
  const document = liveDocument(context, documentId);
  const extension = safePlaintextExtension(document);
  if (!extension) throw new Error('This file type cannot be exported as an original document.');
  if (requireNoPreview && Object.hasOwn(DOCUMENT_PREVIEW_TYPES, extension))
    throw new Error('Export & Open is available for documents without an in-app preview.');
  return { extension, fileName: sanitizeFileNamePart(document.originalName) + extension };
}

/** Writes the document itself, readable, as a new file. */
export async function exportOriginalDocument(
  context: VaultContext,
  documentId: string,
  destination: string,
): Promise<ExportResult> {
  const { extension } = getOriginalExportInfo(context, documentId);
  if (extname(destination.trim()).toLowerCase() !== extension)
    throw new Error(`Choose a filename ending in ${extension}.`);
  const destinationPath = validateExportDestination(destination);
  const assertSession = context.authService.watchSession();
  const { plaintext } = await loadPlaintextForProcessing(context, documentId);
  try {
    assertSession();
    await writeOriginal(destinationPath, plaintext);
  } finally {
    plaintext.fill(0);
  }
  context.documentStoreService.logAuditEvent('document_original_exported', documentId, { extension });
  return { ok: true, destinationPath };
}
