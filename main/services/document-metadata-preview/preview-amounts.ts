import { areAmountsApproximatelyEqual } from '@korvano/shared/metadata/financial-metadata/amount-tokens.ts';
import { extractFinancialSignal } from '@korvano/shared/metadata/financial-metadata/financial-signal.ts';
import { toldAmounts } from '@korvano/shared/metadata/financial-metadata/told-amounts.ts';
import type { Decision, Finding } from '@korvano/shared/metadata/notes.ts';
import type { PreviewAmount } from '@korvano/shared/metadata/records/metadata-preview.ts';
import { numberOf } from '@korvano/shared/text/number-forms.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { evidenceOf, firstText, formatCurrencyAmount, NO_VALUE } from './display-rules.ts';
import type { PreviewedDocument } from './preview-options.ts';

const MAX_ROWS = 8;
const SURE_ESTIMATE = 0.92;
const SURE_EXTRACTION = 0.95;
const AMOUNT_SCAN = { minScore: 6, maxLines: 900, maxScanLines: 6000 };
/** More than the lines that are scanned usually have. */
const READ_CHARACTERS = 500_000;
const REFUSED = /^(?:rejected|missing|needs_review)$/;

interface Headline {
  readonly amount: number;
  readonly currency: unknown;
  readonly source: string;
  readonly isEstimated: boolean;
}

/** The document's amounts, its own first when it is sure enough to stand alone. */
export function resolveFinancials(document: PreviewedDocument, decision?: Decision | null): PreviewAmount[] {
  return decision ? amountsOfDecision(document, decision) : amountsOfText(document);
}

function amountsOfDecision(document: PreviewedDocument, decision: Decision): PreviewAmount[] {
  const currency = firstText(decision.currency, document.currency);
  const told = toldAmounts(decision.items ?? [], decision.amount);
  const items = rowsOf(told, currency, firstText(decision.source) || 'financial_signal');
  const amount = numberOf(decision.amount) ?? 0;
  const status = firstText(decision.status).toLowerCase();
  const isEstimated = status === 'estimated';
  const isDoubtful =
    REFUSED.test(status) || (isEstimated && (numberOf(decision.confidence) ?? 0) < SURE_ESTIMATE);
  if (amount <= 0 || isDoubtful) return finish(items);
  const source = firstText(decision.source) || 'decision';
  return finish([headlineRow({ amount, currency, source, isEstimated }, decision), ...items]);
}

function amountsOfText(document: PreviewedDocument): PreviewAmount[] {
  const signal = extractFinancialSignal(textOf(document.rawText).slice(0, READ_CHARACTERS), AMOUNT_SCAN);
  const items = rowsOf(signal.items, signal.currency ?? document.currency, 'financial_signal');
  const headline = chooseHeadline(document, signal.amount, signal.currency, signal.confidence);
  const { confidence, evidence } = signal;
  return finish([...(headline ? [headlineRow(headline, { confidence, evidence })] : []), ...items]);
}

/** The stored amount and the one that the text names: where they agree, both are right. */
function chooseHeadline(
  document: PreviewedDocument,
  read: number | null,
  readCurrency: string | null,
  confidence: number,
): Headline | null {
  const stored = Math.max(0, numberOf(document.amount) ?? 0);
  const storedCurrency = firstText(document.currency, readCurrency);
  if (stored && read !== null && areAmountsApproximatelyEqual(stored, read))
    return { amount: stored, currency: storedCurrency, source: 'verified', isEstimated: false };
  if (read !== null && confidence >= SURE_ESTIMATE) {
    const source = stored ? 'signal_override' : 'signal_detected';
    return { amount: read, currency: readCurrency ?? document.currency, source, isEstimated: !stored };
  }
  if (stored && (numberOf(document.extractionConfidence) ?? 0) >= SURE_EXTRACTION)
    return { amount: stored, currency: storedCurrency, source: 'trusted_extraction', isEstimated: false };
  return null;
}

function headlineRow({ amount, currency, source, isEstimated }: Headline, decision: Finding): PreviewAmount {
  return {
    id: 'amount',
    label: isEstimated ? 'Amount (Estimated)' : 'Amount',
    value: formatCurrencyAmount(amount, currency),
    source,
    confidence: numberOf(decision.confidence),
    evidence: evidenceOf(decision),
  };
}

function rowsOf(items: readonly Finding[], currency: unknown, source: string): PreviewAmount[] {
  return items.flatMap((item, index) => {
    const amount = numberOf(item.amount ?? item.value) ?? 0;
    const value = formatCurrencyAmount(amount, firstText(item.currency, currency));
    if (amount <= 0 || value === NO_VALUE) return [];
    return {
      id: firstText(item.id, item.role) || `amount_${index + 1}`,
      label: firstText(item.label) || 'Financial Amount',
      value,
      source: firstText(item.source) || source,
      confidence: numberOf(item.confidence),
      evidence: evidenceOf(item),
      status: firstText(item.status) || 'accepted',
    };
  });
}

/** Each amount once under each label. */
function finish(rows: readonly PreviewAmount[]): PreviewAmount[] {
  const kept = new Map<string, PreviewAmount>();
  for (const row of rows) {
    const identity = `${row.label}:${row.value}`.toLowerCase();
    if (!kept.has(identity)) kept.set(identity, row);
  }
  return [...kept.values()].slice(0, MAX_ROWS);
}
