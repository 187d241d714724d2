import { deriveTitleFromFileName } from '../heuristic-extraction/title/file-name-title.ts';
import type { TitleTrustDecision } from '../records/classification-records.ts';
import type { MetadataExtractionResult } from '../records/extraction-result.ts';
import type { TitleCandidate } from '../records/field-candidate.ts';
import type { FieldResolution } from '../records/field-resolution.ts';
import { FILE_NAME_SOURCE, resolveDocumentTitle, resolveSelectedTitleTrust } from './title-resolution.ts';

type ReplacedTitle = Pick<
  MetadataExtractionResult,
  'replacedTitle' | 'replacedTitleSource' | 'replacedTitleConfidence'
>;

/** The title that a document gets. */
export interface TitleChoice {
  readonly resolution: FieldResolution<TitleCandidate>;
  readonly trust: TitleTrustDecision;
  /** What gave way to the file name, now or earlier. */
  readonly replaced: ReplacedTitle;
}

const FILE_NAME_CONFIDENCE = 0.38;

/** The best printed title, or the file name when there is one and no printed title can be trusted. */
export function chooseTitle(
  extraction: Partial<MetadataExtractionResult>,
  documentSubtype: string | null,
  originalName: string | null | undefined,
): TitleChoice {
  const { providerName, ownerName } = extraction;
  const context = { providerName, ownerName, documentSubtype };
  const proposed = [...(extraction.documentTitleCandidates ?? []), ...currentTitle(extraction)];
  const printed = resolveDocumentTitle(proposed, context);
  const trust = resolveSelectedTitleTrust(printed, proposed, context);
  const fileName = deriveTitleFromFileName(originalName);
  const isPrintedTitle = trust.trusted && printed.selected?.source !== FILE_NAME_SOURCE;
  if (!fileName || isPrintedTitle)
    return { resolution: printed, trust, replaced: replacedBefore(extraction) };

  const replaced = replacedTitleOf(printed, extraction);
  const resolution = withFileName(printed, fileName, replaced);
  return { resolution, trust: resolveSelectedTitleTrust(resolution, proposed, context), replaced };
}

/** The title that the extraction holds, as one more proposal. */
function currentTitle({
  documentTitle,
  documentTitleSource,
  documentTitleConfidence,
  source,
  confidence,
}: Partial<MetadataExtractionResult>): TitleCandidate[] {
  if (!documentTitle?.trim()) return [];
  return [
    {
      value: documentTitle,
      source: documentTitleSource || source || 'current_metadata',
      confidence: documentTitleConfidence || confidence || 0,
      score: 8,
      reason: 'current_metadata',
    },
  ];
}

/** The printed title that gives way to the file name: now, or in an earlier resolution. */
function replacedTitleOf(
  { selected, confidence }: FieldResolution<TitleCandidate>,
  extraction: Partial<MetadataExtractionResult>,
): ReplacedTitle {
  if (selected && selected.source !== FILE_NAME_SOURCE) {
    const { value, source } = selected;
    return { replacedTitle: value, replacedTitleSource: source, replacedTitleConfidence: confidence };
  }
  const { documentTitle, documentTitleSource, documentTitleConfidence } = extraction;
  if (!documentTitle?.trim() || documentTitleSource === FILE_NAME_SOURCE) return replacedBefore(extraction);
  return {
    replacedTitle: documentTitle.trim(),
    replacedTitleSource: documentTitleSource || null,
    replacedTitleConfidence: documentTitleConfidence ?? null,
  };
}

function withFileName(
  printed: FieldResolution<TitleCandidate>,
  fileName: string,
  replaced: ReplacedTitle,
): FieldResolution<TitleCandidate> {
  const { selected, alternates } = printed;
  const isDisplaced = selected !== null && selected.source !== FILE_NAME_SOURCE;
  const reason = replaced.replacedTitle ? 'low_confidence_title_filename_fallback' : FILE_NAME_SOURCE;
  const title = {
    value: fileName,
    source: FILE_NAME_SOURCE,
    confidence: FILE_NAME_CONFIDENCE,
    score: 0,
    reason,
    ...replaced,
  };
  return {
    ...printed,
    status: 'estimated',
    selected: title,
    alternates: isDisplaced ? [selected, ...alternates] : alternates,
    reason,
    reviewRequired: false,
    confidence: FILE_NAME_CONFIDENCE,
  };
}

function replacedBefore(extraction: Partial<MetadataExtractionResult>): ReplacedTitle {
  const { replacedTitle = null, replacedTitleSource = null, replacedTitleConfidence = null } = extraction;
  return { replacedTitle, replacedTitleSource, replacedTitleConfidence };
}
