import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import {
  judgeDocumentPair,
  type PairJudgement,
  type PairSide,
} from '@korvano/shared/duplicates/document-comparison.ts';
import { buildDocumentFields, type DocumentFieldMap } from '@korvano/shared/duplicates/document-fields.ts';
import { extractIdentifierSignals } from '@korvano/shared/metadata/identifier-metadata/identifier-signals.ts';
import type { IdentifierItem } from '@korvano/shared/metadata/records/identifier-records.ts';
import { startOfCleanText } from '@korvano/shared/text/text-forms.ts';
import { vaultLockedError } from '../../domain/vault-locked-error.ts';
import { type JudgedStore, ownerNameOf, readStoredMetadata } from './stored-metadata.ts';

export type JudgedDocument = Pick<
  DocumentRecord,
  | 'id'
  | 'originalName'
  | 'docType'
  | 'providerName'
  | 'issueDate'
  | 'expiryDate'
  | 'statementPeriodStart'
  | 'statementPeriodEnd'
  | 'importedAt'
  | 'createdAt'
  | 'rawText'
>;

/** A stored document as a pair is judged by it. */
export interface StoredSide extends PairSide {
  readonly document: JudgedDocument;
}

/** Whether a stored relationship still holds. */
export interface Confirmation {
  readonly confirmed: boolean;
  /** Why, as a code. */
  readonly reason: string;
  readonly anchor: string | null;
}

/** In which a document's own numbers stand. */
const MAX_IDENTIFIER_TEXT = 16_000;

/**
 * Reads stored documents as the shared rules compare them, so that every pair is judged alike, whatever found it. Throws
 * `vault_locked` without the vault key: documents without their texts would be judged to be others.
 */
export class DocumentJudge {
  readonly #store: JudgedStore;
  /** Those of the records that are still in use: one is judged with many others. */
  readonly #textIdentifiers = new WeakMap<JudgedDocument, readonly IdentifierItem[]>();

  constructor(store: JudgedStore) {
    this.#store = store;
  }

  /** What the document is compared on. */
  toDocumentFields(document: JudgedDocument): DocumentFieldMap {
    return this.pairSide(document).fields;
  }

  pairSide(document: JudgedDocument): StoredSide {
    if (!this.#store.hasVaultKey()) throw vaultLockedError();
    const stored = readStoredMetadata(this.#store, document.id);
    const { core, trusted, facts } = stored;
    const hasIdentifiers = facts.some(({ category }) => category === 'identifier');
    const fields = buildDocumentFields({
      document,
      core,
      facts,
      ownerName: ownerNameOf(stored),
      textIdentifiers: hasIdentifiers ? [] : this.#identifiersInText(document),
    });
    return { document, core, trusted, fields };
  }

  classifyDocumentPair(left: JudgedDocument, right: JudgedDocument): PairJudgement {
    return judgeDocumentPair(this.pairSide(left), this.pairSide(right));
  }

  /** Whether the two are still one document held twice. A missing document confirms nothing. */
  evaluateNearDuplicateEvidence(leftId: string, rightId: string): Confirmation {
    return this.#confirm('duplicate', leftId, rightId);
  }

  /** Whether the two are still versions of one record. */
  evaluateVersionRelationship(leftId: string, rightId: string): Confirmation {
    return this.#confirm('version', leftId, rightId);
  }

  #identifiersInText(document: JudgedDocument): readonly IdentifierItem[] {
    const identifiers = this.#textIdentifiers.get(document) ?? extractIdentifiersFromText(document);
    this.#textIdentifiers.set(document, identifiers);
    return identifiers;
  }

  #confirm(expected: PairJudgement['verdict'], leftId: string, rightId: string): Confirmation {
    const [left, right] = [this.#store.getDocument(leftId), this.#store.getDocument(rightId)];
    if (!left || !right) return { confirmed: false, reason: 'document_missing', anchor: null };
    const { verdict, reason, anchor } = this.classifyDocumentPair(left, right);
    return { confirmed: verdict === expected, reason, anchor };
  }
}

/** The identifiers that stand in the document's text, whether or not they can be relied on. */
export function extractIdentifiersFromText({
  rawText,
  docType,
  originalName,
}: Pick<JudgedDocument, 'rawText' | 'docType' | 'originalName'>): readonly IdentifierItem[] {
  const text = startOfCleanText(rawText ?? '', MAX_IDENTIFIER_TEXT);
  return text
    ? extractIdentifierSignals({ rawText: text, docType: docType ?? undefined, originalName }).items
    : [];
}
