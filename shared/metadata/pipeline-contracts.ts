import { textOf } from '../text/text-forms.ts';
import { DEFAULT_FIELD_PAIR_SOURCE } from './entity-extraction/field-pair-sources.ts';
import type { EntityCandidate } from './records/entity-enrichment.ts';
import type { NormalizedLayoutModel } from './records/normalized-layout.ts';
import type { FieldPair, ReaderPage, ReaderSources } from './records/reader-sources.ts';

/**
 * What a record carries across a stage boundary: for each key of the result, in order, how it is read from
 * the whole source record. A field added here reaches every path that crosses the boundary.
 */
export type StageContract<Source, Result> = {
  readonly [Key in keyof Result]: (source: Source) => Result[Key] | undefined;
};

/**
 * The record as the contract lets it through. A value that its producer did not have is null, so that a reader
 * can tell it from a field that the contract does not name. Null for what is no record.
 */
export function project<Source extends object, Result>(
  source: Source | null | undefined,
  contract: StageContract<Source, Result>,
): Result | null {
  if (typeof source !== 'object' || source === null || Array.isArray(source)) return null;
  const rules = Object.entries(contract) as [string, (source: Source) => unknown][];
  return Object.fromEntries(rules.map(([key, read]) => [key, read(source) ?? null])) as Result;
}

/** The records among the first `limit` items, each projected. */
export function projectAll<Source extends object, Result>(
  items: readonly Source[] | null | undefined,
  contract: StageContract<Source, Result>,
  options: { readonly limit?: number } = {},
): Result[] {
  const considered = Array.isArray(items) ? (items as readonly Source[]).slice(0, options.limit) : [];
  return considered.map((item) => project(item, contract)).filter((result) => result !== null);
}

/** What a document's reading gives the extraction; older readings lack some of the fields. */
export interface ReaderSourcesInput {
  readonly textLayer?: { readonly pages?: readonly ReaderPage[] } | null;
  readonly ocr?: { readonly pages?: readonly ReaderPage[] } | null;
  readonly qwenVisionOcr?: {
    readonly pages?: readonly ReaderPage[];
    readonly fieldPairs?: readonly LooseFieldPair[] | null;
  } | null;
  readonly nativeOcrTextAllowed?: boolean | null;
  readonly fieldPairs?: readonly LooseFieldPair[] | null;
  readonly layout?: NormalizedLayoutModel | null;
  readonly layoutAwareExtractionEnabled?: boolean | null;
}

export const READER_SOURCES_CONTRACT: StageContract<ReaderSourcesInput, ReaderSources> = Object.freeze({
  pdfjsPages: ({ textLayer }) => textLayer?.pages ?? [],
  ocrPages: ({ ocr }) => ocr?.pages ?? [],
  qwenPages: ({ qwenVisionOcr }) => qwenVisionOcr?.pages ?? [],
  nativeOcrTextAllowed: ({ nativeOcrTextAllowed }) => nativeOcrTextAllowed !== false,
  // Readings from before the producers were merged carry the vision pass's pairs only.
  ocrFieldPairs: ({ fieldPairs, qwenVisionOcr }) =>
    fieldPairs?.length ? fieldPairs : (qwenVisionOcr?.fieldPairs ?? undefined),
  layout: ({ layout, layoutAwareExtractionEnabled }) =>
    layoutAwareExtractionEnabled === true ? (layout ?? undefined) : undefined,
  layoutAwareExtractionEnabled: ({ layoutAwareExtractionEnabled }) => layoutAwareExtractionEnabled === true,
});

export function projectReaderSources(parsed: ReaderSourcesInput | null | undefined): ReaderSources | null {
  return project(parsed, READER_SOURCES_CONTRACT);
}

/** Where an entity came from, for the panels that show an extraction's trace. */
export interface TraceEntityMetadata {
  readonly provider: unknown;
  readonly providers: readonly unknown[];
  readonly printedLabel: unknown;
  readonly fieldPairSource: unknown;
  readonly verbatim: unknown;
  readonly grounding: unknown;
  readonly corroborated: unknown;
  readonly assignedLabel: unknown;
  readonly recoveredLabel: unknown;
  readonly deterministicCandidate: unknown;
}

export interface TraceEntity
  extends Pick<EntityCandidate, 'id' | 'type' | 'value' | 'confidence' | 'suggestedRole' | 'label'> {
  readonly evidence: string | null;
  readonly metadata: TraceEntityMetadata | null;
}

type EntityMetadata = NonNullable<EntityCandidate['metadata']>;

export const ENTITY_METADATA_CONTRACT: StageContract<EntityMetadata, TraceEntityMetadata> = Object.freeze({
  provider: ({ provider }) => provider,
  // A merge of entities keeps one provider; the list carries every one.
  providers: ({ provider, providers }) =>
    Array.isArray(providers) ? (providers as readonly unknown[]) : provider ? [provider] : [],
  printedLabel: ({ printedLabel }) => printedLabel,
  fieldPairSource: ({ fieldPairSource }) => fieldPairSource,
  verbatim: ({ verbatim }) => verbatim,
  grounding: ({ grounding }) => grounding,
  corroborated: ({ corroborated }) => corroborated,
  assignedLabel: ({ assignedLabel }) => assignedLabel,
  recoveredLabel: ({ recoveredLabel }) => recoveredLabel,
  deterministicCandidate: ({ deterministicCandidate }) => deterministicCandidate,
});

export const TRACE_ENTITY_CONTRACT: StageContract<Partial<EntityCandidate>, TraceEntity> = Object.freeze({
  id: ({ id }) => id,
  type: ({ type }) => type,
  value: ({ value }) => value,
  confidence: ({ confidence }) => confidence,
  evidence: ({ evidenceRef, evidence }) => evidenceRef?.quote || evidence,
  suggestedRole: ({ suggestedRole }) => suggestedRole,
  label: ({ label }) => label,
  metadata: ({ metadata }) => project(metadata, ENTITY_METADATA_CONTRACT),
});

/** At most so many entities enter one stored trace. */
export const MAX_TRACE_ENTITIES = 40;

export function projectEntityForTrace(
  entity: Partial<EntityCandidate> | null | undefined,
): TraceEntity | null {
  return project(entity, TRACE_ENTITY_CONTRACT);
}

export function projectEntitiesForTrace(
  entities: readonly Partial<EntityCandidate>[] | null | undefined,
): TraceEntity[] {
  return projectAll(entities, TRACE_ENTITY_CONTRACT, { limit: MAX_TRACE_ENTITIES });
}

/** A pair as its producer gave it; one without a tag is the vision pass's. */
export type LooseFieldPair = Partial<FieldPair>;

/** A pair that may lack its caption or its value. */
export interface ProjectedFieldPair {
  readonly label: string | null;
  readonly value: string | null;
  readonly source: string;
}

export const FIELD_PAIR_CONTRACT: StageContract<LooseFieldPair, ProjectedFieldPair> = Object.freeze({
  label: ({ label }) => textOf(label).trim() || undefined,
  value: ({ value }) => textOf(value).trim() || undefined,
  source: ({ source }) => source || DEFAULT_FIELD_PAIR_SOURCE.id,
});

export function projectFieldPair(pair: LooseFieldPair | null | undefined): ProjectedFieldPair | null {
  return project(pair, FIELD_PAIR_CONTRACT);
}

/** The pairs that have both a caption and a value. */
export function projectFieldPairs(pairs: readonly LooseFieldPair[] | null | undefined): FieldPair[] {
  return projectAll(pairs, FIELD_PAIR_CONTRACT).filter(isComplete);
}

function isComplete(pair: ProjectedFieldPair): pair is FieldPair {
  return pair.label !== null && pair.value !== null;
}
