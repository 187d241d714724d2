import type { DocumentDetail } from '@korvano/shared/bridge/document-detail.ts';
import { comparableAnyScript } from '@korvano/shared/text/text-forms.ts';
import type { Tone } from '../../../components/tones.ts';
import { formatCount, formatFileSize } from '../../shared/formats.ts';
import type { OverviewCard } from '../overview/overview-cards.ts';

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
}

export interface MetricCard {
  readonly id: 'length';
  readonly icon: string;
  readonly label: string;
  readonly value: string;
  readonly unit?: string;
  readonly meta?: string;
}

export const LIVE_BADGE = 'Live Snapshot';

/** Every detail once, in the order of its sections. */
export function buildSnapshotEntityRows(sections: readonly SnapshotSection[]): readonly EntityRow[] {
  const taken = new Set<string>();
  return sections
    .flatMap(({ title, rows }) => rows.map((row) => ({ ...row, group: title })))
    .flatMap(({ label, value: shown, group }) => {
      const value = shown.trim();
      const name = label.trim() || group;
      const key = `${comparableAnyScript(name)}:${comparableAnyScript(value)}`;
      if (!name || !value || taken.has(key)) return [];
      taken.add(key);
      return { key, name, value, group };
    });
}

export function buildSnapshotMetricCards({
  pageCount,
  sizeBytes,
}: Pick<DocumentDetail, 'pageCount' | 'sizeBytes'>): readonly MetricCard[] {
  if (!pageCount) return [];
  return [
    {
      id: 'length',
      icon: 'description',
      label: 'Document Length',
      value: formatCount(pageCount),
      unit: pageCount === 1 ? 'page' : 'pages',
      meta: formatFileSize(sizeBytes),
    },
  ];
}
