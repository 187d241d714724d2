import { membersOf } from '@korvano/shared/json/records.ts';
import type { Confirmed, TrustedMetadata } from '@korvano/shared/metadata/notes.ts';
import type { RelationshipAmbiguity } from '@korvano/shared/metadata/records/extraction-result.ts';
import type { FieldQualityEntry } from '@korvano/shared/metadata/records/field-quality.ts';
import type { Reading } from '@korvano/shared/metadata/records/reading.ts';
import { confidenceOf } from '@korvano/shared/text/number-forms.ts';
import { comparableName, type FamilyRelation, RELATION_FIELDS } from './family-names.ts';

/** That two names were confirmed to stand in a relation on another document. Proof of nothing on a new one. */
export interface FamilyRoleHint {
  readonly relation: FamilyRelation;
  readonly sourceDocumentId: string;
  readonly source: 'confirmed_family_graph';
  readonly evidenceOnly: false;
  readonly requiresDocumentEvidence: true;
}

export interface FamilyRoles {
  suggestRoles(query: {
    readonly ownerCandidate: string;
    readonly relatedCandidate: string;
    readonly excludeDocumentId: string | null;
  }): readonly FamilyRoleHint[];
}

export interface FamilyRoleSuggestion {
  readonly field: string;
  readonly value: string;
  readonly printedLabel: string;
  /** The newest first. */
  readonly sourceDocumentIds: readonly string[];
  readonly requiresReview: true;
}

export interface FamilyContext {
  readonly rawText?: string;
  readonly documentId?: string;
  readonly familyGraphService?: FamilyRoles | undefined;
  /** What a person confirmed on this document, as it is stored. */
  readonly trustedMetadata?: TrustedMetadata | null;
}

interface Proposal {
  readonly ambiguity: RelationshipAmbiguity;
  readonly suggestion: FamilyRoleSuggestion;
}

const MIN_OWNER_CONFIDENCE = 0.8;
const PROPOSED_CONFIDENCE = 0.72;
const MAX_SOURCES = 5;

/**
 * Settles a caption that names two relations at once, such as "Father / Husband", when the person's family leaves only one
 * of them. What is proposed waits for the person; whatever speaks against it leaves the caption open.
 */
export function applyFamilyGraphMetadataContext<Extraction extends Reading>(
  extraction: Extraction,
  context: FamilyContext,
): Extraction {
  const { documentId, familyGraphService: family, rawText = '' } = context;
  const ambiguities = extraction.relationshipAmbiguity ?? [];
  if (!family || !documentId || ambiguities.length === 0) return extraction;
  const text = comparableName(rawText);
  if (!isOwnerCertain(extraction, text)) return extraction;

  const taken = new Set(confirmedFields(context.trustedMetadata));
  const proposals: Proposal[] = [];
  for (const ambiguity of ambiguities) {
    const suggestion = settle(ambiguity, { family, documentId, text, owner: extraction.ownerName ?? '' });
    if (!suggestion || membersOf(extraction)[suggestion.field] || taken.has(suggestion.field)) continue;
    taken.add(suggestion.field);
    proposals.push({ ambiguity, suggestion });
  }
  if (proposals.length === 0) return extraction;
  const settled = new Set(proposals.map(({ ambiguity }) => ambiguity));
  return {
    ...extraction,
    ...Object.fromEntries(proposals.map(({ suggestion: { field, value } }) => [field, value])),
    fieldQuality: {
      ...extraction.fieldQuality,
      ...Object.fromEntries(proposals.map((proposal) => [proposal.suggestion.field, qualityOf(proposal)])),
    },
    relationshipAmbiguity: ambiguities.filter((ambiguity) => !settled.has(ambiguity)),
    familyGraphRoleSuggestions: proposals.map(({ suggestion }) => suggestion),
    needsReview: true,
  };
}

/** Whoever's family it is must be beyond doubt. */
function isOwnerCertain({ ownerName, ownerDecision }: Reading, text: string): boolean {
  const { status, reviewRequired, confidence, evidence, evidenceRef } = ownerDecision ?? {};
  return (
    isIn(text, ownerName) &&
    status === 'accepted' &&
    !reviewRequired &&
    confidenceOf(confidence) >= MIN_OWNER_CONFIDENCE &&
    Boolean(evidence || evidenceRef)
  );
}

function settle(
  { value: read, candidateFields, printedLabel }: RelationshipAmbiguity,
  {
    family,
    documentId,
    text,
    owner,
  }: { family: FamilyRoles; documentId: string; text: string; owner: string },
): FamilyRoleSuggestion | null {
  const value = read.trim();
  if (candidateFields.length < 2 || !printedLabel || !isIn(text, value) || !isIn(text, printedLabel))
    return null;
  const hints = hintsOf(family, {
    ownerCandidate: owner.trim(),
    relatedCandidate: value,
    excludeDocumentId: documentId,
  }).filter(
    ({ relation, requiresDocumentEvidence, sourceDocumentId }) =>
      requiresDocumentEvidence &&
      sourceDocumentId !== documentId &&
      candidateFields.includes(RELATION_FIELDS[relation]),
  );
  const [field, another] = new Set(hints.map(({ relation }) => RELATION_FIELDS[relation]));
  if (!field || another) return null;
  return {
    field,
    value,
    printedLabel,
    sourceDocumentIds: [...new Set(hints.map(({ sourceDocumentId }) => sourceDocumentId))].slice(
      0,
      MAX_SOURCES,
    ),
    requiresReview: true,
  };
}

/** A family that cannot be asked settles nothing, and spoils no extraction. */
function hintsOf(
  family: FamilyRoles,
  query: Parameters<FamilyRoles['suggestRoles']>[0],
): readonly FamilyRoleHint[] {
  try {
    return family.suggestRoles(query);
  } catch {
    return [];
  }
}

function qualityOf({ ambiguity, suggestion }: Proposal): FieldQualityEntry {
  return {
    key: suggestion.field,
    label: suggestion.field === 'spouseName' ? 'Spouse' : 'Parent / Guardian',
    value: suggestion.value,
    status: 'needs_review',
    confidence: PROPOSED_CONFIDENCE,
    source: 'family_graph_document_tiebreak',
    reason: 'ambiguous_document_label_graph_suggestion',
    evidence: suggestion.printedLabel,
    evidenceRef: null,
    candidates: ambiguity.candidateFields.map((field) => ({ field })),
  };
}

const confirmedFields = (trusted: Confirmed): string[] =>
  trusted?.active === false ? [] : Object.keys(trusted?.fields ?? {});

function isIn(text: string, value: unknown): boolean {
  const wanted = comparableName(value);
  return wanted !== '' && text.includes(wanted);
}
