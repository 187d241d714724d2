import { type JsonRecord, membersOf } from '../../json/records.ts';
import { numberOf } from '../../text/number-forms.ts';
import { textOf } from '../../text/text-forms.ts';
import { displayValue, NO_VALUE, type PresentedRow, statedConfidence } from './captions.ts';
import { filterAiReaderSummaryItems } from './key-facts.ts';
import type { PreviewItem } from './metadata-row.ts';
import { groupRowsByLabel } from './row-merging.ts';
import { assertUniqueLabels } from './unique-labels.ts';

const MAX_ROWS = 24;
const HIGH_CONFIDENCE = 0.9;
const FACT_LABELS = ['Document Title', 'Provider', 'Document Type', 'Author'];
const DATE_LABELS = ['Issue Date', 'Expiry Date', 'Renewal Date'];
const URGENCIES: Readonly<Record<string, string>> = {
  critical: 'Critical',
  soon: 'Soon',
  upcoming: 'Upcoming',
};
const BULLET = ' • ';

export interface ExtractedSummaryRow extends PresentedRow {
  readonly id: string;
  readonly label: string;
  readonly value: string;
  readonly meta: string;
  readonly actionItem: JsonRecord | null;
}

type DatedItem = PreviewItem & { readonly urgency?: unknown; readonly daysUntil?: unknown };

export interface ExtractedSummaryInput {
  readonly keyFacts?: readonly PreviewItem[];
  readonly importantDates?: readonly DatedItem[];
  readonly identifiers?: readonly PreviewItem[];
  readonly additionalIdentifiers?: readonly PreviewItem[];
  readonly financials?: readonly PreviewItem[];
  readonly completeness?: unknown;
  readonly documentProfile?: unknown;
  readonly actionItems?: readonly unknown[];
}

/** What was read, for developers: the fixed captions first, then every strong reading besides. */
export function buildExtractedSummaryRows(input: ExtractedSummaryInput): ExtractedSummaryRow[] {
  const { keyFacts = [], importantDates = [], identifiers = [], financials = [] } = input;
  const rows = new Map<string, ExtractedSummaryRow>();
  const push = (id: unknown, label: unknown, value: unknown, meta = '', actionItem?: JsonRecord): void => {
    const row = { label: textOf(label).trim(), value: displayValue(value), meta: meta.trim() };
    const key = textOf(id) || `${row.label}:${row.value}`;
    if (row.label && row.value !== NO_VALUE && !rows.has(key))
      rows.set(key, { id: key, ...row, actionItem: actionItem ?? null });
  };
  for (const label of FACT_LABELS)
    for (const fact of findLabelled(keyFacts, label))
      push(fact.id || `fact_${idPart(label)}`, label, valueOf(fact), suggestionNote(fact));
  for (const label of DATE_LABELS)
    for (const date of findLabelled(importantDates, label))
      push(
        date.id || `date_${idPart(label)}`,
        label,
        valueOf(date),
        joined(urgencyNote(date), suggestionNote(date)),
      );
  for (const [index, item] of filterAiReaderSummaryItems(identifiers).slice(0, 2).entries())
    push(
      item.id || `identifier_${index + 1}`,
      item.label || `Identifier ${index + 1}`,
      valueOf(item),
      suggestionNote(item),
    );
  for (const [index, item] of filterAiReaderSummaryItems(financials).slice(0, 2).entries())
    push(
      item.id || `financial_${index + 1}`,
      item.label || `Financial ${index + 1}`,
      valueOf(item),
      suggestionNote(item),
    );
  const completeness = membersOf(input.completeness);
  if (typeof completeness.score === 'number')
    push(
      'completeness',
      'Key Details',
      foundNote(completeness),
      profileNote(completeness, membersOf(input.documentProfile)),
    );
  const nextAction = input.actionItems?.[0];
  if (nextAction) {
    const action = membersOf(nextAction);
    push(
      action.id || 'next_action',
      'Next Action',
      action.label || 'Review document',
      textOf(action.detail),
      action,
    );
  }
  for (const list of [keyFacts, importantDates, identifiers, input.additionalIdentifiers ?? [], financials])
    for (const [index, item] of list.entries())
      if ((statedConfidence(item.confidence) ?? 0) >= HIGH_CONFIDENCE)
        push(item.id || `${textOf(item.label)}_${index}`, item.label, valueOf(item), suggestionNote(item));
  const grouped = groupRowsByLabel([...rows.values()]);
  assertUniqueLabels(grouped, 'buildExtractedSummaryRows');
  return grouped.slice(0, MAX_ROWS);
}

/** The first item of that caption, when it is sure enough. */
function findLabelled<Item extends PreviewItem>(items: readonly Item[], label: string): Item[] {
  const found = items.find((item) => textOf(item.label).trim().toLowerCase() === label.toLowerCase());
  return found ? filterAiReaderSummaryItems([found]) : [];
}

function urgencyNote({ urgency, daysUntil }: DatedItem): string {
  if (!urgency || urgency === 'none') return '';
  const caption = Object.hasOwn(URGENCIES, textOf(urgency)) ? URGENCIES[textOf(urgency)] : undefined;
  if (!caption) return 'No Alert';
  return typeof daysUntil === 'number' ? `${caption} (${daysUntil}d)` : caption;
}

function foundNote({ available, required }: JsonRecord): string {
  const needed = numberOf(required) ?? 0;
  return needed > 0 ? `${numberOf(available) ?? 0}/${needed} found` : 'Profile-aware check';
}

function profileNote(completeness: JsonRecord, documentProfile: JsonRecord): string {
  const profile = membersOf(completeness.profile);
  const label = textOf(documentProfile.label || profile.label);
  const confidence = statedConfidence(documentProfile.confidence ?? profile.confidence);
  return joined(
    label ? `${label} profile` : 'Profile-aware check',
    matchNote(confidence),
    documentProfile.ambiguous ? 'possible alternate type' : '',
  );
}

function matchNote(confidence: number | null): string {
  if (confidence === null) return '';
  if (confidence >= 0.85) return 'Strong profile match';
  return confidence >= 0.6 ? 'Likely profile match' : 'Low profile match';
}

const joined = (...parts: readonly string[]): string => parts.filter(Boolean).join(BULLET);
const idPart = (label: string): string => label.toLowerCase().replace(/\s+/g, '_');
const valueOf = (item: PreviewItem): unknown => item.value ?? item.amount;
const suggestionNote = ({ source, confidence }: PreviewItem): string =>
  source || statedConfidence(confidence) !== null ? 'Suggested by Korvano' : '';
