import type { JsonRecord } from '@korvano/shared/json/records.ts';

/** A made document, as if it had been imported and read. No person, place or number in it is real. */
export interface ScenarioDocument {
  readonly id: string;
  readonly originalName: string;
  /** With its dot. */
  readonly extension: string;
  readonly title: string;
  readonly docType: string;
  readonly providerName?: string | null;
  readonly issueDate?: string | null;
  readonly expiryDate?: string | null;
  readonly renewalDate?: string | null;
  readonly statementPeriodStart?: string | null;
  readonly statementPeriodEnd?: string | null;
  readonly amount?: number | null;
  readonly currency?: string | null;
  readonly textSource: string;
  readonly ocrConfidence: number;
  readonly extractionConfidence: number;
  /** `e2e_seed` unless given. */
  readonly extractionSource?: string;
  /** Null for one that nobody has reviewed. */
  readonly reviewedAt: string | null;
  /** `ready` unless given. */
  readonly status?: string;
  readonly reviewRequired?: boolean;
  readonly rawText: string;
  readonly notes?: readonly string[];
  readonly metadata: ScenarioMetadata;
  readonly facts: readonly ScenarioFact[];
  /** What the reader found besides the text. */
  readonly fieldPairs?: readonly { readonly label: string; readonly value: string }[];
  readonly ocrTrace?: readonly JsonRecord[];
  readonly passwordState?: JsonRecord;
  readonly pipelineStatus?: JsonRecord;
  /** The document's body among the scenario's files; its text unless given. */
  readonly pdfFile?: string;
}

/** What was read from the document, and how surely. */
export interface ScenarioMetadata {
  readonly documentTitle?: string;
  readonly titleConfidence?: number;
  readonly documentSubtype?: string;
  readonly ownerName?: string;
  readonly ownerConfidence?: number;
  readonly authorName?: string;
  readonly primaryLocation?: string;
  readonly locationConfidence?: number;
  readonly primaryIdentifier?: ScenarioIdentifier;
  readonly providerConfidence?: number;
  readonly issueDateConfidence?: number;
  readonly expiryDateConfidence?: number;
  readonly financialConfidence?: number;
  readonly compositeConfidence?: number;
}

export interface ScenarioIdentifier {
  readonly label: string;
  readonly value: string;
  readonly confidence: number;
}

export interface ScenarioFact {
  readonly factKey: string;
  readonly label: string;
  readonly value: string;
  readonly normalizedValue: string;
  readonly category: string;
  readonly confidence: number;
  readonly valueType: string;
  readonly source: 'e2e_seed';
  readonly status: 'accepted' | 'needs_review';
  readonly evidenceQuote: string;
}

/** Below it somebody has to look. */
const ACCEPTED_FROM = 0.8;

export function fact(
  factKey: string,
  label: string,
  value: string,
  category: string,
  confidence: number,
  valueType = 'text',
): ScenarioFact {
  return {
    factKey,
    label,
    value,
    normalizedValue: value.toLowerCase(),
    category,
    confidence,
    valueType,
    source: 'e2e_seed',
    status: confidence >= ACCEPTED_FROM ? 'accepted' : 'needs_review',
    evidenceQuote: `${label}: ${value}`,
  };
}
