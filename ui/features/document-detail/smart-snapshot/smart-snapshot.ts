import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import type { Tone } from '../../../components/tones.ts';
import { formatCount, formatFileSize } from '../../shared/formats.ts';
import type { OverviewCard } from '../overview/overview-cards.ts';
import { formatPercent, shareOf } from '../overview/percent.ts';

/** What the vault knows of one document, on one page. */
export interface SmartSnapshot {
  readonly title: string;
  readonly subtitle?: string;
  /** The first one says that the snapshot is live; the others tell the document's state. */
  readonly badges: readonly { readonly label: string; readonly tone: Tone }[];
  readonly sections: readonly SnapshotSection[];
  readonly actionRows: readonly Pick<OverviewCard, 'label' | 'value' | 'meta'>[];
  readonly entityRows: readonly EntityRow[];
  readonly metricCards: readonly MetricCard[];
}

export interface SnapshotSection {
  readonly title: string;
  readonly rows: readonly OverviewCard[];
}

/** One detail that was found. */
export interface EntityRow {
  readonly key: string;
  readonly name: string;
  readonly value: string;
  readonly group: string;
  readonly relevance: string;
}

export interface MetricCard {
  readonly id: 'confidence' | 'length';
  readonly icon: string;
  readonly label: string;
  readonly value: string;
  readonly unit?: string;
  readonly meta?: string;
  /** 0 to 100. */
  readonly progress?: number;
}

export const LIVE_BADGE = 'Live Snapshot';

const ATTENTION_GROUP = 'Needs Attention';
const USUAL_CONFIDENCE = 0.9;
/** What stands further down matters less. */
const RELEVANCE_STEP = 0.018;
const RELEVANCE = { least: 0.64, most: 0.99 };

export function buildSnapshotEntityRows(
  sections: readonly SnapshotSection[],
  attentionCards: readonly OverviewCard[],
  confidence: unknown,
): readonly EntityRow[] {
  const base = shareOf(confidence) || USUAL_CONFIDENCE;
  const items = [
    ...sections.flatMap(({ title, rows }) => rows.map((row) => ({ ...row, group: title }))),
    ...attentionCards.map((card) => ({ ...card, group: ATTENTION_GROUP })),
  ];
  const taken = new Set<string>();
  return items.flatMap(({ label, value: shown, group }, position) => {
    const value = shown.trim();
    const name = label.trim() || group;
    const key = `${comparableAnyScript(name)}:${comparableAnyScript(value)}`;
    if (!name || !value || taken.has(key)) return [];
    taken.add(key);
    const relevance = Math.min(RELEVANCE.most, Math.max(RELEVANCE.least, base - RELEVANCE_STEP * position));
    return { key, name, value, group, relevance: formatPercent(relevance) };
  });
}

export interface MetricCardsInput {
  readonly confidence: unknown;
  readonly completenessScore: unknown;
  readonly detail: Pick<DocumentDetail, 'pageCount' | 'sizeBytes'>;
  readonly processingHealthSummary: string;
}

export function buildSnapshotMetricCards({
  confidence,
  completenessScore,
  detail,
  processingHealthSummary,
}: MetricCardsInput): readonly MetricCard[] {
  const share = shareOf(confidence) || shareOf(completenessScore);
  const { pageCount, sizeBytes } = detail;
  const cards: MetricCard[] = [];
  if (share !== null)
    cards.push({
      id: 'confidence',
      icon: 'workspace_premium',
      label: 'Analysis Confidence',
      value: formatPercent(share),
      meta: processingHealthSummary || 'Generated from extracted metadata',
      progress: Math.round(share * 100),
    });
  if (pageCount)
    cards.push({
      id: 'length',
      icon: 'description',
      label: 'Document Length',
      value: formatCount(pageCount),
      unit: pageCount === 1 ? 'page' : 'pages',
      meta: formatFileSize(sizeBytes),
    });
  return cards;
}
