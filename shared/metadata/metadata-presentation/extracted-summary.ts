import { textOf } from '../../text/text-forms.ts';
import type { MetadataCore } from '../notes.ts';
import type { ActionItem, MetadataPreview, PreviewDate } from '../records/metadata-preview.ts';
import { displayValue, NO_VALUE, type PresentedRow, statedConfidence } from './captions.ts';
import { filterAiReaderSummaryItems } from './key-facts.ts';
import type { PreviewItem } from './metadata-row.ts';
import { groupRowsByLabel } from './row-merging.ts';
import { assertUniqueLabels } from './unique-labels.ts';

const MAX_ROWS = 24;
const HIGH_CONFIDENCE = 0.9;
const FACT_LABELS = ['Document Title', 'Provider', 'Document Type', 'Author'];
const DATE_LABELS = ['Issue Date', 'Expiry Date', 'Renewal Date'];
const URGENCIES = { critical: 'Critical', soon: 'Soon', upcoming: 'Upcoming' };
const BULLET = ' • ';

export interface ExtractedSummaryRow extends PresentedRow {
  readonly id: string;
  readonly label: string;
  readonly value: string;
  readonly meta: string;
  readonly actionItem: ActionItem | null;
}

/** A row as it is proposed. It is left out when it says nothing, or when another has its id. */
interface RowDraft {
  readonly id: unknown;
  readonly label: unknown;
  readonly value: unknown;
  readonly meta?: string;
  readonly actionItem?: ActionItem;
}

/** What was read, for developers: the fixed captions first, then every strong reading besides. */
export function buildExtractedSummaryRows(preview: Partial<MetadataPreview>): ExtractedSummaryRow[] {
  const { keyFacts = [], importantDates = [], identifiers = [], financials = [] } = preview;
  const { additionalIdentifiers = [], actionItems = [] } = preview;
  const drafts = [
    ...FACT_LABELS.flatMap((label) => draftLabelled('fact', label, keyFacts)),
    ...DATE_LABELS.flatMap((label) => draftLabelled('date', label, importantDates, urgencyNote)),
    ...draftFirst('identifier', 'Identifier', identifiers),
    ...draftFirst('financial', 'Financial', financials),
    ...draftCompleteness(preview),
    ...actionItems.slice(0, 1).map(draftNextAction),
    ...[keyFacts, importantDates, identifiers, additionalIdentifiers, financials].flatMap(draftStrong),
  ];
  const rows = new Map<string, ExtractedSummaryRow>();
  for (const draft of drafts) {
    const row = toRow(draft);
    if (row.label && row.value !== NO_VALUE && !rows.has(row.id)) rows.set(row.id, row);
  }
  const grouped = groupRowsByLabel([...rows.values()]);
  assertUniqueLabels(grouped, 'buildExtractedSummaryRows');
  return grouped.slice(0, MAX_ROWS);
}

function toRow({ id, label, value, meta = '', actionItem }: RowDraft): ExtractedSummaryRow {
  const row = { label: textOf(label).trim(), value: displayValue(value), meta: meta.trim() };
  return { id: textOf(id) || `${row.label}:${row.value}`, ...row, actionItem: actionItem ?? null };
}

function draftLabelled<Item extends PreviewItem>(
  kind: string,
  label: string,
  items: readonly Item[],
  note: (item: Item) => string = () => '',
): RowDraft[] {
  return findLabelled(items, label).map((item) => ({
    id: item.id || `${kind}_${idPart(label)}`,
    label,
    value: valueOf(item),
    meta: joined(note(item), suggestionNote(item)),
  }));
}

function draftFirst(kind: string, caption: string, items: readonly PreviewItem[]): RowDraft[] {
  return filterAiReaderSummaryItems(items)
    .slice(0, 2)
    .map((item, index) => ({
      id: item.id || `${kind}_${index + 1}`,
      label: item.label || `${caption} ${index + 1}`,
      value: valueOf(item),
      meta: suggestionNote(item),
    }));
}

function draftCompleteness({ completeness, documentProfile }: Partial<MetadataPreview>): RowDraft[] {
  if (!completeness) return [];
  const { required, available, profile } = completeness;
  const value = required > 0 ? `${available}/${required} found` : 'Profile-aware check';
  return [{ id: 'completeness', label: 'Key Details', value, meta: profileNote(documentProfile ?? profile) }];
}

function draftNextAction(actionItem: ActionItem): RowDraft {
  const { id, label, detail } = actionItem;
  return {
    id: id || 'next_action',
    label: 'Next Action',
    value: label || 'Review document',
    meta: detail,
    actionItem,
  };
}

function draftStrong(items: readonly PreviewItem[]): RowDraft[] {
  return items.flatMap((item, index) =>
    (statedConfidence(item.confidence) ?? 0) >= HIGH_CONFIDENCE
      ? [
          {
            id: item.id || `${textOf(item.label)}_${index}`,
            label: item.label,
            value: valueOf(item),
            meta: suggestionNote(item),
          },
        ]
      : [],
  );
}

/** The first item of that caption, when it is sure enough. */
function findLabelled<Item extends PreviewItem>(items: readonly Item[], label: string): Item[] {
  const found = items.find((item) => textOf(item.label).trim().toLowerCase() === label.toLowerCase());
  return found ? filterAiReaderSummaryItems([found]) : [];
}

function urgencyNote({ urgency, daysUntil }: PreviewDate): string {
  if (urgency === 'none') return '';
  return daysUntil === null ? URGENCIES[urgency] : `${URGENCIES[urgency]} (${daysUntil}d)`;
}

function profileNote(profile: MetadataCore['documentProfile']): string {
  return joined(
    profile?.label ? `${profile.label} profile` : 'Profile-aware check',
    matchNote(statedConfidence(profile?.confidence)),
    profile?.ambiguous ? 'possible alternate type' : '',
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
