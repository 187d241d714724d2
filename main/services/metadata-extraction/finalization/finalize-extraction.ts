import { createSurenessOf, type RecognizedWord } from '@korvano/shared/metadata/character-sureness.ts';
import { evaluateSubtypeTrustShadow } from '@korvano/shared/metadata/document-type/subtype-trust-shadow.ts';
import { applyMetadataFieldResolution } from '@korvano/shared/metadata/field-resolution.ts';
import type { TrustedMetadata } from '@korvano/shared/metadata/notes.ts';
import type {
  MetadataExtractionResult,
  RelationshipAmbiguity,
} from '@korvano/shared/metadata/records/extraction-result.ts';
import { resolveAmbiguityFromParties } from '@korvano/shared/metadata/relationship-captions.ts';
import { applyTrustedOverridesToExtraction } from '@korvano/shared/metadata/trusted-overrides.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import { canBeName } from '@korvano/shared/names/can-be-name.ts';
import { textOf } from '@korvano/shared/text/text-forms.ts';
import { isoDay, localDay } from '@korvano/shared/time/calendar-days.ts';
import { promotePartyRolesToFields } from '../../../domain/party-role-promotion.ts';
import type { DebugSection } from '../../extraction-debug-log.ts';
import { createSchemaExpectation, type SchemaSettings } from '../document-schema.ts';
import { type ExtractionPerformance, millisecondsSince } from '../extraction-performance.ts';
import type { ResolvedExtraction, UnfinishedExtraction } from '../extraction-stages.ts';
import { applyCriticalGuardrails } from '../guardrails/critical-guardrails.ts';
import { judgeProposedLastDays } from '../guardrails/proposed-last-days.ts';
import { doubtMisreadValues } from '../guardrails/sure-characters.ts';
import { doubtUnclearDays } from '../guardrails/unclear-days.ts';
import { buildDocumentFamiliarity } from '../quality/document-familiarity.ts';
import { withExtractionQuality } from '../quality/extraction-quality.ts';
import { withJudgedType } from '../quality/judged-type.ts';
import { withDocumentFacts } from './document-facts.ts';
import { normalizeSubtypeForExtraction } from './document-subtype.ts';
import { dropUngroundedIdentifier } from './identifier-grounding.ts';

export interface FinalizationOptions extends SchemaSettings {
  readonly now: Date;
  /** The file's name. */
  readonly originalName: string;
  readonly trustedMetadata?: TrustedMetadata | null;
  /** With less confidence a document asks for review. */
  readonly reviewThreshold: number;
  /** The words of a photograph or a scan; none when the document has a text of its own. */
  readonly recognizedWords?: readonly RecognizedWord[];
  /** Whether critical values must be found in the text. */
  readonly isGuarded: boolean;
  /** Whether an evidence-weighted subtype is recorded beside the chosen one, and whether somebody asked to apply it. */
  readonly subtypeShadow: 'off' | 'recorded' | 'requested';
}

export interface FinishedExtraction {
  readonly extraction: MetadataExtractionResult;
  /** What became of the captions that could mean several relationships. */
  readonly relationships: SettledRelationships;
  readonly times: Pick<ExtractionPerformance, 'guardrailMs' | 'finalizationMs'>;
  /** What a developer is told of how it came about. */
  readonly sections?: readonly DebugSection[];
}

export interface SettledRelationships {
  readonly resolved: Readonly<Record<string, string>>;
  readonly unresolved: readonly RelationshipAmbiguity[];
}

/**
 * The last steps of every extraction, whoever read the document. The guardrails look at the values that were chosen for
 * the fields, so that no later choice brings back what they refused; what a person confirmed comes after them.
 */
export function finalizeExtraction(
  text: string,
  extraction: UnfinishedExtraction,
  options: FinalizationOptions,
): FinishedExtraction {
  const start = performance.now();
  const { originalName, now, trustedMetadata, reviewThreshold } = options;
  const today = isoDay(localDay(now));
  const dated = judgeProposedLastDays(text, extraction, today);
  const classified = normalizeSubtypeForExtraction(text, dated, originalName);
  const identified = dropUngroundedIdentifier(text, classified);
  const resolved: ResolvedExtraction = applyMetadataFieldResolution(identified, {
    docType: identified.docType,
    profileId: identified.documentProfile?.id ?? null,
    originalName,
    text,
    today,
  });
  const guardedFrom = performance.now();
  const guarded = options.isGuarded ? applyCriticalGuardrails(text, resolved) : resolved;
  const guardrailMs = millisecondsSince(guardedFrom);
  const measured = withSubtypeShadow(text, dropOrphanCurrency(guarded), options.subtypeShadow);
  const { related, relationships } = settleRelationships(text, measured, options);
  const confirmed = applyTrustedOverridesToExtraction(related, trustedMetadata, { now, reviewThreshold });
  const described = doubtUnclearDays(text, withDocumentFacts(text, confirmed.extraction, originalName));
  const recognized = options.recognizedWords ?? [];
  const sure =
    recognized.length > 0 ? doubtMisreadValues(described, createSurenessOf(recognized)) : described;
  const judged = withExtractionQuality(text, sure, options);
  const documentFamiliarity = buildDocumentFamiliarity(text, judged);
  const needsReview = judged.needsReview || documentFamiliarity.reviewRequired;
  return {
    extraction: withJudgedType(text, { ...judged, documentFamiliarity, needsReview }),
    relationships,
    times: { guardrailMs, finalizationMs: millisecondsSince(start + guardrailMs) },
  };
}

/** A currency says nothing without its amount. */
export function dropOrphanCurrency<E extends Pick<ResolvedExtraction, 'amount' | 'currency'>>(
  extraction: E,
): E {
  return extraction.amount === null ? { ...extraction, currency: null } : extraction;
}

function withSubtypeShadow(
  text: string,
  extraction: ResolvedExtraction,
  mode: FinalizationOptions['subtypeShadow'],
): ResolvedExtraction {
  if (mode === 'off') return extraction;
  const authorityRequested = mode === 'requested';
  return {
    ...extraction,
    subtypeTrustShadow: evaluateSubtypeTrustShadow(text, extraction, { authorityRequested }),
  };
}

/** Fills the fields for relatives: from captions that only one field can have meant, and from parties of known roles. */
function settleRelationships(
  text: string,
  extraction: ResolvedExtraction,
  settings: SchemaSettings,
): { readonly related: ResolvedExtraction; readonly relationships: SettledRelationships } {
  const expectationOf = createSchemaExpectation(text, extraction, settings);
  const isFieldImpossible = (field: string) => expectationOf(field) === 'notApplicable';
  const { relationshipAmbiguity = [], partyDecision } = extraction;
  const relationships = resolveAmbiguityFromParties(relationshipAmbiguity, partyDecision.items, {
    isFieldImpossible,
  });
  const filled = extraction as Readonly<Record<string, unknown>>;
  const open = Object.entries(relationships.resolved).filter(([field]) => !filled[field]);
  const settled: ResolvedExtraction = {
    ...extraction,
    ...Object.fromEntries(open),
    ...(relationshipAmbiguity.length > 0 && { relationshipAmbiguity: relationships.unresolved }),
  };
  const { fields, promotions } = promotePartyRolesToFields(settled, { isFieldImpossible });
  const related =
    promotions.length > 0 ? { ...settled, ...fields, partyRolePromotions: promotions } : settled;
  return { related: { ...related, ...impossibleRelatives(related) }, relationships };
}

/** The fields for relatives that hold something else than a person's name, emptied. */
function impossibleRelatives(extraction: ResolvedExtraction): Partial<ResolvedExtraction> {
  const values = extraction as Readonly<Record<string, unknown>>;
  const impossible = Object.values(metadataFieldRegistry.partyRoleFieldKeys).filter((field) => {
    const value = textOf(values[field]);
    return value !== '' && !canBeName(value, 'person');
  });
  return Object.fromEntries(impossible.map((field) => [field, null]));
}
