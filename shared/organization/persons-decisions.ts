import type { RuleClassification, UserLabelDecision } from './classification-record.ts';

/** Where documents lie that are in no category yet. */
const WITHOUT_A_PLACE = ['other', 'unclassified'];
const PROPOSED = 'needs-review';

/** What a person decided about one document's collections. */
export interface PersonsFilings {
  /** The slugs of those that they declined, or took the document out of. */
  readonly declinedSlugs: readonly string[];
  /** The slugs of those that they filed it in, without the views of what is to be done. */
  readonly filedSlugs: readonly string[];
}

/** Lays a person's verdict on the category over what the rules say. */
export function applyUserLabelDecision(
  classification: RuleClassification,
  decision: UserLabelDecision | null | undefined,
): RuleClassification {
  if (!decision) return classification;
  const { status, labelKey, labelName } = decision;
  const { label, ...rest } = classification;
  const decided = (slugs: readonly string[], keepsLabel: boolean, summary: string): RuleClassification => ({
    ...rest,
    ...(keepsLabel && label && { label }),
    membershipSlugs: [...new Set(slugs)],
    userOverrideApplied: true,
    reason: {
      ...classification.reason,
      decisionSummary: summary,
      userOverride: { status, labelKey, labelName },
    },
  });

  const slugs = classification.membershipSlugs;
  if (status === 'accepted')
    return decided(
      [...without(slugs, [...WITHOUT_A_PLACE, PROPOSED]), labelKey],
      false,
      `Kept user-approved label ${labelName}; Smart Organization refreshed action views without replacing the decision.`,
    );
  if (status === 'rejected')
    return decided(
      [...without(slugs, [labelKey, PROPOSED]), ...WITHOUT_A_PLACE],
      label?.labelKey !== labelKey,
      `Kept user-rejected label ${labelName}; this document stays unclassified until another label is chosen.`,
    );
  return decided(slugs, true, classification.reason.decisionSummary);
}

/**
 * Keeps the document out of what a person declined, and out of the places for documents without one when they gave it
 * one. A proposed category that they have answered either way isn't proposed again.
 */
export function applyPersonsFilings(
  classification: RuleClassification,
  { declinedSlugs, filedSlugs }: PersonsFilings,
): RuleClassification {
  const { label, membershipSlugs, ...rest } = classification;
  const answered = [...declinedSlugs, ...(label?.status === 'suggested' ? filedSlugs : [])];
  const isAnswered = label !== undefined && answered.includes(label.labelKey);
  const slugs = isAnswered ? [...without(membershipSlugs, [PROPOSED]), ...WITHOUT_A_PLACE] : membershipSlugs;
  const removed = [...declinedSlugs, ...(filedSlugs.length > 0 ? WITHOUT_A_PLACE : [])];
  return {
    ...rest,
    ...(label && !isAnswered && { label }),
    membershipSlugs: without([...new Set(slugs)], removed),
  };
}

const without = (slugs: readonly string[], removed: readonly string[]): string[] =>
  slugs.filter((slug) => !removed.includes(slug));
