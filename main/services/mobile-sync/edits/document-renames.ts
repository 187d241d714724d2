import { INVALID_DOCUMENT_NAME } from '@korvano/shared/documents/document-names.ts';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import type { JsonRecord } from '@korvano/shared/json/records.ts';
import { isValidSequence } from '@korvano/shared/sync/logical-clock.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { nodeAdapter } from '@korvano/vault-core/node/adapter.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import { currentIncarnation, renameReceipts } from '../../../store/phone-edits/rename-receipts.ts';
import { BadRequestError } from '../sync-errors.ts';
import type { EditOrder } from './edit-order.ts';

interface Parts {
  readonly documentStoreService: DocumentStoreService;
  readonly order: EditOrder;
  readonly isCatalogueActive: () => boolean;
}

interface Rename {
  readonly documentId: string;
  readonly basename: string;
  readonly nameSeq: number;
  /** Which lifetime of the document is meant. */
  readonly targetIncarnation: string | null;
  readonly operationId: string;
}

const MAX_ID_LENGTH = 128;
const MAX_NAME_LENGTH = 255;
const OPERATION_ID = /^[A-Za-z0-9_-]{1,128}$/;
const TOO_FAR_AHEAD = 'This phone counts its changes far ahead of your computer, so the name was not taken.';

const retryable = (reason: string) => ({ accepted: false, retryable: true, reason });
const ENDED_LIFETIME = Object.freeze({ accepted: false, endedLifetime: true });

/**
 * Decides a phone's rename once, and gives what it answers for good with whether the name is another one now. The latest
 * rename stands on all devices, whatever order they arrive in.
 */
export function decideRename(
  { documentStoreService: store, order, isCatalogueActive }: Parts,
  pairingId: string,
  request: JsonRecord,
): { readonly response: string; readonly isChanged: boolean } {
  const rename = renameOf(request);
  const { documentId, basename, nameSeq, targetIncarnation, operationId } = rename;
  const requestHash = nodeAdapter.sha256Hex(
    nodeAdapter.utf8ToBytes(JSON.stringify([documentId, basename, nameSeq, targetIncarnation])),
  );
  return store.db.transaction(() => {
    const receipts = renameReceipts(store.db);
    const earlier = receipts.find(pairingId, operationId);
    if (earlier && earlier.requestHash !== requestHash)
      throw new BadRequestError('Rename operation was reused with different content.');
    if (earlier) return { response: earlier.response, isChanged: false };

    const { answer, isChanged = false } = decide();
    const response = JSON.stringify(answer);
    if (!('retryable' in answer)) receipts.keep(pairingId, operationId, { requestHash, response });
    return { response, isChanged };
  });

  function decide(): { readonly answer: object; readonly isChanged?: boolean } {
    const document = store.getDocument(documentId);
    if (!document) return { answer: ENDED_LIFETIME };
    const isCatalogued = isCatalogueActive();
    if (isCatalogued && !targetIncarnation) return { answer: retryable('incarnation_required') };
    if (targetIncarnation) {
      const current = currentIncarnation(store.db, documentId);
      if (isCatalogued && !current) return { answer: retryable('incarnation_unavailable') };
      if (current && current !== targetIncarnation) return { answer: ENDED_LIFETIME };
    }
    const refused = (reason: string) => ({
      answer: { accepted: false, invalid: true, reason, ...nameStateOf(document) },
    });
    if (order.isTooFarAhead(nameSeq)) return refused(TOO_FAR_AHEAD);
    try {
      const stamp = { sequence: nameSeq, deviceId: pairingId };
      const result = store.applyRemoteRename(documentId, basename, stamp);
      const { accepted, superseded = false, changed = false } = result;
      return { answer: { accepted, superseded, ...nameStateOf(result.document) }, isChanged: changed };
    } catch (error) {
      if ((error as { code?: unknown }).code !== INVALID_DOCUMENT_NAME) throw error;
      return refused((error as Error).message);
    }
  }
}

function nameStateOf(
  document: Pick<DocumentRecord, 'originalName' | 'renameRevision' | 'nameSeq' | 'nameDevice'>,
) {
  const { originalName: currentName, renameRevision: currentRevision, nameSeq, nameDevice } = document;
  return { currentName, currentRevision, nameSeq, nameDevice: nameDevice || null };
}

function renameOf(request: JsonRecord): Rename {
  const { documentId, basename, nameSeq, targetIncarnation = null, operationId } = request;
  const isText = (value: unknown, longest: number): value is string =>
    typeof value === 'string' && value.length <= longest;
  if (
    !isText(documentId, MAX_ID_LENGTH) ||
    !documentId ||
    !isText(basename, MAX_NAME_LENGTH) ||
    !isValidSequence(nameSeq) ||
    nameSeq === 0 ||
    !(targetIncarnation === null || isText(targetIncarnation, MAX_ID_LENGTH)) ||
    !OPERATION_ID.test(textOf(operationId))
  )
    throw new BadRequestError('Invalid document rename.');
  return {
    documentId,
    basename,
    nameSeq,
    targetIncarnation: targetIncarnation || null,
    operationId: textOf(operationId),
  };
}
