import type { MergeableFact } from '@korvano/shared/metadata/canonical-document-facts.ts';
import type { StoredFact } from '@korvano/shared/metadata/records/stored-fact.ts';
import { cutText } from '@korvano/shared/text/cut-text.ts';
import { confidenceOf, numberOf } from '@korvano/shared/text/number-forms.ts';
import { cleanText, comparableText, textOf } from '@korvano/shared/text/text-forms.ts';
import type { ColumnCipher } from '../field-cipher.ts';
import { neighbouringId } from '../neighbouring-id.ts';

/** A fact to store: as an extraction made it, or a stored one that was read and changed. */
export interface FactInput extends MergeableFact {
  readonly valueType?: string | null;
}

export interface FactRow {
  readonly id: string;
  readonly document_id: string;
  readonly fact_key: string;
  readonly label: string;
  readonly value: string;
  readonly normalized_value: string;
  readonly value_type: string;
  readonly category: string;
  readonly confidence: number | null;
  readonly evidence_quote: string | null;
  readonly page_number: number | null;
  readonly source: string;
  readonly status: string;
}

export interface StoredFactRow extends FactRow {
  readonly created_at: string;
  readonly updated_at: string;
}

/** A stored fact without what proves it, which alone is sealed. */
export type FactValues = Omit<StoredFact, 'evidenceQuote'>;

/** What a value reads when there is none. */
const NO_VALUE = '-';

/** What the fact says as its evidence, under either name. */
export const evidenceOf = (fact: MergeableFact): string => textOf(fact.evidenceQuote || fact.evidence).trim();

/**
 * The row of a fact, or nothing for one that says nothing. Its evidence is sealed under the fact's id; there must be a
 * vault key for that.
 */
export function toFactRow(documentId: string, fact: FactInput, cipher: ColumnCipher): FactRow | null {
  const label = textOf(fact.label).trim();
  const value = textOf(fact.value).trim();
  if (!documentId || !label || !value || value === NO_VALUE) return null;
  const factKey = comparableText(fact.factKey || fact.key || label)
    .replaceAll(' ', '_')
    .slice(0, 80);
  const normalizedValue = cutText(cleanText(fact.normalizedValue || value).toLowerCase(), 220);
  if (!factKey || !normalizedValue) return null;

  const id = fact.id || neighbouringId();
  const evidence = cutText(evidenceOf(fact), 300);
  return {
    id,
    document_id: documentId,
    fact_key: factKey,
    label: cutText(label, 120),
    value: cutText(value, 240),
    normalized_value: normalizedValue,
    value_type: wordOr(fact.valueType, 40, 'text'),
    category: wordOr(fact.category, 60, 'general'),
    confidence: numberOf(fact.confidence) === null ? null : confidenceOf(fact.confidence),
    evidence_quote: evidence ? cipher.seal('fact_evidence_quote', [id], evidence) : null,
    page_number: numberOf(fact.pageNumber),
    source: wordOr(fact.source, 80, 'extraction'),
    status: wordOr(fact.status, 40, 'extracted'),
  };
}

export function toStoredFact(row: StoredFactRow, cipher: ColumnCipher): StoredFact {
  return {
    ...toFactValues(row),
    evidenceQuote: cipher.open('fact_evidence_quote', [row.id], row.evidence_quote),
  };
}

export function toFactValues(row: StoredFactRow): FactValues {
  return {
    id: row.id,
    documentId: row.document_id,
    factKey: row.fact_key,
    label: row.label,
    value: row.value,
    normalizedValue: row.normalized_value,
    valueType: row.value_type,
    category: row.category,
    confidence: row.confidence,
    pageNumber: row.page_number,
    source: row.source || null,
    status: row.status,
    createdAt: row.created_at,
    updatedAt: row.updated_at,
  };
}

function wordOr(value: unknown, length: number, fallback: string): string {
  return cutText(textOf(value).trim(), length) || fallback;
}
