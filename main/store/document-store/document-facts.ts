import { limitWithin } from '@korvano/shared/documents/row-limits.ts';
import { isContentFact } from '@korvano/shared/duplicates/comparison-metadata-fields.ts';
import {
  type CanonicalFact,
  canonicalizeAndMergeDocumentFacts,
  type IdentifierContext,
  sourceRank,
} from '@korvano/shared/metadata/canonical-document-facts.ts';
import { CUSTOM_FIELD_PREFIX, fieldForKey } from '@korvano/shared/metadata/canonical-fact-key.ts';
import { isByPerson, isClearedByPerson } from '@korvano/shared/metadata/confirmed-fields.ts';
import { toIsoDate } from '@korvano/shared/metadata/date-metadata/date-normalization.ts';
import { isPossibleDate } from '@korvano/shared/metadata/date-metadata/possible-dates.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { StoredFact } from '@korvano/shared/metadata/records/stored-fact.ts';
import { touchSearchedDocument } from '../document-touch.ts';
import { storeKnownColumns } from '../documents/known-columns.ts';
import { PLANNED } from '../documents/paid-days.ts';
import { forgetVerdicts } from '../organization/kept-verdicts.ts';
import type { DocumentAnnotations } from './annotations.ts';
import {
  evidenceOf,
  type FactInput,
  type FactRow,
  type FactValues,
  type StoredFactRow,
  toFactRow,
  toFactValues,
  toStoredFact,
} from './fact-rows.ts';
import type { RelationshipRecompute } from './relationship-recompute.ts';
import type { SearchIndexing } from './search-indexing.ts';
import type { VaultDatabase } from './vault-database.ts';

export interface ReplaceFactsOptions {
  /** Identifiers that a person reviewed, and details of their own, survive a list without them, unless this is false. */
  readonly preserveAcceptedIdentifiers?: boolean;
  /** False for a caller that works out the document's relationships itself. */
  readonly notifyRelationships?: boolean;
}

export interface OwnDetail {
  readonly documentId: string;
  readonly factKey: string;
  readonly label: string;
  readonly value: string;
}

export interface DocumentFacts {
  /**
   * The facts that count most come first: 100 unless told otherwise. Whoever changes the list and writes it back asks
   * for `ALL_FACTS`, since a write deletes what it does not name.
   */
  listDocumentFacts(documentId: string, limit?: number): StoredFact[];
  /** The same with their evidence left unread. */
  listDocumentFactValues(documentId: string, limit?: number): FactValues[];
  /**
   * The one way to write facts: puts these in place of all that the document has, joined where they say the same, and
   * gives the first 100 as stored. Throws, with everything as it was, when evidence would be lost because the vault is
   * locked.
   */
  replaceDocumentFacts(
    documentId: string,
    facts: readonly FactInput[],
    options?: ReplaceFactsOptions,
  ): StoredFact[];
  /** What people have added to this paper, or to any that is not in the trash. */
  listOwnDetails(documentId?: string): OwnDetail[];
  /** Those that have none, in the trash too, each with the currency of its amounts. */
  listDocumentsWithoutFacts(): { readonly id: string; readonly currency: string | null }[];
  /** What tells one document's identifiers from another kind's. */
  buildIdentifierContext(documentId: string): IdentifierContext;
}

/** More facts than any document has. */
export const ALL_FACTS = 10_000;
const DEFAULT_LIMIT = 100;
/** By `sourceRank`: from here on a person stands behind a fact. */
const PERSONS_RANK = 4;

const LIST_FACTS = `
  SELECT * FROM document_facts WHERE document_id = ?
  ORDER BY CASE category WHEN 'identifier' THEN 0 WHEN 'classification' THEN 1 WHEN 'person' THEN 2
    WHEN 'organization' THEN 3 WHEN 'date' THEN 4 WHEN 'financial' THEN 5 WHEN 'action' THEN 6 ELSE 20 END,
    confidence DESC, label, rowid
  LIMIT ?`;

const DAY_TO_PAY = {
  factKey: 'payment_due_date',
  label: 'Payment Due Date',
  category: 'date',
  valueType: 'date',
  confidence: 1,
  source: 'manual_review',
  status: 'accepted',
} as const;

/** Under which keys readers tell the first and the last day of a statement. */
const STATEMENT_PERIOD = {
  start: ['statement_start_date', 'statement_period_start', 'period_start'],
  end: ['statement_end_date', 'statement_period_end', 'period_end'],
} as const;

interface EarlierFact {
  readonly id: string;
  readonly evidence_quote: string | null;
  readonly created_at: string;
}

type NewFactRow = FactRow & { readonly created_at: string };

export function documentFacts(
  store: VaultDatabase & DocumentAnnotations & SearchIndexing & RelationshipRecompute,
): DocumentFacts {
  const rowsOf = (documentId: string, limit?: number) =>
    store.db.all<StoredFactRow>(LIST_FACTS, documentId, limitWithin(limit, DEFAULT_LIMIT, ALL_FACTS, 0));

  const listDocumentFacts = (documentId: string, limit?: number) =>
    rowsOf(documentId, limit).map((row) => toStoredFact(row, store.cipher));

  const coreOf = (documentId: string) => store.annotationOf(documentId, 'metadata_core_v1') ?? {};

  const buildIdentifierContext = (documentId: string): IdentifierContext => {
    const row = store.db.get<{ docType: string | null; name: string; providerName: string | null }>(
      `SELECT doc_type AS docType, original_name AS name, provider_name AS providerName FROM documents
       WHERE id = ? AND deleted_at IS NULL`,
      documentId,
    );
    const core = coreOf(documentId);
    return {
      docType: core.docType || row?.docType,
      documentSubtype: core.documentSubtype,
      documentTitle: core.documentTitle || row?.name,
      providerName: core.providerName || row?.providerName,
    };
  };

  /** A text that differs exactly when a fact differs on which documents are compared. */
  const comparedFactSignature = (documentId: string) =>
    store.db
      .all<{ category: string; fact: string }>(
        `SELECT category, fact_key || ':' || normalized_value AS fact FROM document_facts WHERE document_id = ?
         ORDER BY fact_key, normalized_value`,
        documentId,
      )
      .filter(isContentFact)
      .map(({ fact }) => fact)
      .join('|');

  const personsFactsMissingFrom = (documentId: string, facts: readonly FactInput[]) => {
    const ids = new Set(facts.map(({ id }) => id));
    return rowsOf(documentId, ALL_FACTS)
      .filter((row) => (isOwnDetail(row) || isReviewedIdentifier(row)) && !ids.has(row.id))
      .map((row) => toStoredFact(row, store.cipher));
  };

  const insert = (row: NewFactRow, now: string) =>
    store.db.run(
      `INSERT INTO document_facts (id, document_id, fact_key, label, value, normalized_value, value_type, category,
         confidence, evidence_quote, page_number, source, status, created_at, updated_at)
       VALUES (@id, @document_id, @fact_key, @label, @value, @normalized_value, @value_type, @category,
         @confidence, @evidence_quote, @page_number, @source, @status, @created_at, @now)`,
      { ...row, now },
    );

  /**
   * Lists sort and filter by the row's own columns. What the facts don't tell stays there, and where the one record has an
   * answer, that is repeated instead.
   */
  const syncStatementPeriodDates = (documentId: string, facts: readonly FactRow[]) => {
    const dayOf = (keys: readonly string[]) => {
      const fact = facts.find(({ fact_key }) => keys.includes(fact_key.toLowerCase()));
      return fact ? toIsoDate(fact.normalized_value || fact.value) : null;
    };
    const [start, end] = [dayOf(STATEMENT_PERIOD.start), dayOf(STATEMENT_PERIOD.end)];
    const { changes } = store.db.run(
      `UPDATE documents SET statement_period_start = COALESCE(@start, statement_period_start),
         statement_period_end = COALESCE(@end, statement_period_end)
       WHERE id = @documentId AND (COALESCE(@start, statement_period_start), COALESCE(@end, statement_period_end))
         IS NOT (statement_period_start, statement_period_end)`,
      { documentId, start, end },
    );
    if (changes === 0) return;
    touchSearchedDocument(store.db, documentId);
    storeKnownColumns(store.db, documentId);
  };

  return {
    listDocumentFacts,
    listDocumentFactValues: (documentId, limit) => rowsOf(documentId, limit).map(toFactValues),
    buildIdentifierContext,

    listOwnDetails: (documentId) =>
      store.db.all(
        `SELECT fact.document_id AS documentId, fact.fact_key AS factKey, fact.label, fact.value
         FROM document_facts fact JOIN documents d ON d.id = fact.document_id
         WHERE fact.fact_key GLOB '${CUSTOM_FIELD_PREFIX}*' AND d.deleted_at IS NULL
           AND (@documentId IS NULL OR fact.document_id = @documentId)
         ORDER BY fact.rowid`,
        { documentId: documentId ?? null },
      ),

    listDocumentsWithoutFacts: () =>
      store.db.all(
        `SELECT id, currency FROM documents d
         WHERE NOT EXISTS (SELECT 1 FROM document_facts fact WHERE fact.document_id = d.id)`,
      ),

    replaceDocumentFacts(id, facts, { preserveAcceptedIdentifiers = true, notifyRelationships = true } = {}) {
      const documentId = id.trim();
      if (!documentId) return [];
      const now = new Date().toISOString();
      const earlier = new Map(
        store.db
          .all<EarlierFact>(
            'SELECT id, evidence_quote, created_at FROM document_facts WHERE document_id = ?',
            documentId,
          )
          .map((row) => [row.id, row]),
      );
      const read = preserveAcceptedIdentifiers
        ? [...facts, ...personsFactsMissingFrom(documentId, facts)]
        : facts;
      const incoming = withPersonsDayToPay(read, coreOf(documentId));
      const merged = canonicalizeAndMergeDocumentFacts(incoming, buildIdentifierContext(documentId));
      refuseLostEvidence(merged, incoming, earlier);
      const possible = merged.filter((fact) => isPossible(fact, now));
      const rows = distinctRows(possible, (fact, survivingId) => {
        const row = toFactRow(documentId, { ...fact, id: survivingId ?? fact.id }, store.cipher);
        return row && withHistory(row, fact, earlier, now);
      });

      const before = comparedFactSignature(documentId);
      store.db.transaction(() => {
        store.db.run('DELETE FROM document_facts WHERE document_id = ?', documentId);
        for (const row of rows) insert(row, now);
        syncStatementPeriodDates(documentId, rows);
        forgetVerdicts(store.db, documentId);
        // Last, so that the entry is of the document as it is now.
        store.indexWrittenDocument(documentId);
      });
      if (notifyRelationships && comparedFactSignature(documentId) !== before)
        store.requestRelationshipRecompute(documentId);
      return listDocumentFacts(documentId);
    },
  };
}

/** What a person says is theirs to say; no reader, model or phone knows of a birth that is to come. */
function isPossible({ factKey, source, value }: FactInput, now: string): boolean {
  return (
    sourceRank(source) >= PERSONS_RANK ||
    isPossibleDate(fieldForKey(factKey) ?? '', toIsoDate(value) ?? '', now)
  );
}

/** No reading finds what a person added themselves, so none replaces it. */
const isOwnDetail = ({ fact_key }: FactRow): boolean => fact_key.startsWith(CUSTOM_FIELD_PREFIX);

/**
 * Alerts tell by this fact what is to be paid. Where a person has named the day, or said that there is none, no other counts but
 * those of the plan.
 */
function withPersonsDayToPay(facts: readonly FactInput[], core: MetadataCore): readonly FactInput[] {
  const value = isByPerson(core, 'paymentDueDate') ? core.paymentDueDate : '';
  if (!value && !isClearedByPerson(core, 'paymentDueDate')) return facts;
  const others = facts.filter(({ factKey, source }) => factKey !== DAY_TO_PAY.factKey || source === PLANNED);
  return value ? [...others, { ...DAY_TO_PAY, value }] : others;
}

function isReviewedIdentifier({ category, status, source }: FactRow): boolean {
  return (
    category === 'identifier' &&
    ['accepted', 'reviewed'].includes(status.toLowerCase()) &&
    /manual|user|review/i.test(source ?? '')
  );
}

/** Joining facts must not drop a stored quote that the caller could not read, as in a locked vault. */
function refuseLostEvidence(
  merged: readonly CanonicalFact<FactInput>[],
  incoming: readonly FactInput[],
  earlier: ReadonlyMap<string, EarlierFact>,
): void {
  const unread = new Set(
    incoming
      .filter((fact) => fact.id && earlier.get(fact.id)?.evidence_quote && !evidenceOf(fact))
      .map(({ id }) => id),
  );
  const isLost = merged.some(
    ({ mergedSourceIds = [] }) => mergedSourceIds.length > 1 && mergedSourceIds.some((id) => unread.has(id)),
  );
  if (isLost) throw new Error('Facts could not be merged because protected evidence is unavailable.');
}

/** The row with the time when the first of its facts was stored, and with the quote that nobody could read. */
function withHistory(
  row: FactRow,
  fact: CanonicalFact<FactInput>,
  earlier: ReadonlyMap<string, EarlierFact>,
  now: string,
): NewFactRow {
  const times = [row.id, ...(fact.mergedSourceIds ?? [])].flatMap((id) => earlier.get(id)?.created_at ?? []);
  return {
    ...row,
    evidence_quote: row.evidence_quote ?? earlier.get(row.id)?.evidence_quote ?? null,
    created_at: times.sort()[0] ?? now,
  };
}

/**
 * One row for each key and value. Of two facts that still share them the later one counts, under the id of the first;
 * its quote is sealed under that id.
 */
function distinctRows(
  facts: readonly CanonicalFact<FactInput>[],
  toRow: (fact: CanonicalFact<FactInput>, survivingId?: string) => NewFactRow | null,
): NewFactRow[] {
  const rows = new Map<string, NewFactRow>();
  for (const fact of facts) {
    const row = toRow(fact);
    if (!row) continue;
    const place = `${row.fact_key}:${row.normalized_value}`;
    const first = rows.get(place);
    const surviving = first && toRow(fact, first.id);
    rows.set(
      place,
      surviving
        ? {
            ...surviving,
            evidence_quote: surviving.evidence_quote ?? first.evidence_quote,
            created_at: first.created_at,
          }
        : row,
    );
  }
  return [...rows.values()];
}
