import {
  canonicalFactLabel,
  hasCustomLabel,
  normalizeComparableText,
  type PresentedRow,
} from './captions.ts';

type ReportRepeatedLabels = (builderName: string, labels: readonly string[]) => void;

let report: ReportRepeatedLabels = (builderName, labels) => {
  throw new Error(`${builderName} returned repeated labels: ${labels.join(', ')}`);
};

/** A released build reports a repeat and goes on. The labels may be a person's own words: no log may hold them. */
export function reportRepeatedLabelsWith(next: ReportRepeatedLabels): void {
  report = next;
}

/** Guards what grouping by caption promises: a caption met twice is a fault in a builder. */
export function assertUniqueLabels<Row extends PresentedRow>(
  rows: readonly Row[],
  builderName: string,
): readonly Row[] {
  const seen = new Set<string>();
  const repeated = new Set<string>();
  for (const row of rows) {
    const key = hasCustomLabel(row)
      ? `manual:${normalizeComparableText(row.label)}`
      : canonicalFactLabel(row.label);
    if (key && seen.has(key)) repeated.add(key);
    seen.add(key);
  }
  if (repeated.size > 0) report(builderName, [...repeated]);
  return rows;
}
