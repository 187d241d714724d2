import { membersOf } from '../../json/records.ts';
import type { MetadataPreview } from '../records/metadata-preview.ts';
import { semanticProfileAllows } from '../semantic-field-resolver.ts';
import { buildFactDedupeKey } from './captions.ts';
import {
  type BandedRow,
  buildConfidenceGroupedMetadataRows,
  type ConfidenceGroups,
  metadataRowSort,
} from './confidence-bands.ts';
import { buildExtractedSummaryRows, type ExtractedSummaryRow } from './extracted-summary.ts';
import { buildAiReaderSummaryKeyFacts, filterAiReaderSummaryItems } from './key-facts.ts';
import {
  friendlyMetadataCategory,
  type MetadataRow,
  metadataRowFromItem,
  type PreviewItem,
  type SourceGroup,
} from './metadata-row.ts';
import { groupMissingInformationFields, type MissingInformationGroup } from './missing-information.ts';
import { isAllowedByProfilePolicy, type ProfilePolicy, profilePolicyFor } from './profile-policy.ts';
import { metadataDedupeKey } from './row-merging.ts';

/** Everything that the metadata section of a document shows. */
export interface MetadataPresentationModel {
  readonly summaryFields: readonly (PreviewItem | MetadataRow)[];
  readonly confidenceGroups: ConfidenceGroups;
  /** The high, the medium and the low rows in one list. */
  readonly reviewFields: readonly BandedRow[];
  readonly missingFields: readonly MissingInformationGroup[];
  readonly systemFields: readonly never[];
  /** Empty unless they were asked for. */
  readonly debugFields: readonly ExtractedSummaryRow[];
}

const SUPPLEMENTARY_LISTS: readonly SourceGroup[] = ['identifiers', 'additionalIdentifiers', 'facts'];

type ShownPreview = Partial<MetadataPreview>;

/** Takes a document's metadata preview, alone or with `debugMode` beside it. Whatever is missing counts as empty. */
export function buildMetadataPresentationModel(
  given?: ShownPreview | { readonly metadataPreview: ShownPreview; readonly debugMode?: boolean },
): MetadataPresentationModel {
  const { metadataPreview, debugMode } = membersOf(given);
  const preview: ShownPreview = membersOf(metadataPreview ?? given);
  const confidenceGroups = buildMetadataPreviewConfidenceGroups(preview);
  return {
    summaryFields: buildAiReaderSummaryRowsFromPreview(preview),
    confidenceGroups,
    reviewFields: [...confidenceGroups.high, ...confidenceGroups.medium, ...confidenceGroups.low],
    missingFields: groupMissingInformationFields(preview.missingFields),
    systemFields: [],
    debugFields: debugMode ? buildExtractedSummaryRows(preview) : [],
  };
}

export function buildMetadataPreviewConfidenceGroups(preview: ShownPreview): ConfidenceGroups {
  return buildConfidenceGroupedMetadataRows({
    ...preview,
    keyFacts: preparedKeyFacts(preview),
    profilePolicy: profilePolicyFor(preview),
  });
}

/** What the document says at a glance: its key facts, then what else its profile welcomes. */
export function buildAiReaderSummaryRowsFromPreview(preview: ShownPreview): (PreviewItem | MetadataRow)[] {
  const profilePolicy = profilePolicyFor(preview);
  const keyFacts = filterAiReaderSummaryItems(preparedKeyFacts(preview)).filter((fact) =>
    isAllowedByProfilePolicy(fact, profilePolicy),
  );
  const seen = new Set(
    keyFacts.map(
      (fact) =>
        metadataDedupeKey({
          ...fact,
          categoryKey: friendlyMetadataCategory(fact, 'keyFacts'),
        } as MetadataRow) || buildFactDedupeKey(fact),
    ),
  );
  return [...keyFacts, ...supplementaryRows(preview, profilePolicy, seen)];
}

function supplementaryRows(
  preview: ShownPreview,
  profilePolicy: ProfilePolicy,
  seen: Set<string>,
): MetadataRow[] {
  const rows = SUPPLEMENTARY_LISTS.flatMap((list) =>
    (preview[list] ?? []).flatMap(
      (item, index) => metadataRowFromItem(item, list, index, profilePolicy) ?? [],
    ),
  );
  return filterAiReaderSummaryItems(rows)
    .filter((row) => semanticProfileAllows(row, profilePolicy.policy))
    .filter((row) => {
      const key = metadataDedupeKey(row) || buildFactDedupeKey(row);
      const isNew = key !== '' && !seen.has(key);
      seen.add(key);
      return isNew;
    })
    .sort(metadataRowSort);
}

/** The model's own summary where there is one, else the key facts with the first identifier. */
function preparedKeyFacts({
  aiSummaryFields = [],
  keyFacts = [],
  identifiers = [],
}: ShownPreview): PreviewItem[] {
  return aiSummaryFields.length > 0
    ? buildAiReaderSummaryKeyFacts(aiSummaryFields)
    : buildAiReaderSummaryKeyFacts(keyFacts, identifiers);
}
