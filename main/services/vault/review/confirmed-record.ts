import { isRecord, type JsonRecord, membersOf } from '@korvano/shared/json/records.ts';
import type { FieldStates, TrustedMetadata } from '@korvano/shared/metadata/notes.ts';
import { TRUSTED_FIELD_KEYS } from '@korvano/shared/metadata/trusted-metadata/trusted-values.ts';
import {
  buildTrustedMetadataFromDocument,
  type TrustedMetadataContent,
} from '@korvano/shared/metadata/trusted-metadata.ts';
import { BY_REVIEW, isSubmitted, type Review, valueText } from './review.ts';
import type { ReviewedTitle } from './reviewed-title.ts';

const MAX_REJECTED = 20;

export type ConfirmedRecord = TrustedMetadataContent &
  Pick<TrustedMetadata, 'rejectedCandidates' | 'reviewedAt'>;

/** What the person confirmed, as later readings have to respect it. Whatever the save doesn't name stays as it was. */
export function buildConfirmedRecord(
  review: Review,
  title: ReviewedTitle,
  {
    earlier,
    fieldStates,
    rejectedCandidates,
  }: {
    readonly earlier: TrustedMetadata;
    readonly fieldStates: unknown;
    readonly rejectedCandidates: unknown;
  },
): ConfirmedRecord {
  const { decision, isTrusted } = title;
  const asBefore = TRUSTED_FIELD_KEYS.filter((key) => !isSubmitted(review, key));
  const values = { ...review.submitted, documentTitle: isTrusted ? title.value : null };
  const record = buildTrustedMetadataFromDocument(values, {
    approvedAt: review.savedAt,
    source: BY_REVIEW,
    omitFields: isSubmitted(review, 'documentTitle') && !isTrusted ? ['documentTitle'] : [],
    fieldProvenance: {
      ...review.provenance,
      ...Object.fromEntries(asBefore.map((key) => [key, { userEdited: false }])),
    },
    existingFields: review.confirmed,
    documentTitleConfidence: isTrusted ? 1 : 0.38,
    documentTitleEvidence: decision.evidence,
    documentTitleTrust: decision,
    fieldStates,
  });
  const rejected = isRecord(rejectedCandidates)
    ? rejectedValues(rejectedCandidates)
    : earlier.rejectedCandidates;
  return {
    ...record,
    ...(rejected !== undefined && { rejectedCandidates: rejected }),
    ...(earlier.reviewedAt !== undefined && { reviewedAt: earlier.reviewedAt }),
  };
}

/** The fields that the person says are not on the document. Anything but a map of states gives none. */
export function normalizeReviewFieldStates(
  fieldStates: unknown,
  savedAt = new Date().toISOString(),
): NonNullable<FieldStates> {
  const states = Object.entries(membersOf(fieldStates)).flatMap(([name, entry]) => {
    const key = name
      .trim()
      .replace(/^missing_/, '')
      .replace(/\W/g, '')
      .slice(0, 80);
    const state = valueText(isRecord(entry) ? entry['state'] : entry);
    if (!key || state !== 'not_present') return [];
    return [[key, { state, updatedAt: savedAt, source: BY_REVIEW }] as const];
  });
  return Object.fromEntries(states);
}

/** The values that the person says are wrong, by field. */
export function rejectedValues(candidates: JsonRecord): Record<string, readonly string[]> {
  const lists = Object.entries(candidates).flatMap(([field, values]) =>
    Array.isArray(values)
      ? [[field, values.map(valueText).filter(Boolean).slice(0, MAX_REJECTED)] as const]
      : [],
  );
  return Object.fromEntries(lists);
}
