import { mergeFieldPairs } from '@korvano/shared/metadata/entity-extraction/field-pair-merge.ts';
import { extractLayoutFieldPairs } from '@korvano/shared/metadata/entity-extraction/layout-field-pair-extractor.ts';
import { extractMarkdownFieldPairs } from '@korvano/shared/metadata/entity-extraction/markdown-field-pair-extractor.ts';
import type { NormalizedLayoutModel } from '@korvano/shared/metadata/records/normalized-layout.ts';
import type { FieldPair } from '@korvano/shared/metadata/records/reader-sources.ts';
import { buildNormalizedLayoutModel } from '../../domain/layout/build-layout-model.ts';

/** Pairs of a column's caption with cells of other rows. Text pages whose rows were rebuilt state them better. */
export const TABLE_HEADER_COLUMN_SOURCES: ReadonlySet<string> = new Set([
  'normalized_table_header_column',
  'layout_table_header_column',
  'layout_geometry_below_label',
  'normalized_geometry_stacked_column',
]);

export interface FieldPairSources {
  readonly layout: NormalizedLayoutModel | null;
  readonly primaryText: string;
  readonly visionPairs: readonly Partial<FieldPair>[] | null;
  /** Ways of pairing that the layout is not asked for. */
  readonly excludeSignalSources?: ReadonlySet<string>;
}

/** A document's captions with their values, from whoever found them. */
export function composeFieldPairs(sources: FieldPairSources): readonly FieldPair[] {
  const { layout, primaryText, visionPairs, excludeSignalSources } = sources;
  const options = excludeSignalSources ? { excludeSignalSources } : {};
  return mergeFieldPairs(
    visionPairs,
    extractLayoutFieldPairs(layout, primaryText, options).pairs,
    // Rebuilt rows are paired on their own as well.
    excludeSignalSources && layout ? extractLayoutFieldPairs(null, primaryText, options).pairs : [],
  ).pairs;
}

/** Captions tell of the document on its first pages; those of a book's later ones would take as long as its whole text. */
const PAIRED_PAGES = 50;

/** By which the captions of a PDF's own pages are paired with their values; null without any such page. */
export function pairLayoutOf(
  textPages: readonly unknown[],
  pageCount?: number,
): NormalizedLayoutModel | null {
  if (textPages.length === 0) return null;
  return buildNormalizedLayoutModel({
    textLayerPages: textPages.slice(0, PAIRED_PAGES),
    ...(pageCount !== undefined && { pageCount }),
  });
}

/** The pairs that the tables and lines of a text state. */
export function composeMarkupFieldPairs(markdown: string): readonly FieldPair[] {
  return mergeFieldPairs(extractMarkdownFieldPairs(markdown).pairs).pairs;
}
