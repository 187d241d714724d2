import { normalizeComparableText, statedConfidence } from './captions.ts';
import { type MetadataRow, metadataRowFromItem, type PreviewItem, type SourceGroup } from './metadata-row.ts';
import { isAllowedByProfilePolicy, type ProfilePolicy } from './profile-policy.ts';
import { groupRowsByLabel, mergeEquivalentRows } from './row-merging.ts';
import { assertUniqueLabels } from './unique-labels.ts';

export type ConfidenceBand = 'high' | 'medium' | 'low';

/** How far a value can be trusted, in the person's words. */
export const METADATA_CONFIDENCE_BANDS = Object.freeze([
  { key: 'high', title: 'High', caption: 'Ready to use' },
  { key: 'medium', title: 'Medium', caption: 'Worth a quick look' },
  { key: 'low', title: 'Low', caption: 'Verify before using' },
] as const satisfies readonly { key: ConfidenceBand; title: string; caption: string }[]);

const HIGH = 0.85;
const MEDIUM = 0.7;

/** Values that name somebody or something real: High only when the entities of the document say the same. */
const ENTITY_CATEGORIES = new Set(['person', 'organization', 'identifier', 'location', 'address']);
const GUESSED = /heuristic|visible text|pdfjs|filename fallback|detected field/;

const LISTS: readonly SourceGroup[] = [
  'keyFacts',
  'importantDates',
  'identifiers',
  'additionalIdentifiers',
  'financials',
  'facts',
];

export interface BandedRow extends MetadataRow {
  readonly band: ConfidenceBand;
  /** The category and where the value comes from. */
  readonly meta: string;
}

export type ConfidenceGroups = Readonly<Record<ConfidenceBand, readonly BandedRow[]>>;

export type PreviewLists = { readonly [List in SourceGroup]?: readonly PreviewItem[] | null };

/** Every value of a document once, in three bands. */
export function buildConfidenceGroupedMetadataRows({
  profilePolicy,
  ...lists
}: PreviewLists & { readonly profilePolicy?: ProfilePolicy }): ConfidenceGroups {
  const rows = LISTS.flatMap((list) =>
    (lists[list] ?? []).flatMap((item, index) => metadataRowFromItem(item, list, index, profilePolicy) ?? []),
  );
  const banded = groupRowsByLabel(mergeEquivalentRows(rows))
    .filter((row) => isAllowedByProfilePolicy(row, profilePolicy))
    .map((row) => ({ ...row, band: confidenceBandKey(row), meta: metaOf(row) }))
    .sort(metadataRowSort);
  assertUniqueLabels(banded, 'buildConfidenceGroupedMetadataRows');
  const inBand = (band: ConfidenceBand): readonly BandedRow[] => banded.filter((row) => row.band === band);
  return { high: inBand('high'), medium: inBand('medium'), low: inBand('low') };
}

export function metadataRowSort(left: MetadataRow, right: MetadataRow): number {
  return (
    left.categoryOrder - right.categoryOrder ||
    left.sourcePriority - right.sourcePriority ||
    (right.confidence ?? -1) - (left.confidence ?? -1) ||
    left.label.localeCompare(right.label)
  );
}

function confidenceBandKey(row: MetadataRow): ConfidenceBand {
  const source = normalizeComparableText(row.source || row.sourceLabel);
  if (/trusted|reviewed|manual/.test(source)) return 'high';
  const confidence = statedConfidence(row.confidence);
  if (row.status === 'needs_review' || confidence === null) return 'low';
  const atMostMedium = confidence >= MEDIUM ? 'medium' : 'low';
  const isEntity = ENTITY_CATEGORIES.has(row.entityCategory.toLowerCase());
  if (isEntity && row.entityCorroboration === 'conflicts') return 'low';
  const isCorroborated = row.entityCorroboration === 'agrees';
  if (!isCorroborated && (isEntity || GUESSED.test(source))) return atMostMedium;
  return confidence >= HIGH ? 'high' : atMostMedium;
}

const metaOf = ({ category, sourceLabel }: MetadataRow): string =>
  [category, sourceLabel].filter(Boolean).join(' · ');
