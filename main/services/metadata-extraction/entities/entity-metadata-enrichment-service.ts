/*
 * Turns a document's reading and text into one list of entities, the roles they play and a record
 * of what each step did. Seeds from the text, the provider's finds and the resolver's answers are
 * merged first, and that list tells the label recovery what is already filled. What the recovery
 * finds is merged in as well. Roles are assigned only to the final list, because each merge gives
 * the ids anew. Between calls nothing is kept but the three helpers.
 */
import { normalizeDateEntityValue } from '@korvano/shared/metadata/entity-extraction/date-entity-metadata.ts';
import { validateEntityCandidate } from '@korvano/shared/metadata/entity-extraction/entity-candidate-validator.ts';
import {
  type SeededExtraction,
  seedGroundedEntities,
} from '@korvano/shared/metadata/entity-extraction/grounded-entity-seeder.ts';
import { assignRolesFromProvider } from '@korvano/shared/metadata/entity-extraction/provider-role-assignment.ts';
import type { LooseFieldPair } from '@korvano/shared/metadata/pipeline-contracts.ts';
import type {
  EntityCandidate,
  EntityEnrichmentResult,
  EntityRoleAssignment,
  EntityRoleCandidate,
} from '@korvano/shared/metadata/records/entity-enrichment.ts';
import type { AskModel, EntityCandidateProvider } from './entity-questions.ts';
import { LlmRoleResolver } from './llm-role-resolver.ts';
import { mergeEntities } from './merge-entities.ts';
import { UnfilledLabelRecoveryService } from './unfilled-label-recovery-service.ts';

export interface EnrichmentContext {
  /** The text in which every entity has to stand, with what other readers read of the same pages. */
  readonly groundingText: string;
  readonly ocrPairs: readonly LooseFieldPair[] | null;
  readonly profileId: string | null;
  readonly profileConfidence: number;
}

/**
 * The people, bodies, numbers, days, amounts and places of a document, with the roles they play. What costs nothing comes
 * first, and the model is asked at most twice: for values without a caption, and for what is still missing then.
 */
export class EntityMetadataEnrichmentService {
  readonly #provider: EntityCandidateProvider;
  readonly #roleResolver: LlmRoleResolver;
  readonly #labelRecovery: UnfilledLabelRecoveryService;

  constructor(provider: EntityCandidateProvider, ask: AskModel) {
    this.#provider = provider;
    this.#roleResolver = new LlmRoleResolver(ask);
    this.#labelRecovery = new UnfilledLabelRecoveryService(ask);
  }

  async enrich(reading: SeededExtraction, context: EnrichmentContext): Promise<EntityEnrichmentResult> {
    const { groundingText, ocrPairs, profileId, profileConfidence } = context;
    const seeds = seedGroundedEntities(groundingText, reading);
    const provided = await this.#provider.extract(groundingText, {
      ocrPairs,
      profileId,
      profileConfidence,
    });
    const resolved = await this.#roleResolver.resolve({
      fieldPairs: ocrPairs,
      transcriptionText: groundingText,
      profileId,
    });
    // The order decides who wins: of two equal entities the earlier is the base, unless only the
    // later one is grounded. Seeds therefore go before the provider, and the provider before the
    // model. Validation comes after the merge and so judges the joined entity.
    const found = mergeEntities(seeds, provided.entities, resolved.entities).filter(isValid);
    const recovered = await this.#labelRecovery.recover({
      profileId,
      filledCandidates: found,
      transcriptionText: groundingText,
    });
    // The second merge numbers again and closes gaps that validation left: person_1 and person_3
    // become person_1 and person_2. Ids remembered from the earlier list need not fit any more.
    const entities = mergeEntities(found, recovered.entities).filter(isValid);
    const roles = assignRolesFromProvider(entities);
    // With no entity left, both counts are told as zero even if seeds or finds were there and then
    // refused, and mergedCount is left out.
    const isEmpty = entities.length === 0;
    return {
      version: 'v3',
      entities,
      assignments: roles.assignments,
      candidates: describeRoles(entities, roles.assignments),
      diagnostics: {
        entityExtraction: {
          groundedCount: isEmpty ? 0 : seeds.length,
          providerCount: isEmpty ? 0 : provided.entities.length,
          ...(!isEmpty && { mergedCount: entities.length }),
        },
        candidateProvider: provided.diagnostics,
        llmRoleResolver: resolved.diagnostics,
        labelRecovery: recovered.diagnostics,
        roleResolution: isEmpty ? { status: 'skipped', reason: 'no_entities' } : roles.diagnostics,
      },
    };
  }
}

function isValid(entity: EntityCandidate): boolean {
  return validateEntityCandidate(entity).valid;
}

function describeRoles(
  entities: readonly EntityCandidate[],
  assignments: readonly EntityRoleAssignment[],
): EntityRoleCandidate[] {
  // The ids have to come from the same final list as the assignments. An entity whose role is
  // unknown, or whose assignment has no confidence, yields no candidate but stays among the
  // entities.
  const assignmentOf = new Map(assignments.map((assignment) => [assignment.entityId, assignment]));
  return entities.flatMap((entity) => {
    const assignment = assignmentOf.get(entity.id);
    return assignment && assignment.role !== 'unknown' && assignment.confidence > 0
      ? [describeRole(entity, assignment)]
      : [];
  });
}

/**
 * A candidate is no surer than the weaker of its two sources: an entity at 0.9 with a role at 0.6
 * comes out at 0.6.
 */
function describeRole(entity: EntityCandidate, assignment: EntityRoleAssignment): EntityRoleCandidate {
  const { id, type, value, evidence, evidenceRef, rootCandidateId } = entity;
  // Only dates carry a normalized value here. One that is missing or empty is worked out from the
  // printed value; other types get null.
  const day = type === 'date' ? entity.normalizedValue || normalizeDateEntityValue(value) : null;
  return {
    entityId: id,
    entityType: type,
    value,
    normalizedValue: day,
    role: assignment.role,
    label: assignment.label || entity.label,
    confidence: Math.min(entity.confidence, assignment.confidence),
    // With its caption, which shows when a name is somebody's relative.
    evidence: evidence || evidenceRef.quote,
    evidenceRef,
    source: 'local_ai_entity_enrichment',
    rootCandidateId: rootCandidateId || id,
    derivationFamily: entity.grounded ? 'deterministic_role_classification' : 'llm_discovery',
    crossReaderConfirmed: entity.crossReaderConfirmed,
    reason: assignment.reason,
  };
}
