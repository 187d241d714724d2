import { daysUntilIsoDate, urgencyForDays } from '@korvano/shared/expiry/expiry-policy.ts';
import { toUnambiguousIsoDate } from '@korvano/shared/metadata/date-metadata/date-normalization.ts';
import { labelForPartyRole, normalizeRole } from '@korvano/shared/metadata/field-resolution/party-roles.ts';
import { currencyOfCode } from '@korvano/shared/metadata/financial-metadata/currency-table.ts';
import { sumInDigits } from '@korvano/shared/metadata/financial-metadata/figures.ts';
import type { Finding } from '@korvano/shared/metadata/notes.ts';
import type { PreviewFact, Urgency } from '@korvano/shared/metadata/records/metadata-preview.ts';
import { coerceCurrency, toIsoDateFromDate } from '@korvano/shared/metadata/value-coercion.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { numberOf, scoreOf } from '@korvano/shared/text/number-forms.ts';
import { cleanText, comparableAnyScript, textOf } from '@korvano/shared/text/text-forms.ts';
import { personLocale } from '../../config/person-locale.ts';

/** Stands where a row has nothing to show. */
export const NO_VALUE = '-';
const LONGEST_EVIDENCE = 260;
const SEARCHED_START = 16;
/** A shorter value stands by chance in some evidence. */
const SHORTEST_PART = 8;
const TIMESTAMP = /^\d{4}-\d{2}-\d{2}T/;

/** The first of the values that says anything. */
export function firstText(...values: readonly unknown[]): string {
  for (const value of values) {
    const text = textOf(value).trim();
    if (text) return text;
  }
  return '';
}

/** What a stored value quotes as its evidence. */
export function evidenceOf(item: Finding | null | undefined): string {
  return firstText(item?.evidence, item?.evidenceQuote, item?.evidenceRef?.quote);
}

export function labelForPartyItem({ role, label }: Finding): string {
  return labelForPartyRole(role, cleanText(label) || 'Person / Party');
}

/** The field that holds a relative of this role; none for everybody else. */
export function fieldKeyForPartyItem({ role }: Finding): string | undefined {
  return metadataFieldRegistry.partyRoleFieldKeys[normalizeRole(role)];
}

/**
 * The line of the text on which the value stands, or else its beginning. Whoever looks for many values gives the text in
 * lower case too.
 */
export function findEvidenceLine(text: string, value: string, lowerText = text.toLowerCase()): string {
  if (!value || value === NO_VALUE || !text) return '';
  const whole = lowerText.indexOf(value.toLowerCase());
  const isLong = value.length > SEARCHED_START;
  const at = whole < 0 && isLong ? lowerText.indexOf(value.slice(0, SEARCHED_START).toLowerCase()) : whole;
  if (at < 0) return '';
  const end = text.indexOf('\n', at);
  return text
    .slice(text.lastIndexOf('\n', at) + 1, end < 0 ? text.length : end)
    .trim()
    .slice(0, LONGEST_EVIDENCE);
}

/** What proves a value: the fact that says the same, else the line of the text. */
export function resolveCriticalFieldEvidence(
  facts: readonly PreviewFact[],
  lineOf: (value: string) => string,
  value: string,
  names: readonly string[],
): string {
  const wanted = comparableAnyScript(value);
  const proof = facts.find(
    (fact) =>
      isNamed(fact, names) &&
      (!wanted ||
        wanted === comparableAnyScript(fact.value) ||
        wanted === comparableAnyScript(fact.evidenceQuote) ||
        (wanted.length >= SHORTEST_PART && comparableAnyScript(fact.evidenceQuote).includes(wanted))),
  );
  return proof?.evidenceQuote || lineOf(value);
}

/** The value of the first fact whose key or label is one of the names. */
export function findFactValue(facts: readonly PreviewFact[], names: readonly string[]): string {
  return facts.find((fact) => isNamed(fact, names))?.value ?? '';
}

/** The day that a stored date, a printed one or a point in time names; null for one that may be several days. */
function dayOf(value: unknown): string | null {
  const text = textOf(value).trim();
  return toUnambiguousIsoDate(text) ?? (TIMESTAMP.test(text) ? toIsoDateFromDate(text) : null);
}

/** Whole days from today, negative for the past; null for what is no date. */
export function daysUntil(value: unknown, now: Date): number | null {
  return daysUntilIsoDate(dayOf(value), now);
}

export function getUrgency(days: number | null): Urgency {
  const urgency = urgencyForDays(days);
  if (urgency === 'expired') return 'critical';
  return urgency === 'missing' || urgency === 'distant' ? 'none' : urgency;
}

export function toConfidenceLabel(value: unknown): string {
  const confidence = value === undefined ? null : scoreOf(value);
  if (confidence === null) return 'Unknown';
  if (confidence >= 0.85) return 'High';
  return confidence >= 0.6 ? 'Medium' : 'Low';
}

/** The date as the person's computer writes dates, and so the pages. What is no date stays as it is. */
export function toDisplayDate(value: unknown): string {
  const day = dayOf(value);
  if (!day) return textOf(value).trim() || NO_VALUE;
  return new Date(`${day}T00:00:00Z`).toLocaleDateString(personLocale(), { timeZone: 'UTC' });
}

export function formatCurrencyAmount(amount: unknown, currency: unknown): string {
  const value = numberOf(amount);
  if (value === null) return NO_VALUE;
  const code = coerceCurrency(currency);
  try {
    if (code) {
      const maximumFractionDigits = Math.max(2, currencyOfCode(code)?.decimals ?? 0);
      const format = { style: 'currency', currency: code, maximumFractionDigits } as const;
      return new Intl.NumberFormat(personLocale(), format).format(value);
    }
  } catch {
    // Three letters that are no currency here.
  }
  return `${sumInDigits(value)} ${textOf(currency).trim().toUpperCase()}`.trim();
}

function isNamed({ factKey, label }: PreviewFact, names: readonly string[]): boolean {
  return names.includes(factKey.toLowerCase()) || names.includes(label.toLowerCase());
}
