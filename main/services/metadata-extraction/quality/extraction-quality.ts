import { resolveExtractionDocumentProfile } from '@korvano/shared/metadata/heuristic-extraction/extraction-profile.ts';
import type { TrustedMetadata } from '@korvano/shared/metadata/notes.ts';
import type { DocumentProfile } from '@korvano/shared/metadata/records/classification-records.ts';
import type {
  DocumentJurisdiction,
  SchemaCandidateSummary,
} from '@korvano/shared/metadata/records/extraction-result.ts';
import { createSchemaDisplayTitle } from '@korvano/shared/metadata/titles/schema-display-title.ts';
import { resolveDocumentSchemaCandidates, type SchemaSettings } from '../document-schema.ts';
import type { FactMembers, QualityMembers, ResolvedExtraction } from '../extraction-stages.ts';
import { createConsistencyDecision } from '../guardrails/consistency-decision.ts';
import { calibrateExtractionConfidence } from './calibrated-confidence.ts';
import { buildExtractionTrace } from './extraction-trace.ts';
import { buildFieldQuality } from './field-quality.ts';

export interface QualityOptions extends SchemaSettings {
  readonly now: Date;
  readonly trustedMetadata?: TrustedMetadata | null;
  readonly reviewThreshold: number;
}

type DescribedExtraction = ResolvedExtraction & FactMembers;

const SCHEMA_TITLE_CONFIDENCE = 0.38;

/** The extraction with how far each field and the whole can be relied on, and whether a person should look. */
export function withExtractionQuality(
  text: string,
  extraction: DescribedExtraction,
  options: QualityOptions,
): DescribedExtraction & QualityMembers {
  const documentProfile = profileOfSettledType(text, extraction);
  const { decision } = resolveDocumentSchemaCandidates(text, extraction, options);
  const schemaCandidateResolution: SchemaCandidateSummary | null = decision
    ? {
        selectedKey: decision.selectedKey ?? null,
        ambiguous: decision.ambiguous,
        confidence: decision.confidence,
        margin: decision.margin,
        candidateKeys: decision.ranked.map(({ candidate }) => candidate.key),
      }
    : null;
  const documentJurisdiction: DocumentJurisdiction | null = decision
    ? {
        configuredRegion: decision.configuredRegion ?? null,
        inferredRegions: decision.inferredDocumentRegions,
        confidence: decision.confidence,
        source: decision.selectedKey ? 'document_evidence' : 'unresolved',
      }
    : null;
  const titled = withSchemaTitle({ ...extraction, documentProfile, schemaCandidateResolution });
  const fieldQuality = buildFieldQuality(text, titled, options);
  const consistencyDecision = titled.consistencyDecision ?? createConsistencyDecision(titled);
  const result = {
    ...titled,
    documentProfile,
    schemaCandidateResolution,
    documentJurisdiction,
    fieldQuality,
    consistencyDecision,
    confidence: calibrateExtractionConfidence(fieldQuality, titled),
  };
  return {
    ...result,
    extractionTrace: buildExtractionTrace(result, options),
    // By what was found, not by how it is presented: the confidence before it was calibrated counts.
    needsReview: extraction.confidence < options.reviewThreshold || hasDoubts(result),
  };
}

/**
 * The readers need a profile before the type is settled. Where that came out otherwise, so does the profile: it tells what
 * a person is asked for.
 */
function profileOfSettledType(text: string, extraction: DescribedExtraction): DocumentProfile {
  const { documentProfile, docType, docTypeDecision } = extraction;
  if (documentProfile && docType === docTypeDecision?.type) return documentProfile;
  const { documentSubtype, documentTitle, providerName, identifierDecision, financialDecision } = extraction;
  const settled = resolveExtractionDocumentProfile(text, {
    docType,
    documentSubtype,
    documentTitle,
    providerName,
    identifierDecision,
    financialDecision,
  });
  return { ...documentProfile, ...settled };
}

/** A document that prints no title is called by what it is. */
function withSchemaTitle<E extends DescribedExtraction>(extraction: E): E {
  const schemaDisplayTitle = createSchemaDisplayTitle(extraction);
  const hasOwnTitle = extraction.documentTitle && extraction.documentTitleSource !== 'filename_fallback';
  if (!schemaDisplayTitle || hasOwnTitle) return extraction;
  return {
    ...extraction,
    documentTitle: schemaDisplayTitle.value,
    documentTitleSource: schemaDisplayTitle.source,
    documentTitleConfidence: SCHEMA_TITLE_CONFIDENCE,
    schemaDisplayTitle,
  };
}

type JudgedExtraction = DescribedExtraction & Pick<QualityMembers, 'fieldQuality' | 'consistencyDecision'>;

function hasDoubts(extraction: JudgedExtraction): boolean {
  const decisions = [
    extraction.financialDecision,
    extraction.dateDecision,
    extraction.ownerDecision,
    extraction.identifierDecision,
    extraction.partyDecision,
    extraction.locationDecision,
    extraction.consistencyDecision,
  ];
  return (
    extraction.fallbackMode === 'key_value_only' ||
    decisions.some((decision) => decision.reviewRequired) ||
    // A missing title is normal: it names the document, and is no data taken off it.
    Object.values(extraction.fieldQuality).some(
      ({ key, status }) => key !== 'documentTitle' && status === 'needs_review',
    )
  );
}
