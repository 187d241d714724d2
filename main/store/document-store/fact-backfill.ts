import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { canonicalizeAndMergeDocumentFacts } from '@korvano/shared/metadata/canonical-document-facts.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { ALL_FACTS, type DocumentFacts } from './document-facts.ts';
import type { SettingsSections } from './settings-sections.ts';
import type { VaultDatabase } from './vault-database.ts';

export interface FactBackfillState {
  /** The last document that was visited; empty at the start. */
  readonly cursor: string;
  readonly completed: boolean;
  /** How many documents this pass has put off. */
  readonly deferred: number;
}

/** Counts and key names only, never a value. */
export interface FactBackfillBatch {
  readonly scanned: number;
  readonly changed: number;
  readonly deferred: number;
  readonly changedDocumentIds: readonly string[];
  /** How many facts got another key, by the reason for it. */
  readonly reasons: Readonly<Record<string, number>>;
  /** Facts that became part of others. */
  readonly merged: number;
  /** Identifiers looked at; those that kept their key; those that no rule knows. */
  readonly evaluated: number;
  readonly unchanged: number;
  readonly keptGeneric: number;
  readonly nextCursor: string;
  readonly hasMore: boolean;
}

/** Gives facts that were stored under older rules the keys of today, some documents at a time. */
export interface FactBackfill {
  getCanonicalIdentifierBackfillState(): FactBackfillState;
  saveCanonicalIdentifierBackfillState(state?: Partial<FactBackfillState>): void;
  /** Works out no relationships: the caller does, for the changed documents. A document that fails is put off. */
  backfillCanonicalIdentifierFacts(options?: {
    readonly afterDocumentId?: string;
    readonly limit?: number;
  }): FactBackfillBatch;
}

const SECTION = 'canonical_identifier_backfill';
/** Raise it when the rules change: every document is then visited again. */
const VERSION = 2;

export function factBackfill(store: VaultDatabase & DocumentFacts & SettingsSections): FactBackfill {
  /** Gives the document's facts their keys, and tells what came of it. */
  const canonicalize = (documentId: string) => {
    const stored = store.listDocumentFacts(documentId, ALL_FACTS);
    const keyOfStored = new Map(stored.map((fact) => [fact.id, fact.factKey]));
    const facts = canonicalizeAndMergeDocumentFacts(stored, store.buildIdentifierContext(documentId));
    const identifiers = facts.filter(({ category }) => category.toLowerCase() === 'identifier');
    const outcome = {
      evaluated: identifiers.length,
      unchanged: identifiers.filter((fact) => keyOfStored.get(fact.id) === fact.factKey).length,
      keptGeneric: identifiers.filter((fact) => fact.canonicalizationReason === 'generic_identifier').length,
    };
    const before = signatureOf(stored);
    if (signatureOf(facts) === before) return { ...outcome, isChanged: false, merged: 0, reasons: [] };
    store.replaceDocumentFacts(documentId, stored, { notifyRelationships: false });
    const isChanged = signatureOf(store.listDocumentFacts(documentId, ALL_FACTS)) !== before;
    const rekeyed = facts.filter((fact) => keyOfStored.get(fact.id) !== fact.factKey);
    return {
      ...outcome,
      isChanged,
      merged: isChanged ? Math.max(stored.length - facts.length, 0) : 0,
      reasons: isChanged ? rekeyed.map((fact) => fact.canonicalizationReason ?? 'unknown') : [],
    };
  };

  const defer = (documentId: string, error: unknown) =>
    store.repositories.audit.logAuditEvent('identifier_fact_backfill_deferred', documentId, {
      reason: textOf((error as Error)?.message).includes('protected evidence')
        ? 'protected_evidence_unavailable'
        : 'canonicalization_failed',
    });

  return {
    getCanonicalIdentifierBackfillState() {
      const { version, cursor, completed, deferred } = store.readInternalState(SECTION);
      if (version !== VERSION) return { cursor: '', completed: false, deferred: 0 };
      return { cursor: textOf(cursor), completed: completed === true, deferred: numberOf(deferred) ?? 0 };
    },

    saveCanonicalIdentifierBackfillState({ cursor = '', completed = false, deferred = 0 } = {}) {
      store.writeInternalState(SECTION, {
        version: VERSION,
        cursor,
        completed,
        deferred: Math.max(deferred, 0),
      });
    },

    backfillCanonicalIdentifierFacts({ afterDocumentId = '', limit } = {}) {
      const batchSize = limitWithin(limit || null, 100, 500);
      const found = store.db
        .all<{ id: string }>(
          `SELECT DISTINCT document_id AS id FROM document_facts WHERE document_id > ?
           ORDER BY document_id LIMIT ?`,
          afterDocumentId,
          batchSize + 1,
        )
        .map(({ id }) => id);
      const documentIds = found.slice(0, batchSize);
      const totals = { evaluated: 0, unchanged: 0, keptGeneric: 0, merged: 0, deferred: 0 };
      const changedDocumentIds: string[] = [];
      const reasons: Record<string, number> = {};
      for (const documentId of documentIds)
        try {
          const outcome = canonicalize(documentId);
          for (const count of ['evaluated', 'unchanged', 'keptGeneric', 'merged'] as const)
            totals[count] += outcome[count];
          for (const reason of outcome.reasons) reasons[reason] = (reasons[reason] ?? 0) + 1;
          if (outcome.isChanged) changedDocumentIds.push(documentId);
        } catch (error) {
          totals.deferred++;
          defer(documentId, error);
        }
      return {
        ...totals,
        scanned: documentIds.length,
        changed: changedDocumentIds.length,
        changedDocumentIds,
        reasons,
        nextCursor: documentIds.at(-1) ?? afterDocumentId,
        hasMore: found.length > batchSize,
      };
    },
  };
}

/** Differs when a fact differs in its key, value, source or status, or when there is one more or fewer. */
function signatureOf(
  facts: readonly {
    readonly id: string;
    readonly factKey: string;
    readonly normalizedValue: string;
    readonly source: string | null;
    readonly status: string;
  }[],
): string {
  return facts
    .map((fact) => [fact.id, fact.factKey, fact.normalizedValue, fact.source, fact.status].join(':'))
    .sort()
    .join('|');
}
