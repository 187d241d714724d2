import type { OwnerWriters } from '../../field-resolution/owner-resolution.ts';
import type { OwnerCandidate } from '../../records/field-candidate.ts';
import type { RowGroundedNameContext } from '../parties/party-names.ts';

/** A person, now and then a company, that the document may be about. */
export interface OwnerSignal extends OwnerCandidate {
  readonly groundingLevel?: 'structurally_validated' | 'label_value_aligned';
  readonly structurallyValidated?: boolean;
  /** How much of the confidence the rule's score gave. */
  readonly regexContribution?: number;
  /** Of the caption that led to the value. */
  readonly lineIndex?: number | null;
}

/** What the owner is judged by besides the text. */
export interface OwnerReadingContext extends OwnerWriters, RowGroundedNameContext {}

/** A text as the owner rules read it. */
export interface OwnerReading {
  readonly text: string;
  /** The first lines, their captions joined with their values and no separator at their ends. */
  readonly lines: readonly string[];
  /** The cells of each of them as printed. */
  readonly columns: readonly (readonly string[])[];
  /** The lines that the document printed as captions, with a colon that `lines` no longer show. */
  readonly printedCaptions: ReadonlySet<string>;
  readonly context: OwnerReadingContext;
}

/** A text that some rule takes for the owner. */
export interface OwnerCapture {
  readonly value: string;
  readonly label: string;
  readonly role: string;
  readonly score: number;
  readonly source: string;
  readonly evidence: string;
  readonly lineIndex: number | null;
  readonly reason?: string;
  /** Only its place on the page speaks for the name, so that a person is asked. */
  readonly isDoubtful?: boolean;
  /** What the rule takes when this is refused. */
  readonly otherwise?: OwnerCapture;
}
