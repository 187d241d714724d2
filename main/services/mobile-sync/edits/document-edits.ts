import type { JsonRecord } from '@korvano/shared/json/records.ts';
import type { DatabaseHandle } from '../../../store/db/database-handle.ts';
import type { DocumentStoreService } from '../../../store/document-store-service.ts';
import {
  type EditedDocument,
  findEditedDocument,
  stampEditedDocument,
} from '../../../store/phone-edits/edited-documents.ts';
import type { VaultService } from '../../vault/vault-service.ts';
import { appliedTimeOf, type EditOrder, editStampOf, type PhoneEdit } from './edit-order.ts';
import { pushedTime, trimmed } from './pushed-items.ts';

/** Why a document was not moved. Only one that is not known here yet may be moved later. */
export type MoveRefusal = 'invalid' | 'unknown_document' | 'deleted' | 'newer_change' | 'folder_missing';

interface Parts {
  readonly documentStoreService: DocumentStoreService;
  readonly vaultService: Pick<VaultService, 'deleteDocument' | 'restoreDocument' | 'purgeDocument'>;
  readonly order: EditOrder;
}

/** What phones do with documents as a whole. An edit counts unless this computer knows a later one. */
export class DocumentEdits {
  readonly #parts: Parts;

  constructor(parts: Parts) {
    this.#parts = parts;
  }

  /** Gives the document's id when it went into the trash now. */
  trash(item: JsonRecord): string | null {
    const { order, vaultService } = this.#parts;
    const id = trimmed(item['documentId']);
    const edit = editOf(item, 'deletedAt');
    const stored = this.#find(id);
    if (!edit || !stored || stored.deleted_at || !order.takeIn(edit.stamp) || !order.isLater(edit, stored))
      return null;
    this.#apply(id, edit, (time) => vaultService.deleteDocument(id, { reason: 'mobile', at: time }));
    return id;
  }

  /** Gives the document's id when it came back now. */
  restore(item: JsonRecord): string | null {
    const { order, vaultService } = this.#parts;
    const id = trimmed(item['documentId']);
    const edit = editOf(item, 'restoredAt');
    const stored = this.#find(id);
    if (!edit || !stored?.deleted_at || !order.takeIn(edit.stamp)) return null;
    // What is taken back at the very moment of the deletion comes back.
    const isLater = edit.stamp.sequence > 0 ? order.isLater(edit, stored) : stored.deleted_at <= edit.at;
    if (!isLater) return null;
    this.#apply(id, edit, (time) => vaultService.restoreDocument(id, time));
    return id;
  }

  /** Gives the document's id when it is gone for good. Only what lies in the trash can go. */
  purge(item: JsonRecord): string | null {
    const id = trimmed(item['documentId']);
    if (!this.#find(id)?.deleted_at) return null;
    this.#parts.vaultService.purgeDocument(id);
    return id;
  }

  move(item: JsonRecord): MoveRefusal | null {
    const { documentStoreService: store, order } = this.#parts;
    const id = trimmed(item['documentId']);
    const edit = editOf(item, 'movedAt');
    const folderId = (item['folderId'] ?? null) === null ? null : trimmed(item['folderId']);
    if (!id || !edit || folderId === '') return 'invalid';
    const stored = this.#find(id);
    if (!stored) return 'unknown_document';
    if (stored.deleted_at) return 'deleted';
    if (!order.takeIn(edit.stamp)) return 'invalid';
    if (!order.isLater(edit, stored)) return 'newer_change';
    if (folderId && !store.repositories.folders.getFolder(folderId)) return 'folder_missing';
    this.#apply(id, edit, (time) => store.moveDocumentToFolder(id, folderId, time));
    return null;
  }

  get #db(): DatabaseHandle {
    return this.#parts.documentStoreService.db;
  }

  #find(documentId: string): EditedDocument | undefined {
    return findEditedDocument(this.#db, documentId);
  }

  #apply(documentId: string, edit: PhoneEdit, write: (time: string) => void): void {
    this.#db.transactionInPassing(() => {
      write(appliedTimeOf(edit));
      if (edit.stamp.sequence > 0) stampEditedDocument(this.#db, documentId, edit.stamp);
    });
  }
}

function editOf(item: JsonRecord, timeField: string): PhoneEdit | null {
  const at = pushedTime(item[timeField]);
  return at === null ? null : { at, stamp: editStampOf(item) };
}
