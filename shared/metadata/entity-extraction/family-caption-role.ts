import { confidenceOf } from '../../text/number-forms.ts';
import { comparableAnyScript } from '../../text/text-forms.ts';
import type { EntityType } from '../records/entity-enrichment.ts';
import { isAllowedRole } from './entity-schema.ts';
import {
  familyLabelScope,
  MIN_CONFIDENCE_TO_PRUNE,
  roleLabelsForProfile,
} from './labels/entity-label-policy.ts';
import { mapLabel } from './labels/label-taxonomy.ts';

/** Roles that say nothing about what a caption means. */
export const NON_ANSWERS: ReadonlySet<string | null> = new Set(['other', 'unknown', '', null]);

/** The roles so vague that the document's family may put a better one in their place. */
export const REFINABLE_ROLES: ReadonlySet<string | null> = new Set(['reference_number']);

export const MIN_CONFIDENCE_TO_SCOPE = MIN_CONFIDENCE_TO_PRUNE;

/** The family of the document that a caption stands on. */
export interface CaptionFamily {
  readonly profileId?: string | null;
  readonly profileConfidence?: number | null;
}

export interface FamilyCaptionRole {
  readonly type: EntityType;
  readonly role: string;
  /** The family's label that the caption denotes. */
  readonly label: string;
}

/** Whether a printed caption stands for the label: either text holds the other, in any script. */
export function captionDenotes(caption: string, label: string): boolean {
  const [printed, wanted] = [comparableAnyScript(caption), comparableAnyScript(label)];
  return printed !== '' && wanted !== '' && (printed.includes(wanted) || wanted.includes(printed));
}

/** What a caption means on a document of a family that is known well enough; null when the family cannot tell. */
export function resolveFamilyCaptionRole(caption: string, family: CaptionFamily): FamilyCaptionRole | null {
  const scope = familyLabelScope(family.profileId);
  if (!scope || confidenceOf(family.profileConfidence) < MIN_CONFIDENCE_TO_SCOPE) return null;
  for (const label of ownLabelsFirst(roleLabelsForProfile(family.profileId), scope.add)) {
    const mapping = captionDenotes(caption, label) ? mapLabel(label) : null;
    if (!mapping || NON_ANSWERS.has(mapping.role) || !isAllowedRole(mapping.type, mapping.role)) continue;
    return { type: mapping.type, role: mapping.role, label };
  }
  return null;
}

/** The family's own labels before those that every family has, and of each the longest, most telling one first. */
function ownLabelsFirst(labels: readonly string[], own: readonly string[]): string[] {
  const isShared = (label: string) => Number(!own.includes(label));
  return [...labels].sort((a, b) => isShared(a) - isShared(b) || b.length - a.length);
}
