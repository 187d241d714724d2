import type { DocumentRecord } from '@korvano/shared/documents/document-record.ts';
import {
  comparedTextOf,
  judgeDocumentPair,
  type PairJudgement,
  type PairSide,
} from '@korvano/shared/duplicates/document-comparison.ts';
import { buildDocumentFields, type DocumentFieldMap } from '@korvano/shared/duplicates/document-fields.ts';
import { extractIdentifierSignals } from '@korvano/shared/metadata/identifier-metadata/identifier-signals.ts';
import type { IdentifierItem } from '@korvano/shared/metadata/records/identifier-records.ts';
import { startOfCleanText } from '@korvano/shared/text/text-forms.ts';
import { WorkInTurns } from '../../background/work-in-turns.ts';
import { vaultLockedError } from '../../domain/vault-locked-error.ts';
import { startComparing } from './compare-long-texts.ts';
import { type JudgedStore, readComparedMetadata } from './compared-metadata.ts';
import { readRepeatedly } from './read-repeatedly.ts';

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
  | 'textSource'
  | 'pageCount'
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
    const { core, trusted, facts, ownerName } = readComparedMetadata(this.#store, document);
    const hasIdentifiers = facts.some(({ category }) => category === 'identifier');
    const fields = buildDocumentFields({
      document,
      core,
      facts,
      ownerName,
      textIdentifiers: hasIdentifiers ? [] : this.#identifiersInText(document),
    });
    return { document, core, trusted, fields };
  }

  classifyDocumentPair(left: JudgedDocument, right: JudgedDocument): PairJudgement {
    return judgeDocumentPair(this.pairSide(left), this.pairSide(right));
  }

  /** Whether the two are still one document held twice. A missing document confirms nothing. */
  evaluateNearDuplicateEvidence(leftId: string, rightId: string): Confirmation {
    const [left, right] = [this.#store.getDocument(leftId), this.#store.getDocument(rightId)];
    return left && right ? toConfirmation('duplicate', this.classifyDocumentPair(left, right)) : MISSING;
  }

  /**
   * Whether the two are still that, found out without holding anybody up, however long they are. The vault may change
   * meanwhile: what is judged are the documents as they are in the end.
   */
  async confirmInTurns(
    expected: 'duplicate' | 'version',
    leftId: string,
    rightId: string,
  ): Promise<Confirmation> {
    const readDocument = readRepeatedly(this.#store);
    const compareTexts = startComparing();
    const turns = new WorkInTurns();
    while (true) {
      const left = readDocument(leftId);
      if (turns.isDue) await turns.pause();
      const right = readDocument(rightId);
      if (!left || !right) return MISSING;
      if (turns.isDue) await turns.pause();
      const sides = [this.pairSide(left), this.pairSide(right)] as const;
      const texts = compareTexts(comparedTextOf(sides[0]), comparedTextOf(sides[1]));
      if (!(texts instanceof Promise)) return toConfirmation(expected, judgeDocumentPair(...sides, texts));
      await texts;
      await turns.pause();
    }
  }

  #identifiersInText(document: JudgedDocument): readonly IdentifierItem[] {
    const identifiers = this.#textIdentifiers.get(document) ?? extractIdentifiersFromText(document);
    this.#textIdentifiers.set(document, identifiers);
    return identifiers;
  }
}

const MISSING: Confirmation = { confirmed: false, reason: 'document_missing', anchor: null };

function toConfirmation(
  expected: PairJudgement['verdict'],
  { verdict, reason, anchor }: PairJudgement,
): Confirmation {
  return { confirmed: verdict === expected, reason, anchor };
}

/** The identifiers that stand in the document's text, whether or not they can be relied on. */
export function extractIdentifiersFromText({
  rawText,
  docType,
}: Pick<JudgedDocument, 'rawText' | 'docType'>): readonly IdentifierItem[] {
  const text = startOfCleanText(rawText ?? '', MAX_IDENTIFIER_TEXT);
  return text ? extractIdentifierSignals({ rawText: text, docType: docType ?? undefined }).items : [];
}
