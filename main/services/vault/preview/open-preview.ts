import type { OpenedPreview } from '@korvano/shared/bridge/document-views.ts';
import { loadPlaintextForProcessing } from '../document-bytes.ts';
import { safePlaintextExtension } from '../extensions.ts';
import { liveDocument, type VaultContext } from '../vault-context.ts';
import type { MemoryPreviewOpener } from './memory-preview-window.ts';

export async function openDocumentPreview(
  context: VaultContext,
  previews: Pick<MemoryPreviewOpener, 'open'>,
  documentId: string,
  page: number,
): Promise<OpenedPreview> {
  const assertSession = context.authService.watchSession();
  const document = liveDocument(context, documentId);
  const extension = safePlaintextExtension(document);
  if (!extension) throw new Error('This file type cannot be opened for preview.');
  const { plaintext } = await loadPlaintextForProcessing(context, documentId);
  try {
    // The lock that came meanwhile has closed the previews that there were, not this one.
    assertSession();
    await previews.open({ name: document.originalName, extension, bytes: plaintext, page });
    assertSession();
  } finally {
    plaintext.fill(0);
  }
  const store = context.documentStoreService;
  store.logAuditEvent('document_preview_opened', documentId, { mode: 'memory' });
  const { openedAt } = store.recordDocumentOpened(documentId);
  return { ok: true, previewMode: 'memory', openedAt };
}
