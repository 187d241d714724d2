import type { ResolvedFields } from '@korvano/shared/metadata/field-resolution.ts';
import type { MetadataExtractionResult } from '@korvano/shared/metadata/records/extraction-result.ts';

/** As much of an extraction as there is. */
export type PartialExtraction = Partial<MetadataExtractionResult>;

/** What every route hands over to be finished. */
export type UnfinishedExtraction = PartialExtraction &
  Pick<
    MetadataExtractionResult,
    | 'source'
    | 'fallbackReason'
    | 'docType'
    | 'confidence'
    | 'needsReview'
    | 'authorName'
    | 'metadataFocus'
    | 'financialDecision'
    | 'dateDecision'
    | 'identifierDecision'
    | 'ownerDecision'
    | 'partyDecision'
  >;

/** One value was chosen for each field. */
export type ResolvedExtraction = Omit<UnfinishedExtraction, keyof ResolvedFields> & ResolvedFields;

export type FactMembers = Pick<
  MetadataExtractionResult,
  'entityFacts' | 'locationDecision' | 'primaryLocation' | 'canonicalPromotionPolicy' | 'facts'
>;

export type QualityMembers = Pick<
  MetadataExtractionResult,
  | 'documentProfile'
  | 'fieldQuality'
  | 'extractionTrace'
  | 'consistencyDecision'
  | 'documentJurisdiction'
  | 'schemaCandidateResolution'
  | 'confidence'
  | 'needsReview'
>;
