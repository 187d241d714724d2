import { ofEachFamily } from '../../../document-schema/kinds/paper-families.ts';
import { numberOf } from '../../../text/number-forms.ts';
import type { DocumentProfileId } from '../../document-profile/document-profile-types.ts';
import { normalizeModelLabel } from './label-taxonomy.ts';

/** The roles that the documents of each family can carry, in the order in which they are asked for. */

/** What any document may carry. */
export const DEFAULT_ROLE_LABELS: readonly string[] = Object.freeze([
  'document holder',
  'parent or guardian',
  'spouse',
  'issuing authority',
  'issue date',
  'expiry date',
  'date of birth',
  'reference number',
  'address',
  'amount',
]);

/** Subject, issuer and number: a document taken for the wrong family must not lose them. */
export const UNDROPPABLE_ROLE_LABELS: readonly string[] = Object.freeze([
  'document holder',
  'issuing authority',
  'reference number',
]);

export interface FamilyLabelScope {
  /** Labels beyond the default ones. */
  readonly add: readonly string[];
  /** Default labels whose role such a document cannot hold at all. */
  readonly drop: readonly string[];
}

export const FAMILY_LABEL_SCOPES: Readonly<Record<DocumentProfileId, FamilyLabelScope>> = ofEachFamily(
  ({ askedLabels }) => askedLabels,
);

/** The least confidence in a family at which it may take labels away. */
export const MIN_CONFIDENCE_TO_PRUNE = 0.6;
export const MAX_LABELS_PER_PASS = 14;

/**
 * How far a family decides the labels. What is never offered is never found, so that a family adds labels as soon
 * as it is known (`additive`), and takes some away only when it is certain (`scoped`).
 */
export type ScopeTier = 'scoped' | 'additive' | 'default';

export interface ProfileCertainty {
  readonly profileConfidence?: number | string | null;
  readonly profileAmbiguous?: boolean | null;
}

export interface ProfileScope {
  readonly profileId: string | null;
  readonly mapped: boolean;
  readonly tier: ScopeTier;
  readonly labels: readonly string[];
  readonly added: readonly string[];
  readonly dropped: readonly string[];
  readonly capped: boolean;
}

/** The family's own labels and those it lacks, or null for an id that is no family. */
export function familyLabelScope(profileId: string | null | undefined): FamilyLabelScope | null {
  const key = normalizeModelLabel(profileId).replaceAll(' ', '_');
  return Object.hasOwn(FAMILY_LABEL_SCOPES, key) ? FAMILY_LABEL_SCOPES[key as DocumentProfileId] : null;
}

export function scopeTierForProfile(
  profileId: string | null | undefined,
  { profileConfidence, profileAmbiguous }: ProfileCertainty = {},
): ScopeTier {
  if (!familyLabelScope(profileId)) return 'default';
  const isCertain = (numberOf(profileConfidence) ?? 0) >= MIN_CONFIDENCE_TO_PRUNE;
  return isCertain && profileAmbiguous !== true ? 'scoped' : 'additive';
}

/** The labels of a family, the default ones first. */
export function roleLabelsForProfile(
  profileId: string | null | undefined,
  certainty: ProfileCertainty = {},
): readonly string[] {
  const scope = familyLabelScope(profileId);
  const isScoped = scopeTierForProfile(profileId, certainty) === 'scoped';
  const dropped = isScoped
    ? scope?.drop.filter((label) => !UNDROPPABLE_ROLE_LABELS.includes(label))
    : undefined;
  const labels = new Set([...DEFAULT_ROLE_LABELS, ...(scope?.add ?? [])]);
  return [...labels].filter((label) => !dropped?.includes(label)).slice(0, MAX_LABELS_PER_PASS);
}

/** What a family's labels are and why, for diagnosis. */
export function describeProfileScope(
  profileId: string | null | undefined,
  certainty: ProfileCertainty = {},
): ProfileScope {
  const scope = familyLabelScope(profileId);
  const labels = roleLabelsForProfile(profileId, certainty);
  return {
    profileId: normalizeModelLabel(profileId) || null,
    mapped: scope !== null,
    tier: scopeTierForProfile(profileId, certainty),
    labels,
    added: scope?.add.filter((label) => labels.includes(label)) ?? [],
    dropped: DEFAULT_ROLE_LABELS.filter((label) => !labels.includes(label)),
    capped: labels.length >= MAX_LABELS_PER_PASS,
  };
}

export function knownProfileIds(): readonly string[] {
  return Object.keys(FAMILY_LABEL_SCOPES);
}
