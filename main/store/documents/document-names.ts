import {
  compareNameStamps,
  type NameStamp,
  validateDocumentRename,
} from '@korvano/shared/documents/document-names.ts';
import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { movedUpdatedAtSql } from '../document-touch.ts';
import type { DocumentContext } from './document-context.ts';
import { findDocument } from './stored-documents.ts';

export interface RenameResult {
  readonly accepted: boolean;
  /** Of an accepted rename: whether the name is another one now. */
  readonly changed?: boolean;
  /** The name is no longer the one that the edit began with. */
  readonly conflict?: true;
  /** A later rename from another device stands. */
  readonly superseded?: true;
  /** As it is after the call. */
  readonly document: DocumentRecord;
}

export interface RenameOptions {
  /** What the edit began with. */
  readonly expectedName?: string | null;
  readonly expectedRevision?: number | null;
  /** This device's stamp for the rename. */
  readonly stamp?: NameStamp | null;
}

/**
 * Renames, made here or on another device. A document's extension stays. Both throw a `DocumentNameError` for a name
 * that cannot be, and an error for a document that is missing or in the trash.
 */
export interface DocumentNames {
  /** Never replaces a name that the person had not seen. A name already in place is accepted. */
  renameDocument(id: string, name: string, options?: RenameOptions): RenameResult;
  /** The latest stamp wins, whatever order the renames arrive in. */
  applyRemoteRename(id: string, name: string, stamp: NameStamp): RenameResult;
}

export function documentNames(context: DocumentContext): DocumentNames {
  const { db, audit, index } = context;

  const renamable = (id: string): DocumentRecord => {
    const document = findDocument(context, id, true);
    if (!document) throw new Error('Document not found.');
    if (document.deletedAt) throw new Error('Restore this document before renaming it.');
    return document;
  };

  /** Writes the name over the one that was read. Gives nothing when it is no longer there. */
  const write = (current: DocumentRecord, name: string, stamp: NameStamp): DocumentRecord | null => {
    const { id, originalName, renameRevision } = current;
    const isChanged = name !== originalName;
    const isWritten = db.transaction(() => {
      const { changes } = db.run(
        `UPDATE documents SET original_name = @name, rename_rev = rename_rev + @isChanged, name_seq = @sequence,
           name_device = @deviceId, updated_at = ${movedUpdatedAtSql('@now')}
         WHERE id = @id AND original_name = @originalName AND rename_rev = @renameRevision AND deleted_at IS NULL`,
        {
          id,
          name,
          originalName,
          renameRevision,
          isChanged: Number(isChanged),
          sequence: numberOf(stamp.sequence) ?? 0,
          deviceId: stamp.deviceId ?? null,
          now: new Date().toISOString(),
        },
      );
      if (changes > 0 && isChanged) audit.logAuditEvent('document_renamed', id);
      return changes > 0;
    });
    if (!isWritten) return null;
    if (isChanged) index(id);
    return findDocument(context, id);
  };

  return {
    renameDocument(id, input, { expectedName, expectedRevision, stamp } = {}) {
      const current = renamable(id);
      const name = validateDocumentRename(input, current.originalName, current.extension);
      if (name === current.originalName) return { accepted: true, changed: false, document: current };
      const isStale =
        (expectedName ?? current.originalName) !== current.originalName ||
        (expectedRevision ?? current.renameRevision) !== current.renameRevision;
      if (isStale) return { accepted: false, conflict: true, document: current };
      const renamed = write(current, name, {
        sequence: Number.isSafeInteger(stamp?.sequence) ? stamp?.sequence : current.nameSeq,
        deviceId: stamp?.deviceId ?? current.nameDevice,
      });
      return renamed
        ? { accepted: true, changed: true, document: renamed }
        : { accepted: false, conflict: true, document: renamable(id) };
    },

    applyRemoteRename(id, input, stamp) {
      const current = renamable(id);
      const name = validateDocumentRename(input, current.originalName, current.extension);
      const order = compareNameStamps(stamp, { sequence: current.nameSeq, deviceId: current.nameDevice });
      if (order === 0) return { accepted: true, changed: false, document: current };
      const renamed = order > 0 && write(current, name, stamp);
      return renamed
        ? { accepted: true, changed: name !== current.originalName, document: renamed }
        : { accepted: false, superseded: true, document: current };
    },
  };
}
