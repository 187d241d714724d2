import type { MetadataFieldKey } from '../../metadata-field-registry/field-definitions.ts';

/** The stores that a document's values lie in, by their authority over a value. */
export const SOURCE_ORDER = [
  'trusted_metadata_v1',
  'manual_review',
  'date_decision',
  'metadata_core',
  'document_row',
] as const;

export type MetadataSource = (typeof SOURCE_ORDER)[number];

export interface ResolvedField {
  readonly value: string;
  readonly source: MetadataSource;
  readonly confidence: number | null;
  /** Empty when none. */
  readonly evidence: string;
  readonly status: string;
  /** What the weaker stores hold, strongest first. */
  readonly alternates: readonly { readonly value: string; readonly source: MetadataSource }[];
}

/** What a document says, in the words in which it is shown. */
export type KnownValues = Readonly<Partial<Record<MetadataFieldKey, string>>>;

export type ResolvedFields = Partial<Record<MetadataFieldKey, ResolvedField>>;

/** The one answer of all stores for every field that a person can review. */
export interface ResolvedMetadata {
  readonly version: 'v1';
  readonly fields: Readonly<ResolvedFields>;
  readonly values: KnownValues;
  /** A key that is here and not in `fields` is known to be empty; of any other key the record knows nothing. */
  readonly governedKeys: readonly MetadataFieldKey[];
}
