import type { MetadataExtractionResult } from './extraction-result.ts';

/** What the rules alone read of a document. */
export type HeuristicExtraction = Required<
  Pick<
    MetadataExtractionResult,
    | 'docType'
    | 'docTypeDecision'
    | 'documentSubtype'
    | 'documentSubtypeCandidates'
    | 'providerName'
    | 'providerCandidates'
    | 'issueDate'
    | 'expiryDate'
    | 'renewalDate'
    | 'dateOfBirth'
    | 'gender'
    | 'parentGuardianName'
    | 'spouseName'
    | 'nomineeName'
    | 'beneficiaryName'
    | 'relationshipAmbiguity'
    | 'generatedDate'
    | 'eventDate'
    | 'registrationDate'
    | 'statementStartDate'
    | 'statementEndDate'
    | 'amount'
    | 'currency'
    | 'documentTitle'
    | 'documentTitleSource'
    | 'documentTitleConfidence'
    | 'documentTitleCandidates'
    | 'labelValueSignals'
    | 'layoutDiagnostics'
    | 'ownerName'
    | 'ownerDecision'
    | 'partyDecision'
    | 'authorName'
    | 'primaryIdentifier'
    | 'metadataFocus'
    | 'financialDecision'
    | 'dateDecision'
    | 'identifierDecision'
    | 'documentProfile'
    | 'confidence'
  >
> &
  Pick<Partial<MetadataExtractionResult>, 'entityFacts'>;
