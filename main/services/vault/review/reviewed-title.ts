import { isRecord, membersOf } from '@korvano/shared/json/records.ts';
import type { MetadataCore } from '@korvano/shared/metadata/notes.ts';
import type { TitleTrustDecision } from '@korvano/shared/metadata/records/classification-records.ts';
import { deriveTitleFromOriginalName } from '@korvano/shared/metadata/titles/stored-title.ts';
import {
  resolveTitleTrustDecision,
  type TitleTrustContext,
} from '@korvano/shared/metadata/titles/title-trust.ts';
import { BY_REVIEW, type Review, reviewedValue, valueText } from './review.ts';

export interface ReviewedTitle {
  readonly value: string;
  readonly decision: TitleTrustDecision;
  /** Whether it may be shown in the place of the file's name. */
  readonly isTrusted: boolean;
}

const UNTRUSTED_CONFIDENCE = 0.38;

/** A title that the person typed is always trusted; one that was merely sent along must stand on its own. */
export function judgeTitle(review: Review): ReviewedTitle {
  const { submitted, confirmed, core, approved, provenance } = review;
  const value =
    'documentTitle' in submitted
      ? valueText(submitted.documentTitle)
      : valueText(confirmed.documentTitle?.value) || valueText(core.documentTitle);
  const fieldProvenance = provenance['documentTitle'];
  const isEdited = membersOf(fieldProvenance)['userEdited'] === true;
  const context = {
    source: valueText(submitted.documentTitle)
      ? BY_REVIEW
      : valueText(core.documentTitleSource) || 'metadata_core',
    confidence: isEdited ? 1 : core.documentTitleConfidence,
    documentSubtype:
      valueText(submitted.documentSubtype) ||
      valueText(confirmed.documentSubtype?.value) ||
      valueText(core.documentSubtype),
    providerName: valueText(submitted.providerName) || approved.providerName || valueText(core.providerName),
    ownerName: valueText(submitted.ownerName) || valueText(core.ownerName),
    fieldProvenance: isRecord(fieldProvenance) ? fieldProvenance : null,
    titleEvidence: core.documentTitleEvidence,
    titleTrust: core.documentTitleTrust,
    candidates: core.documentTitleCandidates ?? [],
  } as TitleTrustContext;
  const decision = resolveTitleTrustDecision(value, context);
  return { value, decision, isTrusted: value !== '' && decision.trusted };
}

/** The title's members of the new core: what was refused is kept beside the file's name. */
export function titleMembers(review: Review, { value, decision, isTrusted }: ReviewedTitle): MetadataCore {
  const { core, approved } = review;
  const judged = {
    documentTitleTrust: decision,
    documentTitleEvidence: decision.evidence,
    documentTitleCandidates: core.documentTitleCandidates ?? [],
  };
  if (isTrusted)
    return {
      ...judged,
      documentTitle: value,
      documentTitleSource: BY_REVIEW,
      documentTitleConfidence: 1,
      documentTitleReplacedValue: null,
      documentTitleReplacedSource: null,
      documentTitleReplacedConfidence: null,
    };
  return {
    ...judged,
    documentTitle:
      deriveTitleFromOriginalName(approved.originalName) || reviewedValue(review, 'documentTitle') || null,
    documentTitleSource: 'filename_fallback',
    documentTitleConfidence: UNTRUSTED_CONFIDENCE,
    documentTitleReplacedValue: value || core.documentTitleReplacedValue || null,
    documentTitleReplacedSource: core.documentTitleSource || core.documentTitleReplacedSource || null,
    documentTitleReplacedConfidence:
      core.documentTitleConfidence ?? core.documentTitleReplacedConfidence ?? null,
  };
}
