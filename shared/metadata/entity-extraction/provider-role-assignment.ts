import { scoreOf } from '../../text/number-forms.ts';
import { cleanText } from '../../text/text-forms.ts';
import type { EntityCandidate, EntityRoleAssignment } from '../records/entity-enrichment.ts';
import { normalizeRoleAssignments } from './entity-normalizer.ts';

/** With less an entity stays one of its type, without a role. */
export const MIN_ROLE_CONFIDENCE = 0.5;
const REASON = 'Role proposed by the entity model and accepted without contradiction';

export interface RoleAssignmentDiagnostics {
  readonly status: 'ok' | 'empty';
  readonly source: 'provider_role_assignment';
  readonly entities: number;
  /** Entities that came with a role. */
  readonly proposed: number;
  readonly belowThreshold: number;
  /** Roles that an entity of the type cannot play. */
  readonly rejectedBySchema: number;
  readonly accepted: number;
  readonly minConfidence: number;
}

/** The roles that the finders of the entities proposed themselves, as far as they are sure enough. Invents none. */
export function assignRolesFromProvider(
  entities: readonly EntityCandidate[],
  options: { readonly minConfidence?: number } = {},
): {
  readonly assignments: readonly EntityRoleAssignment[];
  readonly diagnostics: RoleAssignmentDiagnostics;
} {
  const { minConfidence: wanted = 0 } = options;
  const minConfidence = wanted > 0 && wanted < 1 ? wanted : MIN_ROLE_CONFIDENCE;
  const proposals = entities.flatMap((entity) => {
    const { id: entityId, label, confidence, metadata } = entity;
    const role = cleanText(entity.suggestedRole).toLowerCase();
    // A name can surely be a person's, and only perhaps the holder's.
    const sureness = scoreOf(metadata?.['roleScore']) || scoreOf(confidence) || 0;
    return role && role !== 'unknown'
      ? [{ entityId, role, label, confidence: sureness, reason: REASON }]
      : [];
  });
  const sure = proposals.filter(({ confidence }) => confidence >= minConfidence);
  const assignments = normalizeRoleAssignments(sure, entities);
  return {
    assignments,
    diagnostics: {
      status: assignments.length > 0 ? 'ok' : 'empty',
      source: 'provider_role_assignment',
      entities: entities.length,
      proposed: proposals.length,
      belowThreshold: proposals.length - sure.length,
      rejectedBySchema: sure.length - assignments.length,
      accepted: assignments.length,
      minConfidence,
    },
  };
}
