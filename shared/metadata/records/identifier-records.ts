import type { FieldCandidate } from './field-candidate.ts';

/** What an identifier reader hands over. */
export interface IdentifierSignals {
  /** Best first. */
  readonly items: readonly IdentifierItem[];
  /** Every candidate that was no running number, also those that `items` leaves out. */
  readonly candidateCount: number;
  /** The first 12 refusals, in order. */
  readonly rejected: readonly RejectedIdentifier[];
  /** The best two score too close to tell them apart. */
  readonly ambiguous: boolean;
  readonly reviewRequired: boolean;
  /** The paper surely prints no number that people would give when asking about it. */
  readonly isWithout?: boolean;
}

/** What kind of thing a number identifies. */
export interface IdentifierFamilyResolution {
  readonly family: string;
  /** Every family, the primary one first. */
  readonly families: readonly string[];
  readonly familyConfidence: number;
  readonly familyReason: string;
}

/** How near the words that gave an unlabelled value its role stood. */
export type IdentifierContextStrength = 'local' | 'global' | 'doc_type';

export interface IdentifierItem extends FieldCandidate, IdentifierFamilyResolution {
  readonly id: string;
  readonly key: string;
  /** The caption shown with the value. */
  readonly label: string;
  readonly rawValue: string | null;
  /** Decision records leave it out. */
  readonly canonicalValue?: string | null;
  /** The value was read as the document's own number. */
  readonly isPrimaryDocumentId: boolean;
  /** From 1, or null where the position in the list ranks the item. */
  readonly rank: number | null;
  readonly score: number | null;
  readonly shape: string | null;
  /** Null for a number without a check digit. */
  readonly checksumValid: boolean | null;
  readonly occurrenceCount: number;
  readonly contextStrength?: IdentifierContextStrength | null;
  /** A second reader's text holds the value too. */
  readonly crossReaderConfirmed: boolean;
}

export interface RejectedIdentifier {
  readonly key: string;
  readonly label: string;
  readonly value: string;
  readonly evidence: string;
  readonly source: string;
  readonly rejectedReason: string;
}
