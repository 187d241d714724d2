import { findAnySpace } from '../../text/find-any-space.ts';
import { lowerCaseInPlace } from '../../text/lower-case-in-place.ts';
import { confidenceOf, scoreOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { EntityCandidate, EntityRoleAssignment, EntityType } from '../records/entity-enrichment.ts';
import type { EntityEvidenceRef } from '../records/evidence-ref.ts';
import { ROLE_ALIASES_BY_ENTITY_TYPE } from './entity-role-aliases.ts';
import { isAllowedRole } from './entity-schema.ts';

/** How much text around the evidence a reference quotes, on each side. */
const QUOTE_MARGIN = 100;
const ASSIGNMENT_SOURCE = 'local_ai_entity_role';
const DEFAULT_ASSIGNMENT_CONFIDENCE = 0.72;
/** What a model writes where it means no label. */
const EMPTY_LABELS = new Set(['', 'visible role label', 'null', 'none']);

/** A role as somebody proposes it, before it is checked. */
export interface RawRoleAssignment {
  readonly entityId?: unknown;
  readonly role?: unknown;
  readonly label?: unknown;
  readonly confidence?: unknown;
  readonly reason?: unknown;
}

/** The score at three decimals, the form in which scores are compared and shown. */
export function roundScore(value: unknown, fallback?: number): number | undefined {
  const score = scoreOf(value);
  return score === null ? fallback : Math.round(score * 1000) / 1000;
}

/**
 * Where the evidence stands in the text, or else the value; null when neither does. Evidence that does not
 * hold the value proves nothing, unless that is waived.
 */
export function findEvidenceRef(
  text: string | null | undefined,
  value: unknown,
  evidence: unknown = '',
  options: { readonly requireEvidenceContainsValue?: boolean } = {},
): EntityEvidenceRef | null {
  const searched = text ?? '';
  const lowerText = lowerCaseInPlace(searched);
  const lowerValue = lowerCaseInPlace(cleanText(value));
  const lowerEvidence = lowerCaseInPlace(cleanText(evidence));
  const evidenceMustHoldValue = options.requireEvidenceContainsValue !== false;
  if (lowerEvidence && evidenceMustHoldValue && !lowerEvidence.includes(lowerValue)) return null;
  for (const wanted of [lowerEvidence, lowerValue]) {
    const place = findAnySpace(lowerText, wanted);
    if (!place) continue;
    const start = Math.max(0, place.start - QUOTE_MARGIN);
    const end = Math.min(searched.length, place.end + QUOTE_MARGIN);
    return { start, end, quote: cleanText(searched.slice(start, end)) };
  }
  return null;
}

/** The first allowed role of each entity; assignments to unknown entities or of other roles are dropped. */
export function normalizeRoleAssignments(
  value: readonly RawRoleAssignment[] | null | undefined,
  entities: readonly EntityCandidate[] | null | undefined,
): EntityRoleAssignment[] {
  const entityById = new Map((entities ?? []).map((entity) => [entity.id, entity]));
  const assignments = new Map<string, EntityRoleAssignment>();
  for (const raw of Array.isArray(value) ? (value as readonly RawRoleAssignment[]) : []) {
    const entityId = cleanText(raw?.entityId);
    const entity = entityById.get(entityId);
    const role = entity && roleNamed(raw.role, entity.type);
    if (!isAllowedRole(entity?.type, role) || assignments.has(entityId)) continue;
    const label = cleanText(raw.label);
    assignments.set(entityId, {
      entityId,
      role,
      label: EMPTY_LABELS.has(label.toLowerCase()) ? null : label,
      confidence: confidenceOf(raw.confidence, DEFAULT_ASSIGNMENT_CONFIDENCE),
      reason: cleanText(raw.reason) || ASSIGNMENT_SOURCE,
      source: ASSIGNMENT_SOURCE,
    });
  }
  return [...assignments.values()];
}

/** The role token that a written role stands for: "Date of Birth" is `date_of_birth`, "Father" a parent. */
function roleNamed(role: unknown, type: EntityType): string {
  const token = cleanText(role)
    .toLowerCase()
    .replaceAll('&', ' and ')
    .replace(/[^a-z0-9]+/g, '_')
    .replace(/^_|_$/g, '');
  return ROLE_ALIASES_BY_ENTITY_TYPE[type].get(token) ?? token;
}
