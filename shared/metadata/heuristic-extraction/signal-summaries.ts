import type { LabelValueSignal, LabelValueSummary } from '../records/label-value-signal.ts';
import type { LayoutDiagnostics, LayoutPageSummary } from '../records/layout-diagnostics.ts';
import type { LayoutPage, NormalizedLayoutModel } from '../records/normalized-layout.ts';

const MAX_SIGNALS = 16;
const MAX_PAGES = 8;

/** The first pairs, as an extraction keeps them. */
export function summarizeLabelValueSignals(signals: readonly LabelValueSignal[]): LabelValueSummary[] {
  return signals
    .slice(0, MAX_SIGNALS)
    .map(({ label, value, source, confidence, grounding, lineIndex, pageNumber, zone, table }) => ({
      label,
      value,
      source,
      confidence,
      grounding,
      lineIndex,
      pageNumber,
      zone: zone?.name ?? null,
      table: table ?? null,
    }));
}

/** What the layout readers had to work with, and what they and the others made of it. */
export function summarizeLayoutDiagnostics(
  layout: NormalizedLayoutModel | null | undefined,
  signals: readonly LabelValueSignal[],
): LayoutDiagnostics {
  if (!layout) return { available: false, reason: 'layout_not_available' };
  const pages = layout.pages.map(summarizePage);
  const total = (count: (page: LayoutPageSummary) => number) =>
    pages.reduce((sum, page) => sum + count(page), 0);
  return {
    available: true,
    version: layout.version,
    hasCoordinates: layout.hasCoordinates,
    pageCount: layout.pageCount || pages.length,
    coordinatePageCount: layout.coordinatePageCount,
    lineCount: total(({ lineCount }) => lineCount),
    wordCount: total(({ wordCount }) => wordCount),
    tableCount: layout.diagnostics.tableCount || total(({ tableCount }) => tableCount),
    qwenAlignedLineCount: layout.diagnostics.qwenAlignedLineCount,
    qwenUnalignedLineCount: layout.diagnostics.qwenUnalignedLineCount,
    zoneCounts: sumCounts(pages.flatMap(({ zones }) => Object.entries(zones))),
    signalSourceCounts: sumCounts(signals.map(({ source }) => [source || 'unknown', 1])),
    pages: pages.slice(0, MAX_PAGES),
  };
}

function summarizePage(page: LayoutPage): LayoutPageSummary {
  const { coordinatePreference, qwenAlignedLineCount, qwenUnalignedLineCount } = page.diagnostics;
  return {
    pageNumber: page.pageNumber,
    coordinateSource: page.coordinateSource,
    coordinateProvider: page.coordinateProvider,
    coordinatePreference: coordinatePreference || page.coordinateSource,
    lineCount: page.lines.length,
    wordCount: page.words.length,
    tableCount: page.tables.length,
    qwenAlignedLineCount,
    qwenUnalignedLineCount,
    zones: page.zones,
  };
}

function sumCounts(counts: readonly (readonly [string, number])[]): Record<string, number> {
  const sums: Record<string, number> = {};
  for (const [key, count] of counts) sums[key] = (sums[key] ?? 0) + count;
  return sums;
}
