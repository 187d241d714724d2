import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import { docTypeFromName } from '@korvano/shared/metadata/cloud-reading.ts';
import type { DocType } from '@korvano/shared/metadata/document-type/document-types.ts';
import { extractCurrencyFallback } from '@korvano/shared/metadata/financial-metadata/currencies.ts';
import {
  cleanNullableText,
  coerceAmount,
  coerceCurrency,
  coerceDate,
} from '@korvano/shared/metadata/value-coercion.ts';
import { INDEXED_FIELDS } from '../../domain/keyword-search/search-index-payload.ts';
import { movedUpdatedAtSql } from '../document-touch.ts';
import { keepEntryUpToDate } from '../search/search-entries.ts';
import type { DocumentContext } from './document-context.ts';
import { type DocumentInput, findDocument, findListedDocument, writeDocument } from './stored-documents.ts';

/** What changes; an absent field stays as it is, and so does an empty text, folder or key. */
export type DocumentChanges = Partial<Omit<DocumentInput, 'id' | 'status' | 'createdAt'>>;

/** The values that a person confirms, checked and in the form in which they are stored. */
export interface ReviewedValues {
  readonly docType: DocType;
  readonly providerName: string | null;
  readonly issueDate: string | null;
  readonly expiryDate: string | null;
  readonly renewalDate: string | null;
  readonly amount: number | null;
  readonly currency: string | null;
}

/** As a form submits them. An absent field keeps the stored value, an empty one clears it. */
export type SubmittedValues = Readonly<Partial<Record<keyof ReviewedValues, unknown>>>;

export interface DocumentReview {
  /**
   * The way of every change to a live document's status and fields after its import. It is no review: `reviewedAt`
   * stays unless the changes carry it, on behalf of a person. Throws when there is no such live document.
   */
  updateDocumentStatus(id: string, status: string, changes?: DocumentChanges): void;
  /** Stores what a person confirmed and makes the document ready. Null when it is in the trash, where it is changed too. */
  approveDocument(id: string, submitted?: SubmittedValues): DocumentRecord | null;
}

export function documentReview(context: DocumentContext): DocumentReview {
  const { db, audit, index } = context;
  return {
    updateDocumentStatus(id, status, changes = {}) {
      db.transaction(() => {
        const stored = findListedDocument(context, id);
        if (!stored) throw new Error('Document not found.');
        const carried = Object.entries(changes).filter(([, value]) => value !== undefined);
        const { createdAt, updatedAt } = stored;
        const changed = { ...stored, ...Object.fromEntries(carried), id, status, createdAt };
        writeDocument(context, changed);
        if (INDEXED_FIELDS.some((field) => changed[field] !== stored[field])) index(id);
        else keepEntryUpToDate(db, id, updatedAt);
      });
    },

    approveDocument(id, submitted = {}) {
      db.transaction(() => {
        const stored = findDocument(context, id, true);
        if (!stored) throw new Error('Document not found.');
        const values = reviewedValuesOf(stored, submitted);
        db.run(
          `UPDATE documents SET doc_type = @docType, provider_name = @providerName, issue_date = @issueDate,
             expiry_date = @expiryDate, renewal_date = @renewalDate, amount = @amount, currency = @currency,
             review_required = 0, status = 'ready', reviewed_at = @now, updated_at = ${movedUpdatedAtSql('@now')}
           WHERE id = @id`,
          { ...values, id, now: new Date().toISOString() },
        );
        audit.logAuditEvent('review_approved', id, values);
      });
      index(id);
      return findDocument(context, id);
    },
  };
}

function reviewedValuesOf(stored: DocumentRecord, submitted: SubmittedValues): ReviewedValues {
  const valueOf = (field: keyof ReviewedValues) =>
    submitted[field] === undefined ? stored[field] : submitted[field];
  const currency = valueOf('currency');
  return {
    docType: docTypeFromName(valueOf('docType')) ?? 'Other',
    providerName: cleanNullableText(valueOf('providerName')),
    issueDate: coerceDate(valueOf('issueDate')),
    expiryDate: coerceDate(valueOf('expiryDate')),
    renewalDate: coerceDate(valueOf('renewalDate')),
    amount: coerceAmount(valueOf('amount')),
    currency: coerceCurrency(currency) ?? extractCurrencyFallback(currency),
  };
}
