import type { CanonicalFieldGroup } from '../../metadata-field-registry/canonical-field-groups.ts';
import { metadataFieldRegistry } from '../../metadata-field-registry.ts';
import { foldCase } from '../../text/fold-case.ts';
import { numberOf } from '../../text/number-forms.ts';
import { textOf } from '../../text/text-forms.ts';

/** Anything that is shown under a caption; every member may be absent. */
export interface PresentedRow {
  readonly id?: unknown;
  readonly key?: unknown;
  readonly factKey?: unknown;
  readonly fieldKey?: unknown;
  readonly canonicalFieldKey?: unknown;
  readonly label?: unknown;
  readonly value?: unknown;
  readonly normalizedValue?: unknown;
  readonly rawValue?: unknown;
  readonly canonicalValue?: unknown;
  readonly confidence?: unknown;
  readonly source?: unknown;
  readonly sourceLabel?: unknown;
  readonly evidence?: unknown;
  readonly evidenceQuote?: unknown;
  readonly reason?: unknown;
}

/** Stands where there is no value. */
export const NO_VALUE = '-';

const { getField, getCanonicalFieldGroup, getCanonicalFieldLabelPriority } = metadataFieldRegistry;
/** Their rows are shown under the group's own caption: "Father" and "Mother" are one "Parent / Guardian". */
const RELATIVES = new Set(['parentGuardianName', 'spouseName', 'nomineeName', 'beneficiaryName']);

export const displayValue = (value: unknown): string => textOf(value).trim() || NO_VALUE;
export const labelPriority = getCanonicalFieldLabelPriority;

/**
 * The form in which captions and values are compared: lower case, "&" read as "and", one space where anything but
 * letters and digits stood. Letters of every script count: two names in another one must not fall together.
 */
export function normalizeComparableText(value: unknown): string {
  return foldCase(textOf(value).replaceAll('&', ' and '))
    .replace(/[^\p{L}\p{M}\p{N}]+/gu, ' ')
    .trim();
}

/** From 0 to 1, or null when none is stated. */
export function statedConfidence(value: unknown): number | null {
  const known = numberOf(value);
  return known === null ? null : Math.min(1, Math.max(0, known));
}

/** The group that a caption, a printed alias or a field's key names. */
export const groupOf: (caption: unknown) => CanonicalFieldGroup | undefined = getCanonicalFieldGroup;

/**
 * The form in which captions are compared: "Father" and "Parent / Guardian" give one, "Policy Number" and "Account Number" two.
 */
export function canonicalFactLabel(caption: unknown): string {
  const group = getCanonicalFieldGroup(caption);
  return normalizeComparableText((group && !isOfNumbers(group) && group.label) || caption);
}

/** A paper has several numbers, each with a name of its own. */
export const isOfNumbers = (group: CanonicalFieldGroup): boolean => group.valueStrategy === 'identifier';

export const canonicalFieldKeyOf = (caption: unknown): string =>
  groupOf(caption)?.key ?? canonicalFactLabel(caption);

export function canonicalFieldKeyForRow(row: PresentedRow): string {
  const canonical = textOf(row.canonicalFieldKey).trim();
  if (canonical) return canonical;
  const fieldKey = textOf(row.fieldKey).trim();
  const known = fieldKey && (groupOf(fieldKey)?.key ?? getField(fieldKey)?.key);
  return known || canonicalFieldKeyOf(row.label);
}

export function displayCaption(caption: unknown): string {
  const group = groupOf(caption);
  return group && RELATIVES.has(group.key) ? group.label : textOf(caption);
}

/** Whether a person entered or confirmed it. */
export function isReviewed({ source, sourceLabel }: PresentedRow): boolean {
  return /\b(?:trusted|reviewed|manual)\b/.test(normalizeComparableText(source || sourceLabel));
}

/** A field that a person added under a caption of their own. The caption is never replaced or folded. */
export function hasCustomLabel(row: PresentedRow): boolean {
  const isField = textOf(row.fieldKey).trim() || textOf(row.canonicalFieldKey).trim();
  return isReviewed(row) && !isField;
}

/** The key of one value under one caption; empty when either says nothing. */
export function buildFactDedupeKey(row: PresentedRow): string {
  const label = canonicalFactLabel(row.label);
  const value = comparableValue(row);
  return label && value && `${label}:${value}`;
}

export const comparableValue = ({ normalizedValue, value }: PresentedRow): string =>
  normalizeComparableText(normalizedValue || value);
