import type { MetadataFieldKey } from '../metadata-field-registry/field-definitions.ts';

/**
 * What the person says of a document. A field that is there replaces what was stored, and a blank one clears it for good;
 * whatever is left out stays as it was, and so does a field whose value nobody can read.
 */
export type ReviewUpdates = Readonly<Partial<Record<MetadataFieldKey, string | number | null>>> & {
  /** Fields that the person says are not on the document, as `not_present`. The whole set: others are forgotten. */
  readonly fieldStates?: Readonly<Record<string, string | { readonly state: string }>>;
  /** With `userEdited` false a value is only sent along and changes nothing. */
  readonly fieldProvenance?: Readonly<Record<string, ReviewProvenance>>;
  /** Every detail of the person's own, within `CUSTOM_METADATA_LIMITS`: whatever is missing in the list is removed. */
  readonly customMetadata?: readonly ReviewedCustomRow[];
  readonly rejectedCandidates?: Readonly<Record<string, readonly string[]>>;
  /** Further numbers, as they were read, that the document doesn't have. Those refused before stay refused. */
  readonly refusedNumbers?: readonly string[];
};

/** What a document keeps of a person's own details: how many, and how many characters of each. */
export const CUSTOM_METADATA_LIMITS = { rows: 40, label: 120, value: 240 } as const;

/** A detail of the person's own. `key` and `label` both name it. */
export interface ReviewedCustomRow {
  readonly key?: string;
  readonly label?: string;
  readonly value?: string;
  /** `date`, or any other word for a text. */
  readonly type?: string;
}

export interface ReviewProvenance {
  readonly userEdited: boolean;
  readonly reviewAction?: string;
  readonly confidence?: number;
  readonly titleEvidence?: readonly string[];
  readonly titleTrust?: object;
}
