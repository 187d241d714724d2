import { isRecord, membersOf } from '@korvano/shared/json/records.ts';
import type { Confirmed, TrustedMetadata } from '@korvano/shared/metadata/notes.ts';
import { projectEntitiesForTrace } from '@korvano/shared/metadata/pipeline-contracts.ts';
import type { ExtractionTrace } from '@korvano/shared/metadata/records/extraction-result.ts';
import { metadataFieldRegistry } from '@korvano/shared/metadata-field-registry.ts';
import type { PartialExtraction } from '../extraction-stages.ts';

export interface TraceOptions {
  readonly now: Date;
  readonly trustedMetadata?: TrustedMetadata | null;
}

const MAX_ASSIGNMENTS = 40;

/** How an answer was reached. It holds text of the document, and stays wherever the extraction is stored. */
export function buildExtractionTrace(
  extraction: PartialExtraction,
  { now, trustedMetadata }: TraceOptions,
): ExtractionTrace {
  const { documentProfile, docTypeDecision } = extraction;
  return {
    version: 'v1',
    generatedAt: now.toISOString(),
    source: extraction.source || 'unknown',
    fallbackReason: extraction.fallbackReason ?? null,
    documentProfile: documentProfile
      ? {
          id: documentProfile.id,
          label: documentProfile.label,
          confidence: documentProfile.confidence,
          ambiguous: documentProfile.ambiguous,
          candidates: first(4, documentProfile.candidates),
        }
      : null,
    focus: extraction.metadataFocus ?? null,
    docTypeDecision: docTypeDecision
      ? {
          type: docTypeDecision.type,
          profileId: docTypeDecision.profileId,
          confidence: docTypeDecision.confidence,
          source: docTypeDecision.source,
          reason: docTypeDecision.reason,
          contested: docTypeDecision.contested,
          evidence: docTypeDecision.evidence,
          contains: docTypeDecision.contains,
          alternatives: docTypeDecision.alternatives.map(({ type, profileId }) => ({ type, profileId })),
        }
      : null,
    layoutDiagnostics: extraction.layoutDiagnostics ?? null,
    labelValueSignals: extraction.labelValueSignals ?? [],
    fallbackMode: extraction.fallbackMode ?? null,
    candidateDiscovery: extraction.candidateDiscovery ?? null,
    fallbackKeyValues: extraction.fallbackKeyValues ?? [],
    fieldQualitySummary: Object.fromEntries(
      Object.values(extraction.fieldQuality ?? {}).map(({ key, status, confidence, source, reason }) => [
        key,
        { status, confidence, source, reason },
      ]),
    ),
    candidateSummary: summarizeCandidates(extraction),
    entityEnrichment: summarizeEntities(extraction.entityEnrichment),
    localAiInsights: {
      profileHint: extraction.llmProfileHint || documentProfile?.llmProfileHint || null,
      profileHintAccepted: documentProfile?.llmProfileHintAccepted ?? null,
      importantFacts: first(8, extraction.llmImportantFacts),
      missingFieldAssessments: first(12, extraction.llmMissingFieldAssessments),
      consistencyIssues: first(8, extraction.llmConsistencyIssues),
    },
    resolution: extraction.metadataResolution ?? null,
    consistency: extraction.consistencyDecision ?? null,
    trustedOverrides: confirmedKeys(trustedMetadata),
  };
}

/** The plain values of any reading, by field key, in the order of the registry. */
export function summariseForTrace(source: object | null | undefined): Record<string, unknown> {
  const reading = membersOf(source);
  const scalars = metadataFieldRegistry.fields.filter(({ type }) =>
    ['string', 'date', 'number'].includes(type),
  );
  return Object.fromEntries(
    scalars
      .map(({ key }) => [key, reading[key]] as const)
      .filter(([, value]) => value !== undefined && value !== null && value !== '')
      .map(([key, value]) => [key, isRecord(value) ? (value['value'] ?? '[object]') : value]),
  );
}

function summarizeCandidates(extraction: PartialExtraction): object {
  const { identifierDecision, locationDecision } = extraction;
  const locations = locationDecision?.selected
    ? [locationDecision.selected, ...locationDecision.alternates]
    : [];
  return {
    titleCandidates: first(5, extraction.documentTitleCandidates),
    partyCandidates: first(6, extraction.partyDecision?.items),
    ownerCandidates: first(5, extraction.ownerDecision?.items),
    locationCandidates: first(6, locations),
    identifierCandidates: first(6, identifierDecision?.items),
    rejectedIdentifierCandidates: first(8, identifierDecision?.rejected),
    financialCandidates: first(8, extraction.financialDecision?.items),
  };
}

function summarizeEntities(enrichment: PartialExtraction['entityEnrichment']): object | null {
  if (!enrichment) return null;
  const { version, entities, assignments, candidates, diagnostics } = enrichment;
  return {
    version: version || 'v2',
    entityCount: entities.length,
    assignmentCount: assignments.length,
    candidateCount: candidates.length,
    entities: projectEntitiesForTrace(entities),
    assignments: first(MAX_ASSIGNMENTS, assignments).map(({ entityId, role, label, confidence, reason }) => ({
      entityId,
      role,
      label,
      confidence,
      reason,
    })),
    candidates: first(12, candidates).map(
      ({ entityId, entityType, role, label, value, confidence, evidence }) => ({
        entityId,
        entityType,
        role,
        label,
        value,
        confidence,
        evidence,
      }),
    ),
    diagnostics: diagnostics ?? null,
  };
}

const confirmedKeys = (trusted: Confirmed): string[] =>
  Object.keys(trusted?.fields ?? trusted?.overrides ?? {}).filter(Boolean);

function first<Item>(count: number, items: readonly Item[] | undefined): readonly Item[] {
  return items?.slice(0, count) ?? [];
}
