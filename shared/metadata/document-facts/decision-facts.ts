import { cleanText, textOf } from '../../text/text-forms.ts';
import { sourceOfField } from '../confirmed-fields.ts';
import { toldAmounts } from '../financial-metadata/told-amounts.ts';
import type { Reading } from '../records/reading.ts';
import { parseEvidenceRef } from './fact-evidence.ts';
import type { FactList } from './fact-list.ts';
import { itemsOf } from './items-of.ts';
import { isSoundValue } from './sound-values.ts';

/** The dates that are facts, in this order; a person's date of birth is none of them. */
const DATE_FACTS = [
  ['issueDate', 'issue_date', 'Issue Date'],
  ['expiryDate', 'expiry_date', 'Expiry Date'],
  ['renewalDate', 'renewal_date', 'Renewal Date'],
  ['paymentDueDate', 'payment_due_date', 'Payment Due Date'],
  ['generatedDate', 'generated_date', 'Generated Date'],
  ['eventDate', 'event_date', 'Event Date'],
  ['registrationDate', 'registration_date', 'Registration Date'],
  ['statementStartDate', 'statement_start_date', 'Statement Start Date'],
  ['statementEndDate', 'statement_end_date', 'Statement End Date'],
] as const;
const MAX_ENTITIES = 16;
const MAX_IMPORTANT_FACTS = 12;
const MAX_KEY_VALUES = 24;

export function addDateFacts(list: FactList, extraction: Reading): void {
  for (const [field, key, label] of DATE_FACTS) {
    const decision = extraction.dateDecision?.fields?.[field];
    const reference = parseEvidenceRef(decision?.evidenceRef);
    list.add({
      key,
      label,
      value: extraction[field],
      category: 'date',
      valueType: 'date',
      confidence: decision?.confidence ?? extraction.confidence,
      evidence: decision?.evidence || reference.evidence,
      pageNumber: reference.pageNumber,
      source: decision?.source || sourceOfField(extraction, field) || 'date_signal',
      status: decision?.status,
    });
  }
}

/** The amounts that the document names, then its own. An amount of 0 is one. */
export function addFinancialFacts(list: FactList, extraction: Reading): void {
  const decision = extraction.financialDecision ?? {};
  const money = { category: 'financial', valueType: 'amount' };
  const fallbackSource = decision.source || sourceOfField(extraction, 'amount') || 'financial_signal';
  for (const item of toldAmounts(decision.items ?? [], extraction.amount)) {
    const amount = textOf(item.amount ?? item.value);
    list.add({
      ...money,
      key: item.role || item.id || 'financial_amount',
      label: item.label || 'Financial Amount',
      value: amount && withCurrency(amount, item.currency || extraction.currency),
      normalizedValue: amount,
      confidence: item.confidence ?? decision.confidence ?? extraction.confidence,
      evidence: item.evidence,
      source: item.source || fallbackSource,
      status: item.status || decision.status,
    });
  }
  const amount = textOf(extraction.amount);
  const reference = parseEvidenceRef(decision.evidenceRef);
  list.add({
    ...money,
    key: 'primary_amount',
    label: 'Primary Amount',
    value: amount && withCurrency(amount, extraction.currency),
    normalizedValue: amount,
    confidence: decision.confidence ?? extraction.confidence,
    evidence: decision.evidence || reference.evidence,
    pageNumber: reference.pageNumber,
    source: fallbackSource,
    status: decision.status,
  });
}

export function addIdentifierFacts(list: FactList, extraction: Reading): void {
  const decision = extraction.identifierDecision;
  for (const item of decision?.items ?? [])
    list.add({
      key: item.key || item.label || 'identifier',
      label: item.label || 'Identifier',
      value: item.value,
      category: 'identifier',
      valueType: 'identifier',
      confidence: item.confidence,
      evidence: item.evidence,
      source: item.source || decision?.source || 'identifier_signal',
      status: item.status,
    });
}

export function addEntityFacts(list: FactList, extraction: Reading): void {
  for (const item of (extraction.entityFacts ?? []).slice(0, MAX_ENTITIES)) {
    if (!isSoundValue(item.category || item.entityType, item.value, item.role || item.factKey)) continue;
    const reference = parseEvidenceRef(item.evidenceRef);
    list.add({
      key: item.factKey || item.role || item.label || item.entityType || 'entity',
      label: item.label || item.role || 'Extracted Entity',
      value: item.value,
      normalizedValue: item.normalizedValue || item.value,
      category: item.category || item.entityType || 'entity',
      valueType: item.valueType || item.entityType,
      confidence: item.confidence,
      evidence: item.evidence || reference.evidence,
      pageNumber: item.pageNumber || reference.pageNumber,
      source: item.source || 'entity_role',
      status: item.status,
    });
  }
}

/** What the model found worth saying, in its own words. */
export function addLlmImportantFacts(list: FactList, extraction: Reading): void {
  for (const item of itemsOf(extraction.llmImportantFacts, MAX_IMPORTANT_FACTS))
    list.add({
      key: item.id || item.label,
      label: item.label,
      value: item.value,
      category: item.category,
      confidence: item.confidence || 0.7,
      evidence: item.evidence,
      source: item.source || 'local_ai_important_fact',
    });
}

/** Captioned values that no reader understood. */
export function addFallbackKeyValueFacts(list: FactList, extraction: Reading): void {
  const { fallbackKeyValues, labelValueSignals, fallbackMode } = extraction;
  const signals = fallbackMode === 'key_value_only' ? labelValueSignals : undefined;
  const items = Array.isArray(fallbackKeyValues) ? fallbackKeyValues : signals;
  for (const item of itemsOf(items, MAX_KEY_VALUES)) {
    const name = cleanText(item.normalizedLabel) || cleanText(item.label);
    list.add({
      key: name ? `kv_${name}` : 'fallback_key_value',
      label: item.label,
      value: item.value,
      category: 'key_value',
      confidence: item.confidence || 0.66,
      source: 'fallback_key_value',
      status: item.status,
    });
  }
}

function withCurrency(amount: string, currency: unknown): string {
  return `${amount} ${cleanText(currency).toUpperCase()}`.trim();
}
