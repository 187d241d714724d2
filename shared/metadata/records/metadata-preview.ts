import type { DocumentNumber, MetadataCore, PartyDecision } from '../notes.ts';

/** The text of a preview's content. Any change to what a preview holds takes a new one, and old previews are rebuilt. */
export const PREVIEW_VERSION = 'v23';

export type Urgency = 'critical' | 'soon' | 'upcoming' | 'none';

/** One shown value, with where it comes from. */
export interface PreviewRow {
  readonly id: string;
  readonly label: string;
  readonly value: string;
  readonly source: string;
  readonly confidence?: number | null;
  readonly status?: string;
  readonly fieldKey?: string;
  readonly evidence?: string;
  readonly evidenceQuote?: string;
  /** Of a title that gave way to another. */
  readonly replacedValue?: string;
  readonly replacedSource?: string;
  readonly replacedConfidence?: number;
}

export interface PreviewDate {
  readonly id: string;
  readonly label: string;
  /** As this computer writes dates. */
  readonly value: string;
  readonly rawValue: string;
  readonly daysUntil: number | null;
  /** Of expiry and renewal dates only. */
  readonly urgency: Urgency;
  readonly source: string;
  readonly confidence: number | null;
  readonly evidence: string;
  readonly status: string;
}

export interface PreviewIdentifier extends DocumentNumber {
  readonly id: string;
  readonly value: string;
  readonly status: string;
  readonly displayLabel?: string | null;
}

export interface PreviewAmount {
  readonly id: string;
  readonly label: string;
  readonly value: string;
  readonly source: string;
  readonly confidence: number | null;
  readonly evidence: string;
  readonly status?: string;
}

export interface PreviewFact {
  readonly id: string;
  readonly factKey: string;
  readonly label: string;
  readonly value: string;
  readonly normalizedValue: string;
  readonly valueType: string;
  readonly category: string;
  readonly confidence: number | null;
  readonly evidenceQuote: string;
  readonly pageNumber: number | null;
  readonly source: string;
  readonly status: string;
}

/** A detail that documents of this kind normally show, and this one does not. */
export interface MissingField {
  readonly id: string;
  readonly label: string;
  readonly reason: string;
  readonly whyItMatters: string;
  readonly howToFix: string;
  readonly severity: 'critical' | 'high' | 'medium';
  readonly candidates: readonly unknown[];
}

export interface Completeness {
  readonly required: number;
  readonly available: number;
  /** 0 to 1. */
  readonly score: number;
  readonly profile?: MetadataCore['documentProfile'];
  readonly fields?: readonly {
    readonly key: string;
    readonly label: string;
    readonly present: boolean;
    readonly state: 'present' | 'missing' | 'not_present';
  }[];
}

export interface ActionItem {
  readonly id: string;
  readonly label: string;
  readonly detail: string;
  readonly tone: 'critical' | 'soon' | 'neutral' | 'secure';
  readonly action?: 'start_renewal' | 'open_metadata_review' | 'mark_paid';
  readonly ctaLabel?: string;
}

export interface PreviewQuality {
  readonly extractionConfidence: number;
  readonly ocrConfidence: number;
  readonly extractionSource: string;
  readonly textSource: string;
  readonly status: string;
  readonly reviewRequired: boolean;
  readonly confidenceLabel: string;
  readonly confidenceBand: string;
  readonly policyReason: string;
  readonly compositeConfidence: number | null;
  readonly expiryUrgency: Urgency;
  /** Nothing is to be done about its date. */
  readonly isDateSettled: boolean;
}

/** Everything that the screens show of a document's metadata, stored whole as `metadata_preview_v1`. */
export interface MetadataPreview {
  readonly version: string;
  readonly generatedAt: string;
  readonly headline: string;
  readonly summary: string;
  readonly aiSummaryFields?: readonly PreviewRow[];
  readonly keyFacts: readonly PreviewRow[];
  readonly importantDates: readonly PreviewDate[];
  /** The primary one alone. */
  readonly identifiers: readonly PreviewIdentifier[];
  readonly additionalIdentifiers: readonly PreviewIdentifier[];
  readonly financials: readonly PreviewAmount[];
  readonly missingFields: readonly MissingField[];
  readonly actionItems: readonly ActionItem[];
  readonly completeness: Completeness;
  readonly documentProfile: MetadataCore['documentProfile'];
  readonly primaryLocation: string;
  readonly locationDecision: MetadataCore['locationDecision'];
  readonly partyDecision: PartyDecision;
  readonly consistencyDecision: MetadataCore['consistencyDecision'];
  readonly facts: readonly PreviewFact[];
  readonly quality: Partial<PreviewQuality>;
  readonly evidence: readonly string[];
}
